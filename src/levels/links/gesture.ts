// What one finger does: it draws a band from an item to the other column, or taps.
import type { Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import type { linkItem } from './linkItem';
import type { linkLevel } from './linkLevel';

/** A finger that moves less only taps. */
const tapLimit = 10;
/** How far before an item's edge a finger is taken to be on it. */
const reach = 50;

export class Gesture {
  /** The finger that counts; a second one neither moves nor judges. */
  private finger: number | null = null;
  private isPulled = false;

  constructor(private readonly level: linkLevel) {}

  private get isTapping(): boolean {
    return this.level.rules.gesture === 'tap';
  }
  private mayPull({ side }: linkItem): boolean {
    return !this.isTapping && (side === 'left' || this.level.rules.gesture === 'bothWays');
  }
  private isMine({ id }: TouchEvent): boolean {
    return id === this.finger;
  }
  private pointOf({ location }: TouchEvent): Point {
    return this.level.node.fromWorld(location);
  }

  start(item: linkItem, event: TouchEvent): void {
    if (this.finger !== null) return;
    if (item.isBuNengSelect) {
      item.shake();
      this.level.play(item);
      return;
    }
    this.finger = event.id;
    this.isPulled = false;
    if (!this.isTapping) this.level.currentSelectNode = item;
    item.attract();
  }

  move(item: linkItem, event: TouchEvent): void {
    if (!this.isMine(event) || !this.mayPull(item)) return;
    const { location, startLocation } = event;
    const way = Math.hypot(location.x - startLocation.x, location.y - startLocation.y);
    if (!this.isPulled && way < tapLimit) return;
    const { level } = this;
    if (!this.isPulled) level.sound('mainSound/tuoline');
    this.isPulled = true;
    const point = this.pointOf(event);
    level.cords.hold(item.hook, point, level.colour);
    this.hover(this.under(item, point));
  }

  /** The free item of the other column at this height. */
  private under({ side, inward }: linkItem, point: Point): linkItem | null {
    const found = this.level.items.find((one) => {
      if (one.side === side || one.isBuNengSelect) return false;
      const isBeside = inward * (point.x - one.hook.x) > -reach;
      return isBeside && Math.abs(point.y - one.node.y) < Math.max(44, one.node.height / 2 + 4);
    });
    return found ?? null;
  }
  private hover(item: linkItem | null): void {
    const { level } = this;
    if (item === level.afterSelectNode) return;
    level.afterSelectNode?.calm();
    level.afterSelectNode = item;
    if (!item) return;
    item.attract();
    level.sound('mainSound/clickWord');
  }

  /** Lifted where it began. */
  end(item: linkItem, event: TouchEvent): void {
    if (!this.isMine(event)) return;
    if (this.isTapping) this.choose(item);
    else {
      const isTap = !this.isPulled;
      this.drop();
      if (isTap) this.level.answerTap(item);
    }
  }

  /** Lifted anywhere else. */
  cancel(item: linkItem, event: TouchEvent): void {
    if (!this.isMine(event)) return;
    const { level } = this;
    // Who draws where others tap means the same.
    const isMeant = this.isTapping || this.mayPull(item);
    const target = isMeant ? this.under(item, this.pointOf(event)) : null;
    if (target) level.judge(item, target);
    else {
      this.drop();
      if (isMeant) level.sound('mainSound/tuoline');
      else level.explain('refuse');
    }
  }

  /** Whatever was held or chosen is free again. */
  drop(): void {
    const { level } = this;
    this.finger = null;
    level.cords.letGo();
    this.hover(null);
    for (const item of level.items) if (!item.isBuNengSelect) item.calm();
    level.currentSelectNode = null;
  }

  /** First one on the left, then one on the right. */
  private choose(item: linkItem): void {
    const { level } = this;
    this.finger = null;
    const { currentSelectNode: chosen } = level;
    if (item.side === 'left') {
      if (chosen !== item) {
        chosen?.calm();
        level.cords.letGo();
      }
      level.currentSelectNode = item;
      item.dress(level.colour);
      // An end that hangs loose asks for a partner.
      level.cords.hold(item.hook, { x: item.hook.x + 84, y: item.hook.y - 26 }, level.colour);
      level.sound('mainSound/clickWord');
      level.play(item);
    } else if (chosen) level.judge(chosen, item);
    else {
      item.calm();
      level.explain('refuse');
    }
  }
}
