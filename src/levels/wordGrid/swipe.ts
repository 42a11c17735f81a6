// Which cells a finger passes.
import type { Point } from '../../stage/geometry';
import type { gridCell } from './gridCell';

const half = 35;

/**
 * The cells on a straight way, in its order. Of a move only what comes near the middle of a cell
 * counts, so that a finger can cut a corner; a first touch counts anywhere on the cell.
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
    const along = Math.min(length, Math.max(0, (x * dx + y * dy) / length));
    const away = Math.hypot(x - (dx * along) / length, y - (dy * along) / length);
    return away <= half ? [{ cell, along }] : [];
  });
  return met.sort((a, b) => a.along - b.along).map(({ cell }) => cell);
}
