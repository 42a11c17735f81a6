import { gameConfig } from '../../engines/configs/gameConfig';
import { modules, services } from '../../engines/core';
import { data_control } from '../../engines/libs/data_control';
import { infinitePower } from '../../engines/services/userContent/playerPower';
import { watchVideo } from '../../engines/watchVideo';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { closePopUp } from '../frame/closePopUp';

/** Offers unlimited power for a few videos. */
export class infinitypower extends Component {
  /** Videos watched in this run, also before the offer was closed and opened again. */
  static lookedTimes = 0;
  /** Counts also what comes late, when the one that asked for it is closed. */
  private static latest: infinitypower;

  detail: Node | null = null;
  looktimeLabel: Label | null = null;
  showInfoLabel: Label | null = null;

  override onLoad(): void {
    infinitypower.latest = this;
    // The offer is back because the last unlimited time is over.
    if (infinitypower.lookedTimes >= gameConfig.INFINTY_VIDEO_TIME) infinitypower.lookedTimes = 0;
    this.UpdateLookLabel();
  }

  override start(): void {
    modules().uiControlModule.showHideDialogAnimation(this.detail, true);
    if (!this.showInfoLabel) return;
    const time = data_control.MinusToHours(gameConfig.INFINITY_POWER_VIDEO_HAND_TIME);
    this.showInfoLabel.text = `欣赏${gameConfig.INFINTY_VIDEO_TIME}次视频获取${time}无限体力`;
  }

  OnNoLookBtn(): void {
    this.onClose();
  }

  async OnLookBtn(): Promise<void> {
    if (infinitypower.lookedTimes >= gameConfig.INFINTY_VIDEO_TIME) return;
    await watchVideo('解锁无限体力', 'nothing', { earned: () => infinitypower.latest.countOne() });
  }

  private countOne(): void {
    infinitypower.lookedTimes++;
    this.UpdateLookLabel();
    if (infinitypower.lookedTimes !== gameConfig.INFINTY_VIDEO_TIME) return;
    services().userSrv.startInfinity();
    modules().uiControlModule.showGetRewarded(infinitePower, '获得体力');
    this.onClose();
  }

  onClose(): void {
    closePopUp(this, this.detail);
  }

  UpdateLookLabel(): void {
    if (!this.looktimeLabel) return;
    this.looktimeLabel.text = `(${infinitypower.lookedTimes}/${gameConfig.INFINTY_VIDEO_TIME})`;
  }
}
