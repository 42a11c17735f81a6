import { gameEngine } from '../../../engines/gameEngine';
import { watchVideo } from '../../../engines/watchVideo';
import { GAME_EVENT } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import type { LosePageArgs } from '../../pageArgs';
import { playAgain } from '../../playLevel';
import { ResultPage } from './ResultPage';

export class LosePage extends ResultPage {
  tipsContent = '';

  override async OnPageOpen(args: LosePageArgs): Promise<void> {
    this.tipsContent = args.tips;
    return super.OnPageOpen(args);
  }

  /** The level's own line comes before what this way to lose has to say. */
  protected lineFor({ loseText }: LosePageArgs): string {
    const file = mainRoot.levelSystem.running;
    return file?.loseLine || loseText || file?.record.loseText || '';
  }

  /** The same level again, for nothing; what was shown of its tips stays. */
  async OnRestartBtn(): Promise<void> {
    await playAgain(this.m_mode);
  }

  async OnTipsBtn(): Promise<void> {
    const earned = () => gameEngine.emit(GAME_EVENT.ON_BTN_TIPS);
    if (mainRoot.GotTips) earned();
    else await watchVideo('看视频获取提示', 'director', { earned });
  }
}
