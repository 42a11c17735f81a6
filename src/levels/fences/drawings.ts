// What stands and lies on boards, as drawings.
import { icon } from '../../../art/pictures/icons';
import { type Drawing, drawing, inside, shade } from '../../../art/pictures/svg';
import { bloom } from '../../../art/pictures/things/parts';
import { at, box, cut, disc, line, oval, shape, times } from '../../../art/pictures/things/shapes';

/** Something seen from above: where it lies, how large it is, and its colour or its number. */
export type Grown = (x: number, y: number, size: number, colour: string) => string;
/**
 * The number i only varies the look and must be whole, from zero up: with three flowers, plants
 * blooms at 0, 3, 6 and 9 in colours 0, 1, 2 and 0, and draws grass in between.
 */
export type Lying = (x: number, y: number, i: number) => string;

/**
 * Later discs cover earlier ones, so the shadow comes first. Both highlights shift by shares of
 * the size and keep their place on a crown of any size, while the shadow always falls by the same
 * 3 and 7.
 */
export const tree: Grown = (x, y, size, colour) =>
  disc(x + 3, y + 7, size, '#23351f', 'opacity=".3"') +
  disc(x, y, size, colour) +
  disc(x - size * 0.2, y - size * 0.24, size * 0.66, '#fff3a0', 'opacity=".2"') +
  disc(x - size * 0.32, y - size * 0.38, size * 0.3, '#fffbd0', 'opacity=".3"');

/**
 * Everything is laid around zero, and at moves it to its place. A size of 20 makes a roof of 42 by
 * 30 with lines at -15.75, -5.25, 5.25 and 15.75; the ridge comes after them and covers their
 * middles.
 */
export const roof: Grown = (x, y, size, colour) => {
  const [width, height] = [size * 2.1, size * 1.5];
  return at(
    x,
    y,
    box(-width / 2 + 4, -height / 2 + 9, width, height, '#1d1b3a', 4, 'opacity=".4"') +
      box(-width / 2, -height / 2, width, height / 2, shade(colour, 0.14), 4) +
      box(-width / 2, 0, width, height / 2, shade(colour, -0.16), 4) +
      times(4, (i) =>
        line(
          `M${(i - 1.5) * (width / 4)} ${-height / 2 + 3}V${height / 2 - 3}`,
          '#1d1b3a',
          2,
          'opacity=".25"',
        ),
      ) +
      box(-width / 2 - 3, -4, width + 6, 8, shade(colour, 0.3), 4) +
      box(width * 0.2, -height * 0.38, 11, 14, '#ffdf7a', 2),
  );
};

/** Grass, and now and then a flower. */
export const plants =
  (grass: string, ...flowers: string[]): Lying =>
  (x, y, i) =>
    i % 3 > 0 || flowers.length === 0
      ? line(`M${x - 7} ${y}l-4-9M${x} ${y}v-13M${x + 7} ${y}l4-9`, grass, 4)
      : bloom(x, y, 5, flowers[(i / 3) % flowers.length]);

/** A pit with twigs and leaves over it. */
export const trap =
  oval(0, 4, 37, 31, '#6b4a2c') +
  oval(0, 6, 32, 25, '#2c1a12') +
  line('M-34-6L30 20M-30 18L32-8M-8-24L6 32M14-22L-14 30', '#a9743f', 5) +
  times(5, (i) =>
    at(-22 + i * 11, i % 2 ? 12 : -6, oval(0, 0, 9, 5, i % 2 ? '#7fb34a' : '#c98a3a'), 1, i * 50),
  );

/** A wolf from head to tail. */
const wolf = (lids = ''): Drawing =>
  drawing(
    128,
    128,
    line('M26 92Q4 92 8 66', '#8d8f98', 15) +
      line('M9 74L8 66', '#f2f2f4', 13) +
      times(4, (i) => box(28 + i * 17, 96, 13, 28, i % 2 ? '#9b9da6' : '#7d7f89', 6)) +
      oval(58, 90, 38, 22, '#a6a8b1') +
      oval(64, 99, 24, 11, '#d5d6dc') +
      inside(icon('wolf'), 34, 4, 0.72) +
      lids,
  );
/**
 * Centred on x in the coordinates of the whole wolf, and drawn after his head so that it covers
 * the eye: at 62 its line runs from 56 to 68.
 */
const lid = (x: number) =>
  oval(x, 50, 7, 8, '#b0b0b0') + line(`M${x - 6} 51q6 5 12 0`, '#5b5d66', 3);

const stake = drawing(
  52,
  96,
  box(8, 20, 36, 76, '#6f3f1b', 8) +
    shape('M8 26L26 2 44 26V90q-18 8-36 0z', '#a9683a>#d59a58>#b8713a') +
    shape('M8 26L26 2 44 26q-18 8-36 0z', '#f0cf9a>#e2b473') +
    line('M20 44v30M31 38v22', '#9a5d2e', 3, 'opacity=".7"'),
);

/** Somebody thinks of this. */
export function thought(wish: Drawing): Drawing {
  // The longer side becomes 62 and the middle lands on (67, 56) of the balloon: a wolf of 128 by
  // 128 is scaled by 0.484 and starts at (36, 25).
  const scale = 62 / Math.max(wish.width, wish.height);
  const [x, y] = [67 - (wish.width * scale) / 2, 56 - (wish.height * scale) / 2];
  return drawing(128, 128, inside(icon('thought-balloon')) + inside(wish, x, y, scale));
}

/**
 * drawingsOf spreads these into the pictures of each board, so a key that changes here must change
 * wherever a cast or a scene names it, as with thinks-sheep or stake.
 */
export const common: Record<string, Drawing> = {
  'thinks-cabbage': thought(icon('leafy-green')),
  'thinks-sheep': thought(icon('ewe')),
  'thinks-wolf': thought(wolf()),
  'grey-wolf': wolf(),
  'grey-wolf-shut': wolf(lid(62) + lid(89)),
  stake,
  'swimming-duck': drawing(
    128,
    112,
    oval(60, 98, 52, 11, '#ffffff', 'opacity=".45"') + cut('M0 0H128V98H0z', inside(icon('duck'))),
  ),
  'takes-back': drawing(
    80,
    80,
    line('M22 62A31 31 0 1 1 58 62', '#ffffff', 9) +
      shape(
        'M8 50L34 54 20 74z',
        '#ffffff',
        'stroke="#ffffff" stroke-width="4" stroke-linejoin="round"',
      ),
  ),
};
