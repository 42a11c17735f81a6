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

const isChain = (path: gridCell[]): boolean =>
  path.every((cell, i) => i === 0 || cell.touches(path[i - 1]));

/** From a character to an equal one, where both lie beside the same third. */
const near = 2;
const standsFor = (one: gridCell, { words, posx, posy }: gridCell): boolean =>
  one.words === words && Math.abs(one.posx - posx) <= near && Math.abs(one.posy - posy) <= near;

/**
 * The phrase that a selection reads as, though it took an equal character of another one on its way.
 * Its own cells go, so that the others stay as whole as they were.
 */
export function readsAs(cells: gridCell[], selection: gridCell[]): gridCell[] | undefined {
  for (const id of new Set(selection.map(({ indexNum }) => indexNum))) {
    const own = cells.filter(({ indexNum }) => indexNum === id).sort((a, b) => a.order - b.order);
    if (own.length !== selection.length || !isChain(own)) continue;
    const isRead = [own, [...own].reverse()].some((path) =>
      path.every((cell, i) => standsFor(selection[i], cell)),
    );
    if (isRead) return own;
  }
}
