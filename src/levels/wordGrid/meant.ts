// What a hand means that is not quite exact.
import type { gridCell } from './gridCell';

/** Who comes down beside a shorter phrase may have meant another one. */
const leastWithStray = 3;

const isWhole = (cells: gridCell[]): boolean =>
  cells.length > 0 &&
  cells.length === cells[0].type &&
  cells.every(({ indexNum }) => indexNum === cells[0].indexNum);

/** The whole phrase in a selection. A finger may have come down one cell beside its beginning. */
export function phraseIn(selection: gridCell[]): gridCell[] | undefined {
  if (isWhole(selection)) return selection;
  const rest = selection.slice(1);
  return rest.length >= leastWithStray && isWhole(rest) ? rest : undefined;
}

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
      !cell.isSelect &&
      cell.touches(from) &&
      cell.touches(to),
  );
}
