/*
 * Turns a light on and off by touch, fading it while the cord dips and springs back.
 */
import { managers } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import type { Node } from '../../../stage/node';
import { tween, tweens } from '../../../stage/tween';

/** Who wants light can have it. */
export class PullSwitch extends Component {
  light: Node | null = null;
  private isOn = false;

  override onLoad(): void {
    this.node.on('touchstart', () => this.pull(), this);
  }

  private pull(): void {
    const { node, light } = this;
    if (!light) return;
    this.isOn = !this.isOn;
    void managers().soundMgr.playSound('mainSound/anNiu');
    // A quick second pull would otherwise leave two fades working on the same opacity.
    tweens.stop(light);
    tween(light)
      .to(0.15, { opacity: this.isOn ? 255 : 0 })
      .start();
    // The cord moves by steps from where it is, so a new dip waits until the last one has brought
    // it back.
    if (tweens.of(node).length === 0) {
      tween(node).by(0.08, { y: -16 }).by(0.2, { y: 16 }, 'backOut').start();
    }
  }
}
