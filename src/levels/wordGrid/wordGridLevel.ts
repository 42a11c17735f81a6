// Swipe the hidden phrases out of a grid of characters. What differs from level to level stands in
// its rules.
import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { audio } from '../../stage/audio';
import type { Point } from '../../stage/geometry';
import { Node } from '../../stage/node';
import type { NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import type { Countdown } from '../baseScript/Countdown';
import { notes } from './clips';
import { FirstExample, shortest } from './FirstExample';
import type { FoundBoard } from './FoundBoard';
import { falldown } from './falldown';
import type { Frames, gridCell } from './gridCell';
import { makeCells } from './makeCells';
import { missHint } from './missHint';
import type { promptQueue } from './promptQueue';
import { type Phrase, phrasesOf } from './read';
import type { GridRules } from './rules';
import { crossed, Swipe } from './swipe';
import type { GridData } from './types';
import type { Veil } from './Veil';
import { Voice } from './voice';

/** From the release of a whole phrase to the verdict. */
const suspense = 0.5;
const missSeconds = 1;
/** How long found cells take to leave. */
const leaving = 1.28;

export class wordGridLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: wordGridLevel;
  /** A found phrase shows itself, and what asks for one is only heard. */
  protected override readonly hasCaptions = false;
  data!: GridData;
  item!: NodeData;
  di: Frames = ['', '', ''];
  gridNode!: Node;
  veil!: Veil;
  board!: FoundBoard;
  countdown: Countdown | null = null;
  prompts: promptQueue | null = null;
  example!: FirstExample;
  voice!: Voice;

  /** Those of phrases still to be found. */
  cells: gridCell[] = [];
  /** What the finger that is down has taken. */
  selectList: gridCell[] = [];
  /** What it touched while the grid rested, and takes as soon as the grid wakes. */
  private ahead: gridCell[] = [];
  /** How many cells the grid began with. */
  instantNum = 0;
  /** The grid takes no touches. */
  isInPlaySound = false;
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
    if (rules.singleTouch) stage.touch.multiTouch = false;
    this.phrases = phrasesOf(this.data);
    this.voice = new Voice(this.levelInfo);
    this.finger = this.gridNode.add(Swipe, {
      accepts: (event) => {
        if (rules.calmGrid) event.stopPropagation();
        return !this.hadEnd && this.cells.length > 0;
      },
      onPass: (from, to) => this.moreSelect(from, to),
      ends: () => void this.release(),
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

  override onDestroy(): void {
    super.onDestroy();
    stage.touch.multiTouch = true;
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
    for (const node of [...this.gridNode.children]) if (node !== this.veil.node) node.destroy();
    this.round = this.gridNode.addChild(new Node('cells'));
    this.finger.letGo();
    this.example.stop();
    this.selectList = [];
    this.ahead = [];
    this.wake();
  }

  /** All phrases come back, unless the level is as good as won. */
  btnClickToInit(): void {
    if (this.hadEnd || this.deletedNum === this.instantNum) return;
    if (this.rules.patient && this.isInPlaySound) return;
    this.board.hide();
    this.init();
    if (this.rules.clockRestarts) this.countdown?.restart();
    this.prompts?.refill();
  }

  /** Belongs to the cells: a replay drops it. */
  private wait(seconds: number): Promise<void> {
    return tween(this.round).wait(seconds).play();
  }

  /** Takes every cell on the way between two places of the grid. */
  moreSelect(from: Point, to: Point): void {
    this.example.stop();
    if (this.hadEnd) return;
    for (const cell of crossed(this.cells, from, to)) {
      const { ahead } = this;
      if (!this.mustWait(cell)) {
        if (this.select(cell)) this.ring();
      } else if (!ahead.includes(cell)) {
        ahead.push(cell);
        cell.shine();
      }
    }
  }

  /** A swipe that began in time goes on while the grid rests; a later one begins when it wakes. */
  private mustWait({ isSelect }: gridCell): boolean {
    if (this.selectList.length > 0) return false;
    // The last swipe holds its cells until the verdict.
    return this.isInPlaySound || this.ahead.length > 0 || isSelect;
  }

  private select(cell: gridCell): boolean {
    const { selectList } = this;
    if (cell.isSelect) return false;
    if (this.rules.capped && this.checkAnswerForAll(selectList)) return false;
    cell.join(selectList.at(-1), selectList.length);
    selectList.push(cell);
    return true;
  }

  private ring(): void {
    this.voice.play(`slide${Math.min(this.selectList.length, notes)}`);
  }

  private catchUp(): void {
    const ahead = this.ahead.filter((cell) => this.cells.includes(cell));
    this.ahead = [];
    for (const cell of ahead) if (!this.select(cell) && !cell.isSelect) cell.rest();
    if (ahead.length > 0) this.ring();
  }

  /** An easy phrase, or the one that was asked for. */
  private nextToFind(): gridCell[] {
    if (this.isInPlaySound || this.hadEnd) return [];
    const { cells, prompts } = this;
    if (!prompts) return shortest(cells);
    return prompts.wasHeard ? cells.filter(({ indexNum }) => prompts.isAsked(indexNum)) : [];
  }

  private async release(): Promise<void> {
    const { selectList, ahead, rules } = this;
    if (this.hadEnd || this.cells.length === 0) return;
    this.selectList = [];
    this.ahead = [];
    if (selectList.length === 0 && (this.isInPlaySound || ahead.length > 0)) {
      this.decline(ahead);
    } else if (this.checkAnswerForAll(selectList)) {
      for (const [i, cell] of selectList.entries()) cell.hop(i);
      await this.wait(suspense);
      if (this.hadEnd) return;
      this.checkAnswer(selectList);
      if (!this.isInPlaySound) this.catchUp();
    } else if (selectList.length > 0 || !rules.forgiving) {
      if (rules.hushes) managers().soundMgr.stopAllEffects();
      this.fail(selectList);
    }
  }

  /** Lifted before the grid woke. */
  private decline(ahead: gridCell[]): void {
    for (const cell of ahead) if (!cell.isSelect) cell.rest();
    if (this.isInPlaySound) this.veil.flash();
  }

  /** As many cells as the phrase of the first one has. */
  checkAnswerForAll(selection: gridCell[]): boolean {
    return selection.length > 0 && selection.length === selection[0].type;
  }

  private isAsked(phrase: string): boolean {
    return this.prompts?.isAsked(phrase) ?? true;
  }

  checkAnswer(selection: gridCell[]): void {
    const [{ indexNum }] = selection;
    const isWhole = selection.every((cell) => cell.indexNum === indexNum);
    const isAsked = this.isAsked(indexNum);
    if (isWhole && isAsked) void this.success(selection);
    else this.fail(selection);
    if (isWhole && !isAsked) this.board.show(this.prompts?.beckon() ?? '', 'remark');
  }

  fail(selection: gridCell[]): void {
    for (const cell of selection) cell.refuse();
    if (selection.length < 2) this.example.remind();
    const hint = missHint(selection);
    if (hint && this.isAsked(hint.indexNum)) this.board.show(hint.words, 'remark');
    this.voice.play('selceterror');
    if (this.rules.vibrates) managers().soundMgr.playVibrate();
    this.rest(missSeconds, 'miss');
    void this.wait(missSeconds).then(() => this.wake());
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
      // Out from under the veil.
      this.gridNode.addChild(cell.node);
      cell.leave(goal, i, selection.length);
    }
    await this.wait(leaving);
    for (const { node } of selection) node.destroy();
    this.board.count(found, this.phrases.length);
    if (this.data.falls) falldown(this.cells);
    if (isLast && this.rules.wonWhen === 'gone') this.Win(this.rules.winDelay);
  }

  private playMatchSound(text: string, isLast: boolean): void {
    const { rest, wonWhen, winDelay } = this.rules;
    if (isLast) {
      this.isInPlaySound = true;
      this.say(text, wonWhen === 'said' ? () => this.Win(winDelay) : undefined);
    } else if (rest === 'said') {
      this.lockUntilEnd(text);
    } else {
      this.say(text);
      if (rest === 0) return;
      this.rest(rest);
      void this.wait(rest).then(() => this.wake());
    }
  }

  /** In a level without a voice a found phrase only rings, if that. */
  private say(text: string, onEnd?: () => void): void {
    if (this.rules.silent) onEnd?.();
    else if (this.data.voice) this.voice.play(text, onEnd);
    else void managers().soundMgr.playSound('mainSound/pvb1', onEnd);
  }

  lockUntilEnd(clip: string, then = () => {}): void {
    const { round } = this;
    this.rest(this.voice.secondsOf(clip));
    this.voice.play(clip, () => {
      // After a replay there is another grid.
      if (!round.isValid) return;
      this.wake();
      then();
    });
  }

  /** The grid takes nothing; `seconds` is how long that will be. */
  private rest(seconds: number, why: 'found' | 'miss' = 'found'): void {
    this.isInPlaySound = true;
    this.veil.cover(this.round, seconds, why);
  }

  /** A finger that waited takes what it touched. */
  private wake(): void {
    this.isInPlaySound = false;
    this.veil.lift(this.round);
    this.catchUp();
  }

  override pauseGame(): void {
    if (this.rules.pausesSounds) audio.pauseEffects();
  }
  override resumeGame(): void {
    if (this.rules.pausesSounds) audio.resumeEffects();
  }

  override touchScene(event: TouchEvent): void {
    if (this.rules.lowRipple) super.touchScene(event);
    else this.showTap(this.node.fromWorld(event.location));
  }
}
