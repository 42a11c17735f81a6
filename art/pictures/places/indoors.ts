// Rooms. Those to search in hold only what nobody can take away.

import { box, disc, glow, line, standing, type Table, times } from '../things/shapes';
import { dimmed, firework, plaster, shopDoor, sleepingCat } from './details';
import { slabs, town } from './land';
import { place, put } from './place';
import {
  curtains,
  floorBoards,
  floorTiles,
  hangingLamp,
  panels,
  sunbeam,
  wall,
  window,
} from './room';
import { moon, rain, snow, stars } from './sky';

/**
 * Wall and floor of a room get the same height, 230 in the study and 250 in the workshop, so they
 * meet; change both together. Views are drawn around the middle of their window and should fill
 * it: the study's is 400 by 400 for an opening of 330 by 350. The snow in the shop door repeats
 * the measures of its pane, counted from the step. In the dark room dimmed lays its blue over what
 * it is given, so window, curtains, moonlight and cat come after it to keep their own colours.
 */
export const indoors: Table = {
  'backdrop-study': () =>
    place(
      wall('#a9c6bc #cfdfce', 'stripes', '#ffffff30', 230),
      window(
        60,
        -220,
        330,
        350,
        box(-200, -200, 400, 400, '#5f7d99 #a3bccb') + rain(-200, -200, 400, 400),
        '#f7ecd9',
      ),
      curtains(60, -430, 330, 460, '#e0a552'),
      put('hanging-scroll', -300, -110),
      panels(130, 232, '#9c6a48', 140),
      floorBoards(230, '#c98f5f #9c6240', '#5a3020'),
      sunbeam(60, 232, 330, 760, '#d6ecff', 0.3, 40),
    ),
  'backdrop-workshop': () =>
    place(
      wall('#dfe6e4 #c6d2d3', 'bricks', '#f1f5f2', 250),
      box(-500, 130, 1000, 120, '#f2a24a') + box(-500, 122, 1000, 10, '#ffd08a'),
      times(20, (i) => box(-500 + i * 52, 230, 26, 20, i % 2 ? '#3b4048' : '#ffcf4a')),
      put('tool-board', -200, -210) + put('pressure-gauge', 300, -230),
      line('M300-234V-120H500M-500-420H-420V-900', '#8fa3ad', 26) +
        line('M296-234V-126H500M-500-426H-424V-900', '#c6d3da', 8),
      floorTiles(250, '#a9b0b3 #868f94', '#9aa2a6'),
      hangingLamp(60, -420, '#e4574c'),
    ),
  'backdrop-rented-room': () =>
    place(
      wall('#f1e6c8 #e6d6b0', 'plain', '', 240),
      plaster(-330, -330, '#d9a37c') + plaster(320, -56, '#d9a37c', 0.5),
      box(-500, -20, 1000, 262, '#9cc0a0 #86ad8e') + box(-500, -26, 1000, 9, '#6f9a80'),
      window(
        110,
        -300,
        260,
        240,
        box(-140, -140, 280, 280, '#cfe6ee #e9efe0') +
          box(-140, -20, 280, 160, '#d3a98a') +
          put('washing-line', 0, 60, 0.6),
        '#a9866a',
        2,
      ),
      line('M-400-900V-560H-500M-400-560V-20', '#c9c3b5', 16),
      line('M-120-900V-470', '#5a4a42', 4) +
        glow(-120, -440, 330, '#fff1b0', 0.6) +
        disc(-120, -446, 22, '#fff6cf') +
        box(-130, -480, 20, 20, '#8a7a6a', 4),
      floorTiles(240, '#d9cba8 #b8a680', '#c3b28c'),
    ),
  'backdrop-parlour': () =>
    place(
      wall('#c9423c #e2654c', 'diamonds', '#ffcf6b38', 230),
      window(
        0,
        -220,
        400,
        320,
        box(-200, -170, 400, 340, '#2a2a6a #8a4a8a') +
          firework(-70, -60, 74, '#ffcf5c') +
          firework(76, -20, 54, '#ff8fb0') +
          firework(30, -110, 40, '#8fe0ff'),
        '#ffdf9a',
        1,
      ),
      curtains(0, -430, 400, 440, '#f2b33d'),
      panels(90, 232, '#fff0cf', 150),
      floorBoards(230, '#d98a4a #a8562f', '#7a3a20'),
      put('lantern-row', 0, -440, 1.7),
      glow(0, 420, 560, '#ffe9a0', 0.4),
    ),
  'backdrop-family-flat': () =>
    place(
      wall('#7f6fae #a98bb8 #c39db4', 'stripes', '#ffffff16', 230, '#f6e2d0'),
      window(
        -236,
        -142,
        250,
        250,
        box(-130, -130, 260, 260, '#3f4290 #a85a92 #f2906a') +
          town(136, ['#3d3670', '#4c4380'], '#ffe08a', 8, 170),
        '#fff6ea',
        1,
      ),
      curtains(-236, -292, 250, 300, '#e0903f'),
      floorBoards(230, '#d9a06a #a8683c', '#74452a'),
      glow(30, 330, 520, '#ffd08a', 0.45),
      hangingLamp(30, -196, '#f2a03c', '#ffdf9a', 0.9),
    ),
  'backdrop-old-shop': () =>
    place(
      wall('#4f7f7a #5f918a', 'boards', '#3f6a66', 230, '#7a4a32'),
      times(4, (i) => box(-430 + i * 260, -900, 60, 330, '#6a4030>#8a5a40>#5a3428')),
      box(-500, -590, 1000, 40, '#8a5a40 #6a4030'),
      window(
        -150,
        -220,
        300,
        330,
        box(-150, -170, 300, 340, '#8fa9c9 #dfe9f4') +
          standing('evergreen-tree', -60, 120, 170) +
          box(-150, 96, 300, 80, '#fff') +
          snow(-150, -170, 300, 340, 3),
        '#9c6240',
        1,
      ),
      shopDoor(215, 230, snow(-87, -580, 174, 250, 5)),
      slabs(230, '#a9998c #8a786c #6f5f58', '#5a4a44', '#cfc0b0'),
      hangingLamp(-20, -420, '#d9694a', '#ffd98a', 0.8),
    ),
  'backdrop-room-dark': () =>
    place(
      dimmed(
        wall('#c9a8c9 #e2c3d3', 'stripes', '#ffffff30', 250, '#fff6ea') +
          floorBoards(250, '#d9a870 #b07a4a', '#7a4a30') +
          put('carpet', -80, 520, 1.4) +
          put('potted-flower', 290, 300, 1.2) +
          put('sofa', -110, 350, 1.05) +
          hangingLamp(-190, -546, '#ffcb6b', '#ffe9a8', 0),
      ),
      window(
        138,
        -330,
        300,
        300,
        box(-150, -150, 300, 300, '#3f56a8 #7a8fd6') +
          stars(5, 100, '#fff', 90) +
          moon(50, -50, 44),
        '#5a4f8a',
      ),
      curtains(138, -520, 300, 420, '#6a539a'),
      sunbeam(215, 252, 240, 800, '#b9c6ff', 0.3, -90),
      sleepingCat(-130, 284),
    ),
};
