// A melon stand at noon: a table in the shade of an awning, a scale with a neck, and melons that can be cut.
import { town } from '../../../../art/pictures/places/land';
import { place, put } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  box,
  cut,
  disc,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

const wood = '#d99a56';
/**
 * The gaps between the planks grow toward the viewer: the lines fall at 232, 328, 448 and 592,
 * which are 96, 120 and 144 apart.
 */
const table =
  box(-500, 150, 1000, 750, `${shade(wood, 0.22)} ${wood} ${shade(wood, -0.16)}`) +
  box(-500, 150, 1000, 16, shade(wood, 0.5)) +
  times(4, (i) => line(`M-500 ${232 + i * (84 + i * 12)}H500`, shade(wood, -0.24), 5)) +
  line('M-300 190h120M60 200h170M-420 300h90M210 320h130M-60 560h150', shade(wood, -0.14), 4);

/**
 * Thirteen strips of 80 reach from -520 to 520, past both edges of the table, and each ends in a
 * half circle of radius 40. The odd count puts green at both ends.
 */
const awning = times(13, (i) =>
  shape(
    `M${-520 + i * 80}-900h80V-396a40 40 0 0 1-80 0z`,
    i % 2 ? '#fffaf0 #f4e6cf' : '#4fae5c #2f8f4a',
  ),
);

const side = 150;
const middle = side / 2;
const rind = '#3f9448';
/** What a cut shows, all of it; a piece is a part of it. */
const flesh =
  disc(middle, middle, 74, lit(rind)) +
  disc(middle, middle, 65, '#e9f7c8') +
  disc(middle, middle, 59, '#ff6f61 #e23b40') +
  times(12, (i) => {
    // Twelve seeds, one every 30 degrees from 15, in turn on a ring of 28 and one of 42.
    const [turn, reach] = [i * 30 + 15, i % 2 ? 42 : 28];
    // Cosine gives x and sine gives y: for i = 0, 15 degrees at 28 lands on about 102.0, 82.2.
    const [x, y] = [Math.cos, Math.sin].map((f) => middle + f((turn * Math.PI) / 180) * reach);
    return `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="3" ry="5.4" fill="#3a1a16" transform="rotate(${turn + 90} ${x.toFixed(1)} ${y.toFixed(1)})"/>`;
  });

/** Its place in the melon, in halves of the side. */
const slice = (x: number, y: number, width: number, height: number): Drawing => {
  // slice(1, 0, 1, 2), the right half, becomes left 75, top 0, 75 wide and 150 high.
  const [left, top, w, h] = [x, y, width, height].map((share) => share * middle);
  // Path and flesh keep the coordinates of the whole melon, so left and top have to go along.
  return drawing(w, h, cut(`M${left} ${top}h${w}v${h}h${-w}z`, flesh), left, top);
};

const melon =
  disc(middle, middle, 74, lit('#57ab4c')) +
  cut(
    'M1 75a74 74 0 0 1 148 0a74 74 0 0 1 -148 0z',
    times(5, (i) => {
      // All five stripes meet at x 75 above and below. A quadratic curve reaches half of its
      // control point's offset, so at mid height they stand at 14.2, 44.6, 75, 105.4 and 135.8.
      const bow = (i - 2) * 38;
      return line(`M75 -4Q${75 + bow * 1.6} 75 75 154`, '#1f6a38', i === 2 ? 10 : 12);
    }),
  ) +
  line('M75 8q4-10 14-6', '#7a5a2c', 6) +
  oval(46, 40, 15, 9, '#fff', 'opacity=".45" transform="rotate(-35 46 40)"');

const red = '#e8574a';
const scale =
  shape('M34 78H222L240 286H16z', lit(red)) +
  box(8, 274, 240, 16, shade(red, -0.3), 8) +
  box(96, 36, 68, 50, lit('#c9d2da'), 8) +
  box(64, 84, 128, 46, '#1f2f2c', 10) +
  box(70, 90, 116, 34, '#294540', 7);

const tray =
  shape('M0 6H256L232 34H24z', lit('#dfe6ec')) +
  box(0, 0, 256, 12, '#f8fbfd #c4ced6', 6) +
  line('M30 22H226', '#aab6c0', 3);

/**
 * melons.ts builds the gua- keys from node names, GuaTL to gua-tl, so both have to change
 * together.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-melon-stand': place(
    sky('#4fb4f0 #b5e4f6 #fff0c4', 60),
    sun(-150, -270, '#ffd23f', 52) + cloud(-300, -190, 0.8),
    town(70, ['#f6d9a6', '#f2c994', '#fae6c0'], '#ffffff', 5, 230),
    box(-500, 66, 1000, 90, '#e9d3ae #d9bd92'),
    put('melon-cart', -330, 112, 0.7),
    table,
    awning,
  ),
  'melon-scale': drawing(256, 290, scale),
  'melon-tray': drawing(256, 40, tray),
  'melon-board': drawing(
    330,
    200,
    plank(0, 0, 330, 200, '#f0cf94', 26) +
      line('M30 54H300M24 104H306M34 152H270', '#d9b272', 4) +
      disc(296, 34, 11, wood),
  ),
  'gua-whole': drawing(side, side, melon),
  'gua-l': slice(0, 0, 1, 2),
  'gua-r': slice(1, 0, 1, 2),
  'gua-t': slice(0, 0, 2, 1),
  'gua-d': slice(0, 1, 2, 1),
  'gua-tl': slice(0, 0, 1, 1),
  'gua-tr': slice(1, 0, 1, 1),
  'gua-dl': slice(0, 1, 1, 1),
  'gua-dr': slice(1, 1, 1, 1),
};
