// Places of our own, and the answers: every pair with its line.
import { place } from '../../../art/pictures/places/place';
import { type Drawing, drawing } from '../../../art/pictures/svg';
import { written } from '../../../art/pictures/things/parts';
import { at, box, disc, faint, line, lit, times } from '../../../art/pictures/things/shapes';
import { read, type Side } from './sides';
import { tables } from './tables';
import { answerName, isDrawn } from './tips';
import type { LinkData } from './types';

const sunnyClass = () =>
  place(
    box(-500, -900, 1000, 1800, '#fff3d6 #ffe6b8'),
    times(13, (i) => faint(0.35, box(i * 84 - 520, -900, 42, 1800, '#ffeec6'))),
    box(-500, 420, 1000, 480, '#dba56a #b97a44'),
    times(5, (i) => line(`M-500 ${480 + i * 90}H500`, '#a5693a', 3)),
    // Windows with a blue sky on both sides of a little flag line.
    box(150, -440, 250, 260, '#8fc4e8 #d9f0fb', 8),
    disc(330, -380, 26, '#ffe07a'),
    line('M275-440V-180M150-312H400', '#ffffff', 12),
    box(138, -452, 274, 284, 'none', 10, 'stroke="#c98f52" stroke-width="14"'),
    times(9, (i) => {
      const x = i * 58 - 232;
      return `<path d="M${x} -462l22 0l-11 30z" fill="${['#f2705c', '#ffc93c', '#5fb0e8'][i % 3]}"/>`;
    }),
    line('M-260-462H270', '#b9753a', 4),
    disc(0, -300, 46, lit('#ffffff')),
    disc(0, -300, 46, 'none', 'stroke="#d9694a" stroke-width="9"'),
    line('M0-300V-328M0-300L18-290', '#5b3a2a', 6),
  );

const inks = [
  '#ffd3cb',
  '#d3e9fb',
  '#ffe9b0',
  '#d5f0c9',
  '#e5d8fb',
  '#fbd5e7',
  '#c9f0ea',
  '#f3dcc2',
];

/** As it can be drawn: letters, and a comma wherever somebody pauses. */
const drawable = (side: Side): string =>
  read(side)
    .name.replace(/[，！。…—]+$/, '')
    .replace(/[！。]/g, '，')
    .replace(/[^\p{Script=Han}？，]/gu, '');

/** Two lines, where there is a comma: the one nearest to the middle ends the first, of two the later. */
function halves(words: string): string[] {
  const middle = (words.length - 1) / 2;
  const commas = [...words].flatMap((sign, i) => (sign === '，' ? [i] : []));
  const [at] = commas.sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle) || b - a);
  return at === undefined ? [words] : [words.slice(0, at), words.slice(at + 1)];
}

type Words = [left: string, right: string];
const [brown, red] = ['#6b3a16', '#b3271e'];
const longest = (words: string[]): number => Math.max(...words.map((one) => one.length));
const sizeFor = (letters: number): number => Math.min(26, 268 / letters);

function aboveEachOther(words: Words): string {
  const size = sizeFor(longest(words));
  return words.map((one, i) => written(one, 150, 19 + i * 28, size, i ? red : brown)).join('');
}

/** In two columns of so many letters each. */
const besideEachOther =
  (wide: number, narrow: number) =>
  ([left, right]: Words): string => {
    const size = sizeFor(wide + 1 + narrow);
    const half = 134 / (wide + 1 + narrow);
    const lines = halves(left);
    const top = 33 - (lines.length - 1) * 14;
    return (
      lines.map((one, i) => written(one, 16 + half * wide, top + i * 28, size, brown)).join('') +
      written(right, 284 - half * narrow, 33, size, red)
    );
  };

/** A ribbon for each pair: the left one above its partner, or beside it where that is easier to read. */
function answer({ pairs }: LinkData): Drawing {
  const height = 68;
  const words = pairs.map(([left, right]): Words => [drawable(left), drawable(right)]);
  const wide = longest(words.flatMap(([left]) => halves(left)));
  const narrow = longest(words.map(([, right]) => right));
  const isEasier = sizeFor(wide + 1 + narrow) > sizeFor(longest(words.flat()));
  const write = isEasier ? besideEachOther(wide, narrow) : aboveEachOther;
  const rows = words.map((pair, i) =>
    at(0, i * height, box(2, 2, 296, height - 6, inks[i % inks.length], 16) + write(pair)),
  );
  return drawing(300, pairs.length * height, rows.join(''));
}

const answers = Object.entries(tables)
  .filter(([, data]) => isDrawn(data))
  .map(([level, data]) => [answerName(level), answer(data)]);

export const drawings: Record<string, Drawing> = {
  'backdrop-links-class': sunnyClass(),
  ...Object.fromEntries(answers),
};
