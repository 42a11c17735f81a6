import { device } from '../engines/device';
import { installShortcut } from '../engines/services/miniGameContent/installShortcut';
import { Component } from '../stage/component';

/** Puts the game on the desktop of an OPPO or vivo phone. */
export class BtnAddShort extends Component {
  override start(): void {
    if (!device.hosts.qg?.hasShortcutInstalled) this.node.destroy();
  }

  OnBtnAddShort(): void {
    installShortcut(device.hosts.qg).catch(() => {});
  }
}
