// Things are sold to pay a sum: each flies into the strip, and the sum counts down. After the last
// sale the level is won when nothing is left to pay.

import { middleOf, type Point } from '../../stage/geometry';
import { Label, Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import { fitInto, levelFindSpriteBase } from './levelFindSpriteBase';

export interface Goods {
  answerName: string;
  answerValue: number;
  picture: string;
}

/** Units a second for a flying picture, and its side when it is shown to the player. */
const flight = { speed: 2000, side: 300, landed: 0.29 };

export abstract class MoneyLevel extends levelFindSpriteBase {
  /** By tag. */
  abstract readonly goods: Goods[];
  abstract readonly sum: number;
  /** The model of a flying picture. */
  floatItem: Node | null = null;

  startDecreaseMoney = false;
  /** The sum as it counts down, and where it will stop. */
  startValue = 0;
  endValue = 0;
  difference = 0;
  private soldNum = 0;

  override onLoad(): void {
    super.onLoad();
    this.answerSprites = this.goods.map(({ picture }) => picture);
    this.endValue = this.sum;
    // What people say never covers the sum.
    if (this.captions) this.captions.keepsFree = 76;
  }

  /** How somebody in the room takes a sale. */
  protected abstract receive(value: number): void;
  /** What a sale changes in the room. */
  protected sold(_tag: number): void {}
  /** Seconds a flying picture rests before the player. */
  protected restOf(_tag: number): number {
    return 0.3;
  }
  protected priceOf(tag: number): string {
    return `${this.goods[tag].answerValue}`;
  }

  /** The thing is gone from the room. */
  sell(tag: number, thing: Node): void {
    this.decreaseMoney(tag);
    this.addOneFloatAnswer(tag, thing);
    this.sold(tag);
    this.countAnswer();
  }

  /** What stood on something sold comes down to the ground. */
  protected fall(name: string, ground: number): void {
    const thing = this.child(name);
    void this.move(thing, 0.6, { y: ground + thing.height / 2 }, 'bounceOut');
  }

  // ---- the sum

  /** What remains once the sum has counted down. */
  getCurValue(): number {
    return this.endValue;
  }

  decreaseMoney(tag: number): void {
    const { answerValue: value } = this.goods[tag];
    this.startValue = this.endValue;
    this.endValue = Math.max(0, this.startValue - value);
    this.difference = value / 100;
    this.startDecreaseMoney = true;
    this.receive(value);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.startDecreaseMoney) this.countDownMoney(dt);
  }

  private countDownMoney(dt: number): void {
    this.startValue -= this.difference * dt * 60;
    this.startDecreaseMoney = this.endValue < Math.ceil(this.startValue);
    const shown = this.startDecreaseMoney ? Math.ceil(this.startValue) : this.endValue;
    const label = this.child('mask/kuang/lab_gold').get(Label);
    if (label && label.text !== `${shown}`) label.text = `${shown}`;
  }

  // ---- the strip

  /** Its picture comes to the middle, rests there and goes into the strip. */
  addOneFloatAnswer(tag: number, thing: Node): void {
    const { floatItem, floatContent, answerContent } = this;
    if (!floatItem || !floatContent || !answerContent) return;
    const item = floatItem.clone();
    const look = item.child('spr').get(Sprite);
    if (look) fitInto(look, this.goods[tag].picture, flight.side);
    const box = thing.ownBox;
    item.position = floatContent.fromWorld(middleOf(box));
    item.scale = Math.max(box.width, box.height) / flight.side;
    item.active = true;
    floatContent.addChild(item);
    const slot = floatContent.fromWorld(answerContent.toWorld(this.slotOf(this.soldNum++)));
    const secondsOf = ({ x, y }: Point) => Math.hypot(x, y) / flight.speed;
    tween(item)
      .to(secondsOf(item.position), { x: 0, y: 0, scale: 1 })
      .wait(this.restOf(tag))
      .to(secondsOf(slot), { ...slot, scale: flight.landed * answerContent.scaleX })
      .call(() => {
        this.addOneAnswer(tag);
        item.destroy();
      })
      .start();
  }

  override addOneAnswer(tag: number): Node | null {
    const answer = super.addOneAnswer(tag);
    const write = (name: string, words: string) => {
      const label = answer?.child(name).get(Label);
      if (label) label.text = words;
    };
    write('name', this.goods[tag].answerName);
    write('value', this.priceOf(tag));
    return answer;
  }

  // ---- the end

  protected override async lastFound(): Promise<void> {
    if (this.getCurValue() <= 0) await this.paid();
    else await this.unpaid();
  }
  protected abstract paid(): Promise<void>;
  protected abstract unpaid(): Promise<void>;
}
