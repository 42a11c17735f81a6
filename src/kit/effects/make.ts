// Words to write effects with.
import type { Moves } from '../../stage/clip';

export type Part = [picture: string, width: number, moves: Moves];

export interface Recipe {
  seconds: number;
  parts: Part[];
}

export type Way = [x: number, y: number];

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
export const fan = (count: number, radius: number, from = 0, to = 360): Way[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (from + ((to - from) * (i + 0.5)) / count) * radians;
    const far = radius * (0.62 + 0.38 * ((i * 0.618) % 1));
    return [Math.cos(angle) * far, Math.sin(angle) * far];
  });

/** Small pictures that fly apart, each on its way. */
export function flying(bits: Bits): Part[] {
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
export const flash = (picture: string, width: number, from = 0.3, to = 1, angle = 0): Part => [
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

/** Ways of what rises. */
export const up: Way[] = [
  [-70, 90],
  [30, 120],
  [-20, 105],
  [76, 84],
  [-46, 126],
  [56, 110],
];
