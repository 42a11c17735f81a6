// The stakes on a board as they are seen, with planks from one to the next and to whatever else bars the
// way.
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { type BaseUnit, PowerType } from './BaseUnit';
import type { FenceGrid } from './FenceGrid';
import { around, type Cell } from './search';
import { woodNode } from './woodNode';

/** A line from stake to stake, painted over itself from the widest to the thinnest. */
export type Rail = { colour: string; width: number }[];

export const planks: Rail = [
  { colour: '#5f3517', width: 17 },
  { colour: '#b87a44', width: 11 },
  { colour: '#dca566', width: 4 },
];

export class Fence {
  /** Of stakes and planks, for one on a cell of 80. */
  readonly thickness: number;

  constructor(
    private readonly area: Node,
    private readonly grid: FenceGrid,
    private readonly muzhuangNode: NodeData,
    private readonly rail: Rail,
  ) {
    this.thickness = Math.max(0.5, grid.ceilSize / 80);
    for (const stake of grid.woodUnitArr) this.show(stake);
    this.drawRails();
  }

  /** It drops into its place, and the planks come once it stands. */
  add(stake: BaseUnit): void {
    const view = this.show(stake).get(woodNode);
    view?.creatorAni();
    view?.scheduleOnce(() => this.drawRails(), 0.3);
  }
  private show(stake: BaseUnit): Node {
    const node = this.area.addChild(instantiate(this.muzhuangNode));
    const { x, y } = this.grid.getMapPos(stake.m_MapPos);
    const zIndex = this.grid.orderAt(y);
    Object.assign(node, { x, y: y + this.grid.low, scale: this.thickness, zIndex });
    stake.m_item = node;
    return node;
  }

  hide(stakes: BaseUnit[]): void {
    for (const { m_item } of stakes) m_item?.destroy();
    this.drawRails();
  }

  /** They belong to the stake in front, so that who stands behind a fence is seen behind it. */
  private drawRails(): void {
    const { grid } = this;
    const length = grid.ceilSize / this.thickness;
    for (const { m_item, m_MapPos } of [...grid.woodUnitArr, ...grid.newWoodUnitArr]) {
      const rails = m_item?.child('rails');
      const pen = rails?.get(Pen);
      if (!pen) continue;
      pen.clear();
      for (const height of [16, 39]) {
        for (const { colour, width } of this.rail) {
          Object.assign(pen, { strokeColour: colour, lineWidth: width });
          for (const [dx, dy] of held(grid, m_MapPos)) {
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
  const at = (dx: number, dy: number) => ({ x: x + dx, y: y + dy });
  const bars = (dx: number, dy: number) =>
    !grid.isOnBoard(at(dx, dy)) || !grid.isUnitsIsCanGo(grid.getUnitOfPot(at(dx, dy)));
  /** Aslant only where nothing else closes the corner. */
  const isNeeded = (dx: number, dy: number) =>
    dx === 0 || dy === 0 || !(bars(dx, 0) || bars(0, dy));
  /** To the next stake, and about half a cell to the bank and to the edge of the board. */
  const lengthTo = (dx: number, dy: number): number => {
    if (!grid.has(PowerType.WOOD, at(dx, dy))) return grid.isOnBoard(at(dx, dy)) ? 0.6 : 0.46;
    // Two stakes share one, from the lower one or the left one.
    return dy > 0 || (dy === 0 && dx > 0) ? 1 : 0;
  };
  return around
    .filter(([dx, dy]) => (dx !== 0 || dy !== 0) && bars(dx, dy) && isNeeded(dx, dy))
    .map(([dx, dy]): [number, number] => [dx * lengthTo(dx, dy), dy * lengthTo(dx, dy)])
    .filter(([dx, dy]) => dx !== 0 || dy !== 0);
}
