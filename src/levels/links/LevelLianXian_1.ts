// Pairs against the clock: a wrong line costs time.
import { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import type { linkItem } from './linkItem';
import { linkLevel } from './linkLevel';

export class LevelLianXian_1 extends linkLevel {
  /** What a wrong line costs, in seconds. */
  errorSubTimeNum = 5;
  protected override readonly wayOut = '有谁落单了？\n拉到别处试试！';

  override judge(one: linkItem, other: linkItem): void {
    if (!this.fits(one, other)) this.errorSubTime(other);
    super.judge(one, other);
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
}
