// Lays phrases into a full grid: one way through all cells, cut into pieces.
import { neighbours, type Place, readings } from '../../src/levels/wordGrid/read';

export interface Layout {
  rows: string[][];
  paths: Place[][];
}

type Random = () => number;

export const pick = <T>(list: T[], random: Random): T => list[Math.floor(random() * list.length)];

export function shuffled<T>(list: Iterable<T>, random: Random): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j], mixed[i]];
  }
  return mixed;
}

/** As near to a square as the cells allow, never wider than high. */
export function sizeFor(cells: number): { columns: number; height: number } {
  let columns = Math.floor(Math.sqrt(cells));
  while (cells % columns) columns--;
  if (columns * 2 < cells / columns)
    throw new Error(`${cells} characters fill no grid; 64, 72 or 81 do`);
  return { columns, height: cells / columns };
}

/** A way through every cell, stirred by bending its ends back onto itself again and again. */
function wander(columns: number, height: number, random: Random): Place[] {
  const way = Array.from({ length: columns * height }, (_, i): Place => {
    const row = Math.floor(i / columns);
    const along = i % columns;
    return { column: row % 2 ? columns - 1 - along : along, row };
  });
  for (let i = 0; i < way.length * 15; i++) {
    if (random() < 0.5) way.reverse();
    const next = pick(neighbours(way[0]), random);
    const at = way.findIndex(({ column, row }) => column === next.column && row === next.row);
    if (at > 1) way.splice(0, at, ...way.slice(0, at).reverse());
  }
  return way;
}

/** How much a phrase asks of the eye: steps against the direction of reading, and bends. */
export function effort(path: Place[]): number {
  let sum = 0;
  for (let i = 1; i < path.length; i++) {
    const [before, here, next] = [path[i - 1], path[i], path[i + 1]];
    if (here.column < before.column || here.row < before.row) sum += 1;
    if (next && next.column !== before.column && next.row !== before.row) sum += 0.6;
  }
  return sum;
}

function cut(way: Place[], phrases: string[][], random: Random): Place[][] {
  const paths: Place[][] = [];
  let from = 0;
  for (const index of shuffled(phrases.keys(), random)) {
    const path = way.slice(from, from + phrases[index].length);
    const back = [...path].reverse();
    paths[index] = effort(back) < effort(path) ? back : path;
    from += path.length;
  }
  return paths;
}

export function write(size: ReturnType<typeof sizeFor>, phrases: string[][], paths: Place[][]) {
  const rows = Array.from({ length: size.height }, () => Array<string>(size.columns).fill(''));
  paths.forEach((path, index) => {
    path.forEach(({ column, row }, i) => {
      rows[row][column] = phrases[index][i];
    });
  });
  return rows;
}

/** Two words side by side would read as one. */
export const wordsTouch = (rows: string[][]): boolean =>
  rows.some((cells) => cells.some((text, i) => /\w$/.test(text) && /^\w/.test(cells[i + 1] ?? '')));

/** The easiest to read of many grids in which each phrase can be read in one way only, and no other. */
export function fill(phrases: string[][], random: Random, others: string[][] = []): Layout {
  const size = sizeFor(phrases.flat().length);
  let best: Layout | undefined;
  let least = Number.POSITIVE_INFINITY;
  const unclear = new Map<string, number>();
  for (let tries = 0, good = 0; good < 200 && tries < 100_000; tries++) {
    const paths = cut(wander(size.columns, size.height, random), phrases, random);
    const rows = write(size, phrases, paths);
    const twice = phrases.find((phrase) => readings(rows, phrase).length > 1);
    if (twice) unclear.set(twice.join(''), (unclear.get(twice.join('')) ?? 0) + 1);
    if (twice || wordsTouch(rows)) continue;
    if (others.some((cells) => readings(rows, cells, 1).length > 0)) continue;
    good++;
    const sum = paths.reduce((total, path) => total + effort(path), 0);
    if (sum < least) [best, least] = [{ rows, paths }, sum];
  }
  if (best) return best;
  const worst = [...unclear].sort((a, b) => b[1] - a[1])[0];
  throw new Error(`"${worst?.[0]}" can always be read in two ways: change a phrase`);
}
