import type { Point } from '../../stage/geometry';

/** The middle of what points cover, and how wide and high that is. */
export interface Span extends Point {
  width: number;
  height: number;
}

export function spanOf(points: Point[]): Span {
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [low, high] = [Math.min(...ys), Math.max(...ys)];
  return { x: (left + right) / 2, y: (low + high) / 2, width: right - left, height: high - low };
}
