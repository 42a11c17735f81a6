import { stage } from '../../stage/stage';
import { TypedLevel } from './TypedLevel';
import type { Reply } from './types';

/** Whether one of the words is in the text, where no "don't" stands before it. */
export function says(text: string, words: string): boolean {
  return words.split(' ').some((word) => {
    for (let at = text.indexOf(word); at >= 0; at = text.indexOf(word, at + 1)) {
      if (!/[不别没]许?$/.test(text.slice(0, at))) return true;
    }
    return false;
  });
}

/** An open question: whatever is written wins, and is answered. */
export class ReplyLevel extends TypedLevel<Reply> {
  OnBtnConfim(): void {
    if (this.hadEnd) return;
    // The last word may still be on its way.
    this.InputEditor.blur();
    this.CurrStr = this.InputEditor.text;
    if (!this.CurrStr) {
      this.interrupt('empty');
      return;
    }
    const { praise, hears, unkind } = this.data;
    const has = ([words]: [string, string]) => says(this.CurrStr, words);
    if (unkind && has(unkind) && this.warnsFirst('unkind')) {
      this.takes(false);
      return;
    }
    this.takes(true);
    this.interrupt(`heard${hears.findIndex(has)}`);
    this.Win(2.4, praise[Math.floor(stage.random() * praise.length)]);
    this.closes();
  }
}
