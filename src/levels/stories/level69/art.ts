// A little shop full of boxes that nobody has looked into. 盒 is one too: 合 is its lid.
import { strokesOf } from '../../../../art/pictures/glyphs';
import { place } from '../../../../art/pictures/places/place';
import { floorTiles, wall } from '../../../../art/pictures/places/room';
import { type Drawing, drawing, placed, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  lit,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * `shelf` picks by `chance() * 6`, so that 6 has to follow when a colour is added or taken away.
 */
const sweets = ['#ff8fab', '#5cc2b8', '#ffc857', '#8f9bea', '#f58f5c', '#7fc97a'];

/** A wrapped box that stands on a point. */
const parcel = (x: number, y: number, width: number, high: number, colour: string): string =>
  box(x, y - high, width, high, lit(colour, 0.7), 6) +
  box(x - 5, y - high - 6, width + 10, high * 0.3, lit(shade(colour, 0.14), 0.7), 6) +
  box(x + width / 2 - 6, y - high - 6, 12, high + 6, '#fff6e8', 0, 'opacity=".85"') +
  disc(x + width / 2 - 11, y - high - 13, 9, '#fff6e8') +
  disc(x + width / 2 + 11, y - high - 13, 9, '#fff6e8');

/**
 * Shared by the three shelves and asked three times for each parcel: width, height, colour.
 * Another order of asking gives another backdrop.
 */
const chance = dice(11);
const shelf = (y: number): string => {
  let row = '';
  // The head has no step, since each parcel moves x on by its own width.
  for (let x = -480; x < 430; ) {
    // Widths run from 62 to 102 and heights from 62 to 96.
    const [width, high] = [62 + chance() * 40, 62 + chance() * 34];
    row += parcel(
      Math.round(x),
      y,
      Math.round(width),
      Math.round(high),
      sweets[Math.floor(chance() * 6)],
    );
    // Lids stand out by 5 on both sides, so a gap of 18 leaves about 8 between neighbours.
    x += width + 18;
  }
  // y is the foot of the parcels and the top of the board. Below it lie 20 of board and 12 of
  // shadow.
  return (
    row +
    box(-500, y, 1000, 20, '#fffaf0 #f0d8c4', 4) +
    box(-500, y + 20, 1000, 12, '#c98f9a', 0, 'opacity=".35"')
  );
};

/**
 * The shelves are 150 apart, which just suffices: a parcel of 96 with its bow reaches 118 up, and
 * the board above hangs down 32.
 */
const backdrop = place(
  wall('#ffe6ea #ffd2da #ffc4cc', 'plain', '', 150),
  shelf(-300) + shelf(-150) + shelf(0),
  times(11, (i) => {
    const x = -450 + i * 90;
    // The sine of 1.6, 3.2, 4.8 swings between nearly 1 and nearly 0 in size, so every other lamp
    // hangs about 16 lower.
    const y = -420 + Math.abs(Math.sin(i * 1.6)) * 16;
    return glow(x, y, 70, '#fff2b0', 0.7) + disc(x, y, 10, '#fff6c8');
  }),
  line('M-500-430Q-250-400 0-430T500-430', '#b86a7a', 3),
  box(-500, 138, 1000, 16, '#fffaf0'),
  floorTiles(150, '#fff3e6 #f6d9cf', '#f2b8bd'),
);

const bench = drawing(
  560,
  150,
  box(14, 40, 532, 104, '#c96f86 #a9546e', 14) +
    times(9, (i) => disc(46 + i * 58.5, 96, 13, '#ffd9e0', 'opacity=".5"')) +
    box(0, 0, 560, 54, '#fffaf2 #f3d9cc', 20) +
    box(10, 6, 540, 10, '#ffffff', 5),
);

/**
 * The strokes have y growing upward, so the scale turns them over while making them a quarter of
 * the size. The point (512, 388) lands on the origin, and (512, 788) at (0, -100), above it. `to`
 * is not included: 0 to 6 is the 合 of the lid, 6 to 11 the 皿 of the base.
 */
const ink = (from: number, to: number, colour: string): string =>
  `<g transform="scale(.25 -.25) translate(-512 -388)" fill="${colour}" stroke="${colour}" stroke-width="22" stroke-linejoin="round">${strokesOf(
    '盒',
  )
    .strokes.slice(from, to)
    .map((d) => `<path d="${d}"/>`)
    .join('')}</g>`;

const lid = (colour: string): Drawing =>
  placed(
    280,
    190,
    shape('M-116 28V-60Q-112-118 0-126 112-118 116-60V28z', lit(colour, 0.8)) +
      box(-128, 6, 256, 30, lit(shade(colour, -0.1)), 12) +
      shape('M-92-64Q-84-98-30-108-74-88-78-56z', '#ffffff', 'opacity=".45"') +
      ink(0, 6, '#fffaf0'),
    -140,
    -140,
  );
/**
 * It starts at 24 and the rim of the lid ends at 36, so the closed box shows no gap.
 */
const base = (colour: string): Drawing =>
  placed(
    280,
    110,
    box(-114, 24, 228, 92, lit(shade(colour, 0.18), 0.8), 14) + ink(6, 11, shade(colour, -0.42)),
    -140,
    14,
  );

const tag = drawing(
  190,
  64,
  shape('M24 4H176Q186 4 186 14V50Q186 60 176 60H24L4 32z', '#fff3a8 #ffd84f') +
    line('M24 4H176Q186 4 186 14V50Q186 60 176 60H24L4 32z', '#c9811c', 3) +
    disc(26, 32, 6, '#c9811c'),
);

const cream = drawing(
  120,
  110,
  [
    [34, 40, 30],
    [66, 30, 28],
    [88, 54, 27],
    [60, 66, 36],
    [34, 74, 24],
  ]
    .map(([x, y, r]) => disc(x, y, r, '#fffdf4 #f6e3c4'))
    .join('') + at(62, 34, disc(0, 0, 11, '#e8404a') + line('M2-10Q8-22 16-24', '#4a7a3a', 4)),
);

/**
 * The numbers begin at 1 to match the boxes: the second colour becomes 'blind-lid-2' and
 * 'blind-base-2', for he_2.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-box-shop': backdrop,
  'shop-bench': bench,
  ...Object.fromEntries(
    ['#ef6a8c', '#3fb0a6', '#f0a030'].flatMap((colour, i) => [
      [`blind-lid-${i + 1}`, lid(colour)],
      [`blind-base-${i + 1}`, base(colour)],
    ]),
  ),
  'sweet-tag': tag,
  'cream-splash': cream,
};
