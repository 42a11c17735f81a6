// Every comma of a sentence in its gap, in any order. One in a wrong gap ends it.
import type { SlotTile } from '../../slots/SlotTile';
import type { CommaData } from '../types';
import { GapLevel } from './GapLevel';
import { commasOf, rowOf } from './read';

export class CommaLevel extends GapLevel {
  data!: CommaData;
  private readonly placed = new Set<number>();

  protected get written(): string {
    return rowOf(this.data.sentence);
  }

  /** The comma itself stays; what lies in the row is a copy. */
  protected override put(tile: SlotTile, gap: number): void {
    void this.settle(tile);
    if (tile.isCopy || this.placed.has(gap)) return;
    this.placed.add(gap);
    void this.lay(tile.copy(), gap);
    const commas = commasOf(this.data.sentence);
    if (!commas.includes(gap)) void this.locked(() => this.fails());
    else if (this.placed.size === commas.length) void this.locked(() => this.succeeds());
  }

  /** A right one stays where it is. */
  protected override takeOut(tile: SlotTile): Promise<void> {
    return this.settle(tile);
  }

  private async succeeds(): Promise<void> {
    await this.wait(0.3);
    this.sound('mainSound/zaojuwin');
    this.loop('host', 'glad');
    await this.hears('reads');
    this.Win(1);
  }

  private async fails(): Promise<void> {
    this.sound('mainSound/lose');
    this.loop('host', 'cross');
    this.Lose();
  }
}
