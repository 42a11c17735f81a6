// An old market at noon: turquoise sky, ochre walls, banners in the wind. Ten sayings stand about in it.
import { tiledRoof } from '../../../../art/pictures/places/buildings';
import { hills, slabs } from '../../../../art/pictures/places/land';
import { willow } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky } from '../../../../art/pictures/places/sky';
import { type Drawing, inside, shade } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
  disc,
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
 * The x is the middle of the house. Door and sign keep their size whatever the width; the pillars
 * stand astride the wall's edges, at -465 and -195 for the tea house. Under a width of 150 they
 * would run in beneath the sign, which is 132 wide. The join keeps commas out of the markup.
 */
const house = (x: number, width: number, walls: string, sign: string): string =>
  box(x - width / 2, -100, width, 170, `${shade(walls, 0.15)} ${shade(walls, -0.08)}`) +
  box(x - 62, -50, 124, 120, '#5a3426', 3) +
  box(x - 54, -42, 108, 112, '#7a4a34 #4a2a20') +
  [-1, 1]
    .map((side) => box(x + (side * width) / 2 - 9, -104, 18, 176, lit('#9a4a34'), 3))
    .join('') +
  box(x - 66, -92, 132, 40, '#2f5a5c', 5) +
  written(sign, x, -72, 28, '#ffe2a0') +
  tiledRoof(x, -186, width + 70, 84, '#4f7f86');

/**
 * The x belongs to the pole and the cloth hangs to its right, from x + 3 to x + 51. Sign and notch
 * both sit on x + 27, its middle, so a wider cloth needs all of these moved. The notch is cut 14
 * up from the lower edge.
 */
const banner = (x: number, y: number, sign: string, colour: string): string =>
  line(`M${x} ${y}V${y + 160}`, '#6a4632', 7) +
  shape(`M${x + 3} ${y + 6}h48q8 40 0 84l-24-14-24 14z`, lit(colour)) +
  written(sign, x + 27, y + 40, 34, '#fff2d0');

/**
 * Houses, doors and poles reach down to 70 or a little more, and the slabs start at 66, so these
 * come last and hide the uneven feet. The banners follow the houses because the right one overlaps
 * the left pillar of the cloth shop.
 */
const market = place(
  sky('#3fb4c4 #a4e0da #fff0c8', 40),
  cloud(-330, -330, 1, '#fff8e8', '#d9efe4') + cloud(120, -420, 0.8, '#fff8e8', '#d9efe4'),
  hills(10, 90, '#9fd0b0 #7fb894', '', 4, 4),
  willow(20, 66, 300, '#8fb84a', 5),
  house(-330, 270, '#f0bc74', '茶馆'),
  house(330, 290, '#e9a668', '布庄'),
  banner(-150, -90, '酒', '#c8453a') + banner(132, -90, '面', '#3f7f9a'),
  slabs(66, '#f2d7a0 #dcb47a #c49a64', '#a67c4c', '#fff2cc'),
);

/**
 * The picture is markup in the easel's own measure and nothing trims it, so it must keep to the
 * sheet: x from -59 to 59 and y from -161 to -59, with the middle at (0, -110). It goes in last,
 * over the paper.
 */
const easel = (picture: string): string =>
  line('M-40-120L-58-4M40-120L58-4M0-120V-10', '#8a5a3c', 9) +
  box(-66, -168, 132, 116, '#a8703c', 5) +
  box(-59, -161, 118, 102, '#fffaf0') +
  picture;

/**
 * The point is the ground under its feet. The neck is one stroke in an S: the T in its path
 * mirrors the first bend, whose control (-50, -110) becomes (-10, -170) beyond (-30, -140). It
 * ends at (-34, -168), inside the head, so the head must move with it.
 */
const crane = (x: number, y: number): string =>
  at(
    x,
    y,
    line('M-6-60V-2M10-60L14-2M-6-2h-12M14-2H2', '#4a4a52', 5) +
      shape('M-34-74Q-16-108 22-96 50-88 52-66 14-48-10-54-30-58-34-74z', lit('#ffffff', 0.5)) +
      shape('M28-88Q62-84 66-58 44-66 26-66z', '#3a3a44') +
      line('M-24-82Q-50-110-30-140T-34-168', '#ffffff', 13) +
      disc(-34, -170, 12, '#ffffff') +
      shape('M-44-172L-76-164-43-163z', '#e0a03c') +
      oval(-33, -180, 9, 5, '#e0453a') +
      disc(-38, -171, 2.6, '#222'),
  );

/**
 * Drawings that need a stock thing at an exact width divide that width by its own, so they keep
 * their size if the stock one is redrawn. The seeds of the cake are placed by remainders, so they
 * do not change between builds: number 3 lies at (-11, -97), and even the furthest possible spot
 * stays within the light disc of 33. The frog is cut off at y = -64 so that it shows from the well
 * upwards. Tiger and cloud are drawn after those they carry and hide their feet.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-old-market': market,
  'snake-with-feet': thing(
    160,
    180,
    easel(
      standing('snake', 0, -68, 86) +
        times(3, (i) =>
          at(-26 + i * 26, -64, oval(3, 0, 11, 6, '#d9453a') + line('M0-4V-14', '#5f9a3c', 5)),
        ),
    ),
  ),
  'painted-cake': thing(
    240,
    210,
    at(
      48,
      0,
      easel(
        disc(0, -110, 42, lit('#e9b25a')) +
          disc(0, -110, 33, '#f4cc7c') +
          times(9, (i) => disc(-20 + ((i * 17) % 42), -128 + ((i * 23) % 38), 3, '#8a5a2a')),
      ),
    ),
    somebody('maid/wow', -66, 0, 190),
    disc(-48, -92, 5, '#8fd8f0'),
  ),
  'zither-for-ox': thing(
    280,
    200,
    at(
      -2,
      -3,
      standing('ox', 74, 6, 150) +
        somebody('scholar/laugh', -74, 0, 196) +
        inside(things.zither(), -134, -66, 150 / things.zither().width) +
        line('M-128-38L-134-4M-2-38L4-4', '#6a3a2a', 9) +
        line('M14-150v-34l24-6v32M14-150a8 6 0 1 1-1 0M38-158a8 6 0 1 1-1 0', '#7a4a34', 5),
      0.97,
    ),
  ),
  'waits-for-rabbit': thing(
    260,
    190,
    standing('rabbit', 84, -2, 92),
    shape('M-4-4Q4-30 0-70H70Q66-30 78-4z', '#8a5a3c>#b98250>#7a4c32'),
    oval(35, -70, 36, 11, '#f0cf9a') +
      oval(35, -70, 22, 6, '#d9a866') +
      oval(35, -70, 9, 3, '#f0cf9a'),
    somebody('peasant/sly', -66, 0, 184),
  ),
  'frog-in-well': thing(
    170,
    200,
    at(
      0,
      -6,
      inside(things.well(), -84, -194, 168 / things.well().width) +
        cut('M-84-200H84V-64H-84z', standing('frog', 0, -42, 62)),
    ),
  ),
  'rider-on-tiger': thing(
    230,
    250,
    at(0, -6, somebody('official/wow', 6, -62, 176) + standing('tiger', 0, 16, 206)),
  ),
  'dog-and-hen-rise': thing(
    190,
    150,
    at(
      0,
      -14,
      standing('dog', -34, -32, 84) +
        standing('rooster', 42, -34, 76) +
        inside(things['ride-cloud'](), -92, -66, 184 / things['ride-cloud']().width),
    ),
  ),
  'two-eagles': thing(
    200,
    120,
    standing('eagle', -42, -10, 92) + standing('eagle', 44, -22, 92),
    line('M-94-34L92-74', '#8a5a3c', 6) + shape('M98-76l-22-6 5 18z', '#5f6f7a'),
    line('M-94-34l-4-12M-84-36l-4-12M-94-34l4 12M-84-36l4 12', '#d9453a', 5),
  ),
  'crane-among-hens': thing(
    230,
    190,
    at(
      0,
      -4,
      crane(2, -8) +
        standing('rooster', -74, 0, 84) +
        standing('rooster', 80, 0, 76) +
        standing('baby-chick', 34, 2, 50) +
        standing('baby-chick', -28, 4, 44),
      0.95,
    ),
  ),
};
