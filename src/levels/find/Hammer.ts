// A hammer that goes along with the finger and breaks the floor it is dropped on.
import { Drag } from '../../Game/Base/Drag';
import { boxesOverlap } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';

export abstract class Hammer extends Drag {
  override onLoad(): void {
    this.setPrePos(this.node.position);
  }

  override moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
  }
  override moveComponent(event: TouchEvent): void {
    event.stopPropagation();
    super.moveComponent(event);
  }

  override moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
    const floor = this.node.parent?.find('floor');
    if (floor?.active && boxesOverlap(this.node.ownBox, floor.ownBox)) {
      this.canMove = false;
      void this.openFloor();
    } else {
      tween(this.node)
        .to(0.1, this.prePos ?? {})
        .start();
    }
  }

  abstract openFloor(): Promise<void>;
}
