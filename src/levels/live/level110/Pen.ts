// Animals fall into a pen and join the others of their kind: the rules alone. What happens is told to
// whoever shows it.
import { Ticks } from '../Ticks';

export const line = 7;
export const row = 4;
/** Where a new one appears: above the third column. */
const spawnCell = 2;
const kinds = 5;

export interface Tile {
  /** The kind, from 0 to 4; 5 more for a herd. */
  tag: number;
  cell: number;
  /** Once found, a group takes in nobody else and is taken in by none. */
  isMerging: boolean;
}

export interface PenShow {
  next(tag: number): void;
  spawned(tile: Tile): void;
  landed(tile: Tile): void;
  /** The last two go to the first one. */
  joins(group: Tile[]): void;
  /** Three have become a herd. */
  grown(tile: Tile): void;
  gone(tiles: Tile[]): void;
  /** The kind is done in this stage. */
  done(kind: number): void;
  changes(): void;
  /** Of a kind, so many are together: three are what is wanted. */
  counts(most: number[]): void;
  ended(how: 'won' | 'lost'): void;
}

interface Merge {
  time: number;
  /** What is still to come, by its time. */
  steps: [time: number, step: () => void][];
}

/** The hint between the stages, and when those go home meanwhile who have found no herd. */
const changeSeconds = 3.8;
const straysGo = 2.2;

/** From one that has landed to the first step of the next one: it is there before, and can be led. */
const creatorSeconds = 1.5;
const seenAfter = 0.4;
/** While others join, the next one waits for the kinds that are done. */
const seenAfterJoining = 0.9;
/** A press so soon after a landing was meant for the one that has landed. */
const tooLate = 0.3;
/** Seconds for a step down; on top of a full column there is more time to get away. */
const stepSeconds = 0.5;
const edgeSeconds = 1.5;

const neighbours = (cell: number): number[] => [
  ...(cell % row > 0 ? [cell - 1] : []),
  ...(cell % row < row - 1 ? [cell + 1] : []),
  ...(cell + row < line * row ? [cell + row] : []),
  ...(cell >= row ? [cell - row] : []),
];

export class Pen {
  readonly geziArray: (Tile | null)[] = Array(line * row).fill(null);
  /** The one that falls is in no cell until it lands. */
  falling: Tile | null = null;
  /** 3 when all is done. */
  currentStart = 1;
  newSpriteTag = -1;
  private isLost = false;
  readonly done = new Set<number>();
  private picks = 0;
  private fallTime = 0;
  private creatorTime = 0;
  /** The column to which the next one is led before it is there. */
  private wanted = spawnCell;
  private changing = 0;
  private merges: Merge[] = [];
  private readonly ticks = new Ticks((dt) => this.step(dt));

  constructor(
    private readonly random: () => number,
    private readonly show: PenShow,
  ) {
    this.pickNext();
  }

  update(dt: number): void {
    this.ticks.run(dt);
  }

  private step(dt: number): void {
    for (const merge of [...this.merges]) this.advance(merge, dt);
    if (this.changing > 0) {
      this.changing -= dt;
      if (this.changing <= 0) this.pickNext();
      this.wanted = spawnCell;
      return;
    }
    if (this.isLost) return;
    if (this.falling) {
      this.fallTime += dt;
      const isOnEdge = this.falling.cell < row && this.isTaken(this.falling.cell + row);
      if (this.fallTime >= (isOnEdge ? edgeSeconds : stepSeconds)) this.geziDrop();
    } else if (this.currentStart < 3) {
      this.creatorTime += dt;
      const isJoining = this.merges.length > 0;
      if (this.creatorTime >= (isJoining ? seenAfterJoining : seenAfter)) this.creatorGeZi();
    }
  }

  // ---- the next one

  private pickNext(): void {
    if (this.currentStart > 2) return;
    if (this.picks < kinds) this.newSpriteTag = this.picks++;
    else {
      const open = [0, 1, 2, 3, 4].filter((kind) => !this.done.has(kind));
      this.newSpriteTag = open[Math.floor(this.random() * open.length)];
    }
    this.show.next(this.nextTag);
  }
  private get nextTag(): number {
    return this.newSpriteTag + (this.currentStart > 1 ? kinds : 0);
  }

  private creatorGeZi(): void {
    if (this.geziArray[spawnCell]) {
      // Who joins may still make room.
      if (this.merges.length > 0 || this.creatorTime < creatorSeconds) return;
      this.isLost = true;
      this.show.ended('lost');
      return;
    }
    this.fallTime = Math.min(0, this.creatorTime - creatorSeconds);
    this.creatorTime = 0;
    this.falling = { tag: this.nextTag, cell: spawnCell, isMerging: false };
    this.show.spawned(this.falling);
    this.pickNext();
    const { wanted } = this;
    this.wanted = spawnCell;
    while (this.column !== wanted && this.shift(wanted < this.column ? -1 : 1));
  }

  // ---- falling

  /** Where the one is that can be led, or will be. */
  get column(): number {
    return this.falling ? this.falling.cell % row : this.wanted;
  }
  /** Somebody is there to be led, or about to come. */
  get canLead(): boolean {
    if (this.isLost || this.changing > 0 || this.currentStart > 2) return false;
    return this.falling !== null || this.creatorTime >= tooLate;
  }

  /** One column to the left (-1) or to the right (1). */
  shift(by: -1 | 1): boolean {
    const { falling } = this;
    const column = this.column + by;
    if (!this.canLead || column < 0 || column >= row) return false;
    if (!falling) this.wanted = column;
    else if (this.geziArray[falling.cell + by]) return false;
    else falling.cell += by;
    return true;
  }

  private geziDrop(): void {
    const tile = this.falling;
    this.fallTime = 0;
    if (!tile) return;
    const below = tile.cell + row;
    if (!this.isTaken(below)) tile.cell = below;
    if (tile.cell !== below || below + row >= line * row) this.land(tile);
  }
  private isTaken(cell: number): boolean {
    return cell >= line * row || this.geziArray[cell] !== null;
  }

  private land(tile: Tile): void {
    this.falling = null;
    this.geziArray[tile.cell] = tile;
    this.show.landed(tile);
    this.count();
    this.judgeAroundIsDis(tile);
  }

  // ---- joining

  /** Three of a kind in a straight or bent row, beginning with this one. */
  private judgeAroundIsDis(tile: Tile): boolean {
    if (this.currentStart > 2 || tile.isMerging) return false;
    const same = (from: Tile) =>
      neighbours(from.cell).flatMap((cell) => {
        const other = this.geziArray[cell];
        return other?.tag === tile.tag && other !== tile && !other.isMerging ? [other] : [];
      });
    const near = same(tile);
    const group = [tile, ...near, ...(near.length === 1 ? same(near[0]) : [])].slice(0, 3);
    if (group.length < 3) return false;
    this.RemoveEffect(group);
    return true;
  }

  private RemoveEffect(group: Tile[]): void {
    for (const tile of group) tile.isMerging = true;
    const [first, ...others] = group;
    const steps: Merge['steps'] = [[0.5, () => this.show.joins(group)]];
    if (this.currentStart === 1) {
      steps.push(
        [
          0.8,
          () => {
            const { tag } = first;
            // Three herds of a kind are still a herd.
            first.tag = tag < kinds ? tag + kinds : tag;
            this.show.grown(first);
            this.isAllOk(tag, 1);
          },
        ],
        [1.6, () => this.remove(others)],
        [this.isTaken(first.cell + row) ? 1.6 : 1.9, () => this.free(first)],
      );
    } else {
      steps.push([
        0.8,
        () => {
          this.remove(group);
          this.isAllOk(first.tag, 2);
          if (this.done.has(this.newSpriteTag)) this.pickNext();
          this.AllgeziDrop();
        },
      ]);
    }
    this.merges.push({ time: 0, steps });
  }

  private advance(merge: Merge, dt: number): void {
    merge.time += dt;
    while (merge.steps.length > 0 && merge.time >= merge.steps[0][0]) merge.steps.shift()?.[1]();
    if (merge.steps.length === 0) this.merges = this.merges.filter((one) => one !== merge);
  }

  private free(tile: Tile): void {
    tile.isMerging = false;
    this.AllgeziDrop();
  }

  private remove(tiles: Tile[]): void {
    for (const { cell } of tiles) this.geziArray[cell] = null;
    this.show.gone(tiles);
  }

  private isAllOk(tag: number, stage: number): void {
    const kind = stage === 1 ? tag : tag - kinds;
    if (stage !== this.currentStart || kind < 0 || kind >= kinds || this.done.has(kind)) return;
    this.done.add(kind);
    this.show.done(kind);
    if (this.done.size < kinds) return;
    this.done.clear();
    this.currentStart++;
    if (this.currentStart === 2) {
      this.changing = changeSeconds;
      this.merges.push({ time: 0, steps: [[straysGo, () => this.sendStraysHome()]] });
      this.show.changes();
    } else this.show.ended('won');
  }

  private count(): void {
    const most: number[] = Array(kinds).fill(0);
    const seen = new Set<Tile>();
    const together = (tile: Tile): number => {
      seen.add(tile);
      const same = neighbours(tile.cell).map((cell) => this.geziArray[cell]);
      return same.reduce(
        (sum, other) => sum + (other?.tag === tile.tag && !seen.has(other) ? together(other) : 0),
        1,
      );
    };
    for (const tile of this.geziArray) {
      const kind = tile ? tile.tag - (this.currentStart > 1 ? kinds : 0) : -1;
      if (tile && kind in most && !seen.has(tile))
        most[kind] = Math.max(most[kind], together(tile));
    }
    this.show.counts(most);
  }

  /** Only herds are wanted now: all others make room for them. */
  private sendStraysHome(): void {
    const isStray = (tile: Tile | null) => tile !== null && tile.tag < kinds && !tile.isMerging;
    this.remove(this.geziArray.filter((tile) => tile !== null).filter(isStray));
    if (this.falling && isStray(this.falling)) {
      this.show.gone([this.falling]);
      this.falling = null;
    }
    this.AllgeziDrop();
  }

  /** Everybody sinks as far as they can, but not into the one that falls; then others may join. */
  private AllgeziDrop(): void {
    for (let cell = (line - 1) * row - 1; cell >= 0; cell--) {
      const tile = this.geziArray[cell];
      if (!tile || tile.isMerging) continue;
      while (!this.isTaken(tile.cell + row) && this.falling?.cell !== tile.cell + row) {
        this.geziArray[tile.cell] = null;
        tile.cell += row;
        this.geziArray[tile.cell] = tile;
      }
    }
    this.count();
    for (let column = 0; column < row; column++) {
      for (let down = line - 1; down > 0; down--) {
        const tile = this.geziArray[down * row + column];
        if (tile && this.judgeAroundIsDis(tile)) return;
      }
    }
  }
}
