// What a bullfighter wears when he is 人, layer by layer.
import { strokesOf } from '../../../../art/pictures/glyphs';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
  disc,
  line,
  lit,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/** 人 as wide cloth, in a square of 256. */
const cloth = (colour: string, weight: number): string =>
  `<g transform="translate(128 128) scale(.25 -.25) translate(-512 -388)" fill="${colour}" stroke="${colour}" stroke-width="${weight}" stroke-linejoin="round">${strokesOf(
    '人',
  )
    .strokes.map((stroke) => `<path d="${stroke}"/>`)
    .join('')}</g>`;

/**
 * Shared by the trouser seams and the jacket's trim, so the two layers look like one suit.
 */
const gold = '#ffd24a';

/** Wider than the square: his shoes are out of it. */
const trousers = drawing(
  300,
  256,
  at(
    22,
    0,
    cut('M-22 122H278V256H-22z', cloth('#1d3a7a', 150) + cloth('#2f57b0', 118)) +
      line('M78 140L24 204M158 140L236 204', gold, 6, 'stroke-dasharray="1 12"') +
      cut('M-22 192H278V256H-22z', cloth('#fff6e0', 118)),
  ),
);

/**
 * Built from back to front: a dark shape, then a slightly smaller blue one that leaves the dark as
 * an outline, then shirt, trim and hat. The middle is x 122, not 128; the shoulder discs at 72 and
 * 172 lie 50 to either side of it. Buttons go down in steps of 11, at 108, 119 and 130.
 */
const jacket = drawing(
  256,
  256,
  shape('M86 86Q122 104 158 86L186 104 176 132Q122 146 68 132L58 104z', '#1d3a7a') +
    shape('M88 90Q122 108 156 90L180 106 172 129Q122 141 72 129L64 106z', lit('#2f6fd0')) +
    line('M122 100V136', '#fff', 12) +
    line('M104 98L106 136M140 98L138 136', gold, 5) +
    disc(72, 108, 12, gold) +
    disc(172, 108, 12, gold) +
    times(3, (i) => disc(122, 108 + i * 11, 3, '#1d3a7a')) +
    shape('M84 46Q122 26 160 46L154 30Q122 4 90 30z', '#22284e') +
    line('M86 44Q122 26 158 44', gold, 4),
);

/**
 * The bright shape lies inside the dark one, 14 to 136 against 6 to 144, which leaves an edge of 8
 * at the sides. The waistband comes after both and covers their upper ends.
 */
const shorts = drawing(
  150,
  100,
  shape('M38 8H112L144 74 98 92 75 52 52 92 6 74z', '#8f1420') +
    shape('M42 12H108L136 72 100 85 75 42 50 85 14 72z', lit('#f0323c')) +
    box(38, 6, 74, 14, '#ffd24a', 6) +
    written('福', 75, 33, 27, '#ffe27a') +
    disc(36, 62, 5, '#ffe27a') +
    disc(114, 62, 5, '#ffe27a'),
);

/**
 * The jacket fills a square of 256, while the trousers need 300 in width: their content is shifted
 * by 22, half of the extra 44, so its square stays in the middle.
 */
export const drawings: Record<string, Drawing> = {
  'matador-trousers': trousers,
  'matador-jacket': jacket,
  'lucky-shorts': shorts,
};
