import { Component } from '../../stage/component';
import { type Trait, use } from '../../stage/scene';

/** Goes to and fro about its place: what flies, hangs or drives in circles. */
class Sways extends Component {
  x = 0;
  y = 0;
  angle = 0;
  seconds = 4;
  private time = 0;
  private home = { x: 0, y: 0, angle: 0 };

  override start(): void {
    const { x, y, angle } = this.node;
    this.home = { x, y, angle };
  }

  /** Counted from its home: whoever taps it on its way does not push it aside for good. */
  override update(dt: number): void {
    this.time += dt;
    const share = Math.sin((this.time / this.seconds) * 2 * Math.PI);
    const { node, home } = this;
    node.position = { x: home.x + this.x * share, y: home.y + this.y * share };
    node.angle = home.angle + this.angle * share;
  }
}

export const sways = (x: number, y: number, angle = 0, seconds = 4): Trait =>
  use(Sways, { x, y, angle, seconds });
