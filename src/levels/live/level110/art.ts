// Animals as blocks, alone and as herds.
import { icon } from '../../../../art/pictures/icons';
import { type Drawing, drawing, inside, shade } from '../../../../art/pictures/svg';
import { box, line, shape } from '../../../../art/pictures/things/shapes';
import { arrow, sign } from '../me';

/**
 * The place in this list is the kind: the third entry draws tag 2 as hecheng_1_3 and its herd, tag
 * 7, as hecheng_2_3. A new order would give the tags other animals.
 */
const animals: [character: string, colour: string, head: string][] = [
  ['牛', '#7fb2e8', 'cow-face'],
  ['犬', '#f7b25a', 'dog-face'],
  ['马', '#e88a72', 'horse-face'],
  ['又', '#8fd07a', 'raised-hand'],
  ['羊', '#efe6f7', 'ewe'],
];
const ink = '#43261a';

/**
 * Painted from back to front: the rim, which ends 8 lower than the face of the block, then the
 * face, a pale sheen, and inner on top.
 */
const block = (colour: string, inner: string, rim = shade(colour, -0.35)): Drawing =>
  drawing(
    94,
    94,
    box(2, 6, 90, 86, rim, 20) +
      box(2, 2, 90, 82, `${shade(colour, 0.35)} ${colour}`, 20) +
      box(8, 6, 78, 20, '#ffffff', 12, 'opacity=".35"') +
      inner,
  );

/**
 * x and y are the middle of the head: width 36 at (74, 22) puts the icon at (56, 4), scaled by 36
 * / 128.
 */
const head = (name: string, x: number, y: number, width: number) =>
  inside(icon(name), x - width / 2, y - width / 2, width / 128);

/**
 * The hecheng keys must match what pictureOf in level110.ts builds. A herd repeats its character,
 * one above two, on the same gold block for every kind; the inner panel keeps the colour.
 */
export const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(
    animals.flatMap(([character, colour, face], i) => [
      [
        `hecheng_1_${i + 1}`,
        block(colour, sign(character, ink, 40, 48, 66, 40) + head(face, 74, 22, 36)),
      ],
      [
        `hecheng_2_${i + 1}`,
        block(
          '#ffd452',
          box(7, 7, 80, 72, `${shade(colour, 0.3)} ${colour}`, 15) +
            sign(character, ink, 47, 25, 37, 46) +
            sign(character, ink, 28, 58, 37, 46) +
            sign(character, ink, 66, 58, 37, 46),
          '#b8780c',
        ),
      ],
    ]),
  ),
  ...arrow,
  /** Around the feet of those who have arrived. */
  'pen-grass': drawing(
    88,
    22,
    [4, 18, 34, 52, 68, 82]
      .map((x, i) =>
        shape(
          `M${x - 7} 22Q${x - 6} 8 ${x - 9} 2Q${x + 1} 6 ${x + 1} 14Q${x + 3} 4 ${x + 9} 0Q${x + 7} 10 ${x + 8} 22z`,
          i % 2 ? '#7cc850' : '#5fae3f',
        ),
      )
      .join(''),
  ),
  'herd-done': drawing(
    48,
    44,
    line('M8 22L20 34 40 8', '#ffffff', 15) + line('M8 22L20 34 40 8', '#2fa34a', 9),
  ),
};
