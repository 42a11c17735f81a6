// How a mind is read: the pages on which a thing stands spell its place in the list, bit by bit.
import { stage } from '../../stage/stage';

abstract class Pages<Item> {
  protected readonly m_items: Item[];
  protected m_cellTwoItems: Item[][] = [];

  constructor(
    protected readonly m_n: number,
    items: Item[],
  ) {
    this.m_items = [...items];
  }

  /** The pages that show the thing at a place, counted from 1. */
  getValueIndex(place: number): number[] {
    return Array.from({ length: this.m_n }, (_, page) => page).filter(
      (page) => Math.floor(place / 2 ** page) % 2 === 1,
    );
  }

  initGameData(): void {
    this.m_cellTwoItems = Array.from({ length: this.m_n }, () => []);
    for (const [i, item] of this.m_items.entries()) {
      for (const page of this.getValueIndex(i + 1)) this.m_cellTwoItems[page].push(item);
    }
  }
  /** Whether there are as many things as the pages can tell apart. */
  protected fits(): boolean {
    const { m_n: pages, m_items: items } = this;
    if (items.length === 2 ** pages) return true;
    console.error('#301500 错误的长度', pages, items.length);
    return false;
  }

  getPageItems(page: number): Item[] {
    return this.m_cellTwoItems[page] ?? [];
  }
  getGameItemCount(): number {
    return 2 ** (this.m_n - 1);
  }

  /** What stands on exactly the pages that were answered with yes. */
  getGameResult(answers: boolean[]): Item | undefined {
    if (answers.length !== this.m_n) {
      console.error('#261527 不对的选项次数', this.m_n, answers);
      return undefined;
    }
    return this.itemAt(answers.reduce((sum, yes, page) => sum + (yes ? 2 ** page : 0), 0));
  }
  /** The thing at a place, counted from 1. */
  protected itemAt(place: number): Item | undefined {
    return this.m_items[place - 1];
  }
}

/** Other pages in every play; one of the things, always another one, stands on none. */
export class CBinaryGame<Item> extends Pages<Item> {
  constructor(pages: number, items: Item[]) {
    super(pages, items);
    this.random();
  }

  random(): void {
    const { m_items: items } = this;
    for (let i = items.length - 1; i > 0; i--) {
      const other = Math.floor(stage.random() * (i + 1));
      [items[i], items[other]] = [items[other], items[i]];
    }
    this.initGameData();
  }

  override initGameData(): void {
    if (this.fits()) super.initGameData();
  }
}

/** Things in their own order, in any number; shorter pages show some of theirs twice. */
export class BCBinaryGame<Item> extends Pages<Item> {
  private yesNum: number | undefined;

  constructor(
    pages: number,
    items: Item[],
    private readonly m_isAlignMaxLen = true,
    private readonly m_setOnceTrackLength = 0,
  ) {
    super(pages, items);
    this.initGameData();
  }

  override initGameData(): void {
    if (!this.m_isAlignMaxLen && !this.fits()) return;
    super.initGameData();
    console.debug('最终', this.m_cellTwoItems);
    if (this.m_isAlignMaxLen) this.alignItemsLength();
  }

  alignItemsLength(): void {
    const length = Math.max(this.getPageItems(0).length, this.m_setOnceTrackLength);
    for (const page of this.m_cellTwoItems) {
      while (page.length > 0 && page.length < length) {
        const twin = Math.floor(stage.random() * page.length);
        page.splice(twin, 0, page[twin]);
      }
    }
    console.debug('对齐后', this.m_cellTwoItems);
  }

  override getGameResult(answers: boolean[]): Item | undefined {
    this.yesNum = answers.length === this.m_n ? answers.filter(Boolean).length : 0;
    return super.getGameResult(answers);
  }
  protected override itemAt(place: number): Item | undefined {
    console.debug('二进制结果', place, place.toString(2));
    return super.itemAt(place);
  }
  /** How often the last answers said yes. */
  getYesNum(): number | undefined {
    return this.yesNum;
  }
}
