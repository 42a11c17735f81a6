import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { draw } from './draw';

// Both kinds of faults that icons have: leftovers outside, and links of an older kind.
test.each(['package', 'crazy-face'])('the icon %s can be drawn', (name) => {
  const { pixels } = new Resvg(draw(name).svg).render();
  expect(pixels[(64 * 128 + 64) * 4 + 3]).toBe(255);
});
