// Being quiet.
import { face, feet, hands, looped, once, turning, whole } from './make';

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
      picture: ['', '', 'shut'],
    },
    all: { times: [0, 0.7, 1], angle: [0, 90, 90], x: [0, 110, 110], y: [0, 56, 52] },
    ...face(['', 'blink'], [0, 0.7]),
    ...hands({ times: [0, 0.7, 1], x: [0, -14, -34], y: [0, 6, 30] }),
  });

/**
 * Breathing goes from slightly pressed down up to normal size and back: the icon is 0.94 high and
 * 1.03 wide at the ends of its lists and 1 by 1 in the middle, while body and head rise along with
 * it. The mark drifts from y -12 to 18 and grows from 0.5 to 1.2 without coming back, so its
 * opacity has to be 0 at both ends; otherwise the jump to the start would show at every restart.
 * No lying position is set here: unlike lie, this clip has no moves for all, just breath, shut
 * eyes and the mark.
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

/** Both hands on a book, the eyes going along the lines. */
export const read = (seconds = 2.4, what = 'open-book') =>
  looped('read', seconds, {
    icon: { angle: [-7, -5, -7], scaleY: [1, 1.02, 1] },
    head: { y: [-5], angle: [-2, 2, -2] },
    face: { x: [-7, 7, -7, 7, -7], y: [-7], picture: [''] },
    handL: { x: [30], y: [50] },
    handR: { x: [-30], y: [50] },
    held: { picture: [what], x: [-20], y: [6], scaleX: [2.1], scaleY: [2.1] },
    front: { picture: [what], scaleX: [1.3], scaleY: [1.3] },
  });

/**
 * The side view from turning frames the bend: it is reached at 0.12 and held until 0.88, while the
 * body is fully bent from 0.35 to 0.65. At 1.2 seconds that is a bend held from 0.42 to 0.78
 * seconds. The body shifts by -14 as it leans. The icon has three pictures for four times, so the
 * last one, its own, returns at 0.65 and stays. The hands are written for the right one: it goes
 * to x -24 and the left to 24. All lists return to 0, so the figure stands upright afterwards,
 * unlike after sit or lie.
 */
export const bow = (seconds = 1.2) =>
  once('bow', seconds, {
    icon: {
      times: [0, 0.35, 0.65, 1],
      angle: [0, -28, -28, 0],
      scaleY: [1, 0.92, 0.92, 1],
      picture: ['', 'shut', ''],
    },
    ...turning,
    body: { times: [0, 0.35, 0.65, 1], angle: [0, -46, -46, 0], x: [0, -14, -14, 0] },
    head: { times: [0, 0.35, 0.65, 1], angle: [0, -14, -14, 0] },
    ...face(['', 'blink', ''], [0, 0.25, 0.75]),
    ...hands({ times: [0, 0.3, 0.7, 1], x: [0, -24, -24, 0], y: [0, 44, 44, 0] }),
  });

/** For what grows: flowers, trees. */
export const sway = (seconds = 2) =>
  looped('sway', seconds, {
    icon: { angle: [-3, 3, -3], bend: [-7, 7, -7] },
    body: { angle: [-6, 6, -6] },
    head: { angle: [-4, 4, -4] },
  });

/** For things that shake or are about to fall; beings tremble. */
export const wobble = (seconds = 0.6) =>
  looped('wobble', seconds, {
    ...whole({ angle: [-4, 4, -3, 5, -4], x: [-3, 3, -2, 4, -3] }),
    ...face('wow'),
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
