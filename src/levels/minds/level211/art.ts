// A rabbit that lives in a hat, its theatre, and its cards.
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing, later } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  mirrored,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { cards } from './cards';

const gold = '#ffd45c';
const white = '#ffffff>#f6efe8>#dccfc8';
const pink = '#f7a8b4';

/**
 * The right eye has to stay at x 27, because the monocle in head() is drawn around that point. The
 * wide eye has a radius of 20 and just fits the ring, whose inner edge is at 24 - 2.5 = 21.5.
 */
const eyes = {
  open: [-27, 27]
    .map((x) => oval(x, 0, 11, 15, '#4a2434') + disc(x + 4, -5, 4, '#ffffff'))
    .join(''),
  shut: [-27, 27].map((x) => line(`M${x - 12} 2q12 11 24 0`, '#4a2434', 6)).join(''),
  wide: [-27, 27]
    .map(
      (x) =>
        disc(x, -2, 20, '#ffffff') + disc(x, -2, 17, '#ff8fa8 #c92a55') + disc(x, -2, 6, '#fff6b0'),
    )
    .join(''),
};

/**
 * Returns a function, so callers write head('open')(). Each look fills the same frame, x -95 to 95
 * and y -200 to 80, which leaves most of the height to the ears. Only the wide look has an open
 * mouth; the others show teeth.
 */
const head = (look: keyof typeof eyes) => () => {
  // Only the left ear is described. It is mirrored for the right one, and both are painted before
  // the face, which hides their roots.
  const ear =
    shape('M-14-48Q-74-90-62-172Q-52-204-32-180Q-8-130 0-56z', white) +
    shape('M-22-60Q-58-100-51-162Q-46-178-37-164Q-18-120-12-64z', pink);
  return drawing(
    190,
    280,
    ear +
      mirrored(0, ear) +
      oval(0, 6, 72, 62, white) +
      oval(-46, 26, 14, 9, pink, 'opacity=".7"') +
      oval(46, 26, 14, 9, pink, 'opacity=".7"') +
      eyes[look] +
      shape('M-9 18H9L0 28z', '#e8697e') +
      (look === 'wide'
        ? oval(0, 42, 11, 11, '#7a2434')
        : line('M-14 33q7 8 14 0q7 8 14 0', '#4a2434', 4) + box(-8, 37, 16, 14, '#ffffff', 3)) +
      // A monocle, for a better view into heads.
      disc(27, 0, 24, 'none', `stroke="${gold}" stroke-width="5"`) +
      line('M50 8Q66 40 52 62', gold, 3),
    -95,
    -200,
  );
};

/**
 * The brim covers the upper edge of the body, and the dark oval on it, 74 to each side like the
 * body, makes the hat look hollow. The scene lists the hat after the heads, so a head that sinks
 * goes behind it.
 */
const hat = () =>
  drawing(
    220,
    150,
    shape('M-74-56H74L62 66Q0 78-62 66z', '#55506e>#2f2b45>#1c1930') +
      shape('M-73-36H73L70-6H-70z', '#e4475c>#c22a42>#8f1c30') +
      oval(0, -56, 104, 15, '#5d5878 #2a2640') +
      oval(0, -58, 74, 8, '#141222'),
    -110,
    -74,
  );

const paw = () =>
  drawing(56, 52, oval(0, 0, 25, 23, white) + line('M-8 6v10M8 6v10', '#cdbcb4', 4), -28, -26);

/**
 * The number of strips is rounded up, so the last one can run past the end. From -500 to -390 in
 * folds of 46, 110 / 46 becomes 3 strips, which end near -362. Each strip is 1 wider than its
 * step, which closes the seams.
 */
const curtain = (colours: [string, string], fold: number, from: number, to: number): string =>
  times(Math.ceil((to - from) / fold), (i) =>
    box(from + i * fold, -900, fold + 1, 1800, `${colours[0]}>${colours[1]}>${colours[0]}`),
  );

/**
 * Thirteen scallops of 80 run from -520 to 520, past both edges of the 1000 wide backdrop. The
 * golden line repeats the curve of their lower edge, so the two paths have to change together.
 */
const frame =
  times(13, (i) =>
    shape(
      `M${-520 + i * 80}-900h80v330q-40 60-80 0z`,
      i % 2 ? '#c22a42 #8f1c30' : '#e4475c #a8263c',
    ),
  ) + times(13, (i) => line(`M${-520 + i * 80}-570q40 60 80 0`, gold, 9));

/** A small theatre with a warm wall of light. */
const theatre = (...more: string[]) =>
  place(
    box(-500, -900, 1000, 1800, '#7a1f3a #c2453f #f0a45a'),
    glow(0, -260, 460, '#ffe9a8', 0.75),
    ...more,
  );

/**
 * The lines spread towards the viewer: each ends 1.5 times as far from the middle as it starts, so
 * -480 goes to -720 while 0 stays upright. The pale edge comes last and covers their upper ends.
 */
const boards = (top: number) =>
  box(-500, top, 1000, 900 - top, '#b8713a #7a4426') +
  times(9, (i) =>
    line(`M${-480 + i * 120} ${top}L${(-480 + i * 120) * 1.5} 900`, '#6a3820', 4, 'opacity=".5"'),
  ) +
  box(-500, top - 8, 1000, 16, '#ffe9a8 #d9942f', 5);

/**
 * The two colours change places on the right.
 */
const sides = (width: number) =>
  curtain(['#c22a42', '#8f1c30'], 46, -500, -500 + width) +
  curtain(['#8f1c30', '#c22a42'], 46, 500 - width, 500);

/**
 * The stage puts these at -196, which is 16 below the edge of its boards.
 */
const lamps = (y: number) =>
  times(
    9,
    (i) => glow(-400 + i * 100, y, 46, '#fff3a8', 0.9) + disc(-400 + i * 100, y, 11, '#fffbe0'),
  );

/**
 * No wall is drawn, since the curtain covers the full width. The floor follows the line where the
 * halves meet, so that it hides the lower end.
 */
const closed = () =>
  place(
    curtain(['#c22a42', '#8f1c30'], 62, -500, 500),
    frame,
    glow(0, 0, 480, '#ffb86a', 0.4),
    line('M0-560V900', '#6a1424', 5),
    box(-500, 640, 1000, 260, '#b8713a #7a4426'),
    box(-500, 618, 1000, 24, '#ffe9a8 #d9942f', 6),
  );

/** Eight signs around two rabbits that chase each other. */
const wheel = () => {
  // The bits of i choose the bars, the lowest bit farthest out: 5 is 101 in binary, so the first
  // and third rows are whole and the middle one is split. Values 0 to 7 give eight different
  // signs.
  const sign = (i: number) =>
    times(3, (row) => {
      // The bars lie between 171 and 228 from the centre, clear of the inner disc at 150 and the
      // rim at 260.
      const y = -228 + row * 22;
      return (i >> row) % 2
        ? box(-40, y, 80, 13, '#5a2a16', 4)
        : box(-40, y, 34, 13, '#5a2a16', 4) + box(6, y, 34, 13, '#5a2a16', 4);
    });
  const ears = (colour: string, inner: string) =>
    at(
      0,
      -60,
      [-1, 1]
        .map(
          (side) =>
            oval(side * 17, -44, 11, 34, colour, `transform="rotate(${side * 12})"`) +
            oval(side * 17, -42, 5, 23, inner, `transform="rotate(${side * 12})"`),
        )
        .join(''),
    );
  // A face has no outline of its own; the round end of each half of the disc serves as the head.
  const face = (ink: string) =>
    disc(-15, -62, 7, ink) + disc(15, -62, 7, ink) + shape('M-7-48H7L0-40z', '#e8697e');
  const [night, day] = ['#3a2f52', '#fffaf0'];
  // Two half circles of radius 71, half of 142, make the curved border between night and day. The
  // second rabbit is the first with its colours swapped, turned by 180 degrees around the centre.
  return drawing(
    540,
    540,
    disc(0, 0, 268, '#a8620f') +
      disc(0, 0, 260, '#ffe9a8 #f2b33d') +
      times(8, (i) => at(0, 0, sign(i), 1, i * 45)) +
      disc(0, 0, 150, '#a8620f') +
      disc(0, 0, 142, day) +
      shape('M0-142A142 142 0 0 1 0 142A71 71 0 0 1 0 0A71 71 0 0 0 0-142z', night) +
      ears(day, pink) +
      face(night) +
      at(0, 0, ears(night, pink) + face(day), 1, 180),
    -270,
    -270,
  );
};

/**
 * The scene uses these keys as picture names, the backdrops without their prefix. The cards add 55
 * more: 54 faces and the back.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-magic-stage': theatre(sides(110), boards(-212), frame, lamps(-196)),
  // It comes up after the first pages, and the wheel after them.
  'backdrop-magic-show': later(
    theatre(
      shape('M-40-900H40L420 420H-420z', '#fff6cf77 #fff6cf11'),
      sides(130),
      boards(330),
      frame,
      oval(0, 400, 330, 60, '#ffe9a8', 'opacity=".5"'),
    ),
  ),
  'backdrop-magic-closed': closed(),
  'conjuror-open': head('open')(),
  'conjuror-shut': head('shut')(),
  'conjuror-wide': head('wide')(),
  'rabbit-hat': hat(),
  'rabbit-paw': paw(),
  'rabbit-wheel': later(wheel()),
  ...cards,
};
