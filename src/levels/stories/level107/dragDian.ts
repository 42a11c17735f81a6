import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level107 } from './level107';
import type { Gift } from './lives';

/** Plus and minus; a finger that stays goes on counting. */
export class dragDian extends ScenePiece<level107> {
  /** The finger has counted while it stayed, so its end is no tap. */
  private hasCounted = false;
  /** What is only pressed is pressed anew when it came too early. */
  protected override readonly lateTravel = Number.POSITIVE_INFINITY;

  private step(more: number): Gestures {
    const count = () => this.level.changes(this.node.parent?.name as Gift, more);
    return {
      fixed: true,
      grab: () => {
        this.hasCounted = false;
      },
      tap: () => this.hasCounted || count(),
      hold: {
        seconds: 0.2,
        repeats: true,
        steady: true,
        run: () => {
          this.hasCounted = true;
          count();
        },
      },
    };
  }

  protected readonly rules: Record<string, Gestures> = {
    JiaHao: this.step(1),
    JianHao: this.step(-1),
  };
}
