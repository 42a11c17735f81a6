// What a hand means that is not quite exact.
import type { gridCell } from './gridCell';

export const isWhole = (cells: gridCell[]): boolean =>
  cells.length > 0 &&
  cells.length === cells[0].type &&
  cells.every(({ indexNum }) => indexNum === cells[0].indexNum);

/** The cell of the same phrase around whose corner a finger went, without touching it. */
export function cornerBetween(
  cells: gridCell[],
  from: gridCell | undefined,
  to: gridCell,
): gridCell | undefined {
  if (!from || from.indexNum !== to.indexNum || Math.abs(from.order - to.order) !== 2) return;
  const order = (from.order + to.order) / 2;
  return cells.find(
    (cell) =>
      cell.indexNum === to.indexNum &&
      cell.order === order &&
      cell.touches(from) &&
      cell.touches(to),
  );
}
