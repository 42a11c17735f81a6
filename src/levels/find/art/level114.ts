// A lane in the last sun. Everybody has a shadow, but six of them tell what their owners would not.

import { slabs } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, streaks, sun } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { somebody } from '../somebody';

/** On the wall behind, a little larger than who throws it. */
const shadowOf = (shapes: string): string =>
  `<filter id="shadow" filterUnits="userSpaceOnUse" x="-130" y="-350" width="260" height="370" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 .33 0 0 0 0 .2 0 0 0 0 .4 0 0 0 .72 0"/></filter><g filter="url(#shadow)">${at(30, -6, shapes, 1.14)}</g>`;

/**
 * The shadow goes in first, so that the figure stands in front of it; it is shifted to the right
 * and 1.14 times as large. Without a second argument the shadow tells the truth, as with the girl,
 * the rooster and the grandpa. A shadow that holds something up high needs more than the usual 256
 * of height: the one with the poultry leg gets 326.
 */
const pair = (who: string, shadow = who, height = 256): Drawing =>
  thing(246, height, shadowOf(shadow), at(-44, -2, who));

const tall = 190;
const man = somebody('man', 0, 0, tall);
const fisher = somebody('peasant', 0, 0, tall);
const girl = somebody('girl/laugh', 0, 0, 160);
/**
 * The balloon is drawn after its thread, to cover the end of it at -130.
 */
const balloon = line('M26-42Q50-90 44-130', '#8a5a6a', 3) + standing('balloon', 46, -116, 72);

/**
 * The x is the middle: the top edge runs from x - 104 to x + 104, and the two pegs sit at equal
 * distances from it, 74 to 84 on either side. Sheets at 196 and 396 overlap by 8, so no gap shows
 * between them.
 */
const sheet = (x: number): string =>
  shape(
    `M${x - 104} 214Q${x} 226 ${x + 104} 214L${x + 100} 486Q${x} 500 ${x - 100} 486z`,
    '#fffaf0 #f6dcc4',
  ) +
  line(`M${x - 60} 230L${x - 64} 470M${x + 50} 232L${x + 56} 474`, '#e8c4ac', 4, 'opacity=".6"') +
  times(2, (i) => box(x - 84 + i * 158, 204, 10, 24, lit('#c98a4b'), 3));

/**
 * Painted from back to front. The wall reaches down to 86 and the slabs begin at 84, so that
 * nothing shines through between them. The posts come before the sheets, which hang over their
 * inner edges.
 */
const lane = place(
  sky('#f08a5c #ffb86a #ffe2a0', -150),
  streaks('#fff0c4', 3, -640, -260),
  sun(-250, -330, '#ffb52e', 54),
  cloud(230, -370, 1.1, '#ffe0c0', '#f4b090'),
  box(-500, -214, 1000, 300, '#fff3da #f7d3a8'),
  box(-500, -246, 1000, 34, '#8a5f66 #6f4a58'),
  times(26, (i) => disc(-490 + i * 40, -212, 17, lit('#96696c'))),
  box(-500, 58, 1000, 26, '#c98f7c #b07868'),
  slabs(84, '#e8b088 #cf8c78 #a86a70', '#8a5464', '#ffdcb0'),
  glow(-260, 160, 420, '#ffe29a', 0.5),
  line('M-500 212Q-290 222-96 208M96 208Q290 222 500 212', '#7a5060', 6),
  box(-102, 196, 12, 300, lit('#8a5f50'), 5) + box(90, 196, 12, 300, lit('#8a5f50'), 5),
  [-396, -196, 196, 396].map(sheet).join(''),
);

/**
 * A name may stand in one picture file only: art.ts throws while loading when another file has it,
 * too.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-shadow-lane': lane,
  'kitten-with-shadow': pair(standing('cat', 0, 0, 110), standing('tiger', 6, 0, 152)),
  'dieter-with-shadow': pair(
    man + standing('leafy-green', 34, -44, 48),
    man + at(4, -204, standing('poultry-leg', 0, 46, 92), 1, -20),
    326,
  ),
  'fisher-with-shadow': pair(
    fisher + standing('fish', 34, -36, 34),
    fisher + standing('spouting-whale', 6, -164, 108),
    334,
  ),
  'grandma-with-shadow': pair(
    somebody('grandma', 0, 0, tall) + line('M32 0V-66q0-12 12-10', '#8a5a3c', 7),
    standing('woman-dancing', 0, 0, 176),
  ),
  'strongman-with-shadow': pair(
    somebody('strongman/angry', 0, 0, tall + 8),
    standing('rabbit', 0, 0, 150),
  ),
  'reader-with-shadow': pair(
    somebody('boy', 0, 0, 160) + standing('open-book', 0, -28, 62),
    standing('monkey', 0, 0, 144),
  ),
  'girl-with-shadow': pair(girl + balloon),
  'rooster-with-shadow': pair(standing('rooster', 0, 0, 130)),
  'grandpa-with-shadow': pair(somebody('grandpa', 0, 0, tall) + standing('umbrella', 8, -92, 110)),
};
