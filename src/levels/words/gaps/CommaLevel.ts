// Every comma of a sentence in its gap, in any order.
import type { SlotTile } from '../../slots/SlotTile';
import type { CommaData } from '../types';
import { GapLevel } from './GapLevel';
import { commasOf, readingsOf, rowOf } from './read';

export class CommaLevel extends GapLevel {
  data!: CommaData;
  private readonly placed = new Set<number>();
  private hasMissed = false;

  protected get written(): string {
    return rowOf(this.data.sentence);
  }

  /** The comma itself stays; what lies in the row is a copy. */
  protected override put(tile: SlotTile, gap: number): void {
    void this.settle(tile);
    if (tile.isCopy || this.placed.has(gap)) return;
    const copy = tile.copy();
    void this.lay(copy, gap);
    const reading = this.readingWith([...this.placed, gap]);
    if (reading < 0) {
      void this.locked(() => this.fails(copy));
      return;
    }
    this.placed.add(gap);
    const { length } = commasOf(this.data.sentence);
    if (this.placed.size === length) void this.locked(() => this.succeeds(reading + 1));
  }

  /** The first way to read it that has commas in all of these gaps. */
  private readingWith(gaps: number[]): number {
    const readings = readingsOf(this.data).map(commasOf);
    return readings.findIndex((commas) => gaps.every((gap) => commas.includes(gap)));
  }

  /** A right one stays where it is. */
  protected override takeOut(tile: SlotTile): Promise<void> {
    return this.settle(tile);
  }

  private async succeeds(reading: number): Promise<void> {
    await this.wait(0.3);
    this.sound('mainSound/zaojuwin');
    this.loop('host', 'glad');
    await this.hearsSome(`reads${reading}`);
    this.Win(1);
  }

  /** The first wrong one comes back; the second one ends it. */
  private async fails(comma: SlotTile): Promise<void> {
    this.loop('host', 'cross');
    if (this.hasMissed) {
      this.sound('mainSound/lose');
      this.Lose();
      return;
    }
    this.hasMissed = true;
    await this.wait(0.3);
    comma.refuse();
    this.interrupt('sound/again');
    await this.wait(0.5);
    this.loop('host', 'rest');
    await super.takeOut(comma);
  }
}
