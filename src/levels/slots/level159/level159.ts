// The black cat has torn the family's photo: only the other one is on it.
import { SlotsLevel } from '../SlotsLevel';
import { shuffle } from '../shuffle';
import { pieces } from './pieces';

export class level159 extends SlotsLevel {
  readonly questions = [{ answer: pieces }];
  protected override readonly clearsMisses = false;

  override start(): void {
    shuffle(this.tray);
    super.start();
  }

  protected override opens(): void {
    if (this.canMove) this.sound('ask');
  }
  protected override asks(): void {}
  /** The photo has a frame. */
  protected override lay(): void {}
  protected override missed(): void {}

  protected override async solved(): Promise<void> {
    this.loop('grandma', 'moved');
    this.loop('cat', 'glad');
    this.sound('purr');
    this.sound('found');
    await this.wait(2);
  }
}
