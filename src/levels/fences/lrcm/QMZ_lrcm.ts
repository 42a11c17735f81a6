import type { Chase } from '../chase';
import { type FenceGrid, PowerType } from '../FenceGrid';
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
}
