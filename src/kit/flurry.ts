import { Component } from '../../../stage/component';
import { Sprite } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';

/** The picture is this large, also in the widest window. */
const [wide, high] = [1000, 1800];

/** Flakes that drift down as long as the node is active. */
export class Snowfall extends Component {
  count = 110;
  /** Larger flakes are nearer and fall faster. */
  size = 1;
  private readonly flakes: { node: Node; speed: number; sway: number }[] = [];
  private time = 0;

  override onLoad(): void {
    for (let i = 0; i < this.count; i++) {
      const node = this.node.addChild(new Node('flake'));
      const zoom = this.size * (0.45 + stage.random() * 0.55);
      node.add(Sprite, { picture: 'ink-flake', zoom });
      node.x = (stage.random() - 0.5) * wide;
      // The first ones come from above.
      node.y = high * (0.4 + stage.random());
      this.flakes.push({ node, speed: 60 + zoom * 170, sway: stage.random() * 6 });
    }
  }

  override update(dt: number): void {
    this.time += dt;
    for (const { node, speed, sway } of this.flakes) {
      node.y -= speed * dt;
      node.x += Math.sin(this.time + sway) * 22 * dt;
      if (node.y < -high / 2) node.y += high;
    }
  }
}
