/*
 * Turns held buttons into steps. A touch hands the level a finger with a direction, the level
 * settles which finger counts, and in each frame the button whose flag is set moves her. That also
 * holds when a finger on her leads the way: her x changes here and not in the level.
 */
import { Drag } from '../../../Game/Base/Drag';
import { endKinds, type TouchEvent, touchKinds } from '../../../stage/touch';
import { level141 } from './level141';

/** A button that walks for as long as it is held. */
export class moveLeft extends Drag {
  protected readonly flag: 'isStartLeftMove' | 'isStartRightMove' = 'isStartLeftMove';
  protected readonly way: 1 | -1 = -1;

  protected get level(): level141 {
    return level141._instance;
  }

  /** Each finger on it counts, and not only one as on a piece that is carried. */
  override start(): void {
    this.node.on('touchstart', (event) => this.moveComponentStart(event));
    for (const kind of endKinds) this.node.on(kind, (event) => this.moveComponentEnd(event));
    for (const kind of touchKinds) this.node.on(kind, (event) => event.stopPropagation());
  }
  override moveComponentStart({ id }: TouchEvent): void {
    const { level } = this;
    if (level.isPlaySound) return;
    level.sound('mainSound/clickWord');
    // A finger that gives way is dropped for good; otherwise a thumb resting on the left button at
    // the wall would send her back once the other finger lifts.
    level.take({ id, way: () => this.way, givesWay: () => level.letGo(id) });
  }
  override moveComponentEnd({ id }: TouchEvent): void {
    this.level.letGo(id);
  }
  override update(dt: number): void {
    const { level } = this;
    if (level.isPlaySound) return;
    const isWalking = level[this.flag];
    this.node.opacity = isWalking ? 255 : 180;
    if (isWalking) level.play.x += this.way * level.moveSpeed * dt;
  }
}

export class moveRight extends moveLeft {
  protected override readonly flag = 'isStartRightMove';
  protected override readonly way = 1;
}
