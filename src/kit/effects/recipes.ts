// What each effect is made of, in units of an effect 240 wide.
import { fan, flash, flying, type Part, type Recipe, up, type Way } from './make';

/**
 * `satisfies` checks each entry but keeps its key, which effects.ts needs for its type of names;
 * an annotation as Record<string, Recipe> would widen that to any string. The object is built
 * once, when the module loads, so slash has to remain a hoisted function declaration: as a const
 * below, it would not exist yet when `claws` calls it. A delay shortens each flight as well as
 * spacing the starts: in `smoke`, 0.4 over six ways starts the last puff at 0.4 * 5 / 6 = 0.33,
 * and each lasts 0.6 of 1.3 s, or 0.78 s.
 */
export const recipes = {
  splash: {
    seconds: 0.9,
    parts: [
      flash('ef-ripple', 200, 0.2, 1),
      ...flying({ pictures: ['droplet'], ways: fan(9, 110, 20, 160), fall: 110, width: 40 }),
    ],
  },
  sparks: {
    seconds: 0.6,
    parts: [
      flash('ef-glow', 150, 0.3, 1),
      ...flying({ pictures: ['ef-spark'], ways: fan(11, 115), width: 46, turn: 'out', from: 0.2 }),
    ],
  },
  smoke: {
    seconds: 1.3,
    parts: flying({
      pictures: ['ef-puff'],
      ways: up,
      width: 96,
      delay: 0.4,
      grow: [0.4, 1.25],
      turn: 40,
    }),
  },
  poof: {
    seconds: 0.6,
    parts: flying({
      pictures: ['ef-puff'],
      ways: fan(8, 78),
      width: 84,
      grow: [0.6, 1.1],
      turn: 30,
    }),
  },
  hearts: {
    seconds: 1.6,
    parts: flying({ pictures: ['red-heart', 'pink-heart'], ways: up, width: 46, delay: 0.45 }),
  },
  stars: {
    seconds: 0.9,
    parts: flying({ pictures: ['star'], ways: fan(8, 112), width: 44, turn: 140, from: 0.15 }),
  },
  glitter: {
    seconds: 1.2,
    parts: flying({ pictures: ['sparkles'], ways: fan(7, 92), width: 52, delay: 0.5, from: 0.9 }),
  },
  notes: {
    seconds: 1.5,
    parts: flying({
      pictures: ['musical-note', 'musical-notes'],
      ways: up,
      width: 46,
      delay: 0.45,
      turn: 20,
    }),
  },
  confetti: {
    seconds: 1.6,
    parts: flying({
      pictures: ['ef-paper-red', 'ef-paper-gold', 'ef-paper-blue', 'ef-paper-green'],
      ways: fan(20, 150, 25, 155),
      fall: 190,
      width: 24,
      turn: 420,
    }),
  },
  petals: {
    seconds: 2.2,
    parts: flying({
      pictures: ['ef-petal'],
      ways: fan(9, 110, 10, 170),
      fall: 170,
      width: 34,
      turn: 260,
      delay: 0.3,
    }),
  },
  claws: { seconds: 0.7, parts: [slash(0), slash(1), slash(2)] },
  ring: { seconds: 0.6, parts: [flash('ef-ring', 230, 0.15, 1)] },
  /** On water. */
  ripple: {
    seconds: 1.2,
    parts: [flash('ef-ripple', 120, 0.2, 1), flash('ef-ripple', 230, 0.1, 1)],
  },
  explosion: {
    seconds: 0.8,
    parts: [
      flash('ef-glow', 260, 0.4, 1.1),
      flash('collision', 190, 0.2, 1.15, 12),
      ...flying({ pictures: ['ef-puff'], ways: fan(7, 105), width: 76, turn: 40, from: 0.3 }),
    ],
  },
  lightning: {
    seconds: 0.7,
    parts: [
      flash('ef-glow', 220, 0.6, 1),
      [
        'high-voltage',
        150,
        {
          times: [0, 0.1, 0.2, 0.3, 0.45, 0.7, 1],
          opacity: [0, 1, 0.2, 1, 1, 1, 0],
          scaleX: [0.8, 1.1, 1],
          scaleY: [0.8, 1.1, 1],
        },
      ],
    ],
  },
  fire: {
    seconds: 0.9,
    parts: flying({
      pictures: ['fire'],
      ways: up.map(([x, y]): Way => [x * 0.7, y * 0.5]),
      width: 76,
      delay: 0.4,
      from: 0.3,
    }),
  },
  dust: {
    seconds: 0.7,
    parts: flying({
      pictures: ['ef-puff'],
      ways: [
        [-100, 16],
        [100, 18],
        [-64, 30],
        [66, 32],
        [-84, 6],
        [82, 6],
      ],
      width: 54,
      from: 0.3,
    }),
  },
  light: {
    seconds: 2.4,
    parts: [
      [
        'ef-rays',
        260,
        {
          angle: [0, [60, 'even']],
          opacity: [0.9],
          scaleX: [0.96, 1.05, 0.96],
          scaleY: [0.96, 1.05, 0.96],
        },
      ],
    ],
  },
} satisfies Record<string, Recipe>;

/** One of three scratches, drawn from above to below. */
function slash(i: number): Part {
  // The scratches start at 0, 0.1 and 0.2 of the clip but fade together from 0.75 to 1. The times
  // must keep rising: for i = 2 they are 0.2, 0.42, 0.75 and 1, while i = 6 would put the second
  // at 0.82, past the third.
  const start = i * 0.1;
  // The scratches come to rest at x -58, 0 and 58, each having begun 26 to the side and 70 higher,
  // so all slant alike. Growing from a tenth of its height on the way makes each look drawn rather
  // than dropped.
  return [
    'ef-claw',
    58,
    {
      times: [start, start + 0.22, 0.75, 1],
      x: [(i - 1) * 58 + 26, (i - 1) * 58, (i - 1) * 58, (i - 1) * 58],
      y: [70, [0, 'slower'], 0, 0],
      scaleY: [0.1, 1, 1, 1],
      opacity: [0, 1, 1, 0],
    },
  ];
}
