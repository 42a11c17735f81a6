import { device } from '../../engines/device';
import { managers, modules } from '../../engines/gameEngine';
import type { personal } from '../../OvScripts/personal';
import { Component } from '../../stage/component';
import type { Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { closePopUp } from '../../XqModuleRes/frame/closePopUp';

/** Web pages of the maker; where there is none the texts that come with the game are shown. */
export const URL_PRIVACY_POLICY = '';
export const URL_USER_AGREEMENT = '';
const licences = 'licences.txt';

/** Sound, vibration, and what there is to read. */
export class gameSetting extends Component {
  /** Pictures of a switch that is off, and of one that is on. */
  spfArySound: string[] = [];
  spfAryVibrate: string[] = [];
  spSound: Sprite | null = null;
  spVibrate: Sprite | null = null;
  Per: personal | null = null;
  center: Node | null = null;

  override start(): void {
    modules().uiControlModule.showHideDialogAnimation(this.center, true);
  }

  override update(): void {
    const { soundMgr } = managers();
    const show = (sprite: Sprite | null, names: string[], isOn: boolean) => {
      const name = names[isOn ? 1 : 0];
      if (sprite && sprite.picture !== name) sprite.picture = name;
    };
    show(this.spSound, this.spfArySound, soundMgr.isSoundEnabled());
    show(this.spVibrate, this.spfAryVibrate, soundMgr.isVibrateEnabled());
  }

  onBtnSwitchSet(_event: TouchEvent, data: string): void {
    const { soundMgr } = managers();
    if (data === 'sound') soundMgr.setSoundEnabled(!soundMgr.isSoundEnabled());
    if (data === 'vibrate') soundMgr.setVibrateEnabled(!soundMgr.isVibrateEnabled());
    // The click is heard and felt as the switches are now.
    void soundMgr.playSound('mainSound/anNiu');
    soundMgr.playVibrate();
  }

  onBtnClose(): void {
    closePopUp(this, this.center);
  }

  onClickPer(): void {
    if (this.Per) this.Per.node.active = true;
  }
  private open(address: string): void {
    if (address) device.openPage(address);
    else this.onClickPer();
  }
  onBtnPrivacy(): void {
    this.open(URL_PRIVACY_POLICY);
  }
  onBtnUserAgreement(): void {
    this.open(URL_USER_AGREEMENT);
  }
  onBtnLicences(): void {
    device.openPage(licences);
  }
}
