import { stage } from '../../stage/stage';
import { shortOf, TypedLevel } from './TypedLevel';
import type { Exact } from './types';

/** All that was typed is the answer, as soon as the keyboard closes. */
export class ExactLevel extends TypedLevel<Exact> {
  protected override OnEditChange(): void {
    const before = [...this.CurrStr].length;
    this.CurrStr = this.InputEditor.text;
    const added = [...this.CurrStr].slice(before).join('');
    if (added) void this.addWord(added).then((shown) => shown.destroy());
  }

  /** Whoever looks at the tips still thinks. */
  override OnTips(): void {
    this.InputEditor.blur(true);
    super.OnTips();
  }
  /** A mouse takes the keyboard away before it has clicked on them. */
  private get isLeaving(): boolean {
    return stage.touch.touches.some(({ target }) => target.getAbove(ExactLevel) !== this);
  }

  protected override OnEditorEnd(): void {
    if (!this.CurrStr || this.isLeaving) return;
    const isRight = shortOf(this.CurrStr) === this.data.Anser;
    this.takes(isRight);
    if (isRight) void this.wins();
    else {
      this.sound('mainSound/zaojulose');
      this.Lose();
    }
    this.closes();
  }

  private async wins(): Promise<void> {
    this.sound('mainSound/zaojuwin');
    this.interrupt('right');
    this.Win(2);
    const rebus = this.child('rebus');
    const shown = await this.popsUp(this.data.Anser);
    for (const part of rebus.children) part.active = false;
    await this.move(shown, 0.4, { x: rebus.x, y: rebus.y, scale: 1.25 }, 'quadInOut');
  }
}
