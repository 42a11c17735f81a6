import { Component } from '../../stage/component';
import { stage } from '../../stage/stage';

/** Crosses the sky and comes in again on the other side. */
export class Drift extends Component {
  /** Units a second. */
  speed = 14;
  override update(dt: number): void {
    const { node } = this;
    const far = stage.visible.width / 2 + node.width;
    node.x += this.speed * dt;
    if (node.x > far) node.x = -far;
  }
}
