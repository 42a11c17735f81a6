// Characters are judged one after the other, also when a whole phrase is typed at once. The keyboard stays.
import type { Node } from '../../stage/node';
import { charactersOf, TypedLevel } from './TypedLevel';
import type { Find, Verse } from './types';

export abstract class OneByOne<Data extends Find | Verse> extends TypedLevel<Data> {
  protected queue: string[] = [];
  private isAnim = false;

  override onLoad(): void {
    super.onLoad();
    this.InputEditor.keeps = charactersOf;
  }

  protected abstract readonly accepted: string;
  /** A character of the answer that was typed before. */
  protected abstract repeats(character: string): void;
  /** Where it goes, after it was looked at. */
  protected abstract keeps(character: string, shown: Node): Promise<void>;
  protected abstract readonly isDone: boolean;
  protected abstract wins(): void;

  protected override OnEditChange(): void {
    const { InputEditor: box } = this;
    const typed = [...box.text];
    // In a sentence, or after the name of a poem, only the answer counts.
    const meant = typed.filter((character) => this.accepted.includes(character));
    this.queue.push(...(meant.length > 0 ? meant : typed.slice(0, 1)));
    box.text = '';
    void this.judgeAll();
  }

  private async judgeAll(): Promise<void> {
    if (this.isAnim) return;
    this.isAnim = true;
    while (this.queue.length > 0 && !this.hadEnd) {
      await this.checkWordIsRight(this.queue.shift() as string);
    }
    this.isAnim = false;
  }

  private async checkWordIsRight(character: string): Promise<void> {
    if (!this.accepted.includes(character)) {
      this.sound('mainSound/wrong');
      this.interrupt('none');
      this.takes(false);
      await this.wait(0.3);
      return;
    }
    if (this.CurrStr.includes(character)) {
      this.sound('mainSound/wrong');
      this.repeats(character);
      await this.wait(0.3);
      return;
    }
    this.CurrStr += character;
    this.takes(true);
    const shown = await this.popsUp(character);
    // Begun anew meanwhile.
    if (!this.CurrStr.includes(character)) {
      shown.destroy();
      return;
    }
    const kept = this.keeps(character, shown);
    if (!this.isDone) return;
    this.closes();
    await kept;
    this.wins();
  }
}
