// The board: one finger moves one block along its grain, and the block settles in the nearest cells.
import { Component } from '../../../stage/component';
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { OneFinger } from '../../baseScript/OneFinger';
import { Block, cellSize } from './Block';
import { emptyGrid, lift, limitsOf, neighboursOf, phraseOf, put, side } from './board';

const BlockMoveSpeed = 200;
const FastMoveSpeed = 800;
const flick = { seconds: 0.15, travel: 100, along: 50 };

interface Pick {
  block: Block;
  limits: [number, number];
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
      ends: (event) => void this.OnClickBoardEnd(event),
    });
  }

  private get blocks(): Block[] {
    return this.node.children.flatMap((node) => node.get(Block) ?? []);
  }

  /** Over the right edge lies what stands out there. */
  private blockAt(X: number, Y: number): Block | null | undefined {
    if (X < side) return this.CurrAllGrid[X]?.[Y]?.occupy;
    const last = this.CurrAllGrid[side - 1][Y]?.occupy;
    return last && last.X + last.info.length > X ? last : null;
  }

  private OnClickBoardStart({ location }: TouchEvent): void {
    const from = this.node.fromWorld(location);
    const [X, Y] = [from.x, from.y].map((place) => Math.floor(place / cellSize));
    const block = this.blockAt(X, Y);
    if (!block || block.wasDestroy) return;
    const limits = limitsOf(this.CurrAllGrid, block);
    this.pick = { block, limits, since: this.now, from, last: from };
    this.onPick(block, limits[0] < limits[1]);
  }

  private OnClickBoardMove({ location }: TouchEvent): void {
    const { pick } = this;
    if (!pick) return;
    const place = this.node.fromWorld(location);
    const { block, last, limits } = pick;
    const by = block.isFlat ? place.x - last.x : place.y - last.y;
    pick.last = place;
    if (block.Move(by, limits)) this.onBump(block);
  }

  private async OnClickBoardEnd({ location }: TouchEvent): Promise<void> {
    const { pick } = this;
    if (!pick) return;
    this.pick = null;
    this.CanCtr = false;
    const { block, from, limits, since } = pick;
    const to = this.node.fromWorld(location);
    const along = block.isFlat ? to.x - from.x : to.y - from.y;
    const isFlick =
      this.now - since < flick.seconds &&
      distance(from, to) > flick.travel &&
      Math.abs(along) > flick.along;
    if (isFlick) {
      const goal = limits[along > 0 ? 1 : 0];
      const isFar = Math.abs(goal - block.along) > 0.2;
      await block.slide(goal, FastMoveSpeed);
      if (isFar && block.isHeard()) this.onBump(block);
    }
    await this.settle(block);
  }

  /** In the nearest cells it may find its other half, or the way out. */
  private async settle(block: Block): Promise<void> {
    const goal = Math.round(block.along);
    put(
      this.CurrAllGrid,
      block,
      ...((block.isFlat ? [goal, block.Y] : [block.X, goal]) as [number, number]),
    );
    await block.slide(goal, BlockMoveSpeed);
    if (block.IsTaret && goal === side - block.info.length) {
      this.onOut(block);
      return;
    }
    this.CanCtr = true;
    this.CheckNearby(block);
  }

  private CheckNearby(block: Block): void {
    for (const other of neighboursOf(this.CurrAllGrid, block)) {
      const phrase = other.wasDestroy ? undefined : phraseOf(this.phrases, block, other);
      if (!phrase) continue;
      this.onPhrase(phrase);
      for (const one of [block, other]) {
        void one.playBulingAn().then(() => lift(this.CurrAllGrid, one));
      }
      return;
    }
  }
}
