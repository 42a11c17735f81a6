import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';
import type { Party } from '../baseScript/Party';

const widest = 610;
const largest = 64;
/** As much as fits between the pictures. */
const narrow = 430;

/** Shows the player's finds: a phrase large while it is said, and how many there are. */
export class FoundBoard extends Component {
  label: Label | null = null;
  /** How wide it is at least. */
  least = 0;
  /** Pictures on both sides, which make way for a long phrase. */
  left: Node | null = null;
  right: Node | null = null;
  counter: Label | null = null;
  /** A picture under the cells that comes out with every phrase. */
  prize: Node | null = null;
  party: Party | null = null;

  show(words: string): void {
    const { node, label } = this;
    if (!label) return;
    label.size = Math.min(largest, (largest * widest) / label.lineWidth(words, largest));
    label.text = words;
    tweens.stop(node);
    node.width = Math.max(this.least, label.node.width + 90);
    Object.assign(node, { active: true, scale: 0.2, opacity: 255 });
    this.makeWay(node.width > Math.max(narrow, this.least));
    tween(node)
      .to(0.28, { scale: 1 }, 'backOut')
      .wait(0.7 + 0.22 * words.length)
      .to(0.2, { scale: 0.4, opacity: 0 }, 'quadIn')
      .call(() => this.hide())
      .start();
  }

  hide(): void {
    this.node.active = false;
    this.makeWay(false);
  }

  private makeWay(isWide: boolean): void {
    const opacity = isWide ? 0 : 255;
    for (const one of [this.left, this.right]) if (one) tween(one).to(0.15, { opacity }).start();
  }

  count(found: number, all: number): void {
    const { counter, prize, party } = this;
    if (counter) counter.text = `${found}/${all}`;
    const opacity = (255 * found) / all;
    if (prize) tween(prize).to(0.4, { opacity }).start();
    if (found === all) party?.begin();
  }
}
