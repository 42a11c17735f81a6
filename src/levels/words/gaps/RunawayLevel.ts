// A character has run away from each saying. Whoever comes back says something and stays.
import type { Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { SlotTile } from '../../slots/SlotTile';
import type { RunawayData } from '../types';
import { GapLevel } from './GapLevel';
import { gapOf, rowOfRunaway, rowsWith } from './read';

export class RunawayLevel extends GapLevel {
  data!: RunawayData;
  private asked = 0;

  private get saying(): string {
    return this.data.sayings[this.asked][0];
  }
  protected get written(): string {
    return rowOfRunaway(this.saying);
  }

  override start(): void {
    super.start();
    this.counts();
  }
  private counts(): void {
    const label = this.child('rowBoard').getBelow(Label);
    if (label) label.text = `(${this.asked + 1}/${this.data.sayings.length})`;
  }

  private reads(face: string, gap: number): boolean {
    const { written } = this;
    const row = written.slice(0, gap - 1) + face + written.slice(gap - 1);
    return rowsWith(this.saying).includes(row);
  }

  /** The right one need not find its gap exactly. */
  protected override gapFor(tile: SlotTile, place: Point): number {
    const nearest = super.gapFor(tile, place);
    if (!nearest || this.reads(tile.face, nearest)) return nearest;
    const gaps = Array.from({ length: this.written.length + 1 }, (_, i) => i + 1);
    const right = gaps.find((gap) => this.reads(tile.face, gap) && this.row.isBeside(gap, place));
    return right ?? nearest;
  }

  /** A tapped one finds the gap by itself. */
  override tapTile(tile: SlotTile): void {
    this.put(tile, gapOf(this.saying));
  }

  protected override put(tile: SlotTile, gap: number): void {
    void this.locked(async () => {
      await this.lay(tile, gap);
      if (this.reads(tile.face, gap)) await this.welcomes(tile);
      else await this.refuses(tile);
    });
  }

  private async welcomes(tile: SlotTile): Promise<void> {
    const number = this.asked + 1;
    const guest = this.child(`guest${number}`);
    void this.marks('dui');
    this.sound('mainSound/pvb1');
    this.loop('host', 'glad');
    Object.assign(guest, { active: true, scale: 0.2 });
    this.child('mouth').position = { x: guest.x, y: guest.y + guest.height };
    void this.move(guest, 0.3, { scale: 1 }, 'backOut');
    if (number === this.data.sayings.length) {
      await this.hears(`${number}`);
      this.Win(1);
      return;
    }
    // The next one can be brought while this one still speaks.
    this.sound(`sound/${number}`);
    await this.wait(1);
    this.asked = number;
    this.counts();
    this.loop('host', 'rest');
    await this.takeOut(tile);
    this.row.write(this.written);
  }

  private async refuses(tile: SlotTile): Promise<void> {
    this.sound('mainSound/error');
    this.loop('host', 'cross');
    tile.refuse();
    await this.marks('cuo');
    this.loop('host', 'rest');
    await this.takeOut(tile);
  }
}
