// What a hand means that is not quite exact.
import type { gridCell } from './gridCell';

export const isWhole = (cells: gridCell[]): boolean =>
  cells.length > 0 &&
  cells.length === cells[0].type &&
  cells.every(({ indexNum }) => indexNum === cells[0].indexNum);

/**
 * The cells of the same phrase that a finger means on its way from one to another, without having come
 * near their middles: the one around whose corner it went, or all whose squares it has crossed.
 */
export function meantBetween(
  cells: gridCell[],
  crossed: Set<gridCell>,
  from: gridCell,
  to: gridCell,
): gridCell[] {
  if (from.indexNum !== to.indexNum) return [];
  const ahead = Math.sign(to.order - from.order);
  const missed = cells
    .filter(({ indexNum }) => indexNum === to.indexNum)
    .filter(({ order }) => (order - from.order) * ahead > 0 && (to.order - order) * ahead > 0)
    .sort((a, b) => (a.order - b.order) * ahead);
  const isCorner = missed.length === 1 && missed[0].touches(from) && missed[0].touches(to);
  return isCorner || missed.every((cell) => crossed.has(cell)) ? missed : [];
}
