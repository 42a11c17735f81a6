// The bend of a river late in the day, a rock to sit on, and a rod with a hook that is straight.
import { hills } from '../../../../art/pictures/places/land';
import { water, willow } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  shape,
  standing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The arc needs two different end points, since SVG draws nothing for an arc that ends where it
 * starts. It therefore stops at x = 2, which leaves an ellipse of about 120 by 40 all but closed,
 * and the line to -10,14 adds a small point outside it.
 */
const leaf = (x: number, y: number, size: number): string =>
  at(x, y, shape('M0 0A60 20 0 1 1 2 0L-10 14z', lit('#5fae62')), size);

/**
 * The order of the strings is the order of painting: shade on the water, body, paler top, cracks,
 * and the bright edge last. Body and top share their upper outline from -560,90 to -90,92, so a
 * change to that curve has to be made in both.
 */
const rock =
  oval(-250, 250, 290, 60, '#2f7f8c', 'opacity=".35"') +
  shape(
    'M-560 90Q-420 66 -300 78T-90 92Q-30 110 -44 168Q-50 226 -130 244Q-260 270 -560 262z',
    lit('#a58f7c'),
  ) +
  shape(
    'M-560 90Q-420 66 -300 78T-90 92Q-44 106 -70 122Q-240 132 -560 126z',
    shade('#c9b49a', 0.2),
  ) +
  line('M-300 150l40 30l-12 44M-120 150l-30 26', '#7c6a5c', 6, 'opacity=".5"') +
  line('M-560 262Q-260 274 -130 248Q-60 232 -46 190', '#e6fbff', 7, 'opacity=".8"');

/**
 * Joints sit in the middle of each full 62 units. Counting i from 0, a height of 280 gives
 * floor(280 / 62) = 4 joints, at 31, 93, 155 and 217; a height of 140 gives two, at 31 and 93.
 */
const bamboo = (height: number, from = 0): string =>
  box(5, 0, 12, height, lit('#7fae3c'), 6) +
  times(Math.floor(height / 62), (i) => box(3, (from + i + 0.5) * 62, 16, 6, '#4f7f2a', 3));

/**
 * The scene asks for these by name, so a key changes together with the string there;
 * backdrop('river-bend') goes with 'backdrop-river-bend'. The stump is half as long as the rod and
 * equally wide, so it can take the rod's place when that breaks.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-river-bend': place(
    sky('#7fc8d8 #d6ecc4 #ffe9b0', 60),
    sun(250, -250, '#ffcf5c', 44) + cloud(-180, -400, 0.9) + cloud(170, -430, 0.7),
    hills(-10, 110, '#a9d2b0 #8fc49a', '', 4),
    willow(-500, 40, 400, '#8fbf4c', 3) + willow(400, 30, 420, '#7fb545', 6),
    box(-500, 20, 1000, 30, '#9fce62 #7fb84c'),
    water(44, 900, '#a4e0dc #4fa9bc #2f7f9c', '#f0fffa', 4),
    leaf(310, 120, 0.9) +
      leaf(210, 150, 1.1) +
      leaf(330, 190, 1.2) +
      standing('lotus', 316, 186, 70),
    rock,
  ),
  'taigong-rod': drawing(22, 280, bamboo(280)),
  'taigong-rod-stump': drawing(22, 140, bamboo(140)),
  'taigong-line': drawing(
    30,
    190,
    line('M15 0V150', '#a9b8c6', 4) +
      disc(15, 110, 10, '#e4483c') +
      line('M15 146V184', '#5a6470', 7) +
      line('M14 148V176', '#dfe6ec', 2),
  ),
};
