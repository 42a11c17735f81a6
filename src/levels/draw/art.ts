// What the answers stand on, and what is written on where paper does not fit.
import { type Drawing, drawing, shade } from '../../../art/pictures/svg';
import { knob, plank, written } from '../../../art/pictures/things/parts';
import { at, box, disc, faint, line, lit, oval, times } from '../../../art/pictures/things/shapes';
import { table } from './tables/level214';
import { type DrawData, tableHeight } from './types';

/**
 * Loaded at once with this module, and keyed by path, such as './tables/level214.ts'. The names of
 * the counters are cut from these keys, so a new table gets its counter without a change here.
 */
const tables = import.meta.glob<{ table: DrawData }>('./tables/*.ts', { eager: true });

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

/**
 * The common size and shadow of what an answer stands on. The radius is that of the shadow only,
 * so a rounder face has to pass its own, as the swim board does with 74.
 */
const card = (more: string, radius = 18): Drawing =>
  drawing(340, 164, box(4, 8, 334, 154, '#3a1c08', radius, 'opacity=".22"') + more);

/** What swimmers hold on to. */
const board = (): Drawing =>
  card(
    box(2, 2, 336, 154, '#b8342a', 70) +
      box(2, 2, 336, 146, lit('#f2604c', 0.6), 70) +
      times(2, (i) => box(62 + i * 186, 2, 30, 146, '#fffaf0')) +
      box(98, 12, 144, 126, lit('#fffdf4', 0.2), 22),
    74,
  );

/** An enamel plate beside a door. */
const doorPlate = (): Drawing =>
  card(
    box(2, 2, 336, 154, '#20406f', 16) +
      box(2, 2, 336, 147, lit('#3f77b8', 0.6), 16) +
      box(16, 15, 308, 121, 'none', 8, 'stroke="#dcecff" stroke-width="4"') +
      box(104, 15, 132, 121, lit('#fffdf4', 0.2), 6) +
      times(2, (i) => knob(52 + i * 236, 76, 9, '#e8eef6')),
  );

/** Paper with something warm in it. */
const bag = (): Drawing =>
  card(
    box(2, 2, 336, 154, '#a87340', 12) +
      box(2, 2, 336, 148, lit('#dcab70', 0.6), 12) +
      box(2, 2, 336, 20, '#c08c52', 10) +
      faint(0.35, line('M40 30V140M300 30V140', '#8a5a2c', 4)) +
      box(102, 22, 136, 118, lit('#fff6dc', 0.2), 60),
  );

/**
 * The two knobs mirror each other: 34 from the left, and 34 + 272 = 306, which is 34 from the
 * right.
 */
const woodBoard = (): Drawing =>
  card(
    plank(2, 2, 336, 154, '#d09a58', 10) +
      faint(0.4, line('M20 52H320M20 104H320', '#8a5a2c', 4)) +
      box(102, 14, 136, 124, lit('#fff6dc', 0.2), 8) +
      times(2, (i) => knob(34 + i * 272, 76, 7, '#a9a29a')),
  );

/** The table before everybody, or water up to the same line. */
const counterOf = ({ counter: { light, dark, rim, edge }, waves }: DrawData): Drawing => {
  // A wave piece is 104 wide and they start 112 apart, which leaves gaps of 8. Nine are needed to
  // cross the 1000 units: the last one runs from 900 to 1004. In each piece the second half
  // mirrors the first, so that a crest is followed by a trough.
  const lines = [190, 370, 540].map((y) =>
    waves
      ? times(9, (i) =>
          line(
            `M${i * 112 + 4} ${y}q26-20 52 0t52 0`,
            i % 2 ? '#bfeafa' : '#e4f8ff',
            6,
            'opacity=".6"',
          ),
        )
      : faint(0.35, box(0, y - 3, 1000, 5, rim)),
  );
  const front = box(0, 0, 1000, tableHeight, `${light} ${dark}`);
  // `pixels` comes after the spread, so it holds whatever drawing() returns. The edge and the
  // lines follow the front, since later shapes cover earlier ones.
  return {
    ...drawing(1000, tableHeight, front + box(0, 0, 1000, 5, edge) + lines.join('')),
    pixels: 1,
  };
};

// ---- wanted posters

const poster = (): Drawing =>
  drawing(
    520,
    520,
    box(10, 14, 504, 504, '#3a1c08', 10, 'opacity=".2"') +
      box(4, 4, 512, 506, '#fbeecb #ecd3a0', 8) +
      box(22, 22, 476, 470, 'none', 4, 'stroke="#a4502f" stroke-width="5" opacity=".7"') +
      faint(0.5, written('通', 66, 70, 62, '#a4502f') + written('缉', 454, 70, 62, '#a4502f')),
  );

/**
 * What is left out falls back to the defaults in monster(), so a suspect names only what sets it
 * apart.
 */
interface Looks {
  eye?: string;
  horns?: 'forks' | 'points';
  body?: string;
  legs?: string;
}

/**
 * One horn; the side mirrors it about x = 75, the middle of the 150 wide picture. A distance of 38
 * lands on 113 for side 1 and on 37 for side -1.
 */
const fork = (side: 1 | -1): string => {
  const x = (distance: number) => 75 + side * distance;
  return line(
    `M${x(16)} 36L${x(38)} 18M${x(26)} 5L${x(38)} 18L${x(60)} 24M${x(38)} 18L${x(54)} 5`,
    '#cf8a1c',
    7,
  );
};
/**
 * The same mirroring for a plain curved horn: on side 1 it runs from (89, 34) to (117, 6).
 */
const point = (side: 1 | -1): string =>
  line(`M${75 + side * 14} 34Q${75 + side * 44} 30 ${75 + side * 42} 6`, '#cf8a1c', 9);

/** An eye for a head, horns, a bent body and two legs; each suspect differs in one of them. */
const monster =
  ({
    eye = '#8a5226',
    horns = 'forks',
    body = 'M62 62V96H96',
    legs = 'M80 100Q76 122 54 138M76 114Q88 130 104 138',
  }: Looks = {}) =>
  (): Drawing =>
    drawing(
      150,
      146,
      [1, -1].map((side) => (horns === 'forks' ? fork : point)(side as 1 | -1)).join('') +
        line(legs, '#d8352a', 9) +
        line(body, '#2b1d18', 13) +
        oval(75, 42, 27, 19, '#ffffff', 'stroke="#2b1d18" stroke-width="4"') +
        disc(75, 42, 14, eye) +
        disc(75, 42, 6, '#22130c') +
        disc(80, 37, 3.5, '#ffffff'),
    );

/**
 * The poster's two characters again, at the left and right ends of a card, so that the middle
 * stays free.
 */
const wantedCard = (): Drawing =>
  card(
    box(2, 2, 336, 154, '#a4754a', 8) +
      box(2, 2, 336, 149, '#fbeecb #efd7a6', 8) +
      faint(0.6, written('通', 46, 92, 44, '#a4502f') + written('缉', 294, 92, 44, '#a4502f')),
  );

// ---- round things

const letters = {
  a: 'M-9 10L0-11 9 10M-6 3H6',
  b: 'M-7-11V10H1Q9 10 9 4.5T1-1H-7M1-1Q7-1 7-6T0-11H-7',
  c: 'M9-7Q5-11 0-11-9-11-9 0T0 11Q5 11 9 7',
  d: 'M-7-11V10H-2Q9 10 9 0T-2-11z',
};

/**
 * The letters are drawn around (0, 0), hence the shift to the middle of the disc. Gives back a
 * maker, not a drawing, as the list below expects.
 */
const tag = (letter: string) => (): Drawing =>
  drawing(50, 50, disc(25, 25, 23, '#fffaf0') + at(25, 25.5, line(letter, '#6b3a16', 4)));

/** Wet paint; the one in use stands in a ring. */
const paint = (colour: string) => (): Drawing =>
  drawing(
    80,
    80,
    disc(41, 43, 36, '#3a1c08', 'opacity=".3"') +
      disc(40, 39, 36, shade(colour, -0.25)) +
      disc(40, 38, 33, lit(colour, 0.6)) +
      oval(29, 25, 10, 6, '#ffffff', 'opacity=".45"'),
  );

/**
 * Empty at first; the last loop of this module hangs a getter on it for each name in `draw`.
 */
export const drawings: Record<string, Drawing> = {};
/**
 * Makers by name. monster(...) is called here, but that only fixes the looks; the drawing itself
 * waits until its name is read.
 */
const draw: Record<string, () => Drawing> = {
  'medicine-drawer': drawer,
  'swim-board': board,
  'door-plate': doorPlate,
  'paper-bag': bag,
  'wood-board': woodBoard,
  'paint-ring': () => drawing(104, 104, disc(52, 52, 50, '#fffaf0')),
  'wanted-sheet': poster,
  'wanted-card': wantedCard,
  'monster-a': monster({ eye: '#2f8fd0' }),
  'monster-b': monster(),
  'monster-c': monster({ body: 'M90 62V96H56' }),
  'monster-d': monster({ horns: 'points' }),
};
for (const [letter, way] of Object.entries(letters)) draw[`tag-${letter}`] = tag(way);
// Counted from 1, like the number that a colour button hands to switchColorBtnEvent, which takes 1
// off again. Without colours in the table there are no paints.
for (const [i, colour] of (table.colours ?? []).entries()) draw[`paint-${i + 1}`] = paint(colour);
for (const [file, { table: data }] of Object.entries(tables)) {
  // The folder and the ending are cut off: './tables/level214.ts' becomes 'counter-level214'.
  draw[`counter-${file.slice('./tables/'.length, -'.ts'.length)}`] = () => counterOf(data);
}
// Has to come after the loops above, or the tags, paints and counters would be missing.
for (const [name, get] of Object.entries(draw)) {
  // A getter draws anew at each read and keeps nothing, so two reads give two objects. Properties
  // defined this way are not enumerable by default, and without the flag Object.keys and
  // Object.entries would pass over them.
  Object.defineProperty(drawings, name, { get, enumerable: true });
}
