// Clips as data: what the parts of a figure do over time.
import { mixColours } from './colour';

/** A value of a move. "faster" arrives speeding up (a fall), "slower" braking (a throw). */
export type Value = number | [value: number, arriving: 'faster' | 'slower' | 'even'];

/** x, y and angle are added to the part's resting place; scale and opacity are multiplied. */
export interface Moves {
  /** When each value is reached, from 0 to 1. Without it the values are spread evenly. */
  times?: number[];
  x?: Value[];
  y?: Value[];
  angle?: Value[];
  scaleX?: Value[];
  scaleY?: Value[];
  /** Leans the part over its foot, in degrees. */
  bend?: Value[];
  opacity?: Value[];
  /** The picture the part shows from each time on. */
  picture?: string[];
  /** A tint from each time on, fading from one to the next. */
  colour?: string[];
}

export interface Clip {
  /** The motion it was made from, for contact sheets. */
  name?: string;
  seconds: number;
  loop?: boolean;
  /** The whole figure looks the other way. */
  mirrored?: boolean;
  parts: Record<string, Moves>;
  /** Named moments, from 0 to 1. */
  events?: Record<string, number>;
}

export interface Pose {
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  bend: number;
  opacity: number;
  picture?: string;
  colour?: string;
}

type Track = (time: number) => number;

const spread = (count: number) => Array.from({ length: count }, (_, i) => i / (count - 1 || 1));

/** Speed at a key: still at a turning point, flowing through the keys between. */
function slope(times: number[], values: number[], i: number): number {
  const before = (values[i] - values[i - 1]) / (times[i] - times[i - 1]);
  const after = (values[i + 1] - values[i]) / (times[i + 1] - times[i]);
  return before * after > 0 ? (2 * before * after) / (before + after) : 0;
}

function track(values: Value[], givenTimes: number[] | undefined): Track {
  const times = givenTimes ?? spread(values.length);
  const numbers = values.map((value) => (typeof value === 'number' ? value : value[0]));
  const slopes = numbers.map((_, i) => slope(times, numbers, i));
  const last = numbers.length - 1;
  return (time) => {
    let next = 0;
    while (next <= last && times[next] <= time) next++;
    if (next === 0) return numbers[0];
    if (next > last) return numbers[last];
    const [from, to] = [numbers[next - 1], numbers[next]];
    const span = times[next] - times[next - 1];
    const u = (time - times[next - 1]) / span;
    const arriving = values[next];
    if (typeof arriving === 'number') {
      const [start, end] = [slopes[next - 1] * span, slopes[next] * span];
      return from + (to - from) * u * u * (3 - 2 * u) + u * (1 - u) * (start * (1 - u) - end * u);
    }
    const curve = { faster: u * u, slower: u * (2 - u), even: u }[arriving[1]];
    return from + (to - from) * curve;
  };
}

const resting = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, bend: 0, opacity: 1 };
type Channel = keyof typeof resting;
const channels = Object.keys(resting) as Channel[];

const compiled = new WeakMap<Moves, [Channel, Track][]>();

/** Reading the keys anew for every frame and part would take most of a frame. */
function tracksOf(moves: Moves): [Channel, Track][] {
  let tracks = compiled.get(moves);
  if (!tracks) {
    tracks = channels.flatMap((channel) => {
      const values = moves[channel];
      return values ? [[channel, track(values, moves.times)] as [Channel, Track]] : [];
    });
    compiled.set(moves, tracks);
  }
  return tracks;
}

const stepAt = (steps: string[], times: number[] | undefined, time: number): string | undefined => {
  const starts = times ?? spread(steps.length);
  return steps.filter((_, i) => starts[i] <= time).at(-1);
};

function colourAt(colours: string[], times: number[] | undefined, time: number): string {
  const starts = times ?? spread(colours.length);
  const next = colours.findIndex((_, i) => starts[i] > time);
  if (next < 0) return colours[colours.length - 1];
  if (next === 0 || colours[next] === colours[next - 1]) return colours[next];
  const share = (time - starts[next - 1]) / (starts[next] - starts[next - 1]);
  return mixColours(colours[next - 1], colours[next], share);
}

/** Where a part is at a time (0 to 1) of a clip. A part the clip leaves out stays at rest. */
export function poseOf(clip: Clip, part: string, time: number): Pose {
  const pose: Pose = { ...resting };
  const moves = clip.parts[part];
  if (!moves) return pose;
  for (const [channel, track] of tracksOf(moves)) pose[channel] = track(time);
  if (moves.picture) pose.picture = stepAt(moves.picture, moves.times, time);
  if (moves.colour) pose.colour = colourAt(moves.colour, moves.times, time);
  return pose;
}
