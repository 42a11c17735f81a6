// Machines of the kitchen, and what waits to be washed.
import { shade } from '../svg';
import { knob, plank, shadow } from './parts';
import {
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * The pale strip is painted second and is 5 of the 9 units wide, so the grey left showing on the
 * right reads as the handle's shaded side.
 */
const grip = (x: number, y: number, height: number): string =>
  box(x, y, 9, height, '#8f99a5', 4) + box(x, y, 5, height, '#dfe5ea', 3);

/**
 * Both the closed and the open fridge start from this, so their outlines match. The feet run from
 * -16 to -6 and are painted before the slab, which ends at -12 and hides their upper 4 units.
 */
const fridgeBody = (colour: string): string =>
  shadow(180) +
  box(-70, -16, 24, 10, '#6b7480', 3) +
  box(46, -16, 24, 10, '#6b7480', 3) +
  plank(-86, -352, 172, 340, colour, 18);

/**
 * The dark seam at -236 divides one slab into two doors, and the grips sit clear of it: -304 to
 * -254 above, -212 to -132 below. Move the seam and both grips have to follow.
 */
const fridge = (colour: string) =>
  thing(
    190,
    360,
    fridgeBody(colour),
    box(-84, -236, 168, 5, shade(colour, -0.35)),
    grip(-70, -304, 50) + grip(-70, -212, 80),
    box(26, -326, 40, 12, shade(colour, -0.25), 6),
    standing('red-apple', 34, -150, 30) + standing('star', -8, -180, 26),
  );

/**
 * The upper door stays shut and keeps its grip, while the lower one swings left to x -170, hence a
 * width of 360 instead of 190. Food is placed by the shelf tops: the two shelves come out at -162
 * and -98, and the lowest row stands at -26, just above the cavity's end at -24. The door leaf is
 * painted late so that it covers the body's left edge, and its own shelf comes after the pale
 * lining.
 */
const fridgeOpen = (colour: string) =>
  thing(
    360,
    360,
    fridgeBody(colour),
    box(-84, -236, 168, 5, shade(colour, -0.35)) + grip(-70, -304, 50),
    box(-74, -226, 148, 202, '#dff3fb #b5dcec', 8),
    glow(0, -200, 90, '#ffffff', 0.9),
    times(
      2,
      (i) =>
        box(-74, -162 + i * 64, 148, 6, '#ffffff') + box(-74, -156 + i * 64, 148, 3, '#8fbfd4'),
    ),
    standing('glass-of-milk', -44, -162, 50) +
      standing('cheese-wedge', 6, -162, 44) +
      standing('tangerine', 50, -162, 38),
    standing('watermelon', -34, -98, 54) +
      standing('egg', 20, -98, 32) +
      standing('egg', 46, -98, 32),
    standing('leafy-green', -36, -26, 56) + standing('carrot', 30, -26, 50),
    shape('M-86-232L-170-214V-6L-86-20z', lit(shade(colour, -0.06))),
    shape('M-92-220L-160-204V-22L-92-32z', '#e9f6fb #c4dfeb'),
    box(-158, -120, 62, 7, '#ffffff') +
      standing('beverage-box', -140, -118, 36) +
      standing('lemon', -112, -118, 30),
  );

/**
 * Entries are functions, so a drawing is built when its entry is called. Inside one, later markup
 * paints over earlier. The stacked dishes rely on that: from i = 0 to 3 the plates rise from y -16
 * to -55, narrow from 70 to 61, and swing between x -4 and 4.
 */
export const kitchen: Table = {
  // Uses the same colour as the open fridge below, so that swapping one for the other looks like a
  // door opening; change both together.
  fridge: () => fridge('#a9d8dd'),
  'fridge-open': () => fridgeOpen('#a9d8dd'),
  'fridge-red': () => fridge('#e2685c'),
  'rice-cooker': () =>
    thing(
      160,
      140,
      shadow(140),
      shape('M-66-76H66L58-20Q56-8 44-8H-44Q-56-8-58-20z', lit('#f2a0a0')),
      shape('M-70-74Q-66-124 0-124T70-74z', lit('#fff4ee')),
      box(-74, -80, 148, 12, lit('#d9757a'), 6),
      knob(0, -126, 8, '#d9757a'),
      box(-24, -54, 48, 30, '#fff4ee', 8) +
        disc(-8, -39, 6, '#5fd07a') +
        disc(10, -39, 6, '#e4574c'),
    ),
  'dirty-dishes': () =>
    thing(
      190,
      140,
      times(
        4,
        (i) =>
          oval(
            (i % 2) * 8 - 4,
            -16 - i * 13,
            70 - i * 3,
            13,
            shade(i % 2 ? '#8fc4dc' : '#f2f5f7', -0.12),
          ) + oval((i % 2) * 8 - 4, -20 - i * 13, 70 - i * 3, 13, i % 2 ? '#b5dcec' : '#fff'),
      ),
      shape('M-52-104H52Q48-66 18-62H-18Q-48-66-52-104z', lit('#e67a8b')) +
        oval(0, -104, 52, 10, '#f7b8c4') +
        oval(0, -103, 42, 7, '#8a4a3a'),
      line('M14-106L44-132M22-104L54-128', '#c98a4b', 5),
      standing('fly', 60, -92, 34),
    ),
};
