// What can be sold. The plain fan can also be carried to the inkstone.
import { boxesOverlap } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { MoneyThing } from '../MoneyThing';
import { hasSlipped } from '../rests';
import type { lv00078 } from './lv00078';

/**
 * The tag of '白扇子' in the goods, the one thing here that can be dragged.
 */
const plainFan = 1;

export class lv00078Item extends MoneyThing<lv00078> {
  /** The press is still a tap. */
  isTouchItem = true;

  override onLoad(): void {
    super.onLoad();
    // Remembers where the thing lies, which is where `goHome` brings it back to.
    this.setPrePos(this.node.position);
  }

  override moveComponentStart(event: TouchEvent): void {
    this.isTouchItem = true;
    super.moveComponentStart(event);
  }

  override moveComponent(event: TouchEvent): void {
    if (this.tagNum !== plainFan || this.isOk || this.levelScript.isPlaySound) {
      super.moveComponent(event);
      return;
    }
    // Up to here the finger may still mean a tap. Once it has slipped, the press is given up, and
    // from this same event on the fan follows the finger.
    if (this.startCount && hasSlipped(event)) {
      this.isTouchItem = false;
      this.letGo();
    }
    if (!this.isTouchItem) this.node.worldPosition = event.location;
    if (!this.isTouchItem || this.startCount) event.stopPropagation();
  }

  override moveComponentEnd(event: TouchEvent): void {
    if (this.isTouchItem) {
      super.moveComponentEnd(event);
      return;
    }
    // A dragged fan is not sold on release, so the event goes neither to the base class nor
    // further up.
    event.stopPropagation();
    // Two nodes share this name. The outer one, a sibling of the fan, is the area by the
    // sister-in-law where it can be dropped; the written fan is its child.
    const target = this.node.parent?.find('yuanweisiwa');
    if (target && boxesOverlap(this.node.ownBox, target.ownBox)) this.writeOnIt();
    else this.goHome();
  }
  /**
   * A touch that is broken off writes nothing, even above the inkstone: the fan just goes home.
   */
  override moveComponentGone(): void {
    this.letGo();
    if (!this.isTouchItem) this.goHome();
  }

  override goHome(): void {
    tween(this.node)
      .to(0.1, this.prePos ?? {})
      .start();
  }

  private writeOnIt(): void {
    const { node, levelScript: level } = this;
    const written = node.parent?.child('yuanweisiwa/yuanweisiwa');
    if (!written) return;
    // The plain fan makes way for the written one, so only one of the two can be sold: 5 becomes
    // 1000.
    node.active = false;
    written.active = true;
    written.scale = 0.3;
    tween(written).to(0.3, { scale: 1 }, 'backOut').start();
    level.changeDaSaoSkin(true);
    level.say('written');
  }
}
