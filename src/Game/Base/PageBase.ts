import { ads } from '../../engines/ads';
import { Component } from '../../stage/component';
import type { Node } from '../../stage/node';
import { instantiate } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween, tweens } from '../../stage/tween';
import { PAGE } from '../Enum';
import { mainRoot } from '../MainRoot';
import type { PageArgs } from '../pageArgs';
import { backToMenu, cover } from '../travel';

/** The base of every page: how it comes, how it goes, and the buttons that all have. */
export class PageBase extends Component {
  /** Shared by all pages: the tips page has been asked for and is not there yet. */
  static isPlaySound = false;

  m_mode = 0;
  registed = false;
  content: Node | null = null;
  btnRoot: Node | null = null;
  onClose: (() => void) | undefined;
  onReward: (() => void) | undefined;
  pageName = '' as PAGE;

  /** Fades in, pops its content in, then shows its buttons one after the other. */
  async OnPageOpen(args?: PageArgs): Promise<void> {
    const { node } = this;
    if (args) {
      this.m_mode = args.mode;
      this.onReward = args.onReward;
      this.onClose = args.onClose;
    }
    if (!this.registed) this.AddEvent();
    this.content = node.find('Content');
    this.btnRoot = node.find('ButtonRoot');
    const { content } = this;
    const buttons = [...(this.btnRoot?.children ?? [])];

    // Opened again while it still opens: the old movements must not pull against the new ones.
    for (const one of [node, content, ...buttons]) if (one) tweens.stop(one);
    node.opacity = 0;
    for (const button of buttons) button.opacity = 0;
    if (content) content.scale = 0;
    tween(node).to(0.25, { opacity: 255 }).start();
    if (content) await tween(content).wait(0.2).to(0.3, { scale: 1 }, 'backOut').play();
    for (const button of buttons) {
      // A hidden one would never finish its turn.
      if (button.active) await tween(button).to(0.2, { opacity: 255 }).play();
      else button.opacity = 255;
    }
  }

  ShowPage(): void {
    this.node.active = true;
  }
  HidePage(): void {
    this.node.active = false;
  }
  ClosePage(): void {
    mainRoot.UISystem.ClosePage(this.pageName);
  }

  /** The last step of the page, run by the page system. */
  OnPageClose(): void {
    this.RemoveEvent();
    const { node, onClose } = this;
    this.onClose = undefined;
    this.onReward = undefined;
    onClose?.();
    if (!node.isValid) return;
    // Who still has a finger on a button here presses nothing any more.
    stage.touch.takeFrom(node);
    // A hidden page has no tweens that could take it away.
    if (!node.live) node.destroy();
    else {
      tweens.stop(node);
      node.addChild(instantiate(cover));
      tween(node)
        .to(0.1, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    }
  }

  async BackMain(): Promise<boolean> {
    return backToMenu();
  }

  async OnMainBtn(): Promise<void> {
    const { m_mode: mode } = this;
    if (!(await this.BackMain())) return;
    const opened = mainRoot.UISystem.OpenPage(PAGE.LEVELMENU, { mode });
    await opened.then(() => ads.showAdVideo()).catch(() => {});
  }

  OnCloseBtn(): void {
    this.ClosePage();
  }

  AddEvent(): void {
    this.registed = true;
    this.Log('AddEvent');
  }
  RemoveEvent(): void {
    this.registed = false;
    this.Log('RemoveEvent');
  }

  Log(...items: unknown[]): void {
    console.info(`${this.pageName}:`, ...items.map((item) => `\n[${item}]`));
  }
  Warn(...items: unknown[]): void {
    console.warn(`${this.pageName}:`, ...items.map((item) => `\n[${item}]`));
  }
}
