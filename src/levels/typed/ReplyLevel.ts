import { stage } from '../../stage/stage';
import { says } from './says';
import { TypedLevel } from './TypedLevel';
import type { Reply } from './types';

/** Somebody who teases means it well, and so does who has a kind word as well. */
export const isUnkind = (text: string, { unkind }: Reply): boolean =>
  says(text, unkind.words) === 'yes' && says(text, unkind.unless) !== 'yes';

/** The clip with which the host answers a reply that is not unkind. */
export function answerTo(text: string, { hears }: Reply): string {
  for (const [i, [words, , denied]] of hears.entries()) {
    const said = says(text, words);
    if (said === 'yes') return `heard${i}`;
    if (said === 'denied' && denied) return `denied${i}`;
  }
  return `heard${hears.length - 1}`;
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
    const { data } = this;
    const { praise, unkind } = data;
    const isBad = isUnkind(this.CurrStr, data);
    if (isBad && unkind.asks && this.warnsFirst('unkind')) {
      this.takes(false);
      return;
    }
    this.takes(true);
    this.interrupt(isBad ? 'forgives' : answerTo(this.CurrStr, data));
    this.Win(2.4, isBad ? unkind.ends : praise[Math.floor(stage.random() * praise.length)]);
    this.closes();
  }
}
