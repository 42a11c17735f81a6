// Swipe the hidden phrases out of a grid of characters. What differs from level to level stands in
// its rules.
import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { audio } from '../../stage/audio';
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { clipsOf } from '../record';
import { clipFolder, nameOfClip } from './clips';
import { falldown } from './falldown';
import { type Frames, type gridCell, pitch } from './gridCell';
import type { gridCountdown } from './gridCountdown';
import type { Party } from './Party';
import type { PhraseBanner } from './PhraseBanner';
import { type Phrase, pathsOf, phrasesOf } from './phrases/read';
import type { GridData } from './phrases/types';
import type { promptQueue } from './promptQueue';
import { crossed } from './swipe';

export interface GridRules {
  /** A swipe takes no more cells than the phrase of its first one has. */
  capped?: boolean;
  /** Lifting the finger without having touched a cell is no miss. */
  forgiving?: boolean;
  /** The phrase before falls silent for a new one and for a miss. */
  hushes?: boolean;
  /** Touches of the grid make no ripple. */
  calmGrid?: boolean;
  /** The ripple comes below the finger. */
  lowRipple?: boolean;
  /** What a found phrase sounds like. */
  match: 'phrase' | 'found';
  /** How long the grid then rests: seconds, or until the phrase has been said. */
  rest: number | 'said';
  /** The level is won when the last cells have gone, or when the last phrase has been said. */
  wonWhen: 'gone' | 'said';
  winDelay?: number;
  singleTouch?: boolean;
  /** Phrases wait while the tips are open. */
  pausesSounds?: boolean;
  vibrates?: boolean;
  noReplay?: boolean;
}

/** From the release of a whole phrase to the verdict. */
const suspense = 0.5;
const missSeconds = 1;
/** How long found cells take to leave. */
const leaving = 1.28;

export class wordGridLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: wordGridLevel;
  readonly rules: GridRules = { match: 'phrase', rest: 'said', wonWhen: 'gone' };
  data!: GridData;
  item: NodeData | null = null;
  di: Frames = ['', '', ''];
  gridNode!: Node;
  counter: Label | null = null;
  banner: PhraseBanner | null = null;
  party: Party | null = null;
  countdown: gridCountdown | null = null;
  prompts: promptQueue | null = null;

  cells: gridCell[] = [];
  selectList: gridCell[] = [];
  /** Cells of found phrases, and of all. */
  deletedNum = 0;
  instantNum = 0;
  /** The grid takes no touches. */
  isInPlaySound = false;
  private phrases: Phrase[] = [];
  private found = 0;
  /** Holds the cells. Whatever waits on it ends with them. */
  private round = new Node('cells');
  private finger: number | null = null;
  private lastPlace: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof wordGridLevel)._instance = this;
    if (this.rules.singleTouch) stage.touch.multiTouch = false;
    this.phrases = phrasesOf(this.data);
    this.init();
    const { gridNode, rules } = this;
    gridNode.on('touchstart', (event) => this.begin(event), this);
    gridNode.on('touchmove', (event) => this.move(event), this);
    gridNode.on('touchend', (event) => this.lift(event), this);
    gridNode.on('touchcancel', (event) => this.lift(event), this);
    this.scheduleOnce(() => {
      this.node.child('chongwan').active = !rules.noReplay;
    }, 0.3);
  }

  override onDestroy(): void {
    super.onDestroy();
    stage.touch.multiTouch = true;
  }

  // ---- the grid

  init(): void {
    this.reset();
    const { gridNode, phrases, item, di } = this;
    const columns = Math.round(gridNode.width / pitch);
    const rows = Math.round(gridNode.height / pitch);
    for (const [id, places] of pathsOf(this.data).entries()) {
      for (const [i, { column, row }] of places.entries()) {
        const node = instantiate(item as NodeData);
        node.name = `cell ${column},${row}`;
        node.x = (column - (columns - 1) / 2) * pitch;
        node.y = ((rows - 1) / 2 - row) * pitch;
        const cell = node.components[0] as gridCell;
        const { cells } = phrases[id];
        Object.assign(cell, { indexNum: `a${id}`, type: cells.length, di });
        Object.assign(cell, { posx: column, posy: rows - 1 - row });
        cell.write(cells[i]);
        cell.rest();
        this.cells.push(cell);
        this.round.addChild(node);
      }
    }
    this.instantNum = this.cells.length;
    this.showCount();
  }

  /** Empties the grid, and ends everything that was still going on in it. */
  reset(): void {
    this.round.destroy();
    this.round = this.gridNode.addChild(new Node('cells'));
    this.cells = [];
    this.selectList = [];
    this.deletedNum = 0;
    this.found = 0;
    this.isInPlaySound = false;
    this.finger = null;
  }

  /** All phrases come back, unless the level is as good as won. */
  btnClickToInit(): void {
    if (this.hadEnd || this.deletedNum >= this.instantNum) return;
    this.banner?.hide();
    this.init();
    this.countdown?.onReplay();
    this.prompts?.refill();
  }

  private showCount(): void {
    if (this.counter) this.counter.text = `${this.found}/${this.phrases.length}`;
  }

  /** Belongs to the cells: a replay drops it. */
  private wait(seconds: number): Promise<void> {
    return tween(this.round).wait(seconds).play();
  }

  // ---- the finger

  private begin(event: TouchEvent): void {
    if (this.rules.calmGrid) event.stopPropagation();
    if (this.finger !== null || this.isInPlaySound || this.hadEnd) return;
    this.finger = event.id;
    this.lastPlace = this.gridNode.fromWorld(event.location);
    this.moreSelect(this.lastPlace, this.lastPlace);
  }

  private move({ touches }: TouchEvent): void {
    const own = touches.find(({ id }) => id === this.finger);
    if (!own || this.hadEnd) return;
    const place = this.gridNode.fromWorld(own.location);
    this.moreSelect(this.lastPlace, place);
    this.lastPlace = place;
  }

  private lift({ id }: TouchEvent): void {
    if (id !== this.finger) return;
    this.finger = null;
    if (!this.hadEnd) void this.release();
  }

  /** Takes every cell on the way between two places of the grid. */
  moreSelect(from: Point, to: Point): void {
    for (const cell of crossed(this.cells, from, to)) {
      const { selectList } = this;
      if (cell.isSelect) continue;
      if (this.rules.capped && this.checkAnswerForAll(selectList)) return;
      cell.join(selectList.at(-1), selectList.length);
      selectList.push(cell);
      this.sound(`slide${Math.min(selectList.length, 12)}`);
    }
  }

  private async release(): Promise<void> {
    const { selectList, rules } = this;
    if (this.checkAnswerForAll(selectList)) {
      // Nothing that is touched meanwhile can spoil the phrase.
      this.isInPlaySound = true;
      for (const [i, cell] of selectList.entries()) cell.hop(i);
      await this.wait(suspense);
      this.isInPlaySound = false;
      if (!this.hadEnd) this.checkAnswer(selectList);
    } else if (selectList.length > 0 || !rules.forgiving) {
      if (rules.hushes) managers().soundMgr.stopAllEffects();
      this.fail(selectList);
    }
  }

  // ---- the verdict

  /** As many cells as the phrase of the first one has. */
  checkAnswerForAll(selection: gridCell[]): boolean {
    return selection.length > 0 && selection.length === selection[0].type;
  }

  checkAnswer(selection: gridCell[]): void {
    const [{ indexNum }] = selection;
    const isWhole = selection.every((cell) => cell.indexNum === indexNum);
    if (isWhole && (this.prompts?.isAsked(indexNum) ?? true)) void this.success(selection);
    else this.fail(selection);
  }

  fail(selection: gridCell[]): void {
    for (const cell of selection) cell.refuse();
    this.selectList = [];
    this.sound('selceterror');
    if (this.rules.vibrates) managers().soundMgr.playVibrate();
    void this.restFor(missSeconds);
  }

  async success(selection: gridCell[]): Promise<void> {
    const { rules, phrases } = this;
    // Counted now, not when the cells have gone: only so is the last phrase known as the last.
    this.deletedNum += selection.length;
    this.found++;
    const isLast = this.deletedNum >= this.instantNum;
    const { text } = phrases[Number(selection[0].indexNum.slice(1))];
    this.cells = this.cells.filter((cell) => !selection.includes(cell));
    this.selectList = [];
    this.prompts?.soundListShift();
    this.playMatchSound(text, isLast);

    this.banner?.show(text);
    const goal = this.gridNode.fromWorld((this.banner ?? this).node.worldPosition);
    for (const [i, cell] of selection.entries()) cell.leave(goal, i, selection.length);
    await this.wait(leaving);
    for (const { node } of selection) node.destroy();
    this.showCount();
    if (this.data.falls) falldown(this.cells);
    if (!isLast) return;
    this.party?.begin();
    if (rules.wonWhen === 'gone') this.Win(rules.winDelay);
  }

  // ---- sounds

  /** A clip of the level's own bundle. */
  sound(clip: string, onEnd?: () => void): void {
    const { levelInfo } = this;
    const path = `${clipsOf(levelInfo)}/${clipFolder(levelInfo)}${clip}`;
    void managers().soundMgr.playSound(path, onEnd);
  }

  private playMatchSound(text: string, isLast: boolean): void {
    const { match, rest, wonWhen, winDelay, hushes } = this.rules;
    const { soundMgr } = managers();
    if (hushes) soundMgr.stopAllEffects();
    if (isLast && wonWhen === 'said') {
      this.isInPlaySound = true;
      this.sound(nameOfClip(text), () => this.Win(winDelay));
    } else if (rest === 'said') {
      this.lockUntilEnd(nameOfClip(text));
    } else {
      if (match === 'phrase') this.sound(nameOfClip(text));
      else void soundMgr.playSound('mainSound/pvb1');
      void this.restFor(rest);
    }
  }

  lockUntilEnd(clip: string, then = () => {}): void {
    const { round } = this;
    this.isInPlaySound = true;
    this.sound(clip, () => {
      // After a replay there is another grid.
      if (!round.isValid) return;
      this.isInPlaySound = false;
      then();
    });
  }

  private async restFor(seconds: number): Promise<void> {
    if (seconds === 0) return;
    this.isInPlaySound = true;
    await this.wait(seconds);
    this.isInPlaySound = false;
  }

  // ---- pauses and taps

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
