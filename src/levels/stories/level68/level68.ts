// A porridge (粥) of water: its 米 is gone. It sits in 咪, as the whiskers of a kitten.
import { StoryLevel } from '../../baseScript/StoryLevel';

interface Dish {
  /** What becomes of the porridge, and of whoever tastes it. */
  zhou: string;
  ren: string;
  splash: string;
  says: string;
  why: string;
}

const dishes: Record<string, Dish> = {
  jiao: {
    zhou: 'Zhou_Hong',
    ren: 'Ren_La',
    splash: 'lajiao_fangjin_zhou',
    says: 'he_la_keshou',
    why: '辣椒配开水，那叫辣椒水',
  },
  yan: {
    zhou: 'Zhou_Lv',
    ren: 'Ren_Xian',
    splash: 'yan_shayan',
    says: 'he_xianzhou',
    why: '盐放再多，也还是盐水',
  },
  shi: {
    zhou: 'Zhou_He',
    ren: 'Ren_Mao',
    splash: 'shi_za_zhou',
    says: 'he_shizhou',
    why: '猫洗了个澡，粥长了毛。只要它身上的米！',
  },
};

/** Over the pot, and in it. */
const over = { x: 100, y: 210 };
const inside = { x: 100, y: 70 };

export class level68 extends StoryLevel {
  /** Something is on its way into the porridge, or the rice is out. */
  isMove = false;
  isSureClickShi = false;

  protected override opens(): void {
    this.sound(this.isSureClickShi ? 'riceReady' : 'thin');
  }

  moveJiaoToTarget(): void {
    void this.season('jiao');
  }
  moveYanToTarget(): void {
    void this.season('yan');
  }

  /** The kitten goes in as a whole, or only its rice when that is out. */
  moveShiToTarget(): void {
    void (this.isSureClickShi ? this.addRice() : this.season('shi'));
  }

  private async season(name: string): Promise<void> {
    if (this.hadEnd) return;
    // Once the rice is out, nothing else goes in before it.
    if (this.isSureClickShi || this.warnsFirst('useless')) {
      this.piece(name).goHome();
      if (this.isSureClickShi) this.sound('riceReady');
      return;
    }
    this.isMove = true;
    this.canMove = false;
    const { zhou, ren, splash, says, why } = dishes[name];
    await this.move(name, 0.6, { ...over, scale: 0.8 }, 'quadOut');
    await this.move(name, 0.4, { angle: 130 });
    this.sound(splash);
    await this.move(name, 0.5, { ...inside, scale: 0 }, 'quadIn');
    this.loop('zhou', zhou);
    await this.taste();
    this.sound(says);
    this.loop('ren', ren);
    this.Lose(3, why);
  }

  private async taste(): Promise<void> {
    await this.wait(0.8);
    this.sound('hezhou');
    await this.play('ren', 'Ren_He');
  }

  /** The whiskers come off, and are rice. */
  pullOut(): boolean {
    if (this.isMove || this.hadEnd) return false;
    this.isMove = true;
    this.isSureClickShi = true;
    this.child('mi').worldPosition = this.child('shi/wei').worldPosition;
    this.hide('shi/wei');
    this.show('mi');
    this.sound('m_nachu');
    this.sound('whiskers');
    this.loop('mi', 'hop');
    return true;
  }

  private async addRice(): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    this.canMove = false;
    this.sound('jump');
    await this.move('mi', 0.5, over, 'quadOut');
    await this.move('mi', 0.3, { ...inside, scale: 0.4 }, 'quadIn');
    this.hide('mi');
    this.sound('lajiao_fangjin_zhou');
    this.loop('zhou', 'Zhou_FeiTeng');
    void this.move('zhou/full', 0.6, { opacity: 255 });
    await this.wait(0.8);
    this.sound('m_fang_zhou');
    await this.taste();
    this.sound('he_rezhou');
    this.loop('ren', 'Ren_Le');
    this.Win(3);
  }

  poke(_event: unknown, line: string): void {
    if (this.canMove) this.sound(line);
  }
}
