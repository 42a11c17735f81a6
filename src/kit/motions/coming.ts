// How things and beings come and go.
import type { Value } from '../../stage/clip';
import { face, hands, once, spray, whole } from './make';

/**
 * Grows from nothing past its full size, sinks a little below it and ends at exactly 1, so a clip
 * that follows can start from the normal size.
 */
export const appear = (seconds = 0.45) =>
  once('appear', seconds, {
    ...whole({ times: [0, 0.45, 0.7, 1], scaleX: [0, 1.2, 0.92, 1], scaleY: [0, 1.2, 0.94, 1] }),
    ...face('laugh'),
  });

/**
 * Swells briefly before it shrinks, and has no size left from 0.9 on. The sparkles come at 0.5,
 * while it is still shrinking, and need the last tenth to finish fading.
 */
export const vanish = (seconds = 0.4) =>
  once('vanish', seconds, {
    ...whole({ times: [0, 0.3, 0.9], scaleX: [1, 1.15, 0], scaleY: [1, 1.15, 0] }),
    bit1: {
      times: [0, 0.5, 0.75, 1],
      picture: ['none', 'sparkles'],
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

/** Falls out of the picture, with a last look. */
export const plunge = (seconds = 1.2) =>
  once('plunge', seconds, {
    ...whole({
      times: [0, 0.15, 0.35, 1],
      y: [0, [26, 'slower'], 20, [-900, 'faster']],
      angle: [0, -6, 6, 20],
      scaleY: [1, 1.08, 1, 1.16],
    }),
    ...face(['wow', 'cry'], [0, 0.4]),
    ...hands({ times: [0, 0.2, 0.4, 1], x: [0, 30, 24, 30], y: [0, 96, 80, 130] }),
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

/** Out of the ground, or from small to large. */
export const grow = (seconds = 1.2, from = 0.15, to = 1) => {
  // Turns a share of the way into a scale: 0 is `from`, 1 is `to`, and more than 1 overshoots.
  // With the defaults, 1.08 gives 0.15 + 0.85 * 1.08, about 1.07.
  const size = (share: number) => from + (to - from) * share;
  // The height grows in spurts and sinks back after each: by default 0.49 then 0.44, 0.83 then
  // 0.76, and 1.07 before it rests at 1.
  const over: Value[] = [from, size(0.4), size(0.34), size(0.8), size(0.72), size(1.08), to];
  // The width has no setbacks and doesn't overshoot, so it still spreads while the height sinks,
  // which looks like a squash. Both lists need one value for each of the seven times.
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
 * Shrinks in jerks, springing back a little between them. `Math.max` keeps the steps from going
 * below the final size: with `to` at 0.7 the width runs 1, 0.8, 0.88, 0.7, 0.7, 0.7, while the
 * default 0.3 changes none of them. The first value is held to it as well, so a `to` above 1 would
 * start at that size and not move.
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
