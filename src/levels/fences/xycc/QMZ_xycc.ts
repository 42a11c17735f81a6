/*
 * Runs a chase of wolves and sheep on the level's grid. The chase is ticked every gameMoveSpeed
 * seconds from the start, yet nobody moves before setsOut, and its first verdict ends the level.
 * It calls back here, as to its onlooker, to show a cabbage eaten or a wolf in the trap.
 */
import { tween } from '../../../stage/tween';
import type { BaseUnit } from '../BaseUnit';
import { FenceLevel } from '../FenceLevel';
import { Chase, gameMoveSpeed, type Onlooker } from './chase';

export class QMZ_xycc extends FenceLevel implements Onlooker {
  /** Seconds from the last step to the end of the level. */
  gameEndtime = 0;
  private chase!: Chase;
  private isDecided = false;

  override start(): void {
    super.start();
    this.chase = new Chase(this.grid, this);
    // Once decided, the short circuit skips the tick too: nobody moves on, and no second end is
    // scheduled.
    this.schedule(() => this.isDecided || this.ends(this.chase.tick()), gameMoveSpeed);
  }

  protected override setsOut(): void {
    this.chase.isRuning = true;
  }

  private ends(how: ReturnType<Chase['tick']>): void {
    if (!how) return;
    this.isDecided = true;
    this.scheduleOnce(() => (how === 'won' ? this.Win(-1) : this.Lose(-1)), this.gameEndtime);
  }

  eaten({ m_item }: BaseUnit): void {
    if (m_item) this.hide(m_item);
  }

  falls({ m_item, m_MapPos }: BaseUnit): void {
    if (!m_item) return;
    const { x, y } = this.grid.getMapPos(m_MapPos);
    tween(m_item).to(1, { x, y }).to(0.5, { scaleY: 0 }).start();
  }
}
