// What doesn't belong in the shop. It can be found at any zoom, but not while it is out of sight.
import type { Node } from '../../../stage/node';
import { HeldThing } from '../HeldThing';

export class AnswerNode extends HeldThing {
  protected override takesTouch(): boolean {
    return this.isAnswer && this.isSeen;
  }

  /** The cabinet hides what is in it by being clear itself. */
  private get isSeen(): boolean {
    for (let one: Node | null = this.node; one; one = one.parent) if (!one.opacity) return false;
    return true;
  }
}
