// A bird that draws slips of paper, and the table of the old man who feeds it.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { at, box, disc, line, oval, shape, times } from '../../../../art/pictures/things/shapes';

/**
 * Drawn around its own origin, so that the slip can place and shrink it as one piece. Later shapes
 * cover earlier ones: the tail lies behind the body, the wing and the eye in front.
 */
const bird = (): string =>
  shape('M-34-6Q-70-30-84-12Q-60-2-36 12z', '#f2b31f #d98a14') +
  oval(0, 0, 42, 36, '#ffe25c>#ffcf2e>#e8a51a') +
  disc(22, -34, 27, '#ffe76a>#ffd23a>#eeb01f') +
  shape('M-22-8Q0-20 14 6Q-12 26-34 6z', '#f2b31f #d98a14') +
  shape('M46-40L68-32L46-24z', '#f0742a') +
  disc(30, -38, 6, '#3a2418') +
  disc(32, -40, 2, '#ffffff') +
  disc(18, -24, 6, '#ff9a5c', 'opacity=".7"') +
  line('M16-60q-4-14 6-18M22-60q4-12 12-12', '#e8a51a', 5) +
  line('M-8 34v12M12 34v12', '#f0742a', 5);

/**
 * Drawn around its middle, so the turn does not shift it from its place.
 */
const seed = (x: number, y: number, turn: number) =>
  at(x, y, shape('M0-13Q11 4 0 13Q-11 4 0-13z', '#4a4038') + line('M0-8V8', '#f4efe4', 3), 1, turn);

/** The slip stands in a wooden block; the bird sits on it. */
const slip = (): Drawing =>
  drawing(
    240,
    310,
    box(-86, 88, 172, 42, '#c98648 #8a4f24', 10) +
      box(-78, 84, 156, 12, '#e5ac6c', 6) +
      box(-76, -74, 152, 172, '#a8281f', 8) +
      box(-70, -68, 140, 160, '#fffaf0 #f7e6c4', 5) +
      box(-60, -58, 120, 140, 'none', 3, 'stroke="#d9483b" stroke-width="3"') +
      at(-6, -112, bird(), 0.8),
    -120,
    -178,
  );

/**
 * Counted from 0, the 14 medallions run from x 36 to 36 + 13 * 72 = 972, which with a radius of 21
 * stays inside the width of 1000. The rim comes after the cloth and covers its top edge. The seeds
 * come last; with 12 added, their middles lie between 6 and 18, on the rim that is 34 high.
 */
const table = (): Drawing =>
  drawing(
    1000,
    660,
    box(0, 10, 1000, 650, '#c8372c #9c2418 #7a1a12') +
      times(14, (i) =>
        at(
          36 + i * 72,
          84,
          disc(0, 0, 21, '#e8a51a', 'opacity=".5"') + box(-8, -8, 16, 16, '#b02c20', 2),
        ),
      ) +
      box(0, 0, 1000, 34, '#d99a58 #a9642c', 6) +
      [
        [250, -6, 40],
        [282, 4, 100],
        [736, 2, 70],
        [768, -4, 20],
        [706, 6, 130],
      ]
        .map(([x, y, turn]) => seed(x, y + 12, turn))
        .join(''),
  );

/**
 * Both pictures are built once, when the module loads.
 */
export const drawings: Record<string, Drawing> = {
  'bird-slip': slip(),
  'bird-table': table(),
};
