import type { Chase } from '../chase';
import { type BaseUnit, type FenceGrid, PowerType } from '../FenceGrid';
import { FenceLevel } from '../FenceLevel';
import type { Cell } from '../search';
import { chase, type TrapShow } from './chase';

export class QMZ_xycc extends FenceLevel implements TrapShow {
  protected override readonly wants: FenceLevel['wants'] = [
    [PowerType.LANG, PowerType.YANG],
    [PowerType.YANG, PowerType.BAICAI],
  ];

  private hasSailed = false;

  override walks(who: BaseUnit, to: Cell, seconds: number): void {
    this.hasSailed ||= who.Power === PowerType.SHIP;
    super.walks(who, to, seconds);
  }
  protected override get boast(): string {
    return this.hasSailed ? 'gloats' : 'walked';
  }
  protected override get howLost(): string | undefined {
    return this.hasSailed ? undefined : '狼从桥上来了，还擦了擦脚';
  }

  protected override chase(grid: FenceGrid): Chase {
    return chase(grid, this);
  }

  falls(who: BaseUnit): void {
    void this.sinks(who);
  }
  private async sinks(who: BaseUnit): Promise<void> {
    const node = this.nodeOf(who);
    const body = node.child('body');
    await this.wait(0.3);
    // As long as nobody looks down, nobody falls.
    this.walker(who).act('fear');
    await this.wait(0.6);
    this.sound('falls');
    await this.move(body, 0.15, { scaleY: 1.2 });
    await this.move(body, 0.3, { scaleY: 0 });
    for (const part of node.children) part.active = part.name === 'eyes';
  }
}
