import { gameConfig } from '../../configs/gameConfig';
import type { GAME_MODE } from '../../configs/gameMode';
import { services } from '../../core';
import { data_control } from '../../libs/data_control';
import { superService } from '../../libs/superService';

export const POWER_KEY = 'user-power';
export const POWER_TIME_KEY = 'user-power-time';
export const COINS_KEY = 'user-coins';
export const UNLOCK_KEY = 'user-unlock';
export const FIRST_PLAY_KEY = 'user-first-play';
export const UNLOCK_MODE = 'user-unlock-mode';
export const MODE_ADCOUNT_KEY = 'user-mode-adCount';
/** 1 while power is unlimited, and the time at which that ends. */
export const INFINITY_KEY = 'user-is-infinity';
export const INFINITY_END_KEY = 'user-membertime';

const mostPower = 9999;
/** What unlimited power adds. */
export const infinitePower = 999;

const isNumberList = (value: unknown): value is number[] =>
  Array.isArray(value) && value.every((item) => typeof item === 'number');
const isCountTable = (value: unknown): value is Record<string, number> =>
  typeof value === 'object' && value !== null && isNumberList(Object.values(value));

/** The player's power, coins and unlocked modes. Every change is stored at once. */
export class userService extends superService {
  className = '用户服务';
  m_power = 0;
  m_powerMax = 0;
  m_normalPower = 0;
  m_normalCoins = 0;
  m_constAddOncePower = 0;
  m_constResetPowerTime = 0;
  m_constResetPowerValue = 0;
  m_constAddOnceCoins = 0;
  m_coins = 0;
  m_unlockLevel = 1;
  m_unlockModes: GAME_MODE[] = [];
  m_modeAdCount = new Map<number, number>();

  private get storage() {
    return services().localStorageSrv;
  }

  override async loadService(): Promise<void> {
    await super.loadService();
    this.m_powerMax = gameConfig.MAX_POWER;
    this.m_normalPower = gameConfig.NORMAL_POWER;
    this.m_normalCoins = gameConfig.NORMAL_COINS;
    this.m_constAddOncePower = gameConfig.ADD_ONCE_POWER;
    this.m_constResetPowerTime = gameConfig.REST_POWER_TIME;
    this.m_constResetPowerValue = gameConfig.REST_POWER_VALUE;
    this.m_constAddOnceCoins = gameConfig.ADD_ONCE_COINS;
    this.loadUserData();
  }

  loadUserData(): void {
    this.m_coins = this.readNumber(COINS_KEY, this.m_normalCoins);
    this.m_power = Number(this.storage.getStorage(POWER_KEY) || this.m_normalPower);
    this.m_unlockLevel = this.readNumber(UNLOCK_KEY, 1);
    if (!this.storage.getStorage(FIRST_PLAY_KEY)) {
      this.storage.setStorage(FIRST_PLAY_KEY, Date.now());
    }
    this.m_unlockModes = this.storage.getRecord(UNLOCK_MODE, isNumberList) ?? [];
    const counts = this.storage.getRecord(MODE_ADCOUNT_KEY, isCountTable) ?? {};
    this.m_modeAdCount = new Map(
      Object.entries(counts).map(([mode, count]) => [Number(mode), count]),
    );
  }

  private readNumber(key: string, first: number): number {
    const text = this.storage.getStorage(key);
    if (text === '') return first;
    if (Number.isFinite(Number(text))) return Number(text);
    this.storage.putAside(key, text);
    return first;
  }

  // ---- power

  getPower(): number {
    if (!Number.isFinite(this.m_power)) {
      const text = this.storage.getStorage(POWER_KEY);
      console.info('获取体力异常归零', text);
      this.storage.putAside(POWER_KEY, text);
      this.m_power = 0;
      this.writePower();
    }
    this.catchUp();
    return this.m_power;
  }

  /** `relative` adds the value, `overMax` lets it go over the maximum. */
  setPower(value: number, relative: boolean, overMax: boolean, resetClock = false): void {
    const before = this.getPower();
    const most = overMax ? mostPower : this.m_powerMax;
    const goal = relative ? before + value : value;
    this.m_power = data_control.getValueOfAreaMinMax(goal, 0, most);
    // The clock rests while the bar is full.
    const begins = before >= this.m_powerMax && this.m_power < this.m_powerMax;
    this.writePower(resetClock || begins);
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

  /** Adds what has come back since the clock began, also while the game was closed. */
  private catchUp(): void {
    this.endInfinity();
    if (this.m_power >= this.m_powerMax) return;
    const now = Date.now();
    const began = Number(this.storage.getStorage(POWER_TIME_KEY));
    // No clock, or one from before the device's own was set back.
    if (!(began > 0 && began <= now)) {
      this.writePower(true);
      return;
    }
    const step = this.m_constResetPowerTime * 1000;
    const steps = Math.floor((now - began) / step);
    if (steps === 0) return;
    const grown = this.m_power + steps * this.m_constResetPowerValue;
    this.m_power = Math.min(this.m_powerMax, grown);
    this.storage.setStorage(POWER_TIME_KEY, began + steps * step);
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
    this.setPower(infinitePower, true, true);
    this.storage.setStorage(INFINITY_KEY, 1);
    this.storage.setStorage(INFINITY_END_KEY, Date.now() + this.infinityLength);
  }

  private get infinityLength(): number {
    return gameConfig.INFINITY_POWER_VIDEO_HAND_TIME * 60_000;
  }

  /** Seconds that unlimited power still lasts. */
  getInfinityTime(): number {
    this.endInfinity();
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
    // The device's clock was set back: it must not last for ever.
    if (left > this.infinityLength) {
      this.storage.setStorage(INFINITY_END_KEY, Date.now() + this.infinityLength);
    }
    if (left > 0) return;
    this.storage.setStorage(INFINITY_KEY, 0);
    this.m_power = Math.max(this.m_powerMax, this.m_power - infinitePower);
    this.writePower();
  }

  // ---- coins and levels

  getCoins(): number {
    return this.m_coins;
  }
  getUnlockLevel(): number {
    return this.m_unlockLevel;
  }
  setUnlockLevel(value: number, relative: boolean): void {
    this.m_unlockLevel = relative ? this.m_unlockLevel + value : value;
    this.storage.setStorage(UNLOCK_KEY, this.m_unlockLevel);
  }

  // ---- modes

  getModeUnlocked(mode: GAME_MODE): boolean {
    return this.m_unlockModes.includes(mode) || gameConfig.MODE_VIDEO_COUNT[mode] === 0;
  }
  UnlockMode(mode: GAME_MODE): void {
    if (this.getModeUnlocked(mode)) return;
    this.m_unlockModes.push(mode);
    this.storage.setStorage(UNLOCK_MODE, JSON.stringify(this.m_unlockModes));
  }
  getModeAdCount(mode: GAME_MODE): number {
    return this.m_modeAdCount.get(mode) ?? 0;
  }
  addModeAdCount(mode: GAME_MODE): void {
    this.m_modeAdCount.set(mode, this.getModeAdCount(mode) + 1);
    const counts = Object.fromEntries(this.m_modeAdCount);
    this.storage.setStorage(MODE_ADCOUNT_KEY, JSON.stringify(counts));
  }
}
