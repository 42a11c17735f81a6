// A toy without an end: a goose that breathes out its own character, and drops what hides the pond.
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level0048 extends StoryLevel {
  /** 0 before the first quack, 1 after it, 2 when the reeds have opened. */
  erClickNum = 0;
  isPlaySound = false;
  private breaths = 0;

  private async alone(steps: () => Promise<unknown>): Promise<void> {
    if (this.isPlaySound) return;
    this.isPlaySound = true;
    await steps();
    this.isPlaySound = false;
  }

  clickEr(): void {
    if (this.erClickNum === 0) void this.alone(() => this.quacks());
    if (this.erClickNum === 1) void this.alone(() => this.opensReeds());
  }

  private async quacks(): Promise<void> {
    const { x } = this.child('er');
    for (const aside of [-5, 5, -5, 0]) await this.move('er', 0.1, { x: x + aside });
    void this.play('er', 'Er_Zhang');
    await this.wait(0.2);
    this.show('er/gagaga');
    this.erClickNum = 1;
    await this.wait(0.6);
    this.hide('er/gagaga');
    this.loop('er', 'Er_Stand');
  }

  /** The eggs drop one after the other, and the reeds slide apart. */
  private async opensReeds(): Promise<void> {
    for (const [i, egg] of this.child('luoZi').children.entries()) {
      this.scheduleOnce(() => void this.shift(egg, 0.5, { y: -600 }), (i + 1) * 0.2);
    }
    await this.wait(0.8);
    await this.together(
      this.shift('shuiEr/left', 1, { x: -500 }),
      this.shift('shuiEr/right', 1, { x: 500 }),
    );
    this.hide('shuiEr');
    this.erClickNum = 2;
  }

  clickMouth(): void {
    void this.alone(async () => {
      void this.play('er', 'Er_Zhang');
      await this.wait(0.2);
      void this.breathes();
      await this.wait(0.6);
      this.loop('er', 'Er_Stand');
    });
  }

  /** A 鹅 floats away; the one before may still be on its way. */
  private async breathes(): Promise<void> {
    const label = this.child(`er/label${(this.breaths++ % 2) + 1}`);
    Object.assign(label, { x: 250, y: 200, scale: 1, opacity: 255 });
    this.show(label);
    await this.move(label, 1, { x: 300, y: 250, scale: 0, opacity: 0 });
  }
}
