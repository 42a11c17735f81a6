// Somebody wants words in their places. Until they are judged, buttons take them back.
import { SlotsLevel } from '../slots/SlotsLevel';
import type { SlotTile } from '../slots/SlotTile';

export abstract class WordsLevel extends SlotsLevel {
  protected override readonly placeSound: string = 'mainSound/clickWord';

  protected override opens(): void {
    this.sound('sound/asks');
  }

  /** The last one goes home. */
  clickCancel(): void {
    this.takeBack(this.row.latest.slice(0, 1));
  }
  clickRefresh(): void {
    this.takeBack(this.row.latest);
  }
  protected takeBack(tiles: SlotTile[]): void {
    if (!this.canMove || this.hadEnd) return;
    for (const tile of tiles) this.follow(tile, this.row.drop(tile, 'away'), '');
  }
}
