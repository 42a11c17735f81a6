// Riddles on a night of lanterns. Every right answer lights one.
import type { Label } from '../../../stage/looks';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { riddles } from './riddles';

export class level136 extends SlotsLevel {
  readonly questions = riddles;
  protected override readonly reusesTiles = true;
  /** What kind of answer is wanted, and then the answer. */
  words!: Label;

  protected override opens(): void {
    if (this.asked === 0 && this.canMove) this.sound('ask');
  }

  protected override asks(): void {
    for (const i of riddles.keys()) this.child(`riddle/pictures${i + 1}`).active = i === this.asked;
    this.words.text = riddles[this.asked].kind;
    this.loop('girl', 'thinks');
    this.child('riddle').opacity = 0;
    void this.move('riddle', 0.2, { opacity: 255 });
  }

  protected override async solved(): Promise<void> {
    const number = this.asked + 1;
    this.words.text = `(${riddles[this.asked].means})`;
    this.sound('light');
    void this.move(`lantern${number}`, 0.4, { opacity: 255, scale: 1.25 }, 'backOut');
    this.loop('girl', 'glad');
    this.loop('master', 'glad');
    await this.hears(`${number}`);
    this.loop('master', 'rest');
    if (number < riddles.length) await this.move('riddle', 0.2, { opacity: 0 });
  }

  protected override missed(tiles: SlotTile[]): void {
    this.sound(this.replyTo(tiles));
  }

  override timeIsUp(): void {
    this.sound('late');
    super.timeIsUp();
  }
}
