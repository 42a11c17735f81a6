import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, nearest, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase, type EscapeShow, taoPaoPoint } from './chase';

export class QMZ_Jingcha extends FenceLevel implements EscapeShow {
  protected override readonly wants: FenceLevel['wants'] = [[PowerType.LANG, PowerType.YANG]];
  private get exits() {
    return taoPaoPoint(this.grid.ceilxy).map((cell, i) => ({ m_MapPos: cell, name: `exit${i}` }));
  }

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  protected override opens(): void {
    this.showWishes(PowerType.YANG, this.exits);
    this.sound('away');
    this.scheduleOnce(() => super.opens(), 3);
  }

  protected override touched(unit: BaseUnit): void {
    super.touched(unit);
    this.sound(unit.Power === PowerType.YANG ? 'away' : 'stop');
  }

  /** The thieves are those who cry. */
  protected override moodOf({ Power }: BaseUnit, isWon: boolean): string {
    return (Power === PowerType.LANG) === isWon ? 'joy' : 'sad';
  }

  /** What waits at the corner drives off with the thief. */
  escapes(who: BaseUnit): void {
    const exit = nearest(who, this.exits);
    if (!exit) return;
    const [ride, thief] = [this.area.node.child(exit.name), this.nodeOf(who)];
    this.sound('drives');
    thief.active = false;
    void this.shift(ride, 0.8, { x: 260 * Math.sign(ride.x) }, 'quadIn');
  }
}
