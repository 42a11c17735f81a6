import { distance, type Point } from '../../stage/geometry';
import { evenly } from './evenly';
import { shouShi_database } from './shouShi_database';
import { spanOf } from './span';

/** Shares of the stroke: what is averaged, and the least way from one point to the next. */
const window = 0.05;
const leastWay = 0.05;
/** Strokes are told apart best with so many points. */
const enough = 24;

const mean = (points: Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

/** What a shaky hand meant: the same way without its trembling, at an even pace. */
export function steady(points: Point[]): Point[] {
  if (shouShi_database.isClick(points)) return [points[0]];
  const reach = Math.floor(points.length * window);
  const calm = points.map((_, i) => {
    const side = Math.min(reach, i, points.length - 1 - i);
    return mean(points.slice(i - side, i + side + 1));
  });
  const { width, height } = spanOf(calm);
  const size = Math.hypot(width, height);
  const way = [calm[0]];
  for (const point of calm) {
    if (distance(way[way.length - 1], point) >= size * leastWay) way.push(point);
  }
  return evenly([...way, calm[calm.length - 1]], enough);
}
