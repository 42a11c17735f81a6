import { stage } from '../../stage/stage';
import { TypedLevel } from './TypedLevel';
import type { Reply } from './types';

/** An open question: whatever is written wins. */
export class ReplyLevel extends TypedLevel<Reply> {
  protected override readonly rippleBelow = 62;

  /** Here writing makes no sound. */
  protected override OnEditBegan(): void {}

  OnBtnConfim(): void {
    if (this.hadEnd) return;
    // The last word may still be on its way.
    this.InputEditor.blur();
    this.CurrStr = this.InputEditor.text;
    if (!this.CurrStr) return;
    const { praise } = this.data;
    this.takes(true);
    this.Win(1, praise[Math.floor(stage.random() * praise.length)]);
    this.closes();
  }
}
