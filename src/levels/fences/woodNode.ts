// A stake of the player's: it drops into its place, and out of it again.
import { Component } from '../../stage/component';
import { tween } from '../../stage/tween';

export class woodNode extends Component {
  private age = 0;

  /** A second tap in a hurry does not pull it out again. */
  get isFresh(): boolean {
    return this.age < 0.28;
  }

  override onLoad(): void {
    this.creatorAni();
  }
  override update(dt: number): void {
    this.age += dt;
  }

  private creatorAni(): void {
    const [post, dust] = ['muzhuang', 'yanwu'].map((name) => this.node.child(name));
    Object.assign(post, { y: 70, opacity: 0 });
    dust.opacity = 0;
    tween(post).to(0.05, { opacity: 255 }).to(0.16, { y: -10 }, 'quadIn').to(0.1, { y: 0 }).start();
    tween(dust)
      .wait(0.2)
      .to(0.05, { opacity: 200, scale: 1.1 })
      .to(0.5, { opacity: 0, scale: 1.5 })
      .start();
  }

  /** A knock on the head: it holds. */
  playAni(delay = 0): void {
    tween(this.node.child('muzhuang'))
      .wait(delay)
      .to(0.06, { scaleY: 0.84 })
      .to(0.12, { scaleY: 1 }, 'backOut')
      .start();
  }

  leave(): void {
    const { node } = this;
    tween(node)
      .by(0.14, { y: 46, opacity: -255 }, 'quadOut')
      .call(() => node.destroy())
      .start();
  }
}
