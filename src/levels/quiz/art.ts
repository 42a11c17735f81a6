import { iconShapes } from '../../../art/pictures/icons';
import { type Drawing, drawing } from '../../../art/pictures/svg';
import { at, box, disc, line, lit, oval, times } from '../../../art/pictures/things/shapes';
import { marks } from '../papers/marks';

/** An old tape recorder. Its reels and its needle are pictures of their own, since they move. */
const recorder = drawing(
  440,
  300,
  line('M90 50Q90 16 130 16H310Q350 16 350 50', '#7a4a2a', 16) +
    box(14, 50, 412, 240, '#7a4a2a', 34) +
    box(14, 42, 412, 238, '#e58a4a #c9622f', 34) +
    box(34, 62, 372, 122, '#5b3420', 22) +
    box(40, 68, 360, 110, '#8fc4c9 #6ba5b0', 18) +
    box(164, 84, 112, 66, '#fffaf0', 10) +
    times(6, (i) => box(176 + i * 17, 92, 4, i % 2 ? 10 : 16, '#6f3a14', 2)) +
    times(6, (i) => box(50 + i * 22, 206, 10, 50, '#8a3f1d', 5)) +
    box(206, 206, 58, 46, '#fff3d6 #f2d9a4', 12) +
    box(276, 206, 58, 46, '#fff3d6 #f2d9a4', 12) +
    box(346, 206, 58, 46, '#f26a5a #d23f35', 12),
);

const reel = drawing(
  96,
  96,
  disc(48, 48, 44, '#f4ead2', 'stroke="#6f3a14" stroke-width="5"') +
    times(3, (i) => at(48, 48, box(-5, -36, 10, 24, '#6f3a14', 5), 1, i * 120)) +
    disc(48, 48, 10, '#6f3a14'),
);

/** It sits in the grass with a stalk of bamboo, as wide as high: its words hang above what is that high. */
const panda = drawing(
  214,
  214,
  oval(80, 156, 52, 50, lit('#f4f4f2')) +
    [-1, 1]
      .map((side) =>
        at(
          80 + side * 46,
          190,
          oval(0, 0, 27, 20, '#4a4f54 #33373b') + oval(side * 5, 1, 13, 11, '#7d8388'),
          1,
          side * -14,
        ),
      )
      .join('') +
    line('M40 124Q34 150 58 158M120 124Q126 150 102 158', '#3d4247', 25) +
    line('M50 170L124 140', '#6fae3f', 9) +
    line('M118 142q8-16 22-16M122 141q14 4 22-2', '#8fc95a', 7) +
    at(16, 0, iconShapes('panda')),
  -27,
);

export const drawings: Record<string, Drawing> = {
  ...marks,
  recorder,
  'recorder-reel': reel,
  'sitting-panda': panda,
};
