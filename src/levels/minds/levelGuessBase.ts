// The player's surname, out of seven cloths with 64 surnames each.

import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';
import { CBinaryGame } from './binary';
import { MindLevel } from './MindLevel';
import { surnames } from './surnames';

const runSeconds = 3;
/** Lines of the show that are a verse; what the teller sees comes after a pause. */
const opening = 4;

/**
 * One round runs from the rules sheet through a yes or no for each page to showResult. The answers
 * gather in selectList in page order, and canClick is the lock that lets one answer through per
 * page.
 */
export class levelGuessBase extends MindLevel {
  nameStr = surnames;
  cbHandle!: CBinaryGame<string>;
  randomWords: string[] = [];
  /**
   * Set with the last answer, before showResult starts, and read when the glass has to go dark.
   */
  isAllLose = false;
  /** Until the rules are read: they cover what the question is about. */
  protected override wanted = 'greets';
  private wordLayer!: Node;

  override onLoad(): void {
    super.onLoad();
    this.wordLayer = this.child('wordLayer');
    this.wordLayer.on('touchend', () => this.child('prePage').active || this.isPointedAt(), this);
  }

  override start(): void {
    super.start();
    // Has to exist before initPage, which takes the first page's surnames from it.
    this.cbHandle = new CBinaryGame(this.pageNum, this.nameStr.split(','));
    this.initPage();
    void this.hidePrePage();
    this.child('resultPage').opacity = 0;
    this.child('resultPage2').opacity = 0;
  }

  protected override opens(): void {
    if (this.selectList.length === 0) this.say(this.wanted);
  }

  // ---- what the player has to do

  async hidePrePage(): Promise<void> {
    const words = this.child('prePage/1');
    await this.wait(5);
    // The button is already gone if the player pressed it within the five seconds. Then
    // jumpHidePre has started the fade, and a second one must not follow.
    if (!this.child('prePage/btn').active) return;
    await this.move(words, 1, { opacity: 0 });
    await this.fadePrePage();
  }
  jumpHidePre(): void {
    tweens.stop(this.child('prePage/1'));
    void this.fadePrePage();
  }
  private async fadePrePage(): Promise<void> {
    // Goes first, since hidePrePage reads this button to learn whether the sheet is already
    // leaving.
    this.hide('prePage/btn');
    this.waitsFor('asks');
    await this.move('prePage', 0.5, { opacity: 0 });
    this.hide('prePage');
  }

  // ---- the cloths

  initPage(): void {
    // Surname i goes into cell i, so the layer needs at least as many cells as a page has
    // surnames.
    for (const [i, surname] of this.cbHandle.getPageItems(this.curPageNum).entries()) {
      const label = this.wordLayer.children[i].child('Label').get(Label);
      if (label) label.text = surname;
    }
  }

  async changePage(): Promise<void> {
    this.curPageNum++;
    this.mark();
    this.sound('turns');
    // The cloth is squeezed to no width before initPage, so the surnames are swapped while nothing
    // of them shows.
    await this.move(this.wordLayer, 0.14, { scaleX: 0 }, 'quadIn');
    this.initPage();
    await this.move(this.wordLayer, 0.2, { scaleX: 1 }, 'backOut');
    // A double tap is one answer.
    this.canClick = true;
  }

  protected answer(isThere: boolean): void {
    this.sound('mainSound/anNiu');
    if (!this.canClick) return;
    this.canClick = false;
    this.selectList.push(isThere);
    // With seven pages, answers one to six lead to after1 to after6 and a new cloth. The seventh
    // falls through to the result, and canClick stays false from then on.
    if (this.selectList.length < this.pageNum) {
      this.say(`after${this.selectList.length}`);
      void this.react('teller', { clip: isThere ? 'sees' : 'ponders', idle: 'rest' });
      void this.changePage();
      return;
    }
    const surname = this.cbHandle.getGameResult(this.selectList);
    // No surname fits this row of answers, as when every answer is no.
    this.isAllLose = surname === undefined;
    void this.showResult(surname);
  }

  poke(): void {
    if (!this.canClick) return;
    this.say('poked');
    void this.react('teller', { clip: 'sees', idle: 'rest' });
  }
  touchBall(): void {
    if (this.canClick) this.say('smears');
  }

  // ---- the show

  async showResult(surname?: string): Promise<void> {
    const page = this.child(surname ? 'resultPage' : 'resultPage2');
    page.active = true;
    this.sound('begins');
    void this.move(page, 0.5, { opacity: 255 });
    this.loop(page.child('teller'), 'chants');
    // Must agree with the number of lines the scene builds for each page, since reveal looks up
    // wordNode0 and on by number.
    const lines = surname ? 7 : 9;
    const reveals = Array.from({ length: lines }, (_, i): [number, () => void] => [
      (i < opening ? 1.5 : 3.5) + i,
      () => this.reveal(page, i),
    ]);
    await this.steps(page, [...reveals, [3.5 + lines, () => {}]]);
    if (surname) await this.reads(page, surname);
    else this.Win(2, '不好意思，我们只能测部分姓氏');
  }

  /** One line of the show, character by character. */
  private reveal(page: Node, number: number): void {
    if (number === opening) this.seesSomething(page);
    const group = page.child(`wordNode${number}`);
    this.sound(`${page.name === 'resultPage' ? 'show' : 'sorry'}${number}`);
    group.active = true;
    for (const [i, child] of group.children.entries()) {
      child.active = false;
      const show = () => {
        child.active = true;
      };
      // A line takes half a second whatever its length: five children start 0.1 seconds apart. The
      // glitter counts as a child here too.
      this.scheduleOnce(show, (i * 0.5) / group.children.length);
      if (child.name === 'nodeAnim') this.scheduleOnce(() => this.hide(child), 2);
    }
  }

  /** The verse makes room for what the teller sees. Whoever is on no cloth makes the glass go out. */
  private seesSomething(page: Node): void {
    for (let i = 0; i < opening; i++) this.hide(page.child(`wordNode${i}`));
    this.loop(page.child('teller'), 'sees');
    if (this.isAllLose) page.child('glass').colour = '#6a6478';
  }

  /** All that could be run through the ball, and one stays. */
  private async reads(page: Node, surname: string): Promise<void> {
    this.randomWords = this.cbHandle.getPageItems(this.pageNum - 1);
    // The surname stands behind the others, at the index that is reached only when share is 1.
    // With 64 others, a share of 0.5 shows number 32 and the end shows number 64, the surname
    // itself.
    const words = [...this.randomWords, surname];
    const shown = page.child('Label');
    const label = shown.get(Label) as Label;
    this.show(page.child('bg2'), shown);
    this.sound('runs');
    await tween(shown)
      .during(runSeconds, (_one, share) => {
        label.text = words[Math.floor(share * this.randomWords.length)];
      })
      .play();
    this.sound('found');
    this.loop(page.child('teller'), 'bows');
    for (let i = opening; i < 7; i++) this.hide(page.child(`wordNode${i}`));
    this.show(page.child('applause'), page.child('verdict'));
    const verdict = page.child('verdict/words').get(Label);
    if (verdict) verdict.text = `你姓${surname}，对吧？`;
    // Two blinks. The last value has to be 255 so that the surname stays fully visible.
    for (const opacity of [100, 255, 100, 255]) await this.move(shown, 0.1, { opacity });
    this.Win(2);
  }
}
