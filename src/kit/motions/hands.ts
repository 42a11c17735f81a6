// What hands and feet do.
import { aside, face, hands, looped, once, turning } from './make';

/**
 * The wave is drawn twice over, by the hand picture in front and by handR, and both turn on the
 * same five keys: 24 goes with 20, and -24 with -30. Give one of them another number of swings and
 * the two fall out of step. By default there are two swings a second. Lists with one entry, such
 * as x 6, y 34 and the size 1.2, keep their value for the whole clip, so the picture only turns
 * and does not travel. The icon leans between 16 and 22 and never stands straight while it waves.
 */
export const wave = (seconds = 1) =>
  looped('wave', seconds, {
    icon: { angle: [16, 22, 16, 22, 16] },
    front: {
      picture: ['waving-hand'],
      x: [6],
      y: [34],
      angle: [24, -24, 24, -24, 24],
      scaleX: [1.2],
      scaleY: [1.2],
    },
    body: { angle: [2, 3, 2, 3, 2] },
    head: { angle: [-2, 3, -2] },
    ...face('laugh'),
    handR: { x: [8, 46, 8, 46, 8], y: [132, 112, 132, 112, 132], angle: [20, -30, 20, -30, 20] },
  });

/** Shows where to look or go. */
export const point = (seconds = 1) =>
  looped('point', seconds, {
    icon: { x: [-6, 2, -6, 2, -6], angle: [4, -2, 4, -2, 4] },
    front: {
      picture: ['backhand-index-pointing-right'],
      x: [8, 22, 8, 22, 8],
      y: [10],
      scaleX: [1.2],
      scaleY: [1.2],
    },
    body: { angle: [-3, -6, -3, -6, -3] },
    ...face('wow', undefined, 8),
    handR: { x: [48, 58, 48, 58, 48], y: [72, 76, 72, 76, 72] },
    handL: { x: [16], y: [16] },
  });

/**
 * The hands start apart at 4, meet at -47 on the middle key and part again, while dropping from 78
 * to 66. The sparkle is timed to that meeting: it is hidden until 0.45, shows until 0.75, and with
 * the default half second this means from 0.225 s to 0.375 s. The first 'none' is needed, or it
 * would shine before the hands touch. Its size waits at 0.6 while it is hidden, so it always
 * appears small and then grows to 1. Shifting the clap means shifting these times too.
 */
export const clap = (seconds = 0.5) =>
  looped('clap', seconds, {
    icon: { y: [0, 8, 0], scaleX: [1, 0.94, 1], scaleY: [1, 1.05, 1] },
    body: { y: [-2, 1, -2] },
    ...face('laugh'),
    ...hands({ x: [4, -47, 4], y: [78, 66, 78] }),
    bit1: {
      times: [0, 0.45, 0.75],
      picture: ['none', 'sparkles', 'none'],
      y: [20],
      scaleX: [0.6, 0.6, 1],
      scaleY: [0.6, 0.6, 1],
    },
  });

/** Against something on the right. */
export const push = (seconds = 1) =>
  looped('push', seconds, {
    icon: { x: [2, 12, 2], angle: [-10, -16, -10], scaleX: [1, 0.92, 1], picture: ['shut'] },
    ...aside,
    body: { x: [2, 10, 2], y: [-12, -9, -12], angle: [-20, -24, -20] },
    head: { angle: [12, 8, 12] },
    ...face('angry'),
    footL: { x: [-44, -36, -44], angle: [-24, -12, -24] },
    footR: { x: [10, 18, 10], y: [0, 4, 0] },
    handL: { x: [84, 90, 84], y: [62] },
    handR: { x: [58, 64, 58], y: [70] },
    mark: { picture: ['sweat-droplets'], y: [10, 20, 10], x: [-74], scaleX: [-1] },
  });

/** Something on the right towards itself, as a rope or a drawer. */
export const pull = (seconds = 1) =>
  looped('pull', seconds, {
    icon: { x: [0, -14, 0], angle: [6, 18, 6], scaleX: [1.06, 0.94, 1.06], picture: ['shut'] },
    ...aside,
    body: { x: [-6, -18, -6], y: [-10, -16, -10], angle: [12, 22, 12] },
    head: { angle: [-6, -12, -6] },
    ...face('angry'),
    footL: { x: [-14, -10, -14] },
    footR: { x: [30], angle: [14] },
    handL: { x: [82, 60, 82], y: [52, 50, 52] },
    handR: { x: [56, 34, 56], y: [56, 54, 56] },
    mark: { picture: ['sweat-droplets'], y: [10, 20, 10], x: [-74], scaleX: [-1] },
  });

/**
 * After the hit the leg does not fly straight back. It eases from 72 to 68 and from 66 to 60 until
 * 0.7, and the body from 18 to 16, which makes the blow readable before the return. The collision
 * goes out at 0.72, just as the foot starts home, so it is not left hanging in the air. By default
 * the wind-up ends at 0.21 s, the hit falls at 0.35 s and the return begins at 0.49 s; twice the
 * length doubles each of them. Only footR kicks, and footL has no track of its own here.
 */
export const kick = (seconds = 0.7) =>
  once('kick', seconds, {
    icon: {
      times: [0, 0.3, 0.5, 0.65, 1],
      x: [0, -12, [24, 'faster'], 22, 0],
      angle: [0, -16, [26, 'faster'], 22, 0],
      y: [0, 0, 12, 10, 0],
    },
    ...turning,
    body: { times: [0, 0.3, 0.5, 0.7, 1], angle: [0, -10, [18, 'faster'], 16, 0] },
    ...face('angry'),
    footR: {
      times: [0, 0.3, 0.5, 0.7, 1],
      x: [0, -40, [72, 'faster'], 68, 0],
      y: [0, 22, [66, 'faster'], 60, 0],
      angle: [0, -50, [40, 'faster'], 36, 0],
    },
    handL: { times: [0, 0.3, 0.5, 1], x: [0, 40, -36, 0], y: [0, 30, 40, 0] },
    handR: { times: [0, 0.3, 0.5, 1], x: [0, 20, -40, 0], y: [0, 20, 40, 0] },
    bit1: {
      times: [0, 0.5, 0.58, 0.72],
      picture: ['none', 'collision', 'collision', 'none'],
      x: [66],
      y: [-14],
      scaleX: [0.3, 0.3, 1.1, 1.1],
      scaleY: [0.3, 0.3, 1.1, 1.1],
    },
  });

/** Throws what it holds far to the right. */
export const throwIt = (seconds = 0.9, what = 'red-apple') =>
  once('throwIt', seconds, {
    icon: {
      times: [0, 0.35, 0.55, 0.7, 1],
      angle: [0, 22, [-24, 'faster'], -18, 0],
      x: [0, -8, [12, 'faster'], 10, 0],
    },
    ...turning,
    body: { times: [0, 0.35, 0.55, 0.75, 1], angle: [0, 14, [-18, 'faster'], -14, 0] },
    ...face(['sly', 'laugh'], [0, 0.6]),
    handR: {
      times: [0, 0.35, 0.55, 0.75, 1],
      x: [0, -62, [66, 'faster'], 40, 0],
      y: [0, 120, [104, 'faster'], 30, 0],
    },
    footL: { times: [0, 0.35, 0.6, 1], x: [0, -20, -30, 0] },
    footR: { times: [0, 0.35, 0.6, 1], x: [0, 6, 26, 0], y: [0, 18, 0, 0] },
    held: { times: [0, 0.54], picture: [what, 'none'] },
    bit1: {
      times: [0, 0.54, 0.76, 1],
      picture: ['none', what],
      x: [40, 40, 150, [270, 'even']],
      y: [40, 40, [74, 'slower'], [-20, 'faster']],
      angle: [0, 0, -180, -360],
    },
  });

/** Swings a tool or a weapon down upon something on the right; most are larger than they are held otherwise. */
export const strike = (seconds = 0.8, what = 'hammer', size = 1.5) =>
  once('strike', seconds, {
    icon: {
      times: [0, 0.35, 0.5, 0.6, 1],
      angle: [0, 30, [-34, 'faster'], -28, 0],
      x: [0, -10, [22, 'faster'], 20, 0],
      y: [0, 14, [0, 'faster'], 0, 0],
    },
    ...turning,
    body: { times: [0, 0.35, 0.5, 0.65, 1], angle: [0, 12, [-24, 'faster'], -20, 0] },
    ...face(['angry', ''], [0, 0.98], 6),
    handL: { times: [0, 0.35, 0.5, 0.65, 1], x: [0, 20, 60, 58, 0], y: [0, 70, 40, 40, 0] },
    handR: {
      times: [0, 0.35, 0.5, 0.65, 1],
      x: [0, -26, [58, 'faster'], 54, 0],
      y: [0, 138, [56, 'faster'], 54, 0],
    },
    footL: { times: [0, 0.35, 0.5, 0.7, 1], x: [0, -14, -30, -28, 0] },
    footR: { times: [0, 0.35, 0.5, 0.7, 1], x: [0, 8, 24, 22, 0] },
    held: {
      times: [0, 0.35, 0.5, 0.65, 1],
      picture: [what],
      angle: [0, 40, [-60, 'faster'], -52, 0],
      scaleX: [size],
      scaleY: [size],
    },
    bit1: {
      times: [0, 0.5, 0.7],
      picture: ['none', 'collision', 'none'],
      x: [86],
      y: [-20],
      scaleX: [0.5, 0.5, 1.3],
      scaleY: [0.5, 0.5, 1.3],
    },
  });
