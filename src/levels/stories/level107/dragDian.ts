import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level107 } from './level107';
import type { Gift } from './lives';

const step = (level: level107, gift: Gift, more: number): Gestures => ({
  fixed: true,
  tap: () => level.changes(gift, more),
  tapSeconds: 0.2,
  hold: { seconds: 0.2, repeats: true, steady: true, run: () => level.changes(gift, more) },
});

/** Plus and minus; a finger that stays goes on counting. */
export class dragDian extends ScenePiece<level107> {
  protected get rules(): Record<string, Gestures> {
    const gift = this.node.parent?.name as Gift;
    return {
      JiaHao: step(this.level, gift, 1),
      JianHao: step(this.level, gift, -1),
    };
  }
}
