// Small things that happen in the air: splashes, hearts, smoke. All play the clip "animation".
import { type Clip, type Moves, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import type { Node } from '../stage/node';
import { Dye, group, Piece, put, rest, type SizedFigure } from './puppet';

type Way = [x: number, y: number];

interface Bits {
  pictures: string[];
  /** Where each goes, in units of an effect 240 wide. */
  ways: Way[];
  /** Where they begin, on the same ways. */
  from?: number;
  fall?: number;
  width: number;
  /** The last begins after this share of the clip. */
  delay?: number;
  /** Degrees each turns on its way; "out" points along the way. */
  turn?: number | 'out';
  grow?: [from: number, to: number];
}

const radians = Math.PI / 180;
/** Ways in a fan: a full circle, or only upwards. */
const fan = (count: number, radius: number, from = 0, to = 360): Way[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (from + ((to - from) * (i + 0.5)) / count) * radians;
    const far = radius * (0.62 + 0.38 * ((i * 0.618) % 1));
    return [Math.cos(angle) * far, Math.sin(angle) * far];
  });

function tracks(bits: Bits): [string, number, Moves][] {
  const {
    pictures,
    ways,
    from = 0.1,
    fall = 0,
    width,
    delay = 0,
    turn = 0,
    grow = [0.4, 1],
  } = bits;
  return ways.map(([x, y], i) => {
    const start = (delay * i) / ways.length;
    const end = start + (1 - delay);
    const at = (share: number) => start + (end - start) * share;
    const angle = turn === 'out' ? Math.atan2(y, x) / radians : 0;
    const spin = turn === 'out' ? 0 : turn * (i % 2 ? -1 : 1);
    const moves: Moves = {
      times: [at(0), at(0.12), at(0.55), at(1)],
      x: [x * from, x * (from + 0.25), [x * 0.85, 'slower'], [x, 'even']],
      y: [y * from, y * (from + 0.25), [y, 'slower'], [y - fall, fall ? 'faster' : 'even']],
      angle: [angle, angle, angle + spin * 0.6, angle + spin],
      scaleX: [grow[0], (grow[0] + grow[1]) / 2, grow[1], grow[1]],
      scaleY: [grow[0], (grow[0] + grow[1]) / 2, grow[1], grow[1]],
      opacity: [0, 1, 1, 0],
    };
    return [pictures[i % pictures.length], width, moves];
  });
}

/** One picture that flashes up and fades. */
const flash = (
  picture: string,
  width: number,
  from = 0.3,
  to = 1,
  angle = 0,
): [string, number, Moves] => [
  picture,
  width,
  {
    times: [0, 0.25, 0.6, 1],
    scaleX: [from, [to, 'slower'], to * 1.04, to * 1.08],
    scaleY: [from, [to, 'slower'], to * 1.04, to * 1.08],
    angle: [0, angle / 2, angle, angle],
    opacity: [0.6, 1, 1, 0],
  },
];

const up: Way[] = [
  [-70, 90],
  [30, 120],
  [-20, 105],
  [76, 84],
  [-46, 126],
  [56, 110],
];

interface Recipe {
  seconds: number;
  parts: [picture: string, width: number, moves: Moves][];
}

const recipes = {
  splash: {
    seconds: 0.9,
    parts: [
      flash('ef-ripple', 200, 0.2, 1),
      ...tracks({ pictures: ['droplet'], ways: fan(9, 110, 20, 160), fall: 110, width: 40 }),
    ],
  },
  sparks: {
    seconds: 0.6,
    parts: [
      flash('ef-glow', 150, 0.3, 1),
      ...tracks({ pictures: ['ef-spark'], ways: fan(11, 115), width: 46, turn: 'out', from: 0.2 }),
    ],
  },
  smoke: {
    seconds: 1.3,
    parts: tracks({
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
    parts: tracks({
      pictures: ['ef-puff'],
      ways: fan(8, 78),
      width: 84,
      grow: [0.6, 1.1],
      turn: 30,
    }),
  },
  hearts: {
    seconds: 1.6,
    parts: tracks({ pictures: ['red-heart', 'pink-heart'], ways: up, width: 46, delay: 0.45 }),
  },
  stars: {
    seconds: 0.9,
    parts: tracks({ pictures: ['star'], ways: fan(8, 112), width: 44, turn: 140, from: 0.15 }),
  },
  glitter: {
    seconds: 1.2,
    parts: tracks({ pictures: ['sparkles'], ways: fan(7, 92), width: 52, delay: 0.5, from: 0.9 }),
  },
  notes: {
    seconds: 1.5,
    parts: tracks({
      pictures: ['musical-note', 'musical-notes'],
      ways: up,
      width: 46,
      delay: 0.45,
      turn: 20,
    }),
  },
  confetti: {
    seconds: 1.6,
    parts: tracks({
      pictures: ['ef-paper-red', 'ef-paper-gold', 'ef-paper-blue', 'ef-paper-green'],
      ways: fan(20, 150, 25, 155),
      fall: 190,
      width: 24,
      turn: 420,
    }),
  },
  petals: {
    seconds: 2.2,
    parts: tracks({
      pictures: ['ef-petal'],
      ways: fan(9, 110, 10, 170),
      fall: 170,
      width: 34,
      turn: 260,
      delay: 0.3,
    }),
  },
  bubbles: {
    seconds: 1.8,
    parts: tracks({
      pictures: ['ef-bubble'],
      ways: [...up, ...fan(4, 90, 50, 130)],
      width: 44,
      delay: 0.4,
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
      ...tracks({ pictures: ['ef-puff'], ways: fan(7, 105), width: 76, turn: 40, from: 0.3 }),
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
    parts: tracks({
      pictures: ['fire'],
      ways: up.map(([x, y]): Way => [x * 0.7, y * 0.5]),
      width: 76,
      delay: 0.4,
      from: 0.3,
    }),
  },
  dust: {
    seconds: 0.7,
    parts: tracks({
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
type EffectName = keyof typeof recipes;
export const effectNames = Object.keys(recipes) as EffectName[];

/** One of three scratches, drawn from above to below. */
function slash(i: number): [string, number, Moves] {
  const start = i * 0.1;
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

class Effect implements Puppet {
  private readonly pieces: Piece[];
  private readonly dye: Dye;

  constructor(node: Node, { parts }: Recipe, size: number, colour?: string) {
    const root = group(node, 'effect');
    root.scale = size / 240;
    this.pieces = parts.map(([picture, width], i) => {
      const piece = new Piece(root, `p${i}`, { width });
      piece.show(picture);
      return piece;
    });
    this.dye = new Dye(root);
    this.dye.show(colour);
    this.pose(rest, 0);
  }

  pose(clip: Clip, time: number): void {
    for (const { node } of this.pieces) {
      const playing = node.name in clip.parts;
      node.active = playing;
      if (playing) put(node, poseOf(clip, node.name, time));
    }
  }
}

/** An effect around its place: effect('hearts'), effect('smoke', '#555555'). */
export function effect(name: EffectName, colour?: string, clip = 'animation'): SizedFigure {
  const recipe: Recipe = recipes[name];
  const parts = Object.fromEntries(recipe.parts.map(([, , moves], i) => [`p${i}`, moves]));
  return {
    clips: { [clip]: { name, seconds: recipe.seconds, parts } },
    size: 240,
    shape: [1, 1],
    stands: false,
    make: (node, size = 240) => new Effect(node, recipe, size, colour),
  };
}
