/*
 * Keeps the player's coins, unlocked level, unlocked modes and video counts in storage, next to
 * the inherited power. Loading first takes limits and starting values from the configuration and
 * then reads what is stored, falling back to those values where nothing is found. The getters
 * declared here answer from memory. A change reads its own stored value again, alters it and
 * writes it back, so what another window did shows up here after a load or a change of the same
 * kind.
 */
import { gameConfig } from '../../configs/gameConfig';
import { CALLDRAGON, type ModeKey } from '../../configs/gameMode';
import { playerPower } from './playerPower';

export const COINS_KEY = 'user-coins';
export const UNLOCK_KEY = 'user-unlock';
export const FIRST_PLAY_KEY = 'user-first-play';
export const UNLOCK_MODE = 'user-unlock-mode';
export const MODE_ADCOUNT_KEY = 'user-mode-adCount';

/** Ranks of paying members. There are none. */
export enum MEMBERTYPE {
  DIAMOND,
  KING,
}

/**
 * Guards the stored list before it is used: one entry of another type rejects the whole list,
 * while an empty one passes.
 */
const isModeList = (value: unknown): value is ModeKey[] =>
  Array.isArray(value) && value.every((mode) => typeof mode === 'number' || mode === CALLDRAGON);
const isCountTable = (value: unknown): value is Record<string, number> =>
  typeof value === 'object' &&
  value !== null &&
  Object.values(value).every((count) => typeof count === 'number');

/**
 * What the player owns: power, coins and unlocked modes. Every change begins with what is stored,
 * since another window may have changed it, and is stored at once.
 */
export class userService extends playerPower {
  className = '用户服务';
  m_normalCoins = 0;
  m_constAddOnceCoins = 0;
  m_coins = 0;
  m_unlockLevel = 1;
  m_unlockModes: ModeKey[] = [];
  m_modeAdCount = new Map<ModeKey, number>();

  override async loadService(): Promise<void> {
    await super.loadService();
    this.onInitNormalData(
      gameConfig.MAX_POWER,
      gameConfig.NORMAL_POWER,
      gameConfig.NORMAL_COINS,
      gameConfig.ADD_ONCE_POWER,
      gameConfig.REST_POWER_TIME,
      gameConfig.REST_POWER_VALUE,
      gameConfig.ADD_ONCE_COINS,
    );
  }

  onInitNormalData(
    powerMax: number,
    power: number,
    coins: number,
    powerOfReward: number,
    resetTime: number,
    resetValue: number,
    coinsOfReward: number,
  ): void {
    this.m_powerMax = powerMax;
    this.m_normalPower = power;
    this.m_normalCoins = coins;
    this.m_constAddOncePower = powerOfReward;
    this.m_constResetPowerTime = resetTime;
    this.m_constResetPowerValue = resetValue;
    this.m_constAddOnceCoins = coinsOfReward;
    // Has to come last: loading falls back to the starting power and coins set above when nothing
    // is stored.
    this.loadUserData();
  }

  // ---- reading what earlier runs have stored

  loadUserData(): void {
    this.loadCoins();
    this.loadPower();
    this.loadUnlockLevel();
    this.loadFirstPlayerTime();
    this.loadUnlockMode();
    this.loadModeAdCount();
  }
  loadCoins(): void {
    this.m_coins = this.readNumber(COINS_KEY, this.m_normalCoins);
  }
  loadUnlockLevel(): void {
    this.m_unlockLevel = this.readNumber(UNLOCK_KEY, 1);
  }
  loadFirstPlayerTime(): void {
    // The first start is written once; later loads find it and leave it as it is.
    if (this.storage.getStorage(FIRST_PLAY_KEY)) return;
    this.storage.setStorage(FIRST_PLAY_KEY, Date.now());
  }
  loadUnlockMode(): void {
    this.m_unlockModes = this.storage.getRecord(UNLOCK_MODE, isModeList) ?? [];
  }
  loadModeAdCount(): void {
    const counts = this.storage.getRecord(MODE_ADCOUNT_KEY, isCountTable) ?? {};
    // JSON keeps object keys as text, but modes are looked up as numbers. Without turning "2" back
    // into 2, the count of mode 2 would read as 0.
    this.m_modeAdCount = new Map(
      Object.entries(counts).map(([mode, count]) => [
        mode === CALLDRAGON ? mode : Number(mode),
        count,
      ]),
    );
  }

  /**
   * Empty text must be caught before the conversion, since Number('') is 0 and would hide the
   * starting value. Text that is no finite number is put aside under its key, and the starting
   * value is returned.
   */
  private readNumber(key: string, first: number): number {
    const text = this.storage.getStorage(key);
    if (text === '') return first;
    if (Number.isFinite(Number(text))) return Number(text);
    this.storage.putAside(key, text);
    return first;
  }

  // ---- coins and levels

  getCoins(): number {
    return this.m_coins;
  }
  getUnlockLevel(): number {
    return this.m_unlockLevel;
  }
  setUnlockLevel(value: number, relative: boolean): void {
    this.loadUnlockLevel();
    // With level 1 stored, a relative 3 gives 4 and an absolute 3 gives 3. No bounds are applied.
    this.m_unlockLevel = relative ? this.m_unlockLevel + value : value;
    this.writeUnLockLevel();
  }
  writeUnLockLevel(): void {
    this.storage.setStorage(UNLOCK_KEY, this.m_unlockLevel);
  }

  // ---- modes

  getModeUnlocked(mode: ModeKey): boolean {
    // A mode that costs no videos is open without being in the list. One that the table lacks
    // yields undefined, which is not 0, so it stays locked.
    return this.m_unlockModes.includes(mode) || gameConfig.MODE_VIDEO_COUNT[mode] === 0;
  }
  UnlockMode(mode: ModeKey): void {
    // The list is written as a whole, so it is read again first; otherwise modes unlocked in
    // another window would be lost. The check after it keeps duplicates and free modes out of the
    // list.
    this.loadUnlockMode();
    if (this.getModeUnlocked(mode)) return;
    this.m_unlockModes.push(mode);
    this.writeUnlockMode();
  }
  writeUnlockMode(): void {
    this.storage.setStorage(UNLOCK_MODE, JSON.stringify(this.m_unlockModes));
  }
  getModeAdCount(mode: ModeKey): number {
    return this.m_modeAdCount.get(mode) ?? 0;
  }
  addModeAdCount(mode: ModeKey): void {
    // Also written as a whole: reading it first keeps counts that another window has added.
    this.loadModeAdCount();
    this.m_modeAdCount.set(mode, this.getModeAdCount(mode) + 1);
    this.writeModeAdCount();
  }
  writeModeAdCount(): void {
    const counts = Object.fromEntries(this.m_modeAdCount);
    this.storage.setStorage(MODE_ADCOUNT_KEY, JSON.stringify(counts));
  }
}
