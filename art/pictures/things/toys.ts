// Toys of earlier days.
import { box, disc, line, lit, oval, shape, type Table, thing } from './shapes';

/**
 * Draws small toys from plain shapes stacked back to front. Each of the frog's eyes is three
 * discs, green, white and dark, with the pupils 2 nearer the middle than the whites. The top's
 * upper oval is painted after the cone to hide its flat edge, and the handle after that.
 */
export const toys: Table = {
  'tin-frog': () =>
    thing(
      136,
      90,
      oval(0, -30, 50, 26, lit('#57b04f')) + oval(0, -20, 38, 14, '#d6f08c'),
      disc(-22, -56, 15, '#57b04f') +
        disc(22, -56, 15, '#57b04f') +
        disc(-22, -58, 9, '#fff') +
        disc(22, -58, 9, '#fff') +
        disc(-20, -57, 5, '#3b2a24') +
        disc(20, -57, 5, '#3b2a24'),
      line('M-14-32q14 9 28 0', '#2f6f32', 4) +
        box(46, -36, 12, 7, '#d9a25b', 2) +
        oval(57, -33, 5, 13, '#f4c766'),
      oval(-34, -8, 18, 7, '#3f8f3c') + oval(34, -8, 18, 7, '#3f8f3c') + disc(0, -48, 4, '#ffd23f'),
    ),
  'spinning-top': () =>
    thing(
      110,
      130,
      shape('M-46-78H46L8-14Q0-4-8-14z', lit('#d9a25b')) +
        shape('M-38-64H38L28-48H-28z', '#e4574c') +
        shape('M-20-34H20L12-22H-12z', '#3f8fd0'),
      oval(0, -80, 47, 13, '#f4d9a4') +
        oval(0, -80, 26, 7, '#ffd23f') +
        box(-5, -112, 10, 32, lit('#b8713a'), 5),
    ),
};
