// He comes alone, dresses up and sticks a feather in his hair. They went to school with him.
import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { PoemLevel } from '../../baseScript/PoemLevel';

const classmates = ['chun', 'yang', 'yuan'];
/** What he says to three empty chairs, to two and to one, and the seconds before he does. */
const calls: [string, number][] = [
  ['jimaozhuangHou', 3],
  ['twoChairs', 5],
  ['oneChair', 5],
];

export class level131 extends PoemLevel {
  protected readonly fonts = ['shen', 'yan', 'zhuang', 'tong', 'jimao'];
  protected override readonly early = {
    yan: 'earlyYan',
    zhuang: 'earlyZhuang',
    tong: 'earlyTong',
    jimao: 'earlyMao',
  };

  /** A finger that took the rooster carries its feather. */
  private isPulled = false;

  override start(): void {
    super.start();
    const rooster = this.child('ji');
    rooster.on('touchmove', (event) => this.pullAtRooster(event), this);
    for (const kind of ['touchend', 'touchcancel'] as const) {
      rooster.on(kind, (event) => this.letGoOfRooster(event), this);
    }
  }

  /** Whoever pulls at the rooster has its feather in the hand. */
  private pullAtRooster(event: TouchEvent): void {
    const feather = this.child('jimao');
    const { location, startLocation } = event;
    if (!feather.live || distance(location, startLocation) < 30) return;
    if (this.isPulled) {
      this.onTouchFontMove(feather, event);
      return;
    }
    this.isPulled = true;
    this.onTouchFontStart(feather, event);
    feather.worldPosition = location;
  }
  private letGoOfRooster(event: TouchEvent): void {
    if (this.isPulled) this.onTouchFontEnd(this.child('jimao'), event);
    this.isPulled = false;
  }

  protected async tell(): Promise<void> {
    await this.comes();
    await this.feast();
    await this.dress();
    await this.tongs();
    await this.feather();
    await this.winAni();
  }

  /** A character turns into what it means. */
  private async becomes(name: string): Promise<void> {
    await this.move(name, 0.2, { scale: 0 });
    this.hide(name);
  }

  private async renShowAni(name: string): Promise<void> {
    this.show(name);
    await tween(this.child(name))
      .to(0.2, { scaleY: 1.1 })
      .to(0.1, { scaleY: 0.9 })
      .to(0.1, { scaleY: 1 })
      .play();
  }

  private async comes(): Promise<void> {
    await this.bring('shen', 'luoTrigger', 'askShen', 1.5);
    this.sound('zishen');
    void this.becomes('shen');
    this.ink('只身');
    await this.renShowAni('luo');
    this.playSound('zhujueshow');
    void this.react('luo', { clip: 'Luo_Shuo', idle: 'Luo_Stand' });
  }

  private async feast(): Promise<void> {
    await this.bring('yan', 'zhuoTrigger', 'shenHou', 3);
    this.sound('fuyan');
    void this.becomes('yan');
    this.ink('赴宴');
    await this.move('caiMask', 1, { width: 750 });
    this.show('jimao');
    await this.renShowAni('ji');
    this.playSound('yanShow');
  }

  private async dress(): Promise<void> {
    await this.bring('zhuang', 'zhuangTrigger', 'yanHou', 3);
    this.sound('jimao');
    void this.becomes('zhuang');
    this.ink('换新装');
    this.actor('luo').skin = 'liuBei';
    this.show('stars');
    void this.play('stars', 'animation').then(() => this.hide('stars'));
    await this.renShowAni('luo');
    this.playSound('jimaozhuang');
  }

  /** Once for every empty chair. */
  private async tongs(): Promise<void> {
    const tong = this.child('tong');
    const home = tong.position;
    const missing = [...classmates];
    while (missing.length > 0) {
      const places = missing.map((name) => `${name}Trigger`);
      const [call, after] = calls[classmates.length - missing.length];
      const { place } = await this.bring('tong', places, call, after);
      const name = place.name.replace('Trigger', '');
      missing.splice(missing.indexOf(name), 1);
      this.sound('pop');
      await this.becomes('tong');
      void this.renShowAni(name);
      this.playSound(`chuxian${classmates.indexOf(name) + 1}`);
      void this.react(name, { clip: 'Yuan_ShuoHua_01', idle: 'stand' });
      this.ink('同窗'.slice(0, classmates.length - missing.length));
      if (missing.length === 0) break;
      tong.position = home;
      this.show(tong);
      await this.move(tong, 0.25, { scale: 1 }, 'backOut');
    }
    this.ink('笑认');
    await this.wait(2.2);
    this.playSound('doushitongxue');
  }

  private async feather(): Promise<void> {
    await this.bring('jimao', ['hairTrigger', 'zhuangTrigger'], 'doushitongxueHou', 2.6);
    this.sound('pluck');
    this.hide('jimao');
  }

  clickJi(): void {
    void this.react('ji', { sound: 'stay', clip: 'Ji_Jiao', idle: 'Ji_Stand' });
  }

  private async winAni(): Promise<void> {
    this.Win(8);
    this.show('luo/luoJimao', 'kaiping', 'stars');
    this.sound('bianjimao');
    this.loop('stars', 'animation');
    this.loop('luo', 'Luo_Xiao');
    this.playSound('phoenix');
    await this.move('kaiping', 0.6, { scale: 1 }, 'backOut');
    await this.wait(1.7);
    // Down from the table, where its words cover nobody.
    await this.move('ji', 0.3, { x: 40, y: -500 }, 'quadIn');
    this.playSound('jijiao');
    void this.play('ji', 'Ji_Jiao');
    await this.wait(1.2);
    this.hide('stars');
    this.sound('fold');
    this.loop('luo', 'Luo_Xiu');
    await this.move('kaiping', 0.4, { scaleX: 0.05 });
    void this.move('kaiping', 0.4, { opacity: 0 });
    this.ink('假凤凰');
    this.playSound('zhuangjimao');
    this.sound('laughs');
    for (const name of classmates) this.loop(name, 'Yuan_ShuoHua_02');
  }
}
