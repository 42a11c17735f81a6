// Tiles into slots, question by question. A level says what it asks, and how those who stand there
// take the answer.
import { boxContains, boxDistance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage, thumbSize } from '../../stage/stage';
import { Row, type Target } from './row';
import { SlotTile } from './SlotTile';
import { TileLevel } from './TileLevel';

export interface Question {
  /** What lies in the slots, one after the other. */
  answer: string[];
  /** Other rows that are right too. */
  or?: Iterable<string>[];
}

/** Slots that are judged by themselves. */
interface Section {
  question: number;
  from: number;
  isSolved: boolean;
}

/** A second tap on the same tile so soon after the first means the same. */
const doubleTap = 0.45;

/** Seconds that a copy takes into a slot, or home. */
const copyFlight = 0.3;

/** Slots of long answers stand closer. */
const apart = (count: number): number => (count > 6 ? 100 : 114);

export abstract class SlotsLevel extends TileLevel {
  abstract readonly questions: Question[];
  /** Seconds until a full row is judged, unless a tile leaves it before. */
  protected readonly judgesAfter: number = 0;
  /** Every question has slots of its own from the start. */
  protected readonly asksAllAtOnce: boolean = false;
  /** Tiles stay in the tray; what goes to a slot is a copy. */
  protected readonly copiesTiles: boolean = false;
  /** Tiles of a solved question serve again. */
  protected readonly reusesTiles: boolean = false;
  /** Slots are as wide as what lies in them, so that their neighbours make room. */
  protected readonly slotsGrow: boolean = false;
  /** A tile came into the row, or left it. */
  protected readonly placeSound: string = 'mainSound/click';
  /** What is let go outside the row leaves it without a sound. */
  protected readonly leavesSilently: boolean = false;
  /** The slots, as many as the longest answer needs; the others rest. */
  datiKuang!: Node;
  /** Lies under the slots and is as wide as they are. */
  slotBoard!: Node;
  /** The tiles. */
  fuHaoKuang!: Node;
  row = new Row<SlotTile>(0);
  private sections: Section[] = [];
  private tapped = { face: '', time: 0 };
  /** Which question is open, or was answered last. */
  asked = 0;

  /** Somebody wants an answer; tiles rest until that is said. */
  protected asks(): unknown {
    return undefined;
  }
  /** What comes of a right answer. The next question waits for it; the last one has to win. */
  protected abstract solved(tiles: SlotTile[]): unknown;
  /** What comes of a wrong one; tiles rest meanwhile. */
  protected abstract missed(tiles: SlotTile[]): unknown;

  override start(): void {
    super.start();
    void this.locked(() => this.ask());
  }

  private async ask(): Promise<void> {
    const { questions, asked } = this;
    const open = this.asksAllAtOnce ? [...questions.keys()] : [asked];
    let count = 0;
    this.sections = open.map((question) => {
      const from = count;
      count += questions[question].answer.length;
      return { question, from, isSolved: false };
    });
    this.row = this.newRow(count);
    this.lay(count);
    this.reNewSelectEffect();
    await this.asks();
  }

  protected newRow(count: number): Row<SlotTile> {
    return new Row(count);
  }

  /** Shows as many slots as the answer needs. */
  protected lay(count: number): void {
    for (const [i, slot] of this.datiKuang.children.entries()) {
      slot.active = i < count;
      slot.x = (i - (count - 1) / 2) * apart(count);
    }
    this.slotBoard.width = count * apart(count) + 30;
  }

  // ---- what a finger does

  override tapTile(tile: SlotTile): void {
    if (this.isTappedTwice(tile)) return void this.settle(tile);
    const moved = this.row.current < 0 ? tile : this.loose(tile);
    this.follow(moved, this.row.tap(moved));
  }
  override dropTile(tile: SlotTile, place: Point): void {
    const target = this.targetAt(place, tile);
    const moved = typeof target === 'number' ? this.loose(tile) : tile;
    const isSilent = target === 'away' && this.leavesSilently;
    this.follow(moved, this.row.drop(moved, target), isSilent ? '' : this.placeSound);
  }

  /** A quick second tap means another copy only where an answer has two such tiles in a row. */
  private isTappedTwice({ face, isCopy }: SlotTile): boolean {
    if (!this.copiesTiles || isCopy) return false;
    const [before, now] = [this.tapped, { face, time: stage.time }];
    this.tapped = now;
    const isQuick = before.face === face && now.time - before.time < doubleTap;
    const isDouble = ({ answer }: Question) =>
      answer.some((one, i) => one === face && answer[i + 1] === face);
    return isQuick && !this.questions.some(isDouble);
  }

  /** The tile itself, or a copy where the tray never gets empty. */
  private loose(tile: SlotTile): SlotTile {
    if (!this.copiesTiles || tile.isCopy) return tile;
    const copy = tile.copy();
    copy.flight = copyFlight;
    void this.settle(tile);
    return copy;
  }

  /** Tapped while a right row was still praised. */
  private early: SlotTile[] = [];

  /** Where the next row can be seen already, a tap is kept until that opens. */
  override tapEarly(tile: SlotTile): void {
    if (!this.asksAllAtOnce || !this.sections[this.asked].isSolved) return;
    if (tile.slot >= 0 || tile.isCopy || this.isTappedTwice(tile)) return;
    tile.node.opacity = 255;
    this.early.push(tile);
    this.takeEarly();
  }
  private takeEarly(): void {
    while (this.canMove && !this.hadEnd) {
      const tile = this.early.shift();
      if (!tile) return;
      this.tapped.time = Number.NEGATIVE_INFINITY;
      this.tapTile(tile);
    }
  }

  /** The next tapped tile goes there. */
  override chooseSlot(slot: Node): void {
    const i = this.datiKuang.children.indexOf(slot);
    if (!this.takesChoice || this.hadEnd || !this.row.choose(i)) return;
    this.sound(this.placeSound);
    this.reNewSelectEffect();
  }
  protected get takesChoice(): boolean {
    return this.canMove;
  }

  /** Shows where a tapped tile goes. */
  reNewSelectEffect(): void {
    for (const [i, slot] of this.datiKuang.children.entries()) {
      slot.child('xuanZhong').active = i === this.row.current;
    }
  }

  /** The nearest slot, a thumb's width around. What lies in one already can leave it for the tray close by. */
  protected targetAt(place: Point, tile: SlotTile): Target {
    const { units: thumb } = thumbSize;
    const reach = this.row.slotOf(tile) < 0 ? thumb : thumb / 2;
    const open = this.datiKuang.children
      .map((slot, i) => ({ i, active: slot.active, away: boxDistance(slot.worldBox, place) }))
      .filter(({ i, active, away }) => active && away <= reach && !this.row.closed.has(i));
    // Beside a full one, a free one is meant.
    const cost = ({ i, away }: (typeof open)[0]) =>
      away + (away > 0 && this.row.slots[i] ? thumb / 2 : 0);
    if (open.length > 0) return open.reduce((a, b) => (cost(b) < cost(a) ? b : a)).i;
    return boxContains(this.slotBoard.worldBox, place) ? 'beside' : 'away';
  }

  /** Tiles go where the row has them now; a full row is judged. */
  protected follow(touched: SlotTile, hasChanged: boolean, sound = this.placeSound): void {
    if (hasChanged && this.slotsGrow) this.lay(this.row.slots.length);
    for (const tile of this.tiles) {
      const slot = this.row.slotOf(tile);
      const hasMoved = tile.slot !== slot || (this.slotsGrow && slot >= 0);
      if (tile === touched || hasMoved) void this.settle(tile);
    }
    if (!hasChanged) return;
    this.reNewSelectEffect();
    if (sound) this.sound(sound);
    this.changed();
  }

  protected get tiles(): SlotTile[] {
    return this.fuHaoKuang.children.flatMap((node) => (node.active && node.get(SlotTile)) || []);
  }

  override settle(tile: SlotTile): Promise<void> {
    tile.slot = this.row.slotOf(tile);
    if (tile.slot < 0) return tile.goTo(null);
    const { x, y } = this.datiKuang.children[tile.slot];
    return tile.goTo({ x: x + this.datiKuang.x, y: y + this.datiKuang.y });
  }

  // ---- the verdict

  private changes = 0;
  /** The row may be full as soon as a tile is put down that a finger carries about. */
  private isAwaited = false;

  /** A tile came into the row, or left it. */
  protected changed(): void {
    this.judgeSoon();
  }
  private judgeSoon(): void {
    const now = ++this.changes;
    const judge = () => {
      if (now !== this.changes) return;
      this.judgeFull();
      this.isAwaited = this.hasCarried;
    };
    if (this.judgesAfter === 0) judge();
    else this.scheduleOnce(judge, this.judgesAfter);
  }
  protected get hasCarried(): boolean {
    return this.row.slots.some((tile) => tile?.isCarried);
  }
  override update(dt: number): void {
    super.update(dt);
    if (!this.isAwaited || !this.canMove || this.hadEnd || this.hasCarried) return;
    this.isAwaited = false;
    this.judgeSoon();
  }

  /** Back in its slot it would fill a row that nobody has finished. */
  override loseTile(tile: SlotTile): void {
    if (this.isAwaited && this.canMove) this.follow(tile, this.row.drop(tile, 'away'), '');
    else super.loseTile(tile);
  }

  private get fullSection(): Section | undefined {
    return this.sections.find(
      (section) =>
        !section.isSolved && this.tilesOf(section).every((tile) => tile && !tile.isCarried),
    );
  }
  private tilesOf({ question, from }: Section): (SlotTile | null)[] {
    return this.row.slots.slice(from, from + this.questions[question].answer.length);
  }

  /** Tiles rest until the answer is taken or refused. Answers whether there was one. */
  protected judgeFull(): boolean {
    const { fullSection: full } = this;
    if (full) void this.locked(() => this.judge(full)).then(() => this.takeEarly());
    return full !== undefined;
  }

  /** The other tiles look as if they rest, since no finger moves them now. */
  private async judge(section: Section): Promise<void> {
    const tiles = this.tilesOf(section) as SlotTile[];
    const others = this.tiles.filter(({ slot }) => slot < 0);
    this.asked = section.question;
    for (const { node } of others) node.opacity = 150;
    if (this.isRight(tiles.map(({ face }) => face))) await this.accept(tiles, section);
    else {
      this.early = [];
      await this.missed(tiles);
    }
    for (const { node } of others) node.opacity = 255;
  }

  protected isRight(faces: string[]): boolean {
    const { answer, or = [] } = this.questions[this.asked];
    return [answer, ...or].some((row) => [...row].every((face, i) => this.fits(faces[i], face)));
  }
  protected fits(face: string, wanted: string): boolean {
    return face === wanted;
  }

  /** The question that was just answered was the last one. */
  protected get isLast(): boolean {
    if (this.asksAllAtOnce) return this.sections.every(({ isSolved }) => isSolved);
    return this.asked === this.questions.length - 1;
  }

  private async accept(tiles: SlotTile[], section: Section): Promise<void> {
    section.isSolved = true;
    for (const i of tiles.keys()) this.row.closed.add(section.from + i);
    // A wide one lies in two slots.
    for (const [i, tile] of [...new Set(tiles)].entries()) tile.hop(i * 0.09);
    await this.solved(tiles);
    if (this.hadEnd || this.asksAllAtOnce) return;
    this.asked++;
    this.clear(tiles);
    await this.ask();
  }

  protected clear(tiles: SlotTile[]): void {
    this.row = new Row(0);
    for (const tile of tiles) {
      if (tile.isCopy) tile.node.destroy();
      else if (this.reusesTiles) void this.settle(tile);
      else tile.node.active = false;
    }
  }

  /** Wrong ones shake their heads. */
  protected refuse(tiles: SlotTile[]): void {
    for (const tile of new Set(tiles)) tile.refuse();
  }
  protected sendHome(tiles: SlotTile[]): void {
    for (const tile of tiles) this.row.drop(tile, 'away');
    if (this.slotsGrow) this.lay(this.row.slots.length);
    this.reNewSelectEffect();
    for (const tile of this.tiles) if (tile.slot >= 0) void this.settle(tile);
  }
}
