// A lonely dog is hungry, and what it lives on is other people's love: a bunch of flowers, and a
// bamboo curtain behind which two can kiss.

import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { FlowerLevel } from '../flowers/FlowerLevel';
import { aroundFlower } from '../flowers/FlowerPiece';
import type { dragHua2 } from './dragHua2';

/** The middle between the two. */
export const between = { x: 0, y: 120 };

export class level20 extends FlowerLevel {
  /** The flowers have been given. */
  isSongHua = false;

  protected override async opens(): Promise<void> {
    this.clickSingle();
    await this.wait(2.4);
    if (this.child('Hua/h1').active || !this.canMove) return;
    this.clickGou();
    wiggle(this.child('Hua'));
  }

  // ---- who is tapped says what is missing

  clickGou(): void {
    const sound = this.isSongHua ? 'hide' : 'hi';
    void this.react('GouMan', { sound, clip: 'NanGou_DaZhaoHu', idle: 'Gou_Stand', rearm: 1 });
  }
  clickGou1(): void {
    const sound = this.isSongHua ? 'laugh' : 'hi1';
    void this.react('GouGirl', { sound, clip: 'NvGou_DaZhaoHu', idle: 'Gou_Stand', rearm: 1 });
  }
  clickSingle(): void {
    void this.react('Gou', { sound: 'hungry', clip: 'talk', idle: 'Gou_Stand', rearm: 1 });
  }

  // ---- flowers

  /** All five bloom. */
  changeHuaColor(): Promise<void> {
    const flower = this.child('Hua');
    return this.locked(async () => {
      const all = [flower, ...flower.children].map((one) =>
        tween(one).to(0.3, { colour: '#ffffff' }).play(),
      );
      await this.together(...all);
      this.sound('bunch');
    });
  }

  /** One more in the bunch; two are enough to tie it. */
  async tie(small: Node, count: number): Promise<void> {
    this.sound('compose');
    await this.move(small, 0.2, { x: 0, y: 0, scale: 0 });
    await this.shift('Hua', 0.2, { scaleX: 0.1, scaleY: 0.1 });
    if (count === 1) this.sound('more');
    if (count === 2) await this.changeHuaShu();
  }

  private changeHuaShu(): Promise<void> {
    return this.locked(async () => {
      for (const flower of this.child('Hua').children) void this.move(flower, 0.3, { x: 0, y: 0 });
      await this.wait(0.3);
      this.sound('compose2');
      void this.move('Hua', 0.3, { scale: 0, opacity: 0 }).then(() => this.hide('Hua'));
      this.show('HuaShu');
      await this.move('HuaShu', 0.3, { scale: 0.9, opacity: 255 }, 'backOut');
    });
  }

  HuaShuGo(): Promise<void> {
    return this.locked(async () => {
      this.sound('gift');
      await this.move('HuaShu', 0.5, { ...between, opacity: 0 });
      this.hide('HuaShu');
      this.isSongHua = true;
      this.show('GouMan/heat', 'GouGirl/hudiejie');
      this.sound('giftOver');
      void this.react('GouGirl', { clip: 'NvGou_DaZhaoHu', idle: 'Gou_Stand' });
      await this.play('GouMan', 'NanGou_DaZhaoHu');
      this.loop('GouMan', 'Gou_Stand');
      this.sound('hide');
    });
  }

  // ---- what no dog in love wants

  async feedGou(dog: string, what: string): Promise<void> {
    const isFlower = what === 'en' || what === 'loose';
    const line = { GouMan: isFlower ? 'tied' : 'her', Gou: 'notMe' }[dog] ?? what;
    await this.locked(async () => {
      this.sound(line);
      void this.react(dog, { clip: 'Gou_XianQi', idle: 'Gou_Stand' });
      await this.wait(1);
    });
    if (!isFlower || dog === 'Gou') return;
    // He says both, and needs a moment for the first.
    if (dog === 'GouMan') await this.wait(0.8);
    const flower = this.piece('Hua') as dragHua2;
    if (!flower.node.active) return;
    this.sound(flower.isBunch ? 'bunch' : 'grow');
    wiggle(flower.node);
  }

  /** There is no love without flowers: the pork becomes what it was. */
  bloomsAgain(why: string): Promise<void> {
    const flower = this.piece('Hua') as dragHua2;
    return this.locked(async () => {
      this.sound(why);
      await this.move('meat', 0.3, { scale: 0.1, opacity: 0 });
      this.hide('meat');
      this.show('Hua');
      flower.node.children.forEach((one, i) => {
        const [x, y] = aroundFlower[i];
        if (this.piece(one).canMove) void this.move(one, 0.3, { x, y });
      });
      await this.move('Hua', 0.3, { scale: 1, opacity: 255 }, 'backOut');
      flower.canMove = true;
    });
  }

  // ---- the curtain

  showZhuLian(place = this.piece('Zhu').prePos): Promise<void> {
    return this.locked(async () => {
      this.sound('zhu');
      this.child('ZhuLian').position = this.child('Zhu').position;
      this.hide('Zhu');
      this.show('ZhuLian');
      await this.move('ZhuLian', 0.5, { ...place });
      this.sound('compose');
      await this.play('ZhuLian', 'Zhu_Lian');
      this.hide('ZhuLian');
      this.child('Zhu1').position = this.child('ZhuLian').position;
      this.show('Zhu1');
    });
  }

  async hidesBehindBamboo(): Promise<void> {
    await this.showZhuLian(between);
    await this.ZhuLianGo();
  }

  async ZhuLianGo(): Promise<void> {
    if (!this.isSongHua && this.warnsFirst('flowersFirst')) {
      this.piece('Zhu1').goHome();
      return;
    }
    this.canMove = false;
    await this.move('Zhu1', 0.3, { ...between, scale: 1.25 });
    if (this.isSongHua) await this.kiss();
    else await this.fight();
  }

  private async kiss(): Promise<void> {
    this.Win(5);
    this.show('Aixin');
    this.sound('kiss');
    await this.wait(0.3);
    this.hide('GouMan/shadow', 'GouGirl/shadow');
    void this.move('GouMan', 0.5, { x: -93, angle: -30 });
    void this.move('GouGirl', 0.5, { x: 90, angle: 30 });
    await this.wait(1.2);
    this.sound('full');
    this.loop('Gou', 'full');
  }

  /** Behind a curtain with somebody who has brought nothing. */
  private async fight(): Promise<void> {
    this.sound('fight');
    this.show('dust');
    await this.wait(0.3);
    for (const dog of ['GouMan', 'GouGirl']) void this.move(dog, 0.5, { x: 0, opacity: 0 });
    this.Lose(5, '花都没送就拉帘子，打起来了！先送一束花');
    await this.wait(2.5);
    this.hide('dust');
    this.show('Broken');
    this.sound('dogCj');
  }
}
