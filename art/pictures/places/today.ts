// Places of every day: kitchen, school, street, stage.

import {
  at,
  box,
  dice,
  disc,
  faint,
  glow,
  line,
  lit,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { hills, slabs, town } from './land';
import { crown, falling, water } from './nature';
import { place, put } from './place';
import { curtains, floorBoards, floorTiles, hangingLamp, sunbeam, wall, window } from './room';
import { cloud, moon, sky, stars, sun } from './sky';
import { crowd, spotlight, stageCurtain, wallTiles } from './stages';

/** Air that rises in the water. */
function bubbles(count: number): string {
  // The dice are made anew in every call, and each bubble draws from them three times, in the
  // order x, y, radius. A further draw, or another order of the arguments, therefore changes the
  // bubbles that follow too. For a draw between 0 and 1, x lies between -450 and 450, y between
  // -700 and 500, and the radius between 4 and 15.
  const chance = dice(4);
  return times(count, () =>
    disc(chance() * 900 - 450, chance() * 1200 - 700, 4 + chance() * 11, '#fff', 'opacity=".35"'),
  );
}

/**
 * Repeated parts get their place from the loop index, so a new count needs a new step as well. The
 * washroom doors start at -360, -110 and 140; each is 220 wide, which leaves gaps of 30. The arena
 * has nine flags from -480 to 480, red for even i and yellow for odd. Under water the plants stand
 * 190, 240 and 290 high in turn: a first bend of 100, then 90, 140 or 190. In the warehouse the
 * sunbeams start at x -290 and 0, the middles of the first two windows, and must move with them.
 */
export const today: Table = {
  'backdrop-kitchen': () =>
    place(
      wall('#ffe6a0 #fff0c4', 'dots', '#ffffff60', 100),
      wallTiles(-60, 232, '#8fd0c4', '#d9f0ea'),
      window(
        150,
        -270,
        280,
        250,
        sky('#8fd4f6 #e4f6ff', 200) + cloud(20, -20, 0.7) + hills(90, 40, '#9fd66a', '', 3),
        '#fff8ea',
      ),
      box(-430, -400, 330, 24, '#c98a4b', 6) +
        standing('teapot', -380, -398, 76) +
        standing('honey-pot', -300, -398, 70) +
        standing('canned-food', -224, -398, 70) +
        standing('potted-plant', -146, -398, 76),
      floorTiles(232, '#f6dcb4 #e0b987', '#e9a878'),
    ),
  'backdrop-classroom': () =>
    place(
      wall('#dcefd9 #eef6e0', 'plain', '', 230, '#8fb98a'),
      box(-330, -400, 660, 360, '#b8713a', 12) +
        box(-314, -384, 628, 328, '#3f7d68 #2f6454', 6) +
        box(-330, -46, 660, 20, '#d9a25b', 6),
      box(-290, -62, 60, 12, '#fff', 5) + box(-216, -62, 44, 12, '#ffd977', 5),
      put('wall-picture', -440, -160) + put('wall-picture', 440, -160),
      floorBoards(230, '#e4bd88 #c08e58', '#8f6238'),
      sunbeam(-420, 232, 260, 820, '#fff6cf', 0.5, 300),
    ),
  'backdrop-washroom': () =>
    place(
      wallTiles(-900, 240, '#a4dcec', '#e9f8fc', 74),
      box(-500, -20, 1000, 20, '#f7a05c') + box(-500, 8, 1000, 8, '#f7a05c'),
      times(
        3,
        (i) =>
          box(-360 + i * 250, -300, 220, 540, '#f2f7f9 #dbe8ee', 8) +
          box(-344 + i * 250, -284, 188, 524, lit('#5fb4d0'), 6) +
          disc(-174 + i * 250, 0, 10, '#ffcf5c'),
      ),
      floorTiles(240, '#e4eef2 #c0d3dc', '#a9c9d8'),
    ),
  'backdrop-market': () =>
    place(
      sky('#2f3a7a #8a5a9a #f2a08a', 180),
      stars(5, -300, '#fff', 40),
      town(130, ['#4a4a82', '#5a5490', '#433f74'], '#ffd98a', 6, 380),
      put('fruit-stall', -330, 210, 0.95) + put('fruit-stall', 340, 210, 0.95),
      put('lantern-row', 0, -330, 2.1),
      slabs(170, '#b08a8a #8a6a80 #64506e', '#4a3a5c', '#e0b8a8'),
      glow(0, 200, 560, '#ffcf8a', 0.5),
    ),
  'backdrop-park': () =>
    place(
      sky('#7fc4ea #d9eef0 #fff0d0', 100),
      town(60, ['#c9dde0', '#b9d3da'], '#eef6f4', 4, 230),
      crown(-370, 130, 420, '#f2a03c', '#7a5240', 3) +
        crown(380, 130, 380, '#e4703c', '#7a5240', 7) +
        crown(130, 90, 240, '#f4c04a', '#7a5240', 9),
      hills(130, 30, '#d3c85a #b0a848 #8a8a3c', '#f4eaa0', 4, 2),
      put('bench', -190, 200, 0.8) + put('street-lamp', 250, 200),
      falling(['#f2a03c', '#e4703c', '#f4c04a'], 50, 6),
    ),
  'backdrop-beach': () =>
    place(
      sky('#2fa4ea #8fdcf6 #dff8f4', 0),
      sun(-230, -400) + cloud(180, -420, 1.2) + cloud(-80, -260, 0.7),
      water(-60, 230, '#2f9fd0 #4fc4dc #a4ecdf', '#ffffff', 6),
      shape('M-500 216Q-250 180 0 214T500 200V900H-500z', '#fff0c4 #f4d894 #e4bd70') +
        line('M-500 216Q-250 180 0 214T500 200', '#fff', 16),
      standing('palm-tree', 400, 330, 420) + standing('umbrella-on-ground', -370, 380, 200),
      standing('spiral-shell', -120, 620, 60) + standing('coral', 300, 720, 70),
    ),
  'backdrop-arena': () =>
    place(
      sky('#3fa9f0 #a9e0fb', -100),
      box(-500, -330, 1000, 440, '#c98a5a #b0703f'),
      crowd(-320, 8, ['#e4574c', '#3f8fd0', '#f2b33d', '#57a773', '#8e6bbf', '#fff3d6'], 3),
      times(
        9,
        (i) =>
          line(`M${-480 + i * 120}-420V-330`, '#8a5a3c', 6) +
          shape(`M${-480 + i * 120}-420l56 16-56 18z`, i % 2 ? '#ffd23f' : '#e4574c'),
      ),
      box(-500, 60, 1000, 90, '#b5402f #93302a') + box(-500, 56, 1000, 12, '#ffcf5c'),
      box(-500, 150, 1000, 760, '#f4d08a #e0b060 #c98f48'),
      glow(0, 420, 560, '#fff3c4', 0.6),
    ),
  'backdrop-stage': () =>
    place(
      box(-500, -900, 1000, 1150, '#3a1f4a #6a3060'),
      spotlight(-150, 420, 420) + spotlight(150, 420, 420, '#ffd9ec'),
      floorBoards(250, '#b8743f #8a4f2c', '#5a3020'),
      spotlight(0, 440, 560),
      stageCurtain('#c9352c', 330),
    ),
  'backdrop-night-room': () =>
    place(
      wall('#4a4a86 #6a5f9c', 'dots', '#ffffff12', 230, '#8a7ab0'),
      window(
        -150,
        -230,
        260,
        280,
        box(-140, -140, 280, 280, '#1d2a66 #4a5fa8') +
          stars(8, 100, '#fff', 80) +
          moon(30, -40, 34),
        '#c9b8e0',
      ),
      curtains(-150, -410, 260, 400, '#d98aa8'),
      floorBoards(230, '#8a6a8a #5f4a70', '#3f3050'),
      hangingLamp(220, -380, '#ffb84d', '#ffe2a0', 0.9),
      put('carpet', 0, 520, 1.5),
    ),
  'backdrop-underwater': () =>
    place(
      box(-500, -900, 1000, 1800, '#5fd4ec #2f9fd0 #1f6aa8'),
      faint(
        0.14,
        times(5, (i) =>
          shape(`M${-420 + i * 190}-900h80l${-60 + i * 20} 1300h-190z`, '#ffffff #ffffff00'),
        ),
      ),
      hills(520, 60, '#f4dc9a #d9b870 #b8945a', '#fff3c4', 5, 2),
      times(6, (i) =>
        at(
          -430 + i * 170,
          540,
          line(`M0 0q-24-50 0-100t0-${90 + (i % 3) * 50}`, i % 2 ? '#3fa56a' : '#57c07a', 16),
        ),
      ),
      standing('coral', -310, 560, 150) +
        standing('coral', 340, 570, 190) +
        standing('rock', 60, 560, 120),
      bubbles(26),
    ),
  'backdrop-warehouse': () =>
    place(
      wall('#7f8a94 #98a2a8', 'boards', '#6a757f', 124),
      times(3, (i) =>
        window(
          -290 + i * 290,
          -350,
          190,
          110,
          box(-100, -60, 200, 120, '#ffd9a0 #f2a05c'),
          '#5a646e',
          2,
        ),
      ),
      put('crate', -390, 146) +
        put('crate', -240, 140) +
        put('crate', -320, 16) +
        put('barrel', 370, 146) +
        put('barrel', 250, 138, 0.9),
      floorTiles(124, '#b5ada4 #8f877f', '#a39b92'),
      sunbeam(-290, -290, 170, 700, '#ffd9a0', 0.25, 130) +
        sunbeam(0, -290, 170, 700, '#ffd9a0', 0.25, 130),
    ),
};
