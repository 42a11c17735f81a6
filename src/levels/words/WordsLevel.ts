// Somebody wants words in their places, and says what comes of them.
import { SlotsLevel } from '../slots/SlotsLevel';

export abstract class WordsLevel extends SlotsLevel {
  protected override readonly rightSound: string = 'mainSound/zaojuwin';
  protected override readonly wrongSound: string = 'mainSound/zaojulose';

  protected override opens(): void {
    if (this.canMove) this.sound('asks');
  }
  protected override asks(): void {}

  poke(): void {
    if (this.canMove && !this.hadEnd) this.sound('asks');
  }
}
