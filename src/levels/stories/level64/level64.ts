// One of three is a ghost in disguise, and it loves to laugh. 女 tells jokes to whoever sits beside her.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Who is poked a third time has had enough. */
const patience = 3;
/** Side by side, once she sits. */
const seats = { Nan: { x: -25 }, Nv: { x: 232, y: -300 } };

interface Temper {
  /** Seconds until the next poke counts. */
  rest: number;
  clip: string;
  sounds: [now: string, later: string];
  why: string;
}
const tempers: Record<string, Temper> = {
  Nan: {
    rest: 1,
    clip: 'Nan_Quan',
    sounds: ['nanQuan', 'nanQuan2'],
    why: '拳头可不好笑！给他讲个笑话吧',
  },
  Nv: {
    rest: 1,
    clip: 'Nv_Zhang',
    sounds: ['nvBaZhang', 'nvBaZhang2'],
    why: '她想坐下讲笑话，不想被戳！',
  },
  Tong: {
    rest: 1.5,
    clip: 'Tong_Ku',
    sounds: ['tongKu', 'wah'],
    why: '内鬼爱笑，不爱哭！快哄哄孩子',
  },
};

export class level64 extends StoryLevel {
  clickNanTime = 0;
  clickNvTime = 0;
  clickTongTime = 0;
  canClickNan = true;
  canClickNv = true;
  canClickTong = true;
  /** 女 sits beside 男. */
  isChangeNv = false;
  private hasAsked = false;

  protected override opens(): void {
    if (this.isChangeNv) return;
    this.sound(this.hasAsked ? 'fun' : 'spy');
    const answer = this.hasAsked ? 'nv1' : 'notMe';
    this.hasAsked = true;
    this.scheduleOnce(() => this.canMove && !this.isChangeNv && this.sound(answer), 1.8);
  }

  /** A room full of things, but what is missing is a joke. */
  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    if (!this.canMove) return;
    void this.react('Tong', { sound: this.isChangeNv ? 'sits' : 'fun', rearm: 3 });
  }

  /** The empty chair waits for somebody. */
  clickChair(): void {
    if (!this.canMove) return;
    void this.react('Nv', { sound: 'seat', rearm: 2 });
    wiggle(this.child('Nv'), 8);
  }

  clickObject({ name }: Node): void {
    if (!this.canMove) return;
    if (name === 'Nan') this.clickNan();
    if (name === 'Nv') this.clickNv();
    if (name === 'Tong') this.clickTong();
  }

  clickNan(): void {
    if (!this.canMove || !this.canClickNan) return;
    // Who has an ear for jokes is rightly suspected, but he has to be laughed out of his disguise.
    if (this.isChangeNv) {
      void this.react('Nan', { sound: 'proof', clip: 'Nan_Dou', idle: 'Nan_Stand', rearm: 2 });
      return;
    }
    this.canClickNan = false;
    void this.isPoked('Nan', ++this.clickNanTime, () => {
      this.canClickNan = true;
    });
  }

  clickTong(): void {
    if (!this.canMove || !this.canClickTong) return;
    this.canClickTong = false;
    void this.isPoked('Tong', ++this.clickTongTime, () => {
      this.canClickTong = true;
    });
  }

  clickNv(): void {
    if (!this.canMove || !this.canClickNv) return;
    this.canClickNv = false;
    this.clickNvTime++;
    const again = () => {
      this.canClickNv = true;
    };
    if (!this.isChangeNv) void this.isPoked('Nv', this.clickNvTime, again);
    else if (this.clickNvTime < patience) void this.jokes(again);
    else void this.isFound();
  }

  private async isPoked(name: string, times: number, again: () => void): Promise<void> {
    const { rest, clip, sounds, why } = tempers[name];
    if (times < patience) {
      this.scheduleOnce(again, rest);
      this.sound(`click${name}`);
      this.sound(`${name.toLowerCase()}${times}`);
      await this.play(name, `${name}_Dou`);
      if (this.canMove) this.loop(name, `${name}_Stand`);
      return;
    }
    this.canMove = false;
    this.sound(sounds[0]);
    this.scheduleOnce(() => this.sound(sounds[1]), 1);
    await this.play(name, clip);
    this.Lose(3, why);
  }

  /** She takes the empty chair, and he moves closer. */
  async changeNv(): Promise<void> {
    await this.locked(async () => {
      this.isChangeNv = true;
      this.hide('Area', 'Nv/shade');
      await this.together(this.move('Nv', 0.3, seats.Nv), this.move('Nan', 0.3, seats.Nan));
      for (const name of ['Nv', 'Nan']) this.piece(name).setPrePos(this.child(name).position);
      this.clickNvTime = 0;
    });
    this.sound('sits');
    wiggle(this.child('Nv'), 8);
  }

  private async tells(): Promise<void> {
    this.sound('jigua');
    this.sound(`joke${this.clickNvTime}`);
    this.loop('Nv', 'Nv_ShuoHua');
    await this.wait(1.5);
    this.loop('Nv', 'Nv_Stand');
    this.actor('Nan').timeScale = 1.8;
    this.loop('Nan', 'Nan_Xiao');
    this.sound('laugh');
    this.sound(`haha${this.clickNvTime}`);
  }

  private async jokes(again: () => void): Promise<void> {
    await this.locked(async () => {
      await this.tells();
      await this.wait(0.6);
      this.actor('Nan').timeScale = 1;
      this.loop('Nan', 'Nan_Stand');
      void this.showHa();
      await this.wait(0.3);
    });
    again();
  }

  /** Each laugh leaves a mark. */
  async showHa(): Promise<void> {
    const mark = `Ha${this.clickNvTime}`;
    await this.move(mark, 0.3, { y: 160, opacity: 255, scale: 1 }, 'backOut');
    await this.wait(0.5);
    await this.move(mark, 0.3, { opacity: 0 });
  }

  /** Whoever laughs too much shows what he is. */
  private async isFound(): Promise<void> {
    this.canMove = false;
    await this.tells();
    await this.wait(2);
    this.sound('smoke');
    this.show('ef_YanWu');
    void this.play('ef_YanWu', 'animation').then(() => this.hide('ef_YanWu'));
    await this.wait(0.2);
    this.loop('Nan', 'Gui_Stand');
    this.sound('bgm');
    for (const line of ['caught', 'oops', 'why', 'lonely']) {
      await this.wait(line === 'caught' ? 0.6 : 1.6);
      this.sound(line);
    }
    await this.wait(0.7);
    this.loop('Nan', 'Gui_LianHong');
    this.Win(1.8);
  }
}
