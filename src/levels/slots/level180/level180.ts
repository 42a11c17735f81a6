// A sum keeps a bomb shut, and there is one try. His colleagues have baked it.
import { SumLevel } from '../SumLevel';
import { sums } from '../sums';

export class level180 extends SumLevel {
  protected override readonly sum = sums.level180;

  override start(): void {
    super.start();
    // The clock ticks once a second, but is silent while `canMove` is off.
    this.schedule(() => this.canMove && this.sound('tick'), 1);
  }

  protected override opens(): void {
    this.sound('poke-police');
  }

  protected override solved(): void {
    this.sound('mainSound/zaojuwin');
    this.Win(2);
    // Not awaited: the win is already declared and the unveiling runs on beside it.
    void this.celebrate();
  }

  private async celebrate(): Promise<void> {
    this.sound('cut');
    this.loop('police', 'fears');
    await this.wait(0.4);
    // The snip gets 0.4 seconds before the bomb makes way for the cake.
    this.hide('bomb', 'clock');
    this.show('cake', 'confetti');
    this.sound('party');
    this.sound('surprise');
    this.loop('dog', 'glad');
    this.loop('police', 'moved');
  }

  protected override missed(): void {
    // A wrong sum ends the level, with no second go.
    this.directLose();
  }
}
