// A wire that a finger can cut: it knows where a stroke crosses it.
import { Component } from '../../../stage/component';
import { distance, linesCross, type Point } from '../../../stage/geometry';

export class line extends Component {
  /** Its way, in its own space. */
  points: Point[] = [];

  /** How far from its start the stroke meets the wire. */
  metAfter(from: Point, to: Point): number {
    const places = this.points.map((point) => this.node.toWorld(point));
    const met = places
      .slice(1)
      .filter((place, i) => linesCross(from, to, places[i], place))
      .map((place) => distance(from, place));
    return Math.min(Number.POSITIVE_INFINITY, ...met);
  }
}
