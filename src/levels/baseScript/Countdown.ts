// Seconds left, where the host wants anybody to hurry. When they are over, the level hears it.
import { device, inSmallGameHost } from '../../engines/device';
import { managers, services } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween } from '../../stage/tween';

/** Where it runs; "label" only looks like a clock. */
export type Timer = 'miniGames' | 'allButAndroid' | 'everywhere' | 'outsideBrowsers' | 'label';

/** From here on every second jumps into the eye. */
const hurry = 10;
/** Which of the last seconds are heard. */
const heard = { once: [4], each: [5, 4, 3, 2, 1, 0] };

function kindOf(timer: Timer): 'runs' | 'stands' | 'hidden' {
  const { miniGameSrv, ossSrv } = services();
  if (timer === 'outsideBrowsers') return ossSrv.getPlatform() === 'h5' ? 'hidden' : 'runs';
  const isSmall = inSmallGameHost();
  if (timer !== 'everywhere' && !isSmall && device.system === 'android') return 'hidden';
  if (timer === 'label') return 'stands';
  if (timer === 'miniGames') return isSmall ? 'runs' : 'stands';
  return miniGameSrv.getAppApiInstance().IsTest() ? 'hidden' : 'runs';
}

export class Countdown extends Component {
  seconds = 60;
  timer: Timer = 'everywhere';
  label!: Label;
  /** Stands behind the number. */
  unit = '';
  ticks: keyof typeof heard | null = null;
  /** Every part of a second counts. Else what a slow frame takes longer is given to the player. */
  isExact = false;
  /** Some wait for the first touch; none goes on once its level is decided. */
  counts = true;
  left = 0;
  /** What has passed of the second that is shown. */
  private passed = 0;
  private isRunningHere = false;

  override onLoad(): void {
    const kind = kindOf(this.timer);
    this.isRunningHere = kind === 'runs';
    this.node.active = kind !== 'hidden';
    this.restart();
  }

  /** All the time is there again. */
  restart(): void {
    this.left = this.seconds;
    this.passed = 0;
    this.show();
  }

  /** A mistake costs time. What is left is shown with the next second. */
  take(seconds: number): void {
    this.left = Math.max(0, this.left - seconds);
    if (this.left === 0) this.show();
  }

  private tick(seconds: number): void {
    this.take(seconds);
    this.show();
    if (this.ticks && heard[this.ticks].includes(this.left)) {
      void managers().soundMgr.playSound('mainSound/daojishi');
    }
  }

  private show(): void {
    const { label, left } = this;
    const words = `${left}${this.unit}`;
    if (label.text === words) return;
    label.text = words;
    if (left <= hurry) tween(label.node).set({ scale: 1.3 }).to(0.4, { scale: 1 }).start();
  }

  override update(dt: number): void {
    const level = this.node.getAbove(LevelBase);
    if (!this.isRunningHere || !this.counts || !level || level.hadEnd) return;
    this.passed += dt;
    if (this.passed >= 1) {
      const seconds = this.isExact ? Math.floor(this.passed) : 1;
      this.passed = this.isExact ? this.passed - seconds : 0;
      this.tick(seconds);
    }
    // A mistake can have taken all that was left.
    if (this.left > 0) return;
    this.counts = false;
    level.timeIsUp();
  }
}
