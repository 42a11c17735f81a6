// Pairs against the clock that are never final: a new line to an end takes its old one away, and a
// wrong one costs time.
import { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import type { linkItem } from './linkItem';
import { linkLevel } from './linkLevel';

export class LevelLianXian_1 extends linkLevel {
  /** What a wrong line costs, in seconds. */
  errorSubTimeNum = 5;
  private readonly partners = new Map<linkItem, linkItem>();

  /** Only from one end to its own partner there is nothing to draw. */
  override isTaken(item: linkItem, from?: linkItem): boolean {
    return from !== undefined && this.partners.get(from) === item;
  }

  protected override async bingo(one: linkItem, other: linkItem, also?: string): Promise<void> {
    for (const end of [one, other]) this.undo(end);
    this.partners.set(one, other).set(other, one);
    await super.bingo(one, other, also);
  }

  private undo(end: linkItem): void {
    const partner = this.partners.get(end);
    if (!partner) return;
    this.cords.untie(end.hook);
    for (const item of [end, partner]) {
      this.partners.delete(item);
      item.free();
    }
    this.currentYesNum--;
  }

  protected override refuse(one: linkItem, other: linkItem): void {
    super.refuse(one, other);
    this.errorSubTime(other);
  }

  private errorSubTime({ hook }: linkItem): void {
    const { clock, errorSubTimeNum: seconds } = this;
    if (!clock.node.active) return;
    clock.take(seconds);
    const sign = new Node('lb');
    sign.add(Label, { text: `-${seconds}`, size: 48, ink: '#d1442c', outline: '#ffffff' });
    Object.assign(sign, { x: hook.x, y: hook.y + 25, zIndex: 3 });
    this.node.addChild(sign);
    tween(sign)
      .by(0.5, { y: 20 })
      .call(() => sign.destroy())
      .start();
  }

  /** No ripple on this board. */
  protected override showTap(): void {}
}
