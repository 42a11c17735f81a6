// A comic strip whose last sentence is turned together on wheels. The last panel shows what comes of it.

import type { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import { managers } from '../../engines/gameEngine';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import type { Party } from '../baseScript/Party';
import { StoryLevel } from '../baseScript/StoryLevel';
import { clipOf, clipsOfStrip } from './clips';
import { sentenceOf } from './sentences';
import type { WheelData } from './types';
import type { SelectEvent, UIScrollSelect } from './UIScrollSelect';

export class levelSlideBase extends StoryLevel {
  protected override readonly hasCaptions = false;
  data!: WheelData;
  scrollNode: UIScrollSelect[] = [];
  /** The replies, out of sight below their window. */
  answerNodeList: Node[] = [];
  /** The check or the cross. */
  result!: ChangeImgUtil;
  labAnswer!: Label;
  party!: Party;

  /** The line last chosen on each wheel. */
  choose: number[] = [];
  /** A sentence is on show. */
  isTijiao = false;

  override start(): void {
    super.start();
    this.choose = this.scrollNode.map(() => 0);
    for (const [i, wheel] of this.scrollNode.entries()) {
      wheel.selectEvents.push((event) => this.onEventChoose(i, event));
    }
    this.mark(0);
    // Who taps the open question hears it again.
    this.child('reply').on('touchstart', () => this.isTijiao || this.opens(), this);
  }

  protected override opens(): void {
    this.sound('wants');
  }

  onEventChoose(wheel: number, { touch, index }: SelectEvent): void {
    if (!touch) return;
    this.choose[wheel] = index;
    managers().soundMgr.playVibrate();
    this.sound('mainSound/clickWord');
  }

  // ---- a sentence

  async OnclickShowAnswer(): Promise<void> {
    this.sound('mainSound/clickWord');
    if (this.isTijiao) return;
    this.isTijiao = true;
    const { data } = this;
    const sentence = sentenceOf(data, this.choose);
    const place = data.sentences.findIndex(([listed]) => listed === sentence);
    const isRight = data.right.includes(place);
    this.labAnswer.text = `${sentence}!`;
    await this.showReply(place);
    await this.judge(isRight, place);
    if (isRight) {
      this.Win();
      await this.wait(1.4);
      this.party.begin();
      return;
    }
    await this.hideReply(place);
    this.labAnswer.text = data.blank;
    this.isTijiao = false;
  }

  /** To the sentence at a place in the list; -1 is one that is not there. */
  protected replyTo(place: number): Node {
    return this.answerNodeList.at(place) as Node;
  }

  protected async showReply(place: number): Promise<void> {
    const reply = this.replyTo(place);
    reply.y = -reply.height;
    reply.active = true;
    this.speak(place);
    await this.move(reply, 0.3, { y: 0 }, 'backOut');
  }
  protected speak(place: number): void {
    const clip = clipOf(place);
    if (clip in clipsOfStrip(this.data)) this.sound(clip);
  }

  protected async hideReply(place: number): Promise<void> {
    const reply = this.replyTo(place);
    await this.wait(1);
    await this.move(reply, 0.3, { y: -reply.height }, 'quadIn');
    reply.active = false;
  }

  protected async judge(isRight: boolean, _place: number): Promise<void> {
    this.result.changeImgById(isRight ? 0 : 1);
    const { node } = this.result;
    this.mark(0);
    await tween(node)
      .during(0.5, (_one, share) => this.mark(share))
      .play();
    this.sound(isRight ? 'mainSound/pvb1' : 'mainSound/error');
    tween(node)
      .wait(1)
      .during(0.5, (_one, share) => this.mark(1 - share))
      .start();
  }
  private mark(share: number): void {
    if (this.result.sprite) this.result.sprite.fillRange = share;
  }
}
