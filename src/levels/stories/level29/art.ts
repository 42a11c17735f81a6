// A kitchen that belongs to the mouse at night: pipes to run on, a way in and a way out.
import { place } from '../../../../art/pictures/places/place';
import { floorTiles, wall, window } from '../../../../art/pictures/places/room';
import { moon, stars } from '../../../../art/pictures/places/sky';
import { wallTiles } from '../../../../art/pictures/places/stages';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * An arch standing on foot, with a dark opening inside a lighter rim. For foot -180 the rim rises
 * 118, to -298, and the opening 102, to -282.
 */
const hole = (x: number, foot: number): string =>
  shape(`M${x - 58} ${foot}V${foot - 60}a58 58 0 0 1 116 0V${foot}z`, '#7a6a9a') +
  shape(`M${x - 46} ${foot}V${foot - 56}a46 46 0 0 1 92 0V${foot}z`, '#14142c #2a2850');

/** The mouse runs along its upper edge. */
const way = 'M520-186L-318-104 314 38-318 182H520';
/**
 * The same path is drawn twice: 36 wide in dark and 26 wide in copper, which leaves an edge of 5
 * on each side. The joints repeat the three corners of way, so both lists have to change together.
 */
const pipes =
  line(way, '#3f3a6a', 36) +
  line(way, '#b9703f', 26) +
  line('M520-192L-312-110M-306-108L306 30M306 34L-306 174M-300 176H520', '#f2b07a', 6) +
  [
    [-318, -104],
    [314, 38],
    [-318, 182],
  ]
    .map(
      ([x, y]) =>
        disc(x, y, 25, '#3f3a6a') + disc(x, y, 20, lit('#d98a52')) + disc(x, y, 7, '#7a4226'),
    )
    .join('');

/**
 * Later parts cover earlier ones. The pipes follow the hole because they pass its foot: at x 296
 * the upper pipe's middle is near -164 and its top edge near -182, just over the foot at -180.
 */
const kitchen = place(
  wall('#2c2f66 #474a8a', 'plain', '', 232),
  wallTiles(-30, 232, '#56619a', '#3b4278'),
  window(
    214,
    -330,
    190,
    170,
    box(-100, -90, 200, 180, '#141a4a #3a4a90') + stars(5, 100, '#fff', 60) + moon(34, -14, 30),
    '#8a86b8',
  ),
  glow(214, -300, 420, '#a9b8ff', 0.35),
  hole(296, -180),
  pipes,
  floorTiles(232, '#6a6496 #4a4678', '#57528a'),
);

/** A board with a spring, for jaws to stand on. */
const board = drawing(
  260,
  90,
  oval(130, 76, 122, 12, '#14142c', 'opacity=".35"') +
    plank(8, 30, 244, 44, '#d99a56', 10) +
    times(6, (i) => line(`M${92 + i * 15} 36q8-22 12 2`, '#8a93a8', 6)) +
    disc(28, 52, 6, '#8a5a30') +
    disc(232, 52, 6, '#8a5a30'),
);

/**
 * The strings run down to 46 and the board begins at 42, so their ends vanish behind it.
 */
const sign = drawing(
  190,
  150,
  line('M95 8L40 46M95 8L150 46', '#8a5a3c', 6) +
    disc(95, 9, 7, '#e4574c') +
    plank(12, 42, 166, 96, '#e6b46a', 12) +
    written('休假', 95, 88, 66, '#7a3a1c'),
);

export const drawings: Record<string, Drawing> = {
  'backdrop-mouse-kitchen': kitchen,
  'trap-board': board,
  'day-off-sign': sign,
};
