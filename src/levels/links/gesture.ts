// What one finger does: it draws a band from an item to the other column, or taps.
import { distance, type Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import type { linkItem } from './linkItem';
import type { linkLevel } from './linkLevel';

/** A finger that moves less draws nothing yet. */
const least = 10;
/** Who lifts it again so near to where it came down has tapped. */
const tapLimit = 40;
/** How far beside an item's middle, or before its edge, a finger is taken to be on it. */
const reach = { x: 66, y: 60 };
/** How far beside an item a finger may begin. */
const beside = 66;
/** The end of a solved line lies on its item; whoever grabs that wants a line, not the item. */
const knob = 26;

/** So soon after a pair was linked, a tap on it is the second one of the same thumb. */
const doubleTap = 0.4;

/** Where the line of a tapped item hangs until that has its partner. It can be taken there too. */
const looseEnd = ({ hook, inward }: linkItem): Point => ({
  x: hook.x + inward * 84,
  y: hook.y - 26,
});

export class Gesture {
  /** The finger that counts; a second one neither moves nor judges. */
  private finger: number | null = null;
  /** The item that it began at, until it is lifted. */
  private from: linkItem | null = null;
  private isPulled = false;
  /** It has been too far away for a tap. */
  private hasTravelled = false;

  constructor(private readonly level: linkLevel) {}

  private pointOf({ location }: TouchEvent): Point {
    return this.level.node.fromWorld(location);
  }

  /** What a finger means that comes down on this item, or on none. */
  private meant(item: linkItem | null, point: Point): linkItem | null {
    const { level } = this;
    const isKnob = item && level.isTaken(item) && distance(item.hook, point) < knob;
    if (item && !isKnob) return item;
    const near = level.items
      .filter((one) => !level.isTaken(one) && one.distanceTo(point) < beside)
      .sort((a, b) => a.distanceTo(point) - b.distanceTo(point));
    const { currentSelectNode: chosen } = level;
    const away = chosen ? distance(looseEnd(chosen), point) : Number.POSITIVE_INFINITY;
    const isLooseEnd = !item && away < Math.min(beside, near[0]?.distanceTo(point) ?? beside);
    return isLooseEnd ? chosen : (near[0] ?? item);
  }

  /** Gives the item that the finger meant. */
  start(touched: linkItem | null, event: TouchEvent): linkItem | null {
    // A thumb that only rests there gives way.
    if (!this.isPulled && stage.touch.rests(this.finger)) this.drop();
    const item = this.meant(touched, this.pointOf(event));
    if (this.finger !== null || !item) return item;
    const isTaken = this.level.isTaken(item);
    if (isTaken) item.shake();
    else item.attract();
    if (isTaken && !(this.level.rules.playsOn && item.side === 'left')) return item;
    this.finger = event.id;
    this.from = item;
    this.isPulled = false;
    this.hasTravelled = false;
    return item;
  }

  move(event: TouchEvent): void {
    const { from: item, level } = this;
    const own = event.of(this.finger);
    if (!item || !own) return;
    const { location, startLocation } = own;
    // While one waits for its partner, a tap that slips must not choose anew.
    const free = level.currentSelectNode ? tapLimit : least;
    const far = distance(location, startLocation);
    this.hasTravelled ||= far >= tapLimit;
    if (level.isTaken(item) || (!this.isPulled && far < free)) return;
    if (!this.isPulled) {
      this.isPulled = true;
      this.choose(item);
      void level.sound(level.rules.drag.pulled);
    }
    const point = this.pointOf(own);
    level.cords.hold(item.hook, point, level.colour);
    this.hover(this.under(item, point));
  }

  /** Whatever was chosen before is free again. */
  private choose(item: linkItem): void {
    const { level } = this;
    if (level.currentSelectNode !== item) {
      level.currentSelectNode?.calm();
      level.cords.letGo();
    }
    level.currentSelectNode = item;
  }

  /** The nearest item of the other column that is free, or that is not. */
  private under(from: linkItem, point: Point, isTaken = false): linkItem | null {
    const away = (one: linkItem) => Math.abs(point.y - one.hook.y);
    const near = this.level.items.filter((one) => {
      if (one.side === from.side || this.level.isTaken(one, from) !== isTaken) return false;
      return from.inward * (point.x - one.hook.x) > -reach.x && away(one) < reach.y;
    });
    return near.sort((a, b) => away(a) - away(b))[0] ?? null;
  }
  private hover(item: linkItem | null): void {
    const { level } = this;
    if (item === level.afterSelectNode) return;
    level.afterSelectNode?.calm();
    level.afterSelectNode = item;
    if (!item) return;
    item.attract();
    void level.sound(level.rules.drag.over);
  }

  end(event: TouchEvent): void {
    const { from: item, level } = this;
    if (!item || event.id !== this.finger) return;
    this.from = null;
    const { taps, drag } = level.rules;
    const { home, beside, solved } = drag;
    const point = this.pointOf(event);
    const target = this.under(item, point);
    // Who carries a line back to where it began still hears the loudspeaker.
    const isBack = taps === 'play' && distance(event.location, event.startLocation) < tapLimit;
    if (!this.hasTravelled || isBack) this.tap(item);
    else if (level.isTaken(item)) this.drop();
    else if (target) level.judge(item, target);
    else {
      this.drop();
      const isHome = item.distanceTo(point) === 0;
      const isOnSolved = solved && this.under(item, point, true);
      void level.sound(isHome ? home : isOnSolved ? solved : beside);
    }
  }

  /** The touch was taken away: an unfinished line goes, and what was chosen before it stays. */
  lose(finger: number): void {
    if (finger !== this.finger) return;
    const { from, level } = this;
    if (this.isPulled || !level.currentSelectNode) {
      this.drop();
      return;
    }
    this.finger = null;
    this.from = null;
    if (from !== level.currentSelectNode) from?.calm();
  }

  /** The band goes; a finger that still draws has it back with its next move. */
  letGo(): void {
    if (this.from) this.level.cords.letGo();
    else this.drop();
  }

  /** Whatever was held or chosen is free again. */
  drop(): void {
    const { level } = this;
    this.finger = null;
    this.from = null;
    level.cords.letGo();
    this.hover(null);
    for (const item of level.items) item.calm();
    level.currentSelectNode = null;
  }

  private tap(item: linkItem): void {
    const { level } = this;
    const { taps, drag } = level.rules;
    // A thumb that slipped has drawn a band, and chosen nothing yet.
    const chosen = this.isPulled ? null : level.currentSelectNode;
    void level.sound(drag.home);
    if (taps === 'play') {
      this.drop();
      if (item.BoFang) level.playSoundAnimation(item);
      return;
    }
    if (chosen && chosen.side !== item.side) {
      level.judge(chosen, item);
      return;
    }
    this.finger = null;
    if (item.isBuNengSelect && stage.time - item.joined < doubleTap) return;
    if (taps === 'pair' && item.side === 'right') {
      this.drop();
      return;
    }
    // Only a loudspeaker can be stopped.
    if (chosen === item && !item.BoFang) return;
    this.choose(item);
    item.dress(level.colour);
    // An end that hangs loose asks for a partner.
    level.cords.hold(item.hook, looseEnd(item), level.colour);
    if (taps !== 'pair') return;
    if (level.playSoundAnimation(item, chosen === item)) void level.sound('mainSound/clickWord');
  }
}
