import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween, tweens } from '../../stage/tween';

const widest = 610;

/** Shows a found phrase large, for as long as it takes to say it. */
export class PhraseBanner extends Component {
  label: Label | null = null;
  /** How wide it is at least. */
  least = 0;

  show(words: string): void {
    const { node, label } = this;
    if (!label) return;
    label.size = 64;
    label.size = Math.min(64, (64 * widest) / label.lineWidth(words, 64));
    label.text = words;
    tweens.stop(node);
    node.width = Math.max(this.least, label.node.width + 90);
    Object.assign(node, { active: true, scale: 0.2, opacity: 255 });
    tween(node)
      .to(0.28, { scale: 1 }, 'backOut')
      .wait(0.7 + 0.22 * words.length)
      .to(0.2, { scale: 0.4, opacity: 0 }, 'quadIn')
      .call(() => this.hide())
      .start();
  }

  hide(): void {
    this.node.active = false;
  }
}
