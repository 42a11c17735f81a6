// The hungry dog. Five flowers (五花) make streaky pork (五花肉); a live pig makes trouble.
import { FlowerLevel } from '../flowers/FlowerLevel';

export class level10 extends FlowerLevel {
  protected override opens(): void {
    if (this.actor('Gou').animation !== 'Gou_Stand') return;
    void this.react('Gou', { sound: 'want', clip: 'Gou_Xiang', idle: 'Gou_Stand' });
  }

  /** Meat, a live pig, or what no dog eats. Whatever it still deals with goes on meanwhile. */
  feedGou(kind: 1 | 2 | 3): Promise<void> {
    return { 1: () => this.dogEat(), 2: () => this.dogHit(), 3: () => this.dogXianqi() }[kind]();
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

  /** The dog turns up its nose. */
  async dogXianqi(): Promise<void> {
    this.sound('en');
    await this.play('Gou', 'Gou_XianQi');
    // It may have got something else meanwhile.
    if (this.actor('Gou').animation === 'Gou_XianQi') this.loop('Gou', 'Gou_Stand');
  }
}
