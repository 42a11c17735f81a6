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
    if (this.canMove) this.sound('order');
  }
  protected override asks(): void {}

  protected override async solved(): Promise<void> {
    await this.serve(this.sum.result);
    this.loop('boy', 'glad');
    this.sound('right');
    await this.wait(1.8);
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    const value = this.comesTo(tiles.map(({ face }) => face));
    await this.serve(value);
    this.loop('boy', 'puzzled');
    this.sound(this.remarkOn(value));
    await this.wait(1.6);
    this.clearTable();
    this.loop('boy', 'rest');
  }

  private remarkOn(value: number): string {
    if (value < 0) return 'owe';
    if (value % 1) return 'half';
    if (value === 0) return 'none';
    return value < this.sum.result ? 'few' : 'many';
  }

  /** The lid makes way for the buns. */
  private lift(): void {
    const lid = this.child('steamer/lid');
    const { y } = lid;
    tween(lid)
      .to(0.25, { y: y + 70, angle: 14 }, 'quadOut')
      .wait(0.5)
      .to(0.3, { y, angle: 0 }, 'bounceOut')
      .start();
  }

  /** Buns rain on the table, one after the other. */
  private async serve(value: number): Promise<void> {
    this.loop('aunt', 'serve');
    this.lift();
    const buns = this.child('buns').children.slice(0, Math.max(0, Math.ceil(value)));
    const falls = buns.map((bun, i) => {
      const { x, y } = bun;
      Object.assign(bun, { active: true, opacity: 0, y: y + 260, scaleX: 1 });
      // Half a bun is a bun cut in two.
      if (i === Math.floor(value)) bun.scaleX = value % 1;
      return tween(bun)
        .wait(0.09 * i)
        .set({ opacity: 255 })
        .call(() => this.sound('bun'))
        .to(0.3, { x, y }, 'bounceOut')
        .play();
    });
    await Promise.all(falls);
    this.loop('aunt', 'rest');
  }

  private clearTable(): void {
    for (const bun of this.child('buns').children.filter(({ active }) => active)) {
      tween(bun)
        .to(0.2, { opacity: 0 })
        .call(() => {
          bun.active = false;
        })
        .start();
    }
  }
}
