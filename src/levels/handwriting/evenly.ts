/*
 * Resamples a polyline by its length: the distance walked up to each point is summed first, then
 * each new point is interpolated within the piece its distance falls into.
 */
import type { Point } from '../../stage/geometry';

/** As many points as told, the same way apart. */
export function evenly(way: Point[], count: number): Point[] {
  const ways = [0];
  for (let i = 1; i < way.length; i++) {
    ways.push(ways[i - 1] + Math.hypot(way[i].x - way[i - 1].x, way[i].y - way[i - 1].y));
  }
  return Array.from({ length: count }, (_, k) => {
    const at = (ways[ways.length - 1] * k) / (count - 1);
    let i = 1;
    while (i < way.length - 1 && ways[i] < at) i++;
    // Equal neighbours make a piece of length 0; the 1 keeps that from dividing by zero.
    const share = Math.min(1, (at - ways[i - 1]) / (ways[i] - ways[i - 1] || 1));
    const [from, to] = [way[i - 1], way[i]];
    return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
  });
}
