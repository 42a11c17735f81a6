import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase } from './chase';

export class QMZ_Gongzhu extends FenceLevel {
  protected override readonly wants: FenceLevel['wants'] = [[PowerType.LANG, PowerType.YANG]];

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  protected override opens(): void {
    super.opens();
    this.sound('help');
  }

  protected override touched(unit: BaseUnit): void {
    super.touched(unit);
    this.sound(unit.Power === PowerType.LANG ? 'hungry' : 'help');
  }
}
