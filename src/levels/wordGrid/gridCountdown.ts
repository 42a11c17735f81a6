/*
 * Takes the passed time off in every update, writes the rest in whole seconds, and tells the level
 * above it when nothing is left. Pause and resume events only set a flag that the update looks at.
 * The rules of the level decide where the clock is active and whether a replay refills it.
 */
import { device } from '../../engines/device';
import { gameEngine } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween } from '../../stage/tween';
import { wordGridLevel } from './wordGridLevel';

/** From here on every second jumps into the eye. */
const hurry = 10;

/** Loses the level when its time is up. It holds while the tips are open. */
export class gridCountdown extends Component {
  num_countDown = 120;
  lab_countDown: Label | null = null;
  nowCountDownTime = 0;
  gamePause = false;

  private get level(): wordGridLevel {
    return this.node.getAbove(wordGridLevel) as wordGridLevel;
  }

  /**
   * Usually everywhere but in the browser; with miniGameOnlyTimer only on the platforms named
   * below.
   */
  private get need_countdown(): boolean {
    const { platform } = device;
    if (!this.level.rules.miniGameOnlyTimer) return platform !== 'browser';
    return platform === 'oppo' || platform === 'vivo' || platform.startsWith('bytedance');
  }

  override onLoad(): void {
    // The full time is copied here, so num_countDown has to be set before loading.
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
    const { lab_countDown } = this;
    const left = Math.ceil(this.nowCountDownTime);
    const words = `${left}秒`;
    // Seconds are rounded up, so 9.4 and 9.1 both read 10. Stopping at equal words lets the jump
    // start once a second, not in every frame.
    if (!lab_countDown || lab_countDown.text === words) return;
    lab_countDown.text = words;
    if (left <= hurry) tween(lab_countDown.node).set({ scale: 1.3 }).to(0.4, { scale: 1 }).start();
  }

  onReplay(): void {
    if (this.level.rules.clockRestarts) this.nowCountDownTime = this.num_countDown;
  }

  override update(dt: number): void {
    const { level } = this;
    if (this.gamePause || level.hadEnd) return;
    // Held at zero, so that a step past the end still meets the exact comparison below.
    this.nowCountDownTime = Math.max(0, this.nowCountDownTime - dt);
    this.show();
    if (this.nowCountDownTime === 0) level.Lose();
  }
}
