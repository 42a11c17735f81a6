/*
 * Shows an offer of power, plays a video on request and reports the reward once it is earned.
 */
import { modules, services } from '../../engines/core';
import { data_control } from '../../engines/libs/data_control';
import { PowerOffer } from '../../engines/modules/uiModule/popUps';
import { watchVideo } from '../../engines/watchVideo';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { closePopUp } from '../frame/closePopUp';

/** Gives power for a watched video, as often as the player likes. */
export class addUserProp extends PowerOffer {
  detail: Node | null = null;
  showNum: Label | null = null;
  private m_propCount = 0;

  /**
   * Has to come before `start`, which writes the label once and does not look at the count again.
   */
  setData(count: number): void {
    this.m_propCount = count;
  }

  override start(): void {
    modules().uiControlModule.showHideDialogAnimation(this.detail, true);
    if (this.showNum) this.showNum.text = `+${data_control.getNumberFormat(this.m_propCount)}`;
  }

  onBtnClose(): void {
    closePopUp(this, this.detail);
  }

  async onBtnGet(): Promise<void> {
    const earned = () => {
      // Takes no amount: `userSrv` decides what is added, while `m_propCount` only feeds what is
      // displayed. The offer stays open afterwards.
      services().userSrv.addPowerOfVideo();
      modules().uiControlModule.showGetRewarded(this.m_propCount);
    };
    await watchVideo('获取体力', 'director', { earned });
  }
}
