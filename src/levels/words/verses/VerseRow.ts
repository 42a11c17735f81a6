// The blanks of a verse. A tile with two characters fills a pair of them, whichever half is meant.
import { Row, type Target } from '../../slots/row';

export class VerseRow<T> extends Row<T> {
  constructor(
    count: number,
    private readonly isWide: (tile: T) => boolean,
    private readonly pairs: number[][],
  ) {
    super(count);
  }

  /** A wide one that is let go outside the pairs goes home. After any tile the first free blank is next. */
  override drop(tile: T, target: Target): boolean {
    if (typeof target === 'string') {
      this.hasMoved(tile);
      return super.drop(tile, target);
    }
    const isWide = this.isWide(tile);
    const lies = this.slots[target];
    if (!isWide && !(lies && this.isWide(lies))) return super.drop(tile, target);
    const taken = isWide ? (this.pairs.find((pair) => pair.includes(target)) ?? []) : [target];
    for (const one of [tile, ...taken.map((slot) => this.slots[slot])]) if (one) this.clear(one);
    for (const slot of taken) this.slots[slot] = tile;
    this.hasMoved(tile);
    return true;
  }
}
