import type { gridCell } from './gridCell';

/** In every column the cells close up towards the bottom. */
export function falldown(cells: gridCell[]): void {
  for (const column of new Set(cells.map(({ posx }) => posx))) {
    const stack = cells.filter(({ posx }) => posx === column).sort((a, b) => a.posy - b.posy);
    for (const [row, cell] of stack.entries()) if (cell.posy !== row) cell.fallTo(row);
  }
}
