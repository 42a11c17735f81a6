// How things and beings come, change and go.
import type { Moves, Value } from '../../stage/clip';
import { face, feet, hands, looped, once, type Parts, spray, tumbling, whole } from './make';

/**
 * Grows past its size and settles: 0, 1.2, a little under 1, then exactly 1, so the figure is left
 * at its normal size. The factor whole uses for people applies to x and y alone, so they get the
 * same scales as icons.
 */
export const appear = (seconds = 0.45) =>
  once('appear', seconds, {
    ...whole({ times: [0, 0.45, 0.7, 1], scaleX: [0, 1.2, 0.92, 1], scaleY: [0, 1.2, 0.94, 1] }),
    ...face('laugh'),
  });

/**
 * Swells briefly before it collapses, and stays at scale 0 because the last value holds. The
 * sparkles are 'none' until 0.5, then grow to 1.6 by 0.75 and fade until 1, so they outlast the
 * figure, which is gone at 0.9. Their first two scales are equal, so they don't grow before they
 * show.
 */
export const vanish = (seconds = 0.4) =>
  once('vanish', seconds, {
    ...whole({ times: [0, 0.3, 0.9], scaleX: [1, 1.15, 0], scaleY: [1, 1.15, 0] }),
    bit1: {
      times: [0, 0.5, 0.75, 1],
      picture: ['none', 'sparkles', 'sparkles', 'sparkles'],
      scaleX: [0.5, 0.5, 1.6, 1.8],
      scaleY: [0.5, 0.5, 1.6, 1.8],
      opacity: [1, 1, 1, 0],
    },
  });

/** Falls in from above and bounces. */
export const drop = (seconds = 0.8) =>
  once('drop', seconds, {
    ...whole({
      times: [0, 0.45, 0.52, 0.72, 0.9, 0.95, 1],
      y: [500, [0, 'faster'], 0, [44, 'slower'], [0, 'faster'], 0, 0],
      scaleY: [1.1, 1.1, 0.72, 1, 1, 0.9, 1],
      scaleX: [0.95, 0.95, 1.2, 1, 1, 1.06, 1],
    }),
    ...face(['wow', 'dizzy', ''], [0, 0.45, 0.9]),
    ...hands({ times: [0, 0.45, 0.7, 1], x: [24, 30, 10, 0], y: [120, 110, 20, 0] }),
  });

/** Stays in the air; the level moves the figure. People flap their arms. */
export const fly = (seconds = 0.5) =>
  looped('fly', seconds, {
    icon: {
      y: [26, 40, 26],
      angle: [10, 6, 10],
      scaleY: [1.1, 0.84, 1.1],
      scaleX: [0.97, 1.05, 0.97],
    },
    all: { x: [-40], y: [50, 66, 50], angle: [-30, -26, -30] },
    head: { angle: [14] },
    ...face('laugh', undefined, 6),
    ...hands({ x: [36, 34, 36], y: [104, 26, 104], angle: [20, -20, 20] }),
    ...feet({ x: [-12], y: [-4, 4, -4], angle: [-30] }),
  });

/** Up and away to the right; a bird flaps by stretching. */
export const flyOff = (seconds = 1.2) =>
  once('flyOff', seconds, {
    ...whole({
      times: [0, 0.15, 0.25, 0.4, 0.55, 0.7, 0.85, 1],
      x: [0, -4, 4, 20, 60, 130, 240, 400],
      y: [0, 0, 12, 50, 110, 190, 300, 440],
      angle: [0, -6, 14, 22, 22, 22, 22, 22],
      scaleY: [1, 0.8, 1.12, 0.88, 1.12, 0.88, 1.12, 0.88],
    }),
    ...face('laugh'),
    ...hands({
      times: [0, 0.25, 0.4, 0.55, 0.7, 0.85, 1],
      x: [0, 34, 30, 34, 30, 34, 30],
      y: [0, 96, 30, 96, 30, 96, 30],
    }),
  });

/** For what grows: flowers, trees. */
export const sway = (seconds = 2) =>
  looped('sway', seconds, {
    icon: { angle: [-3, 3, -3], bend: [-7, 7, -7] },
    body: { angle: [-6, 6, -6] },
    head: { angle: [-4, 4, -4] },
  });

/** For what hangs: the foot swings out, so the upper edge stays where it is. */
export const swing = (seconds = 2) =>
  looped('swing', seconds, { ...whole({ angle: [-8, 8, -8], x: [-17, 17, -17] }) });

/** For what has no feet: ghosts, balloons, kites. */
export const float = (seconds = 2.4) =>
  looped('float', seconds, {
    ...whole({ y: [10, 30, 10], x: [-5, 5, -5], angle: [-4, 4, -4] }),
    ...feet({ x: [-8], y: [-6, -2, -6], angle: [-34] }),
    ...hands({ x: [16, 22, 16], y: [40, 56, 40] }),
  });

/**
 * A full turn of a flat picture: scaleX passes 0 when it is edge-on and is mirrored at -1. It
 * comes back to 1, so the loop closes and, unlike after turnAway, the figure needn't be mirrored.
 * The small lift of 5 becomes 8.5 for people through whole.
 */
export const spin = (seconds = 0.7) =>
  looped('spin', seconds, {
    ...whole({ scaleX: [1, 0, -1, 0, 1], y: [0, 5, 0, 5, 0] }),
    ...hands({ x: [26], y: [60] }),
  });

/** Rolls away along the ground to the right. */
export const roll = (seconds = 1.2) =>
  once('roll', seconds, { ...tumbling(-1, 380), ...face('dizzy') });

/**
 * Squashes, and is another picture when it springs back: an open door, a hatched egg. People are in
 * other clothes.
 */
export const become = (variant: string, seconds = 0.5) => {
  // The new picture comes with the third time, 0.35, when the figure has sprung from 0.86 to 1.12
  // in height; at half a second that is after 0.175 seconds. The quick stretch covers the swap.
  // The variant is the last value, so it stays.
  const moves: Moves = {
    times: [0, 0.25, 0.35, 0.6, 1],
    scaleY: [1, 0.86, 1.12, 0.96, 1],
    scaleX: [1, 1.08, 0.94, 1.02, 1],
    picture: ['', '', variant, variant, variant],
  };
  // The moves go to icon and all directly because whole sets the picture of all to undefined, and
  // people would then keep their old clothes. Both keys hold the same object, so changing one in
  // place would change the other.
  return once('become', seconds, {
    icon: moves,
    all: moves,
    ...face(['', 'wow', 'laugh'], [0, 0.3, 0.8]),
  });
};

/** Out of the ground, or from small to large. */
export const grow = (seconds = 1.2, from = 0.15, to = 1) => {
  // Share 0 gives from, 1 gives to, and anything above 1 goes past the goal. With the defaults,
  // size(0.4) is 0.15 + 0.85 * 0.4 = 0.49.
  const size = (share: number) => from + (to - from) * share;
  // Height gains, slips back a little, and gains again: with the defaults about 0.15, 0.49, 0.44,
  // 0.83, 0.76, 1.07, 1. The seven entries belong to the seven times below, and the 1.08 is the
  // overshoot before it settles.
  const over: Value[] = [from, size(0.4), size(0.34), size(0.8), size(0.72), size(1.08), to];
  // Width climbs without slipping back, 0.15, 0.405, 0.49, 0.745 and so on, so at 0.32 and 0.64
  // the figure gets lower and wider at once, which reads as a squash between two pushes. Both
  // lists end on to itself, the size that stays.
  return once('grow', seconds, {
    ...whole({
      times: [0, 0.2, 0.32, 0.52, 0.64, 0.86, 1],
      scaleX: [from, size(0.3), size(0.4), size(0.7), size(0.8), size(0.95), to],
      scaleY: over,
    }),
    ...face(['wow', 'laugh'], [0, 0.7]),
  });
};

/**
 * Goes down in two pulls with a small rebound after each. Math.max keeps a pull from going below
 * the final size: with to at 0.6 the widths become 1, 0.8, 0.88, 0.6, 0.64, 0.6. The default 0.3
 * changes none of them. A to of 1 or more flattens each list to that one value, so nothing would
 * move.
 */
export const shrink = (seconds = 1, to = 0.3) =>
  once('shrink', seconds, {
    ...whole({
      times: [0, 0.25, 0.4, 0.6, 0.75, 1],
      scaleX: [1, 0.8, 0.88, 0.56, 0.64, to].map((size) => Math.max(size, to)),
      scaleY: [1, 0.74, 0.88, 0.52, 0.64, to].map((size) => Math.max(size, to)),
    }),
    ...face('wow'),
  });

/** Where the shards of a round cut fly to; people and characters lose their parts. */
function shards(): Parts {
  // Builds the keys shard0 to shard6 for shatter to spread among its parts. The shards stay in
  // place until 0.16, the time at which shatter sets the icon's opacity to 0, so these two times
  // have to change together.
  return Object.fromEntries(
    Array.from({ length: 7 }, (_, i): [string, Moves] => {
      // The middle of each of seven equal sectors, starting from the top. Shard 0 gets about -64
      // degrees and shard 3 exactly 90. The 7 here has to match the length above, or the circle
      // would be left open or overlap.
      const way = ((i + 0.5) / 7) * 2 * Math.PI - Math.PI / 2;
      // The minus turns the sine into a height, as y counts upwards: shard 0 gets about x 33, y
      // 45, to the upper right, and shard 3 about x 0, y -50, straight down. They fly further
      // sideways than up or down.
      const [x, y] = [Math.cos(way) * 76, -Math.sin(way) * 50];
      // Odd shards turn one way and even ones the other, so neighbours differ, except the last and
      // the first, which are both even.
      const spin = i % 2 ? 150 : -130;
      // Each shard is thrown up and then falls to a floor that doesn't depend on its direction:
      // -46, -40 or -34 by i % 3, so they don't lie in one line. Shard 0 rises to about 65 and
      // lands at -46. The floor stands twice, so a shard slides on a little without sinking while
      // it fades from 0.8 to 1.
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
      times: [0, 0.05, 0.1, 0.15, 0.2],
      x: [0, -6, 6, -4, 0],
      colour: ['#ffffff', '#d3d6e0'],
    },
    body: { times: [0.2, 0.5, 0.6, 1], y: [0, [-66, 'faster'], -58, -62], angle: [0, 8, 14, 12] },
    head: {
      times: [0.2, 0.5, 0.6, 0.75, 1],
      y: [0, [-40, 'faster'], -30, -38, -36],
      angle: [0, -14, 12, -16, -12],
    },
    ...hands({
      times: [0.16, 0.34, 0.6],
      x: [0, 30, 44],
      y: [0, [70, 'slower'], [10, 'faster']],
      angle: [0, -90, -160],
    }),
    ...feet({ times: [0.2, 0.6], x: [0, 40], angle: [0, -50] }),
    ...face(['wow', 'dizzy'], [0, 0.3]),
    bit1: {
      times: [0, 0.15, 0.35],
      picture: ['none', 'collision', 'none'],
      scaleX: [0.6, 0.8, 2],
      scaleY: [0.6, 0.8, 2],
    },
  });

/** Pressed from above, and stays flat. */
export const flatten = (seconds = 0.6) =>
  once('flatten', seconds, {
    ...whole({
      times: [0, 0.35, 0.5, 0.65, 0.8, 1],
      scaleY: [1, [0.15, 'faster'], 0.26, 0.16, 0.21, 0.18],
      scaleX: [1, [1.5, 'faster'], 1.36, 1.5, 1.42, 1.45],
      picture: ['', 'dizzy', 'dizzy', 'dizzy', 'dizzy', 'dizzy'],
    }),
    ...face(['wow', 'dizzy'], [0, 0.3]),
  });

/** Swells, turns red, and only smoke is left. People come out of it black with soot. */
export const explode = (seconds = 1.4) =>
  once('explode', seconds, {
    icon: {
      times: [0, 0.12, 0.2, 0.3, 0.38, 0.46, 0.5],
      scaleX: [1, 1.12, 1.06, 1.24, 1.18, 1.45, 0],
      scaleY: [1, 1.12, 1.06, 1.24, 1.18, 1.45, 0],
      x: [0, -3, 3, -4, 4, 0, 0],
      colour: ['#ffffff', '#ffd2b0', '#ffc090', '#ff9a70', '#ff8560', '#ff6a50', '#ff6a50'],
    },
    all: {
      times: [0, 0.2, 0.3, 0.38, 0.46, 0.5, 1],
      x: [0, -5, 5, -5, 5, 0, 0],
      scaleX: [1, 1.04, 1.02, 1.1, 1.14, 1, 1],
      colour: ['#ffffff', '#ffc090', '#ff9a70', '#ff8560', '#ff6a50', '#6b5f5c', '#6b5f5c'],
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
          picture: ['none', 'cloud', 'cloud', 'cloud'],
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

/** Fades away upwards in small lights. */
export const dissolve = (seconds = 1.4) =>
  once('dissolve', seconds, {
    ...whole({ times: [0, 0.2, 0.9], opacity: [1, 0.9, 0], scaleY: [1, 1, 1.14], y: [0, 0, 10] }),
    ...face('blink'),
    ...spray(
      'bit',
      'sparkles',
      [
        [-40, 70],
        [30, 90],
        [-10, 80],
        [46, 60],
        [-30, 100],
        [10, 110],
      ],
      { start: 0.1, end: 1, fall: -30, size: 0.7 },
    ),
  });

/** Two beats and a pause. */
export const beat = (seconds = 1) =>
  looped('beat', seconds, {
    ...whole({
      times: [0, 0.12, 0.26, 0.4, 0.6, 1],
      scaleX: [1, 1.12, 1, 1.16, 1, 1],
      scaleY: [1, 1.12, 1, 1.16, 1, 1],
    }),
    ...face('laugh'),
  });

/** Flickers like a flame. */
export const burn = (seconds = 0.9) =>
  looped('burn', seconds, {
    icon: {
      scaleY: [1, 1.1, 0.96, 1.12, 1],
      scaleX: [1, 0.94, 1.04, 0.93, 1],
      angle: [-3, 3, -1, 4, -3],
      bend: [-4, 6, -3, 5, -4],
    },
    ...face('wow'),
    all: { x: [-3, 3, -3, 3, -3] },
    ...hands({ x: [20, 30, 20, 30, 20], y: [90, 110, 90, 110, 90] }),
    mark: {
      picture: ['fire'],
      x: [-52],
      y: [24],
      scaleX: [1.5, 1.3, 1.5],
      scaleY: [1.5, 1.8, 1.5],
    },
  });

/** Changes its colour for good: anger, cold, poison. */
export const flush = (colour = '#ff9a86', seconds = 0.8) =>
  once('flush', seconds, {
    ...whole({
      times: [0, 0.5, 0.7, 1],
      scaleY: [1, 1.08, 0.97, 1],
      colour: ['#ffffff', colour, colour, colour],
    }),
    ...face('angry'),
  });
