// Snow, leaves or petals that drift down as long as the node is active:
//   node('snow', flurry('ink-flake', { count: 90 }))
import { Component } from '../stage/component';
import { Sprite } from '../stage/looks';
import { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { type Props, type Trait, use } from '../stage/scene';
import { stage } from '../stage/stage';

/** The picture is this large, also in the widest window. */
const [wide, high] = [1000, 1800];

class Flurry extends Component {
  picture = '';
  count = 110;
  /** Larger flakes are nearer and fall faster. */
  size = 1;
  /** Degrees a second; snow does not turn, leaves do. */
  turns = 0;
  /** It has been snowing for a while; otherwise the first ones come from above. */
  begun = false;
  private readonly flakes: { node: Node; speed: number; sway: number }[] = [];
  private time = 0;

  override onLoad(): void {
    for (let i = 0; i < this.count; i++) {
      const node = this.node.addChild(new Node('flake'));
      const zoom = this.size * (0.45 + stage.random() * 0.55);
      node.add(Sprite, { picture: this.picture, zoom });
      node.x = (stage.random() - 0.5) * wide;
      node.y = high * (stage.random() + (this.begun ? -0.5 : 0.4));
      this.flakes.push({ node, speed: 60 + zoom * 170, sway: stage.random() * 6 });
    }
  }

  override update(dt: number): void {
    this.time += dt;
    for (const { node, speed, sway } of this.flakes) {
      node.y -= speed * dt;
      node.x += Math.sin(this.time + sway) * 22 * dt;
      node.angle += (sway - 3) * this.turns * dt;
      if (node.y < -high / 2) node.y += high;
    }
  }
}

export const flurry =
  (picture: string, props: Props<Flurry> = {}): Trait =>
  (node, making) => {
    pictures.info(picture);
    use(Flurry, { ...props, picture })(node, making);
  };
