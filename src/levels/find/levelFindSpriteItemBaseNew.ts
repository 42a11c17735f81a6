// The same picture inside a list that scrolls: the list rests while the picture is touched.
import type { Node } from '../../stage/node';
import type { ScrollView } from '../../stage/scroll';
import type { TouchEvent } from '../../stage/touch';
import { HeldThing } from './HeldThing';
import { isJoined } from './joined';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

/** How far beside a thing a press still counts for it. */
const beside = 40;

export class levelFindSpriteItemBaseNew extends levelFindSpriteItemBase {
  hasScorll = false;
  isStopScorll = true;
  scorllNode: ScrollView | null = null;

  openScroll(on: boolean): void {
    if (this.hasScorll && this.isStopScorll && this.scorllNode) this.scorllNode.enabled = on;
  }
  override onTouchStart(event: TouchEvent): void {
    this.openScroll(false);
    if (this.isGround(event.target) && !isJoined(event.touches, event.id))
      this.giveToNearest(event);
  }

  protected isGround(node: Node): boolean {
    return node === this.node;
  }

  /** What comes down on the bare ground a thumb beside something to be held means that. */
  private giveToNearest(event: TouchEvent): void {
    const away = (thing: HeldThing) => thing.distanceTo(event.location);
    const near = this.node.allBelow(HeldThing).filter((thing) => away(thing) < beside);
    near.sort((a, b) => away(a) - away(b))[0]?.takeOver(event);
  }

  override onTouchMove(event: TouchEvent): void {
    this.openScroll(false);
    super.onTouchMove(event);
  }
  override onTouchEnd(): void {
    this.openScroll(true);
  }
  override onTouchCancel(): void {
    this.openScroll(true);
  }
}
