import type { Chase } from '../chase';
import { type FenceGrid, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase } from './chase';

export class QMZ_Gongzhu extends FenceLevel {
  protected override readonly wants: FenceLevel['wants'] = [[PowerType.LANG, PowerType.YANG]];

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }
}
