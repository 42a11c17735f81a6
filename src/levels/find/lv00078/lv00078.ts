// The rent is due. A plain fan is worth five, one with the sister-in-law's writing on it a thousand,
// and below the cracked tile lies gold.

import { type Goods, MoneyLevel } from '../MoneyLevel';

export enum BZPSkin {
  Normal,
  DisDain,
  Amazed,
}

const room = 'mask/picture/bg';
const landlady = `${room}/figure/baozupo`;
const sister = `${room}/figure/dasao`;

export class lv00078 extends MoneyLevel {
  readonly sum = 10_000;
  readonly goods: Goods[] = [
    { answerName: '泡面', answerValue: 5, picture: 'noodle-cup' },
    { answerName: '白扇子', answerValue: 5, picture: 'fan-plain' },
    { answerName: '热水瓶', answerValue: 45, picture: 'thermos' },
    { answerName: '空调', answerValue: 100, picture: 'air-conditioner' },
    { answerName: '冰箱', answerValue: 100, picture: 'fridge' },
    { answerName: '电视', answerValue: 100, picture: 'old-tv' },
    { answerName: '冻鱼', answerValue: 650, picture: 'frozen-fish' },
    { answerName: '花瓶', answerValue: 3000, picture: 'vase' },
    { answerName: '古画', answerValue: 1000, picture: 'hanging-scroll' },
    { answerName: '金砖', answerValue: 4000, picture: 'gold-bricks' },
    { answerName: '题字扇', answerValue: 1000, picture: 'fan-written' },
  ];
  /** The furniture belongs to the landlady. */
  protected override readonly ofProps = ['mine0', 'mine1', 'mine2'];

  override init(): void {
    this.scheduleOnce(() => {
      this.say('openSound');
      this.changeBaoZuPoSkin(BZPSkin.DisDain, 3);
    }, 1);
  }

  // ---- how they take it

  /** She stamps her foot when she forbids a sale. */
  override say(clip: string): void {
    super.say(clip);
    if (this.ofProps.includes(clip)) this.changeBaoZuPoSkin(BZPSkin.DisDain, 2);
  }

  protected override receive(value: number): void {
    this.changeBaoZuPoSkin(value > 100 ? BZPSkin.Amazed : BZPSkin.DisDain);
  }

  changeBaoZuPoSkin(pose: BZPSkin, seconds = 1): void {
    this.unschedule(this.restoreBaoZuPoSkin);
    if (pose === BZPSkin.Amazed) void this.play(landlady, 'Amazed');
    else this.loop(landlady, BZPSkin[pose]);
    this.scheduleOnce(this.restoreBaoZuPoSkin, seconds);
  }
  restoreBaoZuPoSkin = (): void => this.loop(landlady, 'Normal');

  /** She is proud of the fan that she has written on, as long as it is there. */
  changeDaSaoSkin(isProud: boolean): void {
    this.loop(sister, isProud ? 'stockings' : 'Normal');
  }

  protected override sold(tag: number): void {
    if (tag === 4) this.fall(`${room}/dongyu`, -262);
    if (tag === 10) this.changeDaSaoSkin(false);
  }

  // ---- the end

  protected override async paid(): Promise<void> {
    this.Win(3);
  }

  protected override async unpaid(): Promise<void> {
    await this.loseAni();
    await this.wait(2);
    this.Lose(3);
  }
  async loseAni(): Promise<void> {
    await this.wait(2);
    this.changeBaoZuPoSkin(BZPSkin.DisDain, 9);
    this.say('lose');
  }
}
