import { FenceLevel } from '../FenceLevel';
import { Chase, langMoveSpeed } from './chase';

export class QMZ_lrcm extends FenceLevel {
  /** They walk. */
  private isRuning = false;

  override start(): void {
    super.start();
    const chase = new Chase(this.grid);
    this.schedule(() => this.isRuning && this.ends(chase.tick()), langMoveSpeed);
  }

  protected override setsOut(): void {
    this.isRuning = true;
  }

  private ends(how: ReturnType<Chase['tick']>): void {
    if (!how) return;
    this.isRuning = false;
    if (how === 'won') this.Win(-1);
    else this.Lose(-1);
  }
}
