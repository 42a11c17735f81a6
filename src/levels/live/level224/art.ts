// A desk at night, seen from above, and homework that has learnt to walk.
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { drawings as me, sign } from '../me';
import { wants } from './chase';

/**
 * Matched to wants by position, so a new word there needs an ink here.
 */
const inks = [
  '#e2574c',
  '#3f8fd9',
  '#f0a020',
  '#7a5bd0',
  '#2fa37c',
  '#d9569a',
  '#5b7f2f',
  '#c23b3b',
];

/**
 * A side of 1 is for the left eye, -1 for the right. It mirrors pupil and brow: the left brow runs
 * from -19, -82 down to -1, -76, so both slope towards the nose and look cross.
 */
const eye = (x: number, side: number): string =>
  oval(x, -70, 8.5, 9, '#ffffff', 'stroke="#3a2a22" stroke-width="2"') +
  disc(x + side * 2, -68, 4, '#2b1c16') +
  line(`M${x - side * 9}-82L${x + side * 9}-76`, '#3a2a22', 4.5);

/**
 * Zero lies between the feet: the picture starts at -42, -108 and, being 110 high, ends at 2, just
 * under the shoes. Swinging the sheet therefore turns it about its feet.
 */
const sheet = (character: string, ink: string): Drawing =>
  drawing(
    84,
    110,
    line('M-13-12V-4M13-12V-4', '#3a2a22', 5) +
      oval(-15, -3, 8, 4.5, ink) +
      oval(15, -3, 8, 4.5, ink) +
      shape('M-30-88H20L32-76V-10H-30z', '#fffef8 #f1ead8', 'stroke="#8a7a66" stroke-width="2.5"') +
      shape('M20-88V-76H32z', '#d9ceb6', 'stroke="#8a7a66" stroke-width="2"') +
      box(-29, -17, 60, 6, ink) +
      eye(-10, 1) +
      eye(11, -1) +
      sign(character, '#3a2a22', 1, -38, 44),
    -42,
    -108,
  );

/**
 * Drawn upright around zero, then turned and moved as a whole. Metal and rubber overlap their
 * neighbours by a few units, which leaves no gap between the parts.
 */
const pencil = (x: number, y: number, turn: number, colour: string): string =>
  at(
    x,
    y,
    box(-13, -150, 26, 260, `#ffffff>${colour}>${colour}`, 3) +
      box(-13, 104, 26, 22, '#d8d8de>#9a9aa6') +
      box(-13, 124, 26, 26, '#f5a3a0', 8) +
      shape('M-13-150L0-196 13-150z', '#f3d3a2') +
      shape('M-5-178L0-196 5-178z', '#3a2a22'),
    1,
    turn,
  );

/**
 * Its middle at 490 lies beyond the right edge of the mat at 374, so it stays off the play area.
 */
const cake = at(
  490,
  600,
  disc(0, 0, 100, '#f7fbff #d5deea') +
    disc(0, 0, 74, '#ffffff #e8eef5') +
    disc(4, 4, 46, '#d99a4e #b8732e'),
);

/**
 * The window of the rocket below repeats this colour, width and opacity by hand; change them
 * together.
 */
const chalk = (path: string, width = 6): string => line(path, '#d9f5e4', width, 'opacity=".42"');

/** What a bored hand has drawn on the mat. */
const doodles = [
  at(
    -272,
    -286,
    chalk(
      'M-44 30V-30L-22-12H22L44-30V30Q0 62-44 30zM-16 2v8M16 2v8M-6 22q6 8 12 0M-52 16h-22M52 16h22',
    ),
  ),
  at(
    276,
    -276,
    chalk(
      'M0-56Q30-24 20 30H-20Q-30-24 0-56zM-20 6L-40 36-20 30M20 6L40 36 20 30M-10 38L0 62 10 38',
    ) + disc(0, -10, 9, 'none', 'stroke="#d9f5e4" stroke-width="6" opacity=".42"'),
  ),
  at(
    -274,
    434,
    chalk('M-16-46V46M16-46V46M-46-16H46M-46 16H46', 5) +
      chalk(
        'M-40-40l16 16M-24-40l-16 16M-8-8L8 8M8-8L-8 8M24 24l16 16M40 24L24 40M-52-52L52 52',
        5,
      ),
  ),
  at(272, 430, chalk('M0-50L14-16 50-14 22 8 32 44 0 24-32 44-22 8-50-14-14-16z')),
].join('');

/**
 * Later shapes cover earlier ones, so the wood comes first and the pencils last but one. The mat
 * has to fit the area in chase.ts: it is 748 wide against 736, which leaves 6 on each side. The
 * grain looks scattered but comes from a remainder, the same on each run: for i = 6, 1038 % 900
 * gives 138, so the line starts at -342.
 */
const desk = (): Drawing =>
  place(
    box(-500, -900, 1000, 1800, '#7c4a2c #5a3220'),
    times(12, (i) => box(-500, -900 + i * 150, 1000, 4, '#3f2115', 0, 'opacity=".35"')),
    times(16, (i) =>
      line(
        `M${-480 + ((i * 173) % 900)} ${-840 + i * 110}q90-10 180 4`,
        '#46271a',
        5,
        'opacity=".3"',
      ),
    ),
    box(-372, -398, 752, 938, '#1c1210', 26, 'opacity=".4"'),
    box(-374, -408, 748, 938, '#2f7f72 #1f5a5e', 26, 'stroke="#f3e6c4" stroke-width="5"'),
    times(14, (i) => line(`M${-325 + i * 50}-392V514`, '#8fd6c4', 2, 'opacity=".2"')),
    times(18, (i) => line(`M-358 ${-366 + i * 50}H358`, '#8fd6c4', 2, 'opacity=".2"')),
    doodles,
    glow(-120, -300, 640, '#ffe9a8', 0.42),
    pencil(-440, 120, 4, '#f2b632'),
    pencil(446, -160, -7, '#e2574c'),
    cake,
  );

/**
 * The number in the key is the tag of an enemy, which dress uses to choose the picture: tag 7 gets
 * the sheet with 考.
 */
export const drawings: Record<string, Drawing> = {
  ...me,
  'backdrop-night-desk': desk(),
  ...Object.fromEntries(wants.map((one, i) => [`homework-${i}`, sheet(one, inks[i])])),
};
