// A thing that is found by holding it for half a second. A ring fills around the finger.
import { HoldSign } from '../../kit/holdSign';
import { boxDistance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import type { levelFindSpriteBase } from './levelFindSpriteBase';
import { rests } from './rests';

/** How far beside a thing a press still counts for it. */
const beside = 40;

export class HeldThing<
  L extends levelFindSpriteBase = levelFindSpriteBase,
> extends levelFindSpriteAnswerNode<L> {
  protected override holdTime = 0.5;
  private place: Point = { x: 0, y: 0 };
  /** The finger lies beside it or on its holder, and means it as long as it rests there. */
  private isBeside = false;

  private get sign(): HoldSign | null {
    return this.levelScript.node.find('holdSign')?.get(HoldSign) ?? null;
  }

  /** How far a press is from it, and from what it holds; one that does not count is nowhere near. */
  distanceTo(point: Point): number {
    if (this.isOk || !this.node.live || !this.takesTouch()) return Number.POSITIVE_INFINITY;
    return boxDistance(this.node.worldBox, point);
  }

  /** Of a finger that goes on feeling the ground. */
  pressBeside(event: TouchEvent): void {
    this.press(event);
    this.isBeside = true;
  }
  override takeOver(event: TouchEvent): void {
    super.takeOver(event);
    this.isBeside = true;
  }

  protected override press(event: TouchEvent): void {
    super.press(event);
    this.place = event.location;
    this.isBeside = false;
  }
  protected override get keepsFinger(): boolean {
    return this.startCount && !this.isOk;
  }
  override moveComponent({ location }: TouchEvent): void {
    this.place = location;
  }
  override letGo(): void {
    super.letGo();
    this.sign?.clear();
  }

  override update(dt: number): void {
    if (!this.startCount) return;
    if (this.isBeside && !rests(this.finger)) this.letGo();
    super.update(dt);
    if (this.isOk) this.sign?.clear();
    else if (this.startCount) this.sign?.fill(this.place, this.startTouchTime / this.holdTime);
  }
}

/** What comes down on the bare ground a thumb beside something to be held means that. */
export function pressNearest(picture: Node, event: TouchEvent): void {
  const away = (thing: HeldThing) => thing.distanceTo(event.location);
  const near = picture.allBelow(HeldThing).filter((thing) => away(thing) < beside);
  near.sort((a, b) => away(a) - away(b))[0]?.pressBeside(event);
}
