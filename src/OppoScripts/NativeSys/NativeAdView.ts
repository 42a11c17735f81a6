/*
 * Shows one ad as a pop-up and closes it again. NativeSys calls open, which fills in the picture
 * and text and lets the middle grow. Both buttons end in CloseView, which shrinks it, destroys the
 * node, runs the caller's callback and then frees the ad. Clicks go back to the NativeSys on the
 * canvas, since that holds the ad they are reported for.
 */
import { gameConfig } from '../../engines/configs/gameConfig';
import { gameEngine } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label, Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import { NativeSys } from './NativeSys';

/** As much room as the picture has. */
export const frame = { width: 540, height: 300 };

/** An ad in the game's own look. Only who asks to see more counts as a click, never who closes it. */
export class NativeAdView extends Component {
  GoNextText: Label | null = null;
  CLoseBtn: Node | null = null;
  Img: Sprite | null = null;
  dec: Label | null = null;
  center: Node | null = null;
  CloseCall: (() => void) | undefined;
  readonly JumpProb = stage.random();
  private isClosing = false;

  /**
   * The draw is made once per pop-up, so the label and the later tap are judged by the same
   * number. With NATIVE_JUMP_PROB at 0.3, a draw of 0.5 offers more and one of 0.2 only closes.
   */
  private get offersMore(): boolean {
    return NativeSys.IPBLOCK !== 1 && this.JumpProb > gameConfig.NATIVE_JUMP_PROB;
  }

  override onLoad(): void {
    if (this.GoNextText) this.GoNextText.text = this.offersMore ? '查看详情' : '点击关闭';
    const { CLoseBtn } = this;
    if (CLoseBtn) {
      CLoseBtn.scale = gameConfig.NATIVE_CLOSE_SIZE / CLoseBtn.width;
      // Divided by the scale so that it still comes to 88 once scaled: at a scale of 0.5 it is
      // 176.
      CLoseBtn.touchSize = 88 / CLoseBtn.scale;
    }
    if (gameConfig.IMG_CANCLICK === 1) {
      this.Img?.node.on('touchstart', () => this.ShowNative(), this);
    }
  }

  open(picture: string, words: string, closed?: () => void): void {
    const { Img, dec, center } = this;
    this.CloseCall = closed;
    if (dec) dec.text = words;
    if (Img) {
      Img.picture = picture;
      Img.zoom = 1;
      const { width, height } = Img.node;
      // The smaller ratio keeps the whole picture inside the frame: 640 by 320 gives min(0.84,
      // 0.94), so it shows at 540 by 270.
      Img.zoom = Math.min(frame.width / width, frame.height / height);
    }
    if (!center) return;
    center.scale = 0.1;
    tween(center).to(0.3, { scale: 1 }, 'backOut').start();
  }

  OnBtnNext(): void {
    if (this.offersMore) this.ShowNative();
    this.CloseView();
  }
  OnBtnX(): void {
    this.CloseView();
  }

  /** The player wants to see more. */
  ShowNative(): void {
    gameEngine.Canvas()?.get(NativeSys)?.ClickReport();
  }

  CloseView(): void {
    // Further taps during the 0.3 seconds of shrinking must not run the callback twice.
    if (this.isClosing || !this.center) return;
    this.isClosing = true;
    tween(this.center)
      .to(0.3, { scale: 0.1 }, 'backIn')
      .call(() => {
        this.node.destroy();
        this.CloseCall?.();
        gameEngine.Canvas()?.get(NativeSys)?.ClearNative();
      })
      .start();
  }
}
