/*
 * Loads pop-up prefabs from the frame bundle, fills them and hangs them under a parent, by default
 * the UI root. Fixed pop-ups go through `open`, which gives them a height and only logs a failure;
 * the others go through `showFramePrefab`, which can cover the wait with the loading overlay and
 * tells the player about a failure. Both wait for the bundle, so a caller gets control back before
 * its pop-up exists. The overlay is one shared node, and a request counter decides whether a late
 * one may still appear.
 */
import { type Bundle, bundles } from '../../../stage/bundles';
import type { Node } from '../../../stage/node';
import { instantiate } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';
import { gameConfig } from '../../configs/gameConfig';
import { services } from '../../core';
import { device } from '../../device';
import { data_control } from '../../libs/data_control';
import { superModule } from '../../libs/superModule';
import { startAnew } from '../../startAnew';
import {
  DialogBox,
  type DialogOptions,
  Loading,
  MessageBox,
  Notice,
  PowerOffer,
  Reward,
} from './popUps';

/** What lies above what, among the pop-ups of one parent. */
export enum UI_Z_INDEX {
  NORMAL = 0,
  DIALOG = 10,
  MESSAGE = 11,
  LOADING = 12,
}

/**
 * Only whether something is stored under this key decides about the first offer; the time that is
 * written there is not read in this class.
 */
const FIRST_OFFER_KEY = 'user-logintime';

/** Opens the pop-ups, by default over everything that runs. */
export class uiModule extends superModule {
  m_className = 'UI模块';
  /** Lies over all scenes, with the pop-ups and the pages. */
  uiRoot!: Node;
  readonly m_pathFrameBundle = 'xqModuleRes';
  readonly m_pathGameBundle = 'gameBundle';
  readonly m_pathPreloadFrame = 'preload/frame';
  readonly m_pathPreloadGame = 'preload';
  m_frameBundle: Bundle | undefined;
  m_gameBundle: Bundle | undefined;
  m_loadingNode: Node | null = null;
  m_loadingOver = false;
  /** Counts the requests for the overlay, so that one that comes late is dropped. */
  private loadings = 0;

  // ---- bundles

  getFrameBundlePath(): string {
    return this.m_pathFrameBundle;
  }
  getFrameBundlePreloadResPath(): string {
    return this.m_pathPreloadFrame;
  }
  getGameBundlePath(): string {
    return this.m_pathGameBundle;
  }
  getGameBundlePreloadResPath(): string {
    return this.m_pathPreloadGame;
  }
  getFrameBundle(): Bundle | undefined {
    return this.m_frameBundle;
  }
  setFrameBundle(bundle: Bundle | undefined): void {
    this.m_frameBundle = bundle;
  }
  getGameBundle(): Bundle | undefined {
    return this.m_gameBundle;
  }
  setGameBundle(bundle: Bundle | undefined): void {
    this.m_gameBundle = bundle;
  }

  private async make(path: string): Promise<Node> {
    // The bundle is kept after the first load. A load that fails throws before the assignment, so
    // the field stays empty and the next pop-up tries again.
    this.m_frameBundle ??= await bundles.load(this.m_pathFrameBundle);
    return instantiate(await this.m_frameBundle.loadPrefab(path));
  }

  /** A new pop-up at its height among the others; nothing when it cannot be loaded. */
  private async open(
    path: string,
    order: UI_Z_INDEX,
    parent: Node,
    prepare: (node: Node) => void,
    trouble: string,
  ): Promise<void> {
    // Callers start this with `void`, so a failure has to end here; otherwise it would become an
    // unhandled rejection.
    try {
      const node = await this.make(path);
      node.zIndex = order;
      // Runs while the node is still outside the parent. So the pop-up is filled before it joins
      // the others, and a search of the parent by name finds only older ones.
      prepare(node);
      parent.addChild(node);
    } catch (error) {
      console.error(trouble, error);
    }
  }

  // ---- messages and questions

  showMessageBox(text: string, parent = this.uiRoot, seconds = 2): void {
    void this.open(
      'preload/frame/xqMessageBox',
      UI_Z_INDEX.MESSAGE,
      parent,
      (node) => node.get(MessageBox)?.showMessageBox(text, seconds),
      '#40错误 错误消息框预制体',
    );
  }

  /**
   * Something did not open. Where only a new page helps, that begins, and goes on with the goal;
   * without a connection trying again is no help.
   */
  async showTrouble(line = '没打开，再试一次吧', goal = 'menu'): Promise<void> {
    // When `startAnew` answers yes there is no message, since the new page takes over. Otherwise
    // the given line is used only while the device is online.
    if (await startAnew(goal)) return;
    this.showMessageBox(device.isOnline() ? line : '没有网络，连上以后再试吧');
  }

  showDialogBox(options: Partial<DialogOptions>, parent = this.uiRoot): void {
    // The given options are laid over the defaults: with only a message given, the title stays
    // 温馨提示 and no videos are asked for. A key that is passed explicitly as undefined replaces its
    // default too.
    const all: DialogOptions = {
      title: '温馨提示',
      message: '',
      videos: 0,
      ok: '立即欣赏',
      cancel: '暂不欣赏',
      videoTag: '',
      onResult() {},
      ...options,
    };
    void this.open(
      'preload/frame/xqDialogBox',
      UI_Z_INDEX.DIALOG,
      parent,
      (node) => node.get(DialogBox)?.showDialogBox(all),
      '#40错误 错误对话框预制体',
    );
  }

  showNotice(text: string): void {
    void this.open(
      'preload/frame/xqNotice',
      UI_Z_INDEX.DIALOG,
      this.uiRoot,
      (node) => node.get(Notice)?.showNotice(text),
      '#40错误 错误公告预制体',
    );
  }

  addShortcutBox(parent = this.uiRoot): void {
    void this.open(
      'preload/frame/addDestokPage',
      UI_Z_INDEX.MESSAGE,
      parent,
      // Two pop-ups that open together both ask for it.
      ({ name }) => parent.find(name)?.destroy(),
      '#40错误 错误消息框预制体',
    );
  }

  // ---- the one overlay that blocks everything while something loads

  async showLoading(parent = this.uiRoot, text = '正在加载'): Promise<void> {
    // Takes a number before the wait. Each later call of `showLoading` or `hideLoading` raises the
    // counter, which makes this number stale.
    const request = ++this.loadings;
    this.m_loadingOver = false;
    try {
      // A living overlay is used again without any wait, so a second call only changes its text
      // and moves it to the new parent. After `hideLoading` a new one has to be made.
      const fresh = this.m_loadingNode?.isValid
        ? this.m_loadingNode
        : await this.make('preload/frame/xqLoading');
      // For example, this request is 1 and `hideLoading` raises the counter to 2 while the prefab
      // loads. Then 1 is not 2, and the overlay is never added; without this check it would block
      // the game with nobody left to close it.
      if (request !== this.loadings) return;
      if (this.m_loadingNode !== fresh) this.m_loadingNode?.destroy();
      this.m_loadingNode = fresh;
      fresh.zIndex = UI_Z_INDEX.LOADING;
      fresh.position = { x: 0, y: 0 };
      fresh.get(Loading)?.showLoading(text);
      parent.addChild(fresh);
    } catch (error) {
      console.error('#40错误 错误对话框加载', error);
    }
  }

  hideLoading(): void {
    console.info('#关闭loading异常');
    // Destroying the node is not enough: an overlay that is still loading has no node yet, and
    // only the raised counter keeps it from appearing afterwards.
    this.loadings++;
    this.m_loadingNode?.destroy();
    this.m_loadingNode = null;
    this.m_loadingOver = true;
  }

  // ---- any other pop-up

  async showFramePrefab(
    path: string,
    parent?: Node | null,
    withLoading = false,
    created: (node: Node) => void = () => {},
  ): Promise<void> {
    // Null and undefined both mean the UI root. The parent is settled before the wait, so a root
    // that is replaced meanwhile does not receive the pop-up.
    const home = parent ?? this.uiRoot;
    // Not awaited, so that the overlay and the pop-up load side by side and a slow overlay does
    // not delay what was asked for.
    if (withLoading) void this.showLoading();
    let node: Node | null = null;
    try {
      node = await this.make(path);
    } catch (error) {
      console.error('#446 错误 ui加载预制体', path, error);
    }
    // Reached after success and after failure alike, because the error was caught above. It must
    // come before the trouble message, or the overlay would lie over it.
    if (withLoading) this.hideLoading();
    if (!node) {
      void this.showTrouble();
      return;
    }
    // The parent may have been destroyed during the wait. Then the pop-up is dropped without a
    // message, and `created` is not called.
    if (!home.isValid) {
      console.error('#453 错误 ui 父节点已失效', path, Date.now());
      return;
    }
    home.addChild(node);
    // Unlike `prepare` in `open`, this runs when the node already hangs in its parent, so a
    // callback that looks through the children meets the new node as well.
    created(node);
  }

  showGetRewarded(count: number, title?: string, parent?: Node): void {
    void this.showFramePrefab('preload/control/RewardView', parent, true, (node) =>
      node.get(Reward)?.OnShowReward(count, title),
    );
  }

  /** Pops a dialog's panel in or out, with a hop. */
  showHideDialogAnimation(node: Node | null, show: boolean, done?: () => void): void {
    // For a missing or destroyed node nothing happens at all, and `done` is not called either.
    if (!node?.isValid) return;
    const seconds = 0.26;
    // Both pairs add up to 0.26, so the hop ends together with the scaling. Showing rises in 0.117
    // seconds and falls in 0.143, hiding the other way round. The moves of 250 and -250 cancel
    // out, which leaves the panel at its old height.
    const [up, down] = show ? [0.117, 0.143] : [0.143, 0.117];
    if (show) node.scale = 0;
    tween(node)
      .parallel(
        tween(node).to(seconds, { scale: show ? 1 : 0 }),
        tween(node).by(up, { y: 250 }, 'cubicOut').by(down, { y: -250 }, 'cubicIn'),
      )
      .call(() => done?.())
      .start();
  }

  // ---- power

  showUserPropGet(count: number, parent?: Node | null, shown: () => void = () => {}): void {
    this.checkShortcut();
    void this.showFramePrefab('preload/control/addUserProp', parent, true, (node) => {
      node.get(PowerOffer)?.setData(count);
      shown();
    });
  }

  /** The offer of unlimited power: always the first time, later with some luck. */
  showInfinityPower(probability: number, parent = this.uiRoot): void {
    this.checkShortcut();
    const storage = services().localStorageSrv;
    // An empty text means that the offer was never made. The mark is written when the pop-up is
    // requested, before it has loaded, so a second call right after this one already takes one of
    // the later branches.
    if (!storage.getStorage(FIRST_OFFER_KEY)) {
      storage.setStorage(FIRST_OFFER_KEY, Date.now());
      this.createAndShowInfinityPower(parent);
    } else if (services().userSrv.getInfinityTime() > 0) {
      const time = data_control.MinusToHours(gameConfig.INFINITY_POWER_VIDEO_HAND_TIME);
      this.showMessageBox(`无限畅玩 ${time} 已解锁`);
    } else if (stage.random() < probability) {
      this.createAndShowInfinityPower(parent);
    }
  }

  createAndShowInfinityPower(parent = this.uiRoot): void {
    void this.showFramePrefab('preload/infinitypower', parent, false, (node) => {
      // Two fingers may ask for it at once.
      const isOld = (one: Node) => one !== node && one.name === node.name;
      // The new node is already among the children and has the same name, so it must be left out
      // by identity; otherwise the search could destroy the pop-up that has just opened.
      parent.children.find(isOld)?.destroy();
    });
  }

  /** ByteDance players without a desktop shortcut are offered one. */
  private checkShortcut(): void {
    // On a host without `tt`, or with one that lacks this call, the optional chain ends here and
    // nothing is offered.
    device.hosts.tt?.checkShortcut?.({
      success: ({ status }) => {
        // The answer comes through a callback, so the shortcut box may open after the power pop-up
        // that the same tap asked for.
        if (!status.exist) this.addShortcutBox();
      },
      fail: ({ errMsg }) => console.error(errMsg),
    });
  }
}
