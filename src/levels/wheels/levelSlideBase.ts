// A comic strip whose last sentence is turned together on wheels. The last panel shows what comes of it.

import type { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import { managers } from '../../engines/gameEngine';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import type { Party } from '../baseScript/Party';
import { StoryLevel } from '../baseScript/StoryLevel';
import { clipOf, clipsOfStrip } from './clips';
import type { Strangers } from './Strangers';
import { isRight, placeOf, repliesOf, sentenceOf, warmth, wordsOf } from './sentences';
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
  strangers!: Strangers;
  party!: Party;

  /** The line last chosen on each wheel. */
  choose: number[] = [];
  /** A sentence is on show. */
  isTijiao = false;
  /** The wheels have rolled in, and tick from now on. */
  private isHeard = false;
  private idle = 0;

  override start(): void {
    super.start();
    this.choose = this.scrollNode.map(() => 0);
    for (const [i, wheel] of this.scrollNode.entries()) {
      wheel.selectEvents.push((event) => this.onEventChoose(i, event));
      // They roll in, which shows what they are.
      wheel.scrollTo(wheel.content.children.length - 2 - i, false);
      wheel._toMoveX = -1;
      wheel.scrollTo(0);
    }
    this.scheduleOnce(() => {
      this.isHeard = true;
    }, 1);
    this.mark(0);
    // Who taps the open question hears it again.
    this.child('reply').on('touchstart', () => this.isTijiao || this.opens(), this);
  }

  protected override opens(): void {
    this.sound('wants');
  }

  /** Who only looks sees what can be moved. */
  override update(dt: number): void {
    super.update(dt);
    this.idle = stage.touch.touches.length > 0 || this.isTijiao ? 0 : this.idle + dt;
    if (this.idle < 7) return;
    this.idle = 0;
    for (const [i, { content }] of this.scrollNode.entries()) {
      tween(content)
        .wait(i * 0.15)
        .to(0.2, { y: 26 }, 'quadOut')
        .to(0.35, { y: 0 }, 'backOut')
        .start();
    }
  }

  onEventChoose(wheel: number, { touch, index }: SelectEvent): void {
    if (!touch) return;
    this.choose[wheel] = index;
    if (!this.isHeard) return;
    managers().soundMgr.playVibrate();
    this.sound('mainSound/clickWord');
  }

  // ---- a sentence

  async OnclickShowAnswer(): Promise<void> {
    if (this.isTijiao) return;
    this.isTijiao = true;
    const { data, choose } = this;
    const sentence = sentenceOf(data, choose);
    const place = placeOf(data, choose);
    const wins = isRight(data, place);
    this.labAnswer.text = `${sentence}!`;
    await this.showReply(place);
    await this.judge(wins, place);
    if (wins) {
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
    if (place < 0) {
      const end = wordsOf(this.data).at(-1)?.[this.choose.at(-1) ?? 0] ?? '';
      this.strangers.come(warmth(this.data, this.choose), end);
    }
    reply.y = -reply.height;
    reply.active = true;
    await this.move(reply, 0.3, { y: 0 }, 'backOut');
    this.speak(place);
  }
  protected speak(place: number): void {
    const clip = clipOf(place);
    if (clip in clipsOfStrip(this.data)) this.sound(clip);
  }
  /** Seconds that a reply can be read once it is judged; who only passes speaks a little later. */
  protected readingTime(place: number): number {
    const words = repliesOf(this.data).at(place)?.says?.[1] ?? '';
    return Math.max(2.5, 1.5 + 0.12 * words.length) + (place < 0 ? 0.5 : 0);
  }

  protected async hideReply(place: number): Promise<void> {
    const reply = this.replyTo(place);
    await this.wait(this.readingTime(place));
    this.strangers.go();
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
