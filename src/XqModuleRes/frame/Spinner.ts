import { Component } from '../../stage/component';

/** Turns for as long as it is seen. */
export class Spinner extends Component {
  /** Degrees a second. */
  speed = -120;
  override update(dt: number): void {
    this.node.angle += this.speed * dt;
  }
}
