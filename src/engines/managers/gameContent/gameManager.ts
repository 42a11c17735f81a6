/*
 * Takes the player into a play mode and back to the main menu. selectMode finds the mode, makes
 * sure of its bundle and leaves it in m_currGameMode, from which loadModeOver starts a scene or
 * places a prefab and returnMainScene later learns what to undo. The loading overlay covers both
 * ways. Apart from that, it counts the videos watched for a mode in local storage and shows a
 * version notice when its text is new, which needs loadManager to have run before onGameRun.
 */
import { bundles } from '../../../stage/bundles';
import { instantiate } from '../../../stage/scene';
import { gameConfig } from '../../configs/gameConfig';
import {
  type GAME_MODE,
  type GameModeInfo,
  gameMode_json,
  type ModeKey,
  SCENE_MODE,
} from '../../configs/gameMode';
import { modules, services } from '../../core';
import { device } from '../../device';
import { data_control } from '../../libs/data_control';
import { superManager } from '../../libs/superManager';

const lookedKey = (mode: GAME_MODE) => `mode-looked-${mode}`;
const lookedDateKey = (mode: GAME_MODE) => `mode-looked-date-${mode}`;

/** Enters the play modes and leaves them. */
export class gameManager extends superManager {
  className = '玩法管理';
  m_currGameMode: GameModeInfo | undefined;
  m_versionNotice = '';
  readonly m_VERSION_NOTICE_KEY = 'version-notice';

  override async loadManager(): Promise<void> {
    await super.loadManager();
    // onGameRun compares with this value; were it not read first, a notice from an earlier start
    // would be shown again.
    this.m_versionNotice = services().localStorageSrv.getStorage(this.m_VERSION_NOTICE_KEY);
  }

  /** Done when the mode's scene runs. The overlay stays: whoever fills the scene takes it away. */
  async selectMode(type: ModeKey): Promise<void> {
    const mode = gameMode_json()[type];
    if (!mode) {
      modules().uiControlModule.showMessageBox(`敬请期待${type}`);
      return;
    }
    // Set before the bundle is there, because loadModeOver takes the mode from this field. It
    // stays set when the load fails.
    this.m_currGameMode = mode;
    if (!mode.bundle) console.info('子包是否已加载', mode.name, !!bundles.get(mode.name));
    try {
      // Loads only while the mode has no bundle. A failed load assigns nothing, so the entry does
      // not look loaded.
      mode.bundle ??= await bundles.load(mode.name);
    } catch (error) {
      console.error('游戏子包不存在', type, error);
      throw error;
    }
    await this.loadModeOver();
  }

  async loadModeOver(): Promise<void> {
    const mode = this.m_currGameMode;
    if (!mode) return;
    const ui = modules().uiControlModule;
    console.info('加载子游戏场景', mode.sceneName);
    void ui.showLoading();
    try {
      // Only the scene is waited for. A prefab is placed in the background, so selectMode can be
      // done before it stands, and its failures are logged in placePrefab instead of reaching the
      // catch below.
      if (mode.sceneMode === SCENE_MODE.FIRE) await XqCore.loadScene(mode.sceneName);
      else if (mode.sceneMode === SCENE_MODE.PREFAB) void this.placePrefab(mode);
      else throw new Error('#56 请指示加载模式的类型');
    } catch (error) {
      ui.hideLoading();
      throw error;
    }
  }

  /**
   * Unlike a scene, a prefab is added to the canvas of the scene that is already running, and its
   * node is remembered so that returnMainScene can destroy it.
   */
  private async placePrefab(mode: GameModeInfo): Promise<void> {
    try {
      const data = await mode.bundle?.loadPrefab(mode.sceneName);
      if (data) mode.currScenePrefabNode = XqCore.Canvas()?.addChild(instantiate(data));
    } catch (error) {
      console.error('#55 模式对应预制体不存在或异常', mode, error);
    }
    // Stands after the catch, so that the overlay also goes when the prefab could not be placed.
    modules().uiControlModule.hideLoading();
  }

  async returnMainScene(): Promise<void> {
    const ui = modules().uiControlModule;
    void ui.showLoading();
    try {
      // The main scene still lies under a prefab, so removing the node is enough. In other cases,
      // also when no mode was ever chosen, the main scene is loaded anew.
      if (this.m_currGameMode?.sceneMode === SCENE_MODE.PREFAB) {
        this.m_currGameMode.currScenePrefabNode?.destroy();
        this.m_currGameMode.currScenePrefabNode = undefined;
      } else {
        await XqCore.loadScene(this.getMainSceneNameAndLoadBundle());
      }
    } finally {
      ui.hideLoading();
    }
  }

  getCurrMode(): GameModeInfo | undefined {
    return this.m_currGameMode;
  }
  setMainModeLoaded(mode: GameModeInfo): void {
    this.m_currGameMode = mode;
  }
  getMainSceneNameAndLoadBundle(): string {
    return 'hall';
  }

  /** Starting a level is paid for where it is started. */
  getModeNeedPower(_type: GAME_MODE): number {
    return 0;
  }
  getCurrModeNeedPower(): number {
    return this.m_currGameMode ? this.getModeNeedPower(this.m_currGameMode.type) : 0;
  }

  // ---- videos that open a mode

  getModeInfo(type: GAME_MODE): GameModeInfo | undefined {
    // Refreshes the count and date from storage on each call, but only for modes that ask for
    // videos; others come back as configured.
    const mode = gameMode_json()[type];
    if (mode && mode.lookVideCount > 0) {
      const storage = services().localStorageSrv;
      // Storage gives text. Without the conversion, adding one to a stored 2 would give "21" and
      // not 3.
      mode.currLookedVideoCount = Number(storage.getStorage(lookedKey(type)));
      mode.lookVideoUnlockDate = storage.getStorage(lookedDateKey(type));
    }
    return mode;
  }
  addModeLookCount(type: GAME_MODE): void {
    // Going through getModeInfo makes the count go on from the stored one: after 2 videos it
    // writes 3, with today as the date.
    const mode = this.getModeInfo(type);
    if (!mode || mode.lookVideCount === 0) return;
    mode.currLookedVideoCount = (mode.currLookedVideoCount ?? 0) + 1;
    const storage = services().localStorageSrv;
    storage.setStorage(lookedKey(type), mode.currLookedVideoCount);
    storage.setStorage(lookedDateKey(type), data_control.getCurrDateDayString());
  }

  // ---- the main menu is there for the first time

  onGameRun(): void {
    services().localStorageSrv.tellTrouble();
    const notice = gameConfig.VERSION_NOTICE;
    // A start without the configuration has none, and the one that was read stays read.
    if (notice && notice !== this.m_versionNotice) {
      // Remembered here as well as in storage, so a second call in the same run shows nothing
      // either.
      this.m_versionNotice = notice;
      services().localStorageSrv.setStorage(this.m_VERSION_NOTICE_KEY, notice);
      modules().uiControlModule.showNotice(notice);
    }
    const options = device.hosts.tt?.getLaunchOptionsSync?.();
    if (options) console.info('启动参数', options.showFrom, JSON.stringify(options));
  }
  getVersionNotice(): string {
    return this.m_versionNotice;
  }
}
