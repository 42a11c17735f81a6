// Somebody wants words in their places, and says what comes of them.
import { SlotsLevel } from '../slots/SlotsLevel';
import type { SlotTile } from '../slots/SlotTile';

export abstract class WordsLevel extends SlotsLevel {
  protected override readonly rightSound: string = 'mainSound/zaojuwin';

  protected override opens(): void {
    if (this.canMove) this.sound('sound/asks');
  }
  protected override asks(): void {}

  /** Whoever is wrong once sees where; after that it is over. */
  protected override missed(tiles: SlotTile[]): void {
    const joke = this.jokeOn(tiles);
    this.loop('host', 'cross');
    if (this.misses === 1 && !joke) {
      this.sound('sound/again');
      this.scheduleOnce(() => this.hadEnd || this.loop('host', 'rest'), 1.5);
      return;
    }
    this.sound('mainSound/zaojulose');
    this.Lose(1.2, joke);
  }
  /** What the lose page says to an answer that somebody had in mind. */
  protected jokeOn(_tiles: SlotTile[]): string | undefined {
    return undefined;
  }
}
