import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { gameEngine, managers, modules, services } from '../../engines/gameEngine';
import { sceneNamed } from '../../engines/libs/sceneNamed';
import { personal } from '../../OvScripts/personal';
import { type Bundle, bundles } from '../../stage/bundles';
import { Component } from '../../stage/component';
import { errors } from '../../stage/errors';
import type { ProgressBar } from '../../stage/layout';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';

type Progress = (finished: number, total: number) => void;
interface PreloadItem {
  loadText: string;
  load(progress: Progress): Promise<unknown>;
}

/** Starts the framework, loads the main menu ahead of its use, and asks newcomers for consent. */
export class loading extends Component {
  pmLoadBar: ProgressBar | null = null;
  pmSonLoadBar: ProgressBar | null = null;
  pmLoadLabel: Label | null = null;
  ndBoat: Node | null = null;
  ndRealNameAtt: Node | null = null;
  Per: personal | null = null;
  m_allPreloadResources: PreloadItem[] = [];

  override onLoad(): void {
    console.info('<loading> 场景');
    services().ossSrv.onTrouble = (line) => this.say(line);
    this.setLoadProgress(0);
    this.say('正在初始化');
    void this.loadPackages();
  }

  override start(): void {
    if (this.ndRealNameAtt) this.ndRealNameAtt.active = false;
  }

  private say(line: string): void {
    if (this.pmLoadLabel?.isValid) this.pmLoadLabel.text = line;
  }

  async loadPackages(): Promise<void> {
    try {
      await gameEngine.loadAll();
      await this.loadAllPreloadResources();
      await this.onAddLogServiceNode();
      await this.preLoadSceneOver(managers().gameMgr.getMainSceneNameAndLoadBundle());
    } catch (error) {
      errors.report(error);
      this.offerAnotherTry();
    }
  }

  private offerAnotherTry(): void {
    if (!this.isValid) return;
    this.say('加载失败，点一下重试');
    this.node.once('touchstart', () => gameEngine.restart());
  }

  // ---- what is loaded ahead of its use

  private async loadAllPreloadResources(): Promise<void> {
    void managers().soundMgr.loadSoundBundle();
    this.initPreloadResources();
    await this.startPreloadResources();
    for (const name of [modules().uiControlModule.getFrameBundlePath(), 'hall']) {
      if (!bundles.get(name)) throw new Error(`no bundle "${name}"`);
    }
  }

  private initPreloadResources(): void {
    const ui = modules().uiControlModule;
    const scene = managers().gameMgr.getMainSceneNameAndLoadBundle();
    const folder = (bundle: () => Bundle | undefined, path: string) => (progress: Progress) =>
      bundle()?.loadFolder(path, progress) ?? Promise.resolve();
    this.m_allPreloadResources = [
      {
        loadText: '加载框架包',
        load: async () => ui.setFrameBundle(await bundles.load(ui.getFrameBundlePath())),
      },
      {
        loadText: '加载框架资源',
        load: folder(() => ui.getFrameBundle(), ui.getFrameBundlePreloadResPath()),
      },
      {
        loadText: '加载游戏公共包',
        load: async () => ui.setGameBundle(await bundles.load(ui.getGameBundlePath())),
      },
      {
        loadText: '加载游戏资源',
        load: folder(() => ui.getGameBundle(), ui.getGameBundlePreloadResPath()),
      },
      { loadText: '加载总场景包', load: () => bundles.load('hall') },
      {
        loadText: '加载主场景',
        load: (progress) => bundles.item('scene', sceneNamed(scene), (share) => progress(share, 1)),
      },
    ];
  }

  /** One after the other; what fails here is tried again when it is needed. */
  private async startPreloadResources(): Promise<void> {
    const items = this.m_allPreloadResources;
    for (const [i, { loadText, load }] of items.entries()) {
      const base = i / items.length;
      this.setLoadProgress(base, loadText);
      const progress: Progress = (finished, total) => {
        if (total > 0) this.setSonLoadProgress(finished / total, base);
      };
      try {
        await load(progress);
        progress(1, 1);
      } catch (error) {
        console.warn(loadText, error);
      }
    }
  }

  private setSonLoadProgress(share: number, base: number): void {
    if (this.pmSonLoadBar) this.pmSonLoadBar.progress = share;
    this.setLoadProgress(base + share / this.m_allPreloadResources.length);
  }

  private setLoadProgress(share: number, text?: string): void {
    if (this.pmLoadBar) this.pmLoadBar.progress = share;
    if (this.ndBoat) this.ndBoat.x = 540 * share - 290;
    if (text) this.say(`${text}(${(99.99 * share).toFixed(2)}%)`);
  }

  private async onAddLogServiceNode(): Promise<void> {
    if (!gameConfig.LOG_SERVICE_OPEN || !gameConfig.SCREEN_LOG_SWITCH) return;
    const ui = modules().uiControlModule;
    await ui.showFramePrefab('preload/frame/logScreen', undefined, false, (node) => {
      const screen = node.get(Label);
      if (screen) services().logSrv.addScreenPrint(screen);
    });
  }

  // ---- on to the main menu

  private async preLoadSceneOver(scene: string): Promise<void> {
    const isAskedByHost = device.platform.startsWith('bytedance');
    if (!isAskedByHost && !personal.read()) await this.consent();
    await gameEngine.loadScene(scene, () => managers().gameMgr.onGameRun());
  }

  private consent(): Promise<void> {
    return new Promise((resolve) => {
      if (!this.Per) return;
      this.Per.SetComplete(resolve);
      this.Per.node.active = true;
    });
  }
}
