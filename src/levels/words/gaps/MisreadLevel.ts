// One comma, and two ways to read a sentence. A button settles it.
import type { SlotTile } from '../../slots/SlotTile';
import type { MisreadData } from '../types';
import { GapLevel } from './GapLevel';
import { commasOf, rowOf } from './read';

/**
 * The single comma may be laid and moved freely; it is judged when nextSub is pressed. A right gap
 * wins, the gap of the misreading loses, and any other gap shows a cross and sends the comma back
 * for another try.
 */
export class MisreadLevel extends GapLevel {
  data!: MisreadData;

  protected get written(): string {
    return rowOf(this.data.sentence);
  }
  private get comma(): SlotTile {
    return this.tiles[0];
  }

  protected override put(tile: SlotTile, gap: number): void {
    void this.lay(tile, gap);
  }
  /**
   * A tap on the comma ends here too, through tapTile, so it does the same as the button.
   */
  protected override putNowhere(): void {
    this.Reset();
  }

  /** The button that takes the comma back. */
  Reset(): void {
    this.sound('mainSound/clickWord');
    if (this.canMove && !this.hadEnd) void this.takeOut(this.comma);
  }

  /** The button that settles it. */
  nextSub(): void {
    this.sound('mainSound/clickWord');
    // Without a comma in the row, or while it is held, the button gives just its sound.
    if (this.comma.slot >= 0 && !this.comma.isCarried)
      void this.locked(() => this.judge(this.comma.slot));
  }

  private async judge(gap: number): Promise<void> {
    const { sentence, misread } = this.data;
    await this.wait(0.5);
    // Asked first, so a gap that both readings share counts as right.
    if (commasOf(sentence).includes(gap)) {
      this.sound('mainSound/zaojuwin');
      this.Win(2);
      this.loop('host', 'glad');
      this.sound('sound/reads');
      return;
    }
    this.loop('host', 'cross');
    if (commasOf(misread).includes(gap)) {
      this.sound('mainSound/zaojulose');
      await this.wait(0.8);
      this.directLose(undefined, '');
      return;
    }
    this.sound('mainSound/error');
    await this.marks('cuo', 1);
    this.loop('host', 'rest');
    this.sound('mainSound/clickWord');
    void this.takeOut(this.comma);
  }
}
