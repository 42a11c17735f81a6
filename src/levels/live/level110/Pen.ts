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
  /** Three of a kind have come together. */
  merged(kind: number): void;
  /** Three have become a herd. */
  grown(tile: Tile): void;
  /** A herd hides before it sinks, and comes out again. */
  hides(tile: Tile): void;
  comesOut(tile: Tile): void;
  gone(tiles: Tile[]): void;
  /** The kind is done in this stage. */
  done(kind: number): void;
  changes(): void;
  ended(how: 'won' | 'lost'): void;
}

/** What is to come, by the seconds until then. */
type Plan = [seconds: number, step: () => void][];

/** From one that has landed to the next one. */
const creatorSeconds = 1.5;
/** A press so soon after a landing was meant for the one that has landed. */
const tooLate = 0.3;
/** For a step down. */
const stepSeconds = 0.5;
/** The hint between the stages. */
const changeSeconds = 3.8;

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
  /** The kind of the next one. */
  newSpriteTag = -1;
  /** The tag of the one that came last. */
  private oldSpriteTag = -1;
  private isLost = false;
  readonly done = new Set<number>();
  private picks = 0;
  private fallTime = 0;
  private creatorTime = 0;
  /** The column to which the next one is led before it is there. */
  private wanted = spawnCell;
  private isChanging = false;
  private plans: { time: number; plan: Plan }[] = [];
  private readonly ticks = new Ticks((dt) => this.step(dt));

  constructor(
    private readonly random: () => number,
    private readonly show: PenShow,
  ) {
    this.follow([[0.4, () => this.renewShowNextZi()]]);
  }

  update(dt: number): void {
    this.ticks.run(dt);
  }

  private step(dt: number): void {
    for (const one of [...this.plans]) {
      one.time += dt;
      while (one.plan.length > 0 && one.time >= one.plan[0][0]) one.plan.shift()?.[1]();
    }
    this.plans = this.plans.filter(({ plan }) => plan.length > 0);
    if (this.isChanging || this.isLost) return;
    if (this.falling) {
      this.fallTime += dt;
      if (this.fallTime >= stepSeconds) this.geziDrop();
    } else if (this.currentStart < 3) {
      this.creatorTime += dt;
      if (this.creatorTime >= creatorSeconds) this.creatorGeZi();
    }
  }

  private follow(plan: Plan): void {
    this.plans.push({ time: 0, plan });
  }

  // ---- the next one

  private renewShowNextZi(): void {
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
    this.creatorTime = 0;
    if (this.geziArray[spawnCell]) {
      this.isLost = true;
      this.show.ended('lost');
      return;
    }
    this.oldSpriteTag = this.nextTag;
    this.falling = { tag: this.nextTag, cell: spawnCell, isMerging: false };
    this.show.spawned(this.falling);
    this.renewShowNextZi();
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
    const ends = this.currentStart === 1 ? () => this.becomeHerd(group) : () => this.goHome(group);
    this.follow([
      [0.5, () => this.show.joins(group)],
      [0.8, ends],
    ]);
  }

  private becomeHerd([first, ...others]: Tile[]): void {
    const { tag } = first;
    if (tag < kinds) {
      this.show.merged(tag);
      first.tag += kinds;
    }
    // Three herds of a kind are still a herd.
    this.show.grown(first);
    this.isAllOk(tag);
    const sinks = () => {
      first.isMerging = false;
      this.AllgeziDrop();
    };
    const isLeft = () => {
      this.remove(others);
      if (this.isTaken(first.cell + row)) return sinks();
      this.show.hides(first);
      this.follow([[0.3, sinks]]);
    };
    this.follow([[0.8, isLeft]]);
  }

  private goHome(group: Tile[]): void {
    const { tag } = group[0];
    if (tag >= kinds) this.show.merged(tag - kinds);
    this.isAllOk(tag);
    if (this.oldSpriteTag === this.newSpriteTag) this.renewShowNextZi();
    this.remove(group);
    this.AllgeziDrop();
  }

  private remove(tiles: Tile[]): void {
    for (const { cell } of tiles) this.geziArray[cell] = null;
    this.show.gone(tiles);
  }

  private isAllOk(tag: number): void {
    const kind = this.currentStart === 1 ? tag : tag - kinds;
    if (this.currentStart > 2 || kind < 0 || kind >= kinds || this.done.has(kind)) return;
    this.done.add(kind);
    this.show.done(kind);
    if (this.done.size < kinds) return;
    this.currentStart++;
    if (this.currentStart === 2) this.changeStage();
    else this.show.ended('won');
  }

  private changeStage(): void {
    this.done.clear();
    this.isChanging = true;
    this.show.changes();
    const goesOn = () => {
      this.isChanging = false;
      this.renewShowNextZi();
    };
    this.follow([[changeSeconds, goesOn]]);
  }

  /** Everybody sinks as far as they can, but not into the one that falls; then others may join. */
  private AllgeziDrop(): void {
    for (let cell = (line - 1) * row - 1; cell >= 0; cell--) {
      const tile = this.geziArray[cell];
      while (tile && !this.isTaken(tile.cell + row) && this.falling?.cell !== tile.cell + row) {
        this.geziArray[tile.cell] = null;
        tile.cell += row;
        this.geziArray[tile.cell] = tile;
      }
    }
    for (let column = 0; column < row; column++) {
      for (let down = line - 1; down >= 0; down--) {
        const tile = this.geziArray[down * row + column];
        if (!tile || tile.isMerging) continue;
        this.show.comesOut(tile);
        if (down > 0 && this.judgeAroundIsDis(tile)) return;
      }
    }
  }
}
