// Things of the court and of camps.
import { bloom, gold, leg, plank, shadow, written } from './parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

const banner = (word: string, colour: string) =>
  thing(
    150,
    330,
    box(-56, -322, 10, 316, lit('#8a5a3c'), 4) + disc(-51, -320, 9, gold),
    shape('M-46-300H62L44-250 62-200 44-170H-46z', lit(colour)) +
      line('M-46-300H62L44-250 62-200 44-170H-46', '#ffcf5c', 6),
    written(word, 2, -236, 72, '#fff3c4'),
  );

export const court: Table = {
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
  couch: () =>
    thing(
      440,
      230,
      shadow(410),
      plank(-204, -214, 408, 120, '#8a4a34', 10) +
        times(
          5,
          (i) =>
            box(-186 + i * 76, -198, 66, 84, '#e9d2a0', 4) +
            bloom(-153 + i * 76, -156, 13, '#c9694a'),
        ),
      leg(-180, 50, '#8a4a34', 26) + leg(180, 50, '#8a4a34', 26),
      box(-196, -112, 392, 40, lit('#d9b0c4'), 14) + plank(-210, -78, 420, 30, '#a35e40', 8),
      box(-186, -142, 100, 38, lit('#e4574c'), 18) + disc(-178, -123, 13, '#ffcf5c'),
    ),
  'war-drum': () =>
    thing(
      220,
      230,
      shadow(170),
      line('M-66-8L40-90M66-8L-40-90', '#8a5a3c', 16),
      disc(0, -132, 88, '#8a2f2a') +
        disc(0, -134, 80, lit('#fff0d0')) +
        disc(0, -134, 26, '#d9473f') +
        times(18, (i) => at(0, -134, disc(0, -84, 5, '#ffcf5c'), 1, i * 20)),
    ),
  'war-banner': () => banner('帅', '#d9473f'),
  'order-banner': () => banner('令', '#3f6fa8'),
  'long-sword': () =>
    thing(
      80,
      320,
      shape('M-11-96V-290L0-314 11-290V-96z', '#f2f6f9>#c3d0d9') + line('M0-300V-98', '#9fb0bc', 3),
      shape('M-32-98Q0-112 32-98L20-80H-20z', lit(gold)) +
        box(-9, -82, 18, 56, lit('#8a2f2a'), 4) +
        disc(0, -22, 12, lit(gold)) +
        line('M0-12V-4', '#d9473f', 5),
    ),
  zither: () =>
    thing(
      360,
      100,
      leg(-130, 16, '#4a2f2a', 20) + leg(130, 16, '#4a2f2a', 20),
      shape('M-172-64Q-176-84-156-86H150Q176-84 172-52L160-24H-164z', lit('#7a3f2c')) +
        times(6, (i) => line(`M-160 ${-76 + i * 8}H158`, '#fff0c4', 2)),
      times(9, (i) => disc(-120 + i * 30, -80, 3.5, '#fff')),
    ),
  lute: () =>
    thing(
      150,
      290,
      box(-9, -262, 18, 130, lit('#5a3326'), 5) +
        times(4, (i) =>
          line(`M${i % 2 ? 8 : -8} ${-254 + i * 13}h${i % 2 ? 22 : -22}`, '#b5793c', 8),
        ),
      shape('M-12-160Q-72-110-64-60T0-8Q70-14 64-60T12-160z', lit('#c98240')) +
        times(5, (i) => line(`M-18 ${-150 + i * 15}h36`, '#fff0c4', 4)),
      line('M-5-240V-34M5-240V-34', '#fff6e0', 2) +
        box(-24, -40, 48, 9, '#5a3326', 3) +
        oval(-36, -70, 7, 16, '#7a4a26') +
        oval(36, -70, 7, 16, '#7a4a26'),
    ),
  'go-board': () =>
    thing(
      290,
      130,
      shape('M-100-110H100L136-24H-136z', lit('#e9bf7c')) +
        shape('M-136-24H136V-8H-136z', '#a9703c'),
      line(
        times(7, (i) => `M${-84 + i * 28}-104L${-114 + i * 38}-30`) +
          times(5, (i) => `M${-88 - i * 6.5} ${-104 + i * 18.5}H${88 + i * 6.5}`),
        '#8a5a30',
        2.5,
      ),
      [
        [-30, -86, 0],
        [0, -68, 1],
        [32, -68, 0],
        [-36, -50, 1],
        [36, -48, 1],
        [0, -48, 0],
      ]
        .map(
          ([x, y, white]) =>
            oval(x, y + 2, 11, 7, '#6a4a2c') + oval(x, y, 11, 7, white ? '#fff' : '#2b2730'),
        )
        .join(''),
    ),
};
