import { device } from '../../engines/device';
import { services } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { mainRoot } from '../MainRoot';
import { addRewarded, addShortcut, report } from './shortcut';

/** The host's word for a start from the shortcut. */
const fromDesktop = '021020';

/** The button that puts the game on the desktop. Only ByteDance's players see it. */
export class addDestok extends Component {
  readonly TimeDay = 'get-End-timeDay';

  override onLoad(): void {
    const host = device.hosts.tt;
    if (!host || !mainRoot.isShortcutOpen()) {
      this.node.active = false;
      return;
    }
    this.check();
    host.checkShortcut?.({
      success: ({ status }) => {
        if (status.exist) this.node.active = false;
      },
      fail() {},
    });
  }

  onBtnMe(): void {
    report('主界面点击添加桌面');
    addShortcut({ done: '主界面点击添加桌面成功', failed: '主界面点击添加桌面失败' }, () => {
      this.node.active = false;
    });
  }

  /** Who starts the game from the desktop gets a little power, once a day. */
  check(): void {
    if (device.hosts.tt?.getLaunchOptionsSync?.().scene !== fromDesktop) return;
    report('抖音桌面进入');
    const storage = services().localStorageSrv;
    const today = new Date().getDate();
    const last = storage.getStorage(this.TimeDay);
    if (last && Number(last) === today) return;
    addRewarded();
    storage.setStorage(this.TimeDay, today);
  }
}
