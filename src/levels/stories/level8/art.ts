// The pennant that the quack wants before he looks at anybody, and the needle that embroiders it.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import { box, disc, line, lit, oval, times } from '../../../../art/pictures/things/shapes';

const gold = '#ffd76a';

/** Four words in a row, 96 apart; two of them are not finished and lie on nodes of their own. */
const pennant = drawing(
  540,
  256,
  box(0, 6, 540, 14, lit('#c98a35'), 7) +
    disc(13, 13, 12, '#e9b23f') +
    disc(527, 13, 12, '#e9b23f') +
    times(36, (i) => line(`M${27 + i * 13.9} 226V246`, '#e9b23f', 6)) +
    box(20, 14, 500, 216, '#d9342f #b01f22', 4) +
    box(30, 26, 480, 194, 'none', 4, `stroke="${gold}" stroke-width="4"`) +
    written('妙手回', 222, 74, 92, gold) +
    written('医者', 174, 170, 92, gold) +
    written('心', 414, 170, 92, gold),
);

/** A stitch: one horizontal stroke. */
const stitch = drawing(
  230,
  34,
  box(0, 2, 230, 30, '#7a4310', 15) +
    box(5, 7, 220, 20, '#ffe08a #d08a1c', 10) +
    box(14, 10, 190, 4, '#fff6d0', 2),
);

const needle = drawing(
  60,
  240,
  `<path d="M20 84L30 238L40 84Z" fill="#fff" stroke="#fff" stroke-width="10" stroke-linejoin="round"/>` +
    box(10, 2, 40, 96, '#ffffff', 18) +
    `<path d="M23 84L30 230L37 84Z" fill="#8fa3b8"/>` +
    box(15, 7, 30, 86, lit('#d9342f'), 13) +
    times(5, (i) => line(`M17 ${22 + i * 14}L43 ${16 + i * 14}`, gold, 5)),
);

/** To sit on, for a stroke that has stepped down. */
const cushion = drawing(
  230,
  76,
  oval(115, 44, 113, 31, '#6a1f2a') +
    oval(115, 34, 113, 31, lit('#c2453f')) +
    oval(115, 32, 88, 22, 'none', `stroke="${gold}" stroke-width="4"`),
);

export const drawings: Record<string, Drawing> = { pennant, stitch, cushion, 'red-needle': needle };
