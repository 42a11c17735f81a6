// The places of the game. A new one takes a few lines: sky or wall, what is far, the ground, the light.
import type { Drawing } from '../draw';
import { drawing } from '../svg';
import { box, glow, standing } from '../things/shapes';
import { cracks, growth, hills, mountain, path, pillar, slabs, town } from './land';
import { curtains, floorBoards, hangingLamp, panels, sunbeam, wall, window } from './room';
import { cloud, mist, moon, rain, sky, stars, streaks, sun } from './sky';

/** Backdrops are wider and higher than the screen; the middle 750 x 1334 always shows. */
export const place = (...layers: string[]): Drawing => ({
  ...drawing(1000, 1800, layers.join(''), -500, -900),
  pixels: 1,
});

export const places: Record<string, () => Drawing> = {
  'backdrop-farmyard': () =>
    place(
      sky('#3fa9f0 #93d8fb #fdf3cf'),
      sun(250, -390),
      cloud(-230, -350, 1.3),
      cloud(60, -290, 0.8),
      cloud(-440, -520, 1.1),
      cloud(400, -600, 1.2),
      hills(-60, 110, '#b9e6c0 #8fd3a0', '', 3),
      hills(30, 110, '#a5dd7c #74c053', '#c9f09a', 5, 2),
      standing('evergreen-tree', -330, 0, 120),
      standing('evergreen-tree', -270, 10, 90),
      standing('deciduous-tree', 420, 30, 260),
      hills(130, 60, '#a9e05a #86cb45 #55a436', '#d6f58c', 8, 2),
      path(40, 92, '#fbeabb #eccb8c', '#d2ab69'),
      growth(150, '#4f9a32', ['#fff', '#ff8fb0', '#b78cf2'], 4),
    ),
  'backdrop-plain': () =>
    place(
      sky('#f2784b #ffb35c #ffe9a6', 100),
      streaks('#fff0c0', 4),
      sun(-300, -400, '#ffe27a', 74),
      mountain(-360, 40, 460, 170, '#d98a5a', '#c06f4e'),
      mountain(300, 40, 560, 230, '#d98a5a', '#c06f4e'),
      hills(50, 50, '#e9ab62 #d89250', '#ffd594', 2),
      hills(120, 40, '#f0be74 #dd9a52 #b8703c', '#ffe0a0', 9, 2),
      cracks(150, '#9c5a33', '#ffd9a0'),
    ),
  'backdrop-peaks': () =>
    place(
      sky('#7fa9d6 #f3c7c9 #ffe6cf', 500),
      sun(190, -330, '#fff3d0', 54),
      pillar(-330, 260, 260, 520, '#a9b8d6 #e9d3d8'),
      pillar(330, 260, 300, 620, '#a4b4d4 #e9d3d8'),
      pillar(60, 260, 220, 380, '#b4bfda #ecd8da'),
      mist(170, 300, '#fff2ea'),
      pillar(-440, 420, 300, 640, '#6f8fb0 #c7cfdc'),
      pillar(460, 420, 260, 480, '#7394b3 #c7cfdc'),
      mist(330, 320, '#fff2ea'),
      hills(300, 60, '#8fb7a5 #5f9080 #3f6f66', '#d4ecd2', 6, 2),
      growth(320, '#3f7a66', ['#fff', '#ffd7e6'], 8, 26),
    ),
  'backdrop-study': () =>
    place(
      wall('#7d9a96 #a3b9ae', 'stripes', '#ffffff12', 230),
      window(
        110,
        -200,
        330,
        380,
        box(-200, -200, 400, 420, '#5f7d99 #9db4c4') + rain(-200, -200, 400, 420),
        '#f1e4cf',
      ),
      curtains(110, -430, 330, 480, '#d9a25b'),
      panels(120, 232, '#8a5a3c', 140),
      floorBoards(230, '#b67a4c #8a5434', '#5a3020'),
      sunbeam(110, 232, 330, 760, '#d6ecff', 0.25, 40),
      glow(-300, 0, 380, '#ffdf9a', 0.6),
    ),
  'backdrop-workshop': () =>
    place(
      wall('#c0694a #a85640', 'bricks', '#d98763', 250, '#5f4a48'),
      floorBoards(250, '#b9b3aa #8d8680', '#5f5855'),
      hangingLamp(0, -400, '#2f8f86'),
    ),
  'backdrop-temple': () =>
    place(
      sky('#1d1747 #4a2f78 #a05a8a', 130),
      stars(3),
      moon(-230, -370),
      mountain(0, 60, 1200, 240, '#3a2768', '#301f5a'),
      slabs(120, '#6a4a86 #3a2a5e', '#22163f', '#a98ac8'),
    ),
  'backdrop-courtyard': () =>
    place(
      sky('#0f2f52 #2a6a86 #8fc4bf', 140),
      stars(9, -200, '#e8fff8', 50),
      moon(220, -360, 70, '#f4ffe8'),
      town(60, ['#1f4a63', '#255470'], '#ffd98a', 3, 200),
      slabs(130, '#7aa6a8 #3d6f7c', '#204a5a', '#c4e6dc'),
    ),
};
