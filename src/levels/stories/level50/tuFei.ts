import { Component } from '../../../stage/component';
import { tween, tweens } from '../../../stage/tween';

/** So far from the middle they turn around. */
const reach = 250;

/** A thief who walks to and fro on the wall. */
export class tuFei extends Component {
  /** Even walks go to the right, odd ones to the left. */
  goIndex = 0;
  stopAnim = false;

  override start(): void {
    this.schedule(() => this.walks(), 5, Number.POSITIVE_INFINITY, 3);
  }

  private walks(): void {
    if (this.stopAnim) return;
    const way = this.goIndex % 2 === 0 ? 1 : -1;
    tween(this.node)
      .to(4, { x: way * reach })
      .to(0.5, { scaleX: -way })
      .call(() => this.goIndex++)
      .start();
  }

  stopTween(): void {
    this.stopAnim = true;
    tweens.stop(this.node);
  }
}
