// Grids whose characters drop down, built backwards: the last phrase to be found comes first, and
// every other one falls onto the heap. So whatever lies lowest can always be swiped, in any order
// of play, and a phrase that landed in pieces joins up once the ground below it is even.
import { neighbours, type Place, readings } from '../../src/levels/wordGrid/read';
import { afterFall, isChain, playAll } from './dead-ends';
import { effort, type Layout, shuffled, sizeFor, wordsTouch, write } from './fill';

type Random = () => number;

/** In pieces that do not even meet at a corner. */
function liesApart(path: Place[]): boolean {
  const near = (a: Place, b: Place) =>
    Math.abs(a.column - b.column) < 2 && Math.abs(a.row - b.row) < 2;
  const reached = [path[0]];
  for (const place of reached) {
    reached.push(...path.filter((other) => !reached.includes(other) && near(place, other)));
  }
  return reached.length < path.length;
}

/** Every chain that stands on even ground without a gap, from column 0 on; row 0 is the ground. */
function shapes(length: number): Place[][] {
  const found: Place[][] = [];
  const path: Place[] = [];
  const taken = ({ column, row }: Place) =>
    path.some((place) => place.column === column && place.row === row);
  const grow = (place: Place) => {
    if (place.row < 0 || taken(place)) return;
    path.push(place);
    if (path.length < length) neighbours(place).forEach(grow);
    else if (path.every(({ column, row }) => row === 0 || taken({ column, row: row - 1 }))) {
      const left = Math.min(...path.map(({ column }) => column));
      found.push(path.map(({ column, row }) => ({ column: column - left, row })));
    }
    path.pop();
  };
  for (let row = 0; row < length; row++) grow({ column: 0, row });
  return found;
}

/** One try at a full grid in which exactly so many phrases lie apart. */
function pile(
  phrases: string[][],
  forms: Map<number, Place[][]>,
  apart: number,
  random: Random,
): Layout | undefined {
  const size = sizeFor(phrases.flat().length);
  const heights = Array<number>(size.columns).fill(0);
  const paths: Place[][] = [];
  const scattered = new Set<string>();
  let left = apart;
  for (const [turn, index] of shuffled(phrases.keys(), random).entries()) {
    const phrase = phrases[index];
    // What lies apart is known by its characters alone.
    const known = new Set(phrase).size === phrase.length && !phrase.some((x) => scattered.has(x));
    let best: Place[] | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (const form of forms.get(phrase.length) ?? []) {
      for (let shift = 0; shift < size.columns; shift++) {
        const path = form.map(({ column, row }) => ({
          column: column + shift,
          row: size.height - 1 - heights[column + shift] - row,
        }));
        if (!path.every(({ row }) => row >= 0)) continue;
        const whole = isChain(path);
        if (!whole && !(left && known && liesApart(path))) continue;
        const tops = [...heights];
        for (const { column } of path) tops[column]++;
        const steps = tops.reduce((sum, top, c) => sum + Math.abs(top - (tops[c + 1] ?? top)), 0);
        const score =
          (steps * turn * 6) / phrases.length + effort(path) + (whole ? 8 : 0) + random() * 8;
        if (score < least) [best, least] = [path, score];
      }
    }
    if (!best) return;
    paths[index] = best;
    for (const { column } of best) heights[column]++;
    if (isChain(best)) continue;
    left--;
    for (const text of phrase) scattered.add(text);
  }
  return left ? undefined : { rows: write(size, phrases, paths), paths };
}

/** Whenever a phrase can be read, it can be read in one way only. */
function isFair({ paths, rows }: Layout, phrases: string[][]): boolean {
  const size = { columns: rows[0].length, height: rows.length };
  return playAll(paths).heaps.every((gone) => {
    const places = afterFall(paths, gone);
    const heap = write(size, phrases, places);
    return places.every(
      (path, i) => !path.length || readings(heap, phrases[i]).length === Number(isChain(path)),
    );
  });
}

/** The easiest to read of several. */
export function fillFalling(phrases: string[][], apart: number, random: Random): Layout {
  const forms = new Map(phrases.map(({ length }) => [length, shapes(length)]));
  const found: Layout[] = [];
  for (let tries = 0; tries < 20_000 && found.length < 12; tries++) {
    const layout = pile(phrases, forms, apart, random);
    if (layout && !wordsTouch(layout.rows) && isFair(layout, phrases)) found.push(layout);
  }
  const sum = ({ paths }: Layout) => paths.reduce((total, path) => total + effort(path), 0);
  const best = found.sort((a, b) => sum(a) - sum(b))[0];
  if (!best) throw new Error('These phrases fill no grid: change one');
  return best;
}
