import { device } from '../../../engines/device';
import { mainRoot } from '../../MainRoot';
import type { WinPageArgs } from '../../pageArgs';
import { playLevel } from '../../playLevel';
import { ResultPage } from './ResultPage';

export class WinPage extends ResultPage {
  private id = 0;

  override async OnPageOpen(args: WinPageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    this.id = args.id;
    mainRoot.LevelSystem.PassLevel(args.id, this.m_mode);
    const isShared = device.platform.startsWith('bytedance') && this.canShare;
    if (this.shareBtn) this.shareBtn.active = isShared;
    return opened;
  }

  protected lineFor({ winText, jyInde }: WinPageArgs): string {
    const file = mainRoot.levelSystem.running;
    const ending = jyInde === undefined ? undefined : file?.endings?.[jyInde];
    return ending || winText || file?.winLine || file?.record.winText || '';
  }

  async OnNextBtn(): Promise<void> {
    await playLevel(this.m_mode, { fresh: true, isPaid: true });
  }
  async OnRestartBtn(): Promise<void> {
    await playLevel(this.m_mode, { level: this.id, fresh: true, isPaid: true });
  }
}
