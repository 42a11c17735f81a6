import { expect, test } from 'vitest';
import { everyday, getMapWord, parts, waysToClear } from './characters';

test('the board can be cleared in fourteen ways, all with 刘', () => {
  const ways = waysToClear(parts);
  expect(ways).toHaveLength(14);
  expect(ways.every((way) => way.includes('刘'))).toBe(true);
  expect(ways).toContainEqual(everyday);
});

test('either part can come first', () => {
  expect([getMapWord('亻', '也'), getMapWord('也', '亻'), getMapWord('刂', '田')]).toEqual([
    '他',
    '他',
    undefined,
  ]);
});
