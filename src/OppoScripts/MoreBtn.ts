import { device } from '../engines/device';
import { services } from '../engines/gameEngine';
import { Component } from '../stage/component';

/** Leads to more games. Only OPPO has them. */
export class MoreBtn extends Component {
  override start(): void {
    if (device.platform !== 'oppo') this.node.destroy();
  }
  OnBtnMore(): void {
    services().miniGameSrv.getAppApiInstance().loadAndShowPortalAd();
  }
}
