// An office late at night: the town behind the glass, one desk still lit, and a board that knows
// why. And a chair that nobody sits on.
import { town } from '../../../../art/pictures/places/land';
import { place, put } from '../../../../art/pictures/places/place';
import { floorTiles, wall, window } from '../../../../art/pictures/places/room';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Drawn upwards from the foot, so y is where it meets the floor. For a width of 330 the top
 * reaches from -165 to 165, the body is 12 narrower on each side, and the drawer takes 0.3 of the
 * width, which is 99.
 */
const desk = (x: number, foot: number, width: number): string =>
  at(
    x,
    foot,
    box(-width / 2 + 12, -120, width - 24, 120, lit('#5d6f96')) +
      box(-width / 2 + 26, -100, width * 0.3, 86, shade('#5d6f96', 0.12), 5) +
      disc(-width / 2 + 26 + width * 0.15, -78, 6, '#dfe6f5') +
      plank(-width / 2, -136, width, 24, '#8ea0c6', 6),
  );

/**
 * Frame, white face, the two lines of writing and the ledge below, from back to front.
 */
const board = at(
  -232,
  -195,
  box(-132, -96, 264, 192, '#8893ad', 10) +
    box(-122, -86, 244, 172, '#f3f6fb', 6) +
    written('今晚', 0, -38, 78, '#2c4a8a') +
    written('加班', 0, 42, 78, '#c8321c') +
    box(-60, 92, 120, 12, '#aeb8cd', 5),
);

/**
 * Later pieces cover earlier ones: the glow must follow the floor to light it, and come before the
 * desk. The desk top lies at 175 - 136 = 39, which is why the monitor and the lamp are placed at
 * 42 and 40.
 */
const office = place(
  wall('#20274f #2c3a68 #33497a', 'plain', '', 130),
  window(
    150,
    -170,
    390,
    330,
    sky('#0d1338 #22306a #4d4f8f', 170) +
      stars(6, 20, '#fff', 40) +
      moon(95, -95, 30) +
      town(170, ['#1c2552', '#232d60', '#182048'], '#ffd983', 8, 230),
    '#5a6b9a',
    2,
  ),
  board,
  floorTiles(130, '#42588a #2a3a68', '#374b7a'),
  glow(20, 40, 420, '#ffdf94', 0.5),
  desk(20, 175, 330) + put('monitor-on', -88, 42, 0.55),
  at(
    152,
    40,
    line('M0 0V-70L-34-100', '#d9a441', 9) +
      oval(0, 0, 30, 8, '#b5822d') +
      shape('M-66-92L-28-122L-6-84Z', '#ffc94d') +
      disc(-36, -92, 10, '#fff7d6'),
  ),
);

/**
 * The darker boxes come first and reach slightly beyond the lighter ones, which leaves a rim
 * around back and seat. The three castors stand at -84, 0 and 84.
 */
const chair = thing(
  230,
  330,
  oval(0, -12, 104, 12, '#0d1338', 'opacity=".35"') +
    line('M0-30L-84-16M0-30L84-16M0-30V-100', '#8d99b5', 14) +
    times(3, (i) => disc(-84 + i * 84, -13, 12, '#3a425c')) +
    box(-96, -326, 192, 190, shade('#2f9a8c', -0.3), 44) +
    box(-92, -326, 184, 180, lit('#8fe0cf'), 42) +
    box(-66, -302, 132, 130, shade('#8fe0cf', 0.16), 30) +
    box(-108, -146, 216, 50, shade('#2f9a8c', -0.3), 24) +
    box(-106, -148, 212, 40, lit('#8fe0cf'), 20),
);

/**
 * The keys are how scenes ask for a picture. A background carries the prefix backdrop-, and
 * scene.ts names it without that prefix.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-late-office': office,
  'swivel-chair': chair,
  'night-shadow': drawing(180, 26, oval(90, 13, 88, 12, '#0a0f2c', 'opacity=".45"')),
};
