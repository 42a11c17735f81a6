// A healer's hut on a green morning: herbs under the beams, jars, a table for the gourd. And a bar of gold.
import { hills } from '../../../../art/pictures/places/land';
import { place, put } from '../../../../art/pictures/places/place';
import { floorBoards, sunbeam, wall, window } from '../../../../art/pictures/places/room';
import { sky } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/** Tied at the top, it hangs head down. */
const bunch = (x: number, y: number, leaves: string, blossoms: string, size = 1): string =>
  at(
    x,
    y,
    line('M0-46V6', '#7a5230', 5) +
      times(7, (i) => {
        // Seven stems spread from -39 to 39 degrees in steps of 13, with the middle one, i = 3,
        // hanging straight down.
        const turn = (i - 3) * 13;
        // Each stem is drawn straight down and then turned around the origin, which is where the
        // bunch is tied. With turn -39 the angle is 39, which swings the first stem to the left.
        // Later stems are painted over earlier ones, and the band added after the loop hides the
        // point where they meet.
        return `<g transform="rotate(${-turn})">${
          line('M0 0V96', shade(leaves, -0.15), 5) +
          shape('M0 30q20 8 22 34q-20-4-22-20zM0 52q-20 8-22 34q20-4 22-20z', leaves) +
          disc(0, 104, 11, blossoms) +
          disc(-3, 101, 4, shade(blossoms, 0.5))
        }</g>`;
      }) +
      box(-15, -4, 30, 15, '#e8c27a', 5),
    size,
  );

/**
 * The jar stands on y 0 with x as its middle, so a shelf can set it down without knowing its
 * height. The lid reaches from -80 to -62 and overlaps the body by 4, which leaves no gap.
 */
const jar = (x: number, colour: string): string =>
  at(
    x,
    0,
    box(-28, -66, 56, 66, lit(colour), 16) +
      box(-20, -80, 40, 18, shade(colour, -0.2), 6) +
      box(-15, -46, 30, 26, '#fff3d6', 4),
  );

/**
 * Jars are spread evenly around the middle. Three colours give x of -68, 0 and 68, and with jars
 * 56 wide there are 12 between them. The board grows with the count, here to 216, and sticks out
 * 12 beyond the outer jars.
 */
const shelf = (x: number, y: number, colours: string[]): string =>
  at(
    x,
    y,
    colours.map((colour, i) => jar((i - (colours.length - 1) / 2) * 68, colour)).join('') +
      plank(-colours.length * 36, 0, colours.length * 72, 16, '#a8703c', 4),
  );

/**
 * The legs come first, so that the rail and then the top cover their upper ends. The top begins at
 * y 0, the height at which something placed on the table would stand.
 */
const table = at(
  30,
  0,
  line('M-130 20L-146 260M130 20L146 260', '#7a4a28', 26) +
    box(-160, 24, 320, 40, shade('#a8683a', -0.18), 4) +
    plank(-182, 0, 364, 34, '#c98a4e', 8),
);

/**
 * Painted from back to front. The bunches hang at -400 and their strings go up 46, to -446, which
 * lies within the beam from -470 to -426. At size 0.9 the string still reaches it, ending near
 * -441. A change to the beam or to the bunches needs the other adjusted. The landscape is handed
 * to the window as its view and uses coordinates of its own.
 */
const hut = place(
  wall('#dcc08a #e8d3a0', 'boards', '#cfae74', 200),
  window(
    248,
    -170,
    210,
    250,
    sky('#bfeadf #f2fbe0', 130) +
      hills(70, 70, '#9ad08a #6fb56a', '#dcf4b8', 4) +
      line('M-70 130V-130M-40 130V-130M66 130V-130', '#5fa84e', 14) +
      shape('M-70-60q50 0 64 30q-44 6-64-30zM66-20q-46 0-60 30q44 4 60-30z', '#4f9a44'),
    '#a8703c',
  ),
  box(-500, -470, 1000, 44, lit('#8a5630')) + box(-500, -432, 1000, 10, '#5f3a20'),
  times(5, (i) => box(-470 + i * 230, -900, 40, 440, lit('#8a5630'), 4)),
  bunch(-300, -400, '#6fae5a', '#f28ab0') +
    bunch(-180, -400, '#8fb84e', '#ffd24a', 0.9) +
    bunch(245, -400, '#5a9a6a', '#c98af0', 0.9) +
    bunch(370, -400, '#6fae5a', '#ffd24a'),
  shelf(-290, -150, ['#b5563a', '#4f8a8a', '#c98a3a']),
  floorBoards(200, '#c4905a #9a6a3e', '#7a4e2c'),
  sunbeam(190, 200, 260, 700, '#fff6cf', 0.3, -80),
  table,
  oval(-190, 300, 190, 62, '#8fae5a') +
    oval(-190, 296, 190, 60, '#b9d07a') +
    oval(-190, 296, 160, 48, '#c9dc90') +
    oval(-190, 296, 120, 34, '#b9d07a'),
  put('potted-flower', 440, 250, 1),
);

/** Two bellies, a waist and a stem; what it holds is written on it. */
const gourd = drawing(
  360,
  400,
  line('M180 40Q176 18 206 8', '#6f8a3a', 14) +
    shape(
      'M180 28C236 28 270 66 270 112C270 146 250 160 250 176C250 194 346 206 346 292C346 362 274 396 180 396S14 362 14 292C14 206 110 194 110 176C110 160 90 146 90 112C90 66 124 28 180 28z',
      '#b98a3e',
    ) +
    shape(
      'M178 28C232 28 264 66 264 110C264 144 244 160 244 178C244 196 338 208 338 290C338 356 270 388 178 388S18 356 18 290C18 208 112 196 112 178C112 160 92 144 92 110C92 66 124 28 178 28z',
      '#fff0c4>#f5d68e>#dca94e',
    ) +
    line('M112 176Q178 200 244 176', '#d8483a', 15) +
    line('M50 280Q54 240 96 222M118 96Q122 66 150 56', '#ffffff', 12, 'opacity=".7"'),
);

/**
 * The dark shape is painted first and ends 8 lower than the gold one, so it shows as a thick lower
 * edge. The character is centred at 95, half the width of 190.
 */
const bar = drawing(
  190,
  120,
  shape('M38 20H152L184 92H6Z', '#b87a12') +
    shape('M38 14H152L184 84H6Z', '#ffe27a #f0a81e') +
    shape('M46 6H144L152 22H38Z', '#fff2b0') +
    written('金', 95, 53, 56, '#a8640c') +
    line('M30 74L48 32', '#ffffff', 7, 'opacity=".7"'),
);

/**
 * Pictures are found by these keys and not by the constants above: the bar is 'months-of-gold'.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-herb-hut': hut,
  'medicine-gourd': gourd,
  'months-of-gold': bar,
};
