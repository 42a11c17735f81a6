// Quiet papers behind puzzles.
import { shade } from '../svg';
import { at, box, dice, disc, faint, glow, line, shape, times } from '../things/shapes';
import { place } from './place';

/**
 * A motif draws around the point 0 0, because paper moves, scales and turns it about that point.
 */
type Motif = (colour: string) => string;

/**
 * One petal sits 17 above the centre and is repeated at 0, 72, 144, 216 and 288 degrees. The white
 * disc comes last to cover the inner ends.
 */
const blossom: Motif = (colour) =>
  times(5, (i) => at(0, 0, disc(0, -17, 12, colour), 1, i * 72)) + disc(0, 0, 7, '#ffffff');
const luckyCloud: Motif = (colour) =>
  line('M-40 8H30a16 16 0 0 0 0-32 20 20 0 0 0-38-6 16 16 0 0 0-28 12q0 12 12 12t10-10', colour, 7);
const coin: Motif = (colour) =>
  disc(0, 0, 26, 'none', `stroke="${colour}" stroke-width="8"`) + box(-9, -9, 18, 18, colour, 2);
const leaves: Motif = (colour) =>
  line('M0-34V-8', colour, 4) +
  [128, 180, 232]
    .map((turn) => at(0, -10, shape('M0 0Q-9-24 0-46 9-24 0 0z', colour), 1, turn))
    .join('');
/**
 * Each radius is half of its chord (40 of 80, 27 of 54, 14 of 28), so the three are half circles
 * around one centre.
 */
const wave: Motif = (colour) =>
  times(3, (i) =>
    line(`M${-40 + i * 13} 16a${40 - i * 13} ${40 - i * 13} 0 0 1 ${80 - i * 26} 0`, colour, 6),
  );
const night: Motif = (colour) =>
  shape('M10-26A28 28 0 1 0 24 18 24 24 0 0 1 10-26z', colour) + disc(26, -16, 5, colour);

/**
 * A pattern in rows, faint in the middle where the puzzle lies. None of it is cut by the edge: there
 * it would run on as a stripe in wide windows.
 */
const paper = (colour: string, ink: string, motif: Motif) => {
  // The seed depends on the ink alone, which needs at least three characters. '#e8745c' gives 7 +
  // 56 = 63.
  const chance = dice(ink.length + ink.charCodeAt(2));
  const rows = times(13, (row) =>
    times(6 + (row % 2), (i) => {
      // Even rows run from -355 to 355 and odd rows, with one motif more, from -426 to 426, which
      // stays clear of the sides at 500.
      const [x, y] = [i * 142 - 355 - (row % 2) * 71, row * 146 - 876];
      // Despite its name this grows with the distance from the middle; it is 1 on an oval 420 wide
      // and 620 high to each side.
      const near = Math.hypot(x / 420, y / 620);
      return faint(
        Math.round(Math.min(0.5, 0.1 + near * 0.26) * 100) / 100,
        at(x, y, motif(ink), 0.95, Math.round(chance() * 30 - 15)),
      );
    }),
  );
  return place(
    box(-500, -900, 1000, 1800, `${shade(colour, 0.25)} ${colour} ${shade(ink, 0.62)}`),
    rows,
    glow(0, -20, 620, '#ffffff', 0.55),
  );
};

export const papers = {
  'backdrop-paper-red': () => paper('#ffe3d3', '#e8745c', luckyCloud),
  'backdrop-paper-orange': () => paper('#ffeccb', '#f0a040', coin),
  'backdrop-paper-green': () => paper('#e3f3cd', '#7dbb4c', leaves),
  'backdrop-paper-blue': () => paper('#d8effc', '#58aee0', wave),
  'backdrop-paper-purple': () => paper('#ebe4fb', '#9a7fdc', night),
  'backdrop-paper-pink': () => paper('#ffe2ea', '#f088a6', blossom),
};
