import { HoldSign } from '../../../kit/holdSign';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level223 } from './level223';

export const virusTag = 4;
const holdSeconds = 0.5;
/** Whoever rests longer on an icon wants to hold it. */
const tapSeconds = 0.2;

/** A program on the desktop: a tap starts it, or a virus to try it on; a long press offers to delete it. */
export class dragMove_223 extends ScenePiece<level223> {
  /** The finger has already done something else: its release starts nothing. */
  private isUsed = false;
  private pressedShare = 0;

  private get sign(): HoldSign | null {
    return this.level.child('holdSign').get(HoldSign);
  }

  /** A ring fills around the finger. */
  private fills(share: number): void {
    this.pressedShare = share;
    if (share * holdSeconds < tapSeconds) this.sign?.clear();
    else this.sign?.fill(this.startPos, share);
  }

  private isHeld(): void {
    this.sign?.clear();
    this.level.hide('holdSign/wait');
    this.isUsed = true;
    this.level.offerDelete(this.node);
  }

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
      tapSeconds,
      hold: {
        seconds: holdSeconds,
        needed: () => this.pressedShare * holdSeconds >= tapSeconds,
        shows: (share) => this.fills(share),
        run: () => this.isHeld(),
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
