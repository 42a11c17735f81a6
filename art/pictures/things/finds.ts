// Small things that people keep, lose or hide.
import { shade } from '../svg';
import { knob, shadow, written } from './parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Small objects are drawn here as layered SVG markup, one function for each name in the exported
 * table. Two helpers hold what several drawings could share: one takes the printed content of a
 * paper ticket, the other a colour. Ticket content is placed inside the tilted group, so its
 * coordinates count from the ticket's own origin, 52 units above the floor, and it tilts along
 * with the paper. Content comes last in that group, or the yellow face would hide it.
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
 * The toe and heel patches repeat points of the outline, such as 50-14 and 30-6 at the toe, so a
 * change to the outline has to be made in the patches too. The cuff comes last and spans y = -144
 * to -118, which hides the straight top edge at -126.
 */
const stocking = (colour: string) =>
  thing(
    120,
    150,
    shape('M-34-126H22V-62Q24-46 40-38 56-30 50-14 46-4 30-6L-14-12Q-34-16-34-40z', lit(colour)),
    shape('M40-38Q56-30 50-14 46-4 30-6L20-8Q20-30 40-38z', '#fff3dc') +
      shape('M-34-44Q-10-44-10-12L-14-12Q-34-16-34-40z', '#fff3dc'),
    box(-40, -144, 68, 26, '#fffaf0', 13) + standing('snowflake', -6, -68, 34),
  );

/**
 * Several entries derive their layout from the index. The game cards turn by -22, 0 and 22
 * degrees, and their colour and animal lists need one item for each of the three cards. The dirty
 * plates sway between x = -4 and 4, rise by 13 and shrink in radius from 70 to 61; each has a
 * darker oval 4 units lower, drawn first, as its rim. The banknote is drawn before the envelope so
 * that the envelope covers its lower part. The ice block has its front faces laid over the fish at
 * partial opacity, which makes it look enclosed.
 */
export const finds: Table = {
  'frozen-fish': () =>
    thing(
      220,
      120,
      shape('M-98-88L-80-112H102L92-20 74-6H-98z', '#bfe9fa #8fcbe8'),
      standing('fish', -6, -4, 104),
      shape('M-98-88L-80-112H102L84-88z', '#f2fcff', 'opacity=".9"') +
        shape('M84-88L102-112 92-20 74-6z', '#6fb3d6', 'opacity=".6"'),
      faint(0.55, shape('M-90-14L-50-86H-24L-64-14zM10-14L48-86H58L20-14z', '#fff')),
      standing('snowflake', 62, -50, 30),
    ),
  stocking: () => stocking('#d9473f'),
  'lottery-ticket': () =>
    ticket(
      written('彩票', 0, -23, 22, '#fff') +
        times(
          5,
          (i) =>
            disc(-50 + i * 25, 12, 10, '#fffaf0') +
            disc(-50 + i * 25, 12, 6, i % 2 ? '#e4574c' : '#3f8fd0'),
        ),
    ),
  'winning-ticket': () =>
    ticket(
      written('中奖啦', 0, -23, 22, '#fff') +
        standing('star', -34, 36, 46) +
        standing('star', 34, 36, 46) +
        standing('trophy', 0, 38, 50),
    ),
  'game-cards': () =>
    thing(
      180,
      140,
      times(3, (i) =>
        at(
          0,
          -8,
          box(-36, -112, 72, 104, '#fffaf0', 8) +
            box(-30, -106, 60, 92, lit(['#57a773', '#3f8fd0', '#e4574c'][i]), 5) +
            disc(0, -66, 20, '#ffe9a0') +
            standing(['turtle', 'wolf', 'dragon'][i], 0, -48, 40) +
            box(-22, -32, 44, 6, '#fffaf0', 3) +
            box(-22, -23, 30, 5, '#fffaf0', 2),
          1,
          (i - 1) * 22,
        ),
      ),
    ),
  'secret-money': () =>
    thing(
      150,
      110,
      at(-8, -20, standing('yen-banknote', 0, 0, 90), 1, -14) +
        shape('M-62-64H62V-10Q62-4 56-4H-56Q-62-4-62-10z', lit('#e0b27a')) +
        shape('M-62-64L0-26 62-64', '#c98a55') +
        knob(0, -32, 8, '#e4574c'),
    ),
  'laundry-basket': () =>
    thing(
      180,
      150,
      shadow(150),
      shape('M-66-90Q-50-138-10-122 20-146 48-116 76-112 68-84z', lit('#5b93d8')) +
        shape('M-60-88Q-44-116-12-104T22-88z', '#e67a8b') +
        shape('M14-96q20-26 44-4l-6 20H18z', '#ffd75e'),
      shape('M-74-90H74L60-10H-60z', lit('#e0b27a')),
      times(3, (i) =>
        line(
          `M${-66 + i * 3} ${-72 + i * 20}H${66 - i * 3}`,
          '#b8854a',
          5,
          'stroke-dasharray="12 9"',
        ),
      ) + box(-80, -96, 160, 15, lit('#c98a4b'), 7),
    ),
  'dirty-dishes': () =>
    thing(
      190,
      140,
      times(
        4,
        (i) =>
          oval(
            (i % 2) * 8 - 4,
            -16 - i * 13,
            70 - i * 3,
            13,
            shade(i % 2 ? '#8fc4dc' : '#f2f5f7', -0.12),
          ) + oval((i % 2) * 8 - 4, -20 - i * 13, 70 - i * 3, 13, i % 2 ? '#b5dcec' : '#fff'),
      ),
      shape('M-52-104H52Q48-66 18-62H-18Q-48-66-52-104z', lit('#e67a8b')) +
        oval(0, -104, 52, 10, '#f7b8c4') +
        oval(0, -103, 42, 7, '#8a4a3a'),
      line('M14-106L44-132M22-104L54-128', '#c98a4b', 5),
      standing('fly', 60, -92, 34),
    ),
  'noodle-cup': () =>
    thing(
      136,
      140,
      faint(0.6, line('M-14-112q-10-10 0-20M12-112q10-10 0-20', '#fff', 6)),
      shape('M-44-98H44L32-8Q32-4 26-4H-26Q-32-4-32-8z', lit('#fff3dc')) +
        shape('M-41-74H41L36-32H-36z', lit('#e4574c')) +
        written('面', 0, -53, 34, '#fff'),
      box(-48, -106, 96, 12, lit('#fffaf0'), 5) +
        line('M20-104L50-128M28-102L60-122', '#c98a4b', 5),
    ),
  'chat-phone': () =>
    thing(
      330,
      590,
      box(-160, -584, 320, 580, '#2b3038', 42) +
        box(-146, -570, 292, 552, '#eef3f7', 30) +
        box(-146, -570, 292, 64, '#59b36a', 28) +
        box(-146, -530, 292, 26, '#59b36a') +
        box(-40, -562, 80, 10, '#2b3038', 5),
      box(-128, -80, 200, 44, '#fff', 22) +
        disc(104, -58, 24, '#59b36a') +
        shape('M94-68l24 10-24 10 5-10z', '#fff'),
    ),
};
