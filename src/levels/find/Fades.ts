import { Component } from '../../stage/component';
import { clamp } from '../../stage/geometry';
import { tween } from '../../stage/tween';

/** Fades away in a second, comes back in another one, and rests for half a second in between. */
export class Fades extends Component {
  private time = 0;

  override update(dt: number): void {
    this.time = (this.time + dt) % 3;
    this.node.opacity = 255 * clamp(Math.abs(this.time - 1.25) - 0.25, 0, 1);
  }

  /** It comes back for good. */
  stays(): void {
    this.enabled = false;
    tween(this.node).to(0.2, { opacity: 255 }).start();
  }
}
