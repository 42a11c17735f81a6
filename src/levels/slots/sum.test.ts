/*
 * Checks valueOf on fixed sums, then tries the tiles of each entry in sums in every order to prove
 * that a single row of signs gives the result.
 */
import { expect, test } from 'vitest';
import { valueOf } from './sum';
import { sums } from './sums';

test.each([
  [[6, 3, 2, 1], '×÷+', 10],
  [[6, 3, 2, 1], '−×+', 1],
  [[2, 4, 8], '−−', -10],
  [[5, 5, 5, 5], '×−÷', 24],
  [[1, 2, 3], '÷+', 3.5],
])('%j with %s is %d', (numbers, between, value) => {
  expect(valueOf(numbers, [...between])).toBe(value);
});

function orders(tiles: string[], count: number): string[][] {
  if (count === 0) return [[]];
  return tiles.flatMap((tile, i) =>
    orders(
      tiles.filter((_, at) => at !== i),
      count - 1,
    ).map((rest) => [tile, ...rest]),
  );
}

test.each(Object.entries(sums))('%s comes out in one way', (_, { numbers, result, tiles }) => {
  const right = orders(tiles, numbers.length - 1).filter(
    (between) => valueOf(numbers, between) === result,
  );
  // Equal tiles, such as the two + of level180, yield the same row more than once, so different
  // rows are counted and not hits.
  expect(new Set(right.map(String)).size).toBe(1);
});
