// What many things are made of.
import { strokesOf } from '../glyphs';
import { shade } from '../svg';
import { box, disc, lit, oval, times } from './shapes';

export const wood = '#b8713a';
export const paleWood = '#dca566';
export const enamel = '#f4f1ea';
/**
 * Used as it is for the piano's pedals and the clock's rod, and through lit for the bob, so a
 * change here recolours them together.
 */
export const gold = '#e9b23f';

/** Something thick: a lit face on a darker rim, with light along its upper edge. */
export const plank = (
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  radius = 6,
): string =>
  box(x, y, width, height, shade(colour, -0.28), radius) +
  box(x, y, width, height - Math.min(6, height * 0.25), lit(colour, 0.6), radius) +
  box(x + radius * 0.7, y + 2.5, width - radius * 1.4, 3.5, shade(colour, 0.4), 1.7);

/** The soft shade of a large thing on the floor. */
export const shadow = (width: number, x = 0): string =>
  oval(x, -8, width / 2, 8, '#4a2418', 'opacity=".2"');

/**
 * The dark disc is offset by a fixed 1.5 and 2.5, while the highlight scales: at radius 10 it sits
 * 3 left and 3 up, with radius 3.5.
 */
export const knob = (x: number, y: number, radius = 7, colour = '#ffcf5c'): string =>
  disc(x + 1.5, y + 2.5, radius, shade(colour, -0.4)) +
  disc(x, y, radius, colour) +
  disc(x - radius * 0.3, y - radius * 0.3, radius * 0.35, '#fff', 'opacity=".7"');

/** A leg that stands on the floor. */
export const leg = (x: number, height: number, colour: string, width = 16): string =>
  box(x - width / 2, -8 - height, width, height, lit(shade(colour, -0.18)), 4);

/**
 * The knob sits 2 above the true middle because the plank's lit face stops up to 6 short of its
 * lower edge.
 */
export const drawer = (
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
): string =>
  plank(x, y, width, height, shade(colour, 0.12), 6) + knob(x + width / 2, y + height / 2 - 2, 8);

/**
 * Size is the distance from the centre to a petal's middle, not the flower's radius: petals add
 * 0.72 of it, so size 10 reaches 17.2. The yellow heart comes last, over the petals.
 */
export const bloom = (x: number, y: number, size: number, colour: string): string =>
  times(5, (i) =>
    disc(x + Math.sin(i * 1.257) * size, y - Math.cos(i * 1.257) * size, size * 0.72, colour),
  ) + disc(x, y, size * 0.5, '#ffd977');

/** Marks that no character table has. */
const marks: Record<string, string[]> = {
  '？': [
    'M300 600C300 760 410 840 530 840C660 840 750 750 750 640C750 480 580 470 580 330L470 330C470 520 640 530 640 640C640 700 590 740 530 740C460 740 410 690 410 600Z',
    'M470 220L580 220L580 110L470 110Z',
  ],
  '，': [
    'M150 60C210 60 250 20 250 -40C250 -130 190 -190 110 -210L100 -170C160 -140 185 -100 180 -60C110 -75 70 -40 70 0C70 35 105 60 150 60Z',
  ],
};

/** Brush characters beside each other, or below each other, around a point. */
export function written(
  words: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  way: 'across' | 'down' = 'across',
): string {
  // Spreading splits by code point, so a rare character stored as two units stays whole.
  const letters = [...words];
  const signs = letters.map((letter, i) => {
    // Centres the row on the given point: four letters at size 50 shift by -78, -26, 26 and 78, a
    // single letter by 0.
    const shift = (i - (letters.length - 1) / 2) * size * 1.04;
    const [left, top] = way === 'across' ? [x + shift, y] : [x, y + shift];
    // Own marks take precedence; the lookup in the glyph table runs only for a letter without one.
    const strokes = (marks[letter] ?? strokesOf(letter).strokes).map(
      (stroke) => `<path d="${stroke}"/>`,
    );
    // Glyph outlines are drawn on a grid of 1024 units.
    const zoom = size / 1024;
    // Reads from right to left: the glyph's middle (512, 388) moves to the origin, the negative
    // scale flips its upward y axis, and the result goes to its place. At size 50, a point at
    // height 900 ends 25 above the centre.
    return `<g transform="translate(${left} ${top}) scale(${zoom} ${-zoom}) translate(-512 -388)">${strokes.join('')}</g>`;
  });
  // The outline thickens the strokes and shrinks with each sign's scale: 22 becomes about 1.1 at
  // size 50.
  return `<g fill="${colour}" stroke="${colour}" stroke-width="22" stroke-linejoin="round">${signs.join('')}</g>`;
}
