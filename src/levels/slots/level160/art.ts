import type { Drawing } from '../../../../art/pictures/draw';
import { line, shape, thing } from '../../../../art/pictures/things/shapes';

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
};
