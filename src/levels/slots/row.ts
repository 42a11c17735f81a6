// Slots in a row and what lies in them: every tap and every release of a finger, without a picture.

/** Where a tile was let go: on a slot, between the slots, or elsewhere. */
export type Target = number | 'beside' | 'away';

export class Row<T> {
  readonly slots: (T | null)[];
  /** Solved: nothing leaves these slots, nothing comes in. */
  readonly closed = new Set<number>();
  /** A slot that the player tapped; it holds for one tile. */
  private chosen: number | null = null;
  /** What came into a slot, the last one at the end. */
  private history: T[] = [];

  constructor(count: number) {
    this.slots = Array.from({ length: count }, () => null);
  }

  /** Where a tapped tile goes; -1 when all slots are full. */
  get current(): number {
    const free = this.slots.indexOf(null);
    return free < 0 ? -1 : (this.chosen ?? free);
  }

  /** What can be taken back, the first one last. */
  get latest(): T[] {
    return this.history.filter((tile) => !this.closed.has(this.slotOf(tile))).reverse();
  }

  slotOf(tile: T): number {
    return this.slots.indexOf(tile);
  }

  /** A tap on a slot, also on a full one, whose tile then makes way. */
  choose(slot: number): boolean {
    if (this.current < 0 || this.closed.has(slot)) return false;
    this.chosen = slot;
    return true;
  }

  /** A tile goes to the current slot, or home from its own. Answers whether anything changed. */
  tap(tile: T): boolean {
    const slot = this.slotOf(tile);
    if (slot >= 0) return this.drop(tile, 'away');
    return this.current >= 0 && this.drop(tile, this.current);
  }

  /** Two tiles of the row change places; one from outside sends the other home. */
  drop(tile: T, target: Target): boolean {
    const from = this.slotOf(tile);
    if (this.closed.has(from) || target === 'beside') return false;
    if (target === 'away') {
      if (from < 0) return false;
      this.clear(tile);
    } else {
      if (this.closed.has(target)) return false;
      const other = this.slots[target];
      if (from >= 0) this.slots[from] = other === tile ? null : other;
      this.slots[target] = tile;
    }
    this.hasMoved(tile);
    return true;
  }

  protected clear(tile: T): void {
    for (const [slot, other] of this.slots.entries()) if (other === tile) this.slots[slot] = null;
  }
  protected hasMoved(tile: T): void {
    this.chosen = null;
    this.history = [...this.history.filter((one) => one !== tile), tile].filter(
      (one) => this.slotOf(one) >= 0,
    );
  }
}
