// What a red pen leaves on paper.
import { type Drawing, drawing } from '../../../art/pictures/svg';
import { at, box, disc, line, shape } from '../../../art/pictures/things/shapes';

const red = '#e0322c';

/**
 * Shapes are drawn in the order they are joined: the knob and the pale strip come later and lie on
 * top of the metal.
 */
const clip = () =>
  drawing(
    220,
    74,
    box(20, 26, 180, 44, '#c9d2da #8d98a5', 12) +
      box(60, 4, 100, 40, '#dfe6ec #a3aeb9', 16) +
      disc(110, 22, 9, '#5b6672') +
      box(26, 30, 168, 6, '#ffffff', 3, 'opacity=".6"'),
  );

/** A round stamp, a little uneven as all of them are. */
const stamp = (colour: string, inner: string) =>
  drawing(
    110,
    110,
    at(
      55,
      55,
      disc(0, 0, 48, '#fffaf0', 'opacity=".86"') +
        disc(0, 0, 47, 'none', `stroke="${colour}" stroke-width="7"`) +
        disc(0, 0, 37, 'none', `stroke="${colour}" stroke-width="3"`) +
        inner,
      1,
      -8,
    ),
  );

/**
 * Mirrored about x 0, because `stamp` moves the origin to its middle.
 */
const eyes = (colour: string) => disc(-13, -9, 5, colour) + disc(13, -9, 5, colour);

/**
 * The keys are the names by which scenes ask for a picture. In SVG y grows downwards: the mouth of
 * the good stamp bends from 8 towards 28 and smiles, that of the bad one from 20 towards 4 and
 * frowns.
 */
export const marks: Record<string, Drawing> = {
  'pen-tick': drawing(110, 100, line('M12 54Q28 66 40 88Q58 40 100 10', red, 11)),
  'pen-cross': drawing(100, 100, line('M16 18Q50 48 84 84M82 14Q54 44 16 86', red, 11)),
  'stamp-good': stamp('#2f9a55', eyes('#2f9a55') + line('M-19 8Q0 28 19 8', '#2f9a55', 6)),
  'stamp-bad': stamp('#7a5fc0', eyes('#7a5fc0') + line('M-17 20Q0 4 17 20', '#7a5fc0', 6)),
  'paper-clip': clip(),
  'pen-rings': drawing(
    260,
    60,
    line('M10 26Q120 12 250 20M20 44Q130 30 240 40', red, 7) + shape('M0 0z', red),
  ),
};
