// Food, drink, and what figures do to each other.
import { aside, face, feet, hands, once, spray, turning } from './make';

/** Animals take three bites from the ground in front, people eat out of the hand. */
export const eat = (seconds = 1.2, what = 'red-apple') =>
  once('eat', seconds, {
    icon: {
      times: [0, 0.16, 0.28, 0.4, 0.52, 0.64, 0.76, 0.88, 1],
      x: [0, 16, 8, 16, 8, 16, 6, 0, 0],
      angle: [0, -28, -12, -28, -12, -28, -6, 0, 0],
      scaleY: [1, 0.94, 1, 0.94, 1, 0.94, 1, 1.06, 1],
      picture: ['', '', 'shut', '', 'shut', '', 'shut', 'shut', ''],
    },
    head: { angle: [0, -3, 3, -3, 3, 0] },
    ...face(['wow', 'chew', 'wow', 'chew', 'laugh', ''], [0, 0.28, 0.5, 0.6, 0.9, 0.99]),
    handR: {
      times: [0, 0.24, 0.32, 0.46, 0.58, 0.68, 1],
      x: [0, -46, -44, -20, -46, -44, 0],
      y: [0, 78, 76, 52, 78, 76, 0],
    },
    held: {
      times: [0, 0.27, 0.28, 0.6, 0.61, 0.7],
      picture: [what, what, what, what, what, 'none'],
      scaleX: [1, 1, 0.72, 0.72, 0.45, 0.45],
      scaleY: [1, 1, 0.72, 0.72, 0.45, 0.45],
    },
    ...spray(
      'mouth',
      'cookie',
      [
        [26, 14],
        [-18, 18],
        [34, 4],
      ],
      { start: 0.2, end: 0.9, fall: 44, size: 0.22 },
    ),
  });

/**
 * The cup and the hand share one set of times, so they move as a unit: up by 0.28, tipped until
 * 0.78, back at 1. With the default 1.6 seconds that is 0.45 s to raise it, 0.8 s of drinking and
 * 0.35 s to lower it. Change one of those times in handR, held and front together, or the cup
 * leaves the hand. The tilt still grows during the sip, 56 to 72 for held and 40 to 60 for front,
 * as a cup does while it empties. The cup never switches to 'none', unlike the food in eat, so it
 * is still there at the end.
 */
export const drink = (seconds = 1.6, what = 'teacup-without-handle') =>
  once('drink', seconds, {
    icon: {
      times: [0, 0.15, 0.3, 0.4, 0.5, 0.6, 0.7, 0.85, 1],
      angle: [0, -24, -20, -26, -20, -26, -20, 0, 0],
      x: [0, 14, 12, 15, 12, 15, 12, 0, 0],
      scaleX: [1, 0.98, 1.02, 1, 1.05, 1.03, 1.08, 1.1, 1],
      picture: ['', '', 'shut', 'shut', 'shut', 'shut', 'shut', 'shut', ''],
    },
    body: { times: [0, 0.3, 0.75, 1], angle: [0, 7, 8, 0] },
    head: { times: [0, 0.3, 0.75, 1], angle: [0, 12, 14, 0] },
    ...face(['', 'chew', 'laugh', ''], [0, 0.28, 0.82, 0.99]),
    handR: { times: [0, 0.28, 0.78, 1], x: [0, -40, -40, 0], y: [0, 88, 90, 0] },
    held: { times: [0, 0.28, 0.78, 1], angle: [0, 56, 72, 0], picture: [what] },
    front: { times: [0, 0.28, 0.78, 1], angle: [0, 40, 60, 0], picture: [what] },
  });

/** A jug tips and pours; people water something on the right. */
export const pour = (seconds = 1.8, what = 'droplet', from = 'flip:teapot') =>
  once('pour', seconds, {
    icon: {
      times: [0, 0.25, 0.8, 1],
      angle: [0, -48, -52, 0],
      x: [0, 10, 10, 0],
      y: [0, 40, 42, 0],
    },
    ...turning,
    ...face(''),
    handR: { times: [0, 0.25, 0.8, 1], x: [0, 62, 62, 0], y: [0, 80, 80, 0] },
    held: {
      times: [0, 0.25, 0.8, 1],
      angle: [0, -46, -50, 0],
      picture: [from],
      scaleX: [1.7],
      scaleY: [1.7],
    },
    ...spray(
      'bit',
      what,
      [
        [78, 4],
        [84, 2],
        [74, 4],
        [88, 2],
        [80, 3],
        [76, 2],
      ],
      { start: 0.25, end: 0.95, fall: 92, size: 0.5 },
    ),
  });

/** Crouches, wiggles, and leaps upon something on the right. */
export const pounce = (seconds = 1) =>
  once('pounce', seconds, {
    icon: {
      times: [0, 0.2, 0.28, 0.36, 0.44, 0.66, 0.82, 0.88, 1],
      x: [0, -14, -10, -16, -12, [70, 'even'], [120, 'even'], 120, 120],
      y: [0, 0, 0, 0, 0, [84, 'slower'], [0, 'faster'], 0, 0],
      angle: [0, 4, 4, 4, 8, 6, -20, -8, 0],
      scaleY: [1, 0.72, 0.74, 0.72, 0.7, 1, 0.9, 0.8, 1],
      scaleX: [1, 1.12, 1.1, 1.12, 1.12, 1.2, 1.05, 1.12, 1],
    },
    ...aside,
    all: {
      times: [0, 0.4, 0.64, 0.82, 1],
      x: [0, -10, [90, 'even'], [160, 'even'], 160],
      y: [0, 0, [80, 'slower'], [0, 'faster'], 0],
    },
    body: {
      times: [0, 0.3, 0.42, 0.6, 0.85, 1],
      y: [0, -28, -28, 0, -24, 0],
      angle: [0, -12, -12, -30, -24, 0],
    },
    ...face(['sly', 'angry', ''], [0, 0.4, 0.97], 8),
    handL: { times: [0, 0.3, 0.6, 0.85, 1], x: [0, 10, 96, 80, 0], y: [0, 40, 96, 50, 0] },
    handR: { times: [0, 0.3, 0.6, 0.85, 1], x: [0, 4, 66, 52, 0], y: [0, 40, 104, 58, 0] },
    footL: {
      times: [0, 0.42, 0.6, 0.82],
      x: [0, 0, -44, 0],
      y: [0, 0, 20, 0],
      angle: [0, 0, -50, 0],
    },
    footR: {
      times: [0, 0.42, 0.6, 0.82],
      x: [0, 6, -26, 10],
      y: [0, 0, 26, 0],
      angle: [0, 0, -50, 0],
    },
  });

/** Draws back, shoots forward and returns. */
export const lunge = (seconds = 0.7) =>
  once('lunge', seconds, {
    icon: {
      times: [0, 0.35, 0.5, 0.62, 1],
      x: [0, -26, [70, 'faster'], 64, 0],
      angle: [0, 12, -14, -10, 0],
      scaleX: [1, 0.84, 1.2, 0.94, 1],
      scaleY: [1, 1.08, 0.9, 1.04, 1],
    },
    ...turning,
    all: { times: [0, 0.35, 0.5, 0.65, 1], x: [0, -24, [70, 'faster'], 66, 0] },
    body: { times: [0, 0.35, 0.5, 0.65, 1], angle: [0, 12, [-26, 'faster'], -22, 0] },
    ...face('angry', undefined, 8),
    handL: { times: [0, 0.35, 0.5, 0.65, 1], x: [0, 20, 96, 92, 0], y: [0, 50, 70, 70, 0] },
    footL: { times: [0, 0.35, 0.5, 0.65, 1], x: [0, -10, -40, -40, 0], angle: [0, 0, -24, -24, 0] },
    mark: { times: [0, 0.12, 0.9], picture: ['none', 'anger-symbol', 'none'] },
  });

/** Hit by something from the right: stars, and back to its place. */
export const ouch = (seconds = 0.7) =>
  once('ouch', seconds, {
    icon: {
      times: [0, 0.15, 0.3, 0.6, 1],
      x: [0, [-22, 'slower'], -16, -18, 0],
      angle: [0, 18, 12, 14, 0],
      scaleX: [1, 0.82, 1.04, 1, 1],
      picture: ['', 'dizzy', 'dizzy', 'dizzy', ''],
    },
    all: { times: [0, 0.15, 0.6, 1], x: [0, [-28, 'slower'], -22, 0] },
    body: { times: [0, 0.15, 0.6, 1], angle: [0, 16, 12, 0] },
    ...face(['dizzy', 'cry', ''], [0, 0.5, 0.97]),
    ...hands({ times: [0, 0.2, 0.7, 1], x: [0, 30, -20, 0], y: [0, 70, 92, 0] }),
    bit1: {
      times: [0, 0.14, 0.32],
      picture: ['collision', 'collision', 'none'],
      x: [40],
      scaleX: [0.4, 1.3, 1.4],
      scaleY: [0.4, 1.3, 1.4],
    },
    mark: { times: [0, 0.2, 0.95], picture: ['none', 'dizzy', 'none'] },
  });

/** Sways, turns over and stays on its back with stars above. */
export const faint = (seconds = 1.2) =>
  once('faint', seconds, {
    icon: {
      // It turns about its middle, so it drops where it stands.
      times: [0, 0.15, 0.3, 0.45, 0.6, 0.72, 0.8, 0.88],
      x: [0, 0, 0, 10, 82, [0, 'faster'], -4, 0],
      y: [0, 0, 0, 0, 50, [112, 'faster'], 118, 112],
      angle: [0, 9, -9, 12, 90, [180, 'faster'], 174, 180],
      picture: ['', 'dizzy'],
    },
    // The feet slide away, so the body stays over its place.
    all: {
      times: [0, 0.25, 0.6, 0.7, 0.8],
      x: [0, -10, -120, -120, -120],
      y: [0, 8, [58, 'faster'], 66, 58],
      angle: [0, -12, [-90, 'faster'], -84, -90],
    },
    head: { times: [0.5, 0.6, 0.7, 0.9], angle: [0, 14, -6, 0] },
    ...face(['', 'wow', 'dizzy'], [0, 0.1, 0.6]),
    ...hands({ times: [0, 0.25, 0.6, 0.9], x: [0, 40, 30, 6], y: [0, 92, 110, 60] }),
    ...feet({ times: [0.1, 0.4, 0.8], x: [0, 14, 6], y: [0, 12, 0] }),
    mark: {
      times: [0, 0.78, 0.9, 1],
      picture: ['none', 'dizzy'],
      x: [-40],
      y: [14],
      scaleX: [0.3, 0.3, 1.2, 1.2],
      scaleY: [0.3, 0.3, 1.2, 1.2],
    },
  });
