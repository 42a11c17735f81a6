// What fingers do: one draws a band from an item to the other column, each of them taps.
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
/** The end of a solved line lies on its item; whoever draws from there wants another one. */
const knob = 26;
/** Half of what lies between two rows belongs to each of them. */
const rim = 9;

/** Where the line of a tapped item hangs until that has its partner. It can be taken there too. */
const looseEnd = ({ hook, inward }: linkItem): Point => ({
  x: hook.x + inward * 84,
  y: hook.y - 26,
});

/** A finger that came down on an item. */
interface Press {
  id: number;
  /** What it taps. */
  item: linkItem;
  /** Where its line would begin. */
  from: linkItem;
  /** What was chosen before it drew its line. */
  chosen: linkItem | null;
}

export class Gesture {
  /** All that can still tap: two thumbs may take turns. */
  private presses: Press[] = [];
  /** The one that draws or has made a pair. Until that is judged no other finger counts. */
  private drawing: Press | null = null;
  /** When the line was last heard over an item. */
  private heardOver = 0;

  constructor(private readonly level: linkLevel) {}

  private pointOf({ location }: TouchEvent): Point {
    return this.level.node.fromWorld(location);
  }

  /** Those that a line can begin at, the nearest first. */
  private freeAround(point: Point): linkItem[] {
    return this.level.items
      .filter((one) => !this.level.isTaken(one) && one.distanceTo(point) < beside)
      .sort((a, b) => a.distanceTo(point) - b.distanceTo(point));
  }

  /** What a finger means that comes down beside all items. */
  private meant(point: Point): linkItem | null {
    const { currentSelectNode: chosen } = this.level;
    const [near = null] = this.freeAround(point);
    const away = chosen ? distance(looseEnd(chosen), point) : Number.POSITIVE_INFINITY;
    return away < Math.min(beside, near?.distanceTo(point) ?? beside) ? chosen : near;
  }

  /** A solved item may still have something to say. */
  private canTap(item: linkItem): boolean {
    const { level } = this;
    return !level.isTaken(item) || (level.rules.playsOn === true && item.side === 'left');
  }

  /** Gives the item that the finger meant. */
  start(touched: linkItem | null, event: TouchEvent): linkItem | null {
    // A thumb that only rests there gives way.
    for (const { id } of this.presses) if (stage.touch.rests(id)) this.lose(id);
    const point = this.pointOf(event);
    const item = touched ?? this.meant(point);
    if (item) this.takeBack(event);
    if (!item || this.drawing) return item;
    const isTaken = this.level.isTaken(item);
    if (isTaken) item.shake();
    else item.attract();
    const isKnob = isTaken && distance(item.hook, point) < knob;
    const from = (isKnob && this.freeAround(point)[0]) || item;
    this.presses.push({ id: event.id, item, from, chosen: null });
    return item;
  }

  /** A line that is still so short may be a thumb that rolls while the other one taps. */
  private takeBack(event: TouchEvent): void {
    const press = this.presses.find((one) => one === this.drawing);
    const own = press && event.of(press.id);
    if (!own || own.touch.farthest >= tapLimit) return;
    this.drop();
    this.presses.push(press);
  }

  move(event: TouchEvent): void {
    if (this.level.isPlaySound) return;
    for (const press of this.presses) {
      const own = event.of(press.id);
      if (!own) continue;
      const point = this.pointOf(own);
      if (!this.drawing && this.isPull(press, own, point)) this.pull(press);
      if (press === this.drawing) this.draw(press.from, point);
    }
  }

  private isPull({ item, from }: Press, { touch }: TouchEvent, point: Point): boolean {
    const { level } = this;
    if (level.isTaken(from)) return false;
    const mayTap = level.rules.taps === 'pair' || this.presses.length > 1;
    if (!level.currentSelectNode && !mayTap) return touch.farthest >= least;
    // A thumb that slips on a button taps, and so does one of two that take turns. While an item waits for
    // its partner, that must not choose anew.
    return touch.farthest >= tapLimit && item.distanceTo(point) > rim;
  }

  private pull(press: Press): void {
    const { level } = this;
    for (const { id } of this.presses) if (id !== press.id) this.lose(id);
    this.drawing = press;
    press.chosen = level.currentSelectNode;
    this.choose(press.from);
    if (press.from !== press.item) press.from.attract();
    void level.sound(level.rules.drag.pulled);
  }

  private draw(from: linkItem, point: Point): void {
    const { level } = this;
    level.cords.hold(from.hook, point, level.colour);
    this.hover(this.under(from, point));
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

  /** Chosen with a tap: an end that hangs loose asks for a partner. */
  private hang(item: linkItem): void {
    const { level } = this;
    this.choose(item);
    item.dress(level.colour);
    level.cords.hold(item.hook, looseEnd(item), level.colour);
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
    const { over, again = Number.POSITIVE_INFINITY } = level.rules.drag;
    const isNew = item !== level.afterSelectNode;
    if (isNew) {
      level.afterSelectNode?.calm();
      level.afterSelectNode = item;
      item?.attract();
    }
    if (!item || (!isNew && stage.time - this.heardOver < again)) return;
    this.heardOver = stage.time;
    void level.sound(over);
  }

  end(event: TouchEvent): void {
    const press = this.presses.find(({ id }) => id === event.id);
    if (!press || this.level.isPlaySound) return;
    const isDrawn = press === this.drawing;
    const point = this.pointOf(event);
    const isTap = this.isTap(press, event, point);
    if (!isDrawn && (!isTap || this.drawing)) {
      this.lose(event.id);
      return;
    }
    this.presses = this.presses.filter((one) => one !== press);
    if (isTap) this.tap(press, isDrawn);
    else this.link(press.from, point);
  }

  private isTap({ item }: Press, { location, startLocation, touch }: TouchEvent, point: Point) {
    if (touch.farthest < tapLimit) return true;
    const { taps } = this.level.rules;
    // Who carries a line back to where it began still hears the loudspeaker.
    if (taps === 'play') return distance(location, startLocation) < tapLimit;
    // Those are buttons, and others are pressed like one as long as nothing is drawn.
    return (taps === 'pair' || !this.drawing) && item.distanceTo(point) <= rim;
  }

  private link(from: linkItem, point: Point): void {
    const { level } = this;
    const target = this.under(from, point);
    if (target) {
      level.judge(from, target);
      return;
    }
    this.drop();
    const { home, beside, solved } = level.rules.drag;
    const isHome = from.distanceTo(point) === 0;
    const isOnSolved = solved && this.under(from, point, true);
    void level.sound(isHome ? home : isOnSolved ? solved : beside);
  }

  /** The touch was taken away: an unfinished line goes, and what was chosen before it stays. */
  lose(finger: number): void {
    const press = this.presses.find(({ id }) => id === finger);
    if (!press) return;
    this.presses = this.presses.filter((one) => one !== press);
    if (press === this.drawing) {
      this.drop();
      if (press.chosen) this.hang(press.chosen);
    } else if (press.item !== this.level.currentSelectNode) press.item.calm();
  }

  /** The band goes; a finger that still draws has it back with its next move. */
  letGo(): void {
    if (this.drawing) this.level.cords.letGo();
    else this.drop();
  }

  /** Whatever was drawn or chosen is free again. */
  drop(): void {
    const { level } = this;
    this.presses = this.presses.filter((one) => one !== this.drawing);
    this.drawing = null;
    level.cords.letGo();
    this.hover(null);
    for (const item of level.items) item.calm();
    level.currentSelectNode = null;
  }

  private tap(press: Press, isDrawn: boolean): void {
    const { level } = this;
    const { item, chosen: before } = press;
    if (!this.canTap(item)) {
      if (isDrawn) this.drop();
      return;
    }
    const { taps, drag } = level.rules;
    void level.sound(drag.home);
    if (taps === 'play') {
      this.drop();
      if (item.BoFang) level.playSoundAnimation(item);
      return;
    }
    // A thumb that slipped has drawn a line, and chosen nothing yet.
    const chosen = isDrawn ? before : level.currentSelectNode;
    if (chosen && chosen.side !== item.side) {
      // What it drew is not the line of the pair.
      if (isDrawn) level.cords.letGo();
      this.drawing = press;
      level.judge(chosen, item);
      return;
    }
    if (taps === 'pair' && item.side === 'right') {
      this.drop();
      return;
    }
    this.drawing = null;
    this.hang(item);
    // Only a loudspeaker can be stopped.
    if (taps !== 'pair' || (chosen === item && !item.BoFang)) return;
    if (level.playSoundAnimation(item, chosen === item)) void level.sound('mainSound/clickWord');
  }
}
