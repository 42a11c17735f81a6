import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level49 } from './level49';

/** 火 slides off the bomb, and 讠 comes out of its clock. */
export class dragYanHuo extends ScenePiece<level49> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    return {
      HuoChild: {
        carries: 'parent',
        swipe: { to: 'any', over: 30, atRelease: true, run: (finger) => this.slides(finger) },
        tap: () => level.clickZha(),
      },
      Yan: {
        carries: 'parent',
        contact: { 1: () => void level.changeZha() },
        // Once the clock runs there is no way back.
        stays: level.isStartCount,
        tap: () => this.fall(),
      },
    };
  }

  override moveComponent(event: TouchEvent): void {
    const { node, level, startPos } = this;
    const { parent } = node;
    if (!parent) return;
    const { y } = parent;
    super.moveComponent(event);
    if (!this.takesTouch()) return;
    if (node.name === 'HuoChild') parent.y = y;
    else if (!level.isStartCount && distance(startPos, event.location) > 10) {
      level.sound('startCount');
      level.startCount();
    }
  }

  /** Off the bomb to the left, or well clear of it whichever way. */
  private slides(finger: Point): void {
    const { level, startPos } = this;
    if (finger.x < startPos.x || distance(finger, startPos) > 90) {
      this.canMove = false;
      void level.changeHuo();
    } else {
      this.goHome();
      level.clickZha();
    }
  }

  private fall(): void {
    const { level } = this;
    if (level.isStartCount && !level.isChangeYan) void level.changeYan();
  }
}
