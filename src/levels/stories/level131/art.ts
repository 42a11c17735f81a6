// A feast painted in lacquer: black and vermilion, lines of gold, blossoms of mother-of-pearl.
import { type Point, stroke } from '../../../../art/pictures/ink';
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing, later } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  mirrored,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

const gold = '#e3b04b';
/**
 * Blossoms take their petals from these four in turn.
 */
const pearl = ['#ffe1e8', '#d9f0ea', '#ffd0dc', '#fff3e0'];

/**
 * A cloud of three strokes in one path, drawn around its own origin so that it can be placed,
 * scaled and turned as a whole.
 */
const scroll = (x: number, y: number, scale: number, turn = 0): string =>
  at(
    x,
    y,
    line(
      'M-90 20Q-96-14-62-16-56-46-22-42-4-66 24-46 60-56 66-22 96-20 92 18 50 30 30 8 20-14 40-18 54-8 46 4M-62-16Q-44-14-42 2-52 12-60 2M-90 20Q-20 34 92 18',
      gold,
      4,
    ),
    scale,
    turn,
  );

/**
 * Five petals stand on a circle of radius 11, since 5 times 1.257 is a full turn. Petal 0 is
 * straight up, petal 1 at about (10.5, -3.4). With five petals and four colours, the last has the
 * colour of the first; i shifts the sequence from one blossom to the next.
 */
const blossom = (x: number, y: number, size: number, i: number): string =>
  at(
    x,
    y,
    times(5, (k) =>
      disc(Math.sin(k * 1.257) * 11, -Math.cos(k * 1.257) * 11, 8.6, pearl[(i + k) % 4]),
    ) + disc(0, 0, 5, gold),
    size,
  );

const twig = (points: Point[], width: number): string => stroke(points, width, '#7a3a24', 0.1);
/**
 * The branch, the spots on the moon and the gold dust draw from this one in that order. One more
 * draw in an earlier part changes all that follow.
 */
const chance = dice(8);
/**
 * The wood comes first in the string and the blossoms last, so they lie on top of it. A draw of
 * 0.5 makes a blossom 1.25 times its size.
 */
const branch =
  twig(
    [
      [-520, -330],
      [-380, -300],
      [-270, -220],
      [-130, -200],
      [20, -150],
    ],
    26,
  ) +
  twig(
    [
      [-300, -240],
      [-220, -300],
      [-110, -318],
    ],
    13,
  ) +
  twig(
    [
      [-200, -205],
      [-160, -140],
      [-90, -108],
    ],
    12,
  ) +
  [
    [-340, -278],
    [-250, -268],
    [-214, -316],
    [-108, -318],
    [-150, -300],
    [-182, -176],
    [-92, -108],
    [-134, -130],
    [-60, -190],
    [24, -150],
    [-20, -176],
    [-290, -206],
  ]
    .map(([x, y], i) => blossom(x, y, 0.9 + chance() * 0.7, i))
    .join('');

/**
 * The shaft runs from x 330 to 404. The gold bands start at 326 and are 82 wide, so they stand out
 * by 4 on both sides, and the scrolls sit on the middle line at 367.
 */
const pillar =
  box(330, -900, 74, 1130, '#8f1d1a>#d9402c>#7a1614') +
  [-520, -180, 160].map((y) => box(326, y, 82, 12, gold, 4)).join('') +
  times(6, (i) => at(367, -440 + i * 110, line('M-20 24Q-26-8 4-12 24-10 16 8 0 16-2 4', gold, 4)));

/**
 * The boards spread from 70 apart at the wall to 260 at the front, and the cross lines lie 42, 62,
 * 88, 118 and 160 apart. Both together make the floor come towards the viewer.
 */
const floor =
  box(-500, 220, 1000, 680, '#4a1a1a #2a0f14') +
  times(13, (i) =>
    line(`M${(i - 6) * 70} 220L${(i - 6) * 260} 900`, '#8a4a2c', 2, 'opacity=".7"'),
  ) +
  [220, 262, 324, 412, 530, 690]
    .map((y) => line(`M-500 ${y}H500`, '#8a4a2c', 2, 'opacity=".7"'))
    .join('');

/**
 * The right pillar is drawn once and mirrored about x 0 for the left. The dark ground, the floor
 * and the carpet are wider than the pillars' inner edges, so no gap shows between them.
 */
const backdrop = place(
  box(-500, -900, 1000, 1800, '#1c1016 #2c141b #1a0e13'),
  glow(-170, -250, 420, '#e8a860', 0.28),
  disc(-170, -268, 96, '#f0cf86 #d9a548'),
  times(70, () => {
    // The square root spreads the spots evenly; without it they would crowd in the middle. A draw
    // of 0.25 gives 46, half the radius, and that inner circle has a quarter of the area. At most
    // 92 away and 3.6 in radius, a spot stays inside the disc of 96.
    const [angle, far] = [chance() * 6.283, Math.sqrt(chance()) * 92];
    return disc(
      Math.round(-170 + Math.cos(angle) * far),
      Math.round(-268 + Math.sin(angle) * far),
      1.6 + chance() * 2,
      '#fff2c8',
    );
  }),
  scroll(120, -330, 0.9),
  scroll(230, -70, 0.8) + scroll(-250, -40, 0.7),
  branch,
  box(-500, -480, 1000, 44, '#b3302a #7a1a1a') + box(-500, -438, 1000, 6, gold),
  floor,
  oval(0, 470, 380, 118, '#5f1d1e') +
    oval(0, 470, 380, 118, 'none', `stroke="${gold}" stroke-width="4"`) +
    oval(0, 470, 352, 104, 'none', `stroke="${gold}" stroke-width="2" stroke-dasharray="16 12"`),
  pillar + mirrored(0, pillar),
  times(130, () =>
    disc(
      Math.round(chance() * 1000 - 500),
      Math.round(chance() * 1300 - 640),
      1 + chance(),
      gold,
      'opacity=".5"',
    ),
  ),
);

/**
 * Drawn around x 0 with the feet ending at y 0; the last two numbers are the left and upper edge
 * of the picture. The nine scrolls run from -288 to 288, and the legs at -322 and 282 are 40 wide,
 * so both rows are symmetrical.
 */
const table = drawing(
  700,
  270,
  shape('M-290-250H290L340-170H-340z', '#d9432f #b32a22') +
    line('M-284-243H284L326-178H-326z', gold, 3) +
    box(-344, -172, 688, 62, '#8f1d1a #6a1416', 8) +
    box(-344, -172, 688, 7, gold, 3) +
    times(9, (i) =>
      at(
        -288 + i * 72,
        -138,
        line('M-24 10Q-26-12-4-12 14-12 10 2 0 10-4 2M10 2Q24 12 30-4', gold, 4),
      ),
    ) +
    [-322, 282]
      .map(
        (x) =>
          box(x, -112, 40, 108, '#8f1d1a>#b32a22>#6a1416', 6) + box(x - 4, -12, 48, 12, gold, 4),
      )
      .join(''),
  -350,
  -262,
);

/**
 * The same frame is drawn twice, dark at 20 and then in its paint at 12, which leaves an outline
 * of 4 on either side. What is passed as top comes last and lies over the rest.
 */
const chair = (paint: string, top: string): Drawing =>
  drawing(
    180,
    260,
    line('M-66 0V-190Q-66-226-30-226H30Q66-226 66-190V0', '#120a0e', 20) +
      line('M-66 0V-190Q-66-226-30-226H30Q66-226 66-190V0', paint, 12) +
      box(-24, -222, 48, 222, paint, 6) +
      disc(0, -150, 18, '#120a0e') +
      line('M-10-146Q-12-160 2-160 12-158 8-148', gold, 4) +
      top,
    -90,
    -250,
  );

/**
 * The origin lies near the middle of the feather.
 */
const feather = drawing(
  90,
  210,
  shape('M0 96Q-44 30-30-50-18-96 18-100 42-60 30 10 22 60 0 96z', '#f7b733 #e2452f #1f7a6a') +
    shape('M4-62Q26-60 22-28 10-6-6-22-16-52 4-62z', '#1f7a6a') +
    disc(6, -38, 10, '#ffe28a') +
    disc(7, -37, 5, '#23303f') +
    line('M14-92Q-10 0-2 102', '#fff0c4', 4) +
    line('M-24-10L-6 4M-26 20L-5 34M-18 48L-3 60M24 10L2 24M20 40L0 54', '#fff0c466', 2.5),
  -45,
  -104,
);

/** What he thinks that he looks like. */
const fan = drawing(
  620,
  400,
  times(11, (i) => {
    // Eleven feathers from -75 to 75 degrees, 15 apart, all turned about the point where the oval
    // covers their ends.
    const turn = -75 + i * 15;
    // The two colourings alternate, and with an odd number both outermost feathers have the same
    // one.
    const far = ['#f7b733 #e2452f', '#ffd76a #f08a2c'][i % 2];
    return at(
      0,
      0,
      shape('M0 0Q-40-130-30-230-20-300 0-310 20-300 30-230 40-130 0 0z', far) +
        disc(0, -250, 25, '#1f7a6a') +
        disc(0, -250, 15, '#8fe0d0') +
        disc(0, -250, 8, '#23303f') +
        line('M0-10V-220', '#fff0c4', 4),
      1,
      turn,
    );
  }) + oval(0, 0, 60, 50, '#e2452f'),
  -310,
  -330,
);

/**
 * Chair and throne are one drawing in two paints; the throne gets a jewel on its back as well.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-lacquer': backdrop,
  'lacquer-table': table,
  'lacquer-chair': chair('#7a2a22', ''),
  'lacquer-throne': chair(
    '#c9892c',
    at(0, -232, disc(0, 0, 16, '#e2452f') + disc(0, 0, 8, '#ffe28a')),
  ),
  'gold-plate': drawing(
    120,
    44,
    oval(60, 24, 58, 18, '#7a1614') +
      oval(60, 20, 58, 18, '#f2d08a #c9892c') +
      oval(60, 19, 44, 12, '#fff0c8'),
  ),
  'tail-feather': feather,
  'phoenix-fan': later(fan),
};
