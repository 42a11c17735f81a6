// Things of old lanes and old shops.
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
  mirrored,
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

const bloom = (x: number, y: number, size: number, colour: string): string =>
  times(5, (i) =>
    disc(x + Math.sin(i * 1.257) * size, y - Math.cos(i * 1.257) * size, size * 0.72, colour),
  ) + disc(x, y, size * 0.5, '#ffd977');

const jar = (x: number, y: number, filling: string[], scale = 1): string =>
  at(
    x,
    y,
    box(-26, -62, 52, 62, '#e9f6fb', 10, 'opacity=".9"') +
      times(12, (i) =>
        disc(
          -16 + (i % 4) * 11 + (Math.floor(i / 4) % 2) * 3,
          -9 - Math.floor(i / 4) * 11,
          6.4,
          filling[i % filling.length],
        ),
      ) +
      box(-20, -58, 8, 48, '#fff', 4, 'opacity=".7"') +
      box(-28, -74, 56, 15, lit('#e4574c'), 5),
    scale,
  );

const bolt = (x: number, y: number, colour: string): string =>
  box(x, y - 24, 90, 24, lit(colour), 8) +
  disc(x + 84, y - 12, 12, shade(colour, 0.3)) +
  disc(x + 84, y - 12, 5, '#fff3d6');

const tin = (x: number, y: number, colour: string): string =>
  box(x, y - 46, 40, 46, lit(colour), 5) +
  box(x, y - 46, 40, 9, shade(colour, 0.4), 4) +
  disc(x + 20, y - 19, 9, '#fff3d6');

const cabinetFrame = (inner: string): string =>
  shadow(290) +
  plank(-140, -322, 280, 310, '#8f4f35', 10) +
  plank(-150, -336, 300, 24, '#a35e40', 8) +
  inner;

const goods =
  box(-124, -300, 248, 270, '#4d2c20 #6b3d27', 6) +
  times(2, (i) => box(-124, -216 + i * 86, 248, 9, '#b8713a')) +
  jar(-92, -216, ['#ff8fb0', '#ffd23f', '#8fdc7a']) +
  jar(-30, -216, ['#f57f2c', '#fff', '#f57f2c']) +
  tin(16, -216, '#3f8fd0') +
  tin(66, -216, '#57a773') +
  bolt(-114, -130, '#c9473f') +
  bolt(-114, -154, '#3f8f8a') +
  tin(10, -130, '#f2b33d') +
  standing('teapot', 88, -130, 60);

const cabinetDoor = (x: number): string =>
  plank(x, -302, 122, 274, '#a35e40', 6) +
  box(x + 14, -286, 94, 120, '#7a4029', 5) +
  box(x + 17, -283, 88, 114, '#bfe0e6 #8fb9c4', 4) +
  line(`M${x + 61}-283v114M${x + 17}-226h88`, '#8f4f35', 6) +
  box(x + 16, -146, 90, 98, '#8f4f35', 5);

const stall = (colour: string) =>
  thing(
    330,
    340,
    shadow(300),
    box(-138, -290, 12, 282, lit('#8a5a3c'), 3) + box(126, -290, 12, 282, lit('#8a5a3c'), 3),
    plank(-150, -136, 300, 126, '#c98a4b', 8),
    times(6, (i) => box(-140 + i * 48, -118, 40, 96, '#b8793e', 4)),
    times(5, (i) =>
      standing(
        ['watermelon', 'tangerine', 'red-apple', 'peach', 'grapes'][i],
        -112 + i * 56,
        -128,
        58,
      ),
    ),
    times(8, (i) =>
      shape(
        `M${-160 + i * 40}-320h40l${i === 7 ? 0 : 0} 62a20 20 0 0 1-40 0z`,
        i % 2 ? '#fff3d6' : colour,
      ),
    ),
    box(-160, -332, 320, 20, lit(colour), 8),
  );

export const lane: Table = {
  thermos: () =>
    thing(
      130,
      190,
      shadow(80),
      box(-36, -136, 72, 126, lit('#d9473f'), 14) + box(-38, -22, 76, 14, lit('#c3ccd3'), 5),
      shape('M-36-128Q-30-160-16-164H16Q30-160 36-128z', lit('#dfe5ea')),
      box(-15, -184, 30, 24, lit('#e0b27a'), 6),
      line('M36-116Q60-112 56-84T36-58', '#c3ccd3', 8),
      bloom(-6, -84, 10, '#ffb3c4') +
        bloom(12, -54, 7, '#fff') +
        shape('M-20-62q-8-14-2-20q12 6 2 20z', '#8fdc7a'),
    ),
  'enamel-mug': () =>
    thing(
      136,
      100,
      line('M32-74Q62-70 56-46T30-24', '#2f5fa8', 9),
      box(-44, -90, 80, 86, lit('#fffaf0'), 10) + box(-47, -94, 86, 9, '#2f5fa8', 4),
      bloom(-4, -46, 11, '#e4574c') + line('M-28-18H20', '#2f5fa8', 4),
    ),
  'enamel-basin': () =>
    thing(
      190,
      80,
      shape('M-82-60L-58-10Q-54-4-44-4H44Q54-4 58-10L82-60z', lit('#fffaf0')),
      oval(0, -62, 90, 14, '#d9473f') + oval(0, -62, 82, 10, '#cfe9f2'),
      bloom(-22, -30, 9, '#ff8fb0') +
        bloom(20, -28, 9, '#ff8fb0') +
        shape('M-6-26q6-14 12 0z', '#57a773'),
    ),
  'coal-stove': () =>
    thing(
      150,
      210,
      shadow(130),
      glow(0, -100, 74, '#ff9d3c', 0.7),
      box(-52, -96, 104, 86, lit('#7c858e'), 8) + box(-58, -102, 116, 14, lit('#59616d'), 5),
      box(-26, -46, 52, 26, '#2f343b', 5) + box(-20, -40, 40, 16, '#ff9d3c #e4574c', 4),
      shape(
        'M-44-112Q-48-160-20-164H20Q48-160 44-112Q40-104 28-104H-28Q-40-104-44-112z',
        lit('#c3ccd3'),
      ),
      shape('M40-140L70-164 62-168 36-154z', lit('#aeb9c1')),
      line('M-32-160Q0-206 32-160', '#59616d', 7) + knob(0, -168, 7, '#59616d'),
    ),
  'coal-briquettes': () =>
    thing(
      150,
      110,
      times(3, (i) => {
        const [x, y] = [
          [-36, -28],
          [36, -28],
          [0, -72],
        ][i];
        const holes = times(7, (k) =>
          disc(
            x + (k ? Math.sin(k * 1.047) * 15 : 0),
            y - 10 + (k ? Math.cos(k * 1.047) * 6 : 0),
            3,
            '#1d1a1f',
          ),
        );
        return (
          box(x - 34, y - 10, 68, 34, lit('#4a444a'), 6) +
          oval(x, y - 10, 34, 13, '#625a60') +
          holes
        );
      }),
    ),
  'ice-lolly-box': () =>
    thing(
      190,
      164,
      shadow(180),
      plank(-84, -112, 168, 102, '#6fb7dc', 8),
      plank(-92, -130, 184, 28, '#fffaf0', 10),
      written('冰棍', 0, -58, 56, '#fff'),
      line('M-70-136Q0-160 70-136', '#d9473f', 8),
    ),
  'clay-jar': () =>
    thing(
      150,
      170,
      shadow(120),
      shape('M-30-140Q-74-110-68-64T-34-10H34Q64-20 68-64T30-140z', lit('#a8603a')),
      oval(0, -140, 36, 8, '#7d4029') + shape('M-30-150Q0-176 30-150L26-140H-26z', lit('#d9473f')),
      line('M-34-138H34', '#f4c766', 5) +
        box(-24, -94, 48, 48, '#fff3d6', 4, 'transform="rotate(45 0 -70)"') +
        written('酒', 0, -70, 40, '#c9473f'),
    ),
  'palm-fan': () =>
    thing(
      140,
      180,
      box(-7, -70, 14, 66, lit('#c98a4b'), 6),
      shape('M0-52Q-70-56-64-112T0-174Q60-168 64-112T0-52z', lit('#ecd08a')),
      times(9, (i) =>
        line(`M0-58L${-52 + i * 13} ${-118 - Math.sin((i / 8) * 3.14) * 48}`, '#c9a55a', 3),
      ),
      line('M0-52Q-70-56-64-112T0-174Q60-168 64-112T0-52', '#b8793e', 6),
    ),
  'oil-lamp': () =>
    thing(
      170,
      190,
      glow(0, -104, 82, '#ffd977', 0.8),
      shadow(76),
      box(-34, -18, 68, 11, lit('#b98052'), 5) +
        oval(0, -40, 32, 24, lit('#5b93b8')) +
        box(-14, -70, 28, 12, lit('#d9a25b'), 3),
      shape('M-14-70Q-36-100-12-128L-12-160H12V-128Q36-100 14-70z', '#eef8fb', 'opacity=".75"'),
      shape('M0-118q14 22 0 40q-14-18 0-40z', '#ffb13c') +
        shape('M0-100q6 12 0 21q-6-9 0-21z', '#fff3c4'),
    ),
  'candy-jars': () =>
    thing(
      200,
      90,
      jar(-64, -4, ['#ff8fb0', '#ffd23f', '#8fdc7a']) +
        jar(0, -4, ['#f57f2c', '#fff3d6', '#e4574c']) +
        jar(64, -4, ['#8e6bbf', '#6fc4dc', '#ffd23f']),
    ),
  'shop-counter': () =>
    thing(
      440,
      190,
      shadow(420),
      plank(-206, -158, 412, 148, '#9c5a38', 8),
      box(-190, -142, 380, 76, '#5a3826', 6) + box(-186, -138, 372, 68, '#cfe9ee #9cc3cc', 5),
      times(5, (i) =>
        tin(-170 + i * 76, -72, ['#e4574c', '#f2b33d', '#57a773', '#3f8fd0', '#8e6bbf'][i]),
      ),
      faint(0.3, shape('M-186-70L-140-138H-110L-156-70zM60-70L106-138H120L74-70z', '#fff')),
      times(4, (i) => box(-190 + i * 97, -54, 88, 34, '#8a4c30', 5)),
      plank(-218, -180, 436, 26, '#b8713a', 8),
    ),
  'shop-cabinet': () =>
    thing(
      310,
      340,
      cabinetFrame(cabinetDoor(-124) + cabinetDoor(2) + knob(-12, -156) + knob(12, -156)),
    ),
  'shop-cabinet-half': () => thing(310, 340, cabinetFrame(goods + cabinetDoor(2) + knob(14, -156))),
  'shop-cabinet-open': () => thing(310, 340, cabinetFrame(goods)),
  'shop-shelf': () =>
    thing(
      330,
      240,
      times(3, (i) => plank(-160, -160 + i * 78, 320, 14, '#b8713a', 5)),
      jar(-124, -160, ['#ff8fb0', '#fff']) +
        tin(-86, -160, '#3f8fd0') +
        tin(-38, -160, '#e4574c') +
        jar(44, -160, ['#f57f2c', '#ffd23f']) +
        tin(84, -160, '#57a773'),
      bolt(-150, -82, '#e67a8b') +
        bolt(-50, -82, '#5b93d8') +
        bolt(50, -82, '#57a773') +
        bolt(-100, -106, '#f2b33d') +
        bolt(0, -106, '#8e6bbf'),
      standing('canned-food', -116, -4, 56) +
        standing('honey-pot', -52, -4, 56) +
        standing('teapot', 14, -4, 60) +
        standing('bottle-with-popping-cork', 76, -4, 56) +
        standing('soap', 124, -4, 46),
    ),
  'iron-stove': () =>
    thing(
      250,
      380,
      box(34, -372, 26, 220, lit('#59616d'), 4) + box(34, -372, 86, 26, lit('#59616d'), 8),
      shadow(170),
      glow(-10, -90, 110, '#ff9d3c', 0.55),
      line('M-60-30V-8M50-30V-8', '#3b4048', 14),
      box(-76, -156, 148, 130, lit('#4f5862'), 18) + box(-86, -166, 168, 18, lit('#3b4048'), 7),
      box(-50, -124, 86, 66, '#2b3038', 10) + box(-42, -116, 70, 50, '#ffc857 #e4574c', 8),
      times(4, (i) => box(-32 + i * 17, -118, 6, 54, '#2b3038')),
      standing('roasted-sweet-potato', -36, -162, 66),
    ),
  'washing-line': () =>
    thing(
      420,
      220,
      line('M-204-196Q0-168 204-196', '#8a6a4a', 5),
      shape('M-170-186h70l16 30-18 10v70h-66v-70l-18-10z', lit('#5b93d8')),
      shape('M-62-178h86v110h-86z', lit('#f7a8b8')) +
        bloom(-38, -142, 9, '#fff') +
        bloom(0, -108, 9, '#fff'),
      shape('M54-180h62l8 106h-30l-8-60-10 60H46z', lit('#f2b33d')),
      shape('M146-186h30v60q0 12 16 12v20h-34q-12 0-12-16z', lit('#e4574c')),
      times(8, (i) => box([-164, -112, -56, 16, 58, 108, 148, 170][i], -196, 7, 20, '#fff3d6', 2)),
    ),
  'fruit-stall': () => stall('#e4574c'),
  'tin-frog': () =>
    thing(
      136,
      90,
      oval(0, -30, 50, 26, lit('#57b04f')) + oval(0, -20, 38, 14, '#d6f08c'),
      disc(-22, -56, 15, '#57b04f') +
        disc(22, -56, 15, '#57b04f') +
        disc(-22, -58, 9, '#fff') +
        disc(22, -58, 9, '#fff') +
        disc(-20, -57, 5, '#3b2a24') +
        disc(20, -57, 5, '#3b2a24'),
      line('M-14-32q14 9 28 0', '#2f6f32', 4) +
        box(46, -36, 12, 7, '#d9a25b', 2) +
        oval(57, -33, 5, 13, '#f4c766'),
      oval(-34, -8, 18, 7, '#3f8f3c') + oval(34, -8, 18, 7, '#3f8f3c') + disc(0, -48, 4, '#ffd23f'),
    ),
  'spinning-top': () =>
    thing(
      110,
      130,
      shape('M-46-78H46L8-14Q0-4-8-14z', lit('#d9a25b')) +
        shape('M-38-64H38L28-48H-28z', '#e4574c') +
        shape('M-20-34H20L12-22H-12z', '#3f8fd0'),
      oval(0, -80, 47, 13, '#f4d9a4') +
        oval(0, -80, 26, 7, '#ffd23f') +
        box(-5, -112, 10, 32, lit('#b8713a'), 5),
    ),
  shuttlecock: () =>
    thing(
      124,
      150,
      times(5, (i) =>
        at(
          0,
          -24,
          shape(
            'M0 0Q-17-60 0-118Q17-60 0 0z',
            lit(['#e4574c', '#f2b33d', '#57a773', '#3f8fd0', '#e67a8b'][i]),
          ),
          1,
          (i - 2) * 15,
        ),
      ),
      oval(0, -18, 26, 8, '#c3ccd3') +
        oval(0, -13, 26, 8, '#8f99a5') +
        box(-8, -36, 16, 18, lit('#d9a25b'), 4),
    ),
  'code-sign': () =>
    thing(
      120,
      170,
      box(-50, -12, 100, 9, lit('#59b36a'), 4) + box(-6, -40, 12, 32, '#c3ccd3'),
      box(-54, -166, 108, 132, lit('#4fb565'), 12) + box(-42, -134, 84, 84, '#fff', 6),
      times(49, (i) => {
        const [column, row] = [i % 7, Math.floor(i / 7)];
        const corner =
          (column < 2 || column > 4) && (row < 2 || row > 4) && !(column > 4 && row > 4);
        return corner || (i * 7 + row * 3) % 5 < 2
          ? box(-36 + column * 10.4, -128 + row * 10.4, 9, 9, '#2b3038', 1)
          : '';
      }),
      written('扫码', 0, -150, 24, '#fff'),
    ),
  'parcel-locker': () =>
    thing(
      270,
      290,
      shadow(260),
      plank(-126, -284, 252, 272, '#3f9fb0', 10),
      times(12, (i) => {
        const [x, y] = [-114 + (i % 3) * 78, -228 + Math.floor(i / 3) * 52];
        return i === 4
          ? box(x, y, 72, 46, '#24414d #59b3c4', 5) + box(x + 8, y + 7, 56, 26, '#bfeaf2', 3)
          : box(x, y, 72, 46, lit('#f2f5f0'), 5) + disc(x + 61, y + 23, 4, '#f57f2c');
      }),
      written('快递柜', 0, -252, 34, '#fff'),
    ),
  'charging-post': () =>
    thing(
      130,
      230,
      shadow(100),
      plank(-42, -222, 84, 212, '#f2f5f7', 16) + box(-30, -204, 60, 50, '#24414d', 6),
      shape('M4-200l-18 26h12l-4 18 20-28H2z', '#7dff8a'),
      line('M42-130Q66-120 56-70T30-60', '#2b3038', 8) + box(12, -76, 22, 30, lit('#4fb565'), 5),
    ),
  'door-curtain': () =>
    thing(
      230,
      330,
      line('M-104-322H104', '#8a5a3c', 12),
      box(-100, -318, 98, 306, lit('#3f6fa8'), 6) + box(2, -318, 98, 306, lit('#3f6fa8'), 6),
      times(8, (i) =>
        bloom(-72 + (i % 4) * 48, -270 + Math.floor(i / 4) * 150 + (i % 2) * 60, 13, '#dfeaf7'),
      ),
      cut('M-100-40h200v28h-200z', box(-100, -40, 200, 28, '#dfeaf7')) +
        mirrored(0, line('M-100-44H100', '#f2b33d', 4)),
    ),
};
