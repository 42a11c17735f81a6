import { gameConfig } from '../../../engines/configs/gameConfig';
import type { GAME_MODE } from '../../../engines/configs/gameMode';
import { modules, services } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { Const } from '../../Const';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import { modeLooks } from '../../modes';
import { hasPowerFor, offerPower, playLevel } from '../../playLevel';
import { watchVideo } from '../../watchVideo';

/** Enters a mode, or opens a locked one for some videos. */
export class ModeBtn extends Component {
  m_mode: GAME_MODE = 0;
  titleLabel: Label | null = null;
  AdProgress: Label | null = null;
  AdIcon: Node | null = null;
  levelProgress: Label | null = null;

  BtnInit(mode: GAME_MODE): void {
    this.m_mode = mode;
  }
  override onLoad(): void {
    if (this.titleLabel) {
      this.titleLabel.text = modeLooks[this.m_mode]?.name ?? Const.MODE_NAME_MAP[this.m_mode];
    }
    this.RefreshInfo();
  }

  protected get isLocked(): boolean {
    return !services().userSrv.getModeUnlocked(this.m_mode);
  }

  RefreshInfo(): void {
    const { m_mode: mode, AdProgress, AdIcon, levelProgress, isLocked } = this;
    if (AdIcon) AdIcon.active = isLocked;
    if (AdProgress) {
      AdProgress.node.active = isLocked;
      const watched = services().userSrv.getModeAdCount(mode);
      AdProgress.text = `${watched}:${gameConfig.MODE_VIDEO_COUNT[mode]}`;
    }
    if (levelProgress) {
      const { levelSystem } = mainRoot;
      levelProgress.text = `${levelSystem.GetFarLevel(mode)}:${levelSystem.GetMaxLevel(mode)}`;
    }
  }

  async OnEnterBtn(_event: TouchEvent, data: string): Promise<void> {
    const startsLevel = Boolean(Number(data));
    if (this.isLocked) {
      if (await this.unlock()) await this.enter(startsLevel, false);
      this.RefreshInfo();
    } else if (!hasPowerFor(this.m_mode)) offerPower();
    else await this.enter(startsLevel, true);
  }

  private async enter(startsLevel: boolean, isPaid: boolean): Promise<void> {
    const { m_mode: mode } = this;
    if (!startsLevel) {
      if (isPaid) services().userSrv.setPower(-gameConfig.MODE_POWER[mode], true, true);
      await mainRoot.UISystem.OpenPage(PAGE.LEVELMENU, { mode });
    } else if (!mainRoot.levelSystem.GetSignleLevelInfo(mode)) {
      modules().uiControlModule.showMessageBox('敬请期待');
    } else await playLevel(mode, { fresh: true, isPaid });
  }

  /** True when the last video that was needed has been watched. */
  protected async unlock(): Promise<boolean> {
    const { m_mode: mode } = this;
    const { userSrv } = services();
    const tag = `看广告解锁${Const.MODE_NAME_MAP[mode] ?? ''}`;
    if (await watchVideo(tag, 'nothing')) userSrv.addModeAdCount(mode);
    if (userSrv.getModeAdCount(mode) < gameConfig.MODE_VIDEO_COUNT[mode]) return false;
    userSrv.UnlockMode(mode);
    return true;
  }
}
