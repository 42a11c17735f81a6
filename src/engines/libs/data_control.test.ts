/*
 * Pins down the edge cases of the shared helpers for texts, angles, shapes and weighted draws.
 */
import { expect, test } from 'vitest';
import { stage } from '../../stage/stage';
import { data_control as data } from './data_control';

test('numbers and times as players read them', () => {
  // Wrapped in a function because `map` would otherwise hand its index over as `digits`. 5.678
  // gives 5.67, as nothing is rounded.
  const cut = [5.678, 2, -1.5].map((value) => data.keepDecimals(value));
  expect(cut).toEqual(['5.67', '2.00', '-1.50']);
  expect([999, 10_000, 12_999].map(data.getNumberFormat)).toEqual(['999', '1万', '1.2万']);
  const times = [0, 30, 60, 90].map(data.MinusToHours);
  expect(times).toEqual(['0分钟', '30分钟', '1小时', '1小时30分钟']);
});

// Without a reference the angle counts from straight up. In the last row both products are 6, and
// atan2(6, 6) is 45 degrees.
test.each([
  [{ x: 1, y: 0 }, undefined, 90],
  [{ x: -1, y: 0 }, undefined, -90],
  [{ x: 0, y: -1 }, undefined, 180],
  [{ x: 0, y: 0 }, undefined, 0],
  [{ x: 3, y: 0 }, { x: 2, y: 2 }, 45],
])('from %o to %o are %d degrees', (vector, reference, degrees) => {
  expect(data.GetAngle(vector, reference)).toBeCloseTo(degrees);
});

test('a shape lies in another one, also where their borders meet', () => {
  const square = (from: number, to: number) => [
    { x: from, y: from },
    { x: to, y: from },
    { x: to, y: to },
    { x: from, y: to },
  ];
  // These squares share edges or corners with the outer one, which counts as inside.
  for (const inner of [square(0, 5), square(5, 10), square(0, 10)]) {
    expect(data.checkHasBaoHan(inner, square(0, 10))).toBe(true);
  }
  expect(data.checkHasBaoHan(square(0, 10), square(0, 5))).toBe(false);
  expect(data.checkHasBaoHan(square(5, 11), square(0, 10))).toBe(false);
});

test('a draw by weights never takes what weighs nothing', () => {
  stage.reset();
  const drawn = Array.from({ length: 400 }, () => data.getRandIPosByWeights([1, 0, 3]));
  const counts = [0, 1, 2].map((i) => drawn.filter((one) => one === i).length);
  expect(counts[1]).toBe(0);
  // The weights 1 and 3 make a ratio of about 3; the bounds leave room for chance in 400 draws.
  expect(counts[2] / counts[0]).toBeGreaterThan(2);
  expect(counts[2] / counts[0]).toBeLessThan(4.5);
});
