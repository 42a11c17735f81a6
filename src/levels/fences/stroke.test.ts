/*
 * Checks how finger movements become cells, both for slides with many or few events and for taps
 * near a free cell.
 */
import { expect, test } from 'vitest';
import { meant, Stroke } from './stroke';

/** The cells of a slide, given in cells and at so many events a cell. */
function slid(from: [number, number], to: [number, number], events = 12): string {
  const stroke = new Stroke({ x: from[0], y: from[1] });
  // At least one event, even for a short slide. At 0.25 events a cell, the slides below shrink to
  // a single jump.
  const steps = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) * events));
  const cells = Array.from({ length: steps }, (_, i) => {
    // Counting from i + 1 leaves out the start, which the stroke already has, and lands the last
    // event exactly on the end.
    const share = (i + 1) / steps;
    return stroke.to({
      x: from[0] + (to[0] - from[0]) * share,
      y: from[1] + (to[1] - from[1]) * share,
    });
  });
  return cells
    .flat()
    .map(({ x, y }) => `${x}${y}`)
    .join(' ');
}

// The slip covers about 0.51 cells, under the 0.6 that makes a line.
test.each([
  ['a slip over the border is a tap', [0.7, 0.5], [1.2, 0.6], ''],
  ['along a row', [0.5, 0.5], [3.3, 0.6], '10 20 30'],
  ['aslant it leaves out the corners', [0.5, 0.4], [3.5, 3.6], '11 22 33'],
  ['a flat slope has no gap', [0.5, 0.5], [4.5, 2.5], '11 21 32 42'],
] as [string, [number, number], [number, number], string][])('%s', (_, from, to, cells) => {
  expect(slid(from, to)).toBe(cells);
  // A single jump must ask for as many cells as the slow slide, or a fast finger would leave gaps.
  if (cells) expect(slid(from, to, 0.25).split(' ')).toHaveLength(cells.split(' ').length);
});

test('a tap beside the only free cell means that cell, one in the middle of another does not', () => {
  const isFree = ({ x, y }: { x: number; y: number }) => x === 1 && y === 0;
  // The middle of (1, 0) is about 0.73 away, within the limit of 0.8; from (0.5, 0.5) it is a
  // whole cell away.
  expect(meant({ x: 0.8, y: 0.7 }, isFree)).toEqual({ x: 1, y: 0 });
  expect(meant({ x: 0.5, y: 0.5 }, isFree)).toBeUndefined();
});
