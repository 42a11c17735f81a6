import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, type Placed, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase, type EscapeShow, taoPaoPoint } from './chase';

export class QMZ_Jingcha extends FenceLevel implements EscapeShow {
  protected override readonly wants: FenceLevel['wants'] = [[PowerType.YANG, PowerType.KONG]];

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  protected override goalsOf(who: PowerType): Placed[] {
    return who === PowerType.YANG
      ? taoPaoPoint(this.grid.ceilxy).map((cell) => ({ m_MapPos: cell }))
      : this.grid.all(PowerType.YANG);
  }

  /** The thieves are those who cry. */
  protected override moodOf({ Power }: BaseUnit, isWon: boolean): string {
    return isWon && Power === PowerType.LANG ? 'joy' : 'sad';
  }

  /** What waits at the corner drives off with the thief. */
  escapes(who: BaseUnit, exit: number): void {
    const ride = this.area.node.child(`exit${exit}`);
    this.sound('drives');
    this.hide(this.nodeOf(who));
    void this.shift(ride, 0.8, { x: 260 * Math.sign(ride.x) }, 'quadIn');
  }
}
