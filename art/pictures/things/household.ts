// Kitchen, washing and other machines of a flat.
import { shade } from '../svg';
import {
  at,
  box,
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
} from './shapes';

const white = '#f4f1ea';
const grip = (x: number, y: number, height: number): string =>
  box(x, y, 9, height, '#8f99a5', 4) + box(x, y, 5, height, '#dfe5ea', 3);

const fridgeBody = (colour: string): string =>
  shadow(180) +
  box(-70, -16, 24, 10, '#6b7480', 3) +
  box(46, -16, 24, 10, '#6b7480', 3) +
  plank(-86, -352, 172, 340, colour, 18);

const fridge = (colour: string) =>
  thing(
    190,
    360,
    fridgeBody(colour),
    box(-84, -236, 168, 5, shade(colour, -0.35)),
    grip(-70, -304, 50) + grip(-70, -212, 80),
    box(26, -326, 40, 12, shade(colour, -0.25), 6),
    standing('red-apple', 34, -150, 30) + standing('star', -8, -180, 26),
  );

const fridgeOpen = (colour: string) =>
  thing(
    360,
    360,
    fridgeBody(colour),
    box(-84, -236, 168, 5, shade(colour, -0.35)) + grip(-70, -304, 50),
    box(-74, -226, 148, 202, '#dff3fb #b5dcec', 8),
    glow(0, -200, 90, '#ffffff', 0.9),
    times(
      2,
      (i) =>
        box(-74, -162 + i * 64, 148, 6, '#ffffff') + box(-74, -156 + i * 64, 148, 3, '#8fbfd4'),
    ),
    standing('glass-of-milk', -44, -162, 50) +
      standing('cheese-wedge', 6, -162, 44) +
      standing('tangerine', 50, -162, 38),
    standing('watermelon', -34, -98, 54) +
      standing('egg', 20, -98, 32) +
      standing('egg', 46, -98, 32),
    standing('leafy-green', -36, -26, 56) + standing('carrot', 30, -26, 50),
    shape('M-86-232L-170-214V-6L-86-20z', lit(shade(colour, -0.06))),
    shape('M-92-220L-160-204V-22L-92-32z', '#e9f6fb #c4dfeb'),
    box(-158, -120, 62, 7, '#ffffff') +
      standing('beverage-box', -140, -118, 36) +
      standing('lemon', -112, -118, 30),
  );

const fan = () =>
  thing(
    170,
    270,
    shadow(110),
    box(-48, -20, 96, 14, lit('#3f9fb0'), 7) + box(-7, -130, 14, 116, lit('#dfe7ea')),
    box(-24, -48, 48, 26, lit('#3f9fb0'), 8),
    times(3, (i) => disc(-12 + i * 12, -35, 4, '#fff')),
    disc(0, -186, 80, '#b9cdd3') + disc(0, -186, 72, '#f2fafb'),
    times(4, (i) =>
      at(0, -186, shape('M0 0Q-34-20-26-56 4-74 22-50 22-18 0 0z', lit('#67c3d3')), 1, i * 90),
    ),
    faint(
      0.6,
      times(8, (i) => at(0, -186, line('M0 0V-74', '#8fa9b1', 2.5), 1, i * 45)),
    ),
    disc(0, -186, 15, lit('#2f8394')),
  );

export const household: Table = {
  fridge: () => fridge('#a9d8dd'),
  'fridge-open': () => fridgeOpen('#a9d8dd'),
  'fridge-red': () => fridge('#e2685c'),
  'fridge-red-open': () => fridgeOpen('#e2685c'),
  stove: () =>
    thing(
      220,
      290,
      shadow(210),
      plank(-100, -176, 200, 166, white, 12),
      box(-78, -116, 156, 84, '#59616d', 10) + box(-70, -108, 140, 68, '#3b4048 #7a4a33', 8),
      faint(0.2, shape('M-70-60L-20-108H6L-70-40z', '#fff')),
      times(4, (i) => knob(-66 + i * 44, -144, 9, i % 2 ? '#e4574c' : '#c3ccd3')),
      box(-106, -184, 212, 16, lit('#6b7480'), 6),
      box(-72, -190, 76, 8, '#3b4048', 3) + box(22, -190, 64, 8, '#3b4048', 3),
      box(-78, -246, 88, 56, lit('#e4574c'), 12) +
        oval(-34, -246, 44, 8, '#f58a7c') +
        knob(-34, -258, 7, '#ffd977'),
      box(-92, -230, 16, 9, '#7d3a35', 4) + box(8, -230, 16, 9, '#7d3a35', 4),
      faint(0.6, line('M-52-268q-8-8 0-16M-18-268q8-8 0-16', '#ffffff', 6)),
    ),
  'air-conditioner': () =>
    thing(
      280,
      100,
      plank(-136, -98, 272, 88, white, 18),
      box(-116, -40, 232, 18, '#5f6b76', 8) + box(-110, -34, 220, 5, '#cfd9df', 2),
      box(66, -80, 48, 20, '#24414d', 5),
      line('M76-70h8M90-70h14', '#7dffcf', 5),
      box(-116, -82, 60, 5, '#cdd6db', 2),
    ),
  'water-heater': () =>
    thing(
      270,
      150,
      line('M-60-40V-4', '#4a90c9', 9) + line('M60-40V-4', '#e4574c', 9),
      box(-130, -142, 260, 108, '#b8c2c8', 52) +
        box(-130, -146, 260, 106, '#ffffff #e9edef #c7d0d5', 52),
      box(-96, -132, 180, 10, '#fff', 5),
      disc(86, -92, 23, '#8f99a5') +
        disc(86, -94, 19, '#fffaf0') +
        line('M86-94l9-10', '#e4574c', 4),
      faint(
        0.8,
        line(
          'M-70-84q-10-12 0-24t0-18M-44-84q-10-12 0-24t0-18M-18-84q-10-12 0-24t0-18',
          '#ff9d6c',
          7,
        ),
      ),
    ),
  'washing-machine': () =>
    thing(
      190,
      220,
      shadow(180),
      plank(-88, -214, 176, 202, white, 14),
      box(-76, -200, 60, 26, '#dbe2e6', 6) + knob(20, -188, 12, '#c3ccd3'),
      box(46, -198, 30, 18, '#24414d', 4) + line('M52-189h16', '#7dffcf', 4),
      disc(0, -96, 64, '#aeb9c1') +
        disc(0, -98, 56, '#e9eef1') +
        disc(0, -98, 46, '#4f9fc4 #9fdcf0'),
      shape('M-44-92Q-20-112 0-94T44-96Q40-52 0-52T-44-92z', '#e8f8ff'),
      shape('M-28-84q16-14 26 2t28-4q-4 26-28 26T-28-84z', '#e4574c') + disc(16, -72, 9, '#ffd23f'),
      times(5, (i) => disc(-30 + i * 14, -100 + (i % 2) * 8, 6, '#fff', 'opacity=".85"')),
    ),
  'electric-fan': fan,
  'rice-cooker': () =>
    thing(
      160,
      140,
      shadow(140),
      shape('M-66-76H66L58-20Q56-8 44-8H-44Q-56-8-58-20z', lit('#f2a0a0')),
      shape('M-70-74Q-66-124 0-124T70-74z', lit('#fff4ee')),
      box(-74, -80, 148, 12, lit('#d9757a'), 6),
      knob(0, -126, 8, '#d9757a'),
      box(-24, -54, 48, 30, '#fff4ee', 8) +
        disc(-8, -39, 6, '#5fd07a') +
        disc(10, -39, 6, '#e4574c'),
    ),
  microwave: () =>
    thing(
      210,
      130,
      shadow(190),
      plank(-100, -126, 200, 114, '#e6e9ec', 12),
      box(-88, -110, 130, 80, '#3b4048', 8) + box(-80, -102, 114, 64, '#6d5a48 #f2b35c', 6),
      standing('steaming-bowl', -22, -36, 56),
      box(56, -110, 34, 18, '#24414d', 4) +
        times(6, (i) => disc(64 + (i % 2) * 18, -78 + Math.floor(i / 2) * 17, 5.5, '#9aa5ae')),
    ),
  'sewing-machine': () =>
    thing(
      230,
      260,
      shadow(200),
      line('M-84-128L-66-12M84-128L66-12M-74-60H74M-66-12H66', '#4a4f57', 10),
      disc(40, -62, 34, 'none', 'stroke="#4a4f57" stroke-width="7"') +
        line('M40-96V-28M6-62H74', '#4a4f57', 4),
      box(-48, -34, 74, 12, lit('#6b7480'), 4),
      plank(-112, -142, 224, 22, '#b8713a', 7),
      box(-66, -156, 150, 16, lit('#2c3a4a'), 5),
      shape(
        'M50-154V-214Q50-238 26-238H-60Q-78-238-78-216V-186H-52V-206H6Q16-206 16-192V-154z',
        lit('#2c3a4a'),
      ),
      box(-68, -186, 6, 30, '#cfd6dc') + knob(56, -196, 15, '#cfd6dc'),
      line('M-40-222H24', '#ffcf5c', 5) + box(-22, -254, 14, 17, '#e4574c', 3),
    ),
  'game-console': () =>
    thing(
      200,
      120,
      line('M-50-52Q-90-60-70-28M50-52Q92-64 74-28', '#4a4f57', 5),
      plank(-66, -94, 132, 48, '#e7e2d6', 10),
      box(-34, -88, 68, 14, '#b53b3b', 4) +
        box(-28, -112, 56, 30, lit('#f2b33d'), 5) +
        box(-18, -106, 36, 12, '#fff3d6', 3),
      disc(-48, -62, 5, '#e4574c') + disc(48, -62, 5, '#7d8791'),
      pad(-50) + pad(50),
    ),
  'robot-cleaner': () =>
    thing(
      160,
      70,
      oval(0, -10, 74, 9, '#4a2418', 'opacity=".2"'),
      box(-72, -44, 144, 34, lit('#3d4650'), 16) + oval(0, -46, 72, 17, '#f7f9fa #d6dde2'),
      oval(0, -50, 17, 6, '#3d4650') + disc(-46, -26, 4, '#5fe0ff') + disc(-30, -24, 4, '#5fe0ff'),
    ),
  router: () =>
    thing(
      140,
      110,
      line('M-48-30V-104M48-30V-104M0-30V-104', '#39414b', 9),
      plank(-64, -42, 128, 38, '#4a5561', 10),
      times(4, (i) => disc(-36 + i * 18, -24, 4, '#7dffa0')),
    ),
  drone: () =>
    thing(
      200,
      100,
      line('M-70-60L70-60', '#4a5561', 9) + box(-34, -76, 68, 40, lit('#f2f5f7'), 16),
      disc(0, -42, 12, '#39414b') +
        disc(-3, -45, 4, '#8fdcff') +
        line('M-26-36L-38-6M26-36L38-6', '#4a5561', 6),
      drone(-74) + mirrored(0, drone(-74)),
    ),
};

function pad(x: number): string {
  return (
    box(x - 36, -38, 72, 34, lit('#cfc8b8'), 15) +
    line(`M${x - 26}-22h16M${x - 18}-30v16`, '#39414b', 6) +
    disc(x + 12, -18, 5.5, '#e4574c') +
    disc(x + 24, -25, 5.5, '#e4574c')
  );
}

function drone(x: number): string {
  return (
    box(x - 6, -80, 12, 26, lit('#4a5561'), 4) + oval(x, -83, 26, 5, '#9fb2c0', 'opacity=".75"')
  );
}
