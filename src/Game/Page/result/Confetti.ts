/*
 * Makes its paper flakes once, on loading, and moves them in update. A flake that has left the
 * page at the bottom goes back to the top with the same speeds, so no node is made or dropped
 * while it rains.
 */
import { Component } from '../../../stage/component';
import { Area } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';

const colours = ['#ff6b6b', '#ffc93c', '#4fc3f7', '#7ed957', '#c58bf2', '#ff9f43'];

interface Flake {
  node: Node;
  fall: number;
  sway: number;
  spin: number;
}

/** Paper that rains over a won level. */
export class Confetti extends Component {
  count = 36;
  private flakes: Flake[] = [];
  private time = 0;

  override onLoad(): void {
    for (let i = 0; i < this.count; i++) {
      const node = new Node('flake');
      Object.assign(node, { width: 14, height: 24, colour: colours[i % colours.length] });
      node.add(Area, { radius: 4 });
      node.made = true;
      this.node.addChild(node);
      const [fall, sway, spin] = [stage.random(), stage.random(), stage.random()];
      this.flakes.push({ node, fall: 180 + fall * 200, sway, spin: 120 + spin * 240 });
      // Runs from 0.6 of the height below the starting line to 0.4 above it: on a page 1334 high,
      // from about 800 below to 534 above. Some paper is thus over the page from the first moment,
      // and the rest follows.
      this.begin(node, (stage.random() - 0.6) * stage.visible.height);
    }
  }

  private begin(node: Node, above: number): void {
    node.x = (stage.random() - 0.5) * stage.visible.width;
    node.y = stage.visible.height / 2 + 30 + above;
  }

  override update(dt: number): void {
    this.time += dt;
    for (const { node, fall, sway, spin } of this.flakes) {
      node.y -= fall * dt;
      node.x += Math.sin(this.time * 2 + sway * 9) * 40 * dt;
      node.angle += spin * dt;
      // A sheet that turns shows its edge.
      node.scaleY = Math.cos(this.time * 4 + sway * 9);
      if (node.y < -stage.visible.height / 2 - 30) this.begin(node, 0);
    }
  }
}
