// A row that is judged when a button says so. Until then every tile in it can still be another one.

import { modules } from '../../engines/gameEngine';
import { boxDistance } from '../../stage/geometry';
import { thumbSize } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export abstract class SubmitLevel extends SlotsLevel {
  protected override changed(): void {}

  /** The button that says that the row is done. Whatever comes of it, tiles rest for a second. */
  submitBtnEvent(_event: TouchEvent): void {
    if (!this.canMove || this.hadEnd) return;
    if (this.judgeFull()) return;
    this.tells('请填完空');
    void this.locked(() => this.wait(1));
  }
  protected override get takesChoice(): boolean {
    return true;
  }

  /** The row stays as it is. */
  protected override missed(tiles: SlotTile[]): unknown {
    this.refuse(tiles);
    this.sound('mainSound/error');
    modules().uiControlModule.showMessageBox('答案错误');
    return this.wait(1);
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
