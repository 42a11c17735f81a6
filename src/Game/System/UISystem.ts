import { modules } from '../../engines/gameEngine';
import { bundles } from '../../stage/bundles';
import { errors } from '../../stage/errors';
import { instantiate } from '../../stage/scene';
import { PageBase } from '../Base/PageBase';
import type { PAGE } from '../Enum';
import { mainRoot } from '../MainRoot';
import type { ArgsOf, PageArgs } from '../pageArgs';
import { SystemBase } from './SystemBase';

interface Request {
  /** Those of the newest request. */
  args: PageArgs;
  shown: () => void;
  done: Promise<void>;
}

/** Opens pages by name and keeps them. They lie over the scenes and outlive them. */
export class UISystem extends SystemBase {
  systemName = '页面系统';
  readonly pageMap = new Map<PAGE, PageBase>();
  /** Pages that are being made; a closed one is taken out and then dropped. */
  private readonly requests = new Map<PAGE, Request>();

  get hasPages(): boolean {
    return this.pageMap.size + this.requests.size > 0;
  }

  /**
   * Done when the page has finished its opening animation; fails when it cannot be loaded. The player
   * reads that: whoever does not wait need not care. `shown` runs as soon as the page stands.
   */
  OpenPage<P extends PAGE>(name: P, args: ArgsOf[P], shown: () => void = () => {}): Promise<void> {
    const page = this.pageMap.get(name);
    if (page?.isValid) {
      page.node.active = true;
      shown();
      void page.OnPageOpen(args);
      return Promise.resolve();
    }
    const waiting = this.requests.get(name);
    if (waiting) {
      Object.assign(waiting, { args, shown });
      return waiting.done;
    }
    const request: Request = { args, shown, done: Promise.resolve() };
    this.requests.set(name, request);
    request.done = this.make(name, request);
    request.done.catch(() => {});
    return request.done;
  }

  private async make(name: PAGE, request: Request): Promise<void> {
    let isWanted = false;
    const page = await this.load(name).finally(() => {
      // Whatever came of it, the button that asked for the page works again.
      PageBase.isPlaySound = false;
      isWanted = this.requests.get(name) === request;
      if (isWanted) this.requests.delete(name);
    });
    if (!isWanted || !page) return;
    this.pageMap.set(name, page);
    page.pageName = name;
    mainRoot.UIRoot.addChild(page.node);
    request.shown();
    await page.OnPageOpen(request.args);
  }

  private async load(name: PAGE): Promise<PageBase | null> {
    try {
      const frame = mainRoot.frameBundle ?? (await bundles.load(mainRoot.frameBundleName));
      const page = instantiate(await frame.loadPrefab(`Page/${name}`)).get(PageBase);
      if (!page) this.Warn('页面没有挂载脚本!!!', name);
      return page;
    } catch (error) {
      errors.report(error);
      this.Warn('页面加载错误', name);
      void modules().uiControlModule.showTrouble();
      throw error;
    }
  }

  HidePage(name: PAGE): void {
    this.pageMap.get(name)?.HidePage();
  }
  ShowPage(name: PAGE): void {
    this.pageMap.get(name)?.ShowPage();
  }

  ClosePage(name: PAGE): void {
    this.requests.delete(name);
    const page = this.pageMap.get(name);
    this.pageMap.delete(name);
    page?.OnPageClose();
  }
  CloseAllPage(except?: PAGE): void {
    for (const name of [...this.pageMap.keys(), ...this.requests.keys()]) {
      if (name !== except) this.ClosePage(name);
    }
  }
}
