import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase } from './chase';

export class QMZ_lrcm extends FenceLevel {
  protected override readonly wants: FenceLevel['wants'] = [
    [PowerType.YANG, PowerType.BAICAI],
    [PowerType.LANG, PowerType.YANG],
    [PowerType.LIEREN, PowerType.LANG],
  ];

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  protected override opens(): void {
    super.opens();
    this.sound('hungry');
  }

  protected override touched(unit: BaseUnit): void {
    super.touched(unit);
    const { Power } = unit;
    if (Power === PowerType.YANG) this.sound('hungry');
    else if (Power === PowerType.LANG) this.sound('meat');
    else if (Power === PowerType.LIEREN) this.sound('catch');
  }
}
