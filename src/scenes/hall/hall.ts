/*
 * Runs the main menu. On loading it fades the music in and applies the saved mark that hides the
 * compensation; start then applies the host's rules to the two lower buttons and begins fetching
 * what a level will need. Taps arrive from the scene's buttons by method name and are passed on to
 * levels, pages or panels. The music fades work on the shared sound manager, so one menu's fade
 * can still be running when the next menu loads.
 */
import { device } from '../../engines/device';
import { managers, modules, services } from '../../engines/gameEngine';
import { menuMusic } from '../../engines/managers/soundManager';
import { PAGE } from '../../Game/Enum';
import { mainRoot } from '../../Game/MainRoot';
import { showTap } from '../../Game/Obj/showTap';
import { hasPowerFor, offerPower, playLevel } from '../../Game/playLevel';
import type { personal } from '../../OvScripts/personal';
import { bundles } from '../../stage/bundles';
import { Component } from '../../stage/component';
import type { Node } from '../../stage/node';
import type { NodeData } from '../../stage/scene';
import { after } from '../../stage/time';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';

/** The main menu. */
export class hall extends Component {
  /** What a tap on the background shows. */
  md: NodeData | null = null;
  Per: personal | null = null;
  BuchangBtn: Node | null = null;
  PersonalButton: Node | null = null;
  /**
   * A stored '1' under this key means that the compensation has been used, and hides its button.
   */
  readonly Savekey = 'buchang-key';
  isClickMenu = false;

  override onLoad(): void {
    const { soundMgr } = managers();
    // The fade from an earlier menu's onDestroy runs for 1.6 seconds on this same object. Left
    // alone, it would write Volume at the same time as the new fade.
    tweens.stop(soundMgr);
    soundMgr.Volume = 0;
    tween(soundMgr).to(1.5, { Volume: 1 }).start();
    soundMgr.playMusic(menuMusic);
    const host = services().miniGameSrv.getAppApiInstance();
    host.gameRecordStop();
    this.node.on('touchstart', (event) => this.touchScene(event), this);
    // Both callbacks are empty: the menu goes on in the same way whatever becomes of the sheet.
    if (device.platform === 'vivo') {
      host.loadAndShowBoxPortalAd(
        () => {},
        () => {},
      );
    }
    if (services().localStorageSrv.getStorage(this.Savekey) === '1') this.hideCompensation();
  }

  override start(): void {
    this.fetchPages();
    // On Android, 'oppo' keeps both buttons while 'browser' and 'vivo' lose the compensation. A
    // browser on another system keeps both, unless the saved mark has already hidden one.
    const { platform, system } = device;
    if (platform.startsWith('bytedance')) {
      this.hideCompensation();
      if (this.PersonalButton) this.PersonalButton.active = false;
    } else if (platform === 'vivo' || (platform !== 'oppo' && system === 'android')) {
      this.hideCompensation();
    }
  }

  /** While the player looks around, the pages of every level come in, and the level behind 开始. */
  private fetchPages(): void {
    const page = `${mainRoot.frameBundleName}/Page/${PAGE.INGAMEPAGE}`;
    // It is fetched again when it is needed.
    bundles.item('prefab', page).catch(() => {});
    // Mode 0 is the one that the big start button passes on.
    mainRoot.levelSystem.fetchAhead(0);
  }

  /**
   * May run in onLoad and again in start; it only sets fixed values, so the second run changes
   * nothing.
   */
  private hideCompensation(): void {
    if (this.BuchangBtn) this.BuchangBtn.active = false;
    if (this.PersonalButton) this.PersonalButton.x = 0;
  }

  /** The music fades, and comes back under the level. */
  override onDestroy(): void {
    const { soundMgr } = managers();
    // If the player leaves within the first 1.5 seconds, the fade-in is still running and has to
    // end before the volume goes down.
    tweens.stop(soundMgr);
    tween(soundMgr).to(0.8, { Volume: 0 }).to(0.8, { Volume: 1 }).start();
  }

  // ---- buttons; the mode comes as text

  async onBtnStart(_event: TouchEvent, data: string): Promise<void> {
    const mode = Number(data);
    // Checked before anything is opened: without enough power the offer appears in place of the
    // level.
    if (!hasPowerFor(mode)) offerPower();
    else await playLevel(mode, { fresh: true, isPaid: true });
  }

  OnBtnLevelMenu(_event: TouchEvent, data: string): void {
    // A second tap within 0.2 seconds is dropped, so that a double tap does not open the page
    // twice.
    if (this.isClickMenu) return;
    this.isClickMenu = true;
    after(0.2, () => {
      this.isClickMenu = false;
    });
    void mainRoot.UISystem.OpenPage(PAGE.LEVELMENU, { mode: Number(data) });
  }

  onBtnBuchang(): void {
    void mainRoot.UISystem.OpenPage(PAGE.BUCHANG, { mode: 0 });
  }
  OnBtnInfinity(): void {
    modules().uiControlModule.showInfinityPower(1);
  }
  onClickPer(): void {
    if (this.Per) this.Per.node.active = true;
  }
  onbtnSetting(): void {
    void modules().uiControlModule.showFramePrefab('preload/gameSetting', null, true);
  }

  touchScene({ location }: TouchEvent): void {
    // The touch comes in world coordinates, while the effect is placed in those of UIRoot.
    showTap(this.md, mainRoot.UIRoot, mainRoot.UIRoot.fromWorld(location));
  }
}
