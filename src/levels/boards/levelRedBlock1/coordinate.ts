// The board: one finger moves one block along its grain, and the block settles in the nearest cells.
import { modules } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import { distance, type Point } from '../../../stage/geometry';
import { instantiate, type NodeData } from '../../../stage/scene';
import type { TouchEvent } from '../../../stage/touch';
import { OneFinger } from '../../baseScript/OneFinger';
import { Block, cellSize } from './Block';
import { emptyGrid, lift, limitsOf, neighboursOf, phraseOf, put, side } from './board';

const BlockMoveSpeed = 200;
const FastMoveSpeed = 800;
const flick = { seconds: 0.15, travel: 100 };
/** Who pulls so far across the grain, and at most half as far along it, wants the block elsewhere. */
const astray = 80;
/** A thumb that comes down so far beside a block still means it. */
const beside = 40;

interface Pick {
  block: Block;
  limits: [least: number, most: number];
  since: number;
  from: Point;
  last: Point;
}

export class coordinate extends Component {
  /** All blocks of each, under its name. */
  layouts: NodeData[] = [];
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
    this.node.add(OneFinger, {
      accepts: () => this.CanCtr,
      begins: (event) => this.OnClickBoardStart(event),
      moves: (event) => this.OnClickBoardMove(event),
      ends: (event) => this.OnClickBoardEnd(event),
      givesWay: () => this.goBack(),
    });
  }

  LoadBlock(number: number): void {
    const layout = this.layouts.find(({ name }) => name === `Level${number}`);
    if (!layout) {
      console.error('读取错误！！！，没有这个关卡');
      modules().uiControlModule.showMessageBox('关卡加载失败');
      return;
    }
    this.node.addChild(instantiate(layout));
    for (const block of this.blocks) put(this.CurrAllGrid, block);
  }

  private get blocks(): Block[] {
    return this.node.allBelow(Block);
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
    const [nearest] = this.blocks.sort((one, other) => farFrom(one) - farFrom(other));
    return nearest && !nearest.wasDestroy && farFrom(nearest) <= beside ? nearest : undefined;
  }

  private OnClickBoardStart({ location }: TouchEvent): void {
    const from = this.node.fromWorld(location);
    const block = this.blockAt(from);
    if (!block) return;
    block.stop();
    const limits = limitsOf(this.CurrAllGrid, block);
    this.pick = { block, limits, since: this.now, from, last: from };
    this.onPick(block, limits[0] < limits[1]);
  }

  private OnClickBoardMove({ location }: TouchEvent): void {
    const { pick } = this;
    if (!pick) return;
    const place = this.node.fromWorld(location);
    const { block, last, limits } = pick;
    if (block.wasDestroy) return;
    const by = block.isFlat ? place.x - last.x : place.y - last.y;
    pick.last = place;
    if (block.Move(by, limits)) this.onBump(block);
  }

  private OnClickBoardEnd({ location }: TouchEvent): void {
    const { pick } = this;
    if (!pick) return;
    const { block, from, limits, since } = pick;
    const to = this.node.fromWorld(location);
    const [right, up] = [to.x - from.x, to.y - from.y];
    const [along, across] = block.isFlat ? [right, up] : [up, right];
    if (this.now - since < flick.seconds && distance(from, to) > flick.travel) {
      const end = limits[along > 0 ? 1 : 0];
      this.letGo(end, Math.abs(end - block.along) > 0.2);
      return;
    }
    if (Math.abs(across) > Math.max(astray, 2 * Math.abs(along))) {
      this.onAcross(block, across > 0);
    }
    this.letGo();
  }

  /** Nobody has let go of it: it goes to its own cells, or to those where its last release has sent it. */
  private goBack(): void {
    const block = this.pick?.block;
    this.letGo(block?.isFlat ? block.X : block?.Y);
  }

  /** It goes to the nearest cells, unless it is sent elsewhere. */
  private letGo(sentTo?: number, bumps = false): void {
    const block = this.pick?.block;
    this.pick = null;
    if (block && !block.wasDestroy) void this.settle(block, sentTo, bumps);
  }

  /** There it may find its other half, or the way out. */
  private async settle(block: Block, sentTo?: number, bumps = false): Promise<void> {
    const goal = sentTo ?? Math.round(block.along);
    const [X, Y] = block.isFlat ? [goal, block.Y] : [block.X, goal];
    const isOut = block.IsTaret && goal === side - block.info.length;
    if (isOut) this.CanCtr = false;
    put(this.CurrAllGrid, block, X, Y);
    await block.slide(goal, sentTo === undefined ? BlockMoveSpeed : FastMoveSpeed);
    if (bumps && block.isHeard()) this.onBump(block);
    if (isOut) this.onOut(block);
    else if (!block.wasDestroy) this.CheckNearby(block);
  }

  private CheckNearby(block: Block): void {
    const phraseWith = (other: Block) => phraseOf(this.phrases, block, other);
    const other = neighboursOf(this.CurrAllGrid, block).find(phraseWith);
    if (!other) return;
    this.onPhrase(phraseWith(other) as string);
    for (const one of [block, other]) {
      if (!one.wasDestroy) void one.playBulingAn().then(() => lift(this.CurrAllGrid, one));
    }
  }
}
