/*
 * Brings the game from its first moment to the main menu. onLoad sets off one chain: start the
 * framework, work through a list of things to load while bars, boat and label show the progress,
 * ask for consent where it is still lacking, load the menu, and open a level if an earlier page
 * left one as its goal. A failure that breaks the chain ends in a single catch, which starts anew
 * or offers the player another try. The steps depend on each other, so their order matters.
 */
import { gameConfig } from '../../engines/configs/gameConfig';
import { RESOURCES_TYPE } from '../../engines/configs/loadConfig_json';
import { device } from '../../engines/device';
import { gameEngine, managers, modules, services } from '../../engines/gameEngine';
import { sceneNamed } from '../../engines/libs/sceneNamed';
import { startAnew, takeGoal } from '../../engines/startAnew';
import { mainRoot } from '../../Game/MainRoot';
import { makeSystems } from '../../Game/systems';
import { personal } from '../../OvScripts/personal';
import { type Bundle, bundles, Silence } from '../../stage/bundles';
import { Component } from '../../stage/component';
import { errors } from '../../stage/errors';
import type { ProgressBar } from '../../stage/layout';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';

interface PreloadItem {
  resourcesType: RESOURCES_TYPE;
  resPathOrName: string;
  loadText: string;
  /**
   * Hands the loaded bundle to the UI module, from which a later item of the list gets it back.
   */
  onBundleLoaded?: (bundle: Bundle) => void;
  /** Asked when the item's turn comes, so that it sees what an earlier one has loaded. */
  bundle?: () => Bundle | undefined;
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
  private time = 0;
  /**
   * Written as "mode/level", and read only once the menu is up.
   */
  private goal = '';

  override onLoad(): void {
    console.info('<loading> 场景');
    services().ossSrv.onTrouble = (line) => this.say(line);
    this.setLoadProgress(0);
    this.say('正在初始化');
    this.goal = takeGoal();
    // Nobody waits for this promise; what the loading steps throw is caught inside loadPackages.
    void this.loadPackages();
  }

  override start(): void {
    if (this.ndRealNameAtt) this.ndRealNameAtt.active = false;
  }

  /** The boat rocks, so that a long wait does not look like a standstill. */
  override update(dt: number): void {
    this.time += dt;
    // Swings between -6 and 6 degrees, with one full sway in about 2.1 seconds.
    if (this.ndBoat) this.ndBoat.angle = 6 * Math.sin(this.time * 3);
  }

  private say(line: string): void {
    // onTrouble goes on pointing here after the scene has been left, so a line may arrive when the
    // label is gone.
    if (this.pmLoadLabel?.isValid) this.pmLoadLabel.text = line;
  }

  async loadPackages(): Promise<void> {
    try {
      await this.loadSubpackages();
      await this.preLoadSceneOver(managers().gameMgr.getMainSceneNameAndLoadBundle());
      await this.goOn();
    } catch (error) {
      errors.report(error);
      // When startAnew answers false, no new start is coming and the player is asked instead.
      if (!(await startAnew('menu'))) this.offerAnotherTry();
    }
  }

  private async loadSubpackages(): Promise<void> {
    await gameEngine.loadAll(() => mainRoot.GameInit(makeSystems()));
    await this.loadAllPreloadResources();
    await this.onAddLogServiceNode();
  }

  private offerAnotherTry(): void {
    // goOn runs after the menu has replaced this scene. If that step fails, there is no label or
    // node left to offer anything on.
    if (!this.isValid) return;
    this.say(device.isOnline() ? '加载失败，点一下重试' : '没有网络，连上后点一下重试');
    // Listens once, so that impatient tapping does not set off several attempts.
    this.node.once('touchstart', async () => {
      if (!(await startAnew('menu'))) gameEngine.restart();
    });
  }

  // ---- what is loaded ahead of its use

  private async loadAllPreloadResources(): Promise<void> {
    this.initPreloadResources();
    // An ordinary failure ends in there as a warning, so getting past this line does not mean that
    // everything has arrived.
    await this.startPreloadResources();
    // Without these two there is no game: what has failed gets its second chance now.
    await bundles.load(modules().uiControlModule.getFrameBundlePath());
    await bundles.item('scene', sceneNamed(managers().gameMgr.getMainSceneNameAndLoadBundle()));
  }

  private initPreloadResources(): void {
    // Runs beside the list and is not waited for; sounds neither delay the menu nor count in the
    // bar.
    void managers().soundMgr.loadSoundBundle();
    const ui = modules().uiControlModule;
    const { BUNDLE, ASSETS, SCENE } = RESOURCES_TYPE;
    // The order is binding: each bundle comes before the assets taken from it, and the 'hall' pack
    // before the main scene.
    this.m_allPreloadResources = [
      {
        resourcesType: BUNDLE,
        resPathOrName: ui.getFrameBundlePath(),
        loadText: '加载框架包',
        onBundleLoaded: (bundle) => ui.setFrameBundle(bundle),
      },
      {
        resourcesType: ASSETS,
        resPathOrName: ui.getFrameBundlePreloadResPath(),
        loadText: '加载框架资源',
        bundle: () => ui.getFrameBundle(),
      },
      {
        resourcesType: BUNDLE,
        resPathOrName: ui.getGameBundlePath(),
        loadText: '加载游戏公共包',
        onBundleLoaded: (bundle) => ui.setGameBundle(bundle),
      },
      {
        resourcesType: ASSETS,
        resPathOrName: ui.getGameBundlePreloadResPath(),
        loadText: '加载游戏资源',
        bundle: () => ui.getGameBundle(),
      },
      { resourcesType: BUNDLE, resPathOrName: 'hall', loadText: '加载总场景包' },
      {
        resourcesType: SCENE,
        resPathOrName: managers().gameMgr.getMainSceneNameAndLoadBundle(),
        loadText: '加载主场景',
      },
    ];
  }

  /** One after the other; one that fails keeps nobody waiting. */
  private async startPreloadResources(): Promise<void> {
    const items = this.m_allPreloadResources;
    for (const [i, item] of items.entries()) {
      // With six items, the third begins at 2/6, and the label reads 33.33%.
      const base = i / items.length;
      this.setLoadProgress(base, item.loadText);
      try {
        await this.preloadOneResources(item, base);
      } catch (error) {
        console.warn(item.loadText, error);
        // It would stay silent a second time as well.
        if (error instanceof Silence) throw error;
      }
    }
  }

  private async preloadOneResources(item: PreloadItem, base: number): Promise<void> {
    const { resourcesType, resPathOrName: name, bundle, onBundleLoaded } = item;
    const progress = (finished: number, total: number) => {
      // A total of 0, as from an empty folder, would make the share NaN and upset both bars.
      if (total > 0) this.setSonLoadProgress(finished / total, base);
    };
    if (resourcesType === RESOURCES_TYPE.BUNDLE) {
      // A bundle reports no progress of its own; the main bar moves on when the next item begins.
      onBundleLoaded?.(await bundles.load(name));
      return;
    }
    // If the bundle did not arrive, nothing is loaded here and the item still counts as finished.
    if (resourcesType === RESOURCES_TYPE.ASSETS) await bundle?.()?.loadFolder(name, progress);
    else await bundles.item('scene', sceneNamed(name), (share) => progress(share, 1));
    progress(1, 1);
  }

  private setSonLoadProgress(share: number, base: number): void {
    if (this.pmSonLoadBar) this.pmSonLoadBar.progress = share;
    // Halfway through the fourth of six items this gives 3/6 + 0.5/6, about 0.58.
    this.setLoadProgress(base + share / this.m_allPreloadResources.length);
  }

  private setLoadProgress(share: number, text?: string): void {
    if (this.pmLoadBar) this.pmLoadBar.progress = share;
    // Runs from -290 to 250, which are the two ends of the main bar in the scene; 540 is the bar's
    // length there, and the two have to change together.
    if (this.ndBoat) this.ndBoat.x = 540 * share - 290;
    // The factor 99.99 keeps the label from ever reading 100%. Without a text the label stays as
    // it is, so progress inside an item moves only the bars and the boat.
    if (text) this.say(`${text}(${(99.99 * share).toFixed(2)}%)`);
  }

  private async onAddLogServiceNode(): Promise<void> {
    // Both switches have to be on; otherwise the log screen is not even loaded.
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
    // The menu is not loaded until consent is given. Hosts starting with 'bytedance' skip the
    // question here.
    if (!isAskedByHost && !personal.read()) await this.consent();
    await gameEngine.loadScene(scene, () => managers().gameMgr.onGameRun());
  }

  /** To the level that an earlier page could not open. */
  private async goOn(): Promise<void> {
    // "2/5" opens level 5 of mode 2. If no number other than 0 follows the slash, the player stays
    // in the menu.
    const [mode, level] = this.goal.split('/').map(Number);
    if (level) await mainRoot.levelSystem.open(mode, level);
  }

  private consent(): Promise<void> {
    return new Promise((resolve, reject) => {
      if (!this.Per) {
        // Rejecting sends this into the catch of loadPackages; a promise left open would keep the
        // loading scene up for good.
        reject(new Error('nobody to ask for consent'));
        return;
      }
      // Set before the panel appears, so that no answer can come too early. There is no time
      // limit: the promise waits for as long as the player does.
      this.Per.SetComplete(resolve);
      this.Per.node.active = true;
    });
  }
}
