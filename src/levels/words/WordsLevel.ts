// Somebody wants words in their places, and says what comes of them.
import { SlotsLevel } from '../slots/SlotsLevel';
import type { SlotTile } from '../slots/SlotTile';

export abstract class WordsLevel extends SlotsLevel {
  protected readonly rightSound: string = 'mainSound/zaojuwin';
  protected readonly wrongSound: string = 'mainSound/wrong';
  private misses = 0;

  protected override opens(): void {
    if (this.canMove && this.misses === 0) this.sound('sound/asks');
  }

  protected override async solved(tiles: SlotTile[]): Promise<void> {
    await this.hears(this.rightSound);
    await this.takes(tiles);
  }
  /** What somebody has to say to a right row. */
  protected abstract takes(tiles: SlotTile[]): Promise<void>;

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.refuse(tiles);
    await this.hears(this.wrongSound);
    this.replies(tiles);
    if (!this.hadEnd) this.sendHome(this.wrongOnes(tiles));
  }
  /** Those of a wrong row that go home. */
  protected abstract wrongOnes(tiles: SlotTile[]): SlotTile[];

  /** Whoever is wrong once sees where, and hears what the words say; after that it is over. */
  protected replies(tiles: SlotTile[]): void {
    this.misses++;
    const text = this.written(tiles);
    const [joke, why] = Object.entries(this.silly).find(([one]) => text.includes(one)) ?? [];
    if (this.misses === 1) {
      this.objects(joke ?? 'again');
      return;
    }
    this.loop('host', 'cross');
    this.sound('mainSound/zaojulose');
    this.Lose(1.2, why);
  }
  protected objects(says: string): void {
    this.loop('host', 'cross');
    this.interrupt(`sound/${says}`);
    this.scheduleOnce(() => this.hadEnd || this.loop('host', 'rest'), 1.5);
  }
  /** What people may write, and what is said to it. */
  protected get silly(): Record<string, string> {
    return {};
  }
  /** What stands there now. */
  protected written(tiles: SlotTile[]): string {
    return tiles.map(({ face }) => face).join('');
  }
}
