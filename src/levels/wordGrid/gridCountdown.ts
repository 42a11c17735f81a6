import { device } from '../../engines/device';
import { gameEngine } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { GAME_EVENT } from '../../Game/Enum';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';

/** Loses the level when its time is up. It holds while the tips are open. */
export class gridCountdown extends Component {
  num_countDown = 120;
  lab_countDown: Label | null = null;
  /** Runs in the mini-game hosts, not in the apps. */
  miniGameOnlyTimer = false;
  /** A replay gives the whole time back. */
  restarts = false;
  nowCountDownTime = 0;
  gamePause = false;

  private get need_countdown(): boolean {
    const { platform } = device;
    if (!this.miniGameOnlyTimer) return platform !== 'browser';
    return platform === 'oppo' || platform === 'vivo' || platform.startsWith('bytedance');
  }

  override onLoad(): void {
    this.nowCountDownTime = this.num_countDown;
    this.node.active = this.need_countdown;
    gameEngine.on(GAME_EVENT.GAME_PAUSE, () => this.hold(true), this);
    gameEngine.on(GAME_EVENT.GAME_RESUME, () => this.hold(false), this);
    this.show();
  }

  private hold(still: boolean): void {
    this.gamePause = still;
  }
  private show(): void {
    if (this.lab_countDown) this.lab_countDown.text = `${Math.ceil(this.nowCountDownTime)}秒`;
  }

  onReplay(): void {
    if (this.restarts) this.nowCountDownTime = this.num_countDown;
  }

  override update(dt: number): void {
    const level = this.node.getAbove(LevelBase);
    if (this.gamePause || !level || level.hadEnd) return;
    this.nowCountDownTime = Math.max(0, this.nowCountDownTime - dt);
    this.show();
    if (this.nowCountDownTime === 0) level.Lose();
  }
}
