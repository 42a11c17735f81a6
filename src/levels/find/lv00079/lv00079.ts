// The bride price. The lottery ticket is worth something while its draw is on television; below the
// fridge lies a deed.

import { wiggle } from '../../../kit/wiggle';
import { audio } from '../../../stage/audio';
import type { Rect } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import { type Goods, MoneyLevel } from '../MoneyLevel';
import { lv00079Item } from './lv00079Item';

export enum MomManner {
  BuNaiFan,
  Idle,
  JingYa,
}

const room = 'mask/picture/bg';
const [television, ticket] = [4, 9];

/** So often she stops each sale that would spoil the ticket; taps in a hurry are one. */
const warnings = { count: 3, apart: 1.5 };
const mother = `${room}/figure/woman`;

export class lv00079 extends MoneyLevel {
  /** In units of ten thousand. */
  readonly sum = 60;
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
  protected override readonly tricky = [television, ticket];
  protected override readonly ofProps = ['cheap0', 'cheap1'];
  isOpenTv = false;

  override init(): void {
    this.say('mom');
    this.schedule(this.mention, 0.5, undefined, 2);
  }

  /** As soon as nobody else speaks. */
  private mention = (): void => {
    if (audio.speaking.length > 0) return;
    this.unschedule(this.mention);
    if (this.isOpenTv || this.isSellTv || this.isPlaySound) return;
    this.say('draw');
    wiggle(this.child(`${room}/tvBtn`), 14);
  };

  protected override hint(): void {
    super.hint();
    const paper = this.child(`${room}/caipiao`);
    if (!paper.active) wiggle(this.child(`${room}/dianshi`));
    else wiggle(this.isOpenTv || this.isSellTv ? paper : this.child(`${room}/tvBtn`), 14);
  }

  // ---- the television

  get isSellTv(): boolean {
    return this.child(`${room}/dianshi`).get(lv00079Item)?.isOk ?? false;
  }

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

  private readonly stopped = new Map<string, { times: number; last: number }>();

  /** Whether she stops a sale after which the ticket would be worth nothing. */
  stops(tag: number): boolean {
    const isTicketSold = this.child(`${room}/caipiao`).get(lv00079Item)?.isOk ?? false;
    if (isTicketSold || this.isSellTv || ![television, ticket].includes(tag)) return false;
    if (this.isOpenTv && tag === ticket) return false;
    const clip = this.isOpenTv ? 'ticketFirst' : 'drawFirst';
    const before = this.stopped.get(clip + tag) ?? { times: 0, last: Number.NEGATIVE_INFINITY };
    const isHasty = stage.time - before.last < warnings.apart;
    if (!isHasty && before.times === warnings.count) return false;
    const times = before.times + (isHasty ? 0 : 1);
    this.stopped.set(clip + tag, { times, last: stage.time });
    if (!isHasty) this.say(clip);
    wiggle(this.child(`${room}/${this.isOpenTv ? 'caipiao' : 'tvBtn'}`), 14);
    return true;
  }

  protected override sold(tag: number): void {
    if (tag === 0) this.show(`${room}/fangchanzheng/floor`);
    if (tag === television) this.hide(`${room}/tvBtn`);
    if (tag === 6) this.fall(`${room}/jinyu`, -262);
  }

  // ---- how she takes it

  protected override receive(value: number): void {
    this.unschedule(this.restoreWomanSpine);
    void this.play(mother, MomManner[value >= 5 ? MomManner.JingYa : MomManner.BuNaiFan]);
    this.scheduleOnce(this.restoreWomanSpine, 1);
  }
  restoreWomanSpine = (): void => this.loop(mother, MomManner[MomManner.Idle]);

  /** The great ones are admired for longer. */
  protected override restOf(tag: number): number {
    return [5, 8, 10].includes(tag) ? 0.6 : 0.3;
  }
  protected override priceOf(tag: number): string {
    const { answerValue: value } = this.goods[tag];
    return value === 0 ? '0' : `${value}0000`;
  }

  // ---- the end

  protected override async paid(): Promise<void> {
    await this.endWith('have_money');
    this.Win(2);
  }
  protected override async unpaid(): Promise<void> {
    await this.endWith('no_money');
    this.Lose(2);
  }
  private async endWith(clip: string): Promise<void> {
    await this.wait(2);
    this.say(clip);
    await this.wait(2);
  }
}
