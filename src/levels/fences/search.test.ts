/*
 * Checks the way finder on small drawn maps. Each way is written as column and row digits without
 * the start, so maps must stay under ten cells a side.
 */
import { expect, test } from 'vitest';
import { findWay } from './search';

/** The way over a map in which "#" bars it, the upper row first. */
function walked(map: string[], start: [number, number], goal: [number, number]): string {
  // Maps are drawn from the top, but rows count from below.
  const rows = [...map].reverse();
  const [from, to] = [start, goal].map(([x, y]) => ({ x, y }));
  const size = { x: rows[0].length, y: rows.length };
  return findWay(from, to, size, (x, y) => rows[y][x] !== '#')
    .map(({ x, y }) => `${x}${y}`)
    .join(' ');
}

// At equal weights the cell found first wins, and up is tried before right. Bars that touch only
// at a corner hold, since no step goes aslant.
test.each([
  ['a neighbour', ['..'], [0, 0], [1, 0], '10'],
  ['the same cell', ['..'], [0, 0], [0, 0], ''],
  ['equal weights: up before right', ['..', '..'], [0, 0], [1, 1], '01 11'],
  ['around a wall', ['...', '.#.', '.#.'], [0, 0], [2, 0], '01 02 12 22 21 20'],
  ['corner to corner holds', ['.#.', '..#', '...'], [0, 0], [2, 2], ''],
  ['a goal that is barred', ['.#'], [0, 0], [1, 0], ''],
] as [string, string[], [number, number], [number, number], string][])(
  '%s',
  (_, map, start, goal, way) => {
    expect(walked(map, start, goal)).toBe(way);
  },
);
