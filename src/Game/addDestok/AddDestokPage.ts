/*
 * Shows what a desktop shortcut earns and passes a press on to addShortcut. The page removes
 * itself on load when shortcuts are not open.
 */
import { gameConfig } from '../../engines/configs/gameConfig';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { mainRoot } from '../MainRoot';
import { addShortcut, report } from './shortcut';

/** Offers power for a shortcut on the desktop. */
export class AddDestokPage extends Component {
  rewardNum: Label | null = null;

  override onLoad(): void {
    if (this.rewardNum) this.rewardNum.text = `${gameConfig.ADD_ONCE_POWER}`;
    if (!mainRoot.isShortcutOpen()) this.node.destroy();
  }

  OnAddBtn(): void {
    // The callback is empty because the page goes at once, without waiting for the host's answer.
    addShortcut({ done: '添加桌面界面成功', failed: '添加桌面界面失败' }, () => {});
    this.node.destroy();
  }
  onClose(): void {
    report('添加桌面界面取消');
    this.node.destroy();
  }
}
