import { Drag } from '../../../Game/Base/Drag';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { level141 } from './level141';

/** A button that walks for as long as it is held. */
export class moveLeft extends Drag {
  protected readonly flag: 'isStartLeftMove' | 'isStartRightMove' = 'isStartLeftMove';

  private get level(): level141 {
    return this.node.getAbove(StoryLevel) as level141;
  }

  override start(): void {
    super.start();
    for (const kind of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) {
      this.node.on(kind, (event) => event.stopPropagation());
    }
  }
  protected override takesTouch(): boolean {
    return this.level.canMove;
  }
  override moveComponentStart(): void {
    this.level.sound('mainSound/clickWord');
    this.level[this.flag] = true;
  }
  override moveComponent(): void {}
  override moveComponentEnd(): void {
    this.level[this.flag] = false;
  }
  override update(): void {
    this.node.opacity = this.level[this.flag] ? 255 : 180;
  }
}

export class moveRight extends moveLeft {
  protected override readonly flag = 'isStartRightMove';
}
