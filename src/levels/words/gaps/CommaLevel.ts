// Every comma of a sentence in its gap, in any order. One in a wrong gap ends it.
import type { Point } from '../../../stage/geometry';
import type { SlotTile } from '../../slots/SlotTile';
import type { CommaData } from '../types';
import { GapLevel } from './GapLevel';
import { commasOf, rowOf } from './read';

export class CommaLevel extends GapLevel {
  data!: CommaData;
  protected override readonly rippleBelow = 62;
  private readonly placed = new Set<number>();

  protected get written(): string {
    return rowOf(this.data.sentence);
  }

  /** Two words make a gap. Beyond the first or the last one, that beside it stays open. */
  protected override gapFor(place: Point): number {
    const { opened, pitch } = this.row;
    const gap = this.row.gapAt(place, pitch);
    const isEnd = gap === 1 || gap > this.written.replace('/', '').length;
    if (!isEnd) return gap;
    return Math.abs(opened - gap) === 1 ? opened : 0;
  }

  override carryTile(tile: SlotTile, place: Point): void {
    const before = this.row.opened;
    super.carryTile(tile, place);
    const { opened } = this.row;
    if (opened && opened !== before) this.sound('mainSound/douhao');
  }

  /** The comma itself goes back; what lies in the row is a copy. */
  protected override put(tile: SlotTile, gap: number): void {
    void this.settle(tile);
    if (tile.isCopy || this.placed.has(gap)) return;
    this.placed.add(gap);
    void this.lay(tile.copy(), gap);
    const commas = commasOf(this.data.sentence);
    if (!commas.includes(gap)) this.fails();
    else if (this.placed.size === commas.length) void this.locked(() => this.doWin());
  }

  /** What lies in the row stays there. */
  protected override putNowhere(tile: SlotTile): void {
    void this.settle(tile);
  }

  private fails(): void {
    this.sound('mainSound/lose');
    this.Lose();
    this.loop('host', 'cross');
  }

  /** What the words tell of comes out of them. */
  private async doWin(): Promise<void> {
    this.loop('host', 'glad');
    const shown = this.row.node.children.flatMap((word) => word.find('showChild') ?? []);
    await this.together(...shown.map((one) => this.move(one, 1, { y: 37, opacity: 255 })));
    this.sound('mainSound/win');
    this.Win();
    this.sound('sound/reads');
  }
}
