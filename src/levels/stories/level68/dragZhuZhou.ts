import { Drag } from '../../../Game/Base/Drag';
import { loosen } from '../../../kit/pieces';
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { level68 } from './level68';

/** Seconds until the rice gives way. */
const held = 0.5;

/** The rice in 咪: a finger that rests on it pulls it out, a quick one sends the whole kitten. */
export class dragZhuZhou extends Drag {
  startCount = false;
  startTouchTime = 0;
  startTouchPos: Point = { x: 0, y: 0 };

  private get level(): level68 {
    return this.node.getAbove(level68) as level68;
  }

  override start(): void {
    super.start();
    this.setPrePos(this.node.position);
    this.node.on('touchstart', (event) => event.stopPropagation(), this);
  }

  /** What flies into the pot by itself is not held up. */
  protected override takesTouch(): boolean {
    return this.level.isSureClickShi || !this.level.isMove;
  }

  override update(dt: number): void {
    if (this.startCount) this.startTouchTime += dt;
  }

  override moveComponentStart({ location }: TouchEvent): void {
    this.startTouchPos = location;
    this.startCount = true;
  }

  override moveComponent(event: TouchEvent): void {
    if (this.startTouchTime < held || this.level.isMove) return;
    loosen(this.node);
    super.moveComponent(event);
  }

  /** The rice goes back to the kitten, unless it is out. */
  override moveComponentGone(): void {
    this.startCount = false;
    this.startTouchTime = 0;
    if (!this.level.isMove) this.goHome();
  }

  override moveComponentEnd({ location }: TouchEvent): void {
    const { level, startTouchTime } = this;
    const isTap = distance(location, this.startTouchPos) < 30;
    this.startCount = false;
    this.startTouchTime = 0;
    if (level.isSureClickShi) level.moveShiToTarget();
    else if (startTouchTime > held && !level.isMove) {
      level.pullOut();
      if (isTap) level.moveShiToTarget();
    } else if (isTap) level.moveShiToTarget();
    else if (!level.isMove) level.sound('tickles');
  }
}
