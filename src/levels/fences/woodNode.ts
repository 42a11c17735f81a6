// A stake on a board.
import { Component } from '../../stage/component';
import { tween } from '../../stage/tween';

export class woodNode extends Component {
  /** It drops into its place, and dust flies. */
  creatorAni(): void {
    const [post, dust] = ['muzhuang', 'yanwu'].map((name) => this.node.child(name));
    post.opacity = 0;
    tween(post)
      .to(0.05, { y: 70 })
      .to(0.05, { opacity: 255 })
      .to(0.2, { y: -10 })
      .to(0.1, { y: 0 })
      .start();
    tween(dust).wait(0.2).to(0.1, { opacity: 255 }).to(1, { opacity: 0 }).start();
  }

  /** A knock on the head: it holds. */
  playAni(delay = 0): void {
    tween(this.node.child('muzhuang'))
      .wait(delay)
      .to(0.06, { scaleY: 0.84 })
      .to(0.12, { scaleY: 1 }, 'backOut')
      .start();
  }
}
