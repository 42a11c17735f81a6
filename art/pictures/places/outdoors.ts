// Places under the sky.

import { box, glow, line, standing, type Table, times } from '../things/shapes';
import { gardenWall, laneHouse, openHouse, templeHall } from './buildings';
import { cracks, growth, hills, mountain, path, pillar, slabs, town } from './land';
import { place, put } from './place';
import { cloud, mist, moon, sky, stars, streaks, sun } from './sky';

/**
 * Each entry is a function, so a backdrop is built only when it is called. The arguments of place
 * are stacked in order, and a later layer covers an earlier one, so every scene goes from the sky
 * to what is near. In backdrop-flats the trees are set at 140 but the roof terrace begins at 126
 * and is drawn after them, which hides whatever reaches lower. The zero point is the middle of the
 * screen and y grows downwards. A name given to put has to be a key of things, or the call on it
 * throws. These entries are spread first into places, so an equal key in a later table would
 * replace one here.
 */
export const outdoors: Table = {
  'backdrop-farmyard': () =>
    place(
      sky('#3fa9f0 #93d8fb #fdf3cf'),
      sun(250, -390),
      cloud(-230, -350, 1.3) +
        cloud(60, -290, 0.8) +
        cloud(-400, -520, 1.1) +
        cloud(400, -600, 1.2),
      hills(-60, 110, '#b9e6c0 #8fd3a0', '', 3),
      hills(30, 110, '#a5dd7c #74c053', '#c9f09a', 5, 2),
      standing('evergreen-tree', -330, 0, 120) + standing('evergreen-tree', -270, 10, 90),
      standing('deciduous-tree', 385, 30, 250),
      hills(130, 60, '#a9e05a #86cb45 #55a436', '#d6f58c', 8, 2),
      path(40, 92, '#fbeabb #eccb8c', '#d2ab69'),
      growth(150, '#4f9a32', ['#fff', '#ff8fb0', '#b78cf2'], 4),
    ),
  'backdrop-flats': () =>
    place(
      sky('#8fd0e8 #d9f0e6 #ffe6c4', 140),
      glow(320, -330, 420, '#fff3c4', 0.9),
      cloud(330, -380, 0.9, '#fff', '#fbe3d3') + cloud(-365, -540, 1.2, '#fff', '#fbe3d3'),
      town(100, ['#c3dcd6', '#d3e4d6', '#b5d3d3'], '#f4f7e6', 5, 250),
      standing('deciduous-tree', 385, 140, 250) + standing('deciduous-tree', -395, 140, 210),
      box(-500, 126, 1000, 780, '#e6ded0 #cfc4b4'),
      openHouse(),
      put('potted-flower', -310, -133) + put('wall-picture', -210, -240),
      times(9, (i) => line(`M${-620 + i * 150} 210L${-760 + i * 190} 400`, '#bfb3a2', 4)) +
        line('M-500 210H500M-500 290H500', '#bfb3a2', 4),
      box(-500, 400, 1000, 24, '#f4ecdf #b9ad9b') + box(-500, 424, 1000, 480, '#8a96a3 #74808e'),
    ),
  'backdrop-plain': () =>
    place(
      sky('#f2784b #ffb35c #ffe9a6', 100),
      streaks('#fff0c0', 4),
      glow(-330, -400, 420, '#fff3b0', 0.95),
      mountain(-360, 40, 460, 170, '#d98a5a', '#c06f4e') +
        mountain(300, 40, 560, 230, '#d98a5a', '#c06f4e'),
      hills(50, 50, '#e9ab62 #d89250', '#ffd594', 2),
      standing('cactus', 380, 70, 110),
      hills(120, 40, '#f0be74 #dd9a52 #b8703c', '#ffe0a0', 9, 2),
      cracks(150, '#9c5a33', '#ffd9a0'),
    ),
  'backdrop-temple': () =>
    place(
      sky('#1d1747 #4a2f78 #a05a8a', 0),
      stars(3, -200) + moon(-300, -420, 50),
      mountain(-330, 0, 700, 260, '#3a2768', '#301f5a') +
        mountain(380, 0, 640, 200, '#3a2768', '#301f5a'),
      slabs(-30, '#8a6aa6 #5f4788 #443366', '#2f2050', '#c0a3da'),
      templeHall(0, -20, '#4a5f9a', '#c9473f', '#ffe08a #ffb04a'),
      put('stone-lamp', -330, 70) + put('stone-lamp', 330, 70),
      glow(0, 120, 520, '#ffcf8a', 0.3),
    ),
  'backdrop-peaks': () =>
    place(
      sky('#7fa9d6 #f3c7c9 #ffe6cf', 500),
      sun(150, -360, '#fff3d0', 54),
      pillar(-330, 120, 260, 480, '#a9b8d6 #e9d3d8') +
        pillar(330, 120, 300, 580, '#a4b4d4 #e9d3d8') +
        pillar(40, 120, 220, 340, '#b4bfda #ecd8da'),
      mist(40, 300, '#fff2ea'),
      pillar(-450, 260, 280, 600, '#6f8fb0 #c7cfdc') +
        pillar(470, 260, 260, 440, '#7394b3 #c7cfdc'),
      mist(160, 320, '#fff2ea'),
      hills(150, 50, '#a5c9b0 #6fa08c #4a7d74', '#def2d8', 6, 2),
      put('pine-tree', 410, 190, 1.1),
      growth(190, '#4a8672', ['#fff', '#ffd7e6'], 8, 30),
    ),
  'backdrop-courtyard': () =>
    place(
      sky('#0f2f52 #2a6a86 #8fc4bf', 0),
      stars(9, -250, '#e8fff8', 50) + moon(-150, -390, 56, '#f4ffe8'),
      put('bamboo', -400, -60, 1.1) + put('bamboo', 430, -40),
      gardenWall(
        -200,
        70,
        -215,
        122,
        box(-130, -130, 260, 260, '#1f5a66 #3f8a7a') +
          put('bamboo', -30, 100, 0.6) +
          put('bush', 50, 104, 0.9),
        '#cfe3e0 #a3c4c6',
        '#4a6f80',
      ),
      slabs(70, '#9cc2c0 #5f92a0 #3f7284', '#204a5a', '#d9f0e8'),
      glow(-60, 130, 460, '#eafff4', 0.35),
    ),
  'backdrop-old-lane': () =>
    place(
      sky('#3fb0ee #a9e3f7 #e9f9e6', 260),
      cloud(-120, -720, 1.5) + cloud(260, -620, 1.1),
      standing('deciduous-tree', -10, -180, 460),
      laneHouse(-600, -440, 250, 425, '#c98a6a', '#4f8a6a', 1),
      laneHouse(150, -400, 250, 400, '#e6d6b8', '#b5533f', 1),
      laneHouse(-175, -250, 250, 325, '#b0a79c', '#8a5a3c', 1),
      slabs(250, '#e0d3ba #c9b795 #b39c78', '#8f7a5c', '#fff6e0'),
      line('M-500-560Q-100-490 500-590M-500-530Q-60-470 500-560', '#5f5a5a', 4),
    ),
};
