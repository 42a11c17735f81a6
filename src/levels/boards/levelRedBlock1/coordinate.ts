// The board: one finger moves one block along its grain, and the block settles in the nearest cells.
import { Component } from '../../../stage/component';
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { OneFinger } from '../../baseScript/OneFinger';
import { Block, cellSize } from './Block';
import { emptyGrid, lift, limitsOf, neighboursOf, type Placed, phraseOf, put, side } from './board';

const BlockMoveSpeed = 200;
const FastMoveSpeed = 800;
const flick = { seconds: 0.15, travel: 100, along: 50 };
/** Who pulls so far across the grain, and at most half as far along it, wants the block elsewhere. */
const astray = 80;
/** A thumb that comes down so far beside a block still means it. */
const beside = 40;

interface Pick {
  block: Block;
  since: number;
  from: Point;
  last: Point;
}

export class coordinate extends Component {
  CurrAllGrid = emptyGrid<Block>();
  /** Blocks can be taken. */
  CanCtr = true;
  phrases: string[] = [];
  onPick: (block: Block, canMove: boolean) => void = () => {};
  onBump: (block: Block) => void = () => {};
  /** Pulled where it can't go: up or to the right, or else down or to the left. */
  onAcross: (block: Block, isForward: boolean) => void = () => {};
  onPhrase: (phrase: string) => void = () => {};
  onOut: (target: Block) => void = () => {};
  private pick: Pick | null = null;
  private now = 0;

  override update(dt: number): void {
    this.now += dt;
  }

  override start(): void {
    for (const { node } of this.blocks) put(this.CurrAllGrid, node.get(Block) as Block);
    this.node.add(OneFinger, {
      accepts: () => this.CanCtr,
      begins: (event) => this.OnClickBoardStart(event),
      moves: (event) => this.OnClickBoardMove(event),
      ends: (event) => this.OnClickBoardEnd(event),
      givesWay: () => this.letGo(),
    });
  }

  private get blocks(): Block[] {
    return this.node.children.flatMap((node) => node.get(Block) ?? []);
  }

  /** The block under the finger, or the nearest one beside it. */
  private blockAt({ x, y }: Point): Block | undefined {
    const farFrom = ({ isFlat, X, Y, info }: Block) => {
      const [wide, high] = isFlat ? [info.length, 1] : [1, info.length];
      const [left, bottom] = [X * cellSize, (Y + 1 - high) * cellSize];
      return Math.hypot(
        Math.max(left - x, 0, x - left - wide * cellSize),
        Math.max(bottom - y, 0, y - bottom - high * cellSize),
      );
    };
    return this.blocks
      .filter((block) => !block.wasDestroy && farFrom(block) <= beside)
      .sort((one, other) => farFrom(one) - farFrom(other))[0];
  }

  private OnClickBoardStart({ location }: TouchEvent): void {
    const from = this.node.fromWorld(location);
    const block = this.blockAt(from);
    if (!block) return;
    block.stop();
    this.pick = { block, since: this.now, from, last: from };
    const [least, most] = limitsOf(this.CurrAllGrid, block);
    this.onPick(block, least < most);
  }

  private OnClickBoardMove({ location }: TouchEvent): void {
    const { pick } = this;
    if (!pick) return;
    const place = this.node.fromWorld(location);
    const { block, last } = pick;
    if (block.wasDestroy) return;
    const by = block.isFlat ? place.x - last.x : place.y - last.y;
    pick.last = place;
    // Seats that were given up meanwhile are free.
    if (block.Move(by, limitsOf(this.CurrAllGrid, block))) this.onBump(block);
  }

  private OnClickBoardEnd({ location }: TouchEvent): void {
    const { pick } = this;
    if (!pick) return;
    const { block, from, since } = pick;
    const to = this.node.fromWorld(location);
    const [right, up] = [to.x - from.x, to.y - from.y];
    const [along, across] = block.isFlat ? [right, up] : [up, right];
    if (Math.abs(across) > Math.max(astray, 2 * Math.abs(along))) {
      this.onAcross(block, across > 0);
    }
    const isFlick =
      this.now - since < flick.seconds &&
      distance(from, to) > flick.travel &&
      Math.abs(along) > flick.along;
    if (isFlick) this.letGo(limitsOf(this.CurrAllGrid, block)[along > 0 ? 1 : 0]);
    else this.letGo();
  }

  /** It goes to the nearest cells, or as far as it was flicked. */
  private letGo(flickedTo?: number): void {
    const block = this.pick?.block;
    this.pick = null;
    if (block && !block.wasDestroy) void this.settle(block, flickedTo);
  }

  /** There it may find its other half, or the way out. */
  private async settle(block: Block, flickedTo?: number): Promise<void> {
    const goal = this.meetsOnTheWay(block, flickedTo ?? Math.round(block.along));
    const isOut = block.IsTaret && goal === side - block.info.length;
    if (isOut) this.CanCtr = false;
    put(this.CurrAllGrid, block, ...this.cellAt(block, goal));
    const isFar = Math.abs(goal - block.along) > 0.2;
    await block.slide(goal, flickedTo === undefined ? BlockMoveSpeed : FastMoveSpeed);
    if (flickedTo !== undefined && isFar && block.isHeard()) this.onBump(block);
    if (isOut) this.onOut(block);
    else this.CheckNearby(block);
  }

  private cellAt({ isFlat, X, Y }: Block, along: number): [X: number, Y: number] {
    return isFlat ? [along, Y] : [X, along];
  }

  /** Nobody is carried past their other half. */
  private meetsOnTheWay(block: Block, goal: number): number {
    const from = block.isFlat ? block.X : block.Y;
    const step = Math.sign(goal - from);
    for (let along = from + step; along !== goal + step; along += step) {
      const [X, Y] = this.cellAt(block, along);
      if (this.partnerOf({ info: block.info, X, Y })) return along;
    }
    return goal;
  }

  private CheckNearby(block: Block): void {
    const other = this.partnerOf(block);
    const phrase = other && phraseOf(this.phrases, block, other);
    if (!phrase) return;
    this.onPhrase(phrase);
    for (const one of [block, other]) {
      void one.playBulingAn().then(() => lift(this.CurrAllGrid, one));
    }
  }
  private partnerOf(block: Placed): Block | undefined {
    return neighboursOf(this.CurrAllGrid, block).find(
      (other) => !other.wasDestroy && phraseOf(this.phrases, block, other),
    );
  }
}
