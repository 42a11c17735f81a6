// A family under a peach tree, torn into nine.
import { standing } from '../../../../art/pictures/people/standing';
import { type Drawing, drawing, inside } from '../../../../art/pictures/svg';
import { bloom } from '../../../../art/pictures/things/parts';
import {
  box,
  disc,
  standing as icon,
  line,
  lit,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { pieces, side } from './pieces';

/**
 * The photo is a square of 3 × 132 = 396 units, so it cuts into nine whole tiles. Coordinates in
 * the drawing below run from 0 to 396.
 */
const wide = 3 * side;

/**
 * The person is scaled to the given height, with x as the middle of the figure and y as the ground
 * under it. Grandpa, 220 high with y at 352, reaches up to 132.
 */
const stands = (who: string, x: number, y: number, height: number): string => {
  const person = standing(who);
  const scale = height / person.height;
  return inside(person, x - (person.width * scale) / 2, y - height, scale);
};

const photo = drawing(
  wide,
  wide,
  box(0, 0, wide, wide, '#8fd0f0 #fdeed6') +
    disc(62, 62, 34, '#ffd54a') +
    shape(`M0 270Q110 210 220 256T${wide} 236V${wide}H0z`, '#a8d977 #5fa646') +
    line('M352 300Q344 200 330 120', '#8a5a3c', 24) +
    times(9, (i) => disc(262 + (i % 3) * 60, 40 + Math.floor(i / 3) * 44, 44, lit('#f7a3bd'))) +
    times(7, (i) => bloom(250 + ((i * 53) % 140), 26 + ((i * 37) % 110), 7, '#fff0f5')) +
    stands('grandpa/laugh', 92, 352, 220) +
    stands('grandma/smile', 186, 352, 214) +
    stands('girl/wow', 272, 366, 178) +
    icon('cat', 338, 380, 84) +
    times(5, (i) => bloom(24 + i * 84, 378 - (i % 2) * 12, 6, '#ffffff')),
);

/**
 * The inner svg is a window one tile wide and high, and the whole photo is pushed up and left
 * behind it. Tile 5 is column 2, row 1, so the photo moves by -264 and -132. The white edge is
 * inset by half its stroke, which keeps it inside the tile.
 */
const piece = (i: number): Drawing =>
  drawing(
    side,
    side,
    `<svg x="0" y="0" width="${side}" height="${side}">${inside(photo, -(i % 3) * side, -Math.floor(i / 3) * side)}</svg>` +
      `<rect x="1.5" y="1.5" width="${side - 3}" height="${side - 3}" fill="none" stroke="#fffaf0" stroke-width="3"/>`,
  );

export const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(pieces.map((name, i) => [name, piece(i)])),
};
