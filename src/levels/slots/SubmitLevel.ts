// A row that is judged when a button says so. Until then every tile in it can still be another one.
import { boxDistance } from '../../stage/geometry';
import { thumbSize } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export abstract class SubmitLevel extends SlotsLevel {
  protected override readonly judgesFullRow = false;
  protected override readonly clearsMisses = false;

  /** A full row takes one more: the last one makes way. */
  override tapTile(tile: SlotTile): void {
    const [last] = this.row.latest;
    if (this.row.current >= 0 || tile.slot >= 0 || !last) super.tapTile(tile);
    else this.dropTile(tile, this.slots.children[last.slot].worldPosition);
  }

  /** Who taps a thumb beside a tile in the row takes it out. */
  override touchScene(event: TouchEvent): void {
    const away = ({ node }: SlotTile) => boxDistance(node.worldBox, event.location);
    const [near] = this.tiles
      .filter((tile) => tile.slot >= 0 && away(tile) < thumbSize.units / 2)
      .sort((a, b) => away(a) - away(b));
    if (near && this.canMove && !this.hadEnd) this.tapTile(near);
    else super.touchScene(event);
  }
}
