import { Component } from '../../stage/component';
import { distance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';

/** How far chance moves a control point: a share of the path's length. */
const stray = 0.2;

/** A curved path from "p1" over "c1" and "c2" to "p2", along which nodes move. */
export class Bezier extends Component {
  /** Every move takes a slightly different way. */
  random = false;

  override onLoad(): void {
    for (const name of ['p1', 'c1', 'c2', 'p2']) this.node.child(name).active = false;
  }

  /** Start, two controls and end, as positions for that node. */
  getBezierPoints(moved: Node): Point[] {
    const points = ['p1', 'c1', 'c2', 'p2'].map((name) => {
      const place = this.node.child(name).worldPosition;
      return moved.parent ? moved.parent.fromWorld(place) : place;
    });
    if (!this.random) return points;
    const [start, , , end] = points;
    const reach = distance(start, end) * stray;
    const off = () => (stage.random() * 2 - 1) * reach;
    return points.map((point, i) =>
      i === 1 || i === 2 ? { x: point.x + off(), y: point.y + off() } : point,
    );
  }

  /** Stopping all tweens of the node stops the move; then nothing is called. */
  startMove(
    moved: Node | null | undefined,
    seconds: number,
    done?: (node: Node) => void,
    receiver?: object,
  ): void {
    if (!moved) return;
    const [start, first, second, end] = this.getBezierPoints(moved);
    const along = (t: number, axis: 'x' | 'y') =>
      (1 - t) ** 3 * start[axis] +
      3 * (1 - t) ** 2 * t * first[axis] +
      3 * (1 - t) * t ** 2 * second[axis] +
      t ** 3 * end[axis];
    moved.position = start;
    tween(moved)
      .during(seconds, (node, t) => {
        node.position = t === 1 ? end : { x: along(t, 'x'), y: along(t, 'y') };
      })
      .call((node) => done?.call(receiver, node))
      .start();
  }
}
