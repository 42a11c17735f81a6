// Swipe the hidden phrases out of a grid of characters. What differs from level to level stands in
// its rules.
import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import type { Point } from '../../stage/geometry';
import { Node } from '../../stage/node';
import type { NodeData } from '../../stage/scene';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import type { Countdown } from '../baseScript/Countdown';
import { notes } from './clips';
import { FirstExample, shortest } from './FirstExample';
import type { FoundBoard } from './FoundBoard';
import { falldown } from './falldown';
import type { Frames, gridCell } from './gridCell';
import { makeCells } from './makeCells';
import { cornerBetween, phraseIn, readsAs } from './meant';
import { missHint } from './missHint';
import type { promptQueue } from './promptQueue';
import { type Phrase, phrasesOf } from './read';
import type { GridRules } from './rules';
import { entered, isBackOn, Swipe, under } from './swipe';
import type { GridData } from './types';
import { Voice } from './voice';

/** How long found cells take to leave. */
const leaving = 0.9;
/** What stood above them does not fall before they have come forward. */
const forward = 0.25;

export class wordGridLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: wordGridLevel;
  /** A found phrase shows itself, and what asks for one is only heard. */
  protected override readonly hasCaptions = false;
  data!: GridData;
  item!: NodeData;
  di: Frames = ['', '', ''];
  gridNode!: Node;
  board!: FoundBoard;
  countdown: Countdown | null = null;
  prompts: promptQueue | null = null;
  example!: FirstExample;
  voice!: Voice;

  /** Those of phrases still to be found. */
  cells: gridCell[] = [];
  /** What the finger that is down has taken. */
  selectList: gridCell[] = [];
  /** How many cells the grid began with. */
  instantNum = 0;
  private phrases: Phrase[] = [];
  private finger!: Swipe;
  /** Holds the cells. Whatever waits on it ends with them. */
  private round = new Node('cells');

  get rules(): GridRules {
    return this.data.rules;
  }

  /** Counted as soon as their phrase is found: only so is the last phrase known as the last. */
  get deletedNum(): number {
    return this.instantNum - this.cells.length;
  }
  private get found(): number {
    return this.phrases.length - new Set(this.cells.map(({ indexNum }) => indexNum)).size;
  }

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof wordGridLevel)._instance = this;
    const { rules } = this;
    this.phrases = phrasesOf(this.data);
    this.voice = new Voice(this.levelInfo);
    this.finger = this.gridNode.add(Swipe, {
      accepts: (event) => {
        if (rules.calmGrid) event.stopPropagation();
        return !this.hadEnd && this.cells.length > 0;
      },
      onPass: (from, to) => this.moreSelect(from, to),
      ends: () => this.release(),
      givesWay: () => {
        for (const cell of this.selectList.splice(0)) cell.rest();
      },
    });
    this.example.choose = () => this.nextToFind();
    this.init();
    this.scheduleOnce(() => {
      this.node.child('chongwan').active = !rules.noReplay;
    }, 0.3);
    if (this.data.falls) {
      this.scheduleOnce(() => this.board.show('消掉词，上面的字会掉下来', 'remark'), 1.2);
    }
  }

  init(): void {
    this.reset();
    this.cells = makeCells(this.data, this.item, this.di);
    const highest = Math.max(...this.cells.map(({ posy }) => posy));
    for (const cell of this.cells) {
      this.round.addChild(cell.node);
      cell.appear(highest);
    }
    this.instantNum = this.cells.length;
    this.board.count(this.found, this.phrases.length);
  }

  /** Empties the grid, and ends everything that was still going on in it. */
  reset(): void {
    for (const node of [...this.gridNode.children]) node.destroy();
    this.round = this.gridNode.addChild(new Node('cells'));
    this.finger.letGo();
    this.example.stop();
    this.selectList = [];
  }

  /** All phrases come back, unless the level is as good as won. */
  btnClickToInit(): void {
    if (this.hadEnd || this.deletedNum === this.instantNum) return;
    this.board.hide();
    this.init();
    if (this.rules.clockRestarts) this.countdown?.restart();
    this.prompts?.refill();
  }

  /** Belongs to the cells: a replay drops it. */
  private wait(seconds: number): Promise<void> {
    return tween(this.round).wait(seconds).play();
  }

  /** A step of the finger. */
  moreSelect(from: Point, to: Point): void {
    const { cells, selectList } = this;
    this.example.stop();
    if (this.hadEnd) return;
    const cell = from === to ? under(cells, to) : entered(cells, from, to);
    if (cell && !cell.isSelect && !this.meant(selectList)) {
      const corner = cornerBetween(cells, selectList.at(-1), cell);
      if (corner) this.select(corner);
      this.select(cell);
    } else if (isBackOn(selectList.at(-2), to)) selectList.pop()?.rest();
  }

  private meant(selection: gridCell[]): gridCell[] | undefined {
    return phraseIn(selection) ?? readsAs(this.cells, selection);
  }

  private select(cell: gridCell): void {
    const { selectList } = this;
    cell.join(selectList.at(-1), selectList.length);
    selectList.push(cell);
    this.voice.play(`slide${Math.min(selectList.length, notes)}`);
  }

  /** An easy phrase, or the one that was asked for. */
  private nextToFind(): gridCell[] {
    if (this.hadEnd) return [];
    const { cells, prompts } = this;
    if (!prompts) return shortest(cells);
    return prompts.wasHeard ? cells.filter(({ indexNum }) => prompts.isAsked(indexNum)) : [];
  }

  private release(): void {
    const { selectList } = this;
    this.selectList = [];
    if (this.hadEnd) return;
    // Lifted on the edge of its last cell.
    const end = under(this.cells, this.finger.last);
    if (end && !end.isSelect && this.meant([...selectList, end])) selectList.push(end);
    if (selectList.length > 0) this.checkAnswer(selectList);
    void this.settle();
  }

  private isAsked(phrase: string): boolean {
    return this.prompts?.isAsked(phrase) ?? true;
  }

  private checkAnswer(selection: gridCell[]): void {
    const phrase = this.meant(selection);
    const isAsked = phrase && this.isAsked(phrase[0].indexNum);
    if (phrase && isAsked) {
      for (const cell of selection) if (!phrase.includes(cell)) cell.rest();
      void this.success(phrase);
      return;
    }
    this.fail(selection);
    if (phrase) this.board.show(this.prompts?.beckon() ?? '', 'remark');
  }

  fail(selection: gridCell[]): void {
    if (this.rules.hushes) managers().soundMgr.stopAllEffects();
    for (const cell of selection) cell.refuse();
    const hint = missHint(selection, this.cells);
    if (hint && this.isAsked(hint.indexNum)) this.board.show(hint.words, 'remark');
    else if (selection.length < 2) this.remindsToSwipe();
    this.voice.play('selceterror');
    if (this.rules.vibrates) managers().soundMgr.playVibrate();
  }

  /** Who only taps is shown how it goes; who knows and has forgotten is told. */
  private remindsToSwipe(): void {
    this.example.remind();
    if (FirstExample.isKnown) this.board.show('按住一个字，划过去', 'remark');
  }

  async success(selection: gridCell[]): Promise<void> {
    const { text } = this.phrases[Number(selection[0].indexNum.slice(1))];
    FirstExample.isKnown = true;
    this.cells = this.cells.filter((cell) => !selection.includes(cell));
    const { found } = this;
    const isLast = this.deletedNum === this.instantNum;
    this.prompts?.soundListShift();
    this.playMatchSound(text, isLast);

    this.board.show(text);
    const goal = this.gridNode.fromWorld(this.board.node.worldPosition);
    for (const [i, cell] of selection.entries()) {
      // In front of all that are left.
      this.gridNode.addChild(cell.node);
      cell.leave(goal, i, selection.length);
    }
    await this.wait(leaving);
    for (const { node } of selection) node.destroy();
    this.board.count(found, this.phrases.length);
    if (isLast && !this.rules.isHeardOut) this.Win(this.rules.winDelay);
  }

  /** What hangs in the air falls, but not away under a finger. */
  private async settle(): Promise<void> {
    await this.wait(forward);
    if (this.data.falls && !this.finger.isDown) falldown(this.cells);
  }

  private playMatchSound(text: string, isLast: boolean): void {
    const { isHeardOut, winDelay } = this.rules;
    if (isLast && this.countdown) this.countdown.counts = false;
    this.say(text, isLast && isHeardOut ? () => this.Win(winDelay) : undefined);
  }

  /** In a level without a voice a found phrase only rings, if that. */
  private say(text: string, onEnd?: () => void): void {
    if (this.rules.silent) onEnd?.();
    else if (this.data.voice) this.voice.play(text, onEnd);
    else void managers().soundMgr.playSound('mainSound/pvb1', onEnd);
  }

  override touchScene(event: TouchEvent): void {
    if (this.rules.lowRipple) super.touchScene(event);
    else this.showTap(this.node.fromWorld(event.location));
  }
}
