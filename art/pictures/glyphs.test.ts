/*
 * Checks that cutting a stroke keeps its outer edges, and that asking for a missing stroke throws.
 */
import { expect, it } from 'vitest';
import { part } from './glyphs';

it('cuts inside one stroke into parts that lie where they belong', () => {
  const whole = part('电/4');
  const ends = [part('电/4:0-60'), part('电/4:60-100')];
  const edges = ({ x = 0, y = 0, width, height }: typeof whole) => [
    x - width / 2,
    x + width / 2,
    y - height / 2,
    y + height / 2,
  ];
  // Edges alternate low and high, so even places keep the minimum and odd ones the maximum.
  const [left, right, bottom, top] = ends
    .map(edges)
    .reduce((all, one) => all.map((value, i) => (i % 2 ? Math.max : Math.min)(value, one[i])));
  expect([left, right, bottom, top]).toEqual(edges(whole));
  expect(ends[0].height).toBeLessThan(whole.height);
});

it('names a stroke that a character does not have', () => {
  // Strokes count from 0, so 3 is the first one missing.
  expect(() => part('口/3')).toThrow('"口" has only 3 strokes');
});
