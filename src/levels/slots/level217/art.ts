import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import { box, line, lit, shape } from '../../../../art/pictures/things/shapes';
import { colours, wordsOf } from './colours';

const tub = (colour: string): string =>
  shape('M-62-52H62L50 52Q48 62 38 62H-38Q-48 62-50 52z', lit(colour)) +
  shape('M-62-52Q0-34 62-52Q0-74-62-52z', '#e9f7ff #bfe3f5') +
  line('M-62-52Q0-34 62-52Q0-74-62-52z', '#ffffffc0', 6);

/** Which words belong into which tub. */
const answer = (): string =>
  Object.entries(colours)
    .map(([name, colour], i) => {
      const x = 72 + i * 144;
      const words = wordsOf(name).map(({ word }, j) => written(word, x, 176 + j * 66, 54, colour));
      return (
        box(x - 66, 10, 132, 382, '#fff4d9', 18) +
        `<g transform="translate(${x} 84)">${tub(colour)}</g>` +
        words.join('')
      );
    })
    .join('');

export const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(colours).map(([name, colour]) => [
      `tub-${name}`,
      drawing(136, 136, tub(colour), -68, -70),
    ]),
  ),
  'level217/image/daan_217': drawing(720, 402, answer()),
  'level217/image/daDaan': drawing(720, 402, answer()),
};
