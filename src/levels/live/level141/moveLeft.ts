import { Drag } from '../../../Game/Base/Drag';
import { touchKinds } from '../../../stage/touch';
import { level141 } from './level141';

/** A button that walks for as long as it is held. */
export class moveLeft extends Drag {
  protected readonly flag: 'isStartLeftMove' | 'isStartRightMove' = 'isStartLeftMove';
  protected readonly way: 1 | -1 = -1;

  protected get level(): level141 {
    return level141._instance;
  }
  protected isFree(): boolean {
    const { play, node } = this.level;
    return play.x > (play.width - node.width) / 2;
  }

  override start(): void {
    super.start();
    for (const kind of touchKinds) this.node.on(kind, (event) => event.stopPropagation());
  }
  protected override takesTouch(): boolean {
    return !this.level.isPlaySound;
  }
  override moveComponentStart(): void {
    this.level.sound('mainSound/clickWord');
    // A thumb that still lies on the other button gives way.
    this.level.isStartLeftMove = false;
    this.level.isStartRightMove = false;
    this.level[this.flag] = true;
  }
  override moveComponent(): void {}
  override moveComponentEnd(): void {
    this.level[this.flag] = false;
  }
  override moveComponentGone(): void {
    this.moveComponentEnd();
  }
  override update(dt: number): void {
    const { level } = this;
    if (level.isPlaySound) return;
    const isWalking = level[this.flag] && this.isFree();
    this.node.opacity = isWalking ? 255 : 180;
    if (isWalking) level.play.x += this.way * level.moveSpeed * dt;
  }
}

export class moveRight extends moveLeft {
  protected override readonly flag = 'isStartRightMove';
  protected override readonly way = 1;
  protected override isFree(): boolean {
    return true;
  }
}
