// A dog that eats nothing but dog food. Its own barks (汪 and 汪) are the food.
import { Collider } from '../../../stage/contacts';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

const barks = ['clickDog1', 'clickDog2', 'clickDog3', 'clickDog3'];
/** Where the barks land. */
const landings = [
  { x: -245, y: 250 },
  { x: -215, y: 50 },
];
/** Its mouth. */
const mouth = { x: 190, y: 30 };

export class level52 extends StoryLevel {
  clickDogTime = 0;
  curShowWangNum = 0;

  protected override opens(): void {
    this.sound(this.curShowWangNum > 0 ? this.advice : 'hungry');
  }

  private get advice(): string {
    if (this.child('GouLiang').active) return 'smells';
    return ['nudge', 'again', 'join'][this.curShowWangNum];
  }

  /** Whoever looks for food in the lane hears where it comes from. */
  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    if (!this.canMove) return;
    void this.react('Dog', { sound: this.advice, clip: 'Gou_Jiao', idle: 'Gou_Stand', rearm: 3 });
  }

  /** It barks as often as one likes; the third and the fourth are loud enough to stay. */
  async clickDog(): Promise<void> {
    await this.locked(async () => {
      const time = this.clickDogTime++;
      this.sound(barks[time] ?? 'clickDog2');
      if (time < 2) void this.fades(0.4 + time * 0.2);
      await this.play('Dog', 'Gou_Jiao');
      this.loop('Dog', 'Gou_Stand');
      if (time === 2 || time === 3) await this.ShowWang();
    });
  }

  private async fades(scale: number): Promise<void> {
    const bark = this.child('faint');
    Object.assign(bark, { ...mouth, scale: 0.1, opacity: 255 });
    this.show(bark);
    await this.move(bark, 0.5, { x: 30, y: 130, scale }, 'quadOut');
    await this.move(bark, 0.6, { x: -40, y: 190, opacity: 0 });
    this.hide(bark);
  }

  private async ShowWang(): Promise<void> {
    const place = landings[this.curShowWangNum++];
    const bark = this.child(`Wang${this.curShowWangNum}`);
    Object.assign(bark, { ...mouth, scale: 0.1 });
    this.show(bark);
    this.sound('appears');
    await this.move(bark, 0.7, { ...place, scale: 1 }, 'backOut');
    const area = bark.get(Collider);
    if (area) area.enabled = true;
    if (this.curShowWangNum === 1) this.sound('again');
  }

  touchObject(name: string): void {
    const clips: Record<string, [sound: string, clip: string, idle: string]> = {
      Rou: ['clickRou', 'Rou_Dou', 'Rou_Stand'],
      Yu: ['clickYu', 'Yu_Dou', 'Yu_Stand'],
      Shi: ['clickShi', 'Shi_Dou', 'Shi_Stand'],
    };
    const [sound, clip, idle] = clips[name];
    const { x, y } = this.child(name);
    this.child('mouth').position = { x, y: y + 75 };
    void this.react(name, { sound, clip, idle, rearm: 1.5 });
  }

  /** Two barks are a biscuit. */
  async changeWang(): Promise<void> {
    await this.locked(async () => {
      const { x, y } = this.child('Wang2');
      await this.move('Wang1', 0.3, { x, y });
      const gone = { opacity: 0, scale: 0 };
      await this.together(this.move('Wang1', 0.3, gone), this.move('Wang2', 0.3, gone));
      this.hide('Wang1', 'Wang2');
      const biscuit = this.child('GouLiang');
      Object.assign(biscuit, { x, y, scale: 0 });
      this.show(biscuit);
      this.sound('compose');
      await this.move(biscuit, 0.4, { scale: 1 }, 'backOut');
      this.sound('smells');
    });
  }

  objectInDog(name: string): void {
    if (!this.canMove || this.hadEnd) return;
    if (name !== 'GouLiang' && this.warnsFirst('picky')) {
      this.piece(name).goHome();
      return;
    }
    this.canMove = false;
    const steps: Record<string, () => Promise<void>> = {
      Rou: () => this.rouInDog(),
      Yu: () => this.yuInDog(),
      Shi: () => this.shiInDog(),
      GouLiang: () => this.wangInDog(),
    };
    void steps[name]();
  }

  private async rouInDog(): Promise<void> {
    await this.move('Rou', 0.4, { ...mouth, scale: 0 });
    this.sound('dogMeat');
    await this.play('Dog', 'Gou_ChiRou');
    this.sound('dogMeat2');
    this.loop('Dog', 'Gou_Jiao');
    await this.move('Rou', 0.5, { x: -235, y: -60, scale: 1, angle: 90 });
    this.Lose(2.5, '肉吐回来了！它说自己的叫声更香');
  }

  private async yuInDog(): Promise<void> {
    await this.move('Yu', 0.4, mouth);
    this.sound('dogBit');
    await this.play('Dog', 'Gou_ErGuang');
    this.sound('dogBit2');
    this.loop('Dog', 'Gou_Yun');
    await this.move('Yu', 1, { x: -700, y: 180, angle: 360 });
    this.Lose(2, '鱼甩了它一巴掌！不如让狗多叫几声');
  }

  private async shiInDog(): Promise<void> {
    await this.move('Shi', 0.4, { x: mouth.x, y: mouth.y - 40 });
    this.sound('dogXiu');
    await this.play('Dog', 'Gou_Wen');
    this.sound('dogXiu2');
    this.loop('Dog', 'Gou_Yun');
    this.Lose(2.5, '袜子把狗熏倒了！多点点狗，叫声能吃');
  }

  private async wangInDog(): Promise<void> {
    await this.move('GouLiang', 0.4, { ...mouth, scale: 0 });
    this.sound('dogEat');
    await this.play('Dog', 'Gou_BingGan');
    this.sound('win');
    this.loop('Dog', 'Gou_Le');
    this.show('hearts');
    this.Win(2.5);
  }
}
