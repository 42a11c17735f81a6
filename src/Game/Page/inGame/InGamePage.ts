import { gameEngine } from '../../../engines/gameEngine';
import { watchVideo } from '../../../engines/watchVideo';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';
import { PageBase } from '../../Base/PageBase';
import { GAME_EVENT, PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import type { InGamePageArgs } from '../../pageArgs';
import { hasPowerFor, offerPower, playAgain, playLevel } from '../../playLevel';

/** The bar above and below a level. */
export class InGamePage extends PageBase {
  tipsShow: Label | null = null;
  levelShow: Label | null = null;
  /** The words around the number. */
  ordinal: Node | null = null;
  titleKuang: Node | null = null;
  tipsContent = '';
  /** When the level came. */
  private since = 0;

  override onLoad(): void {
    const got = (flag: 'GotTips' | 'GotAnswer') => () => {
      mainRoot[flag] = true;
    };
    gameEngine.on(GAME_EVENT.ON_TIPS_GOT, got('GotTips'), this);
    gameEngine.on(GAME_EVENT.ON_ANSWER_GOT, got('GotAnswer'), this);
  }

  override start(): void {
    const frame = this.titleKuang;
    if (frame) tween(frame).by(0.5, { width: 30 }).start();
  }

  override async OnPageOpen(args: InGamePageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    // A new level: its tips have not been asked for yet.
    PageBase.isPlaySound = false;
    this.since = stage.time;
    if (this.tipsShow) this.tipsShow.text = args.title;
    this.tipsContent = args.tips;
    const { runningNumber, running } = mainRoot.levelSystem;
    // A level that stands in no list has a name instead.
    const number = runningNumber ? `${runningNumber}` : running?.record.levelTitle;
    if (this.levelShow) this.levelShow.text = number ?? '';
    if (this.ordinal) this.ordinal.active = runningNumber > 0;
    return opened;
  }

  /** A finger may still lie on a button here while the page of a won or lost level comes. */
  private get isOver(): boolean {
    const { pageMap } = mainRoot.uiSystem;
    return pageMap.has(PAGE.WINPAGE) || pageMap.has(PAGE.LOSEPAGE);
  }

  OnTipsBtn(): void {
    if (PageBase.isPlaySound || this.isOver) return;
    PageBase.isPlaySound = true;
    gameEngine.emit(GAME_EVENT.ON_BTN_TIPS);
  }

  OnOpenPauseBtn(): void {
    if (this.isOver) return;
    void mainRoot.UISystem.OpenPage(PAGE.PAUSEPAGE, { mode: this.m_mode });
  }

  /** The last of several quick taps is not meant for the level that has just come. */
  private get isTapTooMany(): boolean {
    return stage.time - this.since < 1;
  }

  /** Without enough power the level begins again for nothing, and more power is offered. */
  async OnRestartBtn(): Promise<void> {
    if (this.isTapTooMany) return;
    const { m_mode: mode } = this;
    if (hasPowerFor(mode)) {
      await playAgain(mode, { isPaid: true, leave: () => mainRoot.uiSystem.CloseAllPage() });
    } else if (await playAgain(mode)) offerPower();
  }

  async OnNextLevelBtn(): Promise<void> {
    if (this.isTapTooMany) return;
    const { levelSystem, uiSystem } = mainRoot;
    if (levelSystem.isSkipped) return this.openNext();
    const { m_mode: mode } = this;
    const { runningNumber: number } = levelSystem;
    const earned = () => {
      // It may come so late that another level runs by now, or none.
      const page = uiSystem.pageMap.get(PAGE.INGAMEPAGE);
      if (page instanceof InGamePage) page.skip();
      else if (number) levelSystem.AddLevel(mode, 1, number);
    };
    await watchVideo('看视频跳关', 'director', { earned });
  }

  /** What is paid for is stored at once: the next level may not open. */
  private skip(): void {
    const { levelSystem } = mainRoot;
    const { runningNumber: number } = levelSystem;
    // After a level that stands in no list the player goes on where the list was left.
    if (number) levelSystem.AddLevel(this.m_mode, 1, number);
    levelSystem.isSkipped = true;
    void this.openNext();
  }
  private async openNext(): Promise<void> {
    await playLevel(this.m_mode, { fresh: true, leave: () => this.ClosePage() });
  }
}
