// Signs between numbers. What the player has reckoned is what comes, whatever was wanted.

import { boxDistance } from '../../stage/geometry';
import { thumbSize } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';
import { valueOf } from './sum';
import type { sums } from './sums';

export abstract class SumLevel extends SlotsLevel {
  protected abstract readonly sum: (typeof sums)[keyof typeof sums];
  protected override readonly judgesFullRow = false;
  protected override readonly clearsMisses = false;

  override get questions() {
    return [{ answer: this.sum.numbers.slice(1).map(String) }];
  }

  /** They stand between the numbers. */
  protected override lay(): void {}

  /** A full row takes one more: the last one makes way. */
  override tapTile(tile: SlotTile): void {
    const [last] = this.row.latest;
    if (this.row.current >= 0 || tile.slot >= 0 || !last) super.tapTile(tile);
    else this.dropTile(tile, this.slots.children[last.slot].worldPosition);
  }

  /** Who taps a thumb beside a sign takes it out. */
  override touchScene(event: TouchEvent): void {
    const away = ({ node }: SlotTile) => boxDistance(node.worldBox, event.location);
    const [near] = this.tiles
      .filter((tile) => tile.slot >= 0 && away(tile) < thumbSize.units / 2)
      .sort((a, b) => away(a) - away(b));
    if (near && this.canMove && !this.hadEnd) this.tapTile(near);
    else super.touchScene(event);
  }

  protected comesTo(faces: string[]): number {
    return valueOf(this.sum.numbers, faces);
  }
  protected override isRight(faces: string[]): boolean {
    return this.comesTo(faces) === this.sum.result;
  }
}
