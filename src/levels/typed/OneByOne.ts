// Characters are typed one at a time: each is judged at once, and the keyboard closes.
import type { Node } from '../../stage/node';
import { shortOf, TypedLevel } from './TypedLevel';
import type { Find, Verse } from './types';

export abstract class OneByOne<Data extends Find | Verse> extends TypedLevel<Data> {
  /** A character of the answer that was typed before. */
  protected abstract repeats(character: string): void;
  /** Where it goes, after it was looked at. */
  protected abstract keeps(character: string, shown: Node): Promise<void> | void;
  protected abstract readonly isDone: boolean;
  protected abstract wins(): void;

  /** Anything but a single character waits until it is deleted, or until the keyboard closes. */
  protected override OnEditChange(): void {
    const text = shortOf(this.InputEditor.text);
    if (/^\p{Script=Han}$/u.test(text)) void this.checkWordIsRight(text);
  }
  protected override OnEditorEnd(): void {
    this.InputEditor.text = '';
  }

  private async checkWordIsRight(character: string): Promise<void> {
    this.InputEditor.blur();
    if (!this.data.Anser.includes(character)) {
      this.sound('mainSound/wrong');
      this.interrupt('none');
      this.takes(false);
      return;
    }
    if (this.CurrStr.includes(character)) {
      this.sound('mainSound/wrong');
      this.repeats(character);
      return;
    }
    this.CurrStr += character;
    this.takes(true);
    void this.rests();
    const shown = await this.addWord(character);
    // Begun anew meanwhile.
    if (!this.CurrStr.includes(character)) {
      shown.destroy();
      return;
    }
    await this.keeps(character, shown);
    if (this.isDone) this.wins();
  }

  /** The keyboard can't be opened again at once. */
  private async rests(): Promise<void> {
    if (this.isDone) {
      this.closes();
      this.InputEditor.text = '';
      return;
    }
    this.InputEditor.enabled = false;
    await this.wait(0.8);
    this.InputEditor.enabled = true;
  }
}
