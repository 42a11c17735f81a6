// Small treasures, presents and what people hide from each other.
import { shade } from '../svg';
import {
  at,
  box,
  cut,
  disc,
  faint,
  knob,
  line,
  lit,
  oval,
  plank,
  shadow,
  shape,
  standing,
  type Table,
  thing,
  times,
  written,
} from './shapes';

const brick = (x: number, y: number): string =>
  shape(`M${x - 34} ${y}L${x - 26} ${y - 28}H${x + 26}L${x + 34} ${y}z`, '#ffd94f #f2a92c') +
  shape(`M${x - 26} ${y - 28}L${x - 16} ${y - 38}H${x + 34}L${x + 26} ${y - 28}z`, '#fff0a0') +
  shape(`M${x + 26} ${y - 28}L${x + 34} ${y - 38} ${x + 44} ${y - 10} ${x + 34} ${y}z`, '#d9861f') +
  box(x - 16, y - 20, 32, 10, '#ffeb8f', 3);

const bricks = brick(-38, -8) + brick(36, -8) + brick(0, -42);

const deed = (words: string): string =>
  box(-44, -126, 92, 122, '#8f2a2a', 6) +
  box(-48, -130, 92, 122, lit('#d9473f'), 6) +
  box(-48, -130, 9, 122, '#a83430', 4) +
  disc(2, -92, 17, '#ffcf5c') +
  shape('M2-104l12 11h-4v11h-16v-11h-4z', '#d9473f') +
  written(words, 2, -48, 24, '#ffcf5c');

const gold = '#e9b23f';

type Ground = 'boards' | 'tiles';
type State = 'whole' | 'cracked' | 'open';

/** A piece of floor as it lies before the player. */
function ground(kind: Ground, state: State, inside = '') {
  const [colour, joint] = kind === 'boards' ? ['#c98a55', '#8a5434'] : ['#ead9c0', '#b59f85'];
  const joints =
    kind === 'boards'
      ? 'M-36-116L-50-10M36-116L50-10M-104-84H-44M-46-44H46M42-76H104'
      : 'M0-116V-10M-112-66H112';
  const hole =
    'M-84-94L-50-104-34-96 4-106 34-98 70-104 88-82 78-64 96-44 70-24 34-30 6-18-30-28-64-20-92-40-78-62z';
  const chips = [
    [-108, -18, 20],
    [104, -24, -14],
    [-112, -92, 60],
    [100, -108, 30],
  ];
  return thing(
    280,
    150,
    shape('M-112-118H112L138-4H-138z', shade(colour, -0.3)),
    shape('M-112-120H112L136-10H-136z', lit(colour, 0.5)),
    line(joints, joint, 4),
    state === 'cracked'
      ? line(
          'M-6-66L-40-92-58-86M-6-66L20-100 14-112M-6-66L46-58 82-74M46-58L70-36M-6-66L-20-34 2-16M-20-34L-62-38-84-24',
          '#5a3323',
          6,
        ) + line('M-6-63L-40-89M-6-63L46-55', '#fff3dc', 2.5)
      : '',
    state === 'open'
      ? shape(hole, '#3b2219 #6b4028') +
          line(hole, shade(colour, 0.3), 5) +
          chips
            .map(([x, y, turn]) =>
              at(
                x,
                y,
                shape('M-16 6L-10-10 12-8 18 6z', shade(colour, 0.2)) +
                  shape('M-16 6H18L14 12H-12z', joint),
                1,
                turn,
              ),
            )
            .join('')
      : '',
    inside,
  );
}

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

const stocking = (colour: string) =>
  thing(
    120,
    150,
    shape('M-34-126H22V-62Q24-46 40-38 56-30 50-14 46-4 30-6L-14-12Q-34-16-34-40z', lit(colour)),
    shape('M40-38Q56-30 50-14 46-4 30-6L20-8Q20-30 40-38z', '#fff3dc') +
      shape('M-34-44Q-10-44-10-12L-14-12Q-34-16-34-40z', '#fff3dc'),
    box(-40, -144, 68, 26, '#fffaf0', 13) + standing('snowflake', -6, -68, 34),
  );

const vase = () =>
  thing(
    130,
    210,
    shadow(76),
    shape(
      'M-20-196H20Q14-166 24-150 62-124 54-80 46-40 28-10H-28Q-46-40-54-80-62-124-24-150-14-166-20-196z',
      '#fdfefe>#e6eef5>#b9cadb',
    ),
    box(-26, -202, 52, 10, '#3f6fb8', 5) + line('M-27-148H27M-32-18H32', '#3f6fb8', 5),
    line('M-34-70q12-30 34-20t34-24M-20-60q6 20 20 16M14-88q4-20 20-18', '#3f6fb8', 5),
    times(5, (i) => disc(Math.sin(i * 1.257) * 11, -92 - Math.cos(i * 1.257) * 11, 8, '#5b8fd8')) +
      disc(0, -92, 6, '#fff'),
  );

export const finds: Table = {
  'gold-bricks': () => thing(170, 90, bricks),
  certificate: () => thing(110, 140, deed('房产证')),
  'floor-boards': () => ground('boards', 'whole'),
  'floor-boards-cracked': () => ground('boards', 'cracked'),
  'floor-boards-open': () => ground('boards', 'open'),
  'floor-boards-gold': () => ground('boards', 'open', at(0, -34, bricks, 0.85)),
  'floor-tiles': () => ground('tiles', 'whole'),
  'floor-tiles-cracked': () => ground('tiles', 'cracked'),
  'floor-tiles-open': () => ground('tiles', 'open'),
  'floor-tiles-certificate': () =>
    ground('tiles', 'open', at(4, -36, at(0, 10, deed('房产证'), 0.62, -12))),
  'loose-board': () =>
    thing(
      190,
      50,
      plank(-90, -42, 180, 36, '#c98a55', 4) +
        line('M-60-28H-10M10-20H66', '#a9683c', 4) +
        disc(-78, -25, 4, '#59616d') +
        disc(78, -25, 4, '#59616d'),
    ),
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
  aquarium: () =>
    thing(
      250,
      190,
      shadow(230),
      plank(-116, -28, 232, 20, '#7d4a2f', 5),
      box(-110, -174, 220, 150, '#dff6fd', 10) + box(-104, -150, 208, 122, '#8fe0f2 #3f9fcf', 6),
      shape('M-104-44Q-60-60-20-46T60-48 104-44V-28H-104z', '#f4d98a'),
      standing('coral', -68, -38, 58) +
        line('M76-40q-14-20 0-36t0-36M90-40q12-16 0-30', '#3f9f5a', 8),
      standing('tropical-fish', -14, -72, 60) + standing('fish', 44, -62, 44),
      times(5, (i) => disc(-46 + (i % 2) * 9, -80 - i * 14, 3 + (i % 3), '#fff', 'opacity=".8"')),
      shape('M-98-146h16v104h-16z', '#fff', 'opacity=".4"') +
        box(-114, -184, 228, 16, lit('#59616d'), 6),
    ),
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
  vase,
  piano: () =>
    thing(
      350,
      280,
      shadow(320),
      plank(-150, -268, 300, 258, '#4a3038', 10) + plank(-160, -276, 320, 20, '#5f3f48', 8),
      box(-126, -238, 252, 84, '#3a242c', 8) + box(-122, -234, 244, 80, lit('#5a3a44'), 7),
      plank(-164, -140, 328, 40, '#5f3f48', 6) + box(-144, -136, 288, 25, '#fffaf0', 3),
      times(17, (i) => line(`M${-127 + i * 17}-135v22`, '#b9aeb0', 2)) +
        times(16, (i) =>
          i % 7 === 2 || i % 7 === 6 ? '' : box(-132 + i * 17, -136, 10, 14, '#2b2730', 2),
        ),
      box(-36, -204, 72, 52, '#fffaf0', 3) +
        standing('musical-notes', 0, -158, 40) +
        box(-30, -26, 18, 9, gold, 3) +
        box(12, -26, 18, 9, gold, 3),
    ),
  'wall-clock': () =>
    thing(
      130,
      250,
      plank(-56, -244, 112, 236, '#9c5a38', 12) +
        disc(0, -184, 45, '#5a3826') +
        disc(0, -184, 40, '#fffaf0'),
      times(12, (i) => at(0, -184, box(-2, -36, 4, i % 3 ? 5 : 9, '#5a3826', 1), 1, i * 30)) +
        line('M0-184V-212M0-184L18-174', '#3b2a24', 6) +
        disc(0, -184, 5, '#e4574c'),
      box(-38, -128, 76, 102, '#4d2c20', 8) +
        line('M0-126L10-62', gold, 5) +
        disc(11, -54, 15, lit(gold)),
    ),
  'jewel-box': () =>
    thing(
      150,
      130,
      shape('M-58-70L-50-122H50L58-70z', lit('#b53b58')) +
        shape('M-48-76L-42-114H42L48-76z', '#f7a8b8'),
      times(9, (i) => disc(-40 + i * 10, -70 + Math.sin((i / 8) * 3.14) * 10, 6, '#fffaf0')) +
        standing('ring', 30, -60, 42),
      plank(-62, -66, 124, 60, '#c9476a', 8) + box(-10, -52, 20, 22, lit(gold), 4),
    ),
  'lucky-sign': () =>
    thing(
      150,
      150,
      at(
        0,
        -75,
        box(-48, -48, 96, 96, '#8f2a2a', 4) +
          box(-48, -50, 96, 96, lit('#e4473f'), 4) +
          box(-41, -43, 82, 82, 'none', 2, 'stroke="#ffcf5c" stroke-width="3"'),
        1,
        45,
      ) + written('福', 0, -75, 78, '#ffcf5c'),
    ),
  'couplet-left': () => couplet('春满人间'),
  'couplet-right': () => couplet('福到我家'),
  'lantern-row': () =>
    thing(
      460,
      150,
      line('M-226-138Q0-104 226-138', '#8f3a2c', 5),
      times(5, (i) => standing('red-paper-lantern', -176 + i * 88, -8 - Math.abs(i - 2) * 8, 112)),
    ),
  'lucky-knot': () =>
    thing(
      110,
      230,
      line('M0-222V-190M0-108V-84', '#d9473f', 6) +
        at(
          0,
          -148,
          times(4, (i) =>
            at(0, 0, disc(0, -34, 12, 'none', 'stroke="#d9473f" stroke-width="8"'), 1, i * 90),
          ) +
            box(-27, -27, 54, 54, '#d9473f', 8, 'transform="rotate(45)"') +
            line(
              'M-26 0L0-26M-13 13L13-13M0 26L26 0M0-26L26 0M-13-13L13 13M-26 0L0 26',
              '#ff9d8f',
              4,
            ),
        ),
      disc(0, -80, 10, lit('#57a773')) +
        cut(
          'M-20-70h40v66h-40z',
          times(7, (i) => line(`M${-12 + i * 4}-70V-6`, i % 2 ? '#e4574c' : '#c9413f', 4)),
        ),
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

function couplet(words: string) {
  return thing(
    74,
    270,
    box(-32, -264, 64, 258, lit('#e4473f'), 3) +
      box(-27, -259, 54, 248, 'none', 2, 'stroke="#ffcf5c" stroke-width="3"') +
      written(words, 0, -135, 50, '#3b2018', 'down'),
  );
}
