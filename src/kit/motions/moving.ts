// Getting about.
import { aside, face, feet, hands, looped, once, tumbling } from './make';

/** Breathes, and blinks now and then. */
export const idle = (seconds = 2.4) =>
  looped('idle', seconds, {
    icon: {
      times: [0, 0.5, 0.85, 0.93, 1],
      scaleY: [1, 1.04, 1.01, 1.005, 1],
      picture: ['', '', 'shut', ''],
    },
    body: { y: [0, -2, 0], scaleY: [1, 1.015, 1] },
    head: { y: [0, 1.5, 0], angle: [0, 1.5, 0] },
    face: { times: [0, 0.86, 0.93], picture: ['', 'blink', ''] },
    ...hands({ x: [0, 2, 0], y: [0, 2, 0] }),
  });

/**
 * The left foot plays the right foot's lists two entries later, half a cycle: footR x 25, 0, -25,
 * 2, 25 becomes -25, 2, 25, 0, -25, and y and angle are shifted the same way, so a change to one
 * foot has to be carried over to the other. A foot slides back near the ground and lifts to 17
 * while it comes forward. Each hand swings against the foot of its own side. The body is lowest
 * when the feet are furthest apart. First and last values are equal, or the loop would jerk.
 * Nothing moves the figure onward, and carry builds on these parts.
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
 * As in walk, footL is footR shifted by two entries, and the hands swing against the feet. Here
 * the whole figure also rises by 14 twice per loop, each time one foot passes below the body and
 * the other is lifted to 36. The body leans by -13 and the head turns back by 9. The puff is the
 * one part whose lists don't close: it drifts from x -60 to -104 and grows, and its jump back at
 * the restart goes unseen because its opacity has reached 0 by then.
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
 * The crouch has to come before the flight and the squash after it. For people, body dips to -15
 * at 0.2, all leaves the ground at 0.25, peaks at 52 and lands at 0.82, and body gives way to -13
 * at 0.9. The feet move from 0.3 to 0.8, inside the flight. The icon keeps nearly the same times
 * in one part, its height and width changing in opposite directions. Rising is 'slower' and
 * falling 'faster', as in a real jump. Shifting one part's times alone would bend the knees in
 * mid-air. Everything ends at rest, where it began.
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
    letter: { y: [0, 12, 0, 12, 0], angle: [-6, 6, -6] },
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

/**
 * From something above: the hands stay, the feet swing. Those without hands bring a rope; 'none'
 * where the level has one.
 */
export const hang = (seconds = 1.6, from = 'hanging-rope') =>
  looped('hang', seconds, {
    icon: { angle: [66, 94, 66], x: [-9, 52, -9], y: [60, 62, 60] },
    letter: { angle: [-8, 8, -8], x: [-17, 17, -17] },
    front: {
      picture: [from],
      angle: [-9, 9, -9],
      x: [-42, -20, -42],
      y: [98],
      scaleX: [0.55],
      scaleY: [0.55],
    },
    all: { x: [-34, 34, -34], angle: [-9, 9, -9], y: [14] },
    ...face('wow'),
    handL: { x: [-14], y: [146] },
    handR: { x: [14], y: [146] },
    footL: { x: [-8, 8, -8], y: [-12, -4, -12], angle: [-30] },
    footR: { x: [-8, 8, -8], y: [-4, -12, -4], angle: [30] },
    mark: { picture: ['sweat-droplets'], y: [0, 8, 0], x: [-104], scaleX: [-1] },
  });

/** Lies in the water and pulls along; the level moves the figure. */
export const swim = (seconds = 1.2) =>
  looped('swim', seconds, {
    icon: { angle: [-6, 6, -6], y: [0, 10, 0], x: [-6, 8, -6], scaleX: [1, 1.1, 1] },
    ...aside,
    all: { angle: [-72, -68, -72], x: [-110], y: [40, 48, 40] },
    head: { angle: [48, 42, 48] },
    ...face('chew'),
    handL: { x: [0, 50, 20, -30, 0], y: [150, 90, 10, 40, 150] },
    handR: { x: [20, -30, 0, 50, 20], y: [10, 40, 150, 90, 10] },
    footL: { x: [-14, 14, -14, 14, -14], angle: [-50] },
    footR: { x: [14, -14, 14, -14, 14], angle: [-50] },
    bit1: { picture: ['ef-ripple'], y: [-38], scaleX: [3, 3.6, 3], scaleY: [1.6] },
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

/** Walks with something large above the head. */
export const carry = (seconds = 0.8, what = 'package') => {
  // Only the parts of the walk are taken; its name and loop flag are dropped and looped sets them
  // anew, with the same seconds so that the steps keep their pace. The turn object inside comes
  // from aside and is shared by other clips, so parts are replaced below, not altered in place.
  const { parts } = walk(seconds);
  // Later keys win, so parts has to be spread first: handL and handR then replace the swinging
  // arms of walk entirely, with nothing merged. The hands are written out one by one because both
  // are at a positive x; the hands helper would mirror one of them to the other side. Load and
  // hands rise on the second and fourth of five values, as the body of walk does, so the load
  // stays in step with the figure.
  return looped('carry', seconds, {
    ...parts,
    mark: {
      picture: [what],
      x: [-44],
      y: [18, 24, 18, 24, 18],
      angle: [-3, 3, -3],
      scaleX: [2],
      scaleY: [2],
    },
    ...face('chew'),
    handL: { x: [44], y: [138, 143, 138, 143, 138] },
    handR: { x: [16], y: [138, 143, 138, 143, 138] },
  });
};

/** Ends looking the other way. Mirror the figure itself before its next clip. */
export const turnAway = (seconds = 0.35) =>
  once('turnAway', seconds, {
    icon: { y: [0, 10, 0], scaleX: [1, 0, -1], scaleY: [1, 1.06, 1] },
    all: { y: [0, 10, 0], scaleX: [1, 0, -1] },
    turn: { times: [0, 0.3, 1], x: [0, 1, 1] },
  });

/** A jump with a somersault; an egg over the stove. */
export const turnOver = (seconds = 0.8) =>
  once('turnOver', seconds, {
    ...tumbling(-1, 0, 60),
    ...face(['wow', 'laugh', ''], [0, 0.7, 1]),
    ...feet({ times: [0, 0.3, 0.7, 1], y: [0, 34, 34, 0] }),
    ...hands({ times: [0, 0.3, 0.7, 1], x: [0, -20, -20, 0], y: [0, 40, 40, 0] }),
  });

/** Rolls away along the ground to the right. */
export const roll = (seconds = 1.2) =>
  once('roll', seconds, { ...tumbling(-1, 380), ...face('dizzy') });
