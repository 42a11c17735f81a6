// One relative after the other comes in, and the question who that is gets longer and longer.
import { managers } from '../../../engines/gameEngine';
import type { Label } from '../../../stage/looks';
import { tween } from '../../../stage/tween';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { questionOf, relatives } from './relatives';

export class level229 extends SlotsLevel {
  readonly questions = relatives;
  protected override readonly copiesTiles = true;
  protected override readonly winDelay = 2;
  chain!: Label;
  count!: Label;

  private get guest() {
    return this.child(relatives[this.asked].who);
  }

  protected override opens(): void {
    if (this.asked === 0 && this.canMove) this.sound('ask');
  }

  protected override asks(): void {
    const { guest, asked } = this;
    this.chain.text = questionOf(asked);
    this.count.text = `( ${asked + 1} / ${relatives.length} )`;
    const { x } = guest;
    guest.x = 470;
    this.show(guest);
    this.sound('enter');
    tween(guest).to(0.6, { x }, 'quadOut').start();
    this.loop(guest, 'waits');
  }

  override tapTile(tile: SlotTile): void {
    managers().soundMgr.playVibrate();
    super.tapTile(tile);
  }

  protected override async solved(): Promise<void> {
    const { guest } = this;
    this.loop(guest, 'glad');
    this.loop('girl', 'glad');
    const envelope = this.child('envelope');
    Object.assign(envelope, { x: guest.x, y: guest.y + 130, active: true, scale: 0.5 });
    this.sound('envelope');
    const girl = this.child('girl');
    void this.move(envelope, 0.7, { x: girl.x + 20, y: girl.y + 90, scale: 1 }, 'quadInOut');
    await this.hears(`${this.asked + 1}`);
    this.hide(envelope);
    this.loop(guest, 'rest');
    this.loop('girl', 'rest');
    if (this.asked === relatives.length - 1) await this.takePhoto();
  }

  private async takePhoto(): Promise<void> {
    this.sound('photo');
    for (const { who } of relatives) this.loop(who, 'glad');
    this.loop('girl', 'glad');
    await this.wait(1);
    this.sound('camera');
    this.child('flash').opacity = 255;
    this.show('flash');
    await this.move('flash', 0.6, { opacity: 0 });
  }

  protected override missed(): void {
    this.sound(this.misses % 2 ? 'lost' : `hint${this.asked + 1}`);
  }

  override poke(): void {
    if (this.canMove) this.sound(`hint${this.asked + 1}`);
  }
}
