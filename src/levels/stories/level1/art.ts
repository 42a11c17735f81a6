// A park at noon, and its smallest building.
import { hills, path } from '../../../../art/pictures/places/land';
import { crown } from '../../../../art/pictures/places/nature';
import { place, put } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import { box, disc, line, lit, oval, shape, times } from '../../../../art/pictures/things/shapes';

/**
 * A later argument lies in front of an earlier one here, so the bushes come last, on the near
 * ground.
 */
const backdrop = place(
  sky('#3fb0ee #a8e2f8 #e8faf0', 60),
  sun(250, -400) + cloud(-210, -390, 1.1) + cloud(90, -300, 0.6),
  crown(-400, 130, 460, '#4fae5a', '#7a5240', 2) + crown(410, 130, 440, '#6cc05a', '#7a5240', 6),
  hills(110, 30, '#9ad86a #6cb84e #4f9a44', '#d4f5a0', 3, 2),
  path(0, 150, '#f4e2b8 #e4c890', '#d4b478', 260),
  put('bush', -330, 190, 0.9) + put('bush', 340, 190, 0.8),
);

/**
 * Later parts cover earlier ones, so the order counts. The eight wall lines run from y = 170 to
 * 170 + 7 * 54 = 548, and the panel from 520 down hides the last. The roof lines fan out, 44 apart
 * at the top and 54 at the bottom: the first runs from x = 92 to 40, the last from 532 to 580. The
 * eaves cover their lower ends.
 */
const hut = drawing(
  620,
  620,
  oval(310, 600, 300, 18, '#3a6a3a', 'opacity=".35"') +
    box(40, 110, 540, 486, lit('#f2f7ee', 0.4), 10) +
    times(8, (i) => box(40, 170 + i * 54, 540, 3, '#d4e2d0')) +
    box(40, 520, 540, 78, lit('#7fb8a8', 0.6), 6) +
    shape('M-4 126L70 14H550L624 126z', '#e8704a #c04a34') +
    times(11, (i) => line(`M${92 + i * 44} 18L${40 + i * 54} 122`, '#a83a2a', 4)) +
    box(-4, 116, 628, 20, '#ffb08a', 8),
);

/**
 * Upright lines at 55, 110 and 165 make four equal columns in the width of 220.
 */
const tiles = drawing(
  220,
  400,
  box(0, 0, 220, 400, '#ffe9a8 #fff6d8', 6) +
    times(7, (i) => line(`M0 ${i * 57 + 30}H220`, '#ecd28a', 3)) +
    times(3, (i) => line(`M${i * 55 + 55} 0V400`, '#ecd28a', 3)),
);

/**
 * The post begins at y = 120, behind the board that ends at 142, so it has to be drawn first.
 */
const sign = drawing(
  190,
  330,
  box(88, 120, 14, 206, lit('#8a5a3c'), 4) +
    plank(4, 4, 182, 138, '#3f8fd0', 14) +
    written('请勿', 95, 44, 56, '#ffffff') +
    written('喧哗', 95, 102, 56, '#ffe08a') +
    disc(18, 18, 4, '#d9f0ff') +
    disc(172, 18, 4, '#d9f0ff'),
);

/**
 * The scene asks for these by key, the backdrop as 'noon-park' without its prefix.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-noon-park': backdrop,
  'park-hut': hut,
  'hut-tiles': tiles,
  'quiet-sign': sign,
};
