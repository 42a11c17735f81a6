import { ads } from '../../../engines/ads';
import { gameConfig } from '../../../engines/configs/gameConfig';
import { device } from '../../../engines/device';
import type { LevelRecord } from '../../../levels/record';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import type { PageView } from '../../../stage/scroll';
import type { TouchEvent } from '../../../stage/touch';
import { PageBase } from '../../Base/PageBase';
import { mainRoot } from '../../MainRoot';
import { modeLooks } from '../../modes';
import type { PageArgs } from '../../pageArgs';
import { LevelBtn } from './LevelBtn';
import { signsOf } from './signs';

const columns = 3;
const perPage = 9;

/** All levels of a mode, nine to a page. */
export class LevelMeun extends PageBase {
  /** The menu has been opened before in this run. */
  static isFirstGam = false;

  pagePrefab: NodeData | null = null;
  /** By mode: each has a picture of its own. */
  btnPrefabs: NodeData[] = [];
  markPrefab: NodeData | null = null;
  pageNode: PageView | null = null;
  titleLabel: Label | null = null;
  /** They turn to the neighbouring pages, where there are any. */
  before: Node | null = null;
  after: Node | null = null;
  pages: Node[] = [];
  private reach = 0;
  private levels: [number, LevelRecord][] = [];
  private signs: string[] = [];

  override async OnPageOpen(args: PageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    const { m_mode: mode } = this;
    if (this.titleLabel) this.titleLabel.text = modeLooks[mode]?.name ?? '';
    this.Init(mainRoot.levelSystem.GetModeLevelInfo(mode) ?? new Map());
    this.pageNode?.turnTo(Math.ceil(mainRoot.levelSystem.GetFarLevel(mode) / perPage) - 1, 0);
    // The neighbours follow when the menu has opened.
    this.reach = 0;
    this.scheduleOnce(() => {
      this.reach = 1;
    }, 0.7);
    this.showNearPages();
    if (device.platform === 'oppo') ads.showNative(gameConfig.END_NATIVE);
    if (LevelMeun.isFirstGam) ads.showAdVideo();
    LevelMeun.isFirstGam = true;
    return opened;
  }

  Init(levels: Map<number, LevelRecord>): void {
    const { pageNode: view, pagePrefab, markPrefab } = this;
    if (!view || !pagePrefab || !markPrefab) return;
    // Opened again, perhaps for another mode.
    for (const page of this.pages) page.destroy();
    view.indicator?.destroyChildren();
    this.levels = [...levels];
    this.signs = signsOf(this.levels.map(([, { levelTitle }]) => levelTitle));
    this.pages = [];
    for (let i = 0; i < levels.size; i += perPage) {
      view.indicator?.addChild(instantiate(markPrefab));
      const page = instantiate(pagePrefab);
      this.pages.push(page);
      view.addPage(page);
    }
  }

  /** Makes the buttons of a page when it comes near: a whole mode at once would be felt. */
  private fill(page: number): void {
    const button = this.btnPrefabs[this.m_mode] ?? this.btnPrefabs[0];
    let before: LevelBtn | null = null;
    const first = page * perPage;
    this.levels.slice(first, first + perPage).forEach(([level, record], i) => {
      const node = instantiate(button);
      node.name = record.name;
      node.x = ((i % columns) - 1) * 212;
      node.y = (1 - Math.floor(i / columns)) * 272;
      this.pages[page].addChild(node);
      const one = node.get(LevelBtn);
      one?.Init(level, this.m_mode, record, this.signs[first + i]);
      if (one) one.lastBtn = before;
      before = one;
    });
  }

  OnTurnBtn(_event: TouchEvent, step: string): void {
    this.pageNode?.turnTo(this.pageNode.page + Number(step));
  }

  private showNearPages(): void {
    const current = this.pageNode?.page ?? 0;
    if (this.before) this.before.active = current > 0;
    if (this.after) this.after.active = current < this.pages.length - 1;
    this.pages.forEach((page, i) => {
      // Far pages are empty, not hidden: what is hidden keeps its pictures.
      if (Math.abs(i - current) > this.reach) page.destroyChildren();
      else if (page.children.length === 0) this.fill(i);
    });
  }
  override update(): void {
    this.showNearPages();
  }
}
