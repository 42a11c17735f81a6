import { modules } from '../../core';
import type { QuickGameHost } from './hosts';

/**
 * Puts the game on the desktop of an OPPO or vivo phone. Fails when it is there already, or when the
 * player wants none.
 */
export function installShortcut(host: QuickGameHost | undefined): Promise<void> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error('没有添加桌面图标'));
    if (!host?.hasShortcutInstalled || !host.installShortcut) return fail();
    host.hasShortcutInstalled({
      success(isInstalled) {
        if (isInstalled) {
          modules().uiControlModule.showMessageBox('已有桌面图标');
          fail();
          return;
        }
        host.installShortcut?.({
          success() {
            console.info('桌面图标创建成功！！！');
            resolve();
          },
          fail(error) {
            console.warn('桌面图标创建失败！！！稍后再试', error);
            fail();
          },
        });
      },
      fail,
    });
  });
}
