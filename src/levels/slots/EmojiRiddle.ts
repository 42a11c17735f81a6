// A saying with holes. Two who stand beside it live it already; emoji say the rest.
import { tween } from '../../stage/tween';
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
  protected override readonly winDelay = 2;

  get questions(): Question[] {
    return [{ answer: this.answer }];
  }

  protected override opens(): void {
    if (this.canMove) this.sound('ask');
  }
  protected override asks(): void {}

  /** Every hole stands in its place in the saying. */
  protected override lay(): void {}

  onBtnReCall(): void {
    if (!this.canMove || this.hadEnd) return;
    if (!this.ReCall()) this.tells('没有可以撤回的操作');
  }

  /** The last one comes back. */
  ReCall(): boolean {
    const last = this.row.slots.filter((tile) => tile !== null).at(-1);
    if (last) this.tapTile(last);
    return last !== undefined;
  }

  /** The emoji become the characters that they stand for. */
  protected override async solved(tiles: SlotTile[]): Promise<void> {
    for (const [i, { node }] of tiles.entries()) {
      tween(node).to(0.3, { opacity: 0 }).start();
      tween(this.child(`hole${i + 1}`))
        .to(0.3, { opacity: 255 })
        .start();
    }
    await this.wait(0.5);
    for (const [name, clip] of Object.entries(this.winClips)) this.loop(name, clip);
    this.sound(this.winSound);
    await this.wait(1);
    if (this.leaves) void this.move(this.leaves, 1.5, { x: 700 }, 'quadIn');
  }

  protected override missed(): void {
    this.sound(this.misses % 2 ? 'wrong' : 'ask');
  }
}
