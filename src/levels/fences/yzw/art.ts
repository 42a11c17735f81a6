/*
 * Draws the pictures of the island board: the shared ones in its own palette, a ewe with a glowing
 * phone, and the arrow that shows where she is heading.
 */
import { animals } from '../../../../art/pictures/animals';
import { type Drawing, drawing, inside } from '../../../../art/pictures/svg';
import { at, box, glow, line, shape } from '../../../../art/pictures/things/shapes';
import { PowerType } from '../BaseUnit';
import { plants, tree } from '../drawings';
import { drawingsOf } from '../field';
import type { Look } from '../land';
import { board } from './board';

const phone = at(
  112,
  72,
  glow(0, 0, 24, '#8fe6ff', 0.7) +
    box(-9, -15, 18, 31, '#2b2f3a', 4) +
    box(-7, -12, 14, 24, '#c8f3ff #6fc8f2', 2) +
    line('M-4-6H4M-4 0H4M-4 6H1', '#ffffff', 2.5),
  1,
  -14,
);

/**
 * The phone follows the ewe in the markup, so SVG paints it over her.
 */
const sheep = drawing(132, 128, inside(animals.ewe()) + phone);

const look: Look = {
  ground: ['#b7dd8a', '#b1d883'],
  lies: plants('#94c267', '#ffffff', '#ffd23f'),
  around: ['#4f9a8a', '#58ab8a', '#79c39a'],
  grows: tree,
  water: '#63bfe0',
  bank: '#efdba6',
};

/**
 * The ewe has two keys: her kind on the board, and the name that the scene gives to its figure.
 * The arrow has its tip at x 38 and so points right until it is turned.
 */
export const drawings: Record<string, Drawing> = {
  ...drawingsOf('lake-island', board, look, { [PowerType.YANG]: sheep }),
  'phone-sheep': sheep,
  'ahead-arrow': drawing(
    44,
    44,
    shape(
      'M6 8L38 22 6 36 14 22z',
      '#ffffff',
      'stroke="#e8642a" stroke-width="5" stroke-linejoin="round"',
    ),
  ),
};
