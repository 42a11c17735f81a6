// Somebody who plays well enough, for tests and play scripts: looks where the next one fits.
import { line, type Pen, row } from './Pen';

/** The column in which the falling one lies best. */
export function bestColumn({ geziArray, falling, newSpriteTag, currentStart }: Pen): number {
  if (!falling) return 0;
  const next = newSpriteTag + (currentStart > 1 ? 5 : 0);
  const tagAt = (down: number, column: number) =>
    down >= 0 && down < line && column >= 0 && column < row
      ? geziArray[down * row + column]?.tag
      : undefined;
  /** How many of a kind hang together from a place on. */
  const herd = (tag: number, down: number, column: number, seen: Set<number>): number => {
    let count = 1;
    seen.add(down * row + column);
    for (const [y, x] of [
      [down, column - 1],
      [down, column + 1],
      [down + 1, column],
      [down - 1, column],
    ]) {
      if (tagAt(y, x) === tag && !seen.has(y * row + x)) count += herd(tag, y, x, seen);
    }
    return count;
  };
  const worth = (column: number): number => {
    let down = 0;
    while (down + 1 < line && tagAt(down + 1, column) === undefined) down++;
    const count = herd(falling.tag, down, column, new Set());
    const below = tagAt(down + 1, column);
    return (
      (count >= 3 ? 60 : count === 2 ? 18 : 0) +
      down * 3 -
      (column === 2 ? 3 * (line - down) : 0) -
      (below !== undefined && below < 5 && below !== falling.tag ? 2 : 0) -
      (below === next && below !== falling.tag ? 8 : 0)
    );
  };
  const columns = Array.from({ length: row }, (_, column) => column);
  return columns.reduce((best, column) => (worth(column) > worth(best) ? column : best), 0);
}
