// The tiles of the word grids: one at rest for each colour, one under the finger, one for a miss.
// And answers that show where the phrases lie.
import { type Drawing, drawing } from '../../../art/pictures/svg';
import { written } from '../../../art/pictures/things/parts';
import { disc, line } from '../../../art/pictures/things/shapes';
import { colours } from './colours';
import { pathsOf, phrasesOf, rowsOf } from './read';
import { grids } from './tables';
import type { GridData } from './types';

/**
 * With half its stroke the face covers 70 of the 76 in height, so 6 of the rim show below it as
 * the thickness of the tile.
 */
function tile(light: string, dark: string, rim: string, edge: string): Drawing {
  const face = `<linearGradient id="face" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
  return drawing(
    70,
    76,
    `<defs>${face}</defs>
    <rect x="0" y="8" width="70" height="68" rx="17" fill="${rim}"/>
    <rect x="1.25" y="1.25" width="67.5" height="67.5" rx="16" fill="url(#face)" stroke="${edge}" stroke-width="2.5"/>
    <rect x="12" y="6" width="46" height="6" rx="3" fill="#fff" opacity=".6"/>`,
  );
}

/**
 * The themes differ only in the rim; the face is the same paper for all.
 */
const resting = Object.entries(colours).map(([name, { rim }]) => [
  `tile-${name}`,
  tile('#fffef8', '#fff1d2', rim, '#ffffff'),
]);

/**
 * Used in turn; a ninth phrase begins again with the first ink.
 */
const inks = [
  '#ffb0a3',
  '#ffd071',
  '#c5de85',
  '#8fdcbd',
  '#94cef5',
  '#bfb1f4',
  '#f5aed8',
  '#d9c19c',
];

/** Every phrase on a ribbon of its own, which begins with a dot. */
function answer(data: GridData): Drawing {
  const rows = rowsOf(data);
  // The picture is 300 wide for any grid, so more columns stand closer: six get 50 each. The first
  // row gives the count for all rows.
  const [width, height] = [300 / rows[0].length, 54];
  // Middles of the cells: with six columns, column 2 in row 1 lies at 125, 81.
  const paths = pathsOf(data).map((path) =>
    path.map(({ column, row }) => [(column + 0.5) * width, (row + 0.5) * height]),
  );
  const ribbons = paths.map((path, i) => {
    const [[x, y]] = path;
    // A point turns into "x,y" when joined, which gives a path such as M25,27L75,27.
    const ribbon = line(`M${path.join('L')}`, inks[i % inks.length], 33);
    return ribbon + disc(x - 13, y - 15, 5, '#d1442c');
  });
  // Kept apart from the ribbons and put after all of them, so that no ribbon covers a character of
  // another phrase.
  const letters = phrasesOf(data).flatMap(({ cells }, i) =>
    cells.map((letter, at) => written(letter, paths[i][at][0], paths[i][at][1], 31, '#4a2414')),
  );
  return drawing(300, rows.length * height, ribbons.join('') + letters.join(''));
}

/**
 * A grid without an answerPicture adds nothing; the others are filed under that name.
 */
const answers = Object.values(grids).flatMap((data) =>
  data.answerPicture ? [[data.answerPicture, answer(data)]] : [],
);

export const drawings: Record<string, Drawing> = {
  ...Object.fromEntries([...resting, ...answers]),
  'tile-lit': tile('#ffe873', '#ffc02e', '#d1820c', '#fff6c4'),
  'tile-miss': tile('#ffd3cb', '#ff9d90', '#cf5a4c', '#ffe9e4'),
};
