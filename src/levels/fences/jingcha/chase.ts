// Where thieves run.
import type { BaseUnit } from '../BaseUnit';
import type { FenceGrid } from '../FenceGrid';
import type { Cell } from '../search';

/** The corners of the board, in the order in which thieves try them. */
export const taoPaoPoint = ({ x, y }: Cell): Cell[] => [
  { x: 0, y: 0 },
  { x: x - 1, y: 0 },
  { x: 0, y: y - 1 },
  { x: x - 1, y: y - 1 },
];

/** To the first corner that is free; empty for who is trapped. A single step is no escape. */
export function escapeOf(thief: BaseUnit, grid: FenceGrid): Cell[] {
  for (const corner of taoPaoPoint(grid.ceilxy)) {
    const [first] = grid.getUnitOfPot(corner);
    const way = grid.getToTargetGoAStarPoints(thief, first);
    if (way.length > 1) return way;
  }
  return [];
}
