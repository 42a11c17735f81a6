// The great race for the years is over. The medals are handed out once, and the cat has slept through it.
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { order, sleeper } from './race';

export class level181 extends SlotsLevel {
  readonly questions = [{ answer: order }];
  protected override readonly clearsMisses = false;
  protected override readonly winDelay = 2;

  protected override opens(): void {
    if (this.canMove) this.sound('ask');
  }
  protected override asks(): void {}

  protected override async solved(): Promise<void> {
    this.loop('emperor', 'glad');
    this.sound('party');
    this.show('confetti');
    this.sound('thanks');
    await this.wait(1.8);
    this.loop('cat', 'awake');
    this.sound('late');
    await this.wait(1.6);
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    const hasCat = tiles.some(({ face }) => face === sleeper);
    this.loop('emperor', 'cross');
    this.sound('mainSound/error');
    this.sound(hasCat ? 'slept' : 'mixed');
    await this.wait(2);
    this.directLose(hasCat ? '猫还在睡觉，哪来的名次？' : '名次发错啦！牛背上那位先跳下来的。');
  }
}
