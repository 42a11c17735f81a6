// One relative after the other comes in, and the question who that is gets longer and longer.
import { managers } from '../../../engines/gameEngine';
import { tween } from '../../../stage/tween';
import { RoundsLevel } from '../RoundsLevel';
import type { SlotTile } from '../SlotTile';
import { relatives } from './relatives';

export class level229 extends RoundsLevel {
  readonly questions = relatives;

  private get guest() {
    return this.child(relatives[this.asked].who);
  }

  protected override opens(): void {
    if (this.asked === 0) this.sound('ask');
  }

  protected override asks(): void {
    super.asks();
    const { guest } = this;
    const { x } = guest;
    guest.x = 470;
    this.show(guest);
    this.sound('enter');
    tween(guest).to(0.6, { x }, 'quadOut').start();
    this.loop(guest, 'waits');
  }

  protected override changed(): void {
    managers().soundMgr.playVibrate();
    super.changed();
  }

  protected override async solved(tiles: SlotTile[]): Promise<void> {
    const { guest } = this;
    this.loop(guest, 'glad');
    this.loop('girl', 'glad');
    this.sound(`sound/${this.asked + 1}`);
    void this.giveEnvelope();
    if (this.isLast) void this.takePhoto();
    await super.solved(tiles);
    if (this.isLast) return;
    this.loop(guest, 'rest');
    this.loop('girl', 'rest');
  }

  private async giveEnvelope(): Promise<void> {
    const { guest } = this;
    const [envelope, girl] = [this.child('envelope'), this.child('girl')];
    Object.assign(envelope, { x: guest.x, y: guest.y + 130, active: true, scale: 0.5 });
    this.sound('envelope');
    await this.move(envelope, 0.7, { x: girl.x + 20, y: girl.y + 90, scale: 1 }, 'quadInOut');
    this.hide(envelope);
  }

  /** The whole family is there. */
  private async takePhoto(): Promise<void> {
    for (const { who } of relatives) this.loop(who, 'glad');
    await this.wait(1.1);
    this.sound('camera');
    this.show('flash');
    await this.move('flash', 0.6, { opacity: 0 });
  }
}
