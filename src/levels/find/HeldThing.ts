// A thing that is found by holding it for half a second. A ring fills around the finger, and whoever
// lifts it too early is told to wait.
import { HoldSign } from '../../kit/holdSign';
import { boxDistance, type Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import type { levelFindSpriteBase } from './levelFindSpriteBase';

export class HeldThing<
  L extends levelFindSpriteBase = levelFindSpriteBase,
> extends levelFindSpriteAnswerNode<L> {
  protected override holdTime = 0.5;
  private finger: Point = { x: 0, y: 0 };

  private get sign(): HoldSign | null {
    return this.levelScript.node.find('holdSign')?.get(HoldSign) ?? null;
  }

  /** How far a press is from it, and from what it holds; one that does not count is nowhere near. */
  distanceTo(point: Point): number {
    if (this.isOk || !this.node.live || !this.takesTouch()) return Number.POSITIVE_INFINITY;
    return boxDistance(this.node.worldBox, point);
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.finger = event.location;
  }

  override moveComponentEnd(event: TouchEvent): void {
    if (this.startCount && !this.isOk) this.sign?.tellToWait(this.node);
    super.moveComponentEnd(event);
  }

  override letGo(): void {
    super.letGo();
    this.sign?.clear();
  }

  override update(dt: number): void {
    if (!this.startCount) return;
    super.update(dt);
    if (this.isOk) this.sign?.clear();
    else if (this.startCount) this.sign?.fill(this.finger, this.startTouchTime / this.holdTime);
  }
}
