// An old lane at noon in summer: deep shade under the tree, hard light beside it.
import { shade } from '../svg';
import { written } from '../things/parts';
import {
  at,
  box,
  cut,
  dice,
  disc,
  faint,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { dapples, groundShade, leaves } from './foliage';
import { slabs } from './land';
import { place } from './place';
import { cloud, sky } from './sky';

/** Where the houses stand, and the gap between them. */
const foot = 140;
/**
 * The shaded house ends at the left value and the sunny one begins at the right value, with 210
 * between them. Walls, roofs and the view beyond follow these numbers, but the windows, doors and
 * blackboard have fixed places and must be moved by hand.
 */
const gap = { left: -45, right: 165 };

/**
 * Only the bricks are drawn, not the wall behind them, so the caller has to paint a plain box of
 * the same size first.
 */
const bricks = (x: number, top: number, width: number, colour: string, seed: number): string => {
  const chance = dice(seed);
  // Rounding up lets the last row pass the foot. The shaded wall, 350 high, gets 15 rows of 24,
  // which make 360.
  const rows = Math.ceil((foot - top) / 24);
  const wall = `M${x} ${top}h${width}V${foot}h${-width}z`;
  // One brick more than the width needs is laid, since odd rows start 30 further left and would
  // otherwise end short on the right. Fewer than half of the places get a brick, and the shade is
  // drawn only for those.
  const laid = times(rows, (row) =>
    times(Math.ceil(width / 60) + 1, (i) =>
      chance() < 0.45
        ? box(
            x + i * 60 - (row % 2) * 30,
            top + row * 24,
            56,
            20,
            shade(colour, chance() * 0.3 - 0.1),
            2,
          )
        : '',
    ),
  );
  // The cut trims bricks that stick out at the sides or below the foot.
  return cut(wall, laid);
};

/** Rows of tiles that run down to the eaves. */
const roof = (x: number, eaves: number, width: number, colour: string): string =>
  box(x, eaves - 92, width, 92, `${shade(colour, 0.12)} ${shade(colour, -0.16)}`) +
  times(Math.ceil(width / 30), (i) =>
    box(x + i * 30, eaves - 92, 15, 92, `${shade(colour, 0.22)} ${shade(colour, -0.05)}`, 3),
  ) +
  times(Math.ceil(width / 30), (i) => disc(x + i * 30 + 8, eaves, 13, lit(shade(colour, 0.1)))) +
  box(x - 8, eaves - 106, width + 16, 20, shade(colour, -0.25), 8);

/**
 * x and y mark the upper left corner of the glass, and the frame reaches 8 beyond it on all sides.
 * The glint is painted before the bars, so that the bars stay in front of it. Within this module
 * the name hides the browser's global `window`.
 */
const window = (x: number, y: number, frame: string): string =>
  box(x - 8, y - 8, 136, 126, shade(frame, -0.25), 4) +
  box(x, y, 120, 110, '#24424d #4d7a80', 2) +
  shape(`M${x} ${y + 70}L${x + 50} ${y}h24L${x} ${y + 104}z`, '#fff', 'opacity=".2"') +
  line(`M${x + 60} ${y}v110M${x} ${y + 40}h120`, frame, 8) +
  box(x - 16, y + 116, 152, 14, '#d9cbb0', 3);

/**
 * The door is measured up from `foot`, while x and `width` describe the two leaves together
 * without the frame. The panels are width / 2 - 20 wide, so `width` has to be more than 40. The
 * step comes last and covers the bottom of both leaves.
 */
const door = (x: number, width: number, colour: string): string =>
  box(x - 14, foot - 272, width + 28, 272, shade(colour, -0.3), 4) +
  times(2, (i) => {
    // For the door at 394 with a width of 120 the leaves begin at 394 and 454, and the knobs sit
    // at 445 and 463, on either side of the middle.
    const left = x + (i * width) / 2;
    // Each leaf is 2 narrower than its half, so the darker frame shows through as the slit between
    // them.
    return (
      box(left + 1, foot - 258, width / 2 - 2, 258, lit(colour), 2) +
      box(left + 10, foot - 244, width / 2 - 20, 100, shade(colour, -0.14), 3) +
      box(left + 10, foot - 130, width / 2 - 20, 106, shade(colour, -0.14), 3)
    );
  }) +
  disc(x + width / 2 - 9, foot - 124, 6, '#ffcf5c') +
  disc(x + width / 2 + 9, foot - 124, 6, '#ffcf5c') +
  box(x - 26, foot - 12, width + 52, 16, '#b9b3aa', 3);

/** What is written on the wall tells the year. */
const blackboard = (x: number, y: number): string =>
  box(x - 84, y - 56, 168, 112, '#a9703c', 5) +
  box(x - 76, y - 48, 152, 96, '#24514a', 2) +
  written('一九八五', x, y - 22, 32, '#fff6d8') +
  written('夏天', x - 26, y + 20, 34, '#ffd977') +
  disc(x + 40, y + 20, 11, '#ff9d7a') +
  times(8, (i) => at(x + 40, y + 20, line('M0-16V-21', '#ff9d7a', 3), 1, i * 45));

/**
 * x and `bottom` mark the middle of the foot. The outline goes up the left side, over two arms
 * that end 560 and 580 above the foot with the fork at 470, and comes back down the right side
 * into the roots. The shadow is painted first so that the roots lie on it. The strings form one
 * path: the T continues the bend of the curve before it, so their order counts.
 */
const trunk = (x: number, bottom: number): string =>
  oval(x, bottom, 96, 14, '#0d3a2e', 'opacity=".35"') +
  shape(
    [
      `M${x - 70} ${bottom}Q${x - 34} ${bottom - 30} ${x - 32} ${bottom - 130}`,
      `T${x - 50} ${bottom - 420}L${x - 120} ${bottom - 560}H${x - 60}L${x} ${bottom - 470}`,
      `L${x + 70} ${bottom - 580}H${x + 130}L${x + 44} ${bottom - 410}`,
      `Q${x + 26} ${bottom - 280} ${x + 32} ${bottom - 130}Q${x + 36} ${bottom - 30} ${x + 72} ${bottom}`,
      `Q${x + 40} ${bottom - 4} ${x + 22} ${bottom + 8}Q${x} ${bottom - 6} ${x - 24} ${bottom + 8}`,
      `Q${x - 44} ${bottom - 4} ${x - 70} ${bottom}z`,
    ].join(''),
    '#5d4433>#8a6a4c>#4d3a30',
  ) +
  faint(
    0.55,
    line(
      `M${x - 14} ${bottom - 30}Q${x - 6} ${bottom - 160} ${x - 16} ${bottom - 300}M${x + 12} ${bottom - 60}Q${x + 18} ${bottom - 200} ${x + 8} ${bottom - 380}`,
      '#3d2c26',
      5,
    ),
  );

/** What can be seen between the houses, where the next lane crosses. */
const beyond = cut(
  `M${gap.left} -900H${gap.right}V${foot + 2}H${gap.left}z`,
  standing('deciduous-tree', 20, 44, 150) +
    standing('deciduous-tree', 130, 40, 120) +
    box(gap.left, -24, 220, 84, '#fff8e2 #f3dfb4') +
    box(gap.left, -36, 220, 16, '#7d8f95', 4) +
    times(12, (i) => disc(gap.left + i * 20, -20, 9, lit('#8fa3a8'))) +
    box(gap.left, 58, 220, 90, '#fdeebb #f6dfa2'),
);

/**
 * The order makes the light: the shade is a half clear shape painted over the slabs and walls, and
 * the dapples come after it so that they are not darkened. The trunk and leaves follow in front.
 * Several plain numbers depend on `foot` being 140: the walls end there as -190 + 330 and -210 +
 * 350, and so do their bases as 92 + 48 and 84 + 56. Each roof takes its wall's top as its eaves.
 * The branch is drawn twice, the second time thinner and 5 higher, as a light upper side.
 */
export const lane: Table = {
  'backdrop-summer-lane': () =>
    place(
      sky('#1e97e6 #7fd0f5 #e6f9ee', foot),
      cloud(330, -560, 1.5) + cloud(210, -760, 1) + cloud(430, -390, 0.8),
      beyond,
      // In the sun
      box(gap.right, -190, 340, 330, '#ffefc0 #f8dc9c'),
      faint(0.35, bricks(gap.right, -190, 340, '#f0cd88', 4)),
      box(gap.right, 92, 340, 48, '#dcb77c'),
      window(210, -120, '#3f9a6a'),
      door(394, 120, '#3f8fb0'),
      box(gap.right, -190, 340, 42, '#a8642e', 0, 'opacity=".35"'),
      roof(gap.right - 14, -190, 360, '#6f7f88'),
      // In the shade
      box(-500, -210, 500 + gap.left, 350, '#8fa79a #7d958c'),
      bricks(-500, -210, 500 + gap.left, '#8ba598', 9),
      box(-500, 84, 500 + gap.left, 56, '#6b8278'),
      box(gap.left - 16, -210, 16, 350, '#5f786f'),
      door(-484, 112, '#9c5138'),
      blackboard(-268, -96),
      roof(-500, -210, 512 + gap.left, '#55686c'),
      slabs(foot, '#fbe9b4 #f2d896 #e6c67c', '#b8914f', '#fffbe0'),
      shape(groundShade(foot, gap.left + 30, 5), '#0d5f47', 'opacity=".56"'),
      dapples(-480, 180, 500, 640, 46, 3),
      dapples(-480, -180, 400, 270, 12, 8, 0.8),
      trunk(-128, 196),
      leaves(-330, -640, 430, 330, '#17633c', 1),
      leaves(-20, -560, 220, 190, '#1f7a45', 2),
      leaves(-420, -310, 200, 150, '#1c6f42', 3),
      leaves(-190, -350, 190, 130, '#258248', 4),
      // A branch that carries something
      line('M-140-236Q-210-262-250-288T-372-300', '#5d4433', 18) +
        line('M-140-241Q-210-267-250-293T-372-305', '#8a6a4c', 6),
      leaves(-396, -306, 46, 30, '#2f9148', 9),
      leaves(60, -640, 170, 130, '#38994c', 5),
      leaves(-190, -560, 170, 110, '#2f9148', 6),
      leaves(-30, -740, 150, 90, '#55ad4e', 7),
      leaves(120, -700, 90, 70, '#83c955', 8),
    ),
};
