// A platform on a bright cold morning: a green train that wants to leave.
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky } from '../../../../art/pictures/places/sky';
import { type Drawing, inside } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
  disc,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { somebody } from '../somebody';

/**
 * The place in this list sets the window, counted from 0 at the left, so moving an entry moves its
 * passenger. Entry 4 has to stay without anybody, because its window at x = 82 is covered by the
 * name board further down.
 */
const passengers = [
  'woman/laugh',
  '',
  'farmer/smile',
  'baby/wow',
  '',
  'monk/smile',
  'student/laugh',
];

/**
 * Later parts are painted over earlier ones: body, stripe, windows, name board, underside, wheels.
 * The wagon runs from -520 to 520, past the roof and platform that end at -500 and 500, so neither
 * end of it shows within their width. The wheels reach down to 114, and the platform that the
 * station draws afterwards hides them from 104 on.
 */
const wagon =
  box(-520, -124, 1040, 20, lit('#5f7468'), 10) +
  box(-520, -110, 1040, 190, '#3f8f62 #2c6f4c') +
  box(-520, -12, 1040, 14, '#ffd257') +
  passengers
    .map((who, i) => {
      // Windows start 138 apart: the first at -470, the seventh at 358, whose frame ends at 465.
      // An eighth would start at 496 and stick out of the wagon, which ends at 520.
      const x = -470 + i * 138;
      // One outline serves twice, as the glass and as the edge the passenger is cut to, so that
      // the two cannot drift apart.
      const pane = `M${x} -92h100v70h-100z`;
      // The frame leaves a rim of 7 around the glass. The passenger comes last, in front of the
      // glass and centred on it at x + 50; a window without one keeps frame and glass.
      return (
        box(x - 7, -99, 114, 84, '#e9f0e0', 8) +
        shape(pane, '#7fb4c4 #c4e2e4') +
        (who ? cut(pane, somebody(who, x + 50, 64, 172)) : '')
      );
    })
    .join('') +
  // In place of an empty window: below them people stand.
  box(75, -99, 114, 84, '#fffaf0', 8) +
  box(82, -92, 100, 70, 'none', 5, 'stroke="#2c6f4c" stroke-width="4"') +
  written('幸福号', 132, -57, 30, '#2c6f4c') +
  box(-520, 78, 1040, 26, '#2f3a3c') +
  times(9, (i) => disc(-470 + i * 118, 92, 22, '#4a5658') + disc(-470 + i * 118, 92, 9, '#a9b6b4'));

/**
 * Painted from back to front, so the order matters: the wagon hides the feet of the roof posts,
 * and the platform hides the lower part of the wheels. The twelve marks of the clock are one mark
 * turned by 30 degrees each time. The lines across the platform lie at 214, 230, 278, 358 and so
 * on to 790; their growing gaps, with the lines that fan out from the middle one, make the floor
 * come towards the viewer.
 */
const station = place(
  sky('#7fc0e6 #d4ecf4 #fff4dc', 0),
  cloud(-260, -330, 1) + cloud(330, -260, 0.8),
  box(-500, -470, 1000, 40, lit('#b0483a')) + box(-500, -436, 1000, 12, '#7a2c26'),
  times(3, (i) => box(-420 + i * 410, -440, 22, 560, lit('#c46a52'), 4)),
  line('M60-440V-250', '#5f4a44', 8),
  disc(60, -206, 50, '#7a2c26') + disc(60, -206, 42, '#fffaf0'),
  times(12, (i) => at(60, -206, box(-2, -38, 4, 8, '#7a2c26'), 1, i * 30)),
  line('M60-206V-234M60-206L80-196', '#3a2a2a', 6),
  wagon,
  box(-500, 104, 1000, 22, '#8f9a98'),
  box(-500, 122, 1000, 780, '#e6e0d0 #c4bda9'),
  box(-500, 142, 1000, 15, '#f2c23c'),
  times(7, (i) => line(`M-500 ${214 + i * i * 16}H500`, '#aaa390', 3, 'opacity=".7"')),
  times(15, (i) => line(`M${(i - 7) * 82} 158L${(i - 7) * 168} 900`, '#aaa390', 3, 'opacity=".7"')),
);

/**
 * Each thing gives its width and height first, then its parts from back to front, with y = 0 as
 * the ground and negative y above it. So the nest covers the feet of chick and shoe, and the
 * flower box covers the stems. The middle tulip is shrunk to 1 to make room for the umbrella. The
 * tea stall scales the table to a width of 190 and lifts it by its scaled height: one of 380 by
 * 200 would be halved and start at -100.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-green-train': station,
  'hat-on-clock': thing(
    120,
    80,
    shape('M-46-22Q-52-72 0-74T46-22z', lit('#33518f')) + box(-46, -32, 92, 13, '#d9473f'),
    oval(0, -16, 56, 10, '#22386a') + disc(0, -50, 9, '#ffd257'),
  ),
  'shoe-in-nest': thing(
    140,
    110,
    at(4, -40, standing('running-shoe', 0, 8, 78), 1, -12),
    standing('front-facing-baby-chick', -36, -24, 46),
    shape('M-64-40Q0-22 64-40 56-4 20-3H-20Q-56-4-64-40z', lit('#a0703c')),
    times(7, (i) => line(`M${-54 + i * 15}-32l18 ${i % 2 ? 12 : 20}`, '#d4a564', 4)),
  ),
  'dog-with-ticket': thing(
    150,
    150,
    standing('dog', 0, 4, 140),
    at(
      -36,
      -70,
      box(-32, -18, 66, 36, '#ff9aa8', 5) + written('车票', 0, 0, 24, '#8a2430'),
      1,
      -10,
    ),
  ),
  'teeth-in-tea': thing(
    110,
    140,
    box(-36, -112, 72, 106, '#d9f0ee #b4dcd8', 10),
    box(-32, -78, 64, 68, '#e0a254', 8, 'opacity=".75"'),
    times(2, (i) => box(-24, -62 + i * 21, 48, 18, '#f07a84', 8)),
    times(
      5,
      (i) =>
        box(-21 + i * 8.6, -52, 7.6, 9, '#fff', 2) + box(-21 + i * 8.6, -42, 7.6, 9, '#fff', 2),
    ),
    line('M-36-108H36', '#ffffff', 6),
  ),
  'bear-who-reads': thing(
    150,
    160,
    standing('teddy-bear', 0, -4, 140),
    at(0, -8, shape('M-56-56L0-48 56-56V-6L0 2-56-6z', '#f8f6ee #dcd8cc'), 1),
    line('M0-56V-6M-46-44L-10-39M-46-32L-10-27M46-44L10-39M46-32L10-27', '#8a8a88', 3.5),
  ),
  'pigeon-with-glasses': thing(
    130,
    130,
    standing('dove', 0, 2, 122),
    at(
      -36,
      -80,
      disc(-13, 0, 15, '#e4f6ff', 'opacity=".8"') +
        disc(17, 0, 15, '#e4f6ff', 'opacity=".8"') +
        line(
          'M-28 0a15 15 0 1 0 30 0a15 15 0 1 0-30 0M2 0a15 15 0 1 0 30 0a15 15 0 1 0-30 0',
          '#2a2a30',
          5,
        ),
    ),
  ),
  'umbrella-in-flowers': thing(
    230,
    170,
    times(5, (i) => standing('tulip', -80 + i * 40, -36, i === 2 ? 1 : 66)),
    standing('closed-umbrella', 2, -26, 118),
    box(-108, -48, 216, 42, lit('#c8785a'), 8) + box(-112, -54, 224, 14, lit('#e09a78'), 5),
  ),
  'tea-stall': thing(
    190,
    110,
    inside(
      things.table(),
      -95,
      -110 + 110 - (things.table().height * 190) / things.table().width,
      190 / things.table().width,
    ),
  ),
};
