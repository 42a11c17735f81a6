// Places of old tales and poems.

import { at, box, faint, glow, lit, shape, standing, type Table, times } from '../things/shapes';
import { hills, pillar, slabs } from './land';
import { bank, crown, falling, water, willow } from './nature';
import { place, put } from './place';
import { floorBoards, panels, sunbeam, wall, window } from './room';
import { cloud, mist, moon, sky, stars, streaks } from './sky';
import { drawers, paintedCloud } from './stages';

/**
 * Each value is a function, so a picture is only built when its entry is called. The layers handed
 * to place run from back to front, sky or wall first, and a later one covers an earlier one, so
 * their order is part of the picture. Y grows downward: a window or moon has a negative y, the
 * ground a positive one. Boxes that cross the whole scene run from x -500 to 500. In the lakeside
 * the loop sets five leaves at x -380, -310, -240, -170 and -100, while y steps 330, 390, 450,
 * 330, 390 and the size alternates between 1 and 1.3.
 */
export const tales: Table = {
  'backdrop-peach-garden': () =>
    place(
      sky('#9fd8f0 #fbe3ea #fff3e4', 200),
      cloud(-260, -560, 1.3, '#fff', '#fbdce6') + cloud(240, -440, 1, '#fff', '#fbdce6'),
      hills(40, 90, '#cfe8c4 #a9d6a0', '', 4),
      crown(-360, 130, 420, '#f79ab8', '#8a5a48', 2) +
        crown(370, 120, 460, '#f4a6c4', '#8a5a48', 5) +
        crown(-30, 70, 230, '#f9b8cc', '#8a5a48', 8),
      hills(150, 40, '#b9e07c #8fc95c #5fa344', '#e6f7b0', 3, 2),
      falling(['#f79ab8', '#fbc4d6', '#fff'], 60, 4),
    ),
  'backdrop-bedchamber': () =>
    place(
      wall('#3a3f6e #55588a', 'leaves', '#ffffff0e', 230, '#5a3a4a'),
      window(
        210,
        -220,
        230,
        320,
        box(-120, -160, 240, 320, '#26336e #5f74b8') + moon(20, -50, 44),
        '#8a5a4a',
        2,
      ),
      floorBoards(230, '#7a5a6a #4f3a54', '#33243c'),
      at(
        80,
        0,
        box(-470, -420, 430, 40, '#8a4a3c #6a342c', 10) +
          box(-460, -390, 26, 640, lit('#7a4034')) +
          box(-80, -390, 26, 640, lit('#7a4034')) +
          shape('M-434-384H-300Q-320-100-434 100z', '#b98ac4', 'opacity=".85"') +
          shape('M-80-384H-200Q-190-100-80 100z', '#b98ac4', 'opacity=".85"') +
          put('bed', -255, 262, 0.86),
      ),
      glow(330, 120, 380, '#ffcf7a', 0.55),
    ),
  'backdrop-medicine-shop': () =>
    place(
      wall('#f0dcb4 #e4c894', 'plain', '', 240),
      drawers(-410, -420, 9, 8, '#b9753f'),
      box(-500, 120, 1000, 122, '#8a5030 #6a3a24') + box(-500, 108, 1000, 22, '#c98a4b', 6),
      slabs(240, '#cdbb9c #b09a78 #94805f', '#7a6648', '#efe2c6'),
      glow(0, -60, 620, '#fff1c4', 0.35),
    ),
  'backdrop-milky-way': () =>
    place(
      sky('#141248 #33307e #7a5ab0 #d99ac4', 900),
      faint(
        0.5,
        glow(-160, -420, 460, '#b9a9ff', 0.8) +
          glow(120, -120, 520, '#8fc4ff', 0.7) +
          glow(300, 160, 420, '#ffb8e0', 0.6),
      ),
      stars(21, 700, '#fff', 190),
      moon(-270, -400, 44),
      paintedCloud(-380, 200, 1.5, '#8f7fd0', '#c9bdf4') +
        paintedCloud(390, 240, 1.6, '#8f7fd0', '#c9bdf4'),
      paintedCloud(-200, 420, 1.7, '#a996e0', '#d9cffa') +
        paintedCloud(260, 520, 1.9, '#a996e0', '#d9cffa') +
        paintedCloud(-60, 720, 2.6, '#bdaeea', '#e6dffc'),
    ),
  'backdrop-riverbank': () =>
    place(
      sky('#6cc5ee #c4ecf4 #f3fbe0', 100),
      cloud(-200, -480, 1.2) + cloud(220, -380, 0.9),
      hills(-20, 80, '#bfe6b8 #9fd69a', '', 7),
      willow(-390, 70, 460, '#9ccc5a', 3) + willow(420, 60, 380, '#8cc152', 6),
      box(-500, 40, 1000, 30, '#a9d86a #8cc456'),
      water(64, 420, '#8fdcf0 #4fb4dc #3a98c8', '#f0fcff', 4),
      bank(430, '#a9e05a #7cc04a #55a436', '#d6f58c', 4),
    ),
  'backdrop-lakeside': () =>
    place(
      sky('#a9d8d0 #e4f0d4 #fff6dc', 100),
      pillar(-260, 70, 340, 260, '#a4cfc0 #d3e8d4') +
        pillar(260, 70, 420, 330, '#9ac8bc #d3e8d4') +
        pillar(0, 70, 260, 170, '#b4d9c8 #dcecd8'),
      mist(40, 150, '#fffdf0'),
      water(60, 900, '#cfe9dc #7fc0b4 #4a9694', '#f6fff4', 8),
      shape('M250 150Q330 96 420 104T560 150z', lit('#8fc06a')),
      willow(430, 130, 620, '#86b85a', 9),
      times(5, (i) =>
        at(
          -380 + i * 70,
          330 + (i % 3) * 60,
          shape('M0 0A40 13 0 1 1 1 0L-6 10z', '#6fb06a'),
          1 + (i % 2) * 0.3,
        ),
      ) + standing('lotus', -330, 330, 70),
    ),
  'backdrop-evening-pasture': () =>
    place(
      sky('#5f6ab0 #e08aa0 #ffc98a', 150),
      streaks('#ffd9c4', 6, -700, -150) + glow(-60, 20, 420, '#fff0b8', 0.9),
      hills(60, 80, '#8a7fa8 #7a7a98', '', 5) + hills(130, 60, '#8fa070 #6f8a5c', '#ffd9a0', 2, 2),
      put('hut', 330, 190, 0.9) + put('wood-fence', -330, 200) + put('wood-fence', -40, 200),
      hills(210, 30, '#a3b85f #6f9448 #4a7340', '#ffe6a8', 9, 2),
    ),
  'backdrop-old-study': () =>
    place(
      wall('#e9dcc0 #dcc9a4', 'plain', '', 230),
      window(
        0,
        -210,
        360,
        360,
        box(-180, -180, 360, 360, '#cfe9d8 #eef6dc') + put('bamboo', -60, 190, 1),
        '#8a5a3c',
        3,
      ),
      put('hanging-scroll', -310, -60) + put('hanging-scroll', 310, -60),
      panels(150, 232, '#a9703f', 130),
      floorBoards(230, '#c99a68 #9c6c44', '#6a4028'),
      sunbeam(0, 232, 360, 780, '#fff6cf', 0.45, 80),
    ),
};
