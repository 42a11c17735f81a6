// The hat of a chancellor, and candles for a court that begins before dawn.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

const black = '#2c2630';
const gold = '#ffcf5c';

/**
 * The wings mirror each other about x 150, so 96 on the left answers to 204 on the right. They
 * come first, and the cap covers their inner ends.
 */
const hat = drawing(
  300,
  130,
  shape('M96 84Q30 56 8 72T30 100 98 100z', '#4a4152 #2c2630') +
    shape('M204 84Q270 56 292 72T270 100 202 100z', '#4a4152 #2c2630') +
    line('M96 84Q30 56 8 72M204 84Q270 56 292 72', gold, 5) +
    shape('M108 66Q106 8 150 6T192 66z', lit('#453c4e')) +
    shape('M82 118Q78 56 150 54T218 118Q150 94 82 118z', lit('#3a3342')) +
    line('M82 118Q150 94 218 118', gold, 8) +
    disc(150, 76, 13, gold) +
    disc(150, 76, 6, '#e0503f') +
    line('M108 64Q150 48 192 64', black, 4),
);

/**
 * The flame reaches from 40 above y to 8 below it, with its glow behind.
 */
const flame = (x: number, y: number): string =>
  glow(x, y, 92, '#ffc24a', 0.55) +
  shape(
    `M${x} ${y - 40}Q${x + 20} ${y - 6} ${x} ${y + 8}Q${x - 20} ${y - 6} ${x} ${y - 40}z`,
    '#fff2b0 #ff9a2e',
  );

const candles = drawing(
  260,
  520,
  box(122, 190, 16, 300, lit('#c9963a'), 6) +
    oval(130, 494, 66, 16, '#8a5f1c') +
    oval(130, 486, 66, 16, lit('#d9a544')) +
    line('M60 150Q60 214 130 214T200 150', '#d9a544', 12) +
    times(3, (i) => {
      // The outer holders sit at 150, on the ends of the curved arm; the middle one sits at 190,
      // on top of the post.
      const [x, y] = [60 + i * 70, i === 1 ? 190 : 150];
      // The candle's top is at y - 66 and the flame ends at y - 64, so they overlap by 2 and leave
      // no gap.
      return (
        box(x - 24, y - 4, 48, 12, lit('#d9a544'), 5) +
        box(x - 13, y - 66, 26, 64, lit('#d9473f'), 5) +
        flame(x, y - 72)
      );
    }),
);

/**
 * The snore is the same line drawn twice, dark at width 18 and then light at width 10, which
 * leaves a dark border of 4 on either side.
 */
export const drawings: Record<string, Drawing> = {
  'minister-hat': hat,
  'court-candles': candles,
  'court-snore': drawing(
    120,
    120,
    times(2, (i) =>
      line('M14 74H58L14 112H58M66 16H106L66 52H106', i ? '#fff6d0' : '#6a5a8a', 18 - i * 8),
    ),
  ),
};
