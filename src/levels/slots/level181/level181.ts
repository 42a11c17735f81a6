// The great race for the years is over. The medals are handed out once, and the cat has slept through it.
import { SlotsLevel } from '../SlotsLevel';
import { order } from './race';

export class level181 extends SlotsLevel {
  readonly questions = [{ answer: order }];

  protected override opens(): void {
    this.sound('ask');
  }

  protected override solved(): void {
    this.sound('mainSound/zaojuwin');
    this.Win(2);
    this.loop('emperor', 'glad');
    this.show('confetti');
    this.loop('cat', 'awake');
    this.sound('late');
  }

  protected override missed(): void {
    this.sound('mainSound/error');
    this.directLose();
  }
}
