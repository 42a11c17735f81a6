/*
 * Checks the character table by the ways to use up the board and by lookups in both orders.
 */
import { expect, test } from 'vitest';
import { everyday, getMapWord } from './characters';
import { ways } from './play';

test('the board can be cleared in seven ways, all with 刘', () => {
  expect(ways).toHaveLength(7);
  // Part 3 occurs in the pair 3-10 alone.
  expect(ways.every((way) => way.includes('刘'))).toBe(true);
  expect(ways).toContainEqual(everyday);
});

test('either part can come first', () => {
  expect([getMapWord(5, 8), getMapWord(8, 5), getMapWord(3, 6)]).toEqual(['他', '他', undefined]);
});
