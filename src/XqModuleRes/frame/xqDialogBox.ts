/*
 * Asks a question and hands the answer to the onResult of its options. showDialogBox stores the
 * options and fills in the words, start plays the opening animation, and both buttons end up in
 * onBtnOkCancel. A no, or a yes that costs nothing, goes straight to close; a yes with a price
 * goes through watchOne, one video for each tap, until enough are counted. The options, the count
 * of watched videos and the flag for a given answer are shared by these steps.
 */
import { modules } from '../../engines/core';
import { DialogBox, type DialogOptions } from '../../engines/modules/uiModule/popUps';
import { watchVideo } from '../../engines/watchVideo';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import type { btButton } from './btButton';
import { closePopUp } from './closePopUp';

/** A question with two answers. */
export class xqDialogBox extends DialogBox {
  showNode: Node | null = null;
  lbTitle: Label | null = null;
  lbMessage: Label | null = null;
  btOk: btButton | null = null;
  btCancel: btButton | null = null;
  lbVideoCount: Label | null = null;
  lookVideoNode: Node | null = null;
  private options: DialogOptions | null = null;
  private watched = 0;
  private hasAnswered = false;

  showDialogBox(options: DialogOptions): void {
    this.options = options;
    const { title, message, ok, cancel, videos } = options;
    if (this.lbTitle) this.lbTitle.text = title;
    if (this.lbMessage) this.lbMessage.text = message;
    this.btOk?.setButtonText(ok);
    this.btCancel?.setButtonText(cancel);
    if (this.lookVideoNode) this.lookVideoNode.active = videos > 0;
    this.onUpdateLookVideoCount();
  }

  override start(): void {
    this.showAction();
  }
  showAction(): void {
    modules().uiControlModule.showHideDialogAnimation(this.showNode, true);
  }
  hideAction(): void {
    closePopUp(this, this.showNode);
  }

  onBtnOkCancel(_event: TouchEvent, answer: string): void {
    // Taps are ignored until there are options, and again once an answer was given, for instance
    // while the board is still closing.
    if (!this.options || this.hasAnswered) return;
    if (answer === 'ok' && this.options.videos > 0) void this.watchOne(this.options);
    else this.close(answer === 'ok');
  }

  /**
   * With videos = 2 the first reward makes watched 1, the label reads "(1/2)" and the dialog stays
   * open; the second makes it 2, and over closes with a yes.
   */
  private async watchOne({ videos, videoTag }: DialogOptions): Promise<void> {
    const earned = () => {
      this.watched++;
    };
    // The end of a video does not count by itself: watched rises in earned alone, so a video that
    // was broken off leaves the question open.
    const over = () => {
      this.onUpdateLookVideoCount();
      if (this.watched >= videos) this.close(true);
    };
    const failed = () => modules().uiControlModule.showMessageBox('视频观看失败');
    await watchVideo(videoTag, 'everything', { earned, failed, over });
  }

  onUpdateLookVideoCount(): void {
    // One video needs no count, since the picture on the button already tells of it; the label is
    // then empty.
    const videos = this.options?.videos ?? 0;
    if (!this.lbVideoCount) return;
    this.lbVideoCount.text = videos > 1 ? `(${this.watched}/${videos})` : '';
  }

  /** Answers once, then goes. Only a video that was watched after all turns a no into a yes. */
  private close(agreed: boolean): void {
    // With one video, a tap on yes followed by no reports false at once. If the reward still
    // comes, watched reaches 1 and onResult is called again with true, so a caller must be able to
    // take a yes after a no.
    if (this.hasAnswered) {
      if (agreed) this.options?.onResult(true);
      return;
    }
    // Set before the callback, so that a tap during it finds the question already answered.
    this.hasAnswered = true;
    this.options?.onResult(agreed);
    this.hideAction();
  }
}
