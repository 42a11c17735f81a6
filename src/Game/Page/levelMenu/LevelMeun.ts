import { gameConfig } from '../../../engines/configs/gameConfig';
import { device } from '../../../engines/device';
import type { LevelRecord } from '../../../levels/record';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import type { PageView } from '../../../stage/scroll';
import { ads } from '../../ads';
import { PageBase } from '../../Base/PageBase';
import { mainRoot } from '../../MainRoot';
import { modeLooks } from '../../modes';
import type { PageArgs } from '../../shell';
import { LevelBtn } from './LevelBtn';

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
  pages: Node[] = [];

  override async OnPageOpen(args: PageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    const { m_mode: mode } = this;
    if (this.titleLabel) this.titleLabel.text = modeLooks[mode]?.name ?? '';
    this.Init(mainRoot.levelSystem.GetModeLevelInfo(mode) ?? new Map());
    this.pageNode?.turnTo(Math.ceil(mainRoot.levelSystem.GetFarLevel(mode) / perPage) - 1, 0);
    if (device.platform === 'oppo') ads.showNative(gameConfig.END_NATIVE);
    if (LevelMeun.isFirstGam) ads.showAdVideo();
    LevelMeun.isFirstGam = true;
    return opened;
  }

  Init(levels: Map<number, LevelRecord>): void {
    const { pageNode: view, pagePrefab, markPrefab } = this;
    const button = this.btnPrefabs[this.m_mode] ?? this.btnPrefabs[0];
    if (!view || !pagePrefab || !markPrefab || !button) return;
    // Opened again, perhaps for another mode.
    for (const page of this.pages) page.destroy();
    view.indicator?.destroyChildren();
    this.pages = Array.from({ length: Math.ceil(levels.size / perPage) }, () => {
      view.indicator?.addChild(instantiate(markPrefab));
      return instantiate(pagePrefab);
    });
    let before: LevelBtn | null = null;
    [...levels].forEach(([level, record], i) => {
      const node = instantiate(button);
      node.name = record.name;
      const place = i % perPage;
      node.x = ((place % columns) - 1) * 212;
      node.y = (1 - Math.floor(place / columns)) * 272;
      this.pages[Math.floor(i / perPage)].addChild(node);
      const one = node.get(LevelBtn);
      one?.Init(level, this.m_mode, record);
      if (one) one.lastBtn = before;
      before = one;
    });
    for (const page of this.pages) view.addPage(page);
  }

  /** Only the pages around the current one need to be drawn. */
  override update(): void {
    const current = this.pageNode?.page ?? 0;
    this.pages.forEach((page, i) => {
      const isNear = Math.abs(i - current) <= 1;
      if (page.active !== isNear) page.active = isNear;
    });
  }
}
