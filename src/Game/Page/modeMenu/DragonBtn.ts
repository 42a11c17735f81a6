import { CALLDRAGON } from '../../../engines/configs/gameMode';
import { managers } from '../../../engines/gameEngine';
import { hasPowerFor, offerPower } from '../../playLevel';
import { LockedMode } from './LockedMode';

/** The way into a mode that is still to come. It asks for power and takes none. */
export class DragonBtn extends LockedMode {
  readonly m_mode = CALLDRAGON;

  override onLoad(): void {
    this.RefreshInfo();
  }

  async OnEnterBtn(): Promise<void> {
    const { soundMgr, gameMgr } = managers();
    void soundMgr.playSound('mainSound/anNiu');
    if (!hasPowerFor(this.m_mode)) {
      offerPower();
      return;
    }
    if (!this.isLocked || (await this.unlock())) await gameMgr.selectMode(this.m_mode);
  }
}
