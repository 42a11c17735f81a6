// The hungry dog. Five flowers (五花) make streaky pork (五花肉); a live pig makes trouble.
import { StoryLevel } from '../baseScript/StoryLevel';

/** How many more flowers, pots and pigs there can be. */
export const most = 4;

export class level10 extends StoryLevel {
  curShowGuo = 0;
  /** The dog deals with one thing at a time. */
  isBusy = false;

  /** The pot multiplies. */
  async showGuo(): Promise<void> {
    if (++this.curShowGuo > most) return;
    const count = this.curShowGuo;
    this.sound('guo');
    this.show(`GuoEf${count}`);
    await this.play(`GuoEf${count}`, 'Guo');
    this.hide(`GuoEf${count}`);
    this.show(`Guo/g${count}`);
  }

  /** Five flowers become a piece of pork. */
  async changeRou(): Promise<void> {
    for (const flower of this.child('Hua').children) void this.move(flower, 0.3, { x: 0, y: 0 });
    await this.move('Hua', 0.3, { scale: 0.1, opacity: 0 });
    this.hide('Hua');
    this.show('meat');
    await this.move('meat', 0.3, { opacity: 255, scale: 0.7 });
  }

  /** Meat, a live pig, or what no dog eats. */
  async feedGou(kind: 1 | 2 | 3): Promise<void> {
    this.isBusy = true;
    await { 1: () => this.dogEat(), 2: () => this.dogHit(), 3: () => this.dogXianqi() }[kind]();
    this.isBusy = kind !== 3;
  }

  async dogEat(): Promise<void> {
    this.sound('eat');
    await this.play('Gou', 'Gou_Chi');
    this.sound('thaks');
    this.show('Aixin');
    this.loop('Gou', 'Gou_Chi');
    this.Win();
  }

  async dogHit(): Promise<void> {
    this.loop('Gou', 'Gou_Jiao');
    this.sound('shout');
    await this.wait(1.5);
    await this.play('Gou', 'Gou_Beng');
    this.sound('kill');
    this.show('ef_GouZhua');
    void this.play('ef_GouZhua', 'animation');
    this.Lose();
  }

  /** The dog turns up its nose. */
  async dogXianqi(): Promise<void> {
    this.sound('en');
    await this.play('Gou', 'Gou_XianQi');
    this.loop('Gou', 'Gou_Stand');
  }
}
