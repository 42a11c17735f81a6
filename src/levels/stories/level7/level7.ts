// Two soldiers (卒) guard a bottle of gold. One of them beside the stone (石) makes 碎: to smash.

import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level7 extends StoryLevel {
  /** The number of the soldier who is left beside 碎. */
  private left = 0;

  protected override async opens(): Promise<void> {
    if (this.left) {
      this.sound(`spare${this.left}`);
      return;
    }
    this.sound('hard');
    await this.wait(2);
    if (!this.left) this.sound('afraid');
  }

  /** A soldier steps beside the stone. */
  async showSui(soldier: Node): Promise<void> {
    await this.locked(async () => {
      this.left = soldier.name === 'zu1' ? 2 : 1;
      this.sound('compose');
      await this.move(soldier, 0.25, { ...this.child('gap').position, scale: 1.2 });
      this.hide(soldier, 'ShiBig');
      this.show('Sui');
    });
    wiggle(this.child('Sui'), 10);
    this.loop(`zu${this.left}`, 'tremble');
    this.sound(`spare${this.left}`);
  }

  async suiPing(): Promise<void> {
    this.canMove = false;
    const { x, y } = this.child('pin').position;
    await this.move('Sui', 0.2, { x, y: y + 330 });
    await this.move('Sui', 0.12, { y: y + 170 }, 'quadIn');
    this.sound('broke');
    this.hide('Sui');
    void this.play('pin', 'Ping_Sui');
    await this.wait(0.3);
    this.show('light', 'jing2');
    this.sound('shining');
    this.Win(4);
    await this.wait(0.5);
    this.loop(`zu${this.left}`, 'cheer');
    this.sound(`peace${this.left}`);
  }

  async suiZu(soldier: Node): Promise<void> {
    if (this.warnsFirst(`spare${this.left}`)) {
      this.piece('Sui').goHome();
      return;
    }
    this.canMove = false;
    this.hide('Sui');
    this.sound('death');
    this.sound(`heart${this.left}`);
    this.Lose(3.5, '碎的该是瓶子，不是小卒的心！');
    await this.play(soldier, 'Cu_Sui');
  }

  asksForBottle(): void {
    this.sound(`spare${this.left}`);
    wiggle(this.child('pin'), 6);
  }

  clickZu({ name }: Node): void {
    const sound = this.left ? `spare${this.left}` : name;
    void this.react(name, { sound, clip: 'talk', idle: this.left ? 'tremble' : 'stand' });
  }

  clickRock(): void {
    if (this.hadEnd) return;
    this.sound('clickRock');
    this.sound('heavy');
    wiggle(this.child('ShiBig'), 4);
  }

  clickPing(): void {
    if (this.hadEnd) return;
    this.sound('clickPing');
    if (!this.left) this.sound('small');
    wiggle(this.child('pin'), 4);
  }
}
