// A card out of 54, out of six pages with 28 cards each.

import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { wiggle } from '../../../kit/wiggle';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { BCBinaryGame } from '../binary';
import { MindLevel } from '../MindLevel';
import { verdict } from './words';

export const cardCount = 54;
/** Cards on a page. */
export const cellCount = 28;
const warnedPage = 4;

/** What is there once a card has been chosen. */
const asking = ['wordLayer', 'pageIndexNode', 'btnf', 'btnt'];

const show = (node: Node, card: number | 'carrot') => {
  const sprite = node.get(Sprite);
  if (sprite) sprite.picture = `card-${card}`;
};

export class levelGuessBase_211 extends MindLevel {
  cbHandle!: BCBinaryGame<number>;
  /** The intro can't be left yet, or has been left. */
  isClick = true;

  override onLoad(): void {
    super.onLoad();
    this.child('prePage').on('touchend', () => void this.startBtnEvent(), this);
    this.child('selectPlace/sprites').on('touchend', () => this.isPointedAt(), this);
    this.child('wordLayer').on('touchend', () => this.isPointedAt(), this);
    this.child('endSprite').on('touchend', () => this.hurry(), this);
  }

  override start(): void {
    super.start();
    const cards = Array.from({ length: cardCount }, (_, i) => i + 1);
    this.cbHandle = new BCBinaryGame(this.pageNum, cards, true, cellCount);
    this.hide(...asking);
    void this.hidePrePage();
  }

  // ---- from the curtain to the first page

  async hidePrePage(): Promise<void> {
    const label = this.child('prePage/label');
    label.opacity = 0;
    await this.wait(0.5);
    await this.move(label, 2.5, { opacity: 255 }, 'cubicOut');
    this.isClick = false;
    await this.wait(0.5);
    await this.move(label, 0.5, { opacity: 0 });
    await this.startBtnEvent();
  }

  async startBtnEvent(): Promise<void> {
    if (!this.canClick || this.isClick) return;
    this.isClick = true;
    await this.covered(async () => {
      this.sound('opens');
      await this.move('prePage', 0.5, { opacity: 0 });
      this.hide('prePage');
      this.wants('picks');
      await this.comes('selectPlace', 1);
    });
  }

  /** The player has a card in mind. */
  async selectBtnEvent(): Promise<void> {
    if (!this.canClick) return;
    this.sound('mainSound/click');
    await this.covered(async () => {
      await this.goes('selectPlace', 0.5);
      this.wants('rules');
      await this.comes('popup', 0.5);
    });
  }

  async haodeBtnEvent(): Promise<void> {
    if (!this.canClick) return;
    this.sound('mainSound/click');
    await this.covered(async () => {
      this.wants('asks');
      await this.goes('popup', 0.5);
      this.show(...asking);
      this.initPage();
    });
  }

  /** Nothing can be touched until one view has made room for the next. */
  private async covered(steps: () => Promise<void>): Promise<void> {
    this.canClick = false;
    this.show('endSprite');
    await steps();
    this.hide('endSprite');
    this.canClick = true;
  }
  private async comes(view: string, seconds: number): Promise<void> {
    this.child(view).opacity = 0;
    this.show(view);
    await this.move(view, seconds, { opacity: 255 }, 'cubicOut');
  }
  private async goes(view: string, seconds: number): Promise<void> {
    await this.move(view, seconds, { opacity: 0 });
    this.hide(view);
  }

  // ---- the pages

  initPage(): void {
    const cells = this.child('wordLayer').children;
    const cards = this.cbHandle.getPageItems(this.curPageNum);
    for (const [i, card] of cards.entries()) {
      // No pack holds a card twice: where one is repeated, the rabbit has slipped in its lunch.
      show(cells[i], card === cards[i - 1] ? 'carrot' : card);
    }
    this.show('wordLayerBei');
    this.scheduleOnce(() => {
      this.hide('wordLayerBei');
      this.canClick = true;
    }, 0.3);
  }

  changePage(): void {
    this.curPageNum++;
    this.sound('turns');
    this.initPage();
    this.mark();
    if (this.curPageNum === warnedPage) void this.warns();
  }
  private async warns(): Promise<void> {
    await this.comes('popupPlace', 0.5);
    await this.wait(2.5);
    await this.goes('popupPlace', 0.5);
  }

  protected answer(isThere: boolean): void {
    if (!this.canClick) return;
    this.canClick = false;
    this.selectList.push(isThere);
    this.sound('mainSound/click');
    if (this.selectList.length < this.pageNum) {
      this.say(`after${this.selectList.length}`);
      void this.react('teller', { clip: isThere ? 'sees' : 'ponders', idle: 'rest' });
      this.changePage();
      return;
    }
    const card = this.cbHandle.getGameResult(this.selectList);
    void (card === undefined ? this.endEffect() : this.showResult(card));
  }

  poke(): void {
    if (!this.canClick) return;
    this.say('poked');
    void this.react('teller', { clip: 'hides', idle: 'rest' });
  }

  // ---- the show

  /** The wheel of fortune turns, whatever comes of it. */
  private async turnsWheel(): Promise<void> {
    const leaves = ['bgGeZi', 'q', ...asking];
    this.hide('popupPlace');
    this.show('endSprite');
    await Promise.all(leaves.map((name) => this.move(name, 0.8, { opacity: 0 })));
    this.sound('bagua');
    this.child('bagua/label').opacity = 0;
    const wheel = this.child('bagua/comsps').get(comSpSkeleton);
    if (wheel) wheel.timeScale = 1.15;
    void this.comes('bagua', 0.5);
    await this.beat(1.5);
    void this.move('bagua/label', 0.5, { opacity: 255 });
    await this.beat(3);
    await this.goes('bagua', 0.5);
  }

  async showResult(card: number): Promise<void> {
    await this.turnsWheel();
    const page = this.child('resultPage');
    const shown = page.child('Label');
    this.show(page, page.child('bg'), page.child('bg2'));
    this.loop(page.child('teller'), 'chants');
    await this.beat(0.5);
    for (let i = 0; i < verdict.length; i++) {
      this.falls(page.child('bg2').children[i]);
      await this.beat(0.5);
    }
    await this.beat(0.5);
    this.show(shown);
    await this.randomEffect(shown);
    shown.opacity = 0;
    await this.beat(1);
    show(shown, card);
    this.sound('chuxian');
    this.loop(page.child('teller'), 'bows');
    this.show(page.child('applause'));
    await this.move(shown, 1.2, { opacity: 255 }, 'cubicOut');
    wiggle(shown);
    this.Win(2, '小把戏，不用鼓掌……鼓一下也行！');
  }

  private falls(character: Node): void {
    this.sound('zaZi');
    character.scale = 3;
    character.active = true;
    void this.move(character, 0.18, { scale: 1 }, 'quadIn');
  }

  /** Cards fly by, until the time is over or somebody cannot wait. */
  async randomEffect(shown: Node): Promise<void> {
    this.sound('xipai');
    let isOver = false;
    void this.beat(2.75).then(() => {
      isOver = true;
    });
    while (!isOver) {
      show(shown, 1 + Math.round((cardCount - 1) * stage.random()));
      await this.wait(0.05);
    }
  }

  /** No card lies on these pages and on no other. */
  async endEffect(): Promise<void> {
    await this.turnsWheel();
    const yes = this.cbHandle.getYesNum();
    this.sound('gone');
    await this.comes('endNode', 1);
    this.loop('endNode/teller', 'hides');
    await this.beat(1);
    if (yes === 0) this.Win(2, '全点没有？我就知道你小子不怀好意。');
    else if (yes === this.pageNum) this.Win(2, '全点有？我就知道你小子不怀好意。');
    else this.Win(2, '你小子乱点，那这没法测了');
  }
}
