// A carpenter's workshop on a snowy forenoon: pale wood, cool light, a stove that glows.
import { place } from '../../../../art/pictures/places/place';
import { floorBoards, sunbeam, wall, window } from '../../../../art/pictures/places/room';
import { snow } from '../../../../art/pictures/places/sky';
import { type Drawing, inside } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { somebody } from '../somebody';

/**
 * The raw wood of the planks in the kennel, the saw, the ruler and the barrow. Changing it
 * recolours those four drawings and leaves the beams of the room alone.
 */
const pale = '#d9b98c';

/**
 * The back comes first. The three posts reach down to -320, ten units into the beam that starts at
 * -330, so no gap shows between them. The view in the window is 280 by 200 for a window of 270 by
 * 170, which leaves nothing bare at its edges. The shavings are scattered by remainders instead of
 * chance, so the floor looks the same on every build: number 5 lies at x -450 + 85 = -365 and y
 * 130 + 415 = 545, turned by 250.
 */
const workshop = place(
  wall('#a9c4d4 #cfdfe6', 'boards', '#7f9fb240', 60, '#5f7f94'),
  box(-500, -330, 1000, 26, lit('#8a6a4c'), 4),
  times(3, (i) => box(-420 + i * 400, -900, 30, 580, lit('#8a6a4c'), 3)),
  window(
    60,
    -180,
    270,
    170,
    box(-140, -100, 280, 200, '#b9dcf0 #f2f8fc') +
      standing('evergreen-tree', -80, 62, 110) +
      standing('evergreen-tree', 70, 56, 84) +
      oval(0, 96, 180, 46, '#ffffff') +
      snow(-140, -100, 280, 200, 5),
    '#7f5f44',
    2,
  ),
  floorBoards(60, '#d9c2a4 #b8987a', '#8a6c54'),
  sunbeam(60, 62, 300, 800, '#f4fbff', 0.55, 60),
  times(16, (i) =>
    at(
      -450 + ((i * 197) % 900),
      130 + ((i * 83) % 520),
      line('M-10 0q6-12 14-4t12 2', '#f2dcb4', 5),
      0.9,
      i * 50,
    ),
  ),
  glow(-400, 20, 260, '#ff9a4a', 0.4),
);

/**
 * Order does much of the work here: the giraffe hides part of the boy behind it, and the blade of
 * the driver covers the foot of the lollipop's stick. The melon gives one outline twice, to the
 * rind and to the cut round its stripes; change both or the stripes will not end at the edge. On
 * the ruler the even marks are 16 long and the odd ones 9, from x -68 to 68 in steps of 17. Planks
 * that share a drawing get a different tilt from i, such as -14, -5 and 4 on the kennel.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-snowy-workshop': workshop,
  /** The dog waits for it. */
  'new-kennel': thing(
    250,
    250,
    at(
      8,
      0,
      inside(things.kennel(), -120, -246, 240 / things.kennel().width) +
        times(3, (i) =>
          at(-96 + i * 6, -70 + i * 22, plank(-40, -8, 70, 14, pale), 1, -14 + i * 9),
        ),
      0.96,
    ),
  ),
  'bread-as-saw': thing(
    230,
    189,
    at(
      0,
      -2,
      times(2, (i) =>
        line(
          `M${-70 + i * 140}-72L${-92 + i * 140}-6M${-70 + i * 140}-72L${-48 + i * 140}-6`,
          '#a87848',
          11,
        ),
      ) +
        plank(-108, -92, 216, 24, pale) +
        at(20, -92, standing('baguette-bread', 0, 44, 124), 1, -24) +
        times(6, (i) => disc(4 + i * 5, -58 + i * 9, 3, '#f2dcb4')),
    ),
  ),
  'cucumber-as-ruler': thing(
    190,
    74,
    plank(-92, -26, 184, 22, pale),
    box(-84, -54, 166, 28, '#7cc04a #3f8a34', 14),
    times(9, (i) => line(`M${-68 + i * 17}-54v${i % 2 ? 9 : 16}`, '#f4ffe0', 3.5)),
    disc(80, -40, 5, '#ffd23f'),
  ),
  'giraffe-as-ladder': thing(
    250,
    370,
    somebody('boy/laugh', -62, -206, 150),
    standing('giraffe', 0, 6, 246),
  ),
  'crab-as-pliers': thing(
    170,
    130,
    box(-84, -72, 168, 22, '#c9d6dc #8a9ca6'),
    box(-22, -78, 44, 34, lit('#9fb0b8'), 5),
    standing('crab', 0, -10, 104),
    times(3, (i) => disc(38 + i * 4, -38 + i * 16, 6, '#6fc4ee')),
  ),
  'pear-as-lamp': thing(
    110,
    150,
    glow(0, -56, 54, '#fff0a0', 1),
    line('M0-150V-104', '#4a4a52', 5) + box(-13, -116, 26, 22, '#5f6670', 4),
    standing('pear', 0, -10, 92),
  ),
  'barrow-on-doughnut': thing(
    210,
    140,
    line('M-98-92L-40-62M-62-56L-74-6', '#8a5a3c', 10),
    standing('doughnut', 58, 4, 86),
    shape('M-62-108H92L62-44H-34z', lit('#4f9ac4')),
    times(3, (i) => at(-24 + i * 34, -106, plank(-24, -12, 54, 16, pale), 1, -12 + i * 10)),
  ),
  'melon-as-helmet': thing(
    140,
    80,
    shape('M-58-10Q-58-76 0-76T58-10z', '#7cc04a #3f8a34'),
    cut(
      'M-58-10Q-58-76 0-76T58-10z',
      line('M-30-6Q-34-46-12-76M0-6V-76M30-6Q34-46 12-76', '#2f6a2c', 8),
    ),
    box(-66, -16, 132, 13, lit('#e9f4d0'), 6),
  ),
  'lollipop-as-driver': thing(
    100,
    130,
    standing('lollipop', 0, -22, 98),
    box(-46, -30, 90, 22, lit('#8a9ca6'), 5) + line('M-34-19H34', '#5f6f7a', 4),
  ),
};
