import { Component } from '../../stage/component';
import { tween, tweens } from '../../stage/tween';
import type { Cords } from './Cords';
import type { linkItem } from './linkItem';

/** Shows somebody who does nothing how a line is drawn, until the first pair is linked. */
export class Example extends Component {
  cords!: Cords;

  /** A hand pulls a line out of the first item and lets it go again; where to is up to the player. */
  show(items: linkItem[], colour: string): void {
    if (items.some(({ isBuNengSelect }) => isBuNengSelect)) return;
    const { node, cords } = this;
    const { hook } = items[0];
    this.stop();
    tween(node)
      .set({ ...hook })
      .to(0.3, { opacity: 255 })
      .during(1.1, (hand, share) => {
        const eased = share * (2 - share);
        hand.x = hook.x + 170 * eased;
        hand.y = hook.y - 110 * eased;
        cords.hold(hook, { x: hand.x, y: hand.y }, colour);
      })
      .wait(0.4)
      .call(() => cords.letGo())
      .to(0.3, { opacity: 0 })
      .start();
  }

  /** Makes way for the player's own finger. */
  stop(): void {
    if (this.node.opacity > 0) this.cords.letGo();
    tweens.stop(this.node);
    this.node.opacity = 0;
  }
}
