// An old hall at midnight: moonlight, dark wood, and little ghosts in white.
import { place } from '../../../../art/pictures/places/place';
import { floorBoards, sunbeam, wall, window } from '../../../../art/pictures/places/room';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, inside } from '../../../../art/pictures/svg';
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
import { things } from '../../../../art/pictures/things/things';

/** A sheet with somebody in it; the point is the middle of its hem. */
const ghost = (x: number, y: number, width: number, mouth = 'M-9-52q9 10 18 0'): string =>
  at(
    x,
    y,
    glow(0, -56, 76, '#cfe4ff', 0.5) +
      shape('M-46 0Q-52-110 0-114T46 0Q34-16 22-2T0-2-22-2-46 0z', '#ffffff #cddcf4') +
      oval(-15, -72, 7, 10, '#3a3566') +
      oval(15, -72, 7, 10, '#3a3566') +
      disc(-13, -76, 2.4, '#fff') +
      disc(17, -76, 2.4, '#fff') +
      oval(-26, -57, 7, 4, '#ffb4c8') +
      oval(26, -57, 7, 4, '#ffb4c8') +
      line(mouth, '#3a3566', 4),
    width / 100,
  );

/**
 * A quarter of a web, hung from a top corner at (x, y). Four spokes fan out from there, from (20,
 * 130), nearly upright, to (134, 16), nearly level; three bowed threads cross them, the outermost
 * from (18, 108) to (114, 18). Both runs give path text that is joined into one line, so a single
 * colour, width and opacity serve the whole web. The side multiplies x alone: 1 spreads the web to
 * the right, -1 mirrors it to the left.
 */
const web = (x: number, y: number, side: number): string =>
  at(
    x,
    y,
    line(
      times(4, (i) => `M0 0L${side * (20 + i * 38)} ${130 - i * 38}`) +
        times(
          3,
          (i) =>
            `M${side * (6 + i * 6)} ${(i + 1) * 36}Q${side * (i + 1) * 16} ${(i + 1) * 22} ${side * (i + 1) * 38} ${(i + 1) * 6}`,
        ),
      '#b9bfe8',
      2.5,
      'opacity=".6"',
    ),
  );

/**
 * The order is the order of painting, so the webs must follow the wall and the beam must follow
 * the boards it falls on. The webs hang at x -500 and 500 with opposite sides, so both spread into
 * the room. Moonlight is the ordinary sunbeam in a pale blue.
 */
const hall = place(
  wall('#302b62 #4b4486', 'leaves', '#ffffff0d', 40, '#2a2450'),
  window(
    20,
    -170,
    190,
    240,
    sky('#16184a #4a5aa4', 130) + stars(3, 60, '#fff', 300) + moon(30, -50, 40),
    '#6a4f70',
    1,
  ),
  web(-500, -330, 1) + web(500, -330, -1),
  floorBoards(40, '#5f4c7c #43365f', '#2c2346'),
  sunbeam(20, 44, 210, 760, '#b9ccff', 0.45, 60),
);

/**
 * Scales a stock drawing to the given width and stands it with its middle on x = 0 and its foot on
 * y = 0. One of 200 by 300 asked for at width 100 is halved, so its left edge is -50 and its top
 * -150. The name must be a key of things, as the entry is called straight away.
 */
const part = (name: string, width: number): string =>
  inside(
    things[name](),
    -width / 2,
    (-things[name]().height * width) / things[name]().width,
    width / things[name]().width,
  );

/**
 * Some of these share measures and must be changed together. The lamp-ghost is the light of
 * lamp-light under the figure of ghost-in-lamp, at the same points in the same 150 by 170 frame.
 * The clock-case is 68 by 166, just like the front panel of tall-clock, though its foot is 22
 * units nearer its own ground line.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-midnight-hall': hall,
  'shy-ghost': thing(130, 140, ghost(0, -10, 100)),
  'ghost-laughs': thing(130, 140, ghost(0, -10, 100, 'M-12-56q12 18 24 0z')),
  'ghost-sheet': thing(
    190,
    130,
    ghost(0, -34, 84, 'M-7-50h14'),
    shape('M-88-8Q-84-70-40-56 0-44 40-56 84-70 88-8z', '#dfe6f6 #aab6d8'),
    line('M-50-50Q-56-26-48-10M46-50Q52-28 44-10M0-46V-12', '#98a6cc', 4),
  ),
  'dark-lamp': thing(
    120,
    240,
    box(-5, -150, 10, 144, lit('#8a6a5a'), 3),
    oval(0, -8, 34, 8, lit('#6a4f4a')),
    shape('M-30-218H30L52-146H-52z', lit('#6a5f8a')),
  ),
  'lamp-ghost': thing(150, 170, glow(0, -84, 74, '#fff0a0', 1), ghost(0, -34, 86)),
  'lamp-light': thing(150, 170, glow(0, -84, 74, '#fff0a0', 1)),
  'ghost-in-lamp': thing(150, 170, ghost(0, -34, 86)),
  'dark-door': thing(
    180,
    300,
    box(-86, -294, 172, 292, lit('#7a5262'), 8),
    box(-70, -278, 140, 276, '#17132e', 4),
    box(70, -278, 10, 276, lit('#9a6a72')),
  ),
  'tall-clock': thing(
    130,
    310,
    box(-50, -300, 100, 296, lit('#7a4f4a'), 10),
    shape('M-58-290L0-312 58-290z', '#8f625a'),
    disc(0, -244, 38, '#fff4d8'),
    line('M0-244V-270M0-244L16-236', '#3a2a3a', 5),
    box(-34, -190, 68, 166, '#5a3838', 5),
    disc(24, -108, 5, '#ffcf5c'),
  ),
  'clock-case': thing(
    70,
    170,
    box(-34, -168, 68, 166, '#1c1430', 5),
    line('M0-166V-60', '#e0b04a', 4) + disc(0, -50, 15, lit('#f0c04a')),
  ),
  'swinging-ghost': thing(70, 86, ghost(0, -6, 62, 'M-12-56q12 18 24 0z')),
  'wardrobe-ghost': thing(200, 280, part('wardrobe-open', 196), ghost(0, -70, 100)),
  'wardrobe-shut': thing(200, 280, part('wardrobe', 150)),
};
