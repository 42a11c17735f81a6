// Four tricks against homework, in any order. Each is tried out at once.
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { tricks } from './tricks';

/** The boy has had his say: the next trick can be laid while his mother answers. */
const said = 1.6;

export class level209 extends SlotsLevel {
  readonly questions = tricks;
  protected override readonly asksAllAtOnce = true;
  protected override readonly copiesTiles = true;
  private worked = 0;
  /** What the last trick still sets off. The next one is tried out after it. */
  private joke = Promise.resolve();

  protected override opens(): void {
    if (this.canMove) this.sound('order');
  }
  protected override asks(): void {}
  /** Every plan has its own line. */
  protected override lay(): void {}

  protected override async solved(): Promise<void> {
    const number = this.asked + 1;
    await this.joke;
    this.sound('sound/Red');
    this.worked++;
    await this.wait(0.4);
    this.sound(`trick${number}`);
    const joke = [this.praises, this.hides, this.begs, this.leaves][number - 1].call(this);
    if (this.worked === tricks.length) {
      await joke;
      await this.isCaught();
      return;
    }
    this.joke = joke.then(() => this.rest());
    await this.wait(said);
  }

  private rest(): void {
    this.loop('mother', 'rest');
    this.loop('boy', 'rest');
  }

  private async answers(number: number, clip: string): Promise<void> {
    this.loop('mother', clip);
    this.sound(`reply${number}`);
    await this.wait(1.7);
  }

  private async praises(): Promise<void> {
    this.loop('boy', 'praise');
    await this.wait(said);
    await this.answers(1, 'flattered');
  }

  private async hides(): Promise<void> {
    await this.wait(0.9);
    this.sound('hide');
    await this.move('boy', 0.3, { opacity: 0 });
    await this.answers(2, 'searches');
    await this.move('boy', 0.3, { opacity: 255 });
  }

  private async begs(): Promise<void> {
    this.loop('boy', 'beg');
    await this.wait(said);
    await this.answers(3, 'amazed');
  }

  private async leaves(): Promise<void> {
    const { x } = this.child('boy');
    await this.wait(1);
    this.loop('boy', 'run');
    this.sound('run');
    await this.move('boy', 0.7, { x: 520 }, 'quadIn');
    await this.answers(4, 'angry');
    if (this.worked === tricks.length) return;
    this.loop('boy', 'back');
    await this.move('boy', 0.9, { x });
  }

  /** All four are used up. */
  private async isCaught(): Promise<void> {
    this.child('boy').x = Math.min(this.child('boy').x, 470);
    this.loop('boy', 'back');
    await this.move('boy', 0.8, { x: 170 });
    this.loop('boy', 'cries');
    this.loop('mother', 'wins');
    this.show('bag');
    await this.hears('OHOHOH');
  }

  /** A sign in its place stays. */
  protected override wrongOnes(tiles: SlotTile[]): SlotTile[] {
    const { answer } = tricks[this.asked];
    return tiles.filter(({ face }, i) => face !== answer[i]);
  }

  protected override missed(tiles: SlotTile[]): void {
    const isHard = ['苦', '肉'].every((sign) => tiles.some(({ face }) => face === sign));
    this.sound(isHard ? 'hurts' : 'lost');
  }
}
