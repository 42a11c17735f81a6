import type { gridCell } from './gridCell';

/** In every column the cells close up towards the bottom. Gives those that fell. */
export function falldown(cells: gridCell[]): gridCell[] {
  const fallen: gridCell[] = [];
  for (const column of new Set(cells.map(({ posx }) => posx))) {
    const stack = cells.filter(({ posx }) => posx === column).sort((a, b) => a.posy - b.posy);
    for (const [row, cell] of stack.entries()) {
      if (cell.posy === row) continue;
      cell.fallTo(row);
      fallen.push(cell);
    }
  }
  return fallen;
}
