import { expect, test } from 'vitest';
import { level107 } from './level107';

test.each([
  ['an ordinary life needs five of each', [5, 5, 5, 5], 1],
  ['beauty comes before brains', [8, 8, 4, 0], 2],
  ['brains before body', [0, 7, 7, 6], 3],
  ['body before wealth', [0, 0, 10, 10], 4],
  ['wealth has to be the largest', [0, 0, 0, 20], 5],
  ['one gift of gold is only the largest', [0, 999, 10, 10], 3],
])('%s', (_, [YanZhi, ZhiLi, TiZhi, CaiFu], route) => {
  const level = new level107();
  Object.assign(level.points, { YanZhi, ZhiLi, TiZhi, CaiFu });
  expect(level.loseRoute()).toBe(route);
});
