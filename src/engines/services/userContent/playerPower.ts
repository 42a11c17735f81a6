import { gameConfig } from '../../configs/gameConfig';
import { services } from '../../core';
import { data_control } from '../../libs/data_control';
import { superService } from '../../libs/superService';

export const POWER_KEY = 'user-power';
export const POWER_TIME_KEY = 'user-power-time';
/** 1 while power is unlimited, and the time at which that ends. */
const INFINITY_KEY = 'user-is-infinity';
const INFINITY_END_KEY = 'user-membertime';
/** How long that was from the start, and how many of its points nobody has spent. */
const INFINITY_LENGTH_KEY = 'user-infinity-length';
const INFINITY_LEFT_KEY = 'user-infinity-left';

const mostPower = 9999;
/** What unlimited power adds. */
export const infinitePower = 999;

/** The player's power: levels cost it, videos and time bring it back. Every change is stored. */
export abstract class playerPower extends superService {
  m_power = 0;
  m_powerMax = 0;
  m_normalPower = 0;
  m_constAddOncePower = 0;
  m_constResetPowerTime = 0;
  m_constResetPowerValue = 0;

  protected get storage() {
    return services().localStorageSrv;
  }

  /** What is stored holds: another window may have changed it. */
  loadPower(): void {
    const stored = this.storage.getStorage(POWER_KEY);
    const power = stored === '' ? this.m_normalPower : Number(stored);
    if (Number.isFinite(power)) {
      this.m_power = data_control.getValueOfAreaMinMax(power, 0, mostPower);
      return;
    }
    console.info('获取体力异常归零', stored);
    this.storage.putAside(POWER_KEY, stored);
    this.m_power = 0;
    this.writePower(true);
  }

  getMaxPower(): number {
    return this.m_powerMax;
  }
  getNormalPower(): number {
    return this.m_normalPower;
  }
  getConstAddOncePower(): number {
    return this.m_constAddOncePower;
  }
  getResetPowerTime(): number {
    return this.m_constResetPowerTime;
  }
  getResetPowerValue(): number {
    return this.m_constResetPowerValue;
  }

  getPower(): number {
    this.loadPower();
    this.catchUp();
    return this.m_power;
  }

  /** `relative` adds the value, `overMax` lets it go over the maximum. */
  setPower(value: number, relative: boolean, overMax: boolean, resetClock = false): void {
    const before = this.getPower();
    const most = overMax ? mostPower : this.m_powerMax;
    const goal = relative ? before + value : value;
    const isFirstSpent = before === this.m_powerMax && goal === before - 1;
    this.m_power = data_control.getValueOfAreaMinMax(goal, 0, most);
    // Levels are paid from the extra points, as long as there are any.
    if (this.isInfinite() && this.m_power < before) this.keepExtra(this.m_power - before);
    this.writePower(resetClock || isFirstSpent);
  }

  /** The reward of a watched video. */
  addPowerOfVideo(): void {
    this.setPower(this.m_constAddOncePower, true, true);
  }

  writePower(resetClock = false): void {
    this.storage.setStorage(POWER_KEY, this.m_power);
    if (resetClock || !this.storage.getStorage(POWER_TIME_KEY)) {
      this.storage.setStorage(POWER_TIME_KEY, Date.now());
    }
  }

  /**
   * Adds what has come back since the clock began, also while the game was closed. The clock runs on
   * while the bar is full; what it brings then is lost.
   */
  private catchUp(): void {
    this.endInfinity();
    const isFull = this.m_power >= this.m_powerMax;
    const now = Date.now();
    const began = Number(this.storage.getStorage(POWER_TIME_KEY));
    // No clock, or one from before the device's own was set back.
    if (!(began > 0 && began <= now)) {
      if (!isFull) this.writePower(true);
      return;
    }
    const step = this.m_constResetPowerTime * 1000;
    const steps = Math.floor((now - began) / step);
    if (!(steps > 0)) return;
    this.storage.setStorage(POWER_TIME_KEY, began + steps * step);
    if (isFull) return;
    const grown = this.m_power + steps * this.m_constResetPowerValue;
    this.m_power = Math.min(this.m_powerMax, grown);
    this.writePower();
  }

  /** Seconds until the next point; 0 while the bar is full. */
  getRestTime(): number {
    if (this.getPower() >= this.m_powerMax) return 0;
    const began = Number(this.storage.getStorage(POWER_TIME_KEY));
    return Math.ceil(this.m_constResetPowerTime - (Date.now() - began) / 1000);
  }

  // ---- unlimited power

  startInfinity(): void {
    const before = this.getPower();
    this.setPower(infinitePower, true, true);
    const length = gameConfig.INFINITY_POWER_VIDEO_HAND_TIME * 60_000;
    if (!this.isInfinite()) this.storage.setStorage(INFINITY_LEFT_KEY, 0);
    this.keepExtra(this.m_power - before);
    this.storage.setStorage(INFINITY_KEY, 1);
    this.storage.setStorage(INFINITY_LENGTH_KEY, length);
    this.storage.setStorage(INFINITY_END_KEY, Date.now() + length);
  }

  /** What is left of the extra points. */
  private get extra(): number {
    const stored = this.storage.getStorage(INFINITY_LEFT_KEY);
    const left = stored === '' ? infinitePower : Number(stored);
    return Number.isFinite(left) ? left : infinitePower;
  }
  private keepExtra(change: number): void {
    this.storage.setStorage(INFINITY_LEFT_KEY, Math.max(0, this.extra + change));
  }

  /** Seconds that unlimited power still lasts. */
  getInfinityTime(): number {
    this.getPower();
    if (!this.isInfinite()) return 0;
    return Math.ceil((Number(this.storage.getStorage(INFINITY_END_KEY)) - Date.now()) / 1000);
  }

  private isInfinite(): boolean {
    return Number(this.storage.getStorage(INFINITY_KEY)) === 1;
  }

  /** When its time is over, what is left of the extra points goes. */
  private endInfinity(): void {
    if (!this.isInfinite()) return;
    const left = Number(this.storage.getStorage(INFINITY_END_KEY)) - Date.now();
    if (left > 0) {
      // As it began: the configuration may be another one by now. Older saves tell only its end.
      const length = Number(this.storage.getStorage(INFINITY_LENGTH_KEY));
      if (!length) this.storage.setStorage(INFINITY_LENGTH_KEY, left);
      // The device's clock was set back: it must not last for ever.
      else if (left > length) this.storage.setStorage(INFINITY_END_KEY, Date.now() + length);
      return;
    }
    this.storage.setStorage(INFINITY_KEY, 0);
    this.m_power = Math.max(this.m_powerMax, this.m_power - this.extra);
    this.writePower();
  }
}
