// A pot of thin porridge, and what becomes of it.
import type { Drawing } from '../../../../art/pictures/svg';
import {
  box,
  disc,
  line,
  lit,
  oval,
  type Table,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Builds a whole pot round the colour of its soup. The order is the depth: handles, body, rim,
 * soup, then floats and last over, so what is passed as over stands above whatever floats.
 */
const pot = (soup: string, floats = '', over = ''): Drawing =>
  thing(
    420,
    330,
    box(-206, -226, 44, 62, lit('#7a4a30'), 20),
    box(162, -226, 44, 62, lit('#7a4a30'), 20),
    `<path d="M-182 -250H182Q176 -40 84 -6H-84Q-176 -40 -182 -250Z" fill="#a8653c"/>`,
    `<path d="M-182 -250H-60Q-74 -60 -20 -6H-84Q-176 -40 -182 -250Z" fill="#c07d50"/>`,
    oval(0, -252, 190, 44, '#6d3f27'),
    oval(0, -250, 172, 34, soup),
    floats,
    over,
  );
/**
 * Twelve dots 24 apart, from -130 to 134. Their heights look scattered but come from the index, so
 * they are the same each time: for i = 1 it is -252 + 17 - 14 = -249.
 */
const bits = (colour: string, radius = 6) =>
  times(12, (i) => disc(-130 + i * 24, -252 + ((i * 17) % 30) - 14, radius, colour));

/**
 * Holds functions, so nothing is drawn until the table is walked below.
 */
const table: Table = {
  'porridge-thin': () =>
    pot('#dfeef2', line('M-80 -256Q-50 -264 -20 -256M30 -244Q60 -252 90 -244', '#ffffff', 6)),
  'porridge-red': () => pot('#e2452c', bits('#8f1d12')),
  'porridge-salty': () => pot('#9fc48a', bits('#ffffff', 9)),
  'porridge-hairy': () =>
    pot(
      '#d8b184',
      times(9, (i) => line(`M${-130 + i * 30} -262q8 -26 22 -34`, '#f08a2c', 6)),
    ),
  'porridge-rice': () =>
    pot(
      '#fff6df',
      bits('#ffffff', 10),
      times(5, (i) => disc(-110 + i * 54, -270 - ((i * 13) % 18), 15, '#fffaf0')),
    ),
  'kitten-ears': () =>
    thing(
      110,
      60,
      `<path d="M-50 0L-44 -54L-8 -18Z M50 0L44 -54L8 -18Z" fill="#f08a2c" stroke="#fffaf0" stroke-width="5" stroke-linejoin="round"/>`,
      `<path d="M-40 -10L-38 -38L-20 -18Z M40 -10L38 -38L20 -18Z" fill="#ffc9b0"/>`,
    ),
};
/**
 * Draws each entry once as the module loads and keeps the result under the same name.
 */
export const drawings: Record<string, Drawing> = Object.fromEntries(
  Object.entries(table).map(([name, draw]) => [name, draw()]),
);
