// A thing that is sold with a tap.
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import type { MoneyLevel } from './MoneyLevel';

export class MoneyThing<L extends MoneyLevel = MoneyLevel> extends levelFindSpriteAnswerNode<L> {
  protected override holdTime = 0;

  /** As what it is sold, told once. */
  protected get soldAs(): number {
    return this.tagNum;
  }

  override showAnswerNode(): void {
    const tag = this.soldAs;
    this.mark();
    this.scheduleOnce(() => {
      this.node.active = false;
      this.levelScript.sell(tag, this.node);
    }, 0.5);
  }
}
