// Getting about, resting, and what hands do.
import { aside, face, feet, hands, looped, once, tumbling, turning } from './make';

/** Breathes, and blinks now and then. */
export const idle = (seconds = 2.4) =>
  looped('idle', seconds, {
    icon: {
      times: [0, 0.5, 0.85, 0.93, 1],
      scaleY: [1, 1.04, 1.01, 1.005, 1],
      picture: ['', '', 'shut', '', ''],
    },
    body: { y: [0, -2, 0], scaleY: [1, 1.015, 1] },
    head: { y: [0, 1.5, 0], angle: [0, 1.5, 0] },
    face: { times: [0, 0.86, 0.93], picture: ['', 'blink', ''] },
    ...hands({ x: [0, 2, 0], y: [0, 2, 0] }),
  });

/**
 * Both feet follow the same path half a cycle apart: the footL lists are the footR lists started
 * two keys later, so edit them as a pair. At the second key footL passes at x 2, lifted 17, while
 * footR stands at 0. The body is lowest, -5, when the feet are furthest apart and highest, 1, as
 * they pass. Each hand swings against its own foot: handR is at -24 when footR is at 25.
 */
export const walk = (seconds = 0.7) =>
  looped('walk', seconds, {
    icon: { x: [-6, 0, 6, 0, -6], y: [0, 9, 0, 9, 0], angle: [5, 0, -5, 0, 5] },
    ...aside,
    body: { y: [-5, 1, -5, 1, -5], angle: [-3] },
    head: { angle: [3, 1, 3, 1, 3] },
    footR: { x: [25, 0, -25, 2, 25], y: [0, 0, 3, 17, 0], angle: [12, 0, -28, -12, 12] },
    footL: { x: [-25, 2, 25, 0, -25], y: [3, 17, 0, 0, 3], angle: [-28, -12, 12, 0, -28] },
    handR: { x: [-24, 0, 26, 0, -24], y: [6, 0, 10, 0, 6] },
    handL: { x: [28, 0, -22, 0, 28], y: [10, 0, 6, 0, 10] },
  });

/**
 * Like walk, footL is footR shifted by two keys, but with a longer stride, 40 to -38, and a higher
 * lift, 36. The rise in all, 14, falls on the keys where the feet cross, twice a cycle, so the
 * default 0.45 seconds gives a step every 0.225 s. The puff in bit1 does not come back to its
 * start as the limbs do: it drifts from -60 to -104 and fades to 0, which hides its jump back when
 * the loop restarts.
 */
export const run = (seconds = 0.45) =>
  looped('run', seconds, {
    icon: {
      x: [-4, 6, -4, 6, -4],
      y: [0, 20, 0, 20, 0],
      angle: [-10, 6, -10, 6, -10],
      scaleX: [1.1, 0.96, 1.1, 0.96, 1.1],
      scaleY: [0.92, 1.05, 0.92, 1.05, 0.92],
    },
    ...aside,
    all: { y: [0, 14, 0, 14, 0] },
    body: { angle: [-13], x: [6] },
    head: { angle: [9] },
    ...face('wow'),
    footR: { x: [40, 4, -38, 0, 40], y: [6, 0, 22, 36, 6], angle: [16, 0, -60, -40, 16] },
    footL: { x: [-38, 0, 40, 4, -38], y: [22, 36, 6, 0, 22], angle: [-60, -40, 16, 0, -60] },
    handR: { x: [-30, 10, 44, 10, -30], y: [34, 30, 52, 30, 34] },
    handL: { x: [50, 14, -26, 14, 50], y: [52, 30, 34, 30, 52] },
    bit1: {
      x: [-60, -104],
      y: [-52, -40],
      scaleX: [0.5, 1.1],
      scaleY: [0.5, 1.1],
      opacity: [1, 0],
      picture: ['ef-puff'],
    },
  });

/** Bent low, on tiptoe, hands up like paws. */
export const sneak = (seconds = 1.6) =>
  looped('sneak', seconds, {
    icon: {
      x: [-5, 5, 5, -5],
      angle: [3, -4, 3],
      scaleY: [0.82, 0.9, 0.82, 0.9, 0.82],
      scaleX: [1.08],
    },
    body: { x: [-6, 6, -6], y: [-17, -9, -17, -9, -17], angle: [-8, -5, -8, -5, -8] },
    head: { angle: [5, 8, 5], y: [-4] },
    ...face('sly', undefined, 7),
    footL: { x: [6, -3, -12, -2, 6], y: [0, 0, 4, 26, 0], angle: [0, 0, -24, -16, 0] },
    footR: { x: [-8, 2, 12, 4, -8], y: [4, 26, 0, 0, 4], angle: [-24, -16, 0, 0, -24] },
    handL: { x: [20, 40, 20], y: [46, 60, 46], angle: [20] },
    handR: { x: [12, -8, 12], y: [60, 46, 60], angle: [20] },
  });

/**
 * The crouch must come before the lift: the body sinks to -15 at 0.2 and all leaves the ground
 * only at 0.25. It peaks at 52, lands at 0.82, and the body gives way again to -13 at 0.9. In 0.6
 * seconds that means take-off at 0.15 s and landing at 0.49 s. The feet bend between 0.3 and 0.8,
 * inside the flight, so they are flat whenever the figure stands. Width and height change in
 * opposite directions, 1.14 against 0.78, which keeps the bulk about even.
 */
export const hop = (seconds = 0.6) =>
  once('hop', seconds, {
    icon: {
      times: [0, 0.2, 0.32, 0.58, 0.84, 0.92, 1],
      y: [0, 0, 4, [56, 'slower'], [0, 'faster'], 0, 0],
      scaleY: [1, 0.78, 1.12, 1, 1.08, 0.82, 1],
      scaleX: [1, 1.14, 0.92, 1, 0.94, 1.12, 1],
    },
    all: { times: [0.25, 0.55, 0.82], y: [0, [52, 'slower'], [0, 'faster']] },
    body: { times: [0, 0.2, 0.35, 0.8, 0.9, 1], y: [0, -15, 2, 0, -13, 0] },
    ...face(['', 'laugh', ''], [0, 0.25, 0.9]),
    ...hands({ times: [0, 0.2, 0.5, 1], x: [0, 6, 30, 0], y: [0, -2, 60, 0] }),
    ...feet({ times: [0.3, 0.55, 0.8], y: [0, 12, 0], angle: [0, -14, 0] }),
  });

/** Up a rope, a wall or a tree; the level moves the figure. */
export const climb = (seconds = 0.9) =>
  looped('climb', seconds, {
    icon: {
      angle: [78, 84, 78, 84, 78],
      x: [22],
      y: [20, 30, 20, 30, 20],
      scaleX: [0.94, 1.1, 0.94, 1.1, 0.94],
    },
    ...aside,
    all: { y: [0, 8, 0, 8, 0] },
    body: { angle: [-4, 2, -4, 2, -4] },
    head: { angle: [14] },
    ...face('chew'),
    handL: { x: [66, 66, 66], y: [128, 74, 128] },
    handR: { x: [34, 34, 34], y: [78, 130, 78] },
    footL: { x: [34], y: [4, 44, 4], angle: [20] },
    footR: { x: [24], y: [44, 4, 44], angle: [20] },
  });

/** From something above: the hands stay, the feet swing. */
export const hang = (seconds = 1.6) =>
  looped('hang', seconds, {
    icon: { angle: [-14, 14, -14], x: [-28, 28, -28], y: [10], scaleY: [1.14], scaleX: [0.94] },
    all: { x: [-34, 34, -34], angle: [-9, 9, -9], y: [14] },
    ...face('wow'),
    handL: { x: [-14], y: [146] },
    handR: { x: [14], y: [146] },
    footL: { x: [-8, 8, -8], y: [-12, -4, -12], angle: [-30] },
    footR: { x: [-8, 8, -8], y: [-4, -12, -4], angle: [30] },
    mark: { picture: ['sweat-droplets'], y: [0, 8, 0] },
  });

/** Sits down and stays seated. */
export const sit = (seconds = 0.6) =>
  once('sit', seconds, {
    icon: {
      times: [0, 0.5, 0.75, 1],
      scaleY: [1, 0.74, 0.92, 0.88],
      scaleX: [1, 1.12, 1, 1.02],
      angle: [0, 30, 22, 24],
    },
    turn: { times: [0, 0.4], x: [0, 1] },
    body: { times: [0, 0.6, 0.8, 1], y: [0, [-42, 'faster'], -36, -38], x: [0, -16, -16, -16] },
    ...face(['', 'laugh', ''], [0, 0.6, 1]),
    footL: { times: [0, 0.4, 0.7], x: [0, 10, 42], y: [0, 0, 2] },
    footR: { times: [0, 0.4, 0.7], x: [0, 20, 46], y: [0, 0, 2] },
    handL: { times: [0, 0.6, 1], x: [0, 40, 38], y: [0, 10, 6] },
    handR: { times: [0, 0.6, 1], x: [0, 14, 12], y: [0, 10, 6] },
  });

/** Lies down on the back and stays there. */
export const lie = (seconds = 0.9) =>
  once('lie', seconds, {
    icon: {
      times: [0, 0.4, 0.65, 1],
      scaleY: [1, 0.62, 0.7, 0.66],
      scaleX: [1, 1.22, 1.14, 1.18],
      picture: ['', '', 'shut', 'shut'],
    },
    all: { times: [0, 0.7, 1], angle: [0, 90, 90], x: [0, 110, 110], y: [0, 56, 52] },
    ...face(['', 'blink'], [0, 0.7]),
    ...hands({ times: [0, 0.7, 1], x: [0, -14, -34], y: [0, 6, 30] }),
  });

/** A jump with a somersault; an egg over the stove. */
export const turnOver = (seconds = 0.8) =>
  once('turnOver', seconds, {
    ...tumbling(-1, 0, 60),
    ...face(['wow', 'laugh', ''], [0, 0.7, 1]),
    ...feet({ times: [0, 0.3, 0.7, 1], y: [0, 34, 34, 0] }),
    ...hands({ times: [0, 0.3, 0.7, 1], x: [0, -20, -20, 0], y: [0, 40, 40, 0] }),
  });

/** Ends looking the other way. Mirror the figure itself before its next clip. */
export const turnAway = (seconds = 0.35) =>
  once('turnAway', seconds, {
    icon: { y: [0, 10, 0], scaleX: [1, 0, -1], scaleY: [1, 1.06, 1] },
    all: { y: [0, 10, 0], scaleX: [1, 0, -1] },
    turn: { times: [0, 0.3, 1], x: [0, 1, 1] },
  });

/**
 * The figure is asleep from the first key: eyes shut, head at -12, and no falling asleep or lying
 * down, since all is not set. One breath fills the cycle, with height and width moving against
 * each other, 0.94 with 1.03. The sign in mark only rises, from -12 to 18, and grows from 0.5 to
 * 1.2. Its opacity is 0 at both ends, so the jump back to the start is not seen.
 */
export const sleep = (seconds = 3) =>
  looped('sleep', seconds, {
    icon: { scaleY: [0.94, 1, 0.94], scaleX: [1.03, 1, 1.03], picture: ['shut'] },
    body: { y: [-3, 0, -3] },
    head: { angle: [-12, -8, -12], y: [-5, -3, -5] },
    ...face('blink'),
    mark: {
      picture: ['zzz'],
      x: [-6, 6],
      y: [-12, 18],
      scaleX: [0.5, 1.2],
      scaleY: [0.5, 1.2],
      opacity: [0, 1, 1, 0],
    },
  });

/**
 * Down by 0.35, held until 0.65, up by 1: at 1.2 seconds the hold lasts from 0.42 s to 0.78 s. The
 * body shifts to x -14 while it bends by -46, and the head adds -14 of its own. The hands arrive a
 * little earlier, at 0.3, and leave later, at 0.7, and the eyes stay closed from 0.25 to 0.75, so
 * both frame the hold. Everything returns to its resting value, so another clip can follow.
 */
export const bow = (seconds = 1.2) =>
  once('bow', seconds, {
    icon: {
      times: [0, 0.35, 0.65, 1],
      angle: [0, -28, -28, 0],
      scaleY: [1, 0.92, 0.92, 1],
      picture: ['', 'shut', '', ''],
    },
    ...turning,
    body: { times: [0, 0.35, 0.65, 1], angle: [0, -46, -46, 0], x: [0, -14, -14, 0] },
    head: { times: [0, 0.35, 0.65, 1], angle: [0, -14, -14, 0] },
    ...face(['', 'blink', ''], [0, 0.25, 0.75]),
    ...hands({ times: [0, 0.3, 0.7, 1], x: [0, -24, -24, 0], y: [0, 44, 44, 0] }),
  });

/**
 * Sideways lists have three keys and the bouncing ones five, which gives two bounces to each full
 * sway. The limbs trade places at the middle key: handL goes from 118 down to 26 while handR goes
 * from 26 up to 118, and footL lifts to 26 just as footR comes down to 0. One foot is thus on the
 * ground at each key. Change a left list and its right partner together, or both feet may leave
 * the floor at once.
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

/**
 * Two swings of the hand fit in one cycle, so the default gives one every half second. The hand
 * travels on an arc: at x 8 it is up at 132, at x 46 it is down at 112, and its angle turns from
 * 20 to -30 with it. The head nods over once in the same time, which keeps it from looking tied to
 * the hand. The other hand and the feet have no tracks here.
 */
export const wave = (seconds = 1) =>
  looped('wave', seconds, {
    icon: { angle: [0, 12, 0, 12, 0], y: [0, 5, 0, 5, 0] },
    body: { angle: [2, 3, 2, 3, 2] },
    head: { angle: [-2, 3, -2] },
    ...face('laugh'),
    handR: { x: [8, 46, 8, 46, 8], y: [132, 112, 132, 112, 132], angle: [20, -30, 20, -30, 20] },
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
 * The time 0.5 is the moment of impact, and several parts depend on it: footR reaches 72, the body
 * swings to 18 and the collision picture appears. Move it in one and the star comes before or
 * after the foot. The wind-up to 0.3 goes the other way, with the foot at -40. The hands swing
 * against the leg, handL from 40 to -36. The star is held at 0.3 until it shows, then grows to 1.1
 * by 0.58.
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
      picture: ['none', what, what, what],
      x: [40, 40, 150, [270, 'even']],
      y: [40, 40, [74, 'slower'], [-20, 'faster']],
      angle: [0, 0, -180, -360],
    },
  });
