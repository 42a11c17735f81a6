// A hall with a trap, a roof that hangs in the air, and 女 who needs one.
import { loosePart } from '../../../../art/pictures/glyphs';
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing, sticker } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { arrow, sign } from '../me';

/**
 * Odd rows shift by 65, half the step of 130, and the -65 starts even rows outside the left edge,
 * so no gap shows there. The opacity comes from row and column and not from chance, so the wall is
 * the same each time: row 0, column 1 gives 5 % 4 = 1 and thus 0.47.
 */
const bricks = (x: number, y: number, rows: number, columns: number, colour: string): string =>
  times(rows, (row) =>
    times(columns, (i) =>
      box(
        x + i * 130 + (row % 2) * 65 - 65,
        y + row * 66,
        124,
        60,
        colour,
        8,
        `opacity="${0.35 + ((row * 7 + i * 5) % 4) * 0.12}"`,
      ),
    ),
  );

/**
 * The glow comes first, to lie behind the wood. It stands outside the at group, so it needs the
 * full x and y, while the rest counts from the torch's own origin.
 */
const torch = (x: number, y: number): string =>
  glow(x, y - 40, 260, '#ffb347', 0.55) +
  at(
    x,
    y,
    box(-9, -10, 18, 90, lit('#8a5a34'), 6) +
      box(-18, -18, 36, 18, '#5c4a56', 5) +
      shape('M-22-20Q-30-60 0-96Q30-60 22-20z', '#ff8a2b #ffd45c') +
      shape('M-10-20Q-14-44 0-62Q14-44 10-20z', '#fff3b0'),
  );

/**
 * The order is the depth: 19 rows of bricks end at 348, and the floor from 300 down is painted
 * over the last of them.
 */
const hall = (): Drawing =>
  place(
    box(-500, -900, 1000, 1800, '#5b4a78 #8a6a8e'),
    bricks(-500, -900, 19, 9, '#a98bb0'),
    torch(-250, 40),
    torch(190, 40),
    box(-500, 300, 1000, 600, '#c9a27a #8f6848'),
    box(-500, 300, 1000, 18, '#f0d2a0'),
    times(5, (row) =>
      times(8, (i) =>
        box(
          -500 + i * 140 + (row % 2) * 70 - 70,
          326 + row * 76,
          132,
          68,
          '#6f4a34',
          8,
          'opacity=".22"',
        ),
      ),
    ),
  );

/** It hangs from a block of stone, so that nothing opens above it. */
const spikes = drawing(
  1000,
  900,
  box(-500, -900, 1000, 790, '#4a4560 #6f6a88') +
    bricks(-500, -890, 12, 9, '#8f8aa8') +
    box(-500, -124, 1000, 26, '#3a3550') +
    times(12, (i) => {
      // Centres run from -495 to 495, so the outer two spikes, 80 wide, reach past the edges at
      // -500 and 500. The tips are at y 0, the lower edge of the picture.
      const x = -495 + i * 90;
      return shape(
        `M${x - 40}-100H${x + 40}L${x} 0z`,
        '#ffffff>#c3cbe0>#7d86a8',
        'stroke="#3a3550" stroke-width="4" stroke-linejoin="round"',
      );
    }),
  -500,
  -900,
);

const door = drawing(
  190,
  270,
  shape('M-90 0V-170Q-90-262 0-262T90-170V0z', '#8f8aa8 #6a6486') +
    shape('M-70 0V-166Q-70-242 0-242T70-166V0z', '#b8743c #8a4f26') +
    line('M0-240V0M-70-110H70', '#6f3c1c', 5) +
    disc(16, -90, 9, '#ffd45c') +
    box(-42, -214, 84, 78, '#3fae5a #2a8a45', 14, 'stroke="#ffffff" stroke-width="4"') +
    sign('出', '#ffffff', 0, -175, 60, 40),
  -95,
  -268,
);

const eyes = (look: 'open' | 'shut'): string =>
  [-15, 15]
    .map((x) =>
      look === 'open'
        ? disc(x, -150, 14, '#ffffff', 'stroke="#5a2418" stroke-width="3"') +
          disc(x + 2, -148, 6, '#2b1c16')
        : line(`M${x - 8}-158l16 14M${x + 8}-158l-16 14`, '#5a2418', 5),
    )
    .join('');
/**
 * The eyes come after the sign, or its strokes would cover them.
 */
const girl = (look: 'open' | 'shut'): Drawing =>
  sticker(
    drawing(
      150,
      172,
      oval(-24, -8, 16, 8, '#7a4fd0') +
        oval(24, -8, 16, 8, '#7a4fd0') +
        line('M-20-30V-10M20-30V-10', '#5a2418', 8) +
        sign('女', '#e8457a', 0, -76, 138, 44) +
        eyes(look),
      -75,
      -168,
    ),
  );

/**
 * The scene asks for these by name, with backdrop('trap-hall') for the first, so both sides have
 * to change together.
 */
export const drawings: Record<string, Drawing> = {
  ...arrow,
  'backdrop-trap-hall': hall(),
  'ceiling-spikes': spikes,
  'way-out': door,
  nv: girl('open'),
  'nv-ouch': girl('shut'),
  'golden-roof': loosePart('安/0-2#d98a1a*18'),
};
