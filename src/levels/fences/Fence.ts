// The stakes on a board as they are seen, with planks from one to the next and to whatever else bars the
// way.
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { type FenceGrid, PowerType } from './FenceGrid';
import { around, type Cell } from './search';
import { cellSize, centreOf } from './space';
import { woodNode } from './woodNode';

/** A line from stake to stake, painted over itself from the widest to the thinnest. */
export type Rail = { colour: string; width: number }[];

export const planks: Rail = [
  { colour: '#5f3517', width: 17 },
  { colour: '#b87a44', width: 11 },
  { colour: '#dca566', width: 4 },
];

export interface Post {
  cell: Cell;
  node: Node;
  /** What was drawn in one go has the same; those that stand from the start have none. */
  line: object | null;
}

export class Fence {
  posts: Post[] = [];
  /** Of stakes and planks, for one on a cell of 80. */
  readonly thickness: number;

  constructor(
    private readonly area: Node,
    private readonly grid: FenceGrid,
    private readonly muzhuangNode: NodeData,
    private readonly rail: Rail,
  ) {
    this.thickness = Math.max(0.5, cellSize(grid.ceilxy) / 80);
    for (const cell of grid.woodUnitArr) this.show(cell, null);
  }

  show(cell: Cell, line: object | null): void {
    const node = instantiate(this.muzhuangNode);
    const size = cellSize(this.grid.ceilxy);
    const { x, y } = centreOf(this.grid.ceilxy, cell);
    Object.assign(node, { x, y: y - size * 0.36, scale: this.thickness });
    node.zIndex = Math.round(1000 - node.y);
    this.area.addChild(node);
    this.posts.push({ cell, node, line });
    // Planks come once it stands.
    node.get(woodNode)?.scheduleOnce(() => this.drawRails(), 0.24);
  }

  hide(posts: Post[]): void {
    this.posts = this.posts.filter((post) => !posts.includes(post));
    for (const { node } of posts) node.get(woodNode)?.leave();
    this.drawRails();
  }

  /** They belong to the stake in front, so that who stands behind a fence is seen behind it. */
  private drawRails(): void {
    const length = cellSize(this.grid.ceilxy) / this.thickness;
    for (const { cell, node } of this.posts) {
      const pen = node.child('rails').get(Pen);
      if (!pen) continue;
      pen.clear();
      for (const height of [16, 39]) {
        for (const { colour, width } of this.rail) {
          Object.assign(pen, { strokeColour: colour, lineWidth: width });
          for (const [dx, dy] of held(this.grid, cell)) {
            pen.moveTo(0, height);
            pen.lineTo(dx * length, height + dy * length);
          }
          pen.stroke();
        }
      }
    }
  }
}

/** Where its planks lead to, in cells. */
function held(grid: FenceGrid, { x, y }: Cell): [number, number][] {
  const at = (dx: number, dy: number) => grid.groundAt({ x: x + dx, y: y + dy });
  const bars = (dx: number, dy: number) =>
    [undefined, PowerType.RIVER, PowerType.WOOD].includes(at(dx, dy));
  /** Aslant only where nothing else closes the corner. */
  const isNeeded = (dx: number, dy: number) =>
    dx === 0 || dy === 0 || !(bars(dx, 0) || bars(0, dy));
  /** To the next stake, and about half a cell to the bank and to the edge of the board. */
  const lengthTo = (dx: number, dy: number): number => {
    const kind = at(dx, dy);
    if (kind !== PowerType.WOOD) return kind ? 0.6 : 0.46;
    // Two stakes share one, from the lower one or the left one.
    return dy > 0 || (dy === 0 && dx > 0) ? 1 : 0;
  };
  return around
    .filter(([dx, dy]) => (dx !== 0 || dy !== 0) && bars(dx, dy) && isNeeded(dx, dy))
    .map(([dx, dy]): [number, number] => [dx * lengthTo(dx, dy), dy * lengthTo(dx, dy)])
    .filter(([dx, dy]) => dx !== 0 || dy !== 0);
}
