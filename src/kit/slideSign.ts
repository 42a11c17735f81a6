// A hand that shows which way something is pulled or pushed.
import { Component } from '../stage/component';
import type { Point } from '../stage/geometry';
import { at, layer, node, opacity } from '../stage/scene';
import { tween, tweens } from '../stage/tween';
import { picture } from '../stage/words';

export class SlideSign extends Component {
  /** From a place on the screen, twice. */
  shows(from: Point, by: Point): void {
    const { node } = this;
    const start = node.parent?.fromWorld(from) ?? from;
    const end = { x: start.x + by.x, y: start.y + by.y };
    tweens.stop(node);
    tween(node)
      .set({ ...start, opacity: 0, scale: 1.15 })
      .to(0.2, { opacity: 255, scale: 1 })
      .to(0.6, end, 'quadInOut')
      .to(0.2, { opacity: 0 })
      .repeat(2)
      .start();
  }
}

/** Belongs above all that is moved. */
export const slideSign = node(
  'slideSign',
  layer(2),
  opacity(0),
  SlideSign,
  node('finger', at(14, -62), picture('backhand-index-pointing-up', 116)),
);
