// Paper, ink and what is written with them.
import { drawing } from '../svg';
import { plank, written } from './parts';
import { at, box, disc, faint, line, lit, shape, type Table, thing } from './shapes';

/**
 * The guide lines and the frame of the writing sheet share this red; their different strength
 * comes from opacity and width alone.
 */
const red = '#d9694a';
/**
 * This is a ready SVG attribute handed to line() as it is. The cross and the diagonals use it,
 * while the frame of the sheet stays solid.
 */
const dashes = 'stroke-dasharray="13 12"';

/**
 * The writing sheet is made with drawing() and counts from its upper left corner, while the other
 * entries use thing() with x = 0 in the middle and negative y upwards, so pieces cannot be moved
 * between them unchanged. The cross of the sheet meets at 260, 257, which is the middle of the
 * frame: 26 + 468 / 2 and 26 + 462 / 2.
 */
export const writing: Table = {
  // A square for one character, with a cross and its diagonals.
  'writing-sheet': () =>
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
    ),
  'hanging-scroll': () =>
    thing(
      140,
      310,
      line('M-40-286L0-304 40-286', '#8a5a3c', 4),
      box(-54, -286, 108, 270, lit('#9fb8a0')) + box(-42, -258, 84, 214, '#fffaf0 #f1e2c4'),
      shape('M-42-120Q-20-170 0-140T42-160V-96H-42z', '#8fa9a0', 'opacity=".7"') +
        shape('M-42-100Q0-130 42-104V-70H-42z', '#5f7f7a', 'opacity=".6"'),
      written('山水', 20, -222, 30, '#3b2a24', 'down') + disc(-18, -220, 11, '#e4574c'),
      plank(-64, -292, 128, 13, '#7d4a2f', 6) + plank(-64, -22, 128, 16, '#7d4a2f', 7),
    ),
  // The slab is 128 wide at the back and 164 at the front, which makes it look seen from above,
  // and it overlaps the front face by 1 unit to hide the seam. The ink stick and its character are
  // joined into one string first, so that they are placed together.
  inkstone: () =>
    thing(
      170,
      110,
      shape('M-82-18H82V-8Q82-3 76-3H-76Q-82-3-82-8z', '#55616d'),
      shape('M-64-62H64L82-17H-82z', lit('#93a1ad')),
      shape('M-50-55H20L26-25H-62z', '#1d1a26 #3a3448') +
        shape('M-40-50H-8L-14-42H-44z', '#fff', 'opacity=".3"'),
      at(
        52,
        -34,
        box(-15, -66, 30, 70, lit('#2b2730'), 4) + written('墨', 0, -36, 24, '#ffcf5c'),
        1,
        8,
      ),
    ),
  'writing-brush': () =>
    thing(
      50,
      190,
      line('M0-182q-8 3 0 8', '#d9473f', 4) +
        box(-7, -172, 14, 112, lit('#c98a4b'), 4) +
        box(-8, -72, 16, 14, lit('#4a3a36'), 3),
      shape('M-9-58Q-16-30 0-4 16-30 9-58z', '#f4ead8 #3b2a24'),
    ),
};
