/*
 * Serves as the base for mode buttons that videos may have to open. The lock and the number of
 * videos watched live in userSrv, and RefreshInfo draws them from there. A subclass supplies the
 * mode and calls unlock when a locked one is tapped.
 */
import { gameConfig } from '../../../engines/configs/gameConfig';
import type { ModeKey } from '../../../engines/configs/gameMode';
import { services } from '../../../engines/gameEngine';
import { watchVideo } from '../../../engines/watchVideo';
import { Component } from '../../../stage/component';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { Const } from '../../Const';

/** A button to a mode that may have to be opened by videos first. */
export abstract class LockedMode extends Component {
  abstract m_mode: ModeKey;
  AdProgress: Label | null = null;
  AdIcon: Node | null = null;

  protected get isLocked(): boolean {
    return !services().userSrv.getModeUnlocked(this.m_mode);
  }

  RefreshInfo(): void {
    const { m_mode: mode, AdProgress, AdIcon, isLocked } = this;
    if (AdIcon) AdIcon.active = isLocked;
    if (!AdProgress) return;
    AdProgress.node.active = isLocked;
    const watched = services().userSrv.getModeAdCount(mode);
    AdProgress.text = `${watched}:${gameConfig.MODE_VIDEO_COUNT[mode]}`;
  }

  /** Shows one video. True when the last one that was needed has been watched. */
  protected async unlock(): Promise<boolean> {
    const { m_mode: mode } = this;
    const { userSrv } = services();
    // A key that is not a number finds no entry in the map and serves as the name itself.
    const name = Const.MODE_NAME_MAP[Number(mode)] ?? mode;
    const earned = () => userSrv.addModeAdCount(mode);
    // Relies on earned having counted first. With two videos needed, the first only changes the
    // text to 1:2, and the second unlocks the mode.
    const over = () => {
      if (userSrv.getModeAdCount(mode) >= gameConfig.MODE_VIDEO_COUNT[mode])
        userSrv.UnlockMode(mode);
      this.RefreshInfo();
    };
    await watchVideo(`看广告解锁${name}`, 'nothing', { earned, over });
    // Answers by the lock, not by the video: after the first of two it is still false.
    return !this.isLocked;
  }
}
