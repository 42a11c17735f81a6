// Places of our own, and the answers: every pair with its line.
import { place } from '../../../art/pictures/places/place';
import { type Drawing, drawing } from '../../../art/pictures/svg';
import { written } from '../../../art/pictures/things/parts';
import { box, disc, faint, line, lit, times } from '../../../art/pictures/things/shapes';
import { read } from './sides';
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

/** A ribbon for each pair: the left one above, its partner below. */
function answer({ pairs }: LinkData): Drawing {
  const height = 68;
  const rows = pairs.map(([left, right], i) => {
    const words = [left, right].map((side) => read(side).name.replace(/[^\p{Script=Han}？]/gu, ''));
    const [y, size] = [i * height, Math.min(26, 268 / Math.max(...words.map((one) => one.length)))];
    return (
      box(2, y + 2, 296, height - 6, inks[i % inks.length], 16) +
      written(words[0], 150, y + 19, size, '#6b3a16') +
      written(words[1], 150, y + 47, size, '#b3271e')
    );
  });
  return drawing(300, pairs.length * height, rows.join(''));
}

const answers = Object.entries(tables)
  .filter(([, data]) => isDrawn(data))
  .map(([level, data]) => [answerName(level), answer(data)]);

export const drawings: Record<string, Drawing> = {
  'backdrop-links-class': sunnyClass(),
  ...Object.fromEntries(answers),
};
