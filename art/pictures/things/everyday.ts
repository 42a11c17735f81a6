// Things of today that play a part.
import { written } from './parts';
import { box, disc, line, lit, shape, type Table, thing, times } from './shapes';

/**
 * Markup for a calendar and a mouse hole is built on demand, each layered from back to front. The
 * calendar's four rings step by 28 from x = -44 to 40, inside the sheet that spans -66 to 62.
 */
export const everyday: Table = {
  'wall-calendar': () =>
    thing(
      150,
      180,
      box(-64, -160, 128, 152, '#c9bda8', 6) +
        box(-66, -164, 128, 152, '#fffdf6', 6) +
        box(-66, -164, 128, 42, lit('#e4574c'), 6) +
        times(4, (i) => line(`M${-44 + i * 28}-174v18`, '#8a949a', 6)),
      written('初一', 0, -66, 52, '#e4473f') + box(-40, -30, 80, 6, '#d9cfba', 3),
    ),
  'mouse-hole': () =>
    thing(
      130,
      110,
      shape('M-52-8V-54Q-52-100 0-100T52-54V-8z', '#8a5a3c') +
        shape('M-42-8V-52Q-42-88 0-88T42-52V-8z', '#2f1c1a') +
        disc(-12, -40, 5, '#ffe27a') +
        disc(12, -40, 5, '#ffe27a'),
    ),
};
