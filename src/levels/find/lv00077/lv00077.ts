// Ten reasons for a girlfriend's anger. Four of them are hidden in the furniture.
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { levelFindSpriteBase } from '../levelFindSpriteBase';
import { reasons } from './reasons';

/**
 * Tags, which are row numbers in `reasons`: 7 is his apology, 8 the chat on the phone. The scene
 * and the numbered sound clips use the same tags, so moving a row means changing them all.
 */
export const [apology, phoneChat] = [7, 8];

const room = 'mask/picture/bg';
const girlfriend = `${room}/figure/nv`;
const boyfriend = `${room}/figure/daoqian`;

export class lv00077 extends levelFindSpriteBase {
  /**
   * Spaces the letters out for the strip: '游戏卡' becomes '游 戏 卡'.
   */
  readonly answerLab = reasons.map(([name]) => [...name].join(' '));
  protected override readonly ofProps = ['not0', 'not1', 'not2'];
  private readonly opened = new Set<string>();
  private lastTag = -1;

  override init(): void {
    void this.quarrel();
  }

  /** Whoever finds a reason at once does not hear the beginning. */
  private async quarrel(): Promise<void> {
    // The waits add up: 'ask' comes after 0.8 s, 'begin' after 0.8 + 1.8 = 2.6 s, and she starts
    // to stamp right with it.
    for (const [seconds, clip] of [
      [0.8, 'ask'],
      [1.8, 'begin'],
    ] as const) {
      await this.wait(seconds);
      // Checked after the wait, so that whatever was found or opened meanwhile silences the rest,
      // the stamping included.
      if (this.currentOkNum > 0 || this.opened.size > 0) return;
      this.say(clip);
    }
    this.changeEmotion();
  }

  // ---- what can be opened, each once

  onClickChouTi(): void {
    this.open('xiaokapian', 'choutiSpr', 'xkp', 'open');
  }
  onClickTV(): void {
    this.open('meinvzhibo', 'mt', 'mnzb', 'on');
  }
  onClickGuiZi(): void {
    this.open('nvxingpengyou', 'nvxingpengyou', 'nxpy', 'creak');
  }
  private open(place: string, look: string, thing: string, clip: string): void {
    // A second tap on an open place counts as a tap on a mere prop, so its thing is not shown
    // again after it has been found.
    if (this.opened.has(place)) {
      this.tapProp();
      return;
    }
    this.opened.add(place);
    this.say(clip);
    this.child(`${room}/${place}/${look}`).opacity = 255;
    this.show(`${room}/${place}/${thing}`);
  }

  /** The loose board comes off. */
  async onTouchFloor(): Promise<void> {
    const place = `${room}/sifangqian`;
    if (this.opened.has(place)) return;
    // Noted before the wait below: a second tap while the board is still sliding returns above and
    // does not start the slide again.
    this.opened.add(place);
    this.say('board');
    this.child(`${place}/money`).opacity = 255;
    // The hole is already visible under the board. The money itself comes only after this second,
    // when the board no longer covers it.
    await this.shift(`${place}/floor`, 1, { y: 80, opacity: -255 });
    this.show(`${place}/sfq`);
  }

  // ---- the finds

  override addOneAnswer(tag: number): Node | null {
    // `lastFound` reads this to learn which reason was the last.
    this.lastTag = tag;
    const answer = super.addOneAnswer(tag);
    const label = answer?.child('lab').get(Label);
    if (label) label.text = this.answerLab[tag];
    return answer;
  }

  changeEmotion(): void {
    // Without this an earlier timer would end a newer outburst: with finds at 0 s and 1.5 s she
    // would be calm at 2 s instead of 3.5 s.
    this.unschedule(this.calmDown);
    this.loop(girlfriend, 'animation');
    this.scheduleOnce(this.calmDown, 2);
  }
  /**
   * A field and not a method, so that `unschedule` is given the very function that was scheduled,
   * with `this` bound to the level.
   */
  private calmDown = (): void => this.loop(girlfriend, 'Idle');

  /** Who knows all her reasons is forgiven, unless she still has a question. */
  protected override async lastFound(): Promise<void> {
    await this.wait(2.5);
    this.Win(2);
    // After the apology her question follows 2.8 s later and makes her stamp again, so nobody
    // laughs or cheers here.
    if (this.lastTag === apology) return;
    // A timer may still be running: apology at 0 s, last find at 1 s. Her question at 2.8 s sets
    // it to 4.8 s, while this line is reached at 3.5 s, and the laugh would be cut off.
    this.unschedule(this.calmDown);
    this.loop(girlfriend, 'Xiao');
    this.loop(boyfriend, 'Xi');
  }
}
