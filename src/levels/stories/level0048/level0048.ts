// A toy without an end. 鹅, 鹅, 鹅: whoever taps the beak writes the oldest poem that children know, and
// begins it again. The goose itself has something to show as well.
import { wiggle } from '../../../kit/wiggle';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { poem } from './poem';

const eggs = [1, 2, 3, 4, 5];
const letters = poem.flatMap(({ words, notes }, verse) =>
  [...words].map((_, i) => ({ verse, note: notes[i], isLast: i === words.length - 1 })),
);
const pale = 38;

export class level0048 extends StoryLevel {
  /** 0 before the first quack, 1 after it, 2 when the reeds have opened. */
  erClickNum = 0;
  isPlaySound = false;
  /** How much of the poem is written. */
  private count = 0;
  /** A tap that came too early counts as soon as it can. */
  private isWaiting = false;

  protected override opens(): void {
    if (this.count === 0) this.sound('hello');
  }

  private async alone(steps: () => Promise<unknown>): Promise<void> {
    this.isPlaySound = true;
    await steps();
    this.loop('er', 'Er_Stand');
    this.isPlaySound = false;
    if (!this.isWaiting) return;
    this.isWaiting = false;
    await this.clickMouth();
  }

  // ---- the goose

  async clickEr(): Promise<void> {
    if (this.isPlaySound) return;
    await this.alone(() => [this.quacks, this.opensReeds, this.flaps][this.erClickNum].call(this));
  }

  private async quacks(): Promise<void> {
    const { x } = this.child('er');
    this.sound('wings');
    for (const aside of [-5, 5, -5, 0]) await this.move('er', 0.1, { x: x + aside });
    void this.play('er', 'Er_Zhang');
    this.sound('e2');
    await this.wait(0.2);
    this.erClickNum = 1;
    await this.saysGa();
  }

  private async saysGa(): Promise<void> {
    const ga = this.child('er/gagaga');
    ga.scale = 0.4;
    this.show(ga);
    await this.move(ga, 0.2, { scale: 1 }, 'backOut');
    await this.wait(0.4);
    this.hide(ga);
  }

  /** The eggs drop, and whoever hatches swims behind the reeds until they open. */
  private async opensReeds(): Promise<void> {
    this.eggsDrop();
    await this.wait(0.8);
    this.sound('rustle');
    await this.together(
      this.shift('shuiEr/left', 1, { x: -500 }),
      this.shift('shuiEr/right', 1, { x: 500 }),
    );
    this.hide('shuiEr');
    this.erClickNum = 2;
    this.sound('children');
    void this.chorus();
  }

  private async eggsDrop(): Promise<void> {
    for (const i of eggs) {
      await this.wait(0.2);
      void this.eggDrops(`luoZi/egg${i}`, i);
    }
  }
  private async eggDrops(egg: string, note: number): Promise<void> {
    await this.shift(egg, 0.5, { y: -600, angle: 200 }, 'quadIn');
    this.hide(egg);
    this.show(`children/xiao${note}`);
    this.sound(`xiao${note}`);
    this.splashes();
  }

  private async flaps(): Promise<void> {
    this.sound('wings');
    this.sound('e0');
    this.splashes();
    void this.saysGa();
    void this.chorus();
    await this.play('er', 'Er_Pai');
  }

  private splashes(): void {
    this.show('splash');
    this.sound('splash');
    void this.play('splash', 'animation');
  }

  // ---- the beak

  async clickMouth(): Promise<void> {
    if (this.isPlaySound) {
      this.isWaiting = true;
      return;
    }
    await this.alone(async () => {
      const { verse, note, isLast } = letters[this.count];
      void this.play('er', 'Er_Zhang');
      this.sound(`e${note}`);
      await this.wait(0.2);
      void this.breathes();
      void this.writes(this.count++);
      await this.wait(0.08);
      if (isLast) await this.recites(verse);
    });
  }

  /** A 鹅 floats away; there are several, for those who tap fast. */
  private async breathes(): Promise<void> {
    const label = this.child(`er/label${(this.count % 4) + 1}`);
    Object.assign(label, { x: 250, y: 200, scale: 1, opacity: 255 });
    this.show(label);
    await this.move(label, 1, { x: 300, y: 250, scale: 0, opacity: 0 });
  }

  private async writes(index: number): Promise<void> {
    const letter = this.child('shi/words').children[index];
    letter.scale = 1.7;
    letter.opacity = 255;
    await this.move(letter, 0.25, { scale: 1 }, 'backOut');
  }

  /** At the end of a line the goose does what it says. */
  private async recites(verse: number): Promise<void> {
    this.sound(`verse${verse}`);
    if (verse === 1) {
      this.show('notes');
      void this.play('notes', 'animation');
    }
    if (verse > 1) this.splashes();
    if (this.erClickNum === 2) void this.chorus();
    await this.play('er', poem[verse].clip);
    if (verse === poem.length - 1) await this.begins();
  }

  /** Petals for the whole poem, and an empty sheet for the next. */
  private async begins(): Promise<void> {
    this.sound('cheer');
    this.show('petals');
    void this.play('petals', 'animation');
    await this.wait(1.6);
    // Who has only sung so far hears that there is more.
    this.sound(this.erClickNum < 2 ? 'more' : 'again');
    this.count = 0;
    await this.together(
      ...this.child('shi/words').children.map((letter) =>
        this.move(letter, 0.4, { opacity: pale }),
      ),
    );
  }

  // ---- the small ones

  private async hops(number: number): Promise<void> {
    const name = `children/xiao${number}`;
    await this.play(name, 'Xiao_Tiao');
    this.loop(name, 'Xiao_Stand');
  }

  private async chorus(): Promise<void> {
    for (const i of eggs) {
      void this.hops(i);
      await this.wait(0.08);
    }
  }

  /** Each has a note of its own. */
  clickChild(_event: TouchEvent, number: string): void {
    this.sound(`xiao${Number(number) - 1}`);
    void this.hops(Number(number));
  }

  clickReeds(): void {
    this.sound('rustle');
    this.sound('empty');
  }

  clickPaper(): void {
    this.sound('hello');
  }

  clickNest(): void {
    if (this.erClickNum === 2) return;
    this.sound('knock');
    for (const i of eggs) wiggle(this.child(`luoZi/egg${i}`), 14);
  }
}
