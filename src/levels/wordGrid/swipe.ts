// A finger that passes over a grid.
import type { Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';
import type { gridCell } from './gridCell';

const half = 35;

/**
 * The cells on a straight way, in its order. Of a move only what comes near the middle of a cell
 * counts, so that a finger can cut a corner; a first touch counts anywhere on the cell. A move takes
 * no cell that it begins on: a finger that came there has it already, or the cell fell under it.
 */
export function crossed(cells: gridCell[], from: Point, to: Point): gridCell[] {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(dx, dy);
  if (length === 0) {
    return cells.filter(
      ({ node }) => Math.abs(node.x - to.x) <= half && Math.abs(node.y - to.y) <= half,
    );
  }
  const met = cells.flatMap((cell) => {
    const [x, y] = [cell.node.x - from.x, cell.node.y - from.y];
    if (Math.hypot(x, y) <= half) return [];
    const along = Math.min(length, Math.max(0, (x * dx + y * dy) / length));
    const away = Math.hypot(x - (dx * along) / length, y - (dy * along) / length);
    return away <= half ? [{ cell, along }] : [];
  });
  return met.sort((a, b) => a.along - b.along).map(({ cell }) => cell);
}

/** Tells the whole way of a finger from one event to the next. */
export class Swipe extends OneFinger {
  onPass: (from: Point, to: Point) => void = () => {};
  private last: Point = { x: 0, y: 0 };

  override begins = ({ location }: TouchEvent): void => {
    this.last = this.node.fromWorld(location);
    this.onPass(this.last, this.last);
  };
  override moves = ({ touch }: TouchEvent): void => {
    for (const point of touch.way) {
      const place = this.node.fromWorld(point);
      this.onPass(this.last, place);
      this.last = place;
    }
  };
}
