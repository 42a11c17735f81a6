/*
 * Builds the modules, services and managers once, brings them up in a fixed order and publishes
 * the facade through which they reach each other. `loadAll` runs one phase after another: modules,
 * configuration, remaining services, managers, then the game's own start. The facade also switches
 * scenes and passes events, which travel over the canvas of the running scene and so don't outlast
 * it.
 */
import { audio } from '../stage/audio';
import { bundles } from '../stage/bundles';
import type { Node } from '../stage/node';
import { stage } from '../stage/stage';
import { GameEvent } from './configs/engineConfig';
import { logConfig } from './configs/logConfig';
import { sceneNamed } from './libs/sceneNamed';
import { gameManager } from './managers/gameContent/gameManager';
import { soundManager } from './managers/soundManager';
import { ziManager } from './managers/ziManager';
import { gameHttpModule } from './modules/gameHttpModule';
import { gameWebSocketModule } from './modules/gameWebSocketModule';
import { uiModule } from './modules/uiModule/uiModule';
import { localStorageService } from './services/localStorageService';
import { logService } from './services/logService';
import { miniGameService } from './services/miniGameService';
import { ossService } from './services/ossService';
import { userService } from './services/userContent/userService';

export { managers, modules, services } from './core';

/**
 * With `never[]` a listener may declare parameters of any type.
 */
type Call = (...args: never[]) => void;

/** Logs the beginning of a phase, its end and how long it took. */
async function phase(start: string, end: string, run: () => Promise<void>): Promise<void> {
  const { LINE_SPLIT_START_LEFT, LINE_SPLIT_START_RIGHT } = logConfig;
  const { LINE_SPLIT_END_LEFT, LINE_SPLIT_END_RIGHT } = logConfig;
  const began = Date.now();
  console.info(`${LINE_SPLIT_START_LEFT}${start}${LINE_SPLIT_START_RIGHT}`);
  // If the phase fails, its closing line is left out and the error goes on to the caller, which
  // stops the start there.
  await run();
  console.info(`${LINE_SPLIT_END_LEFT}${end}${LINE_SPLIT_END_RIGHT}${Date.now() - began}ms`);
}

/** The one object through which the game reaches everything that lives for the whole run. */
export class GameEngine {
  /**
   * The order of the entries is the order of loading, for the managers below as well.
   */
  readonly m_modules = {
    uiControlModule: new uiModule(),
    gameHttpModule: new gameHttpModule(),
    gameWebsocketModule: new gameWebSocketModule(),
  };
  /**
   * Unlike the other two tables, this order decides nothing: `loadAll` and `loadServices` name the
   * services they load, and `logSrv` is not among them.
   */
  readonly services = {
    localStorageSrv: new localStorageService(),
    ossSrv: new ossService(),
    miniGameSrv: new miniGameService(),
    userSrv: new userService(),
    logSrv: new logService(),
  };
  readonly managers = {
    soundMgr: new soundManager(),
    gameMgr: new gameManager(),
    ziMgr: new ziManager(),
  };

  getModules() {
    return this.m_modules;
  }
  getServices() {
    return this.services;
  }
  getManagers() {
    return this.managers;
  }

  // ---- the start of the game

  /** Each step begins when the one before it is done; the last one is the game's own. */
  async loadAll(gameInit: () => Promise<void>): Promise<void> {
    const began = Date.now();
    const { ossSrv } = this.services;
    await phase('加载所有模块', '所有模块已载', () => this.loadAllModules());
    // First of the services, so that all others read what it has replaced.
    await phase('加载OSS服务', 'OSS服务已载', () => ossSrv.loadService());
    await ossSrv.onLoadedService();
    await phase('加载所有服务', '所有服务已载', () => this.loadServices());
    await phase('加载所有管理', '所有管理已载', () => this.loadManagers());
    console.info('★★★★★框架完毕★★★★★', Date.now() - began, 'ms (总耗时)');
    await gameInit();
  }

  private async loadAllModules(): Promise<void> {
    const all = Object.values(this.m_modules);
    // A round of its own: every module has finished its preparation before the first one loads.
    for (const module of all) await module.preLoadModules();
    for (const module of all) {
      await module.loadModule();
      await module.onLoadedModule();
    }
  }
  private async loadServices(): Promise<void> {
    const { localStorageSrv, miniGameSrv, userSrv } = this.services;
    for (const service of [localStorageSrv, miniGameSrv, userSrv]) {
      await service.loadService();
      await service.onLoadedService();
    }
  }
  private async loadManagers(): Promise<void> {
    for (const manager of Object.values(this.managers)) {
      await manager.loadManager();
      await manager.onLoadedManager();
    }
  }

  /** Begins again with the start scene; tables and storage stay. */
  restart(): void {
    audio.stopAll();
    // Pausing and freezing are separate states of the stage, so both are lifted; otherwise the new
    // scene could begin standing still.
    stage.resume();
    stage.thaw();
    // Not awaited: the caller gets control back before the start scene is there.
    void this.loadScene('start');
  }

  // ---- events: they live and end with the running scene

  on(event: string, call: Call, target?: object): void {
    // Without a canvas the call does nothing, so a listener added before the first scene is lost.
    // After a scene change listeners have to be added again.
    this.Canvas()?.on(event, call, target);
  }
  off(event: string, call?: Call, target?: object): void {
    this.Canvas()?.off(event, call, target);
  }
  once(event: string, call: Call, target?: object): void {
    this.Canvas()?.once(event, call, target);
  }
  emit(event: string, argument?: unknown): void {
    this.Canvas()?.emit(event, argument);
  }

  // ---- scenes

  Canvas(): Node | null {
    return stage.canvas;
  }

  async loadScene(name: string, loaded?: () => void): Promise<void> {
    // Goes to the canvas of the old scene, which stays on the stage while the new one is being
    // fetched.
    this.emit(GameEvent.CHANGE_SCENE_BEFORE);
    stage.run(await bundles.item('scene', sceneNamed(name)));
    // Goes to the canvas that is current after the switch, so listeners of the old scene don't
    // hear it. If fetching fails, neither this event nor `loaded` follows.
    this.emit(GameEvent.CHANGE_SCENE_AFTER);
    this.services.miniGameSrv.getAppApiInstance()?.WidgetfullScreen();
    loaded?.();
  }
  changeScene(name: string, loaded?: () => void): Promise<void> {
    return this.loadScene(name, loaded);
  }
}

console.info('<游戏主框架>');
export const gameEngine = new GameEngine();
// Set only after the constructor is done: a part that calls `services()` or its siblings while it
// is being built gets the error from `core.ts`.
globalThis.XqCore = gameEngine;
