/*
 * Lets a node fall with growing speed and rests it on the top edge of the ground. The maximum
 * keeps a long frame from sinking it below that edge.
 */
import { Component } from '../../../stage/component';
import { level141 } from './level141';

const gravity = 1800;

/** Whoever has it falls until the ground is reached. */
export class play_141 extends Component {
  private speed = 0;

  override update(dt: number): void {
    const { groundNode } = this.node.getAbove(level141) as level141;
    const floor = groundNode.y + groundNode.height / 2;
    this.speed = this.node.y > floor ? this.speed + gravity * dt : 0;
    this.node.y = Math.max(floor, this.node.y - this.speed * dt);
  }
}
