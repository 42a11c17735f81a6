// Quiet papers and boards behind puzzles.
import { shade } from '../svg';
import {
  at,
  box,
  dice,
  disc,
  faint,
  glow,
  line,
  lit,
  type Paint,
  shape,
  times,
} from '../things/shapes';
import { place } from './place';

type Motif = (colour: string) => string;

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
  const chance = dice(ink.length + ink.charCodeAt(2));
  const rows = times(13, (row) =>
    times(6 + (row % 2), (i) => {
      const [x, y] = [i * 142 - 355 - (row % 2) * 71, row * 146 - 876];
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

const boards = (colour: string): string =>
  box(-500, -900, 1000, 1800, shade(colour, -0.3)) +
  times(9, (i) => box(i * 120 - 540, -900, 117, 1800, lit(shade(colour, (i % 3) * 0.06), 0.35))) +
  faint(
    0.3,
    times(16, (i) =>
      line(
        `M${((i * 67) % 960) - 480} ${((i * 241) % 1700) - 860}q10 70 0 150`,
        shade(colour, -0.3),
        5,
      ),
    ),
  );

const framed = (frame: string, inside: Paint, more: string): string =>
  box(-500, -900, 1000, 1800, lit(frame, 0.4)) +
  box(-352, -520, 704, 1060, shade(frame, -0.35), 26) +
  box(-346, -510, 692, 1044, inside, 20) +
  more;

export const papers = {
  'backdrop-paper-red': () => paper('#ffe3d3', '#e8745c', luckyCloud),
  'backdrop-paper-orange': () => paper('#ffeccb', '#f0a040', coin),
  'backdrop-paper-green': () => paper('#e3f3cd', '#7dbb4c', leaves),
  'backdrop-paper-blue': () => paper('#d8effc', '#58aee0', wave),
  'backdrop-paper-purple': () => paper('#ebe4fb', '#9a7fdc', night),
  'backdrop-paper-pink': () => paper('#ffe2ea', '#f088a6', blossom),
  'backdrop-notebook': () =>
    place(
      box(-500, -900, 1000, 1800, '#fffdf4 #fbf1d9'),
      times(30, (i) => line(`M-500 ${i * 60 - 870}H500`, '#bfe0ee', 3)),
      line('M-290-900V900', '#f4a09a', 4),
      times(
        15,
        (i) => disc(-425, i * 124 - 868, 17, '#e6d3ae') + disc(-425, i * 124 - 871, 15, '#b9a27a'),
      ),
      glow(40, 0, 560, '#ffffff', 0.6),
    ),
  'backdrop-blackboard': () =>
    place(
      framed('#b8713a', '#3f7d68 #2f6454', ''),
      faint(
        0.12,
        shape(
          'M-300-380Q0-460 300-300L280-180Q0-330-300-220zM-280 200Q60 80 310 220V330Q20 200-280 330z',
          '#ffffff',
        ),
      ),
      box(-200, 520, 400, 22, '#8f5a30', 6) +
        box(-120, 506, 70, 14, '#fffaf0', 6) +
        box(-36, 506, 54, 14, '#ffd977', 6) +
        box(60, 496, 90, 24, '#5f7f94', 5),
    ),
  'backdrop-corkboard': () =>
    place(
      framed('#8fb8c4', '#e9c08a #dba767', ''),
      faint(
        0.5,
        times(150, (i) =>
          disc(
            ((i * 173) % 670) - 335,
            ((i * 271) % 1010) - 490,
            2 + (i % 4),
            i % 2 ? '#c98f52' : '#f7dcae',
          ),
        ),
      ),
    ),
  'backdrop-wood-table': () => place(boards('#dfa763'), glow(0, 0, 700, '#fff1cf', 0.55)),
};
