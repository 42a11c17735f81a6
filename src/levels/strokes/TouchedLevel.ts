import { strokeLevel } from './strokeLevel';

/** A stroke that is taken stays so until all are cleared. A wrong answer clears them at once. */
export class TouchedLevel extends strokeLevel {
  protected override whenFound(): void {
    if (this.data.neverRests) this.reStartBtnEvent();
    else void this.judges('PinYinNode').then(() => this.sound(this.data.clips.click));
  }

  protected override whenKnown(): void {
    this.parts.clear();
  }

  protected override whenWrong(): void {
    this.sound('mainSound/zaojulose');
    void this.flash('loseNode');
    this.parts.clear();
  }
}

/** The same with strokes that are pressed like buttons: none can be while an answer is judged. */
export class PressedLevel extends TouchedLevel {
  override onLoad(): void {
    super.onLoad();
    this.parts.accepts = () => !this.isPlaySound && !this.isWin;
  }

  protected override whenKnown(): void {
    this.sound('mainSound/error');
    this.tell('重复回答');
    this.whenWrong();
    void this.judges();
  }

  override reStartBtnEvent(): void {
    this.sound(this.data.clips.click);
    this.parts.clear();
  }
}
