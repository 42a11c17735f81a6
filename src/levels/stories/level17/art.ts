// A dragon on the wall that still lacks mouth, horn and eye, and the bell of its temple.
import { iconShapes } from '../../../../art/pictures/icons';
import { type Drawing, placed, shade } from '../../../../art/pictures/svg';
import { plank, shadow } from '../../../../art/pictures/things/parts';
import { box, disc, line, lit, shape, thing, times } from '../../../../art/pictures/things/shapes';

/** What the paths of the icon show, counted from the back. */
const [horn, tongue, teeth, socket, pupil] = [6, 8, 9, 11, 12];
/**
 * Left out of the wall dragon. Each of the five belongs to exactly one of mouth, horn and eye, so
 * the four drawings laid over each other show the whole dragon again.
 */
const missing = [horn, tongue, teeth, socket, pupil];

/**
 * The icon's 128 units are scaled to this, a factor of 3.125.
 */
const side = 400;

/** A dragon and what it lacks are drawn around one zero point. */
function dragonWith(wanted: (path: number) => boolean, more = '') {
  // Goes up for unwanted shapes too, so that a number means the same path in all four drawings.
  // Only path and ellipse tags are counted; other tags stay in each drawing.
  let count = 0;
  const shapes = iconShapes('dragon').replace(/<(path|ellipse)[^>]*>/g, (path) =>
    wanted(count++) ? path : '',
  );
  // What is added sits inside the scaled group and is given in icon units: the gleam of radius 0.8
  // comes out at 2.5.
  const scaled = `<g transform="scale(${side / 128})">${shapes}${more}</g>`;
  // Moved back by half its side, 200, so that zero is the middle and the parts fit without
  // offsets.
  return placed(
    side,
    side,
    `<g transform="translate(${-side / 2} ${-side / 2})">${scaled}</g>`,
    -side / 2,
    -side / 2,
  );
}

/**
 * Ring and ball of the bell are shaded from this; the body has its own tone.
 */
const bronze = '#a9803f';

/**
 * The studs on the bell form two rows of three: number 4 lands in column 1 of row 1, at (0, -92).
 */
export const drawings: Record<string, Drawing> = {
  'wall-dragon': dragonWith((path) => !missing.includes(path)),
  'dragon-mouth': dragonWith((path) => path === tongue || path === teeth),
  'dragon-horn': dragonWith((path) => path === horn),
  'dragon-eye': dragonWith(
    (path) => path === socket || path === pupil,
    disc(40.8, 25.4, 0.8, '#fff'),
  ),
  'bronze-bell': thing(
    160,
    190,
    disc(0, -168, 15, 'none', `stroke="${shade(bronze, -0.2)}" stroke-width="9"`),
    disc(0, -16, 13, lit(shade(bronze, -0.3))),
    shape(
      'M-40-142Q-34-162 0-162T40-142Q50-70 68-34Q72-22 60-20H-60Q-72-22-68-34-50-70-40-142z',
      lit('#c99440'),
    ),
    line('M-42-122H42M-52-76H52', '#f4d078', 6) + line('M-66-28H66', '#f4d078', 8),
    times(6, (i) => disc(-25 + (i % 3) * 25, -108 + Math.floor(i / 3) * 16, 5, '#f4d078')),
    shape('M-30-140Q-36-80-50-40L-38-40Q-26-90-20-142z', '#fff', 'opacity=".25"'),
  ),
  'bell-frame': thing(
    280,
    310,
    shadow(250),
    plank(-112, -270, 24, 260, '#b53b35', 5) + plank(88, -270, 24, 260, '#b53b35', 5),
    plank(-128, -24, 56, 16, '#7d4a2f', 5) + plank(72, -24, 56, 16, '#7d4a2f', 5),
    plank(-134, -292, 268, 30, '#7d4a2f', 15),
    plank(-88, -226, 176, 14, '#a94a35', 5) + box(-7, -214, 14, 18, '#59616d', 4),
    disc(-100, -277, 6, '#ffcf5c') + disc(100, -277, 6, '#ffcf5c'),
  ),
};
