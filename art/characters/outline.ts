// Outlines as polygons, with as few points as the eye allows.
import { simplified } from '../../src/stage/geometry';

type Point = [x: number, y: number];

/** How far, in units of 1024 a character, a corner may lie from the curve. */
const tolerance = 1.1;
const pieces = 8;

const mix = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

/** The point of a curve with any number of pulls. */
const onCurve = (points: Point[], share: number): Point =>
  points.length === 1
    ? points[0]
    : onCurve(
        points.slice(1).map((point, i) => mix(points[i], point, share)),
        share,
      );

function flat(path: string): Point[] {
  const points: Point[] = [];
  for (const [, kind, numbers] of path.matchAll(/([MLQC])([^MLQCZ]*)/g)) {
    const values = numbers
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const pulls = values.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, values[i + 1]]]));
    if (kind === 'M' || kind === 'L') points.push(...pulls);
    else {
      const curve = [points[points.length - 1], ...pulls];
      for (let i = 1; i <= pieces; i++) points.push(onCurve(curve, i / pieces));
    }
  }
  return points;
}

/** Points from the middle of the character, each told from the one before it. */
export function outlineOf(path: string): string {
  const corners = flat(path).map(([x, y]) => ({ x, y }));
  const points = simplified(corners, tolerance).map(({ x, y }) => [
    Math.round(x - 512),
    Math.round(y - 388),
  ]);
  return points
    .slice(0, -1)
    .map(([x, y], i) => (i === 0 ? [x, y] : [x - points[i - 1][0], y - points[i - 1][1]]).join())
    .join(' ');
}
