// Words in a row: one that is let go on another comes before it, and the others make room.
import { Row, type Target } from '../../slots/row';

export class SentenceRow<T> extends Row<T> {
  override drop(tile: T, target: Target): boolean {
    if (typeof target === 'string' || this.slots[target] === tile) return super.drop(tile, target);
    const { slots } = this;
    const [from, behind] = [this.slotOf(tile), slots.indexOf(null, target)];
    this.clear(tile);
    const free = [slots[target] ? from : target, behind, slots.lastIndexOf(null, target)].find(
      (slot) => slot >= 0,
    );
    if (free === undefined) return false;
    slots.splice(free, 1);
    slots.splice(target, 0, tile);
    this.hasMoved(tile);
    return true;
  }
}
