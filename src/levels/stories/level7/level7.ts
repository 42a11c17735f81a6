// Two soldiers (卒) guard a bottle of gold. One of them beside the stone (石) makes 碎: to smash.

import { wiggle } from '../../../kit/wiggle';
import { Collider } from '../../../stage/contacts';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level7 extends StoryLevel {
  isShakePing = false;
  /** One of the soldiers grumbles. */
  isClickZu = false;

  protected override opens(): void {
    this.sound(`${this.guard}Guard`);
  }

  /** Who is still there to speak for the two. */
  private get guard(): string {
    return this.child('zu1').active ? 'zu1' : 'zu2';
  }

  /** A soldier steps beside the stone. */
  async showSui(soldier: Node): Promise<void> {
    this.sound('compose');
    this.piece('ShiBig').canMove = false;
    this.piece(soldier).canMove = false;
    // He is part of 碎 now, and can't be crushed by it.
    const body = soldier.get(Collider);
    if (body) body.enabled = false;
    this.show('Sui');
    void this.move('Sui', 0.3, { opacity: 255 });
    await this.together(
      this.move('ShiBig', 0.5, { scale: 0.4, opacity: 0 }),
      this.move(soldier, 0.5, { ...this.child('gap').position, opacity: 0 }),
    );
    this.hide('ShiBig', soldier);
  }

  async suiPing(): Promise<void> {
    this.sound('broke');
    this.hide('Sui');
    await this.play('pin', 'Ping_Sui');
    this.hide('pin');
    this.show('light', 'jing2');
    this.sound('shining');
    this.loop(this.guard, 'cheer');
    this.sound(`${this.guard}Peace`);
    await this.wait(0.5);
    this.Win();
  }

  async suiZu(soldier: Node): Promise<void> {
    this.canMove = false;
    this.hide('Sui');
    this.sound('death');
    this.sound(`${soldier.name}Heart`);
    await this.wait(0.5);
    const shattered = this.play(soldier, 'Cu_Sui');
    void this.move(soldier.child('spear'), 0.4, { opacity: 0 });
    // His shadow follows him alone, and he is in pieces from here on.
    await this.wait(0.2);
    this.hide(soldier.child('shadow'));
    await shattered;
    this.Lose();
  }

  async clickZu({ name }: Node): Promise<void> {
    if (this.isClickZu) return;
    this.isClickZu = true;
    const sound = stage.random() < 0.5 ? 'zu1' : 'zu2';
    await this.react(name, { sound, clip: 'talk', idle: 'stand' });
    this.isClickZu = false;
  }

  clickRock(): void {
    void this.react('ShiBig', { sound: 'clickRock', rearm: 0.5 });
    wiggle(this.child('ShiBig'), 4);
  }

  async clickPing(): Promise<void> {
    if (this.isShakePing) return;
    this.isShakePing = true;
    this.sound('clickPing');
    for (const x of [-5, 5, -5, 5]) await this.move('pin', 0.1, { x });
    this.isShakePing = false;
  }
}
