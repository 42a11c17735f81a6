// A lane at night: a wall to walk on, a dark gate in it, and the jet of a water pistol.
import { tiledRoof } from '../../../../art/pictures/places/buildings';
import { slabs } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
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
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The walls reach 50 below `foot`, so with a foot at -70 they end at -20, behind the street wall
 * that starts at -84, and no gap shows.
 */
const house = (x: number, foot: number, width: number): string =>
  at(
    x,
    foot,
    box(-width * 0.42, -150, width * 0.84, 200, '#2c2350') +
      times(3, (i) => box(-width * 0.28 + i * width * 0.21, -116, 40, 52, '#ffc96a', 4)) +
      tiledRoof(0, -250, width, 110, '#4a3a7a'),
  );

/**
 * y grows downwards here and upwards on the stage, so -84 is the same height as `wallTop` = 84 in
 * level50.ts. Change both together, or the thieves float or sink.
 */
const [top, ground] = [-84, 175];
const brick = '#6f5a8c';
/**
 * Odd rows shift by 50, half the step of 100, as bricks do. The fifth row ends at -84 + 34 + 4 *
 * 46 + 38 = 172, just above the ground at 175. The cap comes last and covers the tops of the
 * discs.
 */
const wall =
  box(-500, top, 1000, ground - top, lit(brick)) +
  times(5, (row) =>
    times(11, (i) =>
      box(-520 + i * 100 + (row % 2) * 50, top + 34 + row * 46, 92, 38, shade(brick, 0.1), 4),
    ),
  ) +
  times(21, (i) => disc(-500 + i * 50, top + 16, 24, lit('#3f4f86'))) +
  box(-500, top - 8, 1000, 22, lit('#566aa8'), 8);

/**
 * Frame and opening start at different heights, but each height is reckoned from `ground`, so both
 * end there.
 */
const gate =
  box(-150, top - 14, 300, ground - top + 14, '#4a2f3a', 10) +
  box(-128, top + 10, 256, ground - top - 10, '#150f2e #2a1f4c', 6) +
  box(-170, top - 22, 340, 30, lit('#8a4a44'), 8);

/**
 * The glow comes first, so it lies behind cord and lantern.
 */
const lantern = (x: number): string =>
  glow(x, 20, 170, '#ffb04a', 0.55) +
  line(`M${x} -60V-20`, '#2a1f3a', 5) +
  standing('red-paper-lantern', x, 60, 80);

/**
 * The scene asks for these by name, the first without its `backdrop-`. The jet is drawn from left
 * to right; the scene flips it for a shot to the left.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-thief-lane': place(
    sky('#1a1450 #3f2a7c #8a4f9c', 0),
    stars(21, -60, '#fff', 110) + moon(-10, -300, 60, '#ffe9b0'),
    house(-300, -70, 420) + house(320, -70, 380),
    wall + gate,
    lantern(-215) + lantern(215),
    slabs(ground, '#6a5f9c #474282 #2f2c62', '#2a2558', '#9a92cc'),
    glow(0, 330, 420, '#ffc06a', 0.28),
  ),
  'water-jet': drawing(
    190,
    60,
    shape('M0 24Q100 8 190 22Q196 34 188 44Q100 30 0 36z', '#bff0ff #5fc4f2') +
      line('M14 29Q90 18 176 30', '#ffffff', 5) +
      oval(120, 52, 8, 6, '#7fd4f6') +
      oval(66, 8, 7, 6, '#7fd4f6'),
  ),
};
