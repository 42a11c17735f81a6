// The hungry dog. Five flowers (五花) make streaky pork (五花肉); a live pig makes trouble.
import { wiggle } from '../../../kit/wiggle';
import type { TouchEvent } from '../../../stage/touch';
import { FlowerLevel } from '../flowers/FlowerLevel';

export class level10 extends FlowerLevel {
  /** The dog deals with one thing at a time. */
  isBusy = false;
  /** Whatever was tried instead of the flowers. */
  private detours = 0;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickGou(), 'Gou');
  }

  /** The dog looks at the pig, and the pig knows better. */
  protected override opens(): void {
    if (this.isBusy) return;
    this.longs('want');
    this.scheduleOnce(() => {
      if (this.isBusy || this.child('Hua/h1').active) return;
      this.sound('look');
      wiggle(this.child('Hua'), 12);
    }, 1.2);
  }

  /** It says what it is hungry for. */
  clickGou(_event?: TouchEvent): void {
    if (!this.isBusy) this.longs(this.isDetour() ? 'count' : 'want');
  }
  private longs(sound: string): void {
    void this.react('Gou', { sound, clip: 'Gou_Xiang', idle: 'Gou_Stand' });
  }

  /** It counts the flowers, and can hardly wait. */
  cheer(sound: string): void {
    if (this.isBusy) return;
    this.sound(sound);
    void this.react('Gou', { clip: 'Gou_Le', idle: 'Gou_Stand' });
  }

  override async changeRou(): Promise<void> {
    await super.changeRou();
    this.cheer('meat');
    wiggle(this.child('meat'), 12);
  }

  /** A flower was pushed about: no garden grows by that. */
  explain(sound: string): void {
    if (!this.isBusy) this.longs(sound);
  }

  tapPig(): void {
    this.sound('zhu');
    if (!this.isBusy) this.sound(this.isDetour() ? 'count' : 'look');
  }

  /** It sounds well, but nobody can eat it. */
  tapPot(): void {
    this.sound('guo');
    if (!this.isBusy) this.sound(this.isDetour() ? 'count' : 'en');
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
    await this.wait(1.5);
    this.sound('right');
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

  /** Every second time the dog says where its food comes from. */
  private isDetour(): boolean {
    if (++this.detours % 2) return false;
    wiggle(this.child('Hua'), 12);
    return true;
  }

  /** The dog turns up its nose. */
  async dogXianqi(why: string): Promise<void> {
    this.sound(this.isDetour() ? 'count' : why);
    await this.play('Gou', 'Gou_XianQi');
    this.loop('Gou', 'Gou_Stand');
  }
}
