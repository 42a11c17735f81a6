// Brush and ink: strokes that swell and thin out, ridges, and washes that run dry into the paper.
import { dice, disc, line, type Paint, shape, times } from './things/shapes';

export type Point = [x: number, y: number];

const round = (value: number): number => Math.round(value * 10) / 10;
const path = (points: Point[]): string =>
  points.map(([x, y], i) => `${i ? 'L' : 'M'}${round(x)} ${round(y)}`).join('');

/** Ink as strong as told, from 0 to 1. */
export const ink = (strength: number, colour = '#23262a'): string =>
  colour +
  Math.round(strength * 255)
    .toString(16)
    .padStart(2, '0');

/** One stroke of the brush through these points, thick where it is pressed. */
export function stroke(points: Point[], width: number, paint: Paint, press = 0.4): string {
  const smooth = curve(points, 8);
  const last = smooth.length - 1;
  const side = (sign: number): Point[] =>
    smooth.map(([x, y], i) => {
      const [before, after] = [smooth[Math.max(0, i - 1)], smooth[Math.min(last, i + 1)]];
      const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
      const far = Math.hypot(dx, dy) || 1;
      const way = i / last;
      const swell = way < press ? way / press : (1 - way) / (1 - press);
      const half = (width / 2) * (0.12 + 0.88 * Math.sin((swell * Math.PI) / 2)) * sign;
      return [x - (dy / far) * half, y + (dx / far) * half];
    });
  return shape(`${path([...side(1), ...side(-1).reverse()])}z`, paint);
}

/** A soft line through all points. */
function curve(points: Point[], steps: number): Point[] {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  return points.slice(1).flatMap((_, i) =>
    Array.from({ length: steps + (i === points.length - 2 ? 1 : 0) }, (_, step): Point => {
      const t = step / steps;
      const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
      return [0, 1].map(
        (k) =>
          0.5 *
          (2 * b[k] +
            (c[k] - a[k]) * t +
            (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
            (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t * t * t),
      ) as Point;
    }),
  );
}

/** The rough line of a range between its peaks and saddles. */
export function crest(points: Point[], rough: number, seed: number): Point[] {
  const chance = dice(seed);
  let all = points;
  for (let round = 0, size = rough; round < 5; round++, size *= 0.52) {
    all = all.flatMap((point, i): Point[] => {
      const next = all[i + 1];
      if (!next) return [point];
      const middle: Point = [
        (point[0] + next[0]) / 2,
        (point[1] + next[1]) / 2 + (chance() - 0.5) * size,
      ];
      return [point, middle];
    });
  }
  return all;
}

interface Range {
  /** How dark it is. */
  tone: number;
  foot: number;
  seed: number;
  colour?: string;
  /** Snow lies on it: only folds and edge are painted. */
  isWhite?: boolean;
}

/** A range that comes out of the mist: washed from above, with folds and moss. */
export function range(top: Point[], { tone, foot, seed, colour, isWhite }: Range): string {
  const chance = dice(seed);
  const outline = `${path(top)}L${top.at(-1)?.[0]} ${foot}L${top[0][0]} ${foot}z`;
  const bare = isWhite ? '#fdfcf9' : '#f7f5ef';
  const wash = isWhite
    ? `${ink(0, colour)} ${ink(tone * 0.1, colour)} ${ink(0, colour)}`
    : `${ink(tone * 0.6, colour)} ${ink(tone * 0.3, colour)} ${ink(0, colour)}`;
  // What lies behind it does not shine through; its foot is lost in the mist.
  const body = shape(outline, `${bare} ${bare} ${bare}f0 ${bare}00`) + shape(outline, wash);
  const folds = times(top.length * 3, () => {
    const i = 1 + Math.floor(chance() * (top.length - 2));
    const [x, y] = top[i];
    const slope = (top[i + 1][1] - top[i - 1][1]) / (top[i + 1][0] - top[i - 1][0] || 1);
    const depth = chance() ** 2 * (foot - y) * 0.62;
    const length = 18 + chance() * 60 * (1 - depth / (foot - y));
    const lean = Math.max(-1, Math.min(1, slope)) * 0.55 + (chance() - 0.5) * 0.3;
    const from: Point = [x + lean * depth, y + 3 + depth];
    const to: Point = [from[0] + lean * length, from[1] + length];
    const bend: Point = [(from[0] + to[0]) / 2 + (chance() - 0.5) * 10, (from[1] + to[1]) / 2];
    const fade = Math.max(0, 1 - (depth + length) / (foot - y)) ** 1.1;
    const strength = tone * (isWhite ? 0.22 : 0.34) * chance() * fade;
    return stroke([from, bend, to], 3 + chance() * 9, ink(strength, colour), 0.25);
  });
  // Nothing ends in a hard line where the mist begins.
  const clear = (y: number) => Math.min(1, Math.max(0, (foot - 12 - y) / 150));
  const edge = times(Math.floor(top.length / 6), (i) =>
    stroke(
      top.slice(i * 6, i * 6 + 8),
      2 + chance() * 5,
      ink(tone * (0.35 + chance() * 0.5) * clear(top[i * 6 + 3][1]), colour),
      0.3 + chance() * 0.4,
    ),
  );
  const moss = isWhite
    ? ''
    : times(Math.floor(top.length / 2), () => {
        const [x, y] = top[Math.floor(chance() * top.length)];
        return disc(
          round(x + (chance() - 0.5) * 16),
          round(y + chance() * 22),
          round(1.5 + chance() * 3.4),
          ink(tone * 0.7 * chance() * clear(y + 20), colour),
        );
      });
  const clip = `<clipPath id="range${seed}"><path d="${outline}"/></clipPath>`;
  return `${body}${clip}<g clip-path="url(#range${seed})">${folds}</g>${edge}${moss}`;
}

/** A pine on a rock, as tall as told. */
export function pine(x: number, foot: number, height: number, tone: number, seed: number): string {
  const chance = dice(seed);
  const bow = (chance() - 0.5) * height * 0.4;
  const trunk = stroke(
    [
      [x, foot],
      [x + bow * 0.7, foot - height * 0.5],
      [x + bow * 0.4, foot - height],
    ],
    height * 0.07,
    ink(tone),
    0.1,
  );
  const layers = times(5, (i) => {
    const y = foot - height * (0.42 + i * 0.14);
    const wide = height * (0.42 - i * 0.06);
    const middle = x + bow * 0.55 + (chance() - 0.5) * wide * 0.7;
    return times(9, () => {
      const [from, far] = [middle + (chance() - 0.5) * wide * 1.5, wide * (0.2 + chance() * 0.3)];
      const top = y + (chance() - 0.5) * height * 0.07;
      return line(
        `M${round(from - far)} ${round(top + far * 0.16)}Q${round(from)} ${round(top - far * 0.4)} ${round(from + far)} ${round(top + far * 0.12)}`,
        ink(tone * (0.35 + chance() * 0.6)),
        round(height * 0.02 + chance() * 2),
      );
    });
  });
  return trunk + layers;
}
