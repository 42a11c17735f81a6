// What doesn't belong in the shop. It can be found at any zoom, but not while it is out of sight.
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { HeldThing } from '../HeldThing';

export class AnswerNode extends HeldThing {
  protected override takesTouch(): boolean {
    return this.isAnswer && this.isSeen;
  }

  /** What was found goes back, and is stamped for it. */
  protected override mark(): void {
    super.mark();
    const stamp = this.node.child('stamp');
    Object.assign(stamp, { active: true, opacity: 0, scale: 3 });
    tween(stamp)
      .wait(0.4)
      .to(0.16, { opacity: 255, scale: 1 }, 'quadIn')
      .call(() => this.levelScript.sound('sound/stamp'))
      .start();
  }

  /** The cabinet hides what is in it by being clear itself. */
  private get isSeen(): boolean {
    for (let one: Node | null = this.node; one; one = one.parent) if (!one.opacity) return false;
    return true;
  }
}
