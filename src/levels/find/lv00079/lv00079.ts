// The bride price. The lottery ticket is worth something while its draw is on television; below the
// fridge lies a deed.

import type { Rect } from '../../../stage/geometry';
import { type Goods, MoneyLevel } from '../MoneyLevel';
import { lv00079Item } from './lv00079Item';

/**
 * The member names double as clip names of the mother's figure in the scene, and this numeric enum
 * turns a member back into its name, so the two have to be renamed together.
 */
export enum MomManner {
  BuNaiFan,
  Idle,
  JingYa,
}

const room = 'mask/picture/bg';
const mother = `${room}/figure/woman`;

export class lv00079 extends MoneyLevel {
  /** In units of ten thousand. */
  readonly sum = 60;
  /**
   * The place in this list is the tag. Rows 0 to 8 add up to 40, so sixty is reached only with all
   * of them and the winning ticket in row 10; the losing one in row 9 adds 0.
   */
  readonly goods: Goods[] = [
    { answerName: '冰箱', answerValue: 1, picture: 'fridge-red' },
    { answerName: '空调', answerValue: 1, picture: 'air-conditioner' },
    { answerName: '电风扇', answerValue: 1, picture: 'electric-fan' },
    { answerName: '沙发茶几', answerValue: 2, picture: 'sofa' },
    { answerName: '电视', answerValue: 2, picture: 'tv' },
    { answerName: '名画', answerValue: 5, picture: 'wall-picture' },
    { answerName: '钢琴', answerValue: 3, picture: 'piano' },
    { answerName: '金鱼', answerValue: 10, picture: 'aquarium' },
    { answerName: '房产证', answerValue: 15, picture: 'certificate' },
    { answerName: '废彩票', answerValue: 0, picture: 'lottery-ticket' },
    { answerName: '中奖彩票', answerValue: 20, picture: 'winning-ticket' },
  ];
  protected override readonly ofProps = ['cheap0', 'cheap1'];
  isOpenTv = false;

  override init(): void {
    this.say('mom');
  }

  // ---- the television

  get isSellTv(): boolean {
    return this.child(`${room}/dianshi`).get(lv00079Item)?.isOk ?? false;
  }

  /**
   * Works once: isOpenTv is not set back, and a television already sold can't be switched on.
   */
  onTouchTv(): void {
    if (this.isSellTv || this.isOpenTv) return;
    this.isOpenTv = true;
    this.say('on');
    this.show(`${room}/dianshi/sp/video`);
  }

  /** Where the television is seen. */
  get screen(): Rect {
    return this.child(`${room}/dianshi`).worldBox;
  }

  /** Whether the ticket wins now. */
  IsWinning(): boolean {
    return this.isOpenTv && !this.isSellTv;
  }

  /**
   * Selling the fridge bares the cracked tiles, and the switch goes with the television. The
   * aquarium loses the piano under it; -262 is the line the piano stands on in the scene.
   */
  protected override sold(tag: number): void {
    if (tag === 0) this.show(`${room}/fangchanzheng/floor`);
    if (tag === 4) this.hide(`${room}/tvBtn`);
    if (tag === 6) this.fall(`${room}/jinyu`, -262);
  }

  // ---- how she takes it

  protected override receive(value: number): void {
    // Drops the return to idle still pending from a sale less than a second ago, which would cut
    // the new clip short.
    this.unschedule(this.restoreWomanSpine);
    void this.play(mother, MomManner[value >= 5 ? MomManner.JingYa : MomManner.BuNaiFan]);
    this.scheduleOnce(this.restoreWomanSpine, 1);
  }
  /**
   * An arrow field, so that unschedule and scheduleOnce get the very same function, with its
   * "this" bound.
   */
  restoreWomanSpine = (): void => this.loop(mother, MomManner[MomManner.Idle]);

  /** The great ones are admired for longer. */
  protected override restOf(tag: number): number {
    // The painting, the deed and the winning ticket.
    return [5, 8, 10].includes(tag) ? 0.6 : 0.3;
  }
  /**
   * A value of 15 becomes 150000; zero is set apart, or it would read 00000.
   */
  protected override priceOf(tag: number): string {
    const { answerValue: value } = this.goods[tag];
    return value === 0 ? '0' : `${value}0000`;
  }

  // ---- the end

  protected override async paid(): Promise<void> {
    await this.winAni();
    await this.wait(2);
    this.Win(2);
  }
  protected override async unpaid(): Promise<void> {
    await this.loseAni();
    await this.wait(2);
    this.Lose(2);
  }
  override async winAni(): Promise<void> {
    await this.wait(2);
    this.say('have_money');
  }
  async loseAni(): Promise<void> {
    await this.wait(2);
    this.say('no_money');
  }
}
