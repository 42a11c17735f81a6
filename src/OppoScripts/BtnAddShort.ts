import { device } from '../engines/device';
import { modules } from '../engines/gameEngine';
import { Component } from '../stage/component';

/** Puts the game on the desktop of an OPPO or vivo phone. */
export class BtnAddShort extends Component {
  override start(): void {
    if (!device.hosts.qg?.hasShortcutInstalled) this.node.destroy();
  }

  OnBtnAddShort(): void {
    const host = device.hosts.qg;
    host?.hasShortcutInstalled?.({
      success(isInstalled) {
        if (isInstalled) {
          modules().uiControlModule.showMessageBox('已有桌面图标');
          return;
        }
        host.installShortcut?.({
          success: () => console.info('桌面图标创建成功！！！'),
          fail: () => console.warn('桌面图标创建失败！！！稍后再试'),
        });
      },
    });
  }
}
