import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level223 } from './level223';

export const virusTag = 4;

/** A program on the desktop: a tap starts it, or a virus to try it on; a long press offers to delete it. */
export class dragMove_223 extends ScenePiece<level223> {
  /** The finger has already done something else: its release starts nothing. */
  private isUsed = false;

  private icon(drop?: Gestures['drop']): Gestures {
    const start = () => this.isUsed || void this.level.startProgram(this.node);
    const onVirus = () => {
      this.goHome();
      start();
    };
    return {
      grab: () => {
        this.isUsed = this.level.yinChangDelBtnEvent();
      },
      tap: start,
      tapTravel: 30,
      hold: {
        seconds: 0.5,
        run: () => {
          if (this.isUsed) return;
          this.isUsed = true;
          this.level.offerDelete(this.node);
        },
      },
      drop: { ...drop, [virusTag]: onVirus },
    };
  }

  protected readonly rules: Record<string, Gestures> = {
    chui: this.icon({ 2: () => void this.level.merge(this.node, 'dun') }),
    dun: this.icon({ 1: () => void this.level.merge(this.node, 'chui') }),
    bao: this.icon(),
  };
}
