// Connect the pairs: each item on the left has a partner on the right.

import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { audio } from '../../stage/audio';
import { liftKinds, type TouchEvent } from '../../stage/touch';
import type { Countdown } from '../baseScript/Countdown';
import type { Party } from '../baseScript/Party';
import { clipsOf } from '../record';
import type { Cords } from './Cords';
import { clipOf } from './clips';
import { Gesture } from './gesture';
import type { Hoppers } from './Hoppers';
import type { Host } from './Host';
import { linkItem } from './linkItem';
import { type Hush, type LinkRules, rulesOf } from './rules';
import { hopperOf, isRiddle } from './sides';
import type { LinkData } from './types';

const usualCheers = ['好眼力！', '就是它俩！', '一家人！', '连得漂亮！', '心有灵犀！', '对上啦！'];
const usualRefusals = ['它俩不熟！', '认错人啦！', '强扭的瓜不甜！', '它俩没话说！'];
/** A second tap so soon after the first does not stop what that began. */
const doubleTap = 0.4;
/** What the host says to who hears nothing: no line that asks to listen. */
const withoutEars = (words: string): string =>
  words
    .split('\n')
    .filter((line) => !/听|喇叭|音量|耳/.test(line))
    .join('\n');

export class linkLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: linkLevel;
  /** Hearing what items say is the puzzle, and the host has a bubble. */
  protected override readonly hasCaptions = false;
  protected override readonly rippleBelow = 0;
  data!: LinkData;
  rules!: LinkRules;
  host!: Host;
  clock!: Countdown;
  cords!: Cords;
  hoppers!: Hoppers;
  party!: Party;
  /** One for each pair. */
  colours: string[] = [];

  items: linkItem[] = [];
  /** Where the band began, or what was chosen with a tap. */
  currentSelectNode: linkItem | null = null;
  /** Under the finger, in the other column. */
  afterSelectNode: linkItem | null = null;
  /** Solved pairs. */
  currentYesNum = 0;
  /** Items take no touches. */
  isPlaySound = false;
  /** The item whose clip plays. */
  isPlaySoundNode: linkItem | null = null;
  /** The clip that was begun last, of an item or a pair. */
  currentPlaySound: number | undefined;
  readonly gesture = new Gesture(this);
  private daojishi: Promise<number | undefined> | null = null;
  private misses = 0;

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof linkLevel)._instance = this;
    this.rules = rulesOf(this.data);
    this.items = this.node.children.flatMap((one) => one.get(linkItem) ?? []);
    for (const item of this.items) item.level = this;
    // Of fingers that began beside an item.
    this.node.on('touchmove', (event) => this.gesture.move(event), this);
    for (const kind of liftKinds) {
      this.node.on(kind, (event) => this.gesture.end(event), this);
    }
    this.node.on('touchgone', ({ id }) => this.gesture.lose(id), this);
  }

  override start(): void {
    super.start();
    if (this.rules.opening) this.open(this.rules.opening);
    this.scheduleOnce(() => {
      // Who has linked something already hears about that.
      if (this.host.bubble.active) return;
      const { task } = this.data;
      this.host.say((this.isRead && withoutEars(task)) || task, 'talk', 5);
    }, 0.9);
  }

  private open(clip: string): void {
    this.isPlaySound = true;
    this.scheduleOnce(() => {
      managers().soundMgr.stopAllSound();
      void this.sound(clip);
    }, 3);
    this.scheduleOnce(() => {
      this.isPlaySound = false;
    }, 6);
  }

  override update(): void {
    const { warning } = this.rules;
    if (warning && !this.daojishi && this.clock.left <= 4) this.daojishi = this.sound(warning);
  }

  /** Whether there are only words to read where others listen. */
  private get isRead(): boolean {
    return this.items.some(
      ({ thing, caption, isBuNengSelect }) =>
        isRiddle(thing) && !isBuNengSelect && caption?.active === true,
    );
  }

  get colour(): string {
    return this.cords.free(this.colours);
  }

  /** Gives whether the finger meant an item. */
  touch(item: linkItem | null, event: TouchEvent): boolean {
    const meant = this.gesture.start(item, event);
    if (!meant) return false;
    this.clock.counts = true;
    if (meant.side === 'left') void this.sound(this.rules.touched);
    return true;
  }

  override touchScene(event: TouchEvent): void {
    if (this.isPlaySound || !this.touch(null, event)) super.touchScene(event);
  }

  // ---- the verdict

  /** Left and right in one text. */
  private nameOf(one: linkItem, other: linkItem): string {
    const [left, right] = one.side === 'left' ? [one, other] : [other, one];
    return left.thing.name + right.thing.name;
  }
  /** Whether no line can be drawn to it, or from it. */
  isTaken(item: linkItem, _from?: linkItem): boolean {
    return item.isBuNengSelect;
  }

  judge(one: linkItem, other: linkItem): void {
    const also = this.data.alsoFits?.[this.nameOf(one, other)];
    if (one.tagNum === other.tagNum || also) void this.bingo(one, other, also);
    else this.refuse(one, other);
  }

  protected refuse(one: linkItem, other: linkItem): void {
    this.gesture.drop();
    for (const item of [one, other]) item.shake();
    void this.sound('mainSound/error');
    const { refusals: all = usualRefusals } = this.data;
    const readable = this.isRead ? all.filter((words) => withoutEars(words) === words) : all;
    const refusals = readable.length > 0 ? readable : usualRefusals;
    this.host.say(refusals[this.misses++ % refusals.length], 'refuse');
  }

  /** Two ends belong together. Where they also fit others, the host has something to say about it. */
  protected async bingo(one: linkItem, other: linkItem, also?: string): Promise<void> {
    const { rules } = this;
    const isFromLeft = one.side === 'left';
    const isLast = this.items.filter(({ isBuNengSelect }) => !isBuNengSelect).length === 2;
    // Whoever has linked everything has won, however long the last words take.
    if (isLast) this.close();
    this.hush(rules.pairHushes?.[isFromLeft ? 0 : 1]);
    const begins = this.rightPlaySound(one.tagNum, isLast);
    if (rules.waits === 'line' && isFromLeft && !(isLast && rules.winsAfter)) await begins;

    void this.sound('mainSound/pvb1');
    const colour = this.cords.tie(one.hook, other.hook, this.colour);
    for (const item of [one, other]) item.isBuNengSelect = true;
    if (rules.waits === 'count' && isFromLeft) await begins;
    this.gesture.drop();
    for (const item of [one, other]) item.join(colour);
    if (rules.waits === 'count') await begins;

    this.currentYesNum++;
    this.praise(one, other, also);
    this.gameIsWin();
  }

  /** The host says something about the pair; the last one is a little party. */
  private praise(one: linkItem, other: linkItem, also?: string): void {
    const { data, currentYesNum: count } = this;
    const { cheers = usualCheers, pairs } = data;
    const pair = pairs[this.rules.praise === 'inTurn' ? count - 1 : one.tagNum - 1];
    const [from, to] = one.side === 'left' ? [one, other] : [other, one];
    const hopper = also ? undefined : hopperOf(pair);
    if (hopper) this.hoppers.send(hopper, from.hook, to.hook);
    const says = typeof pair[2] === 'string' ? pair[2] : cheers[(count - 1) % cheers.length];
    const isLast = count === pairs.length;
    this.host.say(also ?? says, isLast ? 'cheer' : 'laugh', isLast ? 6 : undefined);
    if (isLast) this.party.begin();
  }

  /** All pairs come apart again. */
  reNewBtnEvent(): void {
    void this.sound('mainSound/click');
    this.gesture.letGo();
    this.cords.untieAll();
    this.currentYesNum = 0;
    for (const item of this.items) item.free();
  }

  // ---- the end

  private close(): void {
    this.isPlaySound = true;
    this.clock.counts = false;
  }

  gameIsWin(): void {
    const { rules, data } = this;
    if (this.currentYesNum < data.pairs.length) return;
    const { winsAfter, winDelay, warnsOn } = rules;
    if (!warnsOn) void this.daojishi?.then((id) => managers().soundMgr.stopSound(id));
    if (!winsAfter) this.Win(winDelay);
    if (winsAfter === 'winClip') void this.sound('mainSound/zaojuwin', () => this.Win(winDelay));
  }

  override timeIsUp(): void {
    this.close();
    this.gesture.drop();
    this.host.say('时间到啦！', 'cry', 5);
    for (const item of this.items) if (!item.isBuNengSelect) item.shake();
    const { timeOut, hushesAfter = 1.5 } = this.rules;
    if (timeOut !== 'goesOn') this.scheduleOnce(() => audio.pauseEffects(), hushesAfter);
    if (timeOut === 'clipFirst') {
      this.scheduleOnce(() => this.sound('mainSound/zaojulose', () => this.Lose(2)), 1.5);
    } else if (timeOut === 'page') {
      this.scheduleOnce(() => {
        void this.sound('mainSound/zaojulose');
        this.openLosePage();
      }, 2);
    } else this.Lose(3);
  }

  // ---- sounds

  /** Gives its id once it has begun. */
  async sound(clip?: string, onEnd?: () => void): Promise<number | undefined> {
    if (!clip) return undefined;
    const path = clip.startsWith('mainSound/') ? clip : `${clipsOf(this.levelInfo)}/${clip}`;
    return managers().soundMgr.playSound(path, onEnd);
  }

  private hush(what?: Hush): void {
    if (!what) return;
    const { soundMgr } = managers();
    const { isPlaySoundNode: playing } = this;
    if (what === 'all' || (playing && what !== 'last')) soundMgr.stopAllSound();
    else if (what !== 'allIfPlaying') soundMgr.stopSound(this.currentPlaySound);
    if (playing) this.ends(playing);
  }
  ends(item: linkItem): void {
    item.rest();
    if (this.isPlaySoundNode === item) this.isPlaySoundNode = null;
  }

  /** A tap plays the clip of an item, or stops it where it may. Gives whether it plays now. */
  playSoundAnimation(item: linkItem, mayStop = true): boolean {
    const isOn = mayStop && this.isPlaySoundNode === item;
    if (isOn && item.playedFor < doubleTap) return false;
    const turn = item.nextTurn();
    this.hush(this.rules.tapHushes);
    if (!isOn) void this.leftPlaySound(item, turn);
    return !isOn;
  }

  async leftPlaySound(item: linkItem, turn: number): Promise<void> {
    this.isPlaySoundNode = item;
    item.play(turn);
    const id = await this.sound(clipOf(this.rules.leftClips, item.tagNum, turn));
    // Stopped or replaced while it was on its way.
    if (this.isPlaySoundNode !== item) managers().soundMgr.stopSound(id);
    else this.currentPlaySound = id;
  }

  /** What is heard of a pair. In some levels the end of the last one wins. */
  async rightPlaySound(tag: number, isLast: boolean): Promise<void> {
    const { pairClips, winsAfter, winDelay } = this.rules;
    if (!pairClips) return;
    const wins = isLast && winsAfter === 'pairClip';
    const end = wins ? () => this.Win(winDelay) : undefined;
    this.currentPlaySound = await this.sound(clipOf(pairClips, tag), end);
  }
}
