// Plays a grid with falling characters in every order there is.
import type { Place } from '../../src/levels/wordGrid/read';

interface Outcome {
  /** Every heap a player can come to, as the set of phrases that are gone. */
  heaps: number[];
  /** The phrases that are left when none of them can be swiped any more. */
  stuck?: number[];
}

export const isChain = (path: Place[]): boolean =>
  path.every(({ column, row }, i) => {
    const before = path[i - 1];
    return !before || Math.abs(column - before.column) + Math.abs(row - before.row) === 1;
  });

/** Where the cells lie once some phrases have gone and the rest has dropped down. */
export function afterFall(paths: Place[][], gone: number): Place[][] {
  const isGone = (phrase: number) => (gone >> phrase) % 2 === 1;
  const holes = paths.filter((_, phrase) => isGone(phrase)).flat();
  return paths.map((path, phrase) =>
    isGone(phrase)
      ? []
      : path.map(({ column, row }) => ({
          column,
          row: row + holes.filter((hole) => hole.column === column && hole.row > row).length,
        })),
  );
}

/** The order in which phrases were found leaves no trace, so the set of them tells the heap. */
export function playAll(paths: Place[][]): Outcome {
  const seen = new Uint8Array(2 ** paths.length);
  const heaps = [0];
  for (const gone of heaps) {
    const places = afterFall(paths, gone);
    const left = [...places.keys()].filter((phrase) => places[phrase].length > 0);
    const open = left.filter((phrase) => isChain(places[phrase]));
    if (left.length > 0 && open.length === 0) return { heaps, stuck: left };
    for (const phrase of open) {
      const next = gone | (1 << phrase);
      if (!seen[next]) heaps.push(next);
      seen[next] = 1;
    }
  }
  return { heaps };
}
