// One comma turns a sentence round. The scene shows what it says now; a button settles it.
import type { SlotTile } from '../../slots/SlotTile';
import type { MisreadData } from '../types';
import { GapLevel } from './GapLevel';
import { commasOf, rowOf } from './read';

export class MisreadLevel extends GapLevel {
  data!: MisreadData;

  protected get written(): string {
    return rowOf(this.data.sentence);
  }
  private get comma(): SlotTile {
    return this.tiles[0];
  }

  protected override put(tile: SlotTile, gap: number): void {
    this.sound('mainSound/clickWord');
    void this.lay(tile, gap);
    this.showReading();
  }
  protected override takeOut(tile: SlotTile): Promise<void> {
    const home = super.takeOut(tile);
    this.showReading();
    return home;
  }

  /** What the sentence means with its comma, as a picture; most gaps mean nothing. */
  private showReading(): void {
    const { sentence, misread } = this.data;
    for (const [name, text] of Object.entries({ reading: sentence, misreading: misread })) {
      const bubble = this.child(name);
      const isRead = commasOf(text)[0] === this.comma.slot;
      if (isRead === bubble.active) continue;
      bubble.active = isRead;
      bubble.scale = 0.3;
      if (isRead) void this.move(bubble, 0.25, { scale: 1 }, 'backOut');
    }
  }

  /** The button that takes the comma back. */
  Reset(): void {
    if (!this.canMove || this.hadEnd) return;
    this.sound('mainSound/clickWord');
    void this.takeOut(this.comma);
  }

  /** The button that settles it. */
  nextSub(): void {
    if (!this.canMove || this.hadEnd) return;
    if (this.comma.slot < 0) {
      this.tells('逗号还没放呢');
      return;
    }
    this.sound('mainSound/clickWord');
    void this.locked(() => this.judge());
  }

  private async judge(): Promise<void> {
    const { sentence, misread } = this.data;
    const { slot } = this.comma;
    await this.wait(0.5);
    if (slot === commasOf(sentence)[0]) {
      this.sound('mainSound/zaojuwin');
      this.loop('host', 'glad');
      await this.hearsSome('reads');
      this.Win(1);
    } else if (slot === commasOf(misread)[0]) {
      this.loop('host', 'cross');
      await this.hearsSome('misreads');
      this.directLose();
    } else {
      this.loop('host', 'cross');
      await this.marks('cuo');
      this.loop('host', 'rest');
      await this.takeOut(this.comma);
    }
  }
}
