// Connect the pairs: each item on the left has a partner on the right.

import { managers, services } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { distance, type Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import type { Countdown } from '../baseScript/Countdown';
import type { Party } from '../baseScript/Party';
import { Patience } from '../baseScript/Patience';
import { clipsOf } from '../record';
import type { Cords } from './Cords';
import { clipFolder, clipOf } from './clips';
import type { Example } from './Example';
import { Gesture } from './gesture';
import type { Hoppers } from './Hoppers';
import type { Host, Mood } from './Host';
import { linkItem } from './linkItem';
import { type LinkRules, usual } from './rules';
import { hopperOf, isRiddle } from './sides';
import type { LinkData } from './types';

const usualCheers = ['好眼力！', '就是它俩！', '一家人！', '连得漂亮！', '心有灵犀！', '对上啦！'];
const usualRefusals = ['它俩不熟！', '认错人啦！', '强扭的瓜不甜！', '再瞧瞧别的？', '差一点点！'];
const hints = {
  pull: '按住一个，拉到对面！',
  tap: '先点一个，再点对面的！',
};
/** For who plays with the phone on mute: what can't be heard is written once the game knows. */
const unheard = '听不见？点暂停，\n关掉声音就有字！';
const told = 'toldOfCaptions';
/** Levels in which the first clip brings it; who plays on after them can hear. */
const tellings = 3;
/** What the host says to who hears nothing: no line that asks to listen. */
const withoutEars = (words: string): string =>
  words
    .split('\n')
    .filter((line) => !/听|喇叭|音量|耳/.test(line))
    .join('\n');
/** From the last words to the win page. */
const winDelay = 1.4;

export class linkLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: linkLevel;
  /** Hearing what items say is the puzzle, and the host has a bubble. */
  protected override readonly hasCaptions = false;
  data!: LinkData;
  host!: Host;
  clock!: Countdown;
  cords!: Cords;
  example!: Example;
  hoppers!: Hoppers;
  party!: Party;
  /** One for each pair. */
  colours: string[] = [];

  get rules(): LinkRules {
    return { ...usual, ...this.data.rules };
  }

  items: linkItem[] = [];
  /** Where the band began, or what was chosen with a tap. */
  currentSelectNode: linkItem | null = null;
  /** Under the finger, in the other column. */
  afterSelectNode: linkItem | null = null;
  /** Solved pairs. */
  currentYesNum = 0;
  /** Items take no touches. */
  isPlaySound = false;
  readonly gesture = new Gesture(this);
  private readonly patience = new Patience(9);
  private talks = 0;
  private misses = 0;
  private listens = 0;

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof linkLevel)._instance = this;
    this.items = this.node.children.flatMap((one) => one.get(linkItem) ?? []);
    for (const item of this.items) item.level = this;
    // Of fingers that began beside an item.
    this.node.on('touchmove', (event) => this.gesture.move(event), this);
    for (const kind of ['touchend', 'touchcancel'] as const) {
      this.node.on(kind, (event) => this.gesture.end(event), this);
    }
  }

  override start(): void {
    super.start();
    this.scheduleOnce(() => {
      // Who has begun already hears about that.
      if (this.clock.counts) return;
      const { task } = this.data;
      this.host.say((this.isRead && withoutEars(task)) || task, 'talk', 5);
    }, 0.9);
  }

  override update(dt: number): void {
    if (this.isPlaySound) return;
    if (stage.touch.touches.length > 0) this.patience.renew();
    if (!this.patience.ends(dt)) return;
    if (this.isOnlyHeard && this.talks++ % 2 === 0) this.host.say(unheard, 'talk', 5);
    else this.explain();
    if (!this.currentSelectNode) this.example.show(this.items, this.colour);
  }

  /** Whether something is still to be heard that is written nowhere. */
  private get isOnlyHeard(): boolean {
    return this.items.some(({ thing, caption }) => isRiddle(thing) && caption?.active === false);
  }

  /** Whether there are only words to read where others listen. */
  private get isRead(): boolean {
    return this.items.some(
      ({ thing, caption, isBuNengSelect }) =>
        isRiddle(thing) && !isBuNengSelect && caption?.active === true,
    );
  }

  /** How it is played. */
  explain(mood: Mood = 'talk'): void {
    this.host.say(this.isStuck ? this.wayOut : hints[this.rules.gesture], mood, 4);
  }

  get colour(): string {
    return this.cords.free(this.colours);
  }

  /** Gives whether the finger meant an item. */
  touch(item: linkItem | null, event: TouchEvent): boolean {
    if (!this.gesture.start(item, event)) return false;
    this.clock.counts = true;
    this.example.stop();
    return true;
  }

  // ---- the verdict

  /** Left and right in one text. */
  private nameOf(one: linkItem, other: linkItem): string {
    const [left, right] = one.side === 'left' ? [one, other] : [other, one];
    return left.thing.name + right.thing.name;
  }
  /** Who can be linked to several may be linked anew: then a new line takes the old one away. */
  get isFinal(): boolean {
    return !this.data.alsoFits;
  }
  private readonly partners = new Map<linkItem, linkItem>();

  /** Whether no line can be drawn to it, or from it; between two partners there is one already. */
  isTaken(item: linkItem, from?: linkItem): boolean {
    if (this.isFinal) return item.isBuNengSelect;
    return from !== undefined && this.partners.get(from) === item;
  }

  /** Takes the line at this end away, if there is one. */
  undo(end: linkItem): void {
    const partner = this.partners.get(end);
    if (!partner) return;
    this.cords.untie(end.hook);
    for (const item of [end, partner]) {
      this.partners.delete(item);
      item.free();
    }
    this.currentYesNum--;
  }
  /** Whether two ends belong together. */
  fits(one: linkItem, other: linkItem): boolean {
    if (one.tagNum === other.tagNum) return true;
    return this.data.alsoFits?.includes(this.nameOf(one, other)) ?? false;
  }

  judge(one: linkItem, other: linkItem): void {
    if (this.fits(one, other)) this.bingo(one, other);
    else {
      this.gesture.drop();
      for (const item of [one, other]) item.shake();
      this.sound('mainSound/error');
      this.host.say(this.refusalOf(one, other), 'refuse');
      this.misses++;
    }
  }
  private refusalOf(one: linkItem, other: linkItem): string {
    const { refusals: all = usualRefusals, nearly = {} } = this.data;
    if (this.isStuck) return this.wayOut;
    if (this.isOnlyHeard && this.misses % 4 === 1) return unheard;
    const readable = this.isRead ? all.filter((words) => withoutEars(words) === words) : all;
    const refusals = readable.length > 0 ? readable : usualRefusals;
    return nearly[this.nameOf(one, other)] ?? refusals[this.misses % refusals.length];
  }

  bingo(one: linkItem, other: linkItem): void {
    if (!this.isFinal) {
      for (const end of [one, other]) this.undo(end);
      this.partners.set(one, other).set(other, one);
    }
    const { colour } = this;
    this.hushItems();
    this.sound('mainSound/pvb1');
    this.cords.tie(one.hook, other.hook, colour);
    this.currentYesNum++;
    this.gesture.drop();
    for (const item of [one, other]) item.join(colour);
    const isLast = this.currentYesNum === this.data.pairs.length;
    if (isLast) this.close();
    if (one.tagNum === other.tagNum) {
      const told = this.rules.praise === 'inTurn' ? this.currentYesNum : one.tagNum;
      const hopper = hopperOf(this.data.pairs[told - 1]);
      const [from, to] = one.side === 'left' ? [one, other] : [other, one];
      if (hopper) this.hoppers.send(hopper, from.hook, to.hook);
      this.praise(told, isLast);
    } else this.host.say(this.data.nearly?.[this.nameOf(one, other)] ?? this.cheer, 'laugh');
    if (!isLast && this.isStuck) this.host.say(this.wayOut, 'refuse', 6);
  }

  protected readonly wayOut: string = '走进死胡同啦！\n改条线，或点“重来”！';
  private get isStuck(): boolean {
    const free = this.items.filter(({ isBuNengSelect }) => !isBuNengSelect);
    return !free.some((one) =>
      free.some((other) => one.side !== other.side && this.fits(one, other)),
    );
  }

  /** All pairs come apart again. */
  reNewBtnEvent(): void {
    if (this.isPlaySound || this.currentYesNum === 0) return;
    this.gesture.drop();
    this.cords.untieAll();
    this.partners.clear();
    this.currentYesNum = 0;
    for (const item of this.items) item.free();
  }

  private get cheer(): string {
    const { cheers = usualCheers } = this.data;
    return cheers[(this.currentYesNum - 1) % cheers.length];
  }

  /** The host says something about the pair; the last one is a little party. */
  private praise(told: number, isLast: boolean): void {
    const says = this.data.pairs[told - 1][2];
    const words = typeof says === 'string' ? says : this.cheer;
    this.host.say(words, isLast ? 'cheer' : 'laugh', isLast ? 6 : undefined);
    const end = isLast ? () => this.Win(winDelay) : undefined;
    if (says) this.sound(this.pathOf(clipOf('pair', told)), end);
    else end?.();
    if (isLast) this.party.begin();
  }

  // ---- the end

  /** What is over stays over, whatever clip or page ends later. */
  private close(): void {
    this.isPlaySound = true;
    this.clock.counts = false;
    this.gesture.drop();
    this.hushItems();
  }

  override timeIsUp(): void {
    this.close();
    this.host.say('时间到啦！', 'cry', 5);
    for (const item of this.items) if (!item.isBuNengSelect) item.shake();
    if (this.rules.timeOut === 'atOnce') this.Lose(1.5);
    else this.sound('mainSound/zaojulose', () => this.Lose(1));
  }

  // ---- sounds

  private pathOf(clip: string): string {
    return `${clipsOf(this.levelInfo)}/${clipFolder(this.levelInfo, this.data)}${clip}`;
  }
  sound(path: string, onEnd?: () => void): void {
    void managers().soundMgr.playSound(path, onEnd);
  }
  /** One item speaks at a time. */
  play(item: linkItem): void {
    for (const other of this.items) if (other !== item) other.hush();
    if (++this.listens === 1 && this.isOnlyHeard) this.tellOfWords();
    item.playSoundAnimation((turn) => this.pathOf(clipOf(item.side, item.tagNum, turn)));
  }
  private tellOfWords(): void {
    const { localStorageSrv: storage } = services();
    const times = Number(storage.getStorage(told) ?? 0);
    if (times >= tellings) return;
    storage.setStorage(told, times + 1);
    this.host.say(unheard, 'talk', 5);
  }
  private hushItems(): void {
    for (const item of this.items) item.hush();
  }

  override touchScene(event: TouchEvent): void {
    if (!this.isPlaySound && this.touch(null, event)) return;
    const point = this.node.fromWorld(event.location);
    this.showTap(point);
    if (!this.isPlaySound) this.cuts(point);
  }

  /** A line that is tapped comes off. */
  private cuts(point: Point): void {
    const hook = this.cords.endNear(point);
    const end = this.items.find((item) => hook && distance(item.hook, hook) < 1);
    if (!end || !this.partners.has(end)) return;
    this.sound('mainSound/tuoline');
    this.undo(end);
  }
}
