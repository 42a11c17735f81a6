// A hammer that goes along with the finger and breaks the floor it is dropped on. Its neighbours are
// the floor, the hole in it, what lies in there, and the effect of the blow.
import { Drag } from '../../Game/Base/Drag';
import { wiggle } from '../../kit/wiggle';
import { boxDistance, boxesOverlap, distance, type Point, type Rect } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { levelFindSpriteBase } from './levelFindSpriteBase';

/** How far beside the floor it may be let go. */
const beside = 60;
/** A finger that travels less has only tapped it. */
const still = 20;
/** So far from its place it has been carried somewhere. */
const far = 100;

export abstract class Hammer extends Drag {
  protected abstract readonly clip: string;
  protected abstract readonly blow: string;
  protected abstract readonly hole: string;
  protected abstract readonly treasure: string;

  override onLoad(): void {
    this.setPrePos(this.node.position);
  }

  override moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.node.angle = 0;
  }
  override moveComponent(event: TouchEvent): void {
    event.stopPropagation();
    super.moveComponent(event);
  }

  override moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
    const floor = this.node.parent?.find('floor');
    if (distance(event.location, event.startLocation) < still) this.beckon();
    else if (floor?.active && this.isOn(floor.ownBox, event.location)) void this.openFloor();
    else this.returnHome();
  }

  private get isAway(): boolean {
    return !!this.prePos && distance(this.node.position, this.prePos) > far;
  }

  private isOn(floor: Rect, finger: Point): boolean {
    const { node, prePos } = this;
    const home = (prePos && node.parent?.toWorld(prePos)) ?? finger;
    const away = boxDistance(floor, finger);
    // It may lie so near that it touches the floor: moved a little, it has to be brought nearer.
    if (!this.isAway && away > 0 && away >= boxDistance(floor, home)) return false;
    return boxesOverlap(node.ownBox, floor) || away <= beside;
  }

  /** It wants to be taken along. */
  private beckon(): void {
    if (this.prePos) this.node.position = this.prePos;
    wiggle(this.node, 20);
  }

  private returnHome(): void {
    const { node, prePos } = this;
    if (!prePos) return;
    // Somebody wanted to break something else.
    if (this.isAway) node.getAbove(levelFindSpriteBase)?.remark('hard');
    tween(node).to(0.1, prePos).start();
  }

  async openFloor(): Promise<void> {
    const { node, blow, hole, treasure } = this;
    const [level, room] = [node.getAbove(levelFindSpriteBase), node.parent];
    if (!level || !room) return;
    this.canMove = false;
    void this.strike(level);
    level.show(room.child(blow));
    await level.play(room.child(blow), 'animation');
    level.hide(room.child(blow));
    level.show(room.child(hole), room.child(treasure));
  }

  protected async strike(level: levelFindSpriteBase): Promise<void> {
    this.node.active = false;
    level.say(this.clip);
  }
}
