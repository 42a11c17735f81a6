import type { Node } from '../../stage/node';
import { Patience } from '../baseScript/Patience';
import type { Board } from '../strokes/Board';
import { byEase, riddleOf } from '../strokes/riddles';
import { OneByOne } from './OneByOne';
import type { Find } from './types';

export class FindLevel extends OneByOne<Find> {
  board!: Board;
  private readonly patience = new Patience(22);
  /** What the host asks for until it is found. */
  private wanted = '';

  protected get accepted(): string {
    return this.data.hides + this.data.also;
  }
  protected get isDone(): boolean {
    return this.CurrStr.length >= this.data.goal;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.hadEnd && this.patience.ends(dt)) this.help();
  }

  poke(): void {
    if (this.hadEnd) return;
    void this.react('host', { clip: 'talks', idle: 'rest' });
    this.help();
  }

  /** A riddle first; who does not solve it is shown how the answer sounds, and can type that. */
  private help(): void {
    this.patience.renew();
    if (this.wanted) {
      this.board.expect(this.wanted);
      this.interrupt(`ask-${this.wanted}`);
      return;
    }
    const { word, hides } = this.data;
    const missing = [...hides].filter(
      (one) => !this.CurrStr.includes(one) && riddleOf(one, word) !== undefined,
    );
    const [easiest] = byEase(
      missing.map((character) => ({ character })),
      word,
    );
    if (!easiest) return;
    this.wanted = easiest.character;
    this.interrupt(`ask-${this.wanted}`);
  }

  protected override repeats(character: string): void {
    this.interrupt('again');
    this.board.point(character);
  }

  protected override async keeps(character: string, shown: Node): Promise<void> {
    this.patience.renew();
    if (character === this.wanted) this.wanted = '';
    this.board.expect(undefined);
    await this.board.hang(character, shown);
  }

  protected override wins(): void {
    this.sound('mainSound/zaojuwin');
    this.board.cheer();
    this.Win(this.data.goal > 10 ? 2 : 1);
  }
}
