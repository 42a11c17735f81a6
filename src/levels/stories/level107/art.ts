// A nursery in the morning, an album of life, and the cracks in 财.
import { place } from '../../../../art/pictures/places/place';
import { curtains, floorBoards, sunbeam, wall, window } from '../../../../art/pictures/places/room';
import { cloud, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  box,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
} from '../../../../art/pictures/things/shapes';

/**
 * The sky box runs from -130 to 130 and from -140 to 140, so the origin is its centre and the sun
 * and cloud are placed from there.
 */
const garden =
  box(-130, -140, 260, 280, '#8fd6f4 #e6f7e4') + sun(50, -60, '#ffdc5a', 26) + cloud(-40, 20, 0.8);

/**
 * The string ends at -560 + length and the toy is placed size + 4 below that: length 90 and size
 * 64 give -470 and -402.
 */
const toy = (x: number, length: number, name: string, size: number) =>
  line(`M${x} -560V${-560 + length}`, '#e8a8a0', 4) + standing(name, x, -556 + length + size, size);

/**
 * The bar at y -560 is where the strings in `toy` begin, so both must move together. In SVG later
 * shapes cover earlier ones, so the ovals on the floor go from the largest to the smallest.
 */
const nursery = place(
  wall('#ffdcd0 #fff1dc', 'dots', '#ffffff', 330, '#fff6ea'),
  window(-250, -250, 220, 250, garden, '#ffffff'),
  curtains(-250, -420, 230, 360, '#ffb6a8'),
  line('M100 -560H330', '#c98a5a', 12) + line('M215 -900V-560', '#e8a8a0', 5),
  toy(116, 90, 'glowing-star', 64) +
    toy(186, 150, 'crescent-moon', 62) +
    toy(254, 110, 'rainbow', 66) +
    toy(316, 170, 'red-heart', 54),
  glow(0, -260, 330, '#fffbe6', 0.9),
  floorBoards(330, '#f4cf9e #dba566', '#b8834c'),
  sunbeam(-300, 332, 240, 520, '#fff8d8', 0.5, 240),
  oval(0, 560, 460, 120, '#f7a8a0') +
    oval(0, 560, 420, 104, '#ffd9cc') +
    oval(0, 560, 360, 84, '#f7b8ac'),
);

/**
 * The thin dark stroke lies on a wider brown one, which leaves a rim on both sides. Paths are
 * drawn around 0,0, the middle of the 256 square.
 */
const crack = (path: string) =>
  drawing(256, 256, line(path, '#7a3f0c', 9) + line(path, '#3f1c04', 4), -128, -128);

/**
 * Only one side is drawn; `dressed` in scene.ts asks for the other with the prefix `flip:`.
 */
const wing = drawing(
  130,
  110,
  shape(
    'M124 70Q90 4 20 8 6 8 8 20 14 34 30 36 18 44 28 56 38 66 52 62 46 76 60 82 90 92 124 70z',
    '#ffffff #d6e8fb',
  ) + line('M30 36Q60 34 84 46M52 62Q70 58 92 60', '#b4cfea', 5),
);

/**
 * Each crack path repeats the one before it and goes on from there, so changing the picture looks
 * like one crack growing.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-nursery': nursery,
  'gift-gold': drawing(
    120,
    120,
    box(4, 8, 112, 110, '#a8640c', 24) +
      box(4, 4, 112, 108, lit('#f0a020'), 24) +
      box(14, 12, 92, 14, '#fff0b0', 7, 'opacity=".8"'),
  ),
  'gift-crack-1': crack('M18 -104L-6 -60 20 -30'),
  'gift-crack-2': crack('M18 -104L-6 -60 20 -30 -16 8 14 40M20 -30L64 -16'),
  'gift-crack-3': crack(
    'M18 -104L-6 -60 20 -30 -16 8 14 40 -8 104M20 -30L64 -16 104 -40M-16 8L-60 20 -104 6',
  ),
  halo: drawing(
    120,
    44,
    oval(60, 24, 50, 14, 'none', 'stroke="#e0a01c" stroke-width="12"') +
      oval(60, 21, 50, 14, 'none', 'stroke="#ffe27a" stroke-width="9"'),
  ),
  'baby-wing': wing,
};
