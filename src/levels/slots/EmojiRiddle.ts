// A saying with holes. Two who stand beside it live it already; emoji say the rest.
import { modules } from '../../engines/gameEngine';
import { type Question, SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export class level72 extends SlotsLevel {
  /** The emoji for its holes, one after the other. */
  answer: string[] = [];
  /** What those who stand there do in the end. */
  winClips: Record<string, string> = {};
  /** Who runs off then, to the right. */
  leaves = '';
  winSound = 'win';
  winDelayTime = 2;
  protected override readonly judgesAfter = 0.3;
  protected override readonly placeSound = 'mainSound/pvb1';

  get questions(): Question[] {
    return [{ answer: this.answer }];
  }

  protected override opens(): void {
    this.sound('ask');
  }

  /** Every hole stands in its place in the saying. */
  protected override lay(): void {}

  override tapTile(tile: SlotTile): void {
    if (tile.slot < 0) super.tapTile(tile);
    else this.takeOut(tile);
  }
  private takeOut(tile: SlotTile): void {
    this.follow(tile, this.row.drop(tile, 'away'), '');
  }

  onBtnReCall(): void {
    if (!this.canMove || this.hadEnd || this.ReCall()) return;
    modules().uiControlModule.showMessageBox('没有可以撤回的操作');
  }

  /** The last one comes back. */
  ReCall(): boolean {
    const [last] = this.row.latest;
    if (last) this.takeOut(last);
    return last !== undefined;
  }

  /** The emoji become the characters that they stand for. */
  protected override async solved(tiles: SlotTile[]): Promise<void> {
    for (const { node } of tiles) void this.move(node, 0.3, { opacity: 0 });
    await this.together(...tiles.map((_, i) => this.move(`hole${i + 1}`, 0.3, { opacity: 255 })));
    this.sound(this.winSound);
    this.Win(this.winDelayTime);
    for (const [name, clip] of Object.entries(this.winClips)) this.loop(name, clip);
    if (this.leaves) void this.move(this.leaves, 1.5, { x: 700 }, 'quadIn');
  }

  protected override missed(tiles: SlotTile[]): void {
    this.sound('mainSound/error');
    this.sound('wrong');
    this.sendHome(tiles);
  }
}
