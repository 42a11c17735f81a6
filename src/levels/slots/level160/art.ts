/*
 * Draws the bun, the steamer, its lid and a puff of steam, each standing on y = 0 with x = 0 in
 * its middle. The lid is a picture of its own because the level lifts it off while the baskets
 * stay.
 */
import type { Drawing } from '../../../../art/pictures/svg';
import { box, line, lit, oval, shape, thing, times } from '../../../../art/pictures/things/shapes';

/** One of the baskets that stand on each other, by its lower edge. */
const basket = (y: number): string =>
  box(-86, y - 46, 172, 46, lit('#dba962'), 8) +
  times(9, (i) => line(`M${-72 + i * 18} ${y - 34}v22`, '#b9813f', 3)) +
  box(-90, y - 46, 180, 10, lit('#b67a38'), 5) +
  box(-90, y - 10, 180, 10, lit('#a86d2e'), 5);

/**
 * Three baskets, each 46 high, stand at 0, -46 and -92, so the stack ends at -138 and fits the
 * height of 142.
 */
export const drawings: Record<string, Drawing> = {
  bun: thing(
    100,
    76,
    shape('M4-8Q-4-8 4-8M-46-14Q-48-66 0-72Q48-66 46-14Q44-2 0-2Q-44-2-46-14z', '#fffdf6 #ecdcc0'),
    line(
      'M0-70Q-6-54-22-44M0-70Q0-52-2-38M0-70Q8-54 22-46M0-70Q-14-62-32-58M0-70Q16-62 33-58',
      '#d9c29c',
      4,
    ),
  ),
  steamer: thing(184, 142, basket(0) + basket(-46) + basket(-92)),
  'steamer-lid': thing(
    184,
    50,
    shape('M-88-4Q-70-34 0-36T88-4z', lit('#e3b672')),
    line('M-62-10Q-40-26-8-30M62-10Q40-26 8-30M-34-6Q-20-22 0-30Q20-22 34-6', '#bd8747', 3),
    box(-90, -10, 180, 10, lit('#b67a38'), 5),
    oval(0, -38, 15, 9, lit('#a86d2e')),
  ),
  'steam-puff': thing(
    80,
    60,
    oval(-16, -24, 22, 18, '#fff', 'opacity=".7"') +
      oval(14, -28, 25, 22, '#fff', 'opacity=".7"') +
      oval(0, -18, 26, 16, '#fff', 'opacity=".7"'),
  ),
};
