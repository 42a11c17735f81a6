// The desktop shortcut of the ByteDance host, and the power it is worth.
import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { modules, services } from '../../engines/gameEngine';

export const report = (addDestok: string): void =>
  services().miniGameSrv.getAppApiInstance().reportAnalytics('addDestok', { addDestok });

export function addRewarded(): void {
  services().userSrv.addPowerOfVideo();
  modules().uiControlModule.showGetRewarded(gameConfig.ADD_ONCE_POWER, '恭喜');
}

const FirstKey = 'get-First-Add';

/** Asks the host for the shortcut. Its reward is given once, whoever asked. */
export function addShortcut(words: { done: string; failed: string }, added: () => void): void {
  device.hosts.tt?.addShortcut?.({
    success() {
      added();
      const storage = services().localStorageSrv;
      if (Number(storage.getStorage(FirstKey)) === 1) return;
      addRewarded();
      storage.setStorage(FirstKey, 1);
      report(words.done);
    },
    fail() {
      report(words.failed);
      modules().uiControlModule.showMessageBox('添加失败');
    },
  });
}
