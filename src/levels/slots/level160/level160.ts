// A boy wants ten buns. The cook hands out as many as the sum says.
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import type { SlotTile } from '../SlotTile';
import { SumLevel } from '../SumLevel';
import { sums } from '../sums';

export class level160 extends SumLevel {
  protected override readonly sum = sums.level160;

  override start(): void {
    super.start();
    for (const i of [1, 2, 3]) this.steam(this.child(`steamer/puff${i}`), i * 0.7);
  }
  private steam(puff: Node, late: number): void {
    const { x, y } = puff;
    tween(puff)
      .wait(late)
      .set({ x, y, scale: 0.5, opacity: 0 })
      .to(0.5, { y: y + 26, scale: 0.8, opacity: 170 })
      .to(1.1, { x: x * 1.2, y: y + 96, scale: 1.3, opacity: 0 }, 'quadOut')
      .wait(2.1 - late)
      .repeat()
      .start();
  }

  protected override opens(): void {
    this.sound('order');
  }

  protected override solved(): void {
    this.sound('mainSound/zaojuwin');
    this.Win(2);
    this.serve(this.sum.result);
    this.loop('boy', 'glad');
    this.sound('right');
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    const value = this.comesTo(tiles.map(({ face }) => face));
    this.serve(value);
    this.loop('boy', 'puzzled');
    this.sound(this.remarkOn(value));
    await super.missed(tiles);
    this.loop('boy', 'rest');
  }

  private remarkOn(value: number): string {
    if (value < 0) return 'owe';
    if (value % 1) return 'half';
    return value === 0 ? 'none' : 'other';
  }

  /** The lid makes way for the buns. */
  private async lift(): Promise<void> {
    const lid = this.child('steamer/lid');
    const { y } = lid;
    this.loop('aunt', 'serve');
    await tween(lid)
      .to(0.25, { y: y + 70, angle: 14 }, 'quadOut')
      .wait(0.4)
      .to(0.3, { y, angle: 0 }, 'bounceOut')
      .play();
    this.loop('aunt', 'rest');
  }

  /** Buns rain on the table, and all of them lie there before the next sum is handed in. */
  private serve(value: number): void {
    void this.lift();
    for (const [i, bun] of this.child('buns').children.entries()) {
      bun.active = i < value;
      if (!bun.active) continue;
      const { x, y } = bun;
      // Half a bun is a bun cut in two.
      Object.assign(bun, { opacity: 0, y: y + 260, scaleX: Math.min(1, value - i) });
      tween(bun)
        .wait(0.034 * i)
        .set({ opacity: 255 })
        .call(() => this.sound('bun'))
        .to(0.3, { x, y }, 'bounceOut')
        .start();
    }
  }
}
