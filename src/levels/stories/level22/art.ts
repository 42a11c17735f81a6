// A cardboard box that would like to be a palace, and what a cat leaves of a fish.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import { box, disc, line, lit, oval, shape, times } from '../../../../art/pictures/things/shapes';

/**
 * Both nests are drawn to this size, so gold can lie exactly over cardboard. The shadow follows
 * from it: centre 235, radius 227, which leaves 8 free on either side.
 */
const [width, height] = [470, 560];

/** A box with its lid open, in cardboard or gold. */
const nest = (front: string, flap: string, edge: string, more = '') =>
  drawing(
    width,
    height,
    oval(width / 2, height - 14, width / 2 - 8, 13, '#5a2e1a', 'opacity=".3"') +
      shape('M30 46L2 6H180L200 46z', flap) +
      shape('M440 46L468 6H290L270 46z', flap) +
      box(20, 40, 430, 504, lit(front, 0.6), 10) +
      box(20, 40, 430, 12, edge, 6) +
      more,
  );

/**
 * The tape, cracks and torn label go in as `more`, which is drawn last and therefore lies on the
 * front.
 */
const poor = nest(
  '#d9a66a',
  '#c48c50',
  '#e9c08a',
  box(20, 300, 40, 16, '#f0dcb0') +
    line('M396 470L430 520M410 466L444 500', '#b57f45', 5) +
    shape('M380 60h70v56l-70-22z', '#e9d8b0', 'opacity=".7"'),
);

/**
 * The parity of i picks the side and i < 2 the row: 0 is (46, 76), 1 is (424, 76), 2 and 3 are the
 * same below at 518.
 */
const rich = nest(
  '#ffcf4a',
  '#f2b02e',
  '#fff3b0',
  box(32, 62, 406, 470, 'none', 8, 'stroke="#fff3b0" stroke-width="6"') +
    times(4, (i) => disc(i % 2 ? 424 : 46, i < 2 ? 76 : 518, 9, '#e0503f')),
);

/**
 * Ribs stand 20 apart, from x 62 to 122 at the top, and lean 8 to the left at the foot, within a
 * spine from 44 to 136.
 */
const bones = drawing(
  180,
  90,
  line('M44 46H136', '#fffaf0', 11) +
    times(4, (i) => line(`M${62 + i * 20} 24L${54 + i * 20} 68`, '#fffaf0', 8)) +
    shape('M46 46Q34 14 4 46Q34 78 46 46z', '#fffaf0') +
    disc(24, 42, 5, '#5a3a2a') +
    shape('M134 46L172 18L162 46L172 74z', '#fffaf0') +
    line('M30 60q5 5 10 0', '#c9b8a0', 3),
);

/**
 * The toes point up, and the 90 degrees taken off in createFootStep rely on that: a cat going
 * straight up has a heading of 90, so its print is turned by 0.
 */
const paw = drawing(
  44,
  44,
  oval(22, 28, 11, 9, '#7a3e24') +
    disc(7, 18, 4.5, '#7a3e24') +
    disc(16, 9, 5, '#7a3e24') +
    disc(28, 9, 5, '#7a3e24') +
    disc(37, 18, 4.5, '#7a3e24'),
);

const poster = drawing(
  260,
  212,
  box(0, 0, 260, 212, lit('#a8702a'), 10) +
    box(12, 12, 236, 188, lit('#d9342f'), 4) +
    box(20, 20, 220, 172, 'none', 4, 'stroke="#ffd76a" stroke-width="4"') +
    written('富', 130, 108, 150, '#ffd76a'),
);

/**
 * The scene asks for these pictures by key, so a renamed key must change there too.
 */
export const drawings: Record<string, Drawing> = {
  'poor-nest': poor,
  'rich-nest': rich,
  'fish-bones': bones,
  'cat-paw-print': paw,
  'rich-poster': poster,
};
