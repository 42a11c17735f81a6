// A card out of 54, out of six pages with 28 cards each.

import { wiggle } from '../../../kit/wiggle';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { BCBinaryGame } from '../binary';
import { MindLevel } from '../MindLevel';

/**
 * Six yes-or-no answers make 64 patterns, enough to tell 54 cards apart, with at least 10 patterns
 * to spare.
 */
export const cardCount = 54;
/** Cards on a page. */
export const cellCount = 28;
/**
 * Pages count from 0, so this is the fifth of six, and two are left, as the notice says.
 */
const warnedPage = 4;

/** What is there once a card has been chosen. */
const asking = ['wordLayer', 'pageIndexNode', 'btnf', 'btnt'];

/**
 * Changes only the picture of a node. Making nodes visible is left to the method of the same name,
 * this.show().
 */
const show = (node: Node, card: number) => {
  const sprite = node.get(Sprite);
  if (sprite) sprite.picture = `card-${card}`;
};

/**
 * Leads from the curtain to the choice of a card, the rules, the pages, the wheel and the verdict.
 * The flag canClick guards the buttons: it is off while views change and just after a page turns,
 * and stays off after the last answer. The flag isClick guards only the curtain. Answers gather in
 * selectList in page order, and cbHandle turns them into a card or undefined.
 */
export class levelGuessBase_211 extends MindLevel {
  protected override readonly rippleBelow = 0;
  cbHandle!: BCBinaryGame<number>;
  /** The intro can't be left yet, or has been left. */
  isClick = true;

  override onLoad(): void {
    super.onLoad();
    this.child('prePage').on('touchend', () => void this.startBtnEvent(), this);
    this.child('selectPlace/sprites').on('touchend', () => this.isPointedAt(), this);
    this.child('wordLayer').on('touchend', () => this.isPointedAt(), this);
  }

  /**
   * The handle has to exist before initPage() asks it for the first page. That page is filled
   * behind the curtain and then hidden until the rules have been read.
   */
  override start(): void {
    super.start();
    const cards = Array.from({ length: cardCount }, (_, i) => i + 1);
    this.cbHandle = new BCBinaryGame(this.pageNum, cards, true, cellCount);
    this.initPage();
    this.hide(...asking);
    void this.hidePrePage();
  }

  // ---- from the curtain to the first page

  async hidePrePage(): Promise<void> {
    const label = this.child('prePage/label');
    label.opacity = 0;
    await this.wait(0.5);
    await this.move(label, 2.5, { opacity: 255 }, 'cubicOut');
    // From here on, 3 seconds in, a tap opens the curtain; without one it opens by itself a second
    // later.
    this.isClick = false;
    await this.wait(0.5);
    await this.move(label, 0.5, { opacity: 0 });
    // Does nothing if a tap came first, because isClick is then true again.
    await this.startBtnEvent();
  }

  async startBtnEvent(): Promise<void> {
    if (!this.canClick || this.isClick) return;
    // Set before the first await, so that the tap and the timer can't both open the curtain.
    this.isClick = true;
    await this.covered(async () => {
      this.sound('opens');
      await this.move('prePage', 0.5, { opacity: 0 });
      this.hide('prePage');
      this.wants('picks');
      await this.wait(0.5);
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
      await this.wait(0.5);
      await this.comes('popup', 0.5);
    });
  }

  async haodeBtnEvent(): Promise<void> {
    if (!this.canClick) return;
    this.sound('mainSound/click');
    await this.covered(async () => {
      this.wants('asks');
      // The pages appear while the popup still lies over them, so its fading uncovers them.
      this.show(...asking);
      await this.goes('popup', 0.5);
      await this.wait(1);
    });
  }

  /** Nothing can be touched until one view has made room for the next. */
  private async covered(steps: () => Promise<void>): Promise<void> {
    // The flag stops handlers that ask for it, and endSprite catches touches above the other
    // views. Both are lifted only when steps has finished.
    this.canClick = false;
    this.show('endSprite');
    await steps();
    this.hide('endSprite');
    this.canClick = true;
  }
  /**
   * Opacity drops to 0 before the view is shown, or it would flash up at full strength first.
   */
  private async comes(view: string, seconds: number): Promise<void> {
    this.child(view).opacity = 0;
    this.show(view);
    await this.move(view, seconds, { opacity: 255 }, 'cubicOut');
  }
  /**
   * Hiding comes after the fade, and is needed because a view that is merely transparent could
   * still block touches.
   */
  private async goes(view: string, seconds: number): Promise<void> {
    await this.move(view, seconds, { opacity: 0 });
    this.hide(view);
  }

  // ---- the pages

  initPage(): void {
    // Cards go into the cells by index, so the scene needs at least as many cells as a page has
    // cards. Both sides take that number from cellCount.
    const cells = this.child('wordLayer').children;
    for (const [i, card] of this.cbHandle.getPageItems(this.curPageNum).entries()) {
      show(cells[i], card);
    }
    // Card backs cover the change for 0.3 seconds. After an answer canClick is off until they are
    // gone, so a hasty second tap can't answer a page that has not been seen.
    this.show('wordLayerBei');
    this.scheduleOnce(() => {
      this.hide('wordLayerBei');
      this.canClick = true;
    }, 0.3);
  }

  changePage(): void {
    // Goes up first, because initPage() and the check for the notice both read the new number.
    this.curPageNum++;
    this.sound('turns');
    this.initPage();
    this.mark();
    if (this.curPageNum === warnedPage) void this.warns();
  }
  /**
   * Runs beside the game for 3.5 seconds and locks nothing, so pages can be answered meanwhile.
   */
  private async warns(): Promise<void> {
    await this.comes('popupPlace', 0.5);
    await this.wait(2.5);
    await this.goes('popupPlace', 0.5);
  }

  /**
   * Takes one answer for each page. With six pages the first five turn to the next one, where
   * initPage() allows clicks again; the sixth asks for the result and leaves canClick off, so the
   * buttons stay dead during the show.
   */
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
    // Undefined means that no card fits the answers. Both ways end in a win, only with different
    // pictures and texts.
    const card = this.cbHandle.getGameResult(this.selectList);
    console.debug('最后结果为', card);
    void (card === undefined ? this.endEffect() : this.showResult(card));
  }

  poke(): void {
    if (!this.canClick) return;
    this.say('poked');
    void this.react('teller', { clip: 'hides', idle: 'rest' });
  }

  // ---- the show

  /** The wheel of fortune turns for seven seconds, whatever comes of it. */
  private async turnsWheel(): Promise<void> {
    const leaves = ['bgGeZi', 'q', ...asking];
    const wheel = this.actor('bagua/comsps');
    // The notice can still be up if the last two pages were answered quickly.
    this.hide('popupPlace');
    await Promise.all(leaves.map((name) => this.move(name, 1, { opacity: 0 })));
    this.sound('sound/bagua');
    this.child('bagua/label').opacity = 0;
    // Keeps the wheel still while it fades in; it turns only once it is fully visible.
    wheel.timeScale = 0;
    await this.wait(0.5);
    await this.comes('bagua', 0.5);
    wheel.timeScale = 1.15;
    await this.wait(1);
    // Not awaited, so the seven seconds are made of 1 + 0.5 + 0.5 + 1 + 3 + 0.5 + 0.5 without this
    // half second.
    void this.move('bagua/label', 0.5, { opacity: 255 });
    await this.wait(3);
    this.show('endSprite');
    await this.goes('bagua', 0.5);
    await this.wait(0.5);
  }

  async showResult(card: number): Promise<void> {
    await this.turnsWheel();
    const page = this.child('resultPage');
    const shown = page.child('Label');
    this.show(page);
    this.loop(page.child('teller'), 'chants');
    for (const character of page.child('bg2').children) {
      this.falls(character);
      await this.wait(0.5);
    }
    await this.wait(0.5);
    this.show(shown);
    this.randomEffect(shown);
    // The flying cards last about 2.8 seconds, slightly longer than this wait, so the last ones
    // change unseen. The further second lets them run out; otherwise one could replace the real
    // card set after it.
    await this.wait(2.7);
    shown.opacity = 0;
    await this.wait(1);
    show(shown, card);
    void this.move(shown, 2, { opacity: 255 }, 'cubicOut');
    await this.wait(0.5);
    this.sound('sound/chuxian');
    this.loop(page.child('teller'), 'bows');
    this.show(page.child('applause'));
    await this.wait(2);
    wiggle(shown);
    this.Win(2, '基本操作，请勿扣六。');
  }

  private falls(character: Node): void {
    this.sound('sound/zaZi');
    // Enlarged before it becomes active, so it is never seen at its final size before the fall.
    character.scale = 3;
    character.active = true;
    void this.move(character, 0.18, { scale: 1 }, 'quadIn');
  }

  /** Cards fly by. */
  randomEffect(shown: Node): void {
    this.sound('sound/xipai');
    // Rounding 53 times a number between 0 and 1 gives 0 to 53, hence cards 1 to 54. The first and
    // the last turn up about half as often as the others.
    const any = () => show(shown, 1 + Math.round((cardCount - 1) * stage.random()));
    this.schedule(any, 0.05, 55);
  }

  /** No card lies on these pages and on no other. */
  async endEffect(): Promise<void> {
    await this.turnsWheel();
    // Takes no answers itself; cbHandle has received them from answer() through getGameResult().
    const yes = this.cbHandle.getYesNum();
    this.sound('gone');
    this.loop('endNode/teller', 'hides');
    await this.comes('endNode', 2);
    if (yes === 0) this.Win(2, '全点没有？我就知道你小子不怀好意。');
    else if (yes === this.pageNum) this.Win(2, '全点有？我就知道你小子不怀好意。');
    else this.Win(2, '你小子乱点，那这没法测了');
  }
}
