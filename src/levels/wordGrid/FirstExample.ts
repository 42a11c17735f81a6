import { Component } from '../../stage/component';
import { tween, tweens } from '../../stage/tween';
import { Patience } from '../baseScript/Patience';
import type { gridCell } from './gridCell';

/** Of the phrases that lie in one piece the shortest one that is long enough for a swipe. */
export function shortest(cells: gridCell[]): gridCell[] {
  const phrases = [...new Set(cells.map(({ indexNum }) => indexNum))]
    .map((id) => cells.filter(({ indexNum }) => indexNum === id))
    .filter((phrase) => phrase.length > 2)
    .filter((phrase) => phrase.every((cell, i) => !i || cell.touches(phrase[i - 1])));
  return phrases.sort((a, b) => a.length - b.length)[0] ?? [];
}

/** Shows somebody who does nothing how a phrase is swiped, until the first one is found. */
export class FirstExample extends Component {
  /** Whoever has found a phrase knows how. */
  static isKnown = false;
  /** The cells of the phrase to show; none while there is something else to do. */
  choose: () => gridCell[] = () => [];
  private shown: gridCell[] = [];
  private readonly patience = new Patience(4);

  override update(dt: number): void {
    if (FirstExample.isKnown || this.shown.length > 0) return;
    if (!this.patience.ends(dt)) return;
    this.shown = this.choose();
    if (this.shown.length > 0) this.glide();
    else this.remind();
  }

  /** Whoever only taps is shown soon. */
  remind(): void {
    this.patience.renew(1);
  }

  private glide(): void {
    const { node, shown } = this;
    const [{ x, y }] = shown.map((cell) => cell.node);
    const hand = tween(node).set({ x, y }).to(0.3, { opacity: 255 });
    for (const cell of shown) {
      const { x, y } = cell.node;
      hand.to(0.28, { x, y }, 'sineInOut').call(() => cell.shine());
    }
    hand
      .wait(0.5)
      .to(0.3, { opacity: 0 })
      .call(() => this.stop())
      .start();
  }

  /** Makes way for the player's own finger. */
  stop(): void {
    for (const cell of this.shown) if (cell.isValid && !cell.isSelect) cell.rest();
    this.shown = [];
    this.patience.renew();
    tweens.stop(this.node);
    this.node.opacity = 0;
  }
}
