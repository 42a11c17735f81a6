// What figures feel.
import { face, feet, hands, looped, once, type Parts, spray, whole } from './make';

/**
 * The figure starts leaning back, at 10, and never comes upright within the loop, so the first key
 * is already a laughing pose. Two shakes fit in a cycle, one every 0.4 s by default, with body,
 * head and hands on the same five beats. The note drifts from -4 to 18 and is invisible at both
 * ends, so its restart does not show.
 */
export const laugh = (seconds = 0.8) =>
  looped('laugh', seconds, {
    icon: {
      y: [0, 9, 0, 9, 0],
      angle: [10, 14, 10, 14, 10],
      scaleY: [0.94, 1.05, 0.94, 1.05, 0.94],
      picture: ['shut'],
    },
    body: { y: [-4, 2, -4, 2, -4], angle: [4, 7, 4, 7, 4] },
    head: { angle: [8, 12, 8, 12, 8] },
    ...face('laugh'),
    ...hands({ x: [-34, -30, -34, -30, -34], y: [26, 34, 26, 34, 26] }),
    mark: {
      picture: ['musical-note'],
      x: [0, 10],
      y: [-4, 18],
      opacity: [0, 1, 0],
      angle: [-14, 14],
    },
  });

/**
 * Built once when the module loads, since nothing in it depends on the length of the clip. Each
 * call of cry spreads the same tracks, so changing them in place would alter every crying clip.
 * The drops alternate between negative and positive x, -44, 30, -58, 44, so that they fall on both
 * sides in turn.
 */
const tears: Parts = spray(
  'mouth',
  'droplet',
  [
    [-44, 18],
    [30, 20],
    [-58, 8],
    [44, 10],
  ],
  { fall: 64, size: 0.5 },
);

/**
 * Two sobs fit in each cycle, one per 0.55 s by default. The hands stay near the eyes at 88 and
 * dip to 82 as the head turns from -4 to 4. The tears are spread last, so any part they name
 * replaces the same part set above them.
 */
export const cry = (seconds = 1.1) =>
  looped('cry', seconds, {
    icon: { scaleY: [0.95, 1, 0.95, 1, 0.95], angle: [-5, -8, -5], picture: ['shut'] },
    body: { y: [-4, 0, -4, 0, -4] },
    head: { angle: [-4, 4, -4], y: [-3] },
    ...face('cry'),
    ...hands({ x: [-30, -26, -30], y: [88, 82, 88] }),
    ...tears,
  });

/** Jumps with both arms up. */
export const cheer = (seconds = 0.8) =>
  looped('cheer', seconds, {
    icon: {
      times: [0, 0.18, 0.5, 0.82, 1],
      y: [0, 0, [34, 'slower'], [0, 'faster'], 0],
      scaleY: [0.86, 0.84, 1.1, 1, 0.86],
      scaleX: [1.1, 1.1, 0.94, 1, 1.1],
    },
    all: { times: [0, 0.18, 0.5, 0.82, 1], y: [0, 0, [44, 'slower'], [0, 'faster'], 0] },
    body: { times: [0, 0.14, 0.3, 0.8, 1], y: [-8, -12, 0, 0, -8] },
    ...face('laugh'),
    ...hands({ times: [0, 0.45, 1], x: [30, 12, 30], y: [88, 132, 88] }),
    ...feet({ times: [0.2, 0.5, 0.8], x: [0, 9, 0], angle: [0, -24, 0] }),
    mark: { picture: ['sparkles'], scaleX: [0.6, 1.2, 0.6], scaleY: [0.6, 1.2, 0.6] },
  });

/**
 * Everything strikes at 0.5: the foot drops from 38 to 0, the body sinks to -9, the hands fall to
 * 6 and the icon flattens to 0.84. At 0.7 seconds that is 0.35 s in. Keep this time equal in all
 * of them. The lists end on their first values, such as x -3 for the body, so the next stamp
 * starts without a jerk.
 */
export const stamp = (seconds = 0.7) =>
  looped('stamp', seconds, {
    icon: {
      times: [0, 0.35, 0.5, 0.6, 1],
      y: [0, 20, [0, 'faster'], 0, 0],
      angle: [0, 8, [-6, 'faster'], -3, 0],
      scaleY: [1, 1.05, [0.84, 'faster'], 0.96, 1],
    },
    body: {
      times: [0, 0.35, 0.5, 0.7, 1],
      x: [-3, -7, 2, 0, -3],
      y: [0, 3, [-9, 'faster'], 0, 0],
    },
    head: { times: [0, 0.35, 0.5, 1], angle: [0, 6, [-6, 'faster'], 0] },
    ...face('angry'),
    footR: { times: [0, 0.35, 0.5], x: [0, 5, 0], y: [0, 38, [0, 'faster']] },
    ...hands({ times: [0, 0.35, 0.5, 1], x: [4, 12, 2, 4], y: [22, 36, [6, 'faster'], 22] }),
    mark: { picture: ['anger-symbol'], scaleX: [1, 1.25, 1], scaleY: [1, 1.25, 1] },
  });

/** Jumps with fright and stays wide awake. */
export const startle = (seconds = 0.7) =>
  once('startle', seconds, {
    icon: {
      times: [0, 0.2, 0.5, 0.65, 0.8, 1],
      y: [0, [40, 'slower'], [0, 'faster'], 0, 0, 0],
      x: [0, -8, -14, -14, -14, 0],
      scaleY: [1, 1.18, 0.86, 1.04, 1, 1],
      scaleX: [1, 0.9, 1.1, 1, 1, 1],
    },
    all: { times: [0, 0.2, 0.5], y: [0, [46, 'slower'], [0, 'faster']] },
    body: { times: [0, 0.2, 0.55, 1], angle: [0, 8, 6, 0] },
    ...face(['wow', ''], [0, 0.97]),
    ...hands({ times: [0, 0.2, 0.8, 1], x: [0, 26, 18, 0], y: [0, 104, 92, 0] }),
    ...feet({ times: [0, 0.2, 0.5], x: [0, 16, 0], y: [0, 10, 0], angle: [0, -26, 0] }),
    mark: {
      times: [0, 0.1, 0.25, 0.9, 1],
      picture: ['red-exclamation-mark'],
      scaleX: [0, 1.4, 1, 1, 0],
      scaleY: [0, 1.4, 1, 1, 0],
    },
  });

/**
 * The shake lives in all, 3 to either side, twice in 0.4 seconds, while the body stays crouched at
 * -10 and the feet keep one pose. The hands quiver on the same five keys. The sweat bobs only once
 * a cycle, so it does not blur with the shaking.
 */
export const tremble = (seconds = 0.4) =>
  looped('tremble', seconds, {
    icon: { x: [-4, 4, -4, 4, -4], scaleY: [0.93] },
    all: { x: [-3, 3, -3, 3, -3] },
    body: { y: [-10] },
    ...face('wow'),
    ...hands({ x: [-36, -32, -36, -32, -36], y: [62, 66, 62, 66, 62] }),
    ...feet({ x: [-8], angle: [14] }),
    mark: { picture: ['sweat-droplets'], y: [0, 6, 0] },
  });

/** Turns up its nose at something. */
export const refuse = (seconds = 1) =>
  once('refuse', seconds, {
    icon: {
      times: [0, 0.25, 0.5, 0.75, 1],
      angle: [0, 20, 18, 20, 0],
      x: [0, -16, -20, -16, 0],
      scaleX: [1, 0.94, 0.94, 0.94, 1],
      picture: ['', 'shut', 'shut', 'shut', ''],
    },
    ...face(['sad', 'angry', ''], [0, 0.2, 0.97], -9),
    head: { times: [0, 0.25, 0.8, 1], angle: [0, 9, 9, 0] },
    handR: {
      times: [0, 0.25, 0.45, 0.65, 0.8, 1],
      x: [0, 40, 24, 40, 26, 0],
      y: [0, 74, 78, 74, 78, 0],
    },
    mark: {
      times: [0, 0.2, 0.9],
      picture: ['none', 'cross-mark', 'none'],
      scaleX: [0.8],
      scaleY: [0.8],
    },
  });

/** A hand at the chin, and then an idea. */
export const think = (seconds = 2) =>
  once('think', seconds, {
    icon: {
      times: [0, 0.2, 0.7, 0.78, 0.9, 1],
      angle: [0, 12, 12, 0, 0, 0],
      y: [0, 0, 0, 18, 0, 0],
    },
    head: { times: [0, 0.2, 0.7, 0.78, 1], angle: [0, 9, 9, 0, 0] },
    ...face(['sad', 'laugh', ''], [0, 0.72, 0.99], -5),
    handR: { times: [0, 0.2, 0.68, 0.78, 1], x: [0, -42, -42, 6, 0], y: [0, 72, 72, 130, 0] },
    handL: { times: [0, 0.2, 0.68, 0.8, 1], x: [0, 40, 40, 0, 0], y: [0, 26, 26, 0, 0] },
    mark: {
      times: [0, 0.1, 0.7, 0.8, 0.97],
      picture: ['none', 'thought-balloon', 'light-bulb', 'light-bulb', 'none'],
      scaleX: [1, 1, 0.6, 1.5, 1.2],
      scaleY: [1, 1, 0.6, 1.5, 1.2],
    },
  });

/**
 * The head leans against the body, 8 to its -4, then -6 to its 4. The heart rises from -10 to 26
 * while growing from 0.5 to 1.2. Its opacity has two full keys in the middle, so it stays visible
 * longer than the note in laugh, and it is 0 at both ends to hide the restart.
 */
export const adore = (seconds = 1.4) =>
  looped('adore', seconds, {
    icon: { angle: [-6, 6, -6], scaleY: [1, 1.04, 1, 1.04, 1], picture: ['shut'] },
    body: { angle: [-4, 4, -4] },
    head: { angle: [8, -6, 8] },
    ...face('love'),
    ...hands({ x: [-40], y: [62, 68, 62] }),
    mark: {
      picture: ['red-heart'],
      y: [-10, 26],
      scaleX: [0.5, 1.2],
      scaleY: [0.5, 1.2],
      opacity: [0, 1, 1, 0],
    },
  });

/**
 * The head tilts against the body, -12 when the body is at 8, so it stays nearer to upright. All
 * lists close on their first value, which lets the loop repeat without a jump. By default a bounce
 * takes 0.6 s and a full sway 1.2 s; a new length stretches both alike. The notes in mark rise
 * once per sway, not once per bounce.
 */
export const dance = (seconds = 1.2) =>
  looped('dance', seconds, {
    icon: {
      x: [-10, 10, -10],
      y: [0, 14, 0, 14, 0],
      angle: [10, -10, 10],
      scaleY: [0.94, 1.05, 0.94, 1.05, 0.94],
    },
    body: { x: [-14, 14, -14], y: [-8, 2, -8, 2, -8], angle: [8, -8, 8] },
    head: { angle: [-12, 12, -12] },
    ...face('laugh'),
    handL: { x: [-16, 34, -16], y: [118, 26, 118], angle: [20, 0, 20] },
    handR: { x: [-34, 16, -34], y: [26, 118, 26], angle: [0, -20, 0] },
    footL: { x: [-4, 0, -4], y: [0, 26, 0], angle: [0, -22, 0] },
    footR: { x: [0, 4, 0], y: [26, 0, 26], angle: [22, 0, 22] },
    mark: { picture: ['musical-notes'], y: [0, 16, 0], x: [10, 22, 10], angle: [-12, 12, -12] },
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
