/*
 * Counts watched videos and, once BUCHANG_TIME of them are reached, unlocks the levels of each
 * mode in LevelSourceList. The count is static and so outlives the page, while the label follows
 * it in update.
 */
import { gameConfig } from '../../../engines/configs/gameConfig';
import { services } from '../../../engines/gameEngine';
import { watchVideo } from '../../../engines/watchVideo';
import type { Label } from '../../../stage/looks';
import { PageBase } from '../../Base/PageBase';
import { mainRoot } from '../../MainRoot';
import type { PageArgs } from '../../pageArgs';

/** All levels at once, for those who could not enter some of them in earlier versions. */
export class BuchangPage extends PageBase {
  /** Videos watched in this run; closing the page keeps them. */
  static lookTime = 0;

  TipsLabel: Label | null = null;
  LookTimeLabel: Label | null = null;
  readonly Savekey = 'buchang-key';

  override async OnPageOpen(args: PageArgs): Promise<void> {
    const videos = gameConfig.BUCHANG_TIME;
    if (this.TipsLabel) this.TipsLabel.text = `观看${videos}次视频解锁所有关卡`;
    return super.OnPageOpen(args);
  }

  /**
   * Compares first, so the label is written only when the count or the limit has changed.
   */
  override update(): void {
    const text = `${BuchangPage.lookTime}/${gameConfig.BUCHANG_TIME}`;
    if (this.LookTimeLabel && this.LookTimeLabel.text !== text) this.LookTimeLabel.text = text;
  }

  async OnBtnLook(): Promise<void> {
    await watchVideo('', 'nothing', { earned: () => this.countOne() });
  }

  /**
   * Runs once for each video earned. With a limit of 3, the first two calls only count, and the
   * third closes the page, unlocks the levels and stores the key.
   */
  private countOne(): void {
    BuchangPage.lookTime++;
    if (BuchangPage.lookTime < gameConfig.BUCHANG_TIME) return;
    this.ClosePage();
    const { configTable, levelSystem } = mainRoot;
    for (const [mode] of configTable.LevelSourceList) levelSystem.unLockAllLevel(mode);
    services().localStorageSrv.setStorage(this.Savekey, 1);
  }
}
