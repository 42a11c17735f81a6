// A ticket before and after the draw, and what switches the television on.
import type { Drawing } from '../../../../art/pictures/svg';
import { plank, shadow, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The blank ticket, tilted by 6 degrees as a whole. The brown box 4 lower shows as its thick edge.
 * `inner` comes last and so lies on top, in coordinates whose origin is near the middle of the
 * ticket: the red strip for the title runs from -36 to -12, the free space below it down to 42.
 */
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

/**
 * The five balls stand 25 apart from -50 to 50, blue and red in turn, beginning and ending with
 * blue. On the receiver the green button is two discs, the darker one 3 lower, so that it looks
 * raised. The power sign on it is an arc that is open at the top, from x 37 to 55, with the
 * upright stroke in the middle of the gap at 46.
 */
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
  /** Stands under the television and switches it on. */
  'tv-receiver': thing(
    190,
    110,
    shadow(176),
    line('M-58-88L-78-104M-50-88L-34-106', '#5a6470', 5),
    plank(-86, -88, 172, 76, '#4a5360', 12),
    box(-72, -72, 74, 34, '#1c2436', 6),
    times(3, (i) => box(-64 + i * 20, -62, 12, 14, '#5fe0ff', 2)),
    times(4, (i) => box(-70 + i * 18, -30, 12, 6, '#2f3742', 3)),
    disc(46, -48, 29, '#2f8f4a') + disc(46, -51, 27, '#8dea8f #3fb65c'),
    line('M37-59a13 13 0 1 0 18 0M46-67v16', '#fff', 5),
  ),
};
