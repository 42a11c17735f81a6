// What children of the lane play with and hunt.
import { type Drawing, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  line,
  lit,
  mirrored,
  oval,
  shape,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Shapes are placed around x = 0 with heights as negative y, so the ground lies near y = 0. The
 * keys are the picture names that scene.ts asks for, and art.ts spreads this record before the
 * visitors: a key used in both would show the visitor's drawing.
 */
export const games: Record<string, Drawing> = {
  marbles: thing(
    150,
    70,
    oval(
      0,
      -34,
      70,
      28,
      'none',
      'stroke="#fff" stroke-width="5" stroke-dasharray="16 5" opacity=".85"',
    ),
    times(6, (i) => {
      // Needs a row for every index that times hands in; a seventh marble without its row would
      // fail on taking undefined apart. The three at the back come first, so a marble in front
      // covers the shadow of one behind it.
      const [x, y] = [
        [-30, -40],
        [-4, -50],
        [24, -40],
        [-16, -24],
        [12, -22],
        [44, -26],
      ][i];
      // Goes by the same index as the places, so both lists must grow together.
      const colour = ['#3f8fd0', '#e4574c', '#57a773', '#f2b33d', '#9a6fd0', '#3fb0b8'][i];
      // The order of joining is the order of painting: shadow, ball, glint. For the first marble
      // at (-30, -40) the shadow lies at (-28, -32), and the glint starts at (-35, -37), inside
      // the radius of 10.
      return (
        oval(x + 2, y + 8, 10, 4, '#3a2a2a', 'opacity=".3"') +
        disc(x, y, 10, `${shade(colour, 0.4)} ${colour}`) +
        line(`M${x - 5} ${y + 3}q5-8 10-4`, '#fff', 3, 'opacity=".8"')
      );
    }),
  ),
  slingshot: thing(
    90,
    110,
    line('M0-6V-50L-28-92M0-50L28-92', '#7d4a2f', 17) + line('M-3-8V-50L-30-90', '#b8713a', 7),
    line('M-28-92Q-8-58 0-66T28-92', '#e4574c', 5) + box(-10, -74, 20, 13, '#6a4030', 4),
  ),
  cicada: thing(
    80,
    100,
    mirrored(0, shape('M-4-66Q-36-70-30-12-14-8-4-44z', '#d9f0e4 #a9cfc0', 'opacity=".85"')) +
      shape('M-4-66Q-36-70-30-12-14-8-4-44z', '#d9f0e4 #a9cfc0', 'opacity=".85"'),
    shape('M0-88Q20-88 18-62 16-24 0-8-16-24-18-62-20-88 0-88z', '#3a3f3a>#5a6652>#2a2e2b'),
    times(3, (i) => line(`M-12 ${-48 + i * 11}q12 6 24 0`, '#8fa06a', 3)),
    disc(-17, -82, 7, '#c8563c') + disc(17, -82, 7, '#c8563c'),
  ),
  dragonfly: thing(
    134,
    116,
    times(4, (i) =>
      at(
        i % 2 ? 8 : 16,
        -60,
        oval(0, -26, 9, 27, '#eafaff', 'opacity=".85" stroke="#8fb8c4" stroke-width="2"'),
        1,
        [-34, -60, 146, 120][i],
      ),
    ),
    line('M-56-54L10-60', '#d8442f', 7) + line('M4-60H24', '#b8321f', 14),
    disc(36, -61, 10, '#c8563c') + disc(39, -64, 4, '#5a2418'),
  ),
  'iron-hoop': thing(
    140,
    130,
    oval(-6, -6, 44, 5, '#4a2418', 'opacity=".2"'),
    disc(-10, -60, 50, 'none', 'stroke="#59616d" stroke-width="9"') +
      disc(-12, -62, 50, 'none', 'stroke="#9aa5ad" stroke-width="3"'),
    line('M34-32Q46-40 38-50M36-34L62-118', '#8a5230', 7),
  ),
  shuttlecock: thing(
    124,
    150,
    times(5, (i) =>
      at(
        0,
        -24,
        shape(
          'M0 0Q-17-60 0-118Q17-60 0 0z',
          lit(['#e4574c', '#f2b33d', '#57a773', '#3f8fd0', '#e67a8b'][i]),
        ),
        1,
        (i - 2) * 15,
      ),
    ),
    oval(0, -18, 26, 8, '#c3ccd3') +
      oval(0, -13, 26, 8, '#8f99a5') +
      box(-8, -36, 16, 18, lit('#d9a25b'), 4),
  ),
};
