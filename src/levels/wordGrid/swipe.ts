// A finger that passes over a grid.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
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

/** Follows one finger, and tells its whole way from one event to the next. */
export class Swipe extends Component {
  /** A touch whose start is refused is ignored to its end. */
  accepts: () => boolean = () => true;
  onPass: (from: Point, to: Point) => void = () => {};
  onLift: () => void = () => {};
  /** Keeps touches to itself. */
  isCalm = false;
  private finger: number | null = null;
  private last: Point = { x: 0, y: 0 };

  override onEnable(): void {
    this.node.on('touchstart', (event) => this.begin(event), this);
    this.node.on('touchmove', (event) => this.move(event), this);
    this.node.on('touchend', (event) => this.lift(event), this);
    this.node.on('touchcancel', (event) => this.lift(event), this);
  }
  override onDisable(): void {
    this.node.off(undefined, undefined, this);
  }

  private begin(event: TouchEvent): void {
    if (this.isCalm) event.stopPropagation();
    if (this.finger !== null || !this.accepts()) return;
    this.finger = event.id;
    this.last = this.node.fromWorld(event.location);
    this.onPass(this.last, this.last);
  }

  private move({ touches }: TouchEvent): void {
    const own = touches.find(({ id }) => id === this.finger);
    if (!own) return;
    for (const point of own.way) {
      const place = this.node.fromWorld(point);
      this.onPass(this.last, place);
      this.last = place;
    }
  }

  private lift({ id }: TouchEvent): void {
    if (id !== this.finger) return;
    this.finger = null;
    this.onLift();
  }

  /** Forgets the finger that is still down. */
  letGo(): void {
    this.finger = null;
  }
}
