import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level21 } from './level21';

/** The bird (鸟) of 鹊, which is carried as a whole, and the ladder in its 日. */
export class dragQueQiao extends ScenePiece<level21> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    return {
      niaoMove: { carries: 'parent', drop: { 1: () => void level.changeNiao() } },
      // However it is pulled, it comes down.
      TiNode: {
        fixed: true,
        swipe: level.isShowTz
          ? { to: 'up', over: 50, run: () => void level.hideTizi() }
          : { to: 'any', over: 50, run: () => void level.showTizi() },
      },
    };
  }
}
