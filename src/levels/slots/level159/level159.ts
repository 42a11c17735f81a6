// The black cat has torn the family's photo: only the other one is on it.
import { SlotsLevel } from '../SlotsLevel';
import { shuffle } from '../shuffle';
import { pieces } from './pieces';

export class level159 extends SlotsLevel {
  readonly questions = [{ answer: pieces }];
  protected override readonly leavesSilently = true;

  override start(): void {
    shuffle(this.fuHaoKuang);
    super.start();
  }

  protected override opens(): void {
    this.sound('ask');
  }
  /** The photo has a frame. */
  protected override lay(): void {}

  protected override solved(): void {
    this.sound('mainSound/zaojuwin');
    this.Win(2);
    this.loop('grandma', 'moved');
    this.loop('cat', 'glad');
    this.sound('purr');
    this.sound('found');
  }
  /** Nobody says that a piece is wrong. */
  protected override missed(): void {}
}
