// A finger that passes over a grid.
import { distance, type Point, stepsOf } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';
import type { gridCell } from './gridCell';

const half = 35;
/** A quick finger is looked at in steps of this length. */
const stride = 4;

const isNear = ({ node, place }: gridCell, point: Point, reach = half): boolean =>
  node.isValid && distance(place, point) <= reach;

/** The cell that a finger comes down on, anywhere on it. */
export const under = (cells: gridCell[], { x, y }: Point): gridCell | undefined =>
  cells.find(({ place }) => Math.abs(place.x - x) <= half && Math.abs(place.y - y) <= half);

/**
 * The cell that a finger comes onto with a step. Only what comes near its middle counts, so that a
 * finger can cut a corner. One that fell under a finger is not meant.
 */
export const entered = (cells: gridCell[], from: Point, to: Point): gridCell | undefined =>
  cells.find((cell) => isNear(cell, to) && !isNear(cell, from));

/** Whoever goes back has to mean it: on the way around a corner a finger comes close to where it was. */
export const isBackOn = (cell: gridCell | undefined, point: Point): boolean =>
  cell !== undefined && isNear(cell, point, 28);

/** Tells the whole way of a finger in small steps; the first one has no length. */
export class Swipe extends OneFinger {
  onPass: (from: Point, to: Point) => void = () => {};
  last: Point = { x: 0, y: 0 };

  override begins = ({ location }: TouchEvent): void => {
    this.last = this.node.fromWorld(location);
    this.onPass(this.last, this.last);
  };
  override moves = ({ touch }: TouchEvent): void => {
    for (const place of touch.way) {
      for (const point of stepsOf(this.last, this.node.fromWorld(place), stride)) {
        this.onPass(this.last, point);
        this.last = point;
      }
    }
  };
}
