// What a village lays in for the winter.
import { plank, shadow } from './parts';
import { at, box, disc, line, lit, shape, standing, type Table, thing, times } from './shapes';

/**
 * Winter stores are drawn as SVG markup, mostly by repeating a small shape at positions worked out
 * from an index. Bun and log helpers take a position, while the nail is a constant string that
 * both hanging strings begin with. Containers are drawn after their goods so that they cover the
 * lower part.
 */
const mantou = (x: number, y: number) =>
  shape(`M${x - 23} ${y}Q${x - 25} ${y - 31} ${x} ${y - 32}T${x + 23} ${y}z`, '#fffdf6 #efe2cc');

/**
 * The cords start at y = -182, right at this nail, so all three have to move together.
 */
const nail = disc(0, -183, 6, '#c9ced3') + disc(-1.5, -185, 2, '#fff');

const log = (x: number, y: number) =>
  disc(x, y, 19, '#7a4630') +
  disc(x, y, 15, '#e0b27a') +
  disc(x, y, 9, '#cf9a5e') +
  disc(x, y, 4, '#e0b27a');

/**
 * In the steamer the free place lies between x = -7 and 43, room for one bun of 46. Crackers
 * alternate between 28 and 152 degrees, so they point down to the right and down to the left in
 * turn.
 */
export const groceries: Table = {
  /** One place in it is free. */
  'bun-steamer': () =>
    thing(
      210,
      96,
      mantou(-62, -52) + mantou(-30, -56) + mantou(66, -54),
      mantou(-46, -44) + mantou(74, -44),
      plank(-98, -48, 196, 44, '#d9a55e', 7),
      times(8, (i) => box(-92 + i * 24, -42, 3, 32, '#b8803f')),
      box(-100, -30, 200, 7, '#a8702f', 3),
    ),
  'cabbage-pile': () =>
    thing(
      220,
      150,
      shadow(200),
      times(3, (i) => standing('leafy-green', -64 + i * 64, -16, 84)),
      times(2, (i) => standing('leafy-green', -32 + i * 64, -56, 84)),
      plank(-100, -40, 200, 34, '#b8803f', 5) + line('M-94-23H94', '#8a5a2c', 3),
    ),
  // Rows of four, three and two logs each shift by 20, half the spacing, so upper logs rest
  // between lower ones. The radius of 19 leaves 2 units between neighbours.
  firewood: () =>
    thing(
      180,
      120,
      shadow(170),
      times(4, (i) => log(-60 + i * 40, -24)) +
        times(3, (i) => log(-40 + i * 40, -58)) +
        times(2, (i) => log(-20 + i * 40, -92)),
    ),
  'corn-string': () =>
    thing(
      90,
      190,
      nail + line('M0-182V-30', '#b8803f', 4),
      times(6, (i) => {
        // The sign sets both the offset and the turn. Index 0 gives x = -5 and 34 degrees, index 1
        // gives x = 5 and -34, so the tips swing outwards on either side.
        const side = i % 2 ? 1 : -1;
        // The husk end lies at the origin, so each cob turns around the point where it is tied.
        const cob =
          shape('M-9-2Q-13 34 0 48 13 34 9-2z', lit('#f2b83a')) +
          shape('M-9 0Q0-14 9 0 4 8 0 2-4 8-9 0z', '#e9d8a0');
        return at(side * 5, -166 + i * 22, cob, 1, side * -34);
      }),
    ),
  'cracker-string': () =>
    thing(
      70,
      190,
      nail + line('M0-182V-10', '#8a2420', 4),
      times(9, (i) =>
        at(
          0,
          -160 + i * 17,
          box(3, -6, 26, 11, lit('#e4382f'), 3) + box(23, -6, 6, 11, '#ffcf5c', 2),
          1,
          i % 2 ? 28 : 152,
        ),
      ),
      shape('M-5-12H5L9 0H-9z', '#ffcf5c'),
    ),
  'curled-cat': () =>
    thing(
      170,
      100,
      shape('M-70-14Q-78-66-24-76 34-84 62-50 78-22 54-8H-48Q-64-6-70-14z', lit('#f2a23c')),
      line('M-30-72q-6 14 0 22M-8-77q-4 14 2 22M14-76q0 12 6 20', '#d97a24', 8),
      line('M58-14Q10 2-34-12', '#f2a23c', 20) + line('M-26-11L-38-13', '#fff3dc', 18),
      shape('M-72-62L-70-86-50-72Q-40-76-30-72L-12-84-12-58Q-8-26-42-24T-72-62z', '#f7b04e'),
      line('M-60-48q6 6 12 0M-36-48q6 6 12 0', '#5a2e1a', 4) + shape('M-46-40h8l-4 5z', '#e67a8b'),
    ),
};
