import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import { chase, type TrapShow } from './chase';

export class QMZ_xycc extends FenceLevel implements TrapShow {
  protected override readonly wants: FenceLevel['wants'] = [
    [PowerType.LANG, PowerType.YANG],
    [PowerType.YANG, PowerType.BAICAI],
  ];

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  falls(who: BaseUnit): void {
    void this.sinks(who);
  }
  private async sinks(who: BaseUnit): Promise<void> {
    const node = this.nodeOf(who);
    await this.wait(0.25);
    this.sound('falls');
    await this.move(node, 0.15, { scaleY: 1.2 });
    await this.move(node, 0.3, { scaleY: 0 });
    node.active = false;
  }
}
