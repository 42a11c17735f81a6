// A ticket before and after the draw.
import type { Drawing } from '../../../../art/pictures/draw';
import { written } from '../../../../art/pictures/things/parts';
import { at, box, disc, lit, standing, thing, times } from '../../../../art/pictures/things/shapes';

const ticket = (inner: string) =>
  thing(
    170,
    110,
    at(
      0,
      -52,
      box(-76, -42, 152, 88, '#b0772c', 8) +
        box(-76, -46, 152, 88, lit('#ffd75e'), 8) +
        box(-66, -36, 132, 24, '#e4574c', 5) +
        inner,
      1,
      -6,
    ),
  );

export const drawings: Record<string, Drawing> = {
  'lottery-ticket': ticket(
    written('彩票', 0, -23, 22, '#fff') +
      times(
        5,
        (i) =>
          disc(-50 + i * 25, 12, 10, '#fffaf0') +
          disc(-50 + i * 25, 12, 6, i % 2 ? '#e4574c' : '#3f8fd0'),
      ),
  ),
  'winning-ticket': ticket(
    written('中奖啦', 0, -23, 22, '#fff') +
      standing('star', -34, 36, 46) +
      standing('star', 34, 36, 46) +
      standing('trophy', 0, 38, 50),
  ),
};
