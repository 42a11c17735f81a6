// Temples, spells and old treasures.
import { shade } from '../svg';
import {
  at,
  box,
  cut,
  disc,
  faint,
  glow,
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

const gold = '#e9b23f';
const bronze = '#a9803f';

const flame = (x: number, y: number, scale = 1): string =>
  at(
    x,
    y,
    shape('M0-46Q24-14 15 2 0 14-15 2-24-14 0-46z', '#ffb13c #f2683c') +
      shape('M0-24Q12-6 7 2 0 7-7 2-12-6 0-24z', '#fff3c4'),
    scale,
  );

const candle = (fire: string) =>
  thing(
    170,
    220,
    fire,
    shadow(90),
    oval(0, -14, 44, 9, lit(bronze)) +
      box(-8, -44, 16, 30, lit(bronze)) +
      oval(0, -46, 32, 8, lit(gold)),
    box(-19, -132, 38, 88, lit('#e4574c'), 7),
    shape('M-19-128Q-10-142 0-138T19-128V-112Q14-102 10-114T0-106-8-116-19-108z', '#f58a7c'),
    line('M0-134V-146', '#4a3026', 4),
  );

const star = (x: number, y: number, size: number, colour: string): string => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [radius, turn] = [i % 2 ? size * 0.45 : size, (i * Math.PI) / 5];
    return `${(x + Math.sin(turn) * radius).toFixed(1)} ${(y - Math.cos(turn) * radius).toFixed(1)}`;
  });
  return shape(`M${points.join('L')}z`, colour);
};

const starPlaces = [
  [[0, 0]],
  [
    [-16, 0],
    [16, 0],
  ],
  [
    [0, -16],
    [-17, 13],
    [17, 13],
  ],
  [
    [-16, -16],
    [16, -16],
    [-16, 16],
    [16, 16],
  ],
];

const ball = (count: number) =>
  thing(
    110,
    110,
    disc(0, -55, 54, '#ffe9a0', 'opacity=".35"'),
    disc(0, -55, 47, '#ffdd6b #f2a52c #d9802c'),
    starPlaces[count - 1]
      .map(([x, y]) => star(x, y - 53, count === 1 ? 22 : 14, '#fff8e0'))
      .join(''),
    oval(-16, -84, 17, 9, '#fff', 'opacity=".65" transform="rotate(-24 -16 -84)"'),
  );

/** Eight signs of three lines each around a star of two squares. */
const rings = (ink: string, soft: string): string =>
  disc(0, 0, 236, 'none', `stroke="${soft}" stroke-width="28" opacity=".35"`) +
  disc(0, 0, 236, 'none', `stroke="${ink}" stroke-width="8"`) +
  disc(0, 0, 158, 'none', `stroke="${ink}" stroke-width="6"`) +
  disc(0, 0, 88, 'none', `stroke="${ink}" stroke-width="5"`) +
  times(2, (i) => at(0, 0, line('M-112-112H112V112H-112z', ink, 5), 1, i * 45)) +
  times(8, (i) => {
    const sign = times(3, (row) => {
      const y = -222 + row * 19;
      const whole = (i >> row) & 1;
      return whole
        ? box(-34, y, 68, 11, ink, 3)
        : box(-34, y, 29, 11, ink, 3) + box(5, y, 29, 11, ink, 3);
    });
    return at(0, 0, sign, 1, i * 45 + 22.5);
  });

/** A circle in four pieces that drift apart. */
function shards(whole: string): string {
  const piece = (path: string, x: number, y: number, turn: number) =>
    at(x, y, cut(path, whole), 0.95, turn);
  return (
    piece('M0 0L-30-90 20-170-10-260H260V40L150-10 90 30z', 10, -8, 3) +
    piece('M0 0L90 30 150-10 260 40V260H-50L-20 170-70 90z', 8, 10, -2) +
    piece('M0 0L-70 90-20 170-50 260H-260V-20L-160 20-90-20z', -10, 8, 3) +
    piece('M0 0L-90-20-160 20-260-20V-260H-10L20-170-30-90z', -8, -10, -3)
  );
}

const fan = (words: string) => {
  const edge = (radius: number, from: number, to: number) => {
    const point = (turn: number) =>
      `${(Math.sin(turn) * radius).toFixed(1)} ${(-16 - Math.cos(turn) * radius).toFixed(1)}`;
    return [point(from), point(to)];
  };
  const [a, b] = edge(150, -1.25, 1.25);
  const [c, d] = edge(62, 1.25, -1.25);
  return thing(
    310,
    180,
    times(13, (i) => at(0, -16, box(-3.5, -146, 7, 152, lit('#b8713a'), 3), 1, -71.6 + i * 11.94)),
    shape(`M${a}A150 150 0 0 1 ${b}L${c}A62 62 0 0 0 ${d}z`, '#fffaf0 #f1e2c4'),
    faint(
      0.4,
      times(12, (i) => at(0, -16, line('M0-64V-148', '#d9bd8f', 3), 1, -65.6 + i * 11.94)),
    ),
    [...words]
      .map((word, i) =>
        at(0, -16, written(word, 0, -108, 58, '#3b2a24'), 1, (i - (words.length - 1) / 2) * 31),
      )
      .join(''),
    words ? at(0, -16, box(-9, -84, 18, 18, '#d9473f', 3), 1, 58) : '',
    knob(0, -16, 8, gold),
  );
};

export const temple: Table = {
  altar: () =>
    thing(
      352,
      190,
      shadow(320),
      plank(-150, -118, 300, 106, '#8f3a2c', 6),
      shape('M-128-116H128V-40L96-24 64-40 32-24 0-40-32-24-64-40-96-24-128-40z', lit('#d9473f')),
      line('M-128-40L-96-24-64-40-32-24 0-40 32-24 64-40 96-24 128-40', '#ffcf5c', 6) +
        disc(0, -78, 20, '#ffcf5c') +
        disc(0, -78, 13, '#d9473f'),
      plank(-164, -134, 328, 22, '#a94a35', 8) +
        shape('M-164-130q-10-16-4-24l16 22zM164-130q10-16 4-24l-16 22z', '#a94a35'),
      standing('peach', -106, -130, 46) +
        standing('tangerine', 104, -130, 42) +
        standing('tangerine', 74, -130, 42) +
        standing('peach', -72, -130, 46),
    ),
  'incense-burner': () =>
    thing(
      200,
      244,
      faint(
        0.5,
        line('M-18-178q-16-12 0-24t0-22M0-188q14-10 0-20t0-16M20-178q16-12 0-22t2-20', '#fff', 6),
      ),
      times(
        3,
        (i) =>
          box(-20 + i * 18, -176 + (i % 2) * -8, 5, 84, '#c9473f', 2) +
          disc(-17.5 + i * 18, -176 + (i % 2) * -8, 4.5, '#ffb13c'),
      ),
      shadow(110),
      shape(
        'M-46-40L-58-8H-40L-28-36zM46-40L58-8H40L28-36zM-9-34h18l-3 26h-12z',
        lit(shade(bronze, -0.2)),
      ),
      shape('M-62-96H62Q72-34 0-30T-62-96z', lit(bronze)) +
        box(-70, -106, 140, 16, lit('#c99a4f'), 7),
      line('M-66-100Q-90-122-72-136M66-100Q90-122 72-136', '#c99a4f', 9),
      line('M-34-66q12-12 20 0t-10 8M34-66q-12-12-20 0t10 8', '#e0b96b', 5),
    ),
  'candle-lit': () => candle(glow(0, -150, 70, '#ffd977', 0.85) + flame(0, -150)),
  'candle-out': () => candle(faint(0.6, line('M0-150q-12-12 0-24t0-26', '#c3bccb', 6))),
  'spell-circle': () => ({
    ...centred(530, glow(0, 0, 262, '#ffd977', 0.45) + rings('#ffdf7a', '#fff3c4')),
    pixels: 1.5,
  }),
  'spell-circle-broken': () => ({
    ...centred(530, shards(rings('#b79ad6', '#8a6ac0'))),
    pixels: 1.5,
  }),
  'paper-charm': () =>
    thing(
      84,
      190,
      shape('M-36-186H36V-10L24-4 12-10 0-4-12-10-24-4-36-10z', lit('#ffd75e')),
      line('M-26-176H26V-24M-26-176V-24', '#d9473f', 3),
      written('敕令', 0, -128, 40, '#d9473f', 'down'),
      line('M0-78q-20 8 0 16t0 16-12 14M-14-84h28', '#d9473f', 5),
    ),
  'stone-lamp': () =>
    thing(
      180,
      250,
      glow(0, -140, 88, '#ffd977', 0.7),
      shadow(120),
      box(-46, -26, 92, 18, lit('#9aa3a8'), 5) +
        box(-16, -96, 32, 72, lit('#8a949a')) +
        box(-40, -110, 80, 16, lit('#a9b3b8'), 5),
      box(-32, -164, 64, 56, lit('#8a949a'), 4) +
        box(-21, -156, 42, 42, '#fff1c0 #ffc05c', 4) +
        line('M0-156v42M-21-135h42', '#8a949a', 5),
      shape('M-64-160Q-40-176-22-196H22Q40-176 64-160z', lit('#7d888f')) +
        disc(0, -204, 11, lit('#a9b3b8')),
    ),
  'bronze-bell': () =>
    thing(
      160,
      190,
      disc(0, -168, 15, 'none', `stroke="${shade(bronze, -0.2)}" stroke-width="9"`),
      disc(0, -16, 13, lit(shade(bronze, -0.3))),
      shape(
        'M-40-142Q-34-162 0-162T40-142Q50-70 68-34Q72-22 60-20H-60Q-72-22-68-34-50-70-40-142z',
        lit('#c99440'),
      ),
      line('M-42-122H42M-52-76H52', '#f4d078', 6) + line('M-66-28H66', '#f4d078', 8),
      times(6, (i) => disc(-25 + (i % 3) * 25, -108 + Math.floor(i / 3) * 16, 5, '#f4d078')),
      shape('M-30-140Q-36-80-50-40L-38-40Q-26-90-20-142z', '#fff', 'opacity=".25"'),
    ),
  'bell-frame': () =>
    thing(
      280,
      310,
      shadow(250),
      plank(-112, -270, 24, 260, '#b53b35', 5) + plank(88, -270, 24, 260, '#b53b35', 5),
      plank(-128, -24, 56, 16, '#7d4a2f', 5) + plank(72, -24, 56, 16, '#7d4a2f', 5),
      plank(-134, -292, 268, 30, '#7d4a2f', 15),
      plank(-88, -226, 176, 14, '#a94a35', 5) + box(-7, -214, 14, 18, '#59616d', 4),
      disc(-100, -277, 6, '#ffcf5c') + disc(100, -277, 6, '#ffcf5c'),
    ),
  'golden-staff': () =>
    thing(
      60,
      360,
      box(-12, -320, 24, 280, lit('#d9473f')),
      box(-17, -354, 34, 76, lit('#ffcf4a'), 9) + box(-17, -80, 34, 76, lit('#ffcf4a'), 9),
      times(2, (i) => line(`M-16 ${-294 + i * 248}H16M-16 ${-330 + i * 292}H16`, '#c98a2c', 4)),
      box(-8, -270, 5, 184, '#ff9d8f', 2),
    ),
  'golden-staff-bent': () =>
    thing(
      200,
      340,
      line('M-40-40Q-60-180 10-240T70-300', '#a83430', 26) +
        line('M-42-42Q-62-180 8-242T68-302', '#e4574c', 18),
      line('M-38-30Q-44-60-46-92M36-262Q56-276 74-310', '#c98a2c', 38) +
        line('M-40-30Q-46-60-48-92M34-264Q54-278 72-312', '#ffcf4a', 28),
    ),
  'golden-ball-1': () => ball(1),
  'golden-ball-2': () => ball(2),
  'golden-ball-3': () => ball(3),
  'golden-ball-4': () => ball(4),
  'demon-rock': () =>
    thing(
      400,
      240,
      glow(0, -90, 118, '#b98ae0', 0.5),
      shape(
        'M-190-8Q-186-70-150-84L-128-168-84-192-50-150-10-204 46-184 78-128 128-148 164-82Q190-60 190-8z',
        '#8f86a8 #5c5478',
      ),
      shape(
        'M-10-204L46-184 78-128 128-148 164-82Q190-60 190-8H60Q30-60 50-110z',
        '#4a3f66',
        'opacity=".45"',
      ),
      shape('M-128-168L-84-192-50-150-76-140z', '#b9b0cf') +
        shape('M-50-150L-10-204 20-192-14-138z', '#b9b0cf'),
      standing('bone', -112, -14, 62) +
        standing('bone', 118, -22, 54) +
        standing('mushroom', 30, -8, 46),
    ),
  'ride-cloud': () =>
    thing(
      240,
      110,
      shape(
        'M-84-12A34 34 0 0 1-90-72 42 42 0 0 1-16-92 40 40 0 0 1 54-82 32 32 0 0 1 92-28Q112-26 114-8 100-14 84-12z',
        '#fff8dc #ffd98a',
      ),
      line('M-66-38q8-22 28-12t-2 22M14-44q10-24 32-12t-4 26', '#f2a95c', 7),
    ),
  'hanging-scroll': () =>
    thing(
      140,
      310,
      line('M-40-286L0-304 40-286', '#8a5a3c', 4),
      box(-54, -286, 108, 270, lit('#9fb8a0')) + box(-42, -258, 84, 214, '#fffaf0 #f1e2c4'),
      shape('M-42-120Q-20-170 0-140T42-160V-96H-42z', '#8fa9a0', 'opacity=".7"') +
        shape('M-42-100Q0-130 42-104V-70H-42z', '#5f7f7a', 'opacity=".6"'),
      written('山水', 20, -222, 30, '#3b2a24', 'down') + disc(-18, -220, 11, '#e4574c'),
      plank(-64, -292, 128, 13, '#7d4a2f', 6) + plank(-64, -22, 128, 16, '#7d4a2f', 7),
    ),
  'open-scroll': () =>
    thing(
      340,
      140,
      box(-146, -124, 292, 108, '#fffaf0 #f1e2c4') +
        box(-146, -124, 292, 9, '#d9a25b') +
        box(-146, -25, 292, 9, '#d9a25b'),
      times(6, (i) =>
        line(`M${-104 + i * 42}-100V-${i % 2 ? 44 : 54}`, '#8a6a52', 7, 'stroke-dasharray="9 12"'),
      ),
      plank(-164, -136, 26, 130, '#a94a35', 10) + plank(138, -136, 26, 130, '#a94a35', 10),
    ),
  'fan-plain': () => fan(''),
  'fan-written': () => fan('清风徐来'),
  inkstone: () =>
    thing(
      170,
      90,
      oval(0, -28, 78, 25, '#2b2730') +
        oval(0, -34, 78, 25, lit('#5a5362')) +
        oval(-4, -35, 56, 16, '#2b2730') +
        oval(-10, -37, 34, 8, '#4a4456'),
      at(
        46,
        -44,
        box(-9, -34, 18, 42, lit('#3b3442'), 3) + line('M-4-26h8M-4-18h8', '#ffcf5c', 3),
        1,
        32,
      ),
    ),
  'writing-brush': () =>
    thing(
      50,
      190,
      line('M0-182q-8 3 0 8', '#d9473f', 4) +
        box(-7, -172, 14, 112, lit('#c98a4b'), 4) +
        box(-8, -72, 16, 14, lit('#4a3a36'), 3),
      shape('M-9-58Q-16-30 0-4 16-30 9-58z', '#f4ead8 #3b2a24'),
    ),
};

function centred(side: number, shapes: string) {
  const picture = thing(side, side, at(0, -side / 2, shapes));
  return picture;
}
