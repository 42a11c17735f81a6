// The sheet to write on, and what the answers stand on.
import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';
import { knob, plank } from '../../../art/pictures/things/parts';
import { box, faint, line, lit } from '../../../art/pictures/things/shapes';

const red = '#d9694a';
const dashes = 'stroke-dasharray="13 12"';

/** A square for one character, with a cross and its diagonals. */
const sheet = (): Drawing =>
  drawing(
    520,
    520,
    box(10, 14, 504, 504, '#3a1c08', 10, 'opacity=".2"') +
      box(4, 4, 512, 506, '#fffdf3 #f7ead0', 8) +
      faint(
        0.45,
        line('M260 30V484M30 257H490', red, 4, dashes) +
          line('M34 34L486 480M486 34L34 480', red, 2.5, dashes),
      ) +
      box(26, 26, 468, 462, 'none', 4, `stroke="${red}" stroke-width="5" opacity=".75"`),
  );

/** A drawer of a medicine cabinet, with a paper label. */
const drawer = (): Drawing =>
  drawing(
    340,
    164,
    box(4, 8, 334, 154, '#3a1c08', 16, 'opacity=".25"') +
      plank(2, 2, 336, 154, '#b9753f', 14) +
      box(16, 15, 308, 122, 'none', 9, 'stroke="#7d4524" stroke-width="4" opacity=".55"') +
      box(106, 18, 128, 116, lit('#fff6dc', 0.25), 8, 'stroke="#d9a860" stroke-width="4"') +
      knob(54, 76, 15) +
      knob(286, 76, 15),
  );

export const drawings: Record<string, Drawing> = {};
const draw = { 'writing-sheet': sheet, 'medicine-drawer': drawer };
for (const [name, get] of Object.entries(draw)) {
  Object.defineProperty(drawings, name, { get, enumerable: true });
}
