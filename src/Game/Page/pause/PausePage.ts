/*
 * Announces the pause when it opens and wakes the level when it is closed; a restart goes through
 * playAgain, which is handed the closing of this page as its way to leave.
 */
import { gameEngine } from '../../../engines/gameEngine';
import type { TouchEvent } from '../../../stage/touch';
import { PageBase } from '../../Base/PageBase';
import { GAME_EVENT } from '../../Enum';
import type { PageArgs } from '../../pageArgs';
import { playAgain } from '../../playLevel';
import { wakeLevel } from '../../travel';
import { PauseSwitch } from './PauseSwitch';

/** Sound, vibration and a free restart, while the level stands still. */
export class PausePage extends PageBase {
  override async OnPageOpen(args: PageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    for (const node of this.node.child('Content/board/SwitchRoot').children) {
      // A second PauseSwitch on the same node would flip the setting straight back at each touch.
      if (!node.get(PauseSwitch)) node.add(PauseSwitch);
    }
    gameEngine.emit(GAME_EVENT.GAME_PAUSE);
    return opened;
  }

  override OnCloseBtn(tap?: TouchEvent): void {
    super.OnCloseBtn();
    wakeLevel(tap);
  }

  async OnRestartBtn(): Promise<void> {
    await playAgain(this.m_mode, { leave: () => this.ClosePage() });
  }
}
