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
import type { FoundBoard } from './FoundBoard';
import { falldown } from './falldown';
import type { Frames, gridCell } from './gridCell';
import { makeCells } from './makeCells';
import { isWhole, meantBetween } from './meant';
import type { promptQueue } from './promptQueue';
import { type Phrase, phrasesOf } from './read';
import type { GridRules } from './rules';
import { entered, isBackOn, Swipe, under } from './swipe';
import type { GridData } from './types';
import { Voice } from './voice';

/** From the release of as many cells as a phrase has to the verdict. */
const suspense = 0.5;
const missSeconds = 1;
/** How much is seen of a grid that rests. */
const dim = 205;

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
  voice!: Voice;

  /** Those of phrases still to be found. */
  cells: gridCell[] = [];
  /** What the finger that is down has passed. While the grid rests it is only noted. */
  selectList: gridCell[] = [];
  /** What the same finger has taken off again by going back. */
  private slidOff: gridCell[] = [];
  /** Whose squares it has crossed since it took the last one. */
  private readonly crossed = new Set<gridCell>();
  /** Swipes that were lifted while the grid rested. */
  private kept: gridCell[][] = [];
  /** Phrases that were swiped, also while their verdict is still to come. */
  private readonly swiped = new Set<string>();
  /** How many cells the grid began with. */
  instantNum = 0;
  /** The grid rests: it takes nothing. */
  isInPlaySound = false;
  /** Only the last phrase has still to be heard. */
  private isSolved = false;
  private phrases: Phrase[] = [];
  private finger!: Swipe;
  /** Holds the cells. What waits on it ends with them. */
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
    if (rules.calmGrid) this.gridNode.on('touchstart', (event) => event.stopPropagation(), this);
    this.finger = this.gridNode.add(Swipe, {
      accepts: () => !this.hadEnd,
      onPass: (from, to) => this.moreSelect(from, to),
      ends: () => this.release(),
      givesWay: () => this.letGo(this.lift()),
    });
    this.init();
    this.scheduleOnce(() => {
      this.node.child('chongwan').active = !rules.noReplay;
    }, 0.3);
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
    this.round.destroy();
    this.round = this.gridNode.addChild(new Node('cells'));
    this.finger.letGo();
    this.lift();
    this.kept = [];
    this.swiped.clear();
  }

  /** All phrases come back. A grid that rests goes on resting. */
  btnClickToInit(): void {
    const { rules, countdown, prompts } = this;
    if (this.hadEnd || (rules.patient && this.isInPlaySound)) return;
    this.board.hide();
    this.init();
    if (countdown) {
      countdown.counts = true;
      if (rules.clockRestarts) countdown.restart();
    }
    prompts?.refill();
  }

  /** Belongs to the cells: a replay drops it. */
  private wait(seconds: number): Promise<void> {
    return tween(this.round).wait(seconds).play();
  }

  // ---- the finger

  /** A step of the finger. */
  moreSelect(from: Point, to: Point): void {
    if (this.hadEnd) return;
    const { cells, selectList, crossed } = this;
    const touched = under(cells, to);
    if (touched) crossed.add(touched);
    const cell = from === to ? touched : entered(cells, from, to);
    if (cell && !selectList.includes(cell)) this.reach(cell);
    else if (isBackOn(selectList.at(-2), to)) {
      const [last] = selectList.splice(-1);
      last.rest();
      this.slidOff.push(last);
      crossed.clear();
    }
  }

  /** Takes a cell, and before it what was meant on the way there. */
  private reach(cell: gridCell): void {
    const last = this.selectList.at(-1);
    const missed = last ? meantBetween(this.cells, this.crossed, last, cell) : [];
    for (const one of [...missed, cell]) this.select(one);
    this.crossed.clear();
  }

  private select(cell: gridCell): void {
    const { selectList } = this;
    // What waits for its verdict is not taken again.
    if (cell.isSelect || selectList.includes(cell)) return;
    if (this.rules.capped && this.checkAnswerForAll(selectList)) return;
    selectList.push(cell);
    if (this.isInPlaySound) cell.stir();
    else this.take(selectList);
  }

  /** What the finger has taken by now; the next one begins anew. */
  private lift(): gridCell[] {
    const { selectList, slidOff } = this;
    this.selectList = [];
    this.slidOff = [];
    // Whoever begins in the middle of a phrase goes to one end, and back over it to the other.
    const all = [...new Set([...selectList, ...slidOff])];
    return isWhole(all) ? all : selectList;
  }

  private letGo(selection: gridCell[]): void {
    for (const cell of selection) if (this.cells.includes(cell)) cell.rest();
  }

  /** Lights up what was only noted. */
  private take(selection: gridCell[]): void {
    const noted = selection.filter(({ isSelect }) => !isSelect);
    for (const cell of noted) cell.join(selection[selection.indexOf(cell) - 1]);
    if (noted.length > 0) this.ring('slide');
  }

  private release(): void {
    const { rules, countdown } = this;
    const end = under(this.cells, this.finger.last);
    // Lifted on the edge of its last cell.
    if (end && end.indexNum === this.selectList[0]?.indexNum && !this.selectList.includes(end)) {
      this.reach(end);
    }
    const selection = this.lift();
    if (this.hadEnd) return;

    // Nobody runs out of time during the verdict.
    if (isWhole(selection)) this.swiped.add(selection[0].indexNum);
    if (countdown && this.swiped.size === this.phrases.length) countdown.counts = false;

    const isComplete = this.checkAnswerForAll(selection);
    // Which question it answers shows with the verdict on the one before.
    if (this.isInPlaySound || (this.prompts && this.isJudging(selection))) {
      if (isComplete) this.kept.push(selection);
      else this.letGo(selection);
    } else if (isComplete) {
      this.take(selection);
      void this.wait(suspense).then(() => this.checkAnswer(selection));
    } else if (this.isJudging(selection) && (rules.capped || selection.length === 0)) {
      this.letGo(selection);
    } else if (selection.length > 0 || !rules.forgiving) {
      if (rules.hushes) managers().soundMgr.stopAllSound();
      this.fail(selection);
    }
  }

  /** Whether others than these are still lit until their verdict. */
  private isJudging(selection: gridCell[]): boolean {
    return this.cells.some((cell) => cell.isSelect && !selection.includes(cell));
  }

  // ---- the verdict

  /** As many cells as the phrase of the first one has. */
  checkAnswerForAll(selection: gridCell[]): boolean {
    return selection.length > 0 && selection.length === selection[0].type;
  }

  checkAnswer(selection: gridCell[]): void {
    if (this.hadEnd) return;
    const isAsked = !this.prompts || this.prompts.answeredBy(selection[0].indexNum);
    // The same cells were swiped twice.
    if (!selection.every((cell) => this.cells.includes(cell))) this.letGo(selection);
    else if (isWhole(selection) && isAsked) void this.success(selection);
    else this.fail(selection);
  }

  fail(selection: gridCell[]): void {
    for (const cell of selection) cell.refuse();
    if (selection.length === 1) this.board.show('按住一个字，划过去');
    this.ring('selceterror');
    if (this.rules.vibrates) managers().soundMgr.playVibrate();
    this.rest(missSeconds);
  }

  async success(selection: gridCell[]): Promise<void> {
    const { rules, prompts } = this;
    const { indexNum } = selection[0];
    const { text } = this.phrases[Number(indexNum.slice(1))];
    const asked = prompts?.answeredBy(indexNum);
    this.cells = this.cells.filter((cell) => !selection.includes(cell));
    const { found } = this;
    const isLast = this.deletedNum === this.instantNum;
    this.playMatchSound(text, isLast, () => prompts?.soundListShift(asked));
    this.board.show(text);
    for (const cell of selection) cell.leave();
    await this.wait(rules.vanishing);
    prompts?.soundListShift(asked);
    for (const { node } of selection) node.destroy();
    this.board.count(found, this.phrases.length);
    if (this.data.falls) this.fall();
    if (isLast && rules.wonWhen === 'gone') this.Win(rules.winDelay);
  }

  /** What was only noted is forgotten when other characters come to stand there. */
  private fall(): void {
    const fallen = falldown(this.cells);
    const stands = (cell: gridCell) => !fallen.includes(cell);
    this.selectList = this.selectList.filter((cell) => cell.isSelect || stands(cell));
    const lost = this.kept.filter((selection) => !selection.every(stands));
    this.kept = this.kept.filter((selection) => !lost.includes(selection));
    this.letGo(lost.flat());
  }

  // ---- what is heard, and how long the grid rests

  private playMatchSound(text: string, isLast: boolean, onEnd: () => void): void {
    const { hushes, rest, wonWhen, winDelay } = this.rules;
    if (hushes) managers().soundMgr.stopAllSound();
    if (isLast && wonWhen === 'said') {
      this.isSolved = true;
      this.lock();
      this.voice.play(text, () => this.Win(winDelay));
    } else if (rest === 'said') {
      this.lockUntilEnd(text, onEnd);
    } else {
      this.say(text);
      if (rest) this.rest(rest);
    }
  }

  /** In a level without a voice a found phrase only rings, if that. */
  private say(text: string): void {
    if (this.data.voice) this.voice.play(text);
    else if (!this.rules.silent) void managers().soundMgr.playSound('mainSound/pvb1');
  }

  private ring(noise: 'slide' | 'selceterror'): void {
    if (this.rules.sharedNoises) void managers().soundMgr.playSound(`mainSound/${noise}`);
    else this.voice.play(noise);
  }

  lockUntilEnd(clip: string, then: () => void): void {
    this.lock();
    this.voice.play(clip, () => {
      then();
      this.wake();
    });
  }

  private rest(seconds: number): void {
    this.lock();
    this.scheduleOnce(() => this.wake(), seconds);
  }

  private lock(): void {
    this.isInPlaySound = true;
    tween(this.gridNode).to(0.1, { opacity: dim }).start();
  }

  /** Whatever ends first wakes the grid. What was swiped meanwhile is taken now. */
  private wake(): void {
    if (this.isSolved) return;
    this.isInPlaySound = false;
    tween(this.gridNode).to(0.1, { opacity: 255 }).start();
    // The verdict on an answer before them wakes the grid once more.
    const waits = this.prompts && this.isJudging([...this.kept.flat(), ...this.selectList]);
    while (!waits && !this.isInPlaySound && this.kept.length > 0) {
      this.checkAnswer(this.kept.splice(0, 1)[0]);
    }
    if (!this.isInPlaySound) this.take(this.selectList);
  }

  override touchScene(event: TouchEvent): void {
    if (this.rules.ripple === 'below') super.touchScene(event);
    else this.showTap(this.node.fromWorld(event.location));
  }
}
