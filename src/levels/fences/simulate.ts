// A chase that nobody watches: for tests, and for whoever designs a board.
import type { Chase, Ending } from './chase';
import { type Board, FenceGrid } from './FenceGrid';
import type { Cell } from './search';

const onlooker = new Proxy({}, { get: () => () => {} });

/** How it ends behind these stakes, and after how many seconds; null when it does not. */
export function simulate(
  board: Board,
  chase: (grid: FenceGrid, show: never) => Chase,
  stakes?: Cell[],
): { ending: Ending; seconds: number } | null {
  const grid = new FenceGrid(board);
  for (const cell of stakes ?? grid.solution) grid.createrWoodNode(cell);
  const running = chase(grid, onlooker as never);
  for (let seconds = 0; seconds < 60; ) {
    const { done, value } = running.next();
    if (done) return { ending: value, seconds };
    seconds += value;
  }
  return null;
}
