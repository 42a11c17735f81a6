// A kitchen on New Year's Eve: warm light inside, fireworks outside, and everything at once.
import { firework } from '../../../../art/pictures/places/details';
import { place, put } from '../../../../art/pictures/places/place';
import { floorTiles, hangingLamp, wall, window } from '../../../../art/pictures/places/room';
import { type Drawing, inside, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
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
 * The colour of the cupboards, of the counter behind them in another shade, and of the frame and
 * shelf of cupboard-open. The letters on the flour bag have the same value written out and do not
 * follow a change here.
 */
const red = '#c8453a';

/**
 * Unlike most things in this level, it is placed by its top left corner. The panel is set in by 12
 * at the sides, 14 at the top and 16 at the bottom: a cupboard of 118 by 134 gets a panel of 94 by
 * 104 and a knob at (96, 67). Width must stay above 24 and height above 30, or the panel has no
 * size left.
 */
const cupboard = (x: number, y: number, width: number, height: number): string =>
  plank(x, y, width, height, red, 8) +
  box(x + 12, y + 14, width - 24, height - 30, shade(red, -0.14), 6) +
  disc(x + width - 22, y + height / 2, 6, '#ffcf5c');

/**
 * The 60 tiles are three rows of twenty, 46 wide at steps of 50, so the plain band behind them
 * shows through as joints. Their tint runs through seven steps, from 0.12 to 0.30; as 20 is no
 * multiple of 7, each row starts at another step and no columns of one colour appear. The counter
 * is laid as base, six doors, then worktop, and the floor at 112 covers the base's last 4 units.
 * The two wall cupboards are 118 by 134, the size of cupboard-shut and cupboard-open, and must
 * stay equal to them.
 */
const kitchen = place(
  wall('#ffd79a #ffbd86', 'diamonds', '#ffffff30', 112),
  box(-500, -170, 1000, 150, '#3f9a92'),
  times(60, (i) =>
    box(
      -498 + (i % 20) * 50,
      -168 + Math.floor(i / 20) * 50,
      46,
      46,
      shade('#3f9a92', 0.12 + (i % 7) * 0.03),
      4,
    ),
  ),
  window(
    -70,
    -236,
    230,
    150,
    box(-120, -90, 240, 180, '#1d1f5c #6a3a8a') +
      firework(-58, -22, 44, '#ffcf5c') +
      firework(52, -34, 34, '#ff8fb0') +
      times(5, (i) => box(-112 + i * 50, 40 + (i % 2) * 12, 40, 50, '#2a1f4a')),
    '#fff2d6',
  ),
  times(2, (i) => cupboard(112 + i * 124, -340, 118, 134)),
  box(-500, -344, 210, 16, lit('#a8602f'), 4),
  put('clay-jar', -440, -342, 0.5) +
    standing('honey-pot', -372, -340, 52) +
    standing('teapot', -322, -340, 50),
  box(-270, -24, 770, 140, shade(red, -0.3)),
  times(6, (i) => cupboard(-266 + i * 128, -6, 122, 112)),
  box(-284, -40, 800, 24, '#fff2dc #e6cfae', 6),
  floorTiles(112, '#f0c894 #d99a6a', '#c87f58'),
  hangingLamp(40, -430, '#e0483c', '#ffe9a8', 0.5),
  glow(40, 420, 480, '#ffe2a0', 0.4),
);

/**
 * Saves repeating the name for the three flames of the wok. Their feet lie at -46 and -56, below
 * the wok's rim at -58, so the wok drawn after them hides where they start.
 */
const fire = (x: number, y: number, width: number) => standing('fire', x, y, width);

/**
 * A container is drawn after what sticks out of it, as with the fish and its bowl, and before what
 * stands inside it, as with the penguin and the fridge. Cooker and fridge are scaled by height,
 * not width, so that they fill a known height: the fridge goes from -284 down to -4. The shut
 * cupboard is built from its corner at (0, 0) and then moved by (-59, -134), which puts it on the
 * same outline as the open one. The small drops and bubbles take place and size from i; those over
 * the sink have radii 8, 7 and 6.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-new-year-kitchen': kitchen,
  'wok-on-fire': thing(
    180,
    170,
    fire(-34, -46, 74) + fire(32, -46, 82) + fire(0, -56, 100),
    shape('M-66-58H66Q58-14 20-12H-20Q-58-14-66-58z', lit('#4a4450')),
    line('M64-52L86-66', '#8a5a3c', 11),
    box(-40, -14, 80, 12, '#2f2c34', 4),
  ),
  'sink-overflows': thing(
    210,
    220,
    at(
      0,
      -5,
      line('M58-112V-182H-2V-166', '#9aabb6', 15) +
        line('M58-184V-206M44-206H72', '#9aabb6', 9) +
        line('M-2-158V-116', '#9fe0f4', 20) +
        shape(
          'M-62-116Q0-134 62-116L70-22Q84-2 104-6 60 6 0 0-70 8-102-6-76-2-68-22z',
          '#c9f0fa #7fcfea',
        ) +
        times(4, (i) =>
          line(`M${-42 + i * 28}-84V${-34 + (i % 2) * 12}`, '#ffffff', 6, 'opacity=".8"'),
        ) +
        box(-74, -122, 148, 20, lit('#eef3f6'), 8) +
        oval(0, -121, 62, 7, '#8fd8ee') +
        times(3, (i) => disc(-40 + i * 34, -134 - (i % 2) * 8, 8 - i, '#ffffff')),
    ),
  ),
  'loose-cooker': thing(
    170,
    130,
    at(
      0,
      -6,
      inside(things['rice-cooker'](), -66, -112, 112 / things['rice-cooker']().height) +
        line('M42-16Q84-22 70 0', '#3c3842', 5) +
        box(58, -8, 24, 12, '#3c3842', 3),
    ),
  ),
  'penguin-in-fridge': thing(
    230,
    290,
    inside(things['fridge-open'](), -112, -284, 280 / things['fridge-open']().height),
    standing('penguin', 26, -18, 96),
  ),
  'leaping-fish': thing(
    170,
    170,
    at(6, -84, standing('fish', 0, 40, 100), 1, 52),
    times(5, (i) => disc(-48 + i * 24, -58 - (i % 2) * 18, 7 - (i % 3), '#9fe0f4')),
    shape('M-70-46H70Q64-4 30-4H-30Q-64-4-70-46z', lit('#e9eef4')) +
      line('M-62-30H62', '#4f7fc4', 6),
    oval(0, -46, 70, 10, '#7fcbe4'),
  ),
  'ringing-dumplings': thing(
    210,
    130,
    oval(0, -18, 98, 17, lit('#c98a4b')) + oval(0, -24, 92, 14, '#f0cf9a'),
    standing('dumpling', -54, -18, 62) + standing('dumpling', 58, -16, 60),
    at(4, -44, standing('mobile-phone', 0, 0, 78), 1, 14),
    standing('dumpling', 2, -6, 74),
    line('M48-112q12 10 6 24M62-120q18 16 10 38', '#e0483c', 6),
  ),
  'salt-in-soup': thing(
    180,
    200,
    at(
      62,
      -92,
      box(-32, -88, 64, 88, lit('#fffaf0'), 8) +
        box(-32, -88, 64, 16, '#4f8fd0', 6) +
        written('盐', 0, -38, 46, '#2f6fb0'),
      1,
      -48,
    ),
    times(9, (i) => disc(-24 + (i % 3) * 9, -116 + i * 6, 4, '#ffffff')),
    oval(-16, -58, 62, 13, '#fff2e0'),
    times(4, (i) => disc(-52 + i * 24, -60, 11, '#ffffff')),
    shape('M-78-58Q-16-36 46-58 42-4 4-4H-36Q-74-4-78-58z', lit('#e9748a')),
    written('甜汤', -16, -28, 32, '#fff6e0'),
  ),
  'floury-boy': thing(
    150,
    250,
    at(
      -6,
      -7,
      somebody('boy/laugh', 0, 0, 226) +
        oval(0, -204, 44, 15, '#ffffff') +
        disc(-26, -196, 14, '#fff') +
        disc(28, -198, 13, '#fff') +
        oval(-38, -106, 17, 12, '#ffffff', 'opacity=".9"') +
        oval(26, -84, 24, 14, '#ffffff', 'opacity=".9"') +
        oval(0, -6, 70, 11, '#ffffff') +
        at(
          44,
          -4,
          box(-28, -66, 56, 66, lit('#f4ead6'), 8) + written('面粉', 0, -32, 24, '#c8453a'),
          1,
          12,
        ),
      0.94,
    ),
  ),
  'crackers-over-stove': thing(
    90,
    180,
    at(
      0,
      -16,
      inside(things['cracker-string'](), -things['cracker-string']().width / 2, -176, 1) +
        standing('sparkles', 16, -2, 40),
      0.93,
    ),
  ),
  'cat-with-leg': thing(
    150,
    130,
    shape('M-48-4Q-58-56-14-66T44-4z', lit('#ffc42e')),
    line('M40-10Q72-24 58-62', '#ffc42e', 13),
    standing('cat-face', -16, -32, 86),
    at(4, -34, standing('poultry-leg', 0, 34, 72), 1, -24),
  ),
  'round-table': thing(
    460,
    190,
    oval(0, -10, 180, 10, '#5a2a1c', 'opacity=".35"'),
    box(-24, -120, 48, 112, lit('#8a4a2c'), 6) + box(-90, -20, 180, 14, lit('#8a4a2c'), 6),
    shape('M-224-150Q0-110 224-150L206-84Q0-40-206-84z', '#d9473f #b5332f'),
    oval(0, -152, 224, 32, '#e9604e'),
    oval(0, -157, 214, 27, '#f27a62'),
  ),
  'cupboard-shut': thing(118, 134, at(-59, -134, cupboard(0, 0, 118, 134))),
  'cupboard-open': thing(
    118,
    134,
    plank(-59, -134, 118, 134, red, 8) + box(-48, -122, 96, 106, '#5a2420 #7a3a30', 4),
    box(-48, -72, 96, 7, red) +
      standing('cheese-wedge', 22, -70, 40) +
      standing('candy', -22, -72, 40),
  ),
};
