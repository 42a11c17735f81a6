/*
 * Shows a level's tip and answer, each under a cover until the player has earned it. Opening reads
 * the level's text, sizes the page, fills both sheets and pauses the game; closing wakes the
 * level. What has been uncovered is kept in `mainRoot.GotTips` and `mainRoot.GotAnswer` rather
 * than in the page, so `showCovers` has to run after either of them changes.
 */
import { ads } from '../../../engines/ads';
import { device, inSmallGameHost } from '../../../engines/device';
import { gameEngine, modules } from '../../../engines/gameEngine';
import { watchVideo } from '../../../engines/watchVideo';
import type { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { PageBase } from '../../Base/PageBase';
import { GAME_EVENT } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import type { TipsPageArgs } from '../../pageArgs';
import { wakeLevel } from '../../travel';
import { showPicture } from '../showPicture';
import { type Content, longest, readTips } from './readTips';
import { TipsSheet } from './TipsSheet';

const sheetHeight = 560;
const longSheetHeight = 781.5;
/**
 * Only words can need the long sheet. Exactly 40 characters still fit the short one, and line
 * breaks put between list items count too.
 */
const isLong = (content: Content) => content.kind === 'words' && content.words.length > longest;

/** A tip and an answer under covers. What was uncovered stays so for the whole attempt. */
export class TipsPage extends PageBase {
  board: Node | null = null;
  sign: Node | null = null;
  /** Does the same as the button below. */
  close: Node | null = null;
  tipNode: Node | null = null;
  answerNode: Node | null = null;
  /** Covers the tip. */
  ad1: Node | null = null;
  /** Cover the answer: before the tip is shown, and after. */
  ad3: Node | null = null;
  ad2: Node | null = null;
  adIcon: Node | null = null;
  teshu: Node | null = null;
  answerSprite: Sprite | null = null;
  kuang: Node | null = null;
  /** What closed it. */
  private tap: TouchEvent | undefined;
  /**
   * The answer as it was read, kept for the tap that opens its larger picture.
   */
  private big: Content | null = null;

  override async OnPageOpen(args: TipsPageArgs): Promise<void> {
    // The promise is returned at the end and not awaited here, so the page is laid out and filled
    // without waiting for it.
    const opened = super.OnPageOpen(args);
    const running = mainRoot.levelSystem.running;
    const { tip, answer } = readTips(args.tips, running?.tipsView);
    // Heights come before `fill`, because the sheets fit their letters and pictures to the height
    // of their node.
    this.layOut(isLong(tip) || isLong(answer) ? longSheetHeight : sheetHeight);
    this.tipNode?.get(TipsSheet)?.fill(tip);
    this.answerNode?.get(TipsSheet)?.fill(answer);
    this.big = answer;
    this.showCovers();
    if (this.adIcon) this.adIcon.active = inSmallGameHost();
    gameEngine.emit(GAME_EVENT.GAME_PAUSE);
    return opened;
  }

  private layOut(height: number): void {
    for (const sheet of [this.tipNode, this.answerNode, this.ad1, this.ad2, this.ad3]) {
      if (sheet) sheet.height = height;
    }
    // For 560 the board is 710 high, sign and close button stand at 355 and the button below at
    // -432.
    if (this.board) this.board.height = height + 150;
    for (const one of [this.sign, this.close]) if (one) one.y = height / 2 + 75;
    const button = this.btnRoot?.children[0];
    if (button) button.y = -height / 2 - 152;
  }

  private showCovers(): void {
    const { GotTips, GotAnswer } = mainRoot;
    // At first `ad1` and `ad3` show; with the tip earned, the tip and `ad2`; with both earned,
    // only the two sheets.
    const shown: [Node | null, boolean][] = [
      [this.tipNode, GotTips],
      [this.answerNode, GotAnswer],
      [this.ad1, !GotTips],
      [this.ad3, !GotTips && !GotAnswer],
      [this.ad2, GotTips && !GotAnswer],
    ];
    for (const [node, isShown] of shown) if (node) node.active = isShown;
  }

  async onClickTip(): Promise<void> {
    // In a small game host the tip is uncovered by the `earned` callback of the video. Elsewhere
    // it opens at once, and the ad on Android is not waited for.
    if (inSmallGameHost()) {
      await watchVideo('看视频获取提示', 'everything', { earned: () => this.ClickTip() });
      return;
    }
    if (device.system === 'android') ads.showAdVideo();
    this.ClickTip();
  }
  ClickTip(): void {
    mainRoot.GotTips = true;
    this.showCovers();
  }

  async onClickAnswer(): Promise<void> {
    if (!mainRoot.GotTips) {
      modules().uiControlModule.showMessageBox('请先解锁提示');
      return;
    }
    const earned = () => {
      mainRoot.GotAnswer = true;
      this.showCovers();
    };
    await watchVideo('看视频获取答案', 'everything', { earned });
  }

  OnRewardBtn(tap?: TouchEvent): void {
    // Stored before `ClosePage`, since `OnPageClose` passes it on to `wakeLevel`.
    this.tap = tap;
    PageBase.isPlaySound = false;
    this.onReward?.();
    this.ClosePage();
  }
  /** Whoever closes it, the level goes on. */
  override OnPageClose(): void {
    wakeLevel(this.tap);
    super.OnPageClose();
  }

  // ---- the answer's large picture

  clickAnswerEvent(): void {
    const { big, answerSprite, kuang, teshu } = this;
    // Only a picture with a larger version opens. If that one cannot be shown, the overlay stays
    // closed.
    if (big?.kind !== 'picture' || !big.big || !answerSprite || !teshu) return;
    const { picture, width, height } = big.big;
    if (!showPicture(answerSprite, picture, width, height)) return;
    // The frame is 40 higher than the picture's box, so 967 gives 1007.
    if (kuang) kuang.height = height + 40;
    teshu.active = true;
  }
  returnDaSprite(): void {
    if (this.teshu) this.teshu.active = false;
  }
}
