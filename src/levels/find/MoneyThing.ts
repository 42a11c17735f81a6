// A thing that is sold with a tap. A finger that travels pans the room, two zoom it: they sell nothing.
import type { TouchEvent } from '../../stage/touch';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import type { MoneyLevel } from './MoneyLevel';
import { rests } from './rests';

export class MoneyThing<L extends MoneyLevel = MoneyLevel> extends levelFindSpriteAnswerNode<L> {
  override moveComponentStart(event: TouchEvent): void {
    if (rests(event.id)) super.moveComponentStart(event);
  }
  override moveComponent(event: TouchEvent): void {
    if (!rests(this.finger)) this.letGo();
    // What a finger slips must not add up to a pan.
    if (this.startCount) event.stopPropagation();
  }
  override moveComponentEnd(event: TouchEvent): void {
    const isTap = this.startCount && event.kind === 'touchend' && rests(event.id);
    super.moveComponentEnd(event);
    if (isTap) this.find();
  }
  override update(): void {
    if (this.startCount && !rests(this.finger)) this.letGo();
  }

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
