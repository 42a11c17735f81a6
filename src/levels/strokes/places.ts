// Where the big characters stand.
import { hills, mountain } from '../../../art/pictures/places/land';
import { place, put } from '../../../art/pictures/places/place';
import { floorBoards, panels, wall } from '../../../art/pictures/places/room';
import { cloud, sky, sun } from '../../../art/pictures/places/sky';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  type Table,
  times,
} from '../../../art/pictures/things/shapes';

/** A heavy gilded frame around its middle. */
const gilded = (x: number, y: number, width: number, height: number): string => {
  // One layer of the frame, smaller than the whole by `inset` on every side. The middle stays
  // where it is.
  const rim = (inset: number, paint: string, radius: number) =>
    box(
      x - width / 2 + inset,
      y - height / 2 + inset,
      width - 2 * inset,
      height - 2 * inset,
      paint,
      radius,
    );
  // Each box covers the one before but for its edge, which leaves bands 9, 9, 12 and 4 wide. At
  // 640 by 470 the pale field inside measures 572 by 402. The first box is the shadow, pushed
  // right and down.
  return (
    box(x - width / 2 + 10, y - height / 2 + 18, width, height, '#1b2a30', 14, 'opacity=".35"') +
    rim(0, '#f2cf72 #b57d22', 14) +
    rim(9, '#a36c1b #d9a33a', 10) +
    rim(18, '#ffe7a3 #d09a35', 8) +
    rim(30, '#8a5a1a', 5) +
    rim(34, '#fffaf0 #f3e6cc', 3)
  );
};

/**
 * Stands on `foot` and is built upwards; y grows downwards here, so higher parts subtract more.
 * For a foot at 372 the knob is at 250, and the rope in the gallery is tied just under it, at 262.
 */
const post = (x: number, foot: number): string =>
  disc(x, foot, 22, '#7c5718', 'opacity=".35"') +
  box(x - 20, foot - 12, 40, 14, lit('#c9962f'), 6) +
  box(x - 6, foot - 118, 12, 112, lit('#e3b544'), 4) +
  disc(x, foot - 122, 12, lit('#f2cf72'));

/**
 * Gives an empty string for a sprout more than 480 from the middle, so callers may lay out wider
 * rows than the picture shows. The scale is rounded to hundredths to keep long fractions out of
 * the drawing.
 */
const sprout = (x: number, y: number, size: number): string =>
  Math.abs(x) > 480
    ? ''
    : at(
        x,
        y,
        line('M0 0Q-3-16-12-26M0 0Q0-20 2-34M0 0Q5-14 14-24', '#4f9a3a', 5),
        Math.round(size * 100) / 100,
      );

/**
 * Eyes and brows are drawn once for each side, with `side` as -1 or 1 to mirror them. The pupils
 * sit 2 nearer the middle and 4 lower than the whites, which turns the look a little inwards and
 * down.
 */
const turtleHead = (x: number, y: number): string =>
  oval(x, y + 8, 72, 66, '#3f6a3a', 'opacity=".4"') +
  oval(x, y, 70, 66, '#9ccf7a #6fa356') +
  [-1, 1]
    .map(
      (side) =>
        disc(x + side * 30, y + 4, 15, '#ffffff') +
        disc(x + side * 28, y + 8, 8, '#2b2b33') +
        line(`M${x + side * 14} ${y - 22}q${side * 18}-14 ${side * 36}-2`, '#f4f7e6', 8),
    )
    .join('') +
  line(`M${x - 22} ${y + 34}q22 18 44 0`, '#3f5a30', 5);

/**
 * Each backdrop is a function that draws from back to front, so the order of its parts decides
 * what covers what. The turtle's flippers and head come before its shell: the head begins at 260
 * and the shell reaches down to 288, which hides the neck. The gallery's rope is two lines, the
 * lighter one thinner and 3 higher, and its ends must stay at the x of the posts.
 */
export const places: Table = {
  // A museum with one picture, and a rope before it.
  'backdrop-gallery': () =>
    place(
      wall('#2f5560 #4f7c82', 'stripes', '#ffffff0d', 300),
      panels(236, 300, '#6f4526', 120),
      floorBoards(300, '#c08a52 #8f5a34', '#5a3620'),
      glow(0, -30, 460, '#fff3c4', 0.55),
      gilded(0, 14, 640, 470),
      post(-352, 372) + post(0, 372) + post(352, 372),
      line('M-352 262Q-176 340 0 262Q176 340 352 262', '#8f2030', 17) +
        line('M-352 259Q-176 335 0 259Q176 335 352 259', '#d8485a', 9),
    ),
  // A field in the morning, ploughed and waiting.
  'backdrop-furrows': () =>
    place(
      sky('#8fd3ef #d9f0dc #fff0c0', 120),
      sun(-250, -180, '#fff6d0', 46),
      cloud(190, -190, 0.9) + cloud(-60, -560, 1.1),
      hills(-10, 90, '#b5dca0 #8cc47c', '#d9f0c0', 4),
      put('farmhouse', 300, 26, 0.42),
      hills(40, 26, '#a8703f #8a5530', '#c98f58', 2, 1),
      times(13, (i) => {
        // Runs from -6 to 6, so that the middle furrow lies at 0 and the others fall evenly to
        // both sides.
        const x = i - 6;
        // Furrows lie 42 apart at the horizon and 190 apart at the lower end, which makes them fan
        // out towards the viewer. The outermost starts at 252 and ends at 1140, outside the
        // picture.
        const [top, low] = [x * 42, x * 190];
        // A furrow widens from 14 at the top to 82 at the bottom. The light line runs along its
        // left edge, so both must use the same two points.
        return (
          shape(
            `M${top - 11} 44L${low - 62} 900H${low + 20}L${top + 3} 44z`,
            '#8f5a33 #6f4023',
            'opacity=".7"',
          ) + line(`M${top - 11} 44L${low - 62} 900`, '#c08550', 4, 'opacity=".6"')
        );
      }),
    ),
  // An old turtle swims towards us; the character stands on its back.
  'backdrop-shell': () =>
    place(
      box(-500, -900, 1000, 1800, '#7fcfc6 #4aa7ab #2f7f92'),
      times(16, (i) => {
        // Scatters the ripples without chance, so the picture is the same each time. The
        // remainders keep x from -450 to 449 and y from -750 to 749; ripple 1 lands at -139, -553.
        const [x, y] = [((i * 311) % 900) - 450, ((i * 197) % 1500) - 750];
        // One crest and one trough, 92 wide together and centred on x.
        return line(`M${x - 46} ${y}q23-12 46 0t46 0`, '#d9fbf2', 5, 'opacity=".35"');
      }),
      glow(0, 40, 470, '#d9fff0', 0.4),
      ...[-1, 1].map((side) =>
        at(side * 262, -122, oval(0, 0, 104, 46, '#86b86a #5c9150'), 1, side * -34),
      ),
      ...[-1, 1].map((side) =>
        at(side * 236, 196, oval(0, 0, 92, 42, '#86b86a #5c9150'), 1, side * 40),
      ),
      turtleHead(0, 326),
      oval(0, 48, 308, 262, '#3f5a3a', 'opacity=".4"'),
      oval(0, 26, 306, 262, '#a8824a #7a5630'),
      oval(0, 18, 282, 238, '#8a9a55 #667a40'),
      line(
        'M-96-150H96L156 18 96 182H-96L-156 18zM-96-150L-150-184M96-150L150-184M156 18H282M-156 18H-282M96 182L146 220M-96 182L-146 220',
        '#54663a',
        9,
        'opacity=".55"',
      ),
      oval(-90, -120, 120, 50, '#ffffff', 'opacity=".13"'),
    ),
  // Rice fields under water, with paths between them.
  'backdrop-paddies': () =>
    place(
      sky('#9fdcf2 #e3f6e6 #fff3cf', 60),
      cloud(-230, -190, 0.8) + cloud(260, -560, 1.1),
      mountain(-280, 0, 520, 150, '#a9d3c4', '#8fc0b4') +
        mountain(260, 0, 620, 190, '#b4dac6', '#96c6b6'),
      hills(6, 40, '#a6d67c #7fbf5c', '#d3f0a0', 3, 4),
      box(-500, 20, 1000, 880, '#bfe8e4 #8fd0cc #6fb8b4'),
      ...[34, 92, 190, 350, 590].map((y, row) =>
        times(9, (i) => {
          // Draws x towards the middle the higher up a row lies. The factor is about 0.42 at 34
          // and 1.74 at 590, so clumps 190 apart end up about 80 and 331 apart.
          const spread = (x: number, at: number) => Math.round(x * (0.34 + at / 420));
          // Odd rows are shifted by 40 before the spreading, so that clumps do not stand in
          // straight columns.
          const x = (i - 4) * 190 + (row % 2) * 40;
          // Five sprouts to a clump, from 70 left of its middle to 66 right of it. They grow from
          // 0.45 in the farthest row to 1.33 in the nearest.
          return times(5, (j) =>
            sprout(spread(x + j * 34 - 70, y), y + 22 + row * 7, 0.45 + row * 0.22),
          );
        }),
      ),
      ...[24, 78, 172, 326, 560].map(
        (y, row) =>
          line(`M-500 ${y}Q0 ${y + 10} 500 ${y}`, '#8fae4f', 8 + row * 5) +
          line(`M-500 ${y - 2 - row}Q0 ${y + 8 - row} 500 ${y - 2 - row}`, '#c9dd7c', 3 + row * 2),
      ),
      line('M-60 24L-330 900M70 24L350 900', '#8fae4f', 18) +
        line('M-62 24L-334 900M68 24L346 900', '#c9dd7c', 7),
    ),
};
