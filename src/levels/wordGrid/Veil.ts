import { Component } from '../../stage/component';
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';

/** What was wrong shines through. */
const thick = { found: 120, miss: 50 };

/** Lies over a grid that takes nothing for a while, and clears up towards the end. */
export class Veil extends Component {
  cover(cells: Node, seconds: number, why: keyof typeof thick): void {
    this.fade().to(0.12, { opacity: thick[why] }).to(seconds, { opacity: 40 }).start();
    tween(cells).to(0.15, { scale: 0.96 }, 'quadOut').start();
  }

  /** Somebody has touched it. */
  flash(): void {
    this.fade().to(0.08, { opacity: 200 }).to(0.2, { opacity: thick.found }).start();
  }

  /** The cells come back with a little jump. */
  lift(cells: Node): void {
    this.fade().to(0.1, { opacity: 0 }).start();
    tween(cells).to(0.2, { scale: 1 }, 'backOut').start();
  }

  private fade() {
    tweens.stop(this.node);
    return tween(this.node);
  }
}
