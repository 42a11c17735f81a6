/*
 * Turns swipes, taps and drags on three pieces of clothing into calls on level23, with gestures
 * chosen by node name. The two outer layers stay fixed and only report a swipe, while the shorts
 * can be carried. For these the move handler holds the first stretch back, so a tap does not shift
 * them.
 */
import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level23 } from './level23';

/** What he wears: two layers that come off with a swipe, and red shorts to carry about. */
export class dragRen extends ScenePiece<level23> {
  /**
   * Once true it stays so: setNewTarget runs only for the first real pull.
   */
  private isPulled = false;

  protected readonly rules: Record<string, Gestures> = {
    ren_1: {
      fixed: true,
      swipe: { to: 'up', over: 60, run: () => void this.level.dragUpCloth() },
      tap: () => void this.level.clickRen(),
    },
    ren_3: {
      fixed: true,
      swipe: { to: 'down', over: 60, run: () => void this.level.dragDownCloth() },
      tap: () => void this.level.clickRen(),
    },
    ren_5: {
      stays: true,
      answers: { Ren1: 'cold' },
      tap: () => this.level.clickShorts(),
      tapTravel: 30,
    },
  };

  override moveComponent(event: TouchEvent): void {
    // The limit equals tapTravel above: at 30 it may still be a tap, at 31 the shorts come along.
    if (this.node.name === 'ren_5' && !this.isPulled && this.takesTouch()) {
      // A tap does not undress anybody.
      if (distance(event.location, this.startPos) <= 30) return;
      this.isPulled = true;
      // Comes before the call to super, so the first movement already has the new target.
      this.level.setNewTarget();
    }
    super.moveComponent(event);
  }
}
