// The hungry dog. Five flowers (五花) make streaky pork (五花肉); a live pig makes trouble.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** How many more flowers, pots and pigs there can be. */
export const most = 4;

export class level10 extends StoryLevel {
  curShowGuo = 0;
  /** The dog deals with one thing at a time. */
  isBusy = false;
  private refusals = 0;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickGou(), 'Gou');
  }

  protected override opens(): void {
    this.clickGou();
    wiggle(this.child('Hua'));
  }

  /** One more of something springs up. */
  pop(one: Node, place: { y?: number } = {}): Promise<void> {
    one.scale = 0.2;
    this.show(one);
    return this.move(one, 0.3, { ...place, opacity: 255, scale: 1 }, 'backOut');
  }

  /** It says what it is hungry for. */
  clickGou(_event?: TouchEvent): void {
    if (this.isBusy) return;
    void this.react('Gou', { sound: 'want', clip: 'Gou_Xiang', idle: 'Gou_Stand' });
  }

  /** It sounds well, but nobody can eat it. */
  tapPot(): void {
    this.sound('guo');
    if (!this.isBusy) this.sound('en');
  }

  /** The pot multiplies. */
  async showGuo(): Promise<void> {
    if (++this.curShowGuo > most) {
      this.sound('empty');
      return;
    }
    const count = this.curShowGuo;
    this.sound('guo');
    this.sound('baby');
    this.show(`GuoEf${count}`);
    await this.play(`GuoEf${count}`, 'Guo');
    this.hide(`GuoEf${count}`);
    await this.pop(this.child(`Guo/g${count}`));
  }

  /** Five flowers become a piece of pork. */
  async changeRou(): Promise<void> {
    for (const flower of this.child('Hua').children) void this.move(flower, 0.3, { x: 0, y: 0 });
    await this.move('Hua', 0.3, { scale: 0.1, opacity: 0 });
    this.hide('Hua');
    this.show('meat');
    await this.move('meat', 0.3, { opacity: 255, scale: 0.7 });
  }

  /** Meat, a live pig, or what no dog eats and why. */
  async feedGou(kind: 1 | 2 | 3, why = 'en'): Promise<void> {
    this.isBusy = true;
    await { 1: () => this.dogEat(), 2: () => this.dogHit(), 3: () => this.dogXianqi(why) }[kind]();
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
    this.canMove = false;
    this.child('Gou').zIndex = 1;
    this.loop('Gou', 'Gou_Jiao');
    this.sound('shout');
    await this.wait(1.5);
    await this.play('Gou', 'Gou_Beng');
    this.sound('kill');
    this.show('ef_GouZhua');
    void this.play('ef_GouZhua', 'animation');
    this.Lose();
  }

  /** The dog turns up its nose. The third time it says where its food comes from. */
  async dogXianqi(why: string): Promise<void> {
    const isHint = ++this.refusals % 3 === 0;
    this.sound(isHint ? 'count' : why);
    if (isHint) wiggle(this.child('Hua'), 12);
    await this.play('Gou', 'Gou_XianQi');
    this.loop('Gou', 'Gou_Stand');
  }
}
