// Tools and machines of a workshop.
import { plank, shadow } from './parts';
import {
  box,
  disc,
  faint,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Both jaws of the vice on the workbench share this colour. The anvil writes the same value out
 * for itself, so a change here does not reach it.
 */
const steel = '#7f8f9c';

/**
 * Coordinates run upwards as negative y from a ground line near 0. Tools on the bench and the
 * board are other pictures, asked for by name through standing(), so renaming one of them means
 * changing it here too. The holes of the tool board come from one counter: i = 23 gives column 3
 * and row 2, a disc at x = -138 + 93 = -45 and y = -170 + 92 = -78.
 */
export const workshop: Table = {
  // The legs begin at -110 while the top reaches down to -102, and this overlap of 8 keeps a gap
  // from showing between them. The vice likewise ends at -134, just below the upper edge of the
  // top at -136.
  workbench: () =>
    thing(
      370,
      220,
      shadow(340),
      plank(-150, -110, 24, 100, '#8f5a30', 5) +
        plank(126, -110, 24, 100, '#8f5a30', 5) +
        plank(-140, -58, 280, 16, '#a9703c', 5),
      plank(-178, -136, 356, 34, '#d9a25b', 8),
      box(88, -176, 30, 42, lit(steel), 5) +
        box(122, -176, 22, 42, lit(steel), 5) +
        line('M144-156H176M172-168v24', '#59616d', 7),
      standing('toolbox', -104, -128, 92) + standing('nut-and-bolt', 12, -130, 50),
    ),
  'tool-board': () =>
    thing(
      330,
      200,
      plank(-160, -196, 320, 190, '#d9b07a', 10),
      times(40, (i) => disc(-138 + (i % 10) * 31, -170 + Math.floor(i / 10) * 46, 3, '#a9783f')),
      standing('hammer', -112, -92, 84) +
        standing('wrench', -28, -94, 78) +
        standing('carpentry-saw', 62, -88, 92),
      standing('screwdriver', -96, -20, 66) +
        standing('straight-ruler', -12, -22, 64) +
        standing('scissors', 58, -22, 62) +
        standing('paintbrush', 122, -24, 60),
    ),
  'pressure-gauge': () =>
    thing(
      130,
      160,
      box(-13, -36, 26, 32, lit('#c99440'), 4) +
        disc(0, -92, 62, '#8a5a2c') +
        disc(0, -94, 59, lit('#e0a94f')) +
        disc(0, -94, 48, '#fffaf0'),
      line('M-33-74A38 38 0 0 1-20-126', '#57b36a', 9) +
        line('M-14-129A38 38 0 0 1 18-128', '#ffc93c', 9) +
        line('M24-124A38 38 0 0 1 33-74', '#e4574c', 9),
    ),
  // It turns about the middle of its disc.
  'gauge-needle': () => thing(40, 48, line('M0-10V-44', '#3b2a24', 6) + disc(0, -10, 8, '#3b2a24')),
  // The waist ends at -72 and the upper block reaches down to -70, so the two shapes overlap by 2
  // and no seam opens. The light strip is painted last, over the block's upper edge at -112.
  anvil: () =>
    thing(
      200,
      130,
      shadow(140),
      shape('M-52-10L-34-44Q-26-60-40-72H40Q26-60 34-44L52-10z', lit('#59616d')) +
        shape('M-94-112H70L94-102Q70-74 40-70H-44Q-74-74-94-112z', lit('#7f8f9c')) +
        box(-86, -116, 150, 9, '#b9c5ce', 4),
    ),
  // The sides are curves whose control point lies at 72, which makes the belly 59 wide on either
  // side at its middle. At the height of the hoops the curve is a little under 55 from the centre,
  // hence hoops that end at 54. If the bulge changes, the hoops and the lid, 46 like the rim, must
  // follow.
  barrel: () =>
    thing(
      140,
      180,
      shadow(120),
      shape('M-46-170H46Q72-90 46-10H-46Q-72-90-46-170z', lit('#b8793e')),
      faint(0.35, line('M-22-166Q-36-90-22-14M22-166Q36-90 22-14M0-166V-14', '#6b3d22', 4)),
      line('M-54-136H54M-54-44H54', '#59616d', 12) + oval(0, -168, 46, 9, '#d9a25b'),
    ),
  // Four boards of 26 on a step of 29 run from -128 to -15, inside the dark back that shows
  // through the gaps of 3. The diagonal comes before the two uprights in its string, so they cover
  // its thick ends.
  crate: () =>
    thing(
      150,
      140,
      shadow(145),
      box(-66, -132, 132, 122, '#8f5a30', 4) +
        times(4, (i) => plank(-62, -128 + i * 29, 124, 26, '#d9a25b', 3)),
      line('M-50-22L50-118', '#b8793e', 17) +
        plank(-70, -136, 18, 128, '#c98a4b', 4) +
        plank(52, -136, 18, 128, '#c98a4b', 4),
    ),
};
