// Things of the court and of camps.
import { drawing } from '../svg';
import { gold, leg, plank, shadow, written } from './parts';
import { box, disc, line, lit, shape, standing, type Table, thing, times } from './shapes';

/**
 * The trimming repeats the outline of the cloth but leaves it open, so no line runs along the
 * pole. The word is drawn last, over the cloth.
 */
const banner = (word: string, colour: string) =>
  thing(
    150,
    330,
    box(-56, -322, 10, 316, lit('#8a5a3c'), 4) + disc(-51, -320, 9, gold),
    shape('M-46-300H62L44-250 62-200 44-170H-46z', lit(colour)) +
      line('M-46-300H62L44-250 62-200 44-170H-46', '#ffcf5c', 6),
    written(word, 2, -236, 72, '#fff3c4'),
  );

/**
 * The sword gives its own space, since its hilt must lie in the middle. The space runs from y -320
 * to 212, which puts the middle at -54, exactly halfway down the grip from -82 to -26. The empty
 * part below the sword is therefore needed.
 */
export const court: Table = {
  // Built from back to front: the high back with its dragon, then seat, cushion and arms, and the
  // base last, over the lower edge of the back.
  throne: () =>
    thing(
      260,
      340,
      shadow(230),
      shape('M-86-90V-260Q-60-330 0-330T86-260V-90z', lit('#e9b23f')) +
        shape('M-64-100V-250Q-44-300 0-300T64-250V-100z', lit('#c9352c')),
      disc(0, -316, 15, '#e4574c') + standing('dragon', 0, -150, 110),
      plank(-110, -112, 220, 34, '#d9a23c', 10) +
        box(-92, -128, 184, 24, lit('#d9473f'), 12) +
        plank(-118, -168, 28, 66, '#e9b23f', 12) +
        plank(90, -168, 28, 66, '#e9b23f', 12),
      plank(-100, -80, 200, 60, '#c98f2f', 6) + plank(-116, -28, 232, 20, '#e9b23f', 5),
    ),
  'war-banner': () => banner('帅', '#d9473f'),
  // Its middle is the hilt, where a hand holds it.
  'long-sword': () =>
    drawing(
      80,
      532,
      shape('M-11-96V-290L0-314 11-290V-96z', '#f2f6f9>#c3d0d9') +
        line('M0-300V-98', '#9fb0bc', 3) +
        shape('M-32-98Q0-112 32-98L20-80H-20z', lit(gold)) +
        box(-9, -82, 18, 56, lit('#8a2f2a'), 4) +
        disc(0, -22, 12, lit(gold)) +
        line('M0-12V-4', '#d9473f', 5),
      -40,
      -320,
    ),
  // The legs come first so that the body covers their tops. Six strings lie 8 apart from y -76 to
  // -36.
  zither: () =>
    thing(
      360,
      100,
      leg(-130, 16, '#4a2f2a', 20) + leg(130, 16, '#4a2f2a', 20),
      shape('M-172-64Q-176-84-156-86H150Q176-84 172-52L160-24H-164z', lit('#7a3f2c')) +
        times(6, (i) => line(`M-160 ${-76 + i * 8}H158`, '#fff0c4', 2)),
      times(9, (i) => disc(-120 + i * 30, -80, 3.5, '#fff')),
    ),
};
