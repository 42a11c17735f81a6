// Somebody reads the player's mind: page after page is answered with yes or no, then comes the show.

import type { Label } from '../../stage/looks';
import { instantiate, type NodeData } from '../../stage/scene';
import { StoryLevel } from '../baseScript/StoryLevel';

/** The width that one page marker takes. */
const markerWidth = 24;

export abstract class MindLevel extends StoryLevel {
  /** What is said stands in the bubble beside the question. */
  protected override readonly hasCaptions: boolean = false;
  pageNum = 7;
  /** The marker of a page. */
  pItem!: NodeData;
  bubble!: Label;
  /** Every line of the fortune teller by the name of its clip. */
  words: Record<string, string> = {};

  curPageNum = 0;
  selectList: boolean[] = [];
  canClick = true;
  private saying = 0;
  private isSaying = false;
  /** What stands in the bubble while nothing is said. */
  protected wanted = 'asks';

  override onLoad(): void {
    super.onLoad();
    const row = this.child('pageIndexNode');
    row.width = markerWidth * this.pageNum;
    for (let i = 0; i < this.pageNum; i++) {
      const marker = instantiate(this.pItem);
      marker.name = `pItem${i}`;
      marker.x = (i - (this.pageNum - 1) / 2) * markerWidth;
      row.addChild(marker);
    }
    this.mark();
  }

  protected mark(): void {
    for (let i = 0; i < this.pageNum; i++) {
      const marker = this.child(`pageIndexNode/pItem${i}`);
      marker.child('p1').active = i === this.curPageNum;
      marker.child('p2').active = i !== this.curPageNum;
    }
  }

  /** Says a line; then what is wanted stands there again. */
  protected say(clip: string): void {
    const number = ++this.saying;
    this.sound(clip);
    this.bubble.text = this.words[clip];
    this.isSaying = true;
    this.scheduleOnce(() => {
      if (number !== this.saying) return;
      this.isSaying = false;
      this.bubble.text = this.words[this.wanted];
    }, 2.4);
  }
  /** From now on this stands there. */
  protected waitsFor(clip: string): void {
    this.wanted = clip;
    if (!this.isSaying) this.bubble.text = this.words[clip];
  }
  protected wants(clip: string): void {
    this.wanted = clip;
    this.say(clip);
  }

  // ---- the pages

  onBtnTrue(): void {
    this.answer(true);
  }
  onBtnFalse(): void {
    this.answer(false);
  }
  protected abstract answer(isThere: boolean): void;

  /** Who points at what is in the mind is no riddle. */
  protected isPointedAt(): void {
    if (!this.canClick) return;
    this.say('hides');
    void this.react('teller', { clip: 'hides', idle: 'rest' });
  }
}
