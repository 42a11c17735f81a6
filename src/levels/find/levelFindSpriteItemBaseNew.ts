// The same picture inside a list that scrolls: the list rests while the picture is touched.
import type { ScrollView } from '../../stage/scroll';
import type { TouchEvent } from '../../stage/touch';
import { pressNearest } from './HeldThing';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

export class levelFindSpriteItemBaseNew extends levelFindSpriteItemBase {
  hasScorll = false;
  isStopScorll = true;
  scorllNode: ScrollView | null = null;

  /**
   * Does nothing unless a list is set and both flags are on, so the picture also works outside a
   * list.
   */
  openScroll(on: boolean): void {
    if (this.hasScorll && this.isStopScorll && this.scorllNode) this.scorllNode.enabled = on;
  }
  override onTouchStart(event: TouchEvent): void {
    this.openScroll(false);
    if (event.target === this.node) pressNearest(this.node, event);
  }

  /**
   * Rests the list again, because another finger that lifted may have woken it while this one
   * still moves.
   */
  override onTouchMove(event: TouchEvent): void {
    this.openScroll(false);
    super.onTouchMove(event);
  }
  override onTouchEnd(): void {
    this.openScroll(true);
  }
  /**
   * Touches that are cancelled or gone both end here; without it the list would stay at rest.
   */
  override onTouchCancel(): void {
    this.openScroll(true);
  }
}
