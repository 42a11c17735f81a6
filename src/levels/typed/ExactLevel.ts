import { charactersOf, TypedLevel } from './TypedLevel';
import type { Exact } from './types';

/** Whoever closes the keyboard to look at the tips, or opens it again, is still writing. */
const afterthought = 0.6;

export class ExactLevel extends TypedLevel<Exact> {
  private readonly judges = () => this.judge();

  override onLoad(): void {
    super.onLoad();
    this.InputEditor.keeps = charactersOf;
    this.InputEditor.node.on('editing-began', () => this.unschedule(this.judges), this);
  }
  override OnTips(): void {
    this.unschedule(this.judges);
    super.OnTips();
  }
  override pauseGame(): void {
    this.unschedule(this.judges);
    super.pauseGame();
  }

  protected override OnEditChange(): void {
    this.CurrStr = this.InputEditor.text;
    if (this.CurrStr) this.sound('mainSound/pvb1');
  }

  protected override OnEditorEnd(): void {
    if (this.isRunning) this.scheduleOnce(this.judges, afterthought);
  }

  private judge(): void {
    if (!this.CurrStr) return;
    const isRight = this.CurrStr === this.data.answer;
    this.takes(isRight);
    this.sound(`mainSound/${isRight ? 'zaojuwin' : 'zaojulose'}`);
    if (isRight) {
      this.sound('right');
      this.Win(2);
    } else this.Lose();
    this.closes();
  }
}
