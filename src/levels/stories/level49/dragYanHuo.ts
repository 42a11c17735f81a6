import { loosen } from '../../../kit/pieces';
import { awayFrom, corners, distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { thumb } from '../../baseScript/catching';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level49 } from './level49';

/** 火 slides off the bomb, and 讠 comes out of its clock. */
export class dragYanHuo extends ScenePiece<level49> {
  /** Let go on the character, or a thumb beside it. */
  private isOverBomb = false;
  protected readonly rules: Record<string, Gestures> = {
    HuoChild: {
      fixed: true,
      carries: 'parent',
      // Out of its character to the left, or well clear of it whichever way.
      swipe: [
        { to: 'left', over: 30, atRelease: true, run: () => this.slideOff() },
        { to: 'any', over: 90, atRelease: true, run: () => this.slideOff() },
      ],
      tap: () => this.level.clickZha(),
    },
    Yan: {
      carries: 'parent',
      contact: { 1: () => void this.level.changeZha() },
      tap: () => this.fall(),
    },
  };

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { node } = this;
    const { parent } = node;
    if (node.name !== 'HuoChild' || !parent?.parent || !this.takesTouch()) return;
    loosen(parent);
    parent.x = parent.parent.fromWorld(event.location).x;
  }

  /** 计 without its words is 十: the clock begins, unless they only knocked where the fire still sits. */
  override moveComponentEnd(event: TouchEvent): void {
    const { level, startPos } = this;
    const isPulled = distance(startPos, event.location) > 30;
    this.isOverBomb =
      isPulled &&
      [event.location, this.node.worldPosition].some(
        (place) => awayFrom(place, corners(level.child('zha').worldBox)) <= thumb,
      );
    const isOut = isPulled && (level.isChangeHuo || !this.isOverBomb);
    if (this.node.name === 'Yan' && isOut && !level.isStartCount && this.takesTouch()) {
      level.sound('startCount');
      void level.startCount();
    }
    super.moveComponentEnd(event);
  }

  private slideOff(): void {
    this.canMove = false;
    void this.level.changeHuo();
  }

  private fall(): void {
    const { level, isOverBomb } = this;
    if (isOverBomb && !level.isChangeHuo) level.sound('full');
    else if (!level.isStartCount) level.sound(level.isChangeHuo ? 'hintYan' : 'takeMe');
    else if (isOverBomb) {
      // With the fire gone there is room for it at once.
      level.isChangeYan = true;
      void level.changeZha();
    } else if (!level.isChangeYan) void level.changeYan();
  }

  /** Once the clock runs there is no way back. */
  override goHome(): void {
    if (this.node.name === 'HuoChild' || !this.level.isStartCount) super.goHome();
  }
}
