// Small things of old tales.
import { shadow, written } from './parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Draws props from old stories, layering each from the back to the front. The pot takes its soup
 * as a paint and builds the rest itself: steam first, then foot and bowl, rim, soup, food and
 * chimney. The seven pieces of food read their x and y from two lists of equal length, so a new
 * piece needs a value in both and a higher count. They keep clear of the middle, where the
 * chimney's foot covers -26 to 26.
 */
const steamingPot = (soup: string) =>
  thing(
    280,
    260,
    faint(0.6, line('M-60-206q-14-14 0-28t0-20M64-206q14-14 0-28t0-20', '#fff', 8)),
    shadow(180),
    shape('M-34-40L-58-10H58L34-40z', lit('#a9702c')),
    shape('M-110-132H110Q106-50 40-38H-40Q-106-50-110-132z', lit('#d9943c')),
    oval(0, -134, 112, 26, '#f4c46a') + oval(0, -136, 98, 20, soup),
    times(7, (i) =>
      disc(
        [-70, -50, 54, 78, -84, 66, -44][i],
        [-138, -126, -142, -132, -130, -124, -146][i],
        8,
        ['#f7a8a0', '#8fdc7a', '#fff3dc'][i % 3],
      ),
    ),
    shape('M-26-136L-18-216H18L26-136Q0-124-26-136z', lit('#e0a24a')) +
      oval(0, -216, 18, 6, '#5a3020') +
      shape('M-8-214Q0-240 8-214z', '#ff9d3c'),
    disc(-120, -104, 14, 'none', 'stroke="#a9702c" stroke-width="8"') +
      disc(120, -104, 14, 'none', 'stroke="#a9702c" stroke-width="8"'),
  );

/**
 * The coin's thickness is a dark disc 4 below the bright one, and its hole is a dark square, not
 * an opening. The bottle's glass is painted before the gold, so the gold is not dimmed by it. Each
 * leaf grows 40 upward from its own zero point and is then turned, so x and y give the place of
 * its stem, and a turn of 20 leans it to the right. The lists of leaves and beans are joined
 * without a separator because thing takes strings.
 */
export const tales: Table = {
  'copper-coin': () =>
    thing(
      130,
      130,
      disc(0, -60, 58, '#8a5a20') +
        disc(0, -64, 58, lit('#e0a94a')) +
        disc(0, -64, 48, 'none', 'stroke="#b57a2c" stroke-width="5"'),
      box(-14, -78, 28, 28, '#8a5a20', 2) +
        written('通', 33, -64, 25, '#8a5a20') +
        written('宝', -33, -64, 25, '#8a5a20') +
        written('吉', 0, -96, 25, '#8a5a20') +
        written('祥', 0, -33, 25, '#8a5a20'),
    ),
  // The soup oval, 98 by 20, lies inside the rim of 112 by 26, so a paler ring stays around this
  // colour.
  hotpot: () => steamingPot('#e4502c'),
  'treasure-bottle': () =>
    thing(
      140,
      200,
      shadow(90),
      glow(0, -70, 66, '#ffe27a', 0.7),
      shape(
        'M-18-176H18L16-136Q58-116 58-70 56-10 20-8H-20Q-56-10-58-70-58-116-16-136z',
        '#bfe6ea',
        'opacity=".8"',
      ),
      shape('M-52-56Q-20-72 0-60T52-56Q48-12 20-10H-20Q-48-12-52-56z', '#ffd94f #e09a2c') +
        times(6, (i) => disc(-34 + i * 13, -44 + (i % 2) * 14, 6, '#fff0a0')),
      box(-22, -192, 44, 20, lit('#c98a4b'), 6) +
        shape('M-40-96Q-34-120-22-126L-20-116Q-30-108-32-90z', '#fff', 'opacity=".8"'),
    ),
  'wooden-fish': () =>
    thing(
      200,
      150,
      shape('M-78-14H78L64-40H-64z', lit('#d9473f')) +
        oval(0, -70, 74, 50, lit('#c9743c')) +
        oval(-20, -94, 34, 14, '#f0b07a', 'opacity=".7"'),
      line('M-56-54Q0-34 58-56', '#5a2f1c', 12) +
        disc(-42, -84, 8, '#5a2f1c') +
        disc(42, -84, 8, '#5a2f1c'),
      line('M40-118L92-142', '#8a5a3c', 8) + disc(34, -116, 13, lit('#8a5a3c')),
    ),
  'red-beans': () =>
    thing(
      230,
      196,
      line('M-60-10Q-30-90 50-150M-34-70Q-70-90-74-120M6-112Q50-100 70-110', '#7a5a3c', 7),
      [
        [-74, -124, -30],
        [-20, -104, -60],
        [52, -152, 20],
        [70, -112, 60],
        [-52, -50, -80],
      ]
        .map(([x, y, turn]) =>
          at(x, y, shape('M0 0Q-15-18 0-40 15-18 0 0z', lit('#6fae4a')), 1, turn),
        )
        .join(''),
      [
        [-44, -86],
        [-10, -70],
        [20, -96],
        [36, -122],
        [4, -128],
        [-62, -104],
      ]
        .map(([x, y]) => disc(x, y, 12, lit('#d9352f')) + disc(x - 4, y - 5, 3.5, '#ffb0a6'))
        .join(''),
    ),
};
