// Something is carried into a gap of a row; the row shows where it will lie.
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { SlotTile } from '../../slots/SlotTile';
import { TileLevel } from '../../slots/TileLevel';
import type { GapRow } from './GapRow';

export abstract class GapLevel extends TileLevel {
  row!: GapRow;
  tray!: Node;
  /** The room that a tile takes between two letters. */
  room = 50;

  /** What stands there; a "/" begins a new line. */
  protected abstract get written(): string;

  override start(): void {
    super.start();
    this.row.write(this.written);
  }

  protected get tiles(): SlotTile[] {
    return this.tray.children.flatMap((node) => node.get(SlotTile) ?? []);
  }

  /** It was let go over this gap. */
  protected abstract put(tile: SlotTile, gap: number): void;
  /** It was only tapped, or let go beside the row. */
  protected putNowhere(tile: SlotTile): void {
    void this.takeOut(tile);
  }

  protected override opens(): void {
    this.sound('sound/asks');
  }

  /** The gap that a place is meant for; 0 for none. */
  protected gapFor(place: Point): number {
    return this.row.gapAt(place);
  }

  override carryTile(tile: SlotTile, place: Point): void {
    const gap = this.gapFor(place);
    if (gap === this.row.opened) return;
    this.row.open(gap, this.room);
    this.align(tile);
  }

  /** What lies in the row moves along with the letters. */
  private align(held: SlotTile): void {
    for (const tile of this.tiles) if (tile.slot >= 0 && tile !== held) void this.settle(tile);
  }

  override dropTile(tile: SlotTile, place: Point): void {
    const gap = this.gapFor(place);
    this.row.open(0);
    if (gap) this.put(tile, gap);
    else this.putNowhere(tile);
  }
  override tapTile(tile: SlotTile): void {
    this.putNowhere(tile);
  }
  /** The room that was made for it goes. */
  override loseTile(tile: SlotTile): void {
    this.row.open(0);
    this.align(tile);
    super.loseTile(tile);
  }

  /** A tick or a cross over the row. */
  protected async marks(name: 'dui' | 'cuo', seconds: number): Promise<void> {
    const mark = this.child(name);
    Object.assign(mark, { active: true, scale: 0.3 });
    void this.move(mark, 0.25, { scale: 1 }, 'backOut');
    await this.wait(seconds);
    mark.active = false;
  }

  protected lay(tile: SlotTile, gap: number): Promise<void> {
    if (tile.slot >= 0) this.row.empty(tile.slot);
    tile.slot = gap;
    this.row.fill(gap, this.room);
    this.align(tile);
    return this.settle(tile);
  }
  protected takeOut(tile: SlotTile): Promise<void> {
    if (tile.slot >= 0) this.row.empty(tile.slot);
    tile.slot = -1;
    this.align(tile);
    return this.settle(tile);
  }

  override settle(tile: SlotTile): Promise<void> {
    const place = tile.slot < 0 ? null : this.row.placeOf(tile.slot);
    // A comma in its row is a plain sign, and stands low.
    const disc = tile.node.find('disc');
    if (disc) disc.active = !place;
    if (disc && place) place.y -= this.row.pitch * 0.28;
    return tile.goTo(place);
  }
}
