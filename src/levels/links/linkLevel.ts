// Connect the pairs: a finger draws a band from an item to its partner in the other column.
import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { audio } from '../../stage/audio';
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { clipsOf } from '../record';
import type { Party } from '../wordGrid/Party';
import type { Cords } from './Cords';
import { clipFolder, clipOf } from './clips';
import type { Host } from './Host';
import { linkItem } from './linkItem';
import { clockOf, type LinkRules, usual } from './rules';
import { isRiddle } from './sides';
import type { LinkData } from './types';

/** A finger that moves less only taps. */
const tapLimit = 10;
/** How far before an item's edge a finger is taken to be on it. */
const reach = 50;
/** The warning clip is heard for these last seconds. */
const hurry = 5;

const cheers = ['好眼力！', '就是它俩！', '一家人！', '连得漂亮！', '心有灵犀！', '对上啦！'];
const refusals = ['它俩不熟！', '认错人啦！', '强扭的瓜不甜！', '再瞧瞧别的？', '差一点点！'];

export class linkLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: linkLevel;
  readonly rules: LinkRules = usual;
  /** Hearing what items say is the puzzle, and the host has a bubble. */
  protected override readonly hasCaptions = false;
  data!: LinkData;
  host!: Host;
  cords!: Cords;
  party!: Party;
  colours: string[] = [];
  timeLabel!: Label;

  /** Where the band began, or what was chosen with a tap. */
  currentSelectNode: linkItem | null = null;
  /** Under the finger, in the other column. */
  afterSelectNode: linkItem | null = null;
  /** Solved pairs. */
  currentYesNum = 0;
  /** Items take no touches. */
  isPlaySound = false;
  time = 0;
  isStartTime = false;
  /** The tips are open. */
  isHeld = false;
  private isWarned = false;
  private finger: number | null = null;
  private isPulled = false;
  private idle = 0;
  private misses = 0;
  items: linkItem[] = [];

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof linkLevel)._instance = this;
    for (const { components } of this.node.children) {
      for (const one of components) if (one instanceof linkItem) this.items.push(one);
    }
    for (const item of this.items) item.level = this;
    const { seconds, timer } = this.rules;
    this.time = seconds;
    this.timeLabel.text = `${seconds}`;
    const box = this.timeLabel.node.parent;
    if (box) box.active = clockOf(timer) !== 'hidden';
  }

  override start(): void {
    super.start();
    this.scheduleOnce(() => this.host.say(this.data.task, 'talk', 5), 0.9);
  }

  // ---- the clock

  override update(dt: number): void {
    if (this.isHeld || this.isPlaySound) return;
    this.idle = stage.touch.touches.length > 0 ? 0 : this.idle + dt;
    if (this.idle > 9) {
      this.idle = 0;
      this.host.say(this.hint, 'talk', 4);
    }
    if (!this.isStartTime || clockOf(this.rules.timer) !== 'runs') return;
    this.time -= dt;
    const left = Math.max(0, Math.ceil(this.time));
    if (this.timeLabel.text !== `${left}`) this.tick(left);
    if (left === 0) this.runOut();
  }
  private tick(left: number): void {
    this.timeLabel.text = `${left}`;
    if (left >= hurry) return;
    tween(this.timeLabel.node).set({ scale: 1.35 }).to(0.4, { scale: 1 }).start();
    if (this.isWarned) return;
    this.isWarned = true;
    this.sound('mainSound/daojishi');
  }
  private runOut(): void {
    this.close();
    this.host.say('时间到啦！', 'cry', 5);
    for (const item of this.items) if (!item.isBuNengSelect) item.wiggle();
    if (this.rules.timeOut === 'atOnce') this.Lose(1.5);
    else this.sound('mainSound/zaojulose', () => this.Lose(1));
  }
  /** What is over stays over, whatever clip or page ends later. */
  private close(): void {
    this.isPlaySound = true;
    this.isStartTime = false;
    this.endGesture();
    this.hushItems();
  }

  private get hint(): string {
    const { gesture } = this.rules;
    if (this.hasVoices && this.currentYesNum === 0) return '关掉声音，就能看字！';
    if (gesture === 'tap') return '点一下左边，再点右边！';
    return gesture === 'fromLeft' ? '从左边往右边拉！' : '按住一个，拉到对面！';
  }
  private get hasVoices(): boolean {
    return this.items.some(({ thing }) => isRiddle(thing));
  }

  override pauseGame(): void {
    this.isHeld = true;
    audio.pauseEffects();
  }
  override resumeGame(): void {
    this.isHeld = false;
    audio.resumeEffects();
  }

  // ---- one finger

  touch(item: linkItem, event: TouchEvent): void {
    this.isStartTime = true;
    if (this.finger !== null) return;
    if (item.isBuNengSelect) {
      item.wiggle();
      this.play(item);
      return;
    }
    this.finger = event.id;
    this.isPulled = false;
    const isTapping = this.rules.gesture === 'tap';
    if (!isTapping) this.currentSelectNode = item;
    item.attract();
  }

  private pointOf({ location }: TouchEvent): Point {
    return this.node.fromWorld(location);
  }
  private isMine(event: TouchEvent): boolean {
    return event.id === this.finger;
  }

  pull(item: linkItem, event: TouchEvent): void {
    const { location, startLocation } = event;
    if (!this.isMine(event) || this.rules.gesture === 'tap') return;
    const way = Math.hypot(location.x - startLocation.x, location.y - startLocation.y);
    if (!this.isPulled && way < tapLimit) return;
    if (this.rules.gesture === 'fromLeft' && item.side === 'right') return;
    if (!this.isPulled) this.sound('mainSound/tuoline');
    this.isPulled = true;
    const point = this.pointOf(event);
    this.cords.hold(item.hook, point, this.colour);
    this.hover(this.under(item, point));
  }

  private get colour(): string {
    return this.colours[Math.min(this.currentYesNum, this.colours.length - 1)];
  }

  /** The free item of the other column at this height. */
  private under({ side, inward }: linkItem, point: Point): linkItem | null {
    const others = this.items.filter((one) => one.side !== side && !one.isBuNengSelect);
    const found = others.find(({ node, hook }) => {
      const isBeside = inward * (point.x - hook.x) > -reach;
      return isBeside && Math.abs(point.y - node.y) < Math.max(44, node.height / 2 + 4);
    });
    return found ?? null;
  }
  private hover(item: linkItem | null): void {
    if (item === this.afterSelectNode) return;
    this.afterSelectNode?.calm();
    this.afterSelectNode = item;
    if (!item) return;
    item.attract();
    this.sound('mainSound/clickWord');
  }

  /** Lifted where it began. */
  lift(item: linkItem, event: TouchEvent): void {
    if (!this.isMine(event)) return;
    if (this.rules.gesture === 'tap') this.choose(item);
    else {
      const isTap = !this.isPulled;
      this.endGesture();
      if (isTap) this.answerTap(item);
    }
  }
  private answerTap(item: linkItem): void {
    if (item.thing.clip) this.play(item);
    else {
      item.wiggle();
      this.sound('mainSound/click');
      this.host.say(this.hint);
    }
  }

  /** Lifted anywhere else. */
  release(item: linkItem, event: TouchEvent): void {
    if (!this.isMine(event)) return;
    const target = this.under(item, this.pointOf(event));
    if (this.rules.gesture === 'tap') {
      // Who draws where others tap means the same.
      if (target) this.judge(item, target);
      else this.endGesture();
    } else if (this.rules.gesture === 'fromLeft' && item.side === 'right') {
      this.endGesture();
      this.host.say(this.hint, 'refuse');
    } else if (target) this.judge(item, target);
    else {
      this.endGesture();
      this.sound('mainSound/tuoline');
    }
  }

  private endGesture(): void {
    this.finger = null;
    this.cords.letGo();
    this.hover(null);
    for (const item of this.items) if (!item.isBuNengSelect) item.calm();
    this.currentSelectNode = null;
  }

  /** First one on the left, then one on the right. */
  private choose(item: linkItem): void {
    this.finger = null;
    const { currentSelectNode: chosen } = this;
    if (item.side === 'left') {
      if (chosen !== item) chosen?.calm();
      this.currentSelectNode = item;
      this.sound('mainSound/clickWord');
      if (item.thing.clip) this.play(item);
    } else if (chosen) this.judge(chosen, item);
    else {
      item.calm();
      this.host.say(this.hint, 'refuse');
    }
  }

  // ---- the verdict

  /** Whether two ends belong together. */
  fits(one: linkItem, other: linkItem): boolean {
    if (one.tagNum === other.tagNum) return true;
    const [left, right] = one.side === 'left' ? [one, other] : [other, one];
    return this.data.alsoFits?.includes(left.thing.name + right.thing.name) ?? false;
  }

  private judge(one: linkItem, other: linkItem): void {
    if (this.fits(one, other)) {
      this.bingo(one, other);
      return;
    }
    this.endGesture();
    for (const item of [one, other]) item.wiggle();
    this.sound('mainSound/error');
    this.host.say(refusals[this.misses++ % refusals.length], 'refuse');
  }

  bingo(one: linkItem, other: linkItem): void {
    const { colour } = this;
    this.hushItems();
    this.sound('mainSound/pvb1');
    this.cords.tie(one.hook, other.hook, colour);
    for (const item of [one, other]) item.join(colour);
    this.currentYesNum++;
    this.finger = null;
    this.afterSelectNode = null;
    this.endGesture();
    const isLast = this.currentYesNum === this.data.pairs.length;
    if (isLast) this.close();
    this.praise(one, isLast);
    if (!isLast && this.isStuck) this.host.say('走进死胡同啦！\n点“重来”吧！', 'refuse', 6);
  }

  private get isStuck(): boolean {
    const [left, right] = ['left', 'right'].map((side) =>
      this.items.filter((item) => item.side === side && !item.isBuNengSelect),
    );
    return !left.some((one) => right.some((other) => this.fits(one, other)));
  }

  /** All pairs come apart again. */
  reNewBtnEvent(): void {
    if (this.isPlaySound || this.currentYesNum === 0) return;
    this.endGesture();
    this.cords.untieAll();
    this.currentYesNum = 0;
    for (const item of this.items) item.free();
  }

  /** The host says something about the pair; the last one is a little party. */
  private praise({ tagNum }: linkItem, isLast: boolean): void {
    const says = this.data.pairs[tagNum - 1][2];
    const words = typeof says === 'string' ? says : cheers[this.currentYesNum % cheers.length];
    this.host.say(words, isLast ? 'cheer' : 'laugh', isLast ? 6 : undefined);
    const { wonWhen, winDelay } = this.rules;
    const win = () => this.Win(winDelay);
    if (says) this.sound(this.pathOf(clipOf('pair', tagNum)), isLast ? win : undefined);
    if (!isLast) return;
    this.party.begin();
    if (!says || wonWhen === 'linked') win();
  }

  // ---- sounds

  private pathOf(clip: string): string {
    return `${clipsOf(this.levelInfo)}/${clipFolder(this.levelInfo, this.data)}${clip}`;
  }
  private sound(path: string, onEnd?: () => void): void {
    void managers().soundMgr.playSound(path, onEnd);
  }
  private play(item: linkItem): void {
    for (const other of this.items) if (other !== item && other.isPlaying) other.hush();
    item.playSoundAnimation((turn) => this.pathOf(clipOf(item.side, item.tagNum, turn)));
  }
  private hushItems(): void {
    for (const item of this.items) if (item.isPlaying) item.hush();
  }

  override touchScene({ location }: TouchEvent): void {
    this.showTap(this.node.fromWorld(location));
  }
}

/** The level under the name it is known by. */
export const levelClass = (name: string, rules: Partial<LinkRules> = {}): typeof linkLevel =>
  ({
    [name]: class extends linkLevel {
      override readonly rules = { ...usual, ...rules };
    },
  })[name];
