import { modules, services } from '../../engines/core';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';

export interface DialogOptions {
  title: string;
  message: string;
  /** OK plays a rewarded video; the answer is yes once so many have been watched. */
  videos: number;
  ok: string;
  cancel: string;
  /** Why the videos are shown. */
  videoTag: string;
  onResult: (agreed: boolean) => void;
}

/** A question with two answers. */
export class xqDialogBox extends Component {
  showNode: Node | null = null;
  lbTitle: Label | null = null;
  lbMessage: Label | null = null;
  lbOk: Label | null = null;
  lbCancel: Label | null = null;
  lbVideoCount: Label | null = null;
  lookVideoNode: Node | null = null;
  private options: DialogOptions | null = null;
  private watched = 0;
  private isBusy = false;

  showDialogBox(options: DialogOptions): void {
    this.options = options;
    const { title, message, ok, cancel, videos } = options;
    const texts: [Label | null, string][] = [
      [this.lbTitle, title],
      [this.lbMessage, message],
      [this.lbOk, ok],
      [this.lbCancel, cancel],
    ];
    for (const [label, text] of texts) if (label) label.text = text;
    if (this.lookVideoNode) this.lookVideoNode.active = videos > 0;
    this.onUpdateLookVideoCount();
  }

  override start(): void {
    modules().uiControlModule.showHideDialogAnimation(this.showNode, true);
  }

  onBtnOkCancel(_event: TouchEvent, answer: string): void {
    if (!this.options || this.isBusy) return;
    if (answer === 'ok' && this.options.videos > 0) this.watchOne(this.options);
    else this.close(answer === 'ok');
  }

  private watchOne({ videos, videoTag }: DialogOptions): void {
    this.isBusy = true;
    stage.freeze();
    services()
      .miniGameSrv.getAppApiInstance()
      .loadAndShowVideoAd(
        () => {
          stage.thaw();
          this.watched++;
        },
        () => {
          stage.thaw();
          modules().uiControlModule.showMessageBox('视频观看失败');
        },
        () => {
          stage.thaw();
          this.isBusy = false;
          this.onUpdateLookVideoCount();
          if (this.watched >= videos) this.close(true);
        },
        videoTag,
      );
  }

  onUpdateLookVideoCount(): void {
    const videos = this.options?.videos ?? 0;
    if (!this.lbVideoCount) return;
    this.lbVideoCount.text = videos > 1 ? `(${this.watched}/${videos})` : '';
  }

  /** Answers once, then goes. */
  private close(agreed: boolean): void {
    this.isBusy = true;
    this.options?.onResult(agreed);
    modules().uiControlModule.showHideDialogAnimation(this.showNode, false, () =>
      this.node.destroy(),
    );
  }
}
