/*
 * Lets a host hop and sends a shower of small pictures out of its own node, each a new child that
 * is destroyed when its flight is over. `pictures` has to be filled before `begin`, while `host`
 * may stay null.
 */
import { Component } from '../../stage/component';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';

const guests = 26;

/** Little pictures fly out of the empty grid. */
export class Party extends Component {
  pictures: string[] = [];
  /** Jumps for joy. */
  host: Node | null = null;

  begin(): void {
    const { host } = this;
    if (host) {
      tween(host).by(0.2, { y: 50 }, 'quadOut').by(0.2, { y: -50 }, 'quadIn').repeat(6).start();
    }
    for (let i = 0; i < guests; i++) {
      const guest = this.node.addChild(new Node('guest'));
      guest.add(Sprite, { zoom: 0.4 + 0.35 * stage.random() });
      const look = guest.get(Sprite);
      if (look) look.picture = this.pictures[i % this.pictures.length];
      const [aside, up, turn] = [stage.random() - 0.5, 900 + 700 * stage.random(), stage.random()];
      guest.opacity = 0;
      // Unseen until its turn: the last of the 26 waits 25 × 0.03 = 0.75 seconds.
      tween(guest)
        .wait(i * 0.03)
        .set({ opacity: 255 })
        .during(1.6, (one, share) => {
          one.x = aside * (200 + 700 * share);
          // With `up` at 900 it climbs to 135 at a share of 0.3 and ends at -600.
          one.y = up * share - 1500 * share * share;
          one.angle = 360 * (turn - 0.5) * share;
        })
        .call((one) => one.destroy())
        .start();
    }
  }
}
