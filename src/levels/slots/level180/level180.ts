// A sum keeps a bomb shut, and there is one try. His colleagues have baked it.
import { SumLevel } from '../SumLevel';
import { sums } from '../sums';

export class level180 extends SumLevel {
  protected override readonly sum = sums.level180;

  override start(): void {
    super.start();
    this.schedule(() => this.canMove && this.sound('tick'), 1);
  }

  protected override opens(): void {
    if (this.canMove) this.sound('poke-police');
  }
  protected override asks(): void {}

  protected override async solved(): Promise<void> {
    this.sound('cut');
    this.loop('police', 'fears');
    await this.wait(1);
    this.hide('bomb', 'clock');
    this.show('cake', 'confetti');
    this.sound('party');
    this.loop('dog', 'glad');
    this.sound('surprise');
    await this.wait(1.6);
    this.loop('police', 'moved');
    this.sound('thanks');
    await this.wait(1.6);
  }

  /** There is one try, so he stops the first wrong one. */
  protected override async missed(): Promise<void> {
    this.loop('police', 'fears');
    if (this.misses === 1) {
      this.sound('almost');
      await this.wait(1.6);
      this.loop('police', 'rest');
      return;
    }
    this.sound('wrong');
    await this.wait(1.2);
    this.hide('bomb', 'clock');
    this.show('boom');
    this.sound('boom');
    this.actor('police').skin = 'dirty';
    await this.wait(0.7);
    this.hide('boom');
    this.show('onHead');
    this.sound('splat');
    this.loop('police', 'covered');
    this.loop('dog', 'glad');
    await this.wait(1.3);
    this.directLose();
  }
}
