// Which part of a character a finger means. Places are in the units of the character's node.
import { between, clamp, distance, type Point } from '../../stage/geometry';

/** Where a part runs, from point to point. */
export type Way = Point[];

export const readWay = (text: string, zoom: number): Way =>
  text.split(' ').map((pair) => {
    const [x, y] = pair.split(',').map(Number);
    return { x: x * zoom, y: y * zoom };
  });

/** The nearest stretch of a way: how far it is, and where it leads there. */
function nearest(way: Way, point: Point): { far: number; along: Point } {
  let found = { far: Number.POSITIVE_INFINITY, along: { x: 1, y: 0 } };
  for (const [i, end] of way.slice(1).entries()) {
    const start = way[i];
    const [dx, dy] = [end.x - start.x, end.y - start.y];
    const length = Math.hypot(dx, dy);
    if (length === 0) continue;
    const share = ((point.x - start.x) * dx + (point.y - start.y) * dy) / length ** 2;
    const far = distance(point, between(start, end, clamp(share, 0, 1)));
    if (far < found.far) found = { far, along: { x: dx / length, y: dy / length } };
  }
  return found;
}

export const middleOf = (way: Way): Point => {
  const steps = way.slice(1).map((end, i) => distance(end, way[i]));
  let left = steps.reduce((sum, step) => sum + step, 0) / 2;
  for (const [i, step] of steps.entries()) {
    if (left < step) return between(way[i], way[i + 1], left / step);
    left -= step;
  }
  return way[0];
};

/** As far as a thumb may miss. */
const reach = 56;
export const reaches = (way: Way, point: Point): boolean => nearest(way, point).far < reach;

/** The part under a finger that comes down, by its place in the list. Where parts cross, the one whose
 * middle is nearer. */
export function touched(ways: Way[], point: Point): number | undefined {
  const near = ways
    .map((way, i) => ({
      i,
      far: nearest(way, point).far,
      worth: nearest(way, point).far + distance(middleOf(way), point) * 0.25,
    }))
    .filter(({ far }) => far < reach)
    .sort((a, b) => a.worth - b.worth);
  return near[0]?.i;
}

/** The part that a finger goes along. One that it only crosses is not meant. */
export function followed(ways: Way[], from: Point, to: Point): number | undefined {
  const length = distance(from, to);
  if (length === 0) return undefined;
  const [x, y] = [(to.x - from.x) / length, (to.y - from.y) / length];
  const middle = between(from, to, 0.5);
  const near = ways
    .map((way, i) => ({ i, ...nearest(way, middle) }))
    .filter(({ far, along }) => far < 40 && Math.abs(along.x * x + along.y * y) > 0.75)
    .sort((a, b) => a.far - b.far);
  return near[0]?.i;
}

/** A finger that goes back the way it came stays this near to it. */
const sameWay = 24;

/** How many points a finger had passed when it set out on a way that it then came back. */
export function turnedAt(points: Point[]): number {
  const end = points.length - 1;
  for (let turn = 1; turn < end; turn++) {
    let back = turn;
    let isSame = true;
    for (let i = turn + 1; i <= end && isSame; i++) {
      while (
        back > 0 &&
        distance(points[back - 1], points[i]) <= distance(points[back], points[i])
      ) {
        back--;
      }
      isSame = distance(points[back], points[i]) < sameWay;
    }
    if (isSame && turn - back > 1) return back;
  }
  return points.length;
}
