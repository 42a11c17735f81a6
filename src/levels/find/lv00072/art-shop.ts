// What stands in the shop, in dark wood.
import { type Drawing, shade } from '../../../../art/pictures/svg';
import { bloom, knob, plank, shadow, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { darkWood, inside, shelfBoard } from './art-cabinet';

/**
 * x is the middle and y the bottom, as for the other goods on the shelves. The shoulder starts 4
 * units inside the body and the cork 2 units inside the shoulder, so no gap can show between them.
 * The whole flask is 90 high, which on the top shelf at -312 ends at -402, just under the crown of
 * the shelves at -410.
 */
const flask = (x: number, y: number, colour: string) =>
  box(x - 17, y - 64, 34, 64, lit(colour), 8) +
  shape(
    `M${x - 17} ${y - 60}Q${x - 13} ${y - 78} ${x - 7} ${y - 80}H${x + 7}Q${x + 13} ${y - 78} ${x + 17} ${y - 60}z`,
    lit('#dfe5ea'),
  ) +
  box(x - 8, y - 90, 16, 12, lit('#e0b27a'), 4) +
  bloom(x, y - 34, 5, '#ffe0e6');

/** A wash basin that leans on the wall shows its bottom. */
const basin = (x: number, y: number, rim: string, flower: string) =>
  disc(x, y - 38, 38, lit(rim)) +
  disc(x, y - 38, 32, '#fffaf0') +
  faint(0.5, disc(x, y - 38, 23, '#f0e2cc')) +
  bloom(x - 3, y - 40, 9, flower) +
  shape(`M${x + 8} ${y - 30}q16-2 18-14q-16 0-18 14z`, '#57a773');

/**
 * The three flowers step down by 21 and swing from 4 left to 4 right and back. The two ovals on
 * top are the end of the roll and its core. A roll is 30 wide, so the spacing of 33.5 in the row
 * leaves 3.5 between neighbours.
 */
const cloth = (x: number, y: number, colour: string, pattern: string) =>
  box(x - 15, y - 76, 30, 76, lit(colour), 7) +
  times(3, (i) => bloom(x - 4 + (i % 2) * 8, y - 60 + i * 21, 3.6, pattern)) +
  oval(x, y - 75, 15, 5, shade(colour, 0.35)) +
  oval(x, y - 75, 5, 2, '#8a5a3c');

/**
 * The label and its dot are measured from the height, so they keep their place on a taller tin:
 * the label runs from 0.68 down to 0.28 of it, and the dot sits halfway at 0.48. The lid stays 8
 * high.
 */
const tin = (x: number, y: number, colour: string, height = 52) =>
  box(x - 19, y - height, 38, height, lit(colour), 4) +
  box(x - 19, y - height, 38, 8, shade(colour, 0.4), 3) +
  box(x - 13, y - height * 0.68, 26, height * 0.4, '#fff3d6', 3) +
  disc(x, y - height * 0.48, 6, colour);

/**
 * The handle comes first because both its ends lie 2 units inside the cup, which then covers them.
 * Cup and rim are centred on x - 1, and so is the flower.
 */
const mug = (x: number, y: number, rim: string) =>
  line(`M${x + 14} ${y - 30}q14 2 10 14t-10 8`, rim, 4) +
  box(x - 18, y - 40, 34, 40, lit('#fffaf0'), 4) +
  box(x - 20, y - 43, 38, 6, rim, 3) +
  bloom(x - 1, y - 19, 5, '#e4574c');

/**
 * One string for each shelf, from the top down. The heights -312, -210, -112 and -14 are those of
 * the boards in the shelves below, so a row and its board must be moved together. The nine rolls
 * need nine colours, since that list is read by plain index; the pattern colours repeat after
 * four.
 */
const rows = [
  basin(-118, -312, '#2f5fa8', '#e4574c') +
    basin(-34, -312, '#d9473f', '#ff8fb0') +
    flask(34, -312, '#d9473f') +
    flask(78, -312, '#3f8f8a') +
    flask(122, -312, '#e6a23c'),
  times(9, (i) =>
    cloth(
      -134 + i * 33.5,
      -210,
      [
        '#c9473f',
        '#3f6fa8',
        '#f2b33d',
        '#57a773',
        '#e67a8b',
        '#5a4f8a',
        '#3f8f8a',
        '#d9794a',
        '#7a8a3f',
      ][i],
      ['#ffe0a8', '#dfeaf7', '#c9473f', '#f4f1ea'][i % 4],
    ),
  ),
  tin(-130, -112, '#e4574c') +
    tin(-88, -112, '#3f8fd0', 62) +
    tin(-46, -112, '#f2b33d') +
    mug(0, -112, '#2f5fa8') +
    mug(46, -112, '#d9473f') +
    tin(92, -112, '#57a773', 62) +
    tin(134, -112, '#8e6bbf'),
  times(5, (i) =>
    tin(-124 + i * 62, -14, ['#57a773', '#e4574c', '#3f8fd0', '#f2b33d', '#e67a8b'][i]),
  ),
];

/**
 * Drawn for the upper left corner, with the corner itself at 0, 0 and arms of 46 to the right and
 * down. The turn fits it to the others: at the upper right, 90 makes the arms point down and left.
 */
const frost = (x: number, y: number, turn: number) =>
  at(x, y, faint(0.6, shape('M0 0H46Q20 5 12 12 5 20 0 46z', '#ffffff')), 1, turn);

/**
 * The evenodd rule leaves a real opening of 180 by 250 in the window frame, through which the view
 * and the snow behind it are seen; the view is 4 units larger each way. In the shelves the boards
 * are drawn after the goods, and the side posts after both, to cover their ends. In the counter
 * the goods come before the streaks on the glass. The stove has its fire first and the four bars
 * over it. Lists read by index must be as long as their count, like the nine goods in the counter.
 */
export const shop: Record<string, Drawing> = {
  'coop-window': thing(
    250,
    320,
    shape(
      'M-112-312H112V-20H-112zM-90-290V-40H90V-290z',
      lit('#95583a'),
      'fill-rule="evenodd" stroke="#4a2a1e" stroke-width="4"',
    ),
    frost(-90, -290, 0) + frost(90, -290, 90) + frost(90, -40, 180) + frost(-90, -40, -90),
    line('M0-290V-40M-90-204H90', '#a8653f', 10),
    shape('M-90-39q45-18 90-6t90-2v8z', '#ffffff'),
    plank(-122, -32, 244, 22, '#a8653f', 5),
    at(44, -247, box(-21, -21, 42, 42, '#d9382c', 4), 1, 45) +
      written('福', 44, -246, 34, '#ffe08a'),
  ),
  'coop-sign': thing(
    330,
    96,
    line('M-120-72L0-90 120-72', '#c9a05c', 4) + disc(0, -89, 6, '#c9ced3'),
    plank(-160, -78, 320, 74, '#95583a', 8),
    box(-148, -69, 296, 50, '#b8352c', 5),
    written('供销社', 0, -44, 46, '#ffe9b8'),
  ),
  'coop-shelves': {
    ...thing(
      356,
      432,
      box(-162, -418, 324, 410, inside, 5),
      rows.join(''),
      [-312, -210, -112, -14].map((y) => shelfBoard(y, 324)).join(''),
      box(-170, -422, 14, 416, lit(darkWood), 3) + box(156, -422, 14, 416, lit(darkWood), 3),
      plank(-170, -428, 340, 18, '#95583a', 5),
    ),
    pixels: 1.2,
  },
  'coop-counter': thing(
    500,
    200,
    shadow(490),
    plank(-238, -176, 476, 166, darkWood, 6),
    box(-226, -160, 452, 76, '#3a211a', 5) + box(-222, -156, 444, 68, '#ffe2a0 #d9a05c', 4),
    times(9, (i) =>
      standing(
        ['soap', 'thread', 'socks', 'scissors', 'candy', 'yarn', 'gloves', 'pencil', 'candle'][i],
        -194 + i * 49,
        -90,
        44,
      ),
    ),
    faint(0.32, shape('M-222-88L-176-156H-140L-186-88zM40-88L86-156H102L56-88z', '#fff')),
    box(-4, -160, 8, 76, '#3a211a'),
    times(
      4,
      (i) =>
        box(-226 + i * 115, -74, 107, 52, '#5f3424', 4) +
        box(-223 + i * 115, -71, 101, 46, '#8a5038', 4),
    ),
    plank(-248, -196, 496, 24, '#a8653f', 6),
  ),
  'coop-stove': thing(
    230,
    190,
    shadow(210),
    glow(0, -70, 112, '#ff9d3c', 0.5),
    line('M-76-30V-8M76-30V-8', '#2b2830', 15),
    box(-92, -152, 184, 128, lit('#4c4a55'), 12),
    box(-104, -168, 208, 20, lit('#35333d'), 7) + box(-100, -166, 200, 4, '#6a6875', 2),
    box(-48, -124, 96, 76, '#24222a', 9) + box(-40, -116, 80, 60, '#ffd76a #f0622f', 7),
    shape('M-30-58Q-34-88-18-104-14-84-4-92 0-112 12-114 10-92 22-88 34-74 28-58z', '#fff0a8'),
    times(4, (i) => box(-31 + i * 19, -118, 6, 64, '#24222a')),
    knob(58, -86, 7, '#c9a05c') + line('M-84-40H-58M58-40H84', '#6a6875', 4),
  ),
};
