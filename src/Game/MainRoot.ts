import { modules } from '../engines/core';
import { device } from '../engines/device';
import { data_control } from '../engines/libs/data_control';
import { type Bundle, bundles } from '../stage/bundles';
import type { Node } from '../stage/node';
import { GAME_EVENT, PAGE } from './Enum';
import { ConfigService } from './Services/ConfigService';
import type { ServicesBase } from './Services/ServicesBase';
import type { InputSystem } from './System/InputSystem';
import type { LevelSystem } from './System/LevelSystem';
import type { SystemBase } from './System/SystemBase';
import type { UISystem } from './System/UISystem';
import type { makeSystems } from './systems';

/** Apps of the ByteDance family that have no desktop shortcuts. */
const withoutShortcut = ['Toutiao', 'XiGua', 'news_article_lite'];

/** What the game keeps from one scene to the next. */
export class MainRoot {
  systemes: SystemBase[] = [];
  services: ServicesBase[] = [];
  configTable!: ConfigService;
  levelSystem!: LevelSystem;
  uiSystem!: UISystem;
  inputSystem!: InputSystem;
  readonly gameBundleName = 'gameBundle';
  readonly frameBundleName = 'GameFrameBundle';
  /** Of the current attempt: what the player has been shown. */
  GotTips = false;
  GotAnswer = false;
  gameEnd = false;
  /** The ByteDance app that runs the game. */
  platName: string | undefined;
  readonly Data_Cont = data_control;

  get uiRoot(): Node {
    return modules().uiControlModule.uiRoot;
  }
  set uiRoot(root: Node) {
    modules().uiControlModule.uiRoot = root;
  }
  get UIRoot(): Node {
    return this.uiRoot;
  }
  get UIModel() {
    return modules().uiControlModule;
  }
  get frameBundle(): Bundle | undefined {
    return this.GetBundle(this.frameBundleName);
  }
  get gameBundle(): Bundle | undefined {
    return this.GetBundle(this.gameBundleName);
  }
  get ConfigSerive(): ConfigService {
    return this.configTable;
  }
  get LevelSystem(): LevelSystem {
    return this.levelSystem;
  }
  get UISystem(): UISystem {
    return this.uiSystem;
  }
  get InputSystem(): InputSystem {
    return this.inputSystem;
  }

  /** The root of all pages and pop-ups; one of an earlier start goes. */
  SetUIRoot(root: Node): void {
    this.uiRoot?.destroy();
    this.uiRoot = root;
  }

  /** A loaded bundle; never starts a load. */
  GetBundle(name: string): Bundle | undefined {
    return bundles.get(name);
  }

  isShortcutOpen(): boolean {
    return !withoutShortcut.includes(this.platName ?? '');
  }

  async GameInit(systems: ReturnType<typeof makeSystems>): Promise<void> {
    const start = Date.now();
    console.info('主模式初始化');
    try {
      await bundles.load(this.frameBundleName);
    } catch (error) {
      console.error('逻辑框架分包加载错误', error);
      throw error;
    }
    bundles.load('normalMode').catch((error) => console.warn('normal游戏包加载错误', error));
    await this.ServiceInit();
    this.SystemInit(systems);
    device.hosts.tt?.getSystemInfo?.({
      success: ({ appName }) => {
        this.platName = appName;
        console.info('宿主', appName);
      },
    });
    console.info('主模式完毕', Date.now() - start, 'ms');
  }

  async ServiceInit(): Promise<void> {
    this.configTable = new ConfigService();
    this.services = [this.configTable];
    for (const service of this.services) await service.ServiceInit();
  }

  SystemInit(systems: ReturnType<typeof makeSystems>): void {
    Object.assign(this, systems);
    this.systemes = Object.values(systems);
    for (const system of this.systemes) system.SystemInit();
  }

  async GameEnd(result: unknown): Promise<void> {
    if (this.gameEnd) return;
    this.gameEnd = true;
    XqCore.emit(GAME_EVENT.ON_GAME_END, result);
    this.inputSystem.enableInput = false;
    this.uiSystem.ClosePage(PAGE.INGAMEPAGE);
  }
}

export const mainRoot = new MainRoot();
Object.assign(globalThis, { mainRoot });
