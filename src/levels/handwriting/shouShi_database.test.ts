/*
 * Checks how a drawn line is matched against the recorded strokes by the direction of its parts.
 * Lines built by drawn go through the full ranking, and the tests further down look at the steps
 * beneath it: evening out the number of points and measuring the angle between two of them.
 */
import { expect, test } from 'vitest';
import type { Point } from '../../stage/geometry';
import { shouShi_database } from './shouShi_database';

/** Evenly spaced points: directions in degrees with the number of points each of them takes. */
function drawn(...parts: [degrees: number, points: number][]): Point[] {
  // The origin counts as the first point of the first part, so [0, 10] gives ten points, and a
  // second part of 10 makes twenty.
  const points = [{ x: 0, y: 0 }];
  for (const [degrees, count] of parts) {
    // Steps are 30 long and rounded to six decimals. Without that, the cosine of 90 degrees leaves
    // a tiny x that is not zero, which clearZero would not replace, and the angle would come out
    // wrong.
    const angle = (degrees * Math.PI) / 180;
    for (let i = points.length === 1 ? 1 : 0; i < count; i++) {
      const { x, y } = points[points.length - 1];
      // A straight way down has no trace of a sideways one.
      points.push({
        x: x + Math.round(3e7 * Math.cos(angle)) / 1e6,
        y: y + Math.round(3e7 * Math.sin(angle)) / 1e6,
      });
    }
  }
  return points;
}

test.each([
  ['to the right', drawn([0, 10]), '一', 0.9999, '丶', 0.8749],
  ['to the right, two points', drawn([0, 2]), '一', 0.9999, '𠃍', 0.9618],
  ['down', drawn([-90, 10]), '丨', 1, '𠃊', 0.8327],
  ['to the lower left', drawn([-135, 10]), '丿', 0.879, '丨', 0.7532],
  ['to the lower right', drawn([-45, 10]), '㇏', 0.932, '丶', 0.858],
  ['to the upper right', drawn([45, 10]), '㇀', 0.9052, '一', 0.7501],
  ['to the right, then down', drawn([0, 10], [-90, 10]), '𠃍', 0.9421, '丶', 0.7553],
  ['down, then to the right', drawn([-90, 10], [0, 10]), '𠃊', 0.8861, '乚', 0.8799],
  ['to the left', drawn([180, 10]), '丿', 0.6929],
  ['up', drawn([90, 10]), '㇀', 0.7712],
])('a line %s', (_, points, stroke, match, next = '', nextMatch = 0) => {
  const [best, second] = shouShi_database.getMatches(points);
  expect(best.id).toBe(stroke);
  expect(Math.abs(best.match - match)).toBeLessThan(0.0002);
  if (next) expect(second.id).toBe(next);
  if (next) expect(Math.abs(second.match - nextMatch)).toBeLessThan(0.0002);
});

test('a tap is a dot', () => {
  // One point has no direction, so every stroke scores 0. The sort keeps equal scores in order,
  // which makes the first recorded stroke the answer: 丶 has to stay first.
  expect(shouShi_database.getCalcSkillIdOfMap([{ x: 5, y: 7 }])).toBe('丶');
});

test('each recorded stroke is read as itself', () => {
  for (const { id, pos } of shouShi_database.getAllMap()) {
    expect(shouShi_database.getCalcSkillIdOfMap(pos)).toBe(id);
  }
});

test('few points get others between them, of many some are left out', () => {
  const on = (count: number) => Array.from({ length: count }, (_, x) => ({ x, y: 0 }));
  const xs = (count: number) =>
    shouShi_database.alignmentPointSet(on(count), 22).map(({ x }) => Number(x.toFixed(2)));
  // Between two points go (22 - 2) / 2 = 10 others. The last point is not added, which leaves 11.
  expect(xs(2)).toHaveLength(11);
  // Each gap is due 1.2 points and the rest carries over. At the gap from 4 to 5 the sum stays a
  // hair under 2 in floating point, so the gap from 5 to 6 gets the second point.
  expect(xs(10).filter((x) => x > 3 && x < 7)).toEqual([3.5, 4, 4.5, 5, 5.33, 5.67, 6, 6.5]);
  expect(xs(40)).toEqual([
    ...[0, 1, 3, 5, 7, 9, 10, 12, 14, 16, 18, 20, 21, 23, 25, 27, 29, 30, 32, 34, 36, 38, 39],
  ]);
  // Thinning appends the last point even if it was just taken, so 22 comes twice.
  expect(xs(23)).toEqual([...on(23).map(({ x }) => x), 22]);
  expect(xs(22)).toHaveLength(22);
});

test.each([
  [10, 0, 0.0057],
  [-10, 0, 179.994],
  [0, -10, -90.567],
  [0, 10, 89.421],
  [0, 0, 44.427],
])('the way by %i and %i has its angle', (x, y, degrees) => {
  // A zero counts as 0.001 and the level line rises by 0.00001, hence the odd decimals: no way at
  // all gives 45 - 0.573 = 44.427.
  expect(shouShi_database.getTwoPointRelations({ x: 0, y: 0 }, { x, y })).toBeCloseTo(degrees, 2);
});
