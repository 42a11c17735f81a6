/*
 * Turns touches on a pair of mosquito legs into flight or wind. Taking hold of the legs stops
 * their mosquito; a tap or a lost touch sends it on, and dropping them on target 1 hands them to
 * level30.changeFeng. Once they are blades, long swipes in any direction are passed to fengChui.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level30 } from './level30';
import { wenZi } from './wenZi';

/** The legs of a mosquito, which are the blades of a fan. */
export class dragXFC extends ScenePiece<level30> {
  protected readonly rules: Record<string, Gestures> = {
    wen_tui: {
      grab: () => this.mosquito?.stopMove(),
      drop: { 1: () => this.becomeWind() },
      joins: true,
      tap: () => {
        void this.mosquito?.restartMove();
        this.level.clickWen();
      },
    },
    feng_1: {
      fixed: true,
      swipe: {
        to: 'any',
        over: 80,
        repeats: true,
        run: () => void this.level.fengChui(this.node),
      },
    },
  };

  /** A mosquito that nobody holds any more flies on. */
  override moveComponentGone(): void {
    super.moveComponentGone();
    if (this.takesTouch()) void this.mosquito?.restartMove();
  }

  private get mosquito(): wenZi | null | undefined {
    return this.node.parent?.get(wenZi);
  }

  /**
   * Closed before the change starts, so the same legs cannot be dragged again while they fly to
   * the fan.
   */
  private becomeWind(): void {
    this.canMove = false;
    void this.level.changeFeng(this.node);
  }
}
