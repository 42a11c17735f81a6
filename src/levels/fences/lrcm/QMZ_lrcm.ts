/*
 * Runs the chase of hunter, wolves and sheep on a timer and turns its result into a win or a loss.
 * The timer starts with the level, but ticks do nothing until the walkers set out. The first
 * result stops the ticks, and a win lets the sheep reach the cabbage before it is reported.
 */
import { FenceLevel } from '../FenceLevel';
import { Chase, langMoveSpeed } from './chase';

export class QMZ_lrcm extends FenceLevel {
  /** They walk. */
  private isRuning = false;

  /**
   * The chase picks its fallback targets once, here, while ticks read the units' places from the
   * grid each time.
   */
  override start(): void {
    super.start();
    const chase = new Chase(this.grid);
    this.schedule(() => this.isRuning && this.ends(chase.tick()), langMoveSpeed);
  }

  protected override setsOut(): void {
    this.isRuning = true;
  }

  /**
   * Null means that the chase goes on. The flag falls first, so no later tick can end the level
   * twice.
   */
  private ends(how: ReturnType<Chase['tick']>): void {
    if (!how) return;
    this.isRuning = false;
    if (how === 'won') {
      this.eats();
      this.Win(-1);
    } else this.Lose(-1);
  }

  /** The sheep gets the cabbage that she stands beside. */
  private eats(): void {
    const { grid } = this;
    const [sheep] = grid.yangUnitArr;
    const cabbage = grid.nearest(sheep, grid.baiCaiUnitArr);
    if (!cabbage?.m_item) return;
    this.hide(cabbage.m_item);
    grid.changeNodePos(sheep, cabbage.m_MapPos, langMoveSpeed);
  }
}
