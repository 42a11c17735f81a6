// What comes out of a mouth.
import type { Moves } from '../../stage/clip';
import { aside, face, hands, looped, once, spray, turning } from './make';

/** The mouth opens and shuts out of step with the hands, or it looks like singing. */
export const talk = (seconds = 1.5) =>
  looped('talk', seconds, {
    icon: {
      angle: [0, 4, -2, 5, 0],
      scaleY: [1, 1.05, 0.98, 1.05, 0.99, 1.04, 1],
      y: [0, 4, 0, 5, 0],
    },
    body: { y: [0, -2, 0, -2, 0] },
    head: { angle: [0, 3, -2, 2, 0] },
    ...face(['talk', '', 'talk', 'talk', '', 'talk', '']),
    handL: { x: [-4, -14, -4], y: [10, 34, 10] },
    handR: { x: [4, 20, 10, 22, 4], y: [30, 62, 44, 66, 30], angle: [0, 20, 0] },
  });

/**
 * The two notes take turns: the first shows from 0.01 to 0.45, the second from 0.51 to 0.95, so
 * one is gone before the next comes. note is a const declared further down, which works because it
 * is first used when sing is called; a call while this module is still loading, before that line,
 * would throw. One hand stays still while the other beats time.
 */
export const sing = (seconds = 1.6) =>
  looped('sing', seconds, {
    icon: { angle: [8, 16, 8, 16, 8], scaleY: [1, 1.08, 1, 1.08, 1], picture: ['shut'] },
    body: { angle: [-4, 4, -4] },
    head: { angle: [6, -6, 6], y: [2] },
    ...face(['talk', 'laugh', 'talk', 'laugh', 'talk']),
    handL: { x: [30], y: [56] },
    handR: { x: [10, 26, 10], y: [70, 96, 70] },
    mouth1: note(0, 'musical-note', 40),
    mouth2: note(0.5, 'musical-notes', 56),
  });

/**
 * Hidden until just after start, then it rises by 56, drifts x to the right and grows, and is
 * hidden again 0.44 later. The added 0.01 keeps the second time apart from the first when start is
 * 0. Position and scale repeat their first value, so the note waits at the mouth: with x 40 it
 * goes from 24 to 64. A start above 0.55 would push the last time beyond 1.
 */
const note = (start: number, picture: string, x: number): Moves => ({
  times: [0, start + 0.01, start + 0.45],
  picture: ['none', picture, 'none'],
  x: [24, 24, 24 + x],
  y: [0, 0, 56],
  angle: [0, -14, 14],
  scaleX: [0.5, 0.5, 1.1],
  scaleY: [0.5, 0.5, 1.1],
});

/** With a jerk forward for every bark. People call out. */
export const bark = (seconds = 0.8) =>
  looped('bark', seconds, {
    icon: {
      times: [0, 0.12, 0.25, 0.5, 0.62, 0.75, 1],
      x: [0, -4, 12, 0, -4, 12, 0],
      y: [0, 0, 10, 0, 0, 10, 0],
      angle: [0, -6, 14, 0, -6, 14, 0],
      scaleY: [1, 0.93, 1.06, 1, 0.93, 1.06, 1],
    },
    ...aside,
    body: { angle: [0, -8, 0, -8, 0] },
    head: { angle: [0, 9, 0, 9, 0] },
    face: {
      times: [0, 0.15, 0.45, 0.65, 0.95],
      picture: ['angry', 'talk', 'angry', 'talk', 'angry'],
      x: [8],
    },
    handL: { x: [40, 52, 40, 52, 40], y: [54, 60, 54, 60, 54] },
    handR: { x: [-10], y: [20] },
    mouth1: wavesAt(0.14),
    mouth2: wavesAt(0.64),
  });

/**
 * For bark, the waves show from 0.14 to 0.44 and from 0.64 to 0.94, which nearly matches the
 * 'talk' mouth at 0.15 to 0.45 and 0.65 to 0.95; move both together. A start has to be above 0,
 * since nothing is added to it as in note, and at most 0.7.
 */
function wavesAt(start: number) {
  // The first two values of x and both scales are equal, so the waves don't move or grow while
  // hidden. They then travel 32 to the right and spread from 0.5 to 1.3 before 'none' removes
  // them.
  return {
    times: [0, start, start + 0.3],
    picture: ['none', 'sign-waves', 'none'],
    x: [14, 14, 46],
    scaleX: [0.5, 0.5, 1.3],
    scaleY: [0.5, 0.5, 1.3],
  };
}

/** What people do as dogs bark. */
export const shout = bark;

/** Breathes in, bends back, and out it comes. */
export const sneeze = (seconds = 1.3) =>
  once('sneeze', seconds, {
    icon: {
      times: [0, 0.2, 0.3, 0.45, 0.55, 0.75, 1],
      angle: [0, 8, 6, 18, [-22, 'faster'], -14, 0],
      scaleY: [1, 1.06, 1.02, 1.12, [0.84, 'faster'], 0.96, 1],
      y: [0, 0, 0, 0, 14, 0, 0],
      picture: ['', 'shut', '', 'shut', 'shut', 'shut', ''],
    },
    ...turning,
    body: {
      times: [0, 0.2, 0.3, 0.48, 0.56, 0.75, 1],
      angle: [0, 6, 4, 12, [-26, 'faster'], -16, 0],
    },
    head: {
      times: [0, 0.2, 0.3, 0.48, 0.56, 0.75, 1],
      angle: [0, 8, 5, 16, [-16, 'faster'], -8, 0],
    },
    ...face(['', 'wow', 'dizzy', ''], [0, 0.15, 0.5, 0.9]),
    ...hands({ times: [0, 0.45, 0.56, 0.8, 1], x: [0, 10, -10, 0, 0], y: [0, 50, 20, 10, 0] }),
    ...spray(
      'mouth',
      'droplet',
      [
        [90, 10],
        [110, -14],
        [84, -34],
        [120, 24],
      ],
      { start: 0.5, end: 1, fall: 22, size: 0.45 },
    ),
  });

/** Blows water or anything else out of the mouth. */
export const spit = (seconds = 1, what = 'droplet') =>
  once('spit', seconds, {
    icon: {
      times: [0, 0.25, 0.38, 0.8, 1],
      angle: [0, 16, [-8, 'faster'], -6, 0],
      scaleX: [1, 1.1, 0.94, 0.97, 1],
      scaleY: [1, 1.08, 0.96, 0.98, 1],
    },
    ...turning,
    body: { times: [0, 0.25, 0.38, 0.85, 1], angle: [0, 9, [-12, 'faster'], -9, 0] },
    ...face(['chew', 'wow', ''], [0, 0.32, 0.95], 8),
    ...spray(
      'mouth',
      what,
      [
        [120, 26],
        [140, 14],
        [110, 34],
        [150, 22],
        [128, 8],
        [146, 30],
      ],
      { start: 0.32, end: 1, fall: 50, size: 0.6 },
    ),
  });

/** A "no", or water out of the fur. */
export const shake = (seconds = 1) =>
  once('shake', seconds, {
    icon: {
      x: [0, -9, 9, -9, 9, -5, 0],
      angle: [0, 7, -7, 7, -7, 4, 0],
      picture: ['', 'shut', 'shut', 'shut', 'shut', 'shut', ''],
    },
    // Turning the face says "no" more clearly than tilting the head.
    head: { x: [0, -7, 7, -7, 7, 0], angle: [0, 4, -4, 4, -4, 0] },
    face: { x: [0, -13, 13, -13, 13, 0], picture: ['sad'] },
    handL: { times: [0, 0.2, 0.8, 1], x: [0, 10, 10, 0], y: [0, 12, 12, 0] },
    handR: {
      times: [0, 0.15, 0.32, 0.5, 0.68, 0.85, 1],
      x: [0, 6, 34, 6, 34, 6, 0],
      y: [0, 84, 78, 84, 78, 70, 0],
      angle: [0, 20, -20, 20, -20, 0, 0],
    },
  });

/**
 * Two dips, each with a slight swing past the middle, and back to 0. For people the head sinks and
 * gets a little shorter while the face slides down on it, which looks like bending forward without
 * a tilt. The face is written out because the face helper sets no y. The moving lists have six
 * values each and no times, so a beat added to one has to be added to all.
 */
export const nod = (seconds = 0.9) =>
  once('nod', seconds, {
    icon: { angle: [0, -14, 2, -14, 2, 0], y: [0, -3, 3, -3, 3, 0] },
    head: { y: [0, -11, 3, -11, 3, 0], scaleY: [1, 0.94, 1.02, 0.94, 1.02, 1] },
    face: { y: [0, -9, 4, -9, 4, 0], picture: ['laugh'] },
  });
