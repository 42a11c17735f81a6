/*
 * Draws the one picture of this level as SVG, once, when the module loads. The dashed lines cross
 * at 280, 277, the middle of a box at 4, 4 that measures 552 by 546.
 */
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, faint, line } from '../../../../art/pictures/things/shapes';

/** A pane under water, divided in four. */
const pane = (): Drawing =>
  drawing(
    560,
    560,
    box(6, 10, 550, 548, '#062a44', 26, 'opacity=".3"') +
      box(4, 4, 552, 546, '#1d6f9c #0c3f68', 24, 'opacity=".92"') +
      faint(0.5, line('M280 34V520M34 277H526', '#bfefff', 4, 'stroke-dasharray="13 12"')) +
      box(26, 26, 508, 502, 'none', 14, 'stroke="#bfefff" stroke-width="5" opacity=".8"'),
  );

export const drawings: Record<string, Drawing> = { 'glass-pane': pane() };
