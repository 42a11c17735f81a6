/*
 * Draws the backdrop of the kitchen scene as one picture, a wall with a window behind a table. The
 * cloth gets its chequers from two sets of half-transparent stripes, upright and level, which look
 * darker where they cross. Upright stripes are 46 wide at a distance of 92, so the gaps are as
 * wide as the stripes.
 */
import { hills } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { curtains, wall, window } from '../../../../art/pictures/places/room';
import { cloud, sky } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import { box, oval, times } from '../../../../art/pictures/things/shapes';

/** A table with a chequered cloth. */
const kitchenTable = (): Drawing =>
  place(
    wall('#f3c995 #f9e2bd', 'dots', '#ffffff4d', 330),
    window(
      -230,
      -190,
      240,
      260,
      sky('#8fd0f0 #e6f6f4', 200) + cloud(20, -40, 0.6) + hills(110, 40, '#9fd070', '', 3),
      '#fff6e4',
    ),
    curtains(-230, -360, 240, 330, '#e2695c'),
    box(-500, 262, 1000, 640, '#fff8ec #f3e2c8'),
    times(11, (i) => box(-500 + i * 92, 262, 46, 640, '#e0574c', 0, 'opacity=".42"')),
    times(8, (i) => box(-500, 276 + i * 84, 1000, 42, '#e0574c', 0, 'opacity=".42"')),
    box(-500, 254, 1000, 14, '#b8463d'),
    oval(70, 486, 300, 30, '#5a2418', 'opacity=".28"'),
  );

/**
 * The scene names it without the first word, as backdrop('kitchen-table').
 */
export const drawings: Record<string, Drawing> = { 'backdrop-kitchen-table': kitchenTable() };
