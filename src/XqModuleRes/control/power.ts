import { gameConfig } from '../../engines/configs/gameConfig';
import { modules, services } from '../../engines/core';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';

const clockText = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** Shows the player's power, and the time until it grows or until unlimited power ends. */
export class power extends Component {
  lbPower: Label | null = null;
  lbResetPower: Label | null = null;
  private shown = -1;

  override start(): void {
    this.show();
    this.schedule(() => this.show(), 1);
  }
  override update(): void {
    if (services().userSrv.m_power !== this.shown) this.show();
  }

  private show(): void {
    const { userSrv } = services();
    this.shown = userSrv.getPower();
    const unlimited = userSrv.getInfinityTime();
    const seconds = unlimited || userSrv.getRestTime();
    if (this.lbPower) {
      this.lbPower.text = String(this.shown);
      // Both fit on the plate.
      this.lbPower.node.position = { x: -6, y: seconds ? 17 : 3 };
    }
    if (this.lbResetPower) {
      // Beside a level a mere clock looks like its countdown.
      const gain = unlimited ? '' : '+1 ';
      this.lbResetPower.text = seconds ? gain + clockText(seconds) : '';
    }
  }

  onBtnAddPower(): void {
    const ui = modules().uiControlModule;
    ui.showUserPropGet(gameConfig.ADD_ONCE_POWER, null, () =>
      ui.showInfinityPower(gameConfig.CLICK_POWER_INFINITY_PROBABILITY),
    );
  }
}
