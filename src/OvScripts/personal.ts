import { device } from '../engines/device';
import { modules, services } from '../engines/gameEngine';
import { bundles } from '../stage/bundles';
import { Component } from '../stage/component';
import type { Node } from '../stage/node';
import { instantiate, type NodeData } from '../stage/scene';
import { tween } from '../stage/tween';

const CONSENT_KEY = 'personalInfo';

/** Asks the player to agree to the privacy policy and the service agreement. */
export class personal extends Component {
  /** The player has agreed during this run. */
  static isOk = false;

  PersonalPage: Node | null = null;
  ServerPage: Node | null = null;
  GouNode: Node | null = null;
  comitBtn: Node | null = null;
  /** For whoever only wants to read it again. */
  close: Node | null = null;
  private CloseCall: (() => void) | null = null;

  static read(): string {
    return services().localStorageSrv.getStorage(CONSENT_KEY);
  }
  write(value = 1): void {
    services().localStorageSrv.setStorage(CONSENT_KEY, JSON.stringify(value));
  }

  SetComplete(call: () => void): void {
    this.CloseCall = call;
  }

  override onEnable(): void {
    if (this.GouNode) this.GouNode.active = personal.isOk;
    if (this.close) this.close.active = !this.CloseCall;
    this.changeBtn();
  }

  private get isTicked(): boolean {
    return this.GouNode?.active ?? false;
  }

  onBtnGou(): void {
    if (this.GouNode) this.GouNode.active = !this.isTicked;
    this.changeBtn();
  }

  /** Without the tick the button looks asleep, but still says what is missing. */
  changeBtn(): void {
    if (this.comitBtn) this.comitBtn.opacity = this.isTicked ? 255 : 140;
  }

  OnBtnCommit(): void {
    if (!this.isTicked) {
      modules().uiControlModule.showMessageBox('请先同意协议');
      const box = this.GouNode?.parent?.find('box');
      if (box) tween(box).to(0.12, { scale: 1.3 }).to(0.3, { scale: 1 }, 'backOut').start();
      return;
    }
    personal.isOk = true;
    this.write();
    this.node.active = false;
    this.CloseCall?.();
  }

  /** Ends the game where that is possible. A browser stays; there the player may think again. */
  OnBtnRefuse(): void {
    const { qg, qq } = device.hosts;
    const isApp = device.system === 'android' && device.platform !== 'browser';
    if (qg) {
      console.info('OnBtnRefuse 退出');
      qg.exitApplication({});
    } else if (isApp) device.exit();
    qq?.exitMiniProgram({ success() {}, fail() {}, complete() {} });
    if (qg || isApp || qq) return;
    if (this.CloseCall) {
      modules().uiControlModule.showMessageBox('同意以后才能开始玩哦，不急，慢慢看');
    } else this.node.active = false;
  }

  OnBtnClose(): void {
    this.node.active = false;
  }

  // ---- the two texts, which come when they are opened

  OnBtnLook(): void {
    void this.open(this.PersonalPage, 'policy/privacy');
  }
  OnBtnConfirm(): void {
    this.shut(this.PersonalPage);
  }
  OnBtnServer(): void {
    void this.open(this.ServerPage, 'policy/service');
  }
  OnBtncloseServer(): void {
    this.shut(this.ServerPage);
  }

  /** Whoever opens it again begins at its top. */
  private shut(page: Node | null): void {
    if (!page) return;
    page.active = false;
    page.destroyChildren();
  }

  private async open(page: Node | null, name: string): Promise<void> {
    if (!page) return;
    page.active = true;
    if (page.children.length > 0) return;
    try {
      const data = await bundles.item<NodeData>('prefab', name);
      if (page.children.length === 0) page.addChild(instantiate(data));
    } catch (error) {
      console.error(name, error);
      modules().uiControlModule.showTrouble();
    }
  }
}
