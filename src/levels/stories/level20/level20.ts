// A lonely dog is hungry, and what it lives on is other people's love: a bunch of flowers, and a
// bamboo curtain behind which two can kiss.

import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { FlowerLevel } from '../flowers/FlowerLevel';

/** The middle between the two. */
export const between = { x: 0, y: 120 };

export class level20 extends FlowerLevel {
  /** The flowers have been given. */
  isSongHua = false;

  protected override opens(): void {
    this.clickSingle();
  }

  clickGou(): void {
    if (!this.canMove) return;
    void this.react('GouMan', {
      sound: 'hi',
      clip: 'NanGou_DaZhaoHu',
      idle: 'Gou_Stand',
      rearm: 1,
    });
  }
  clickGou1(): void {
    if (!this.canMove) return;
    const sound = this.isSongHua ? 'laugh' : 'hi';
    void this.react('GouGirl', { sound, clip: 'NvGou_DaZhaoHu', idle: 'Gou_Stand', rearm: 1 });
  }
  /** The one who looks on. */
  clickSingle(): void {
    if (!this.canMove) return;
    void this.react('Gou', { sound: 'hungry', clip: 'talk', idle: 'Gou_Stand', rearm: 1 });
  }

  // ---- flowers

  /** As `locked`, but it has begun: who is busy does not stop it. */
  private async goesThrough(steps: () => Promise<unknown>): Promise<void> {
    this.canMove = false;
    await steps();
    this.canMove = !this.hadEnd;
  }

  /** All five bloom. */
  changeHuaColor(): Promise<void> {
    const flower = this.child('Hua');
    return this.goesThrough(() =>
      this.together(
        ...[flower, ...flower.children].map((one) =>
          tween(one).to(0.3, { colour: '#ffffff' }).play(),
        ),
      ),
    );
  }

  /** One more in the bunch; two are enough to tie it. */
  async tie(small: Node, count: number): Promise<void> {
    this.sound('compose');
    await this.move(small, 0.2, { x: 0, y: 0, scale: 0 });
    await this.shift('Hua', 0.2, { scaleX: 0.1, scaleY: 0.1 });
    await this.wait(0.3);
    if (count === 2) await this.changeHuaShu();
  }

  private changeHuaShu(): Promise<void> {
    return this.goesThrough(async () => {
      for (const flower of this.child('Hua').children) void this.move(flower, 0.3, { x: 0, y: 0 });
      await this.wait(0.3);
      this.sound('compose2');
      void this.move('Hua', 0.3, { scale: 0, opacity: 0 }).then(() => this.hide('Hua'));
      this.show('HuaShu');
      await this.move('HuaShu', 0.3, { scale: 0.9, opacity: 255 }, 'backOut');
    });
  }

  async HuaShuGo(): Promise<void> {
    await this.locked(async () => {
      this.sound('gift');
      await this.move('HuaShu', 0.5, { ...between, opacity: 0 });
      this.hide('HuaShu');
      this.isSongHua = true;
    });
    this.show('GouMan/heat', 'GouGirl/hudiejie');
    void this.react('GouMan', { clip: 'NanGou_DaZhaoHu', idle: 'Gou_Stand' });
    void this.react('GouGirl', { clip: 'NvGou_DaZhaoHu', idle: 'Gou_Stand' });
    this.sound('giftOver');
  }

  // ---- what no dog in love wants

  /** Meat, bamboo, or a flower or a pot. */
  feedGou(kind: 1 | 2 | 3, dog: Node): Promise<void> {
    return this.dogXianqi(dog, kind === 1);
  }

  dogXianqi(dog: Node, isLost: boolean): Promise<void> {
    return this.locked(async () => {
      this.sound(isLost ? 'chaofeng' : 'en');
      void this.play(dog, 'Gou_XianQi');
      await this.wait(1);
      this.loop(dog, 'Gou_Stand');
      if (isLost) this.Lose();
    });
  }

  // ---- the curtain

  showZhuLian(): Promise<void> {
    return this.locked(async () => {
      this.sound('zhu');
      this.child('ZhuLian').position = this.child('Zhu').position;
      this.hide('Zhu');
      this.show('ZhuLian');
      await this.wait(0.3);
      await this.move('ZhuLian', 0.5, { ...this.child('Zhu1').position });
      await this.wait(0.5);
      this.sound('compose');
      void this.play('ZhuLian', 'Zhu_Lian');
      await this.wait(1);
      this.hide('ZhuLian');
      this.show('Zhu1');
    });
  }

  async ZhuLianGo(): Promise<void> {
    this.canMove = false;
    await this.move('Zhu1', 0.3, { ...between, scale: 1.25 });
    if (this.isSongHua) await this.kiss();
    else await this.fight();
  }

  private async kiss(): Promise<void> {
    this.Win();
    this.show('Aixin');
    this.sound('kiss');
    await this.wait(0.3);
    this.hide('GouMan/shadow', 'GouGirl/shadow');
    void this.move('GouMan', 0.5, { x: -93, angle: -30 });
    void this.move('GouGirl', 0.5, { x: 90, angle: 30 });
    await this.wait(0.7);
    this.sound('full');
    this.loop('Gou', 'full');
  }

  /** Behind a curtain with somebody who has brought nothing. */
  private async fight(): Promise<void> {
    this.Lose(5);
    this.sound('fight');
    this.show('dust');
    await this.wait(0.3);
    for (const dog of ['GouMan', 'GouGirl']) void this.move(dog, 0.5, { x: 0, opacity: 0 });
    await this.wait(2.7);
    this.hide('dust');
    this.show('Broken');
    this.sound('dogCj');
  }
}
