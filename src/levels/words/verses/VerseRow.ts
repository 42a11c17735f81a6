// The blanks of a verse. A tile with two characters takes two neighbours, wherever there are any.
import { Row, type Target } from '../../slots/row';

export class VerseRow<T> extends Row<T> {
  constructor(
    count: number,
    private readonly isWide: (tile: T) => boolean,
    private readonly opensPair: (slot: number) => boolean,
  ) {
    super(count);
  }

  /** A wide one that does not fit where the next tile goes finds the first free pair. */
  override tap(tile: T): boolean {
    if (!this.isWide(tile) || this.slotOf(tile) >= 0 || this.current < 0) return super.tap(tile);
    const pair = [this.current, this.current - 1, ...this.slots.keys()].find(
      (one) => this.opensPair(one) && !this.slots[one] && !this.slots[one + 1],
    );
    return pair !== undefined && this.drop(tile, pair);
  }

  override drop(tile: T, target: Target): boolean {
    if (typeof target === 'string') return super.drop(tile, target);
    const lies = this.slots[target];
    if (!this.isWide(tile) && !(lies && this.isWide(lies))) return super.drop(tile, target);
    if (this.isWide(tile) && !this.opensPair(target)) return false;
    const taken = this.isWide(tile) ? [target, target + 1] : [target];
    this.clear(tile);
    for (const slot of taken) {
      const other = this.slots[slot];
      if (other) this.clear(other);
    }
    for (const slot of taken) this.slots[slot] = tile;
    this.hasMoved(tile);
    return true;
  }
}
