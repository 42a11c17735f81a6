import type { GAME_MODE } from '../../engines/configs/gameMode';
import { services } from '../../engines/gameEngine';
import { type KnownLevel, type KnownRecord, type LevelFile, prefabOf } from '../../levels/record';
import { type Bundle, bundles } from '../../stage/bundles';
import { mainRoot } from '../MainRoot';
import { arrive, backToMenu, travel } from '../travel';
import { enterLevel } from './enterLevel';
import { isTable, joinStored, type ModeProgress, type Progress, readProgress } from './progress';
import { SystemBase } from './SystemBase';

export interface LevelEntry {
  record: KnownRecord & { id: number };
  level: KnownLevel;
}

/** How a level is opened. */
export interface Opening {
  /** Forgets which tip and answer were shown. */
  fresh?: boolean;
  /** Runs when nothing can go wrong any more, just before the old scene goes. */
  leave?: () => void;
}

/** The player's progress in all modes, and the one door to a level. */
export class LevelSystem extends SystemBase {
  systemName = '===主模式关卡系统';
  readonly level_Save_Content = 'level_Save_Content';
  m_levelContent: Progress = {};
  /** By mode, then by level number. */
  private readonly maps = new Map<GAME_MODE, Map<number, LevelEntry>>();
  /** The level that was opened last, also one that stands in no list. */
  running: LevelFile | undefined;
  /** How it was asked for. */
  private asked: [KnownLevel, KnownRecord] | undefined;
  /** Its number in its mode; 0 without one. The current level is the next one once it is won. */
  runningNumber = 0;
  /** The player has paid to leave it behind, and the next one has not opened yet. */
  isSkipped = false;
  /** What this window wrote or read last. */
  private lastStored = '';

  override SystemInit(): void {
    super.SystemInit();
    const { configTable } = mainRoot;
    for (const [mode, name] of configTable.LevelSourceList) {
      const list = configTable[name];
      // This list is played from its end.
      const numberOf = (id: number) => (name === 'RMHJLevelList' ? list.length - id + 1 : id);
      const entries = list.map(({ id, content, level }): [number, LevelEntry] => {
        const number = numberOf(id);
        return [number, { record: Object.assign(content, { id: number }), level }];
      });
      this.maps.set(mode, new Map(entries.sort(([a], [b]) => a - b)));
    }
    const lengths = Object.fromEntries([...this.maps].map(([mode, map]) => [mode, map.size]));
    const stored = this.readStored() ?? {};
    this.m_levelContent = readProgress(stored, lengths);
    const lacksLocks = (record: unknown) => isTable(record) && !record.unlockLevleList;
    if (Object.values(stored).some(lacksLocks)) this.OnLevelChange();
    this.Log(this.m_levelContent);
  }

  get GameBundle(): Bundle | undefined {
    return mainRoot.gameBundle;
  }

  // ---- records

  GetModeLevelInfo(mode: GAME_MODE): Map<number, LevelEntry['record']> | undefined {
    const map = this.maps.get(mode);
    return map && new Map([...map].map(([number, { record }]) => [number, record]));
  }

  GetSignleLevelInfo(mode: GAME_MODE, level = 0): LevelEntry['record'] | undefined {
    return this.entryOf(mode, level)?.record;
  }

  private entryOf(mode: GAME_MODE, level = 0): LevelEntry | undefined {
    return this.maps.get(mode)?.get(this.realNum(level || this.GetCurrLevel(mode), mode));
  }

  private recordOf(level: KnownLevel, mode: GAME_MODE): KnownRecord {
    const entries = [...(this.maps.get(mode)?.values() ?? [])];
    return entries.find((entry) => entry.level === level)?.record ?? level.record;
  }

  /** Past the end of the list it begins again. */
  realNum(level: number, mode: GAME_MODE): number {
    const length = this.maps.get(mode)?.size;
    return length ? level % length || length : level;
  }

  // ---- progress

  private of(mode: GAME_MODE): Partial<ModeProgress> {
    return this.m_levelContent[mode] ?? {};
  }
  GetCurrLevel(mode: GAME_MODE): number {
    return this.of(mode).currLevel || 1;
  }
  GetFarLevel(mode: GAME_MODE): number {
    return this.of(mode).farLevel || 1;
  }
  GetMaxLevel(mode: GAME_MODE): number {
    return this.of(mode).maxLevel || 1;
  }
  GetUnlockLevel(mode: GAME_MODE): number[] {
    return this.of(mode).unlockLevleList ?? [1];
  }
  GetPassLevel(mode: GAME_MODE): number[];
  GetPassLevel(mode: GAME_MODE, level: number): boolean;
  GetPassLevel(mode: GAME_MODE, level?: number): number[] | boolean {
    const passed = this.of(mode).passList ?? [];
    return level === undefined ? passed : passed.includes(level);
  }

  /** How many levels of the mode have been won, and how many there are. */
  scoreOf(mode: GAME_MODE): { won: number; all: number } {
    const all = this.maps.get(mode)?.size ?? 0;
    return { won: this.GetPassLevel(mode).filter((level) => level <= all).length, all };
  }

  ChangeLevel(level: number, mode: GAME_MODE): void {
    this.takeOver();
    const progress = this.m_levelContent[mode];
    progress.currLevel = level;
    progress.farLevel = Math.max(level, progress.farLevel);
    if (progress.maxLevel) progress.farLevel = Math.min(progress.maxLevel, progress.farLevel);
    if (!progress.unlockLevleList.includes(level)) progress.unlockLevleList.push(level);
    progress.unlockLevleList.sort((a, b) => a - b);
    this.OnLevelChange();
  }
  /** Goes on from the current level, unless told from which. */
  AddLevel(mode: GAME_MODE, step = 1, from = this.GetCurrLevel(mode)): void {
    const next = from + step;
    this.takeOver();
    // Another window may be further on.
    const least = step > 0 ? this.GetCurrLevel(mode) : 1;
    this.ChangeLevel(Math.max(next, least), mode);
  }
  PassLevel(level: number, mode: GAME_MODE): void {
    const { passList } = this.m_levelContent[mode];
    // A level that stands in no list has no number.
    if (level > 0 && !passList.includes(level)) passList.push(level);
    this.OnLevelChange();
  }
  unLockAllLevel(mode: GAME_MODE): void {
    const { unlockLevleList, maxLevel = 0 } = this.m_levelContent[mode];
    for (let level = 1; level <= maxLevel; level++) {
      if (!unlockLevleList.includes(level)) unlockLevleList.push(level);
    }
    this.OnLevelChange();
  }
  OnLevelChange(): void {
    this.takeOver();
    this.lastStored = JSON.stringify(this.m_levelContent);
    services().localStorageSrv.setStorage(this.level_Save_Content, this.lastStored);
  }

  /** What is stored, when it is not what this window knows already. */
  private readStored(): Record<string, unknown> | undefined {
    const { localStorageSrv } = services();
    const text = localStorageSrv.getStorage(this.level_Save_Content);
    if (text === this.lastStored) return undefined;
    this.lastStored = text;
    return localStorageSrv.getRecord(this.level_Save_Content, isTable);
  }
  /** Another window may have gone further meanwhile. */
  private takeOver(): void {
    const stored = this.readStored();
    if (stored) joinStored(this.m_levelContent, stored);
  }

  // ---- the way into a level

  /** Gets a level ready before it is opened; the current one when not told. */
  fetchAhead(mode: GAME_MODE, level = 0): void {
    const entry = this.entryOf(mode, level);
    if (entry) bundles.prefabAhead(prefabOf(entry.record));
  }

  async LoadLevel(_bundleName: string, mode: GAME_MODE, level = 0): Promise<void> {
    if (!(await this.open(mode, level)))
      throw new Error(`level ${level} of mode ${mode} is not open`);
  }

  /** True when the level stands; 0 means the current one. A request during a load is refused. */
  async open(mode: GAME_MODE, level = 0, opening: Opening = {}): Promise<boolean> {
    if (!level) this.takeOver();
    const entry = this.entryOf(mode, level);
    const isOpen = !!entry && (await this.openLevel(entry.level, mode, opening, entry.record));
    if (isOpen) arrive();
    return isOpen;
  }

  /** The level that was opened last once more, also one that stands in no list. */
  async again(mode: GAME_MODE, opening?: Opening): Promise<boolean> {
    if (!this.asked) return this.open(mode, 0, opening);
    const [level, record] = this.asked;
    const isOpen = await this.openLevel(level, mode, opening, record);
    if (isOpen) arrive();
    return isOpen;
  }

  /** Also opens levels that stand in no list. */
  async openLevel(
    level: KnownLevel,
    mode: GAME_MODE,
    { fresh, leave }: Opening = {},
    known: KnownRecord = this.recordOf(level, mode),
  ): Promise<boolean> {
    let hasLeft = false;
    const begin = (file: LevelFile) => {
      hasLeft = true;
      if (fresh) mainRoot.GotTips = mainRoot.GotAnswer = false;
      if (this.asked?.[1] !== known) this.isSkipped = false;
      this.running = file;
      this.asked = [level, known];
      this.runningNumber = known.id ?? 0;
      // Who tries again what is paid for already does not fall back behind it.
      if (known.id && !this.isSkipped) this.ChangeLevel(known.id, mode);
      leave?.();
    };
    const journey = () => enterLevel(level, known, mode, begin);
    const isOpen = await travel(journey, '这一关没打开，再试一次吧', `${mode}/${known.id ?? 0}`);
    // A level that ended and took its pages with it leaves nothing to press either.
    const isStranded = () =>
      hasLeft || (!mainRoot.uiSystem.hasPages && XqCore.Canvas()?.find('GamePlayLayer'));
    if (!isOpen && isStranded()) await backToMenu();
    return isOpen;
  }
}
