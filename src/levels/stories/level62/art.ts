// The square of a village on an autumn afternoon: white walls, a large old tree, corn that dries.
import { lattice, tiledRoof } from '../../../../art/pictures/places/buildings';
import { hills, slabs } from '../../../../art/pictures/places/land';
import { crown, falling } from '../../../../art/pictures/places/nature';
import { place, put } from '../../../../art/pictures/places/place';
import { cloud, sky } from '../../../../art/pictures/places/sky';
import { type Drawing, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  times,
} from '../../../../art/pictures/things/shapes';

const tiles = '#56606c';

/**
 * Here foot is the ground line and the house rises from it into negative y, as SVG counts
 * downward. The walls go from -300 to 0 and the darker base covers their lowest 60. Two lattice
 * wings of 40 leave a gap of 4 in the middle of the 96 wide door. The roof is 70 wider than the
 * walls, so 370 for a house of 300.
 */
const house = (x: number, foot: number, width: number, walls: string): string =>
  at(
    x,
    foot,
    box(-width / 2, -300, width, 300, lit(walls, 0.5)) +
      box(-width / 2, -60, width, 60, shade(walls, -0.22)) +
      box(-48, -214, 96, 214, '#7a3f28') +
      lattice(-42, -206, 40, 206, '#ffe9b8', '#9a5232') +
      lattice(2, -206, 40, 206, '#ffe9b8', '#9a5232') +
      tiledRoof(0, -400, width + 70, 116, tiles),
  );

/** A flat basket on three legs with something red or yellow in the sun. */
const drying = (x: number, y: number, colour: string): string =>
  at(
    x,
    y,
    line('M-54 0L-40-54M54 0L40-54M0 6V-50', '#9a6a3c', 9) +
      oval(0, -58, 84, 24, '#a9743f') +
      oval(0, -62, 78, 20, '#e2b878') +
      times(17, (i) =>
        disc(-60 + i * 7.6, -64 + ((i * 5) % 4) * 4 - 5, 8, shade(colour, (i % 3) * 0.14)),
      ),
  );

/**
 * The pieces are painted in the order given, so what is far away comes first and the falling
 * leaves last. The left house ends at x -220 and the right one begins at 230, which puts the corn
 * strings at -246 and 256 on their walls. They must stay after the houses or the walls would cover
 * them. The scene asks for 'village-square' and the key here carries the prefix 'backdrop-'.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-village-square': place(
    sky('#f2b36a #ffd79a #fff0c8', 60),
    glow(250, -300, 460, '#fff4c0', 0.8),
    cloud(-250, -400, 0.9, '#fff6e2', '#ffd9a4'),
    hills(40, 130, '#e0b070 #c98f52', '#ffe2ac', 4, 3),
    hills(56, 50, '#c9a04a #a97f36', '#f4d98a', 7, 2),
    crown(-330, 60, 560, '#f09a2e', '#7c5236', 5) + crown(400, 60, 480, '#e8762a', '#7c5236', 3),
    house(-370, 110, 300, '#f6ead2') + house(375, 110, 290, '#efe0c6'),
    put('corn-string', -246, 8, 0.9) + put('corn-string', 256, 8, 0.9),
    slabs(110, '#e6c491 #cfa169 #a97a48', '#8f6238', '#f7e2b8'),
    drying(-315, 215, '#d8341f') + drying(325, 215, '#f2b52e'),
    falling(['#f5a53a', '#e8762a', '#f7d25a'], 22, 4),
  ),
};
