import { Component } from '../../stage/component';
import { type Trait, use } from '../../stage/scene';

/** Goes to and fro about its place: what flies, hangs or drives in circles. */
class Drifts extends Component {
  x = 0;
  y = 0;
  angle = 0;
  seconds = 4;
  private time = 0;

  override update(dt: number): void {
    const before = this.share;
    this.time += dt;
    const step = this.share - before;
    this.node.x += this.x * step;
    this.node.y += this.y * step;
    this.node.angle += this.angle * step;
  }
  private get share(): number {
    return Math.sin((this.time / this.seconds) * 2 * Math.PI);
  }
}

export const drifts = (x: number, y: number, angle = 0, seconds = 4): Trait =>
  use(Drifts, { x, y, angle, seconds });
