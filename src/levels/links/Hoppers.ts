// What a pair is about hops along its new line: the turtle leaves its room, the takeaway arrives.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { tween } from '../../stage/tween';

const width = 76;
const seconds = 1;
const hops = 3;

export class Hoppers extends Component {
  /**
   * The hopper lives only as long as its tween, which destroys it at the end; nobody else keeps
   * hold of it.
   */
  send(picture: string, from: Point, to: Point): void {
    const hopper = this.node.addChild(new Node('hopper'));
    // Scales any picture to the same width: one that is 152 wide gets a zoom of 0.5.
    hopper.add(Sprite, { picture, zoom: width / pictures.info(picture).width });
    tween(hopper)
      .set({ ...from, scale: 0.4 })
      .during(seconds, (one, share) => {
        one.x = from.x + (to.x - from.x) * share;
        // The absolute sine gives three arcs of 46 at most, with the feet on the line at each
        // third of the way.
        one.y = from.y + (to.y - from.y) * share + 46 * Math.abs(Math.sin(share * hops * Math.PI));
        // Full size is reached after 0.15 of the way.
        one.scale = Math.min(1, 0.4 + share * 4);
        one.angle = 14 * Math.sin(share * hops * 2 * Math.PI);
      })
      .to(0.25, { scale: 1.5, opacity: 0 }, 'quadOut')
      .call(() => hopper.destroy())
      .start();
  }
}
