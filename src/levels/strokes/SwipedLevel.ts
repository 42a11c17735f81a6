import { strokeLevel } from './strokeLevel';

/** A tap takes a stroke or gives it back, a swipe takes several. What was handed in is judged for a second. */
export class SwipedLevel extends strokeLevel {
  /** Somebody has been told just now that nothing is taken. */
  private isTold = false;

  protected override whenNothing(): void {
    const { none = '', saysNoneOnce } = this.data.clips;
    if (!this.isTold || !saysNoneOnce) this.sound(none);
    if (this.isTold) return;
    this.isTold = true;
    this.tell('请选中笔画');
    this.scheduleOnce(() => {
      this.isTold = false;
    }, 2);
  }

  protected override whenFound(): void {
    void this.judges('duiNode', 'PinYinNode');
  }

  protected override whenWrong(): void {
    this.sound('mainSound/error');
    void this.judges('cuoNode');
  }

  protected override whenKnown(): void {
    this.sound('mainSound/error');
    this.tell('重复回答');
    this.whenWrong();
  }

  override reStartBtnEvent(): void {
    if (this.isPlaySound || this.parseArray().length > 0) super.reStartBtnEvent();
    else this.sound(this.data.clips.none ?? '');
  }
}
