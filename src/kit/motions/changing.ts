// How things become others, break or burn.
import type { Moves } from '../../stage/clip';
import { face, hands, looped, once, type Parts, spray, whole } from './make';

/**
 * Squashes, and is another picture when it springs back: an open door, a hatched egg. People are in
 * other clothes.
 */
export const become = (variant: string, seconds = 0.5) => {
  // Lists are matched to `times` by position, and a shorter one keeps its last value. The variant
  // is third, so it comes at 0.35, just when the height peaks at 1.12 after the squash; with 0.5
  // seconds that is after 0.175 seconds. Moving an entry in `times` moves the change of picture
  // too.
  const moves: Moves = {
    times: [0, 0.25, 0.35, 0.6, 1],
    scaleY: [1, 0.86, 1.12, 0.96, 1],
    scaleX: [1, 1.08, 0.94, 1.02, 1],
    picture: ['', '', variant],
  };
  // The same moves go to `icon` and to `all`, so one clip serves single pictures as well as
  // people. The face runs on times of its own.
  return once('become', seconds, {
    icon: moves,
    all: moves,
    ...face(['', 'wow', 'laugh'], [0, 0.3, 0.8]),
  });
};

/**
 * Both the default of `flush` and the value it compares with, so passing this very colour counts
 * as anger too.
 */
const red = '#ff9a86';

/** Changes its colour for good: red with anger, or what the level wants. */
export const flush = (colour = red, seconds = 0.8) => {
  // Two colours for four times: the full colour is reached at 0.5, together with the stretch to
  // 1.08, and then stays while the height settles.
  const moves: Moves = {
    times: [0, 0.5, 0.7, 1],
    scaleY: [1, 1.08, 0.97, 1],
    colour: ['#ffffff', colour],
  };
  // Only the default red brings the angry look, and as second entry it arrives at 0.5 with the
  // full colour. With another colour `all` keeps its picture, but the face is still angry.
  return once('flush', seconds, {
    icon: moves,
    all: colour === red ? { ...moves, picture: ['', 'angry'] } : moves,
    ...face('angry'),
  });
};

/** Shivers, turns to ice and stands still. */
export const freeze = (seconds = 1.2) => {
  // The shaking dies down to 0 at 0.6, and the seventh and last colour falls on that same moment,
  // so the figure is fully blue just as it stops moving. With 1.2 seconds that is after 0.72
  // seconds; the rest of the clip is stillness.
  const moves: Moves = {
    times: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 1],
    x: [0, -5, 5, -5, 5, -3, 0, 0],
    colour: ['#ffffff', '#ffffff', '#e0f2ff', '#c8e8ff', '#b0dcff', '#9ad2ff', '#8ccbff'],
  };
  // The frozen look is the sixth entry and so comes at 0.5, the same moment at which the snowflake
  // appears. The two use separate lists of times, so shifting one means shifting the other.
  return once('freeze', seconds, {
    icon: moves,
    all: { ...moves, picture: ['', '', '', '', '', 'frozen'] },
    ...face('wow'),
    ...hands({ times: [0, 0.2, 1], x: [0, -34, -34], y: [0, 60, 60] }),
    mark: {
      times: [0, 0.5, 0.7, 1],
      picture: ['none', 'snowflake'],
      scaleX: [0.4, 0.4, 1.3, 1.1],
      scaleY: [0.4, 0.4, 1.3, 1.1],
    },
  });
};

/** Gets soft and runs to a puddle. */
export const melt = (seconds = 1.8) =>
  once('melt', seconds, {
    ...whole({
      times: [0, 0.25, 0.5, 0.8, 1],
      scaleY: [1, 0.86, 0.6, 0.26, 0.14],
      scaleX: [1, 1.04, 1.2, 1.45, 1.6],
      bend: [0, 6, -8, 5, 0],
      opacity: [1, 1, 1, 0.9, 0.75],
    }),
    ...face(['sad', 'dizzy'], [0, 0.5]),
    ...spray(
      'bit',
      'droplet',
      [
        [-40, 6],
        [44, 6],
        [-56, 4],
        [58, 4],
      ],
      { start: 0.1, end: 1, fall: 50, size: 0.5 },
    ),
  });

/** For flames. */
export const flicker = (seconds = 0.9) =>
  looped('flicker', seconds, {
    icon: {
      scaleY: [1, 1.1, 0.96, 1.12, 1],
      scaleX: [1, 0.94, 1.04, 0.93, 1],
      angle: [-3, 3, -1, 4, -3],
      bend: [-4, 6, -3, 5, -4],
    },
    body: { angle: [-3, 4, -2, 3, -3], scaleY: [1, 1.04, 0.98, 1.05, 1] },
  });

/** Is on fire, with flames on top. */
export const burn = (seconds = 0.9) =>
  looped('burn', seconds, {
    icon: { x: [-3, 3, -3, 3, -3], scaleY: [1, 1.03, 0.98, 1.03, 1] },
    ...face('wow'),
    all: { x: [-3, 3, -3, 3, -3] },
    ...hands({ x: [20, 30, 20, 30, 20], y: [90, 110, 90, 110, 90] }),
    mark: {
      picture: ['fire'],
      x: [-52],
      y: [14],
      scaleX: [1.5, 1.3, 1.5],
      scaleY: [1.5, 1.8, 1.5],
    },
  });

/**
 * Turns a flat picture as if about an upright axis: the width passes through 0 to -1, which shows
 * it mirrored, and back. First and last values are equal, so the loop closes without a jump.
 */
export const spin = (seconds = 0.7) =>
  looped('spin', seconds, {
    ...whole({ scaleX: [1, 0, -1, 0, 1], y: [0, 5, 0, 5, 0] }),
    ...hands({ x: [26], y: [60] }),
  });

/** Leans over like a stick under a load, and stays bent. */
export const bend = (degrees = 40, seconds = 0.7) =>
  once('bend', seconds, {
    icon: {
      times: [0, 0.6, 0.8, 1],
      bend: [0, degrees * 1.1, degrees * 0.92, degrees],
      scaleY: [1, 0.88, 0.94, 0.9],
    },
    body: { times: [0, 0.6, 0.8, 1], angle: [0, -degrees * 1.1, -degrees * 0.92, -degrees] },
    ...face('wow'),
  });

/** Pressed from above, and stays flat. */
export const flatten = (seconds = 0.6) =>
  once('flatten', seconds, {
    ...whole({
      times: [0, 0.35, 0.5, 0.65, 0.8, 1],
      scaleY: [1, [0.15, 'faster'], 0.26, 0.16, 0.21, 0.18],
      scaleX: [1, [1.5, 'faster'], 1.36, 1.5, 1.42, 1.45],
      picture: ['', 'dizzy'],
    }),
    ...face(['wow', 'dizzy'], [0, 0.3]),
  });

/** Where the shards of a round cut fly to; characters lose their parts, and people turn to stones. */
function shards(): Parts {
  // Makes the parts shard0 to shard6, ready to be spread into a clip beside its other parts.
  return Object.fromEntries(
    Array.from({ length: 7 }, (_, i): [string, Moves] => {
      // The half step puts each shard in the middle of its seventh of the circle, and the quarter
      // turn taken off makes the count begin at the top. Shard 0 gets about -64 degrees, and shard
      // 3 exactly 90, which is straight down.
      const way = ((i + 0.5) / 7) * 2 * Math.PI - Math.PI / 2;
      // An ellipse, wider than high. The sine is negated because y goes up: shard 0 flies to about
      // (33, 45), up and to the right, and the others follow clockwise.
      const [x, y] = [Math.cos(way) * 76, -Math.sin(way) * 50];
      // Neighbours turn opposite ways and by different amounts, so they don't move as one ring.
      const spin = i % 2 ? 150 : -130;
      // Nothing moves until 0.16, when `shatter` has faded the whole figure out. The pieces then
      // part by 12 percent, and are thrown up and out: shard 0 is at 45 * 0.7 + 34, about 65, at
      // 0.5. By 0.8 they lie at -46, -40 or -34, depending on `i % 3`, so they don't land in one
      // line; from there they only slide a little and fade.
      return [
        `shard${i}`,
        {
          times: [0, 0.16, 0.24, 0.5, 0.8, 1],
          x: [0, 0, x * 0.12, x * 0.8, x * 1.2, x * 1.25],
          y: [
            0,
            0,
            y * 0.12,
            [y * 0.7 + 34, 'slower'],
            [-46 + (i % 3) * 6, 'faster'],
            -46 + (i % 3) * 6,
          ],
          angle: [0, 0, 0, spin * 0.6, spin, spin],
          opacity: [1, 1, 1, 1, 1, 0],
        },
      ];
    }),
  );
}

/** Cracks, flies apart and is gone. */
export const shatter = (seconds = 1) =>
  once('shatter', seconds, {
    icon: { times: [0, 0.05, 0.1, 0.15, 0.16], x: [0, -5, 5, -3, 0], opacity: [1, 1, 1, 1, 0] },
    ...shards(),
    all: {
      times: [0, 0.05, 0.1, 0.15, 0.16],
      x: [0, -6, 6, -4, 0],
      colour: ['#ffffff', '#d3d6e0', '#c9ccd6'],
      picture: ['', 'stone'],
      opacity: [1, 1, 1, 1, 0],
    },
    ...hands({ times: [0, 0.05], x: [0, 30], y: [0, 40] }),
    ...face('wow'),
    bit1: {
      times: [0, 0.15, 0.35],
      picture: ['none', 'collision', 'none'],
      scaleX: [0.6, 0.8, 2],
      scaleY: [0.6, 0.8, 2],
    },
  });

/** Swells, turns red, and only smoke is left. People come out of it black with soot. */
export const explode = (seconds = 1.4) =>
  once('explode', seconds, {
    icon: {
      times: [0, 0.12, 0.2, 0.3, 0.38, 0.46, 0.5],
      scaleX: [1, 1.12, 1.06, 1.24, 1.18, 1.45, 0],
      scaleY: [1, 1.12, 1.06, 1.24, 1.18, 1.45, 0],
      x: [0, -3, 3, -4, 4, 0, 0],
      colour: ['#ffffff', '#ffd2b0', '#ffc090', '#ff9a70', '#ff8560', '#ff6a50'],
    },
    all: {
      times: [0, 0.2, 0.3, 0.38, 0.46, 0.5, 1],
      x: [0, -5, 5, -5, 5, 0, 0],
      scaleX: [1, 1.04, 1.02, 1.1, 1.14, 1, 1],
      colour: ['#ffffff', '#ffc090', '#ff9a70', '#ff8560', '#ff6a50', '#6b5f5c'],
      picture: ['', '', '', '', '', 'burnt'],
    },
    ...face(['angry', 'wow', 'dizzy'], [0, 0.3, 0.5]),
    ...hands({ times: [0, 0.45, 0.55, 1], x: [0, 10, 36, 20], y: [0, 30, 90, 10] }),
    bit1: {
      times: [0, 0.46, 0.6, 0.72],
      picture: ['none', 'collision', 'collision', 'none'],
      scaleX: [1, 1, 4.4, 4.8],
      scaleY: [1, 1, 4.4, 4.8],
    },
    ...Object.fromEntries(
      [-46, 40, 0, -14, 24].map((x, i): [string, Moves] => [
        `bit${i + 2}`,
        {
          times: [0, 0.58, 0.75, 1],
          picture: ['none', 'cloud'],
          x: [0, x * 0.6, x, x * 1.4],
          y: [0, 0, 20 + i * 8, 50 + i * 16],
          scaleX: [0.5, 0.8, 1.7, 2],
          scaleY: [0.5, 0.8, 1.7, 2],
          opacity: [1, 1, 0.9, 0],
          colour: ['#8d8582'],
        },
      ]),
    ),
  });
