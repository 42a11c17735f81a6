// What can be sold. The ticket wins while the draw is on television, and only until that is sold.
import { boxDistance, type Point } from '../../../stage/geometry';
import { thumbSize } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { MoneyThing } from '../MoneyThing';
import { isJoined } from '../rests';
import type { lv00079 } from './lv00079';

const [losingTicket, winningTicket] = [9, 10];

export class lv00079Item extends MoneyThing<lv00079> {
  private isWinning = false;

  private home: Point | null = null;

  private isCarried({ id }: TouchEvent): boolean {
    const isTicket = this.tagNum === losingTicket && !this.isOk;
    return isTicket && !this.startCount && !isJoined(id);
  }

  /** The ticket goes along with a finger, and the room stays where it is. */
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { node } = this;
    if (!this.isCarried(event) || !node.parent) return;
    event.stopPropagation();
    this.home ??= node.position;
    node.position = node.parent.fromWorld(event.location);
  }
  /** It is also sold to the television, while that is on. */
  override moveComponentEnd(event: TouchEvent): void {
    const { levelScript: level, home } = this;
    const isShown = this.isCarried(event) && level.IsWinning();
    super.moveComponentEnd(event);
    if (isShown && boxDistance(level.screen, event.location) < thumbSize.units / 2) this.find();
    if (home && !this.isOk) tween(this.node).to(0.2, home).start();
  }
  override moveComponentGone(): void {
    super.moveComponentGone();
    if (this.home && !this.isOk) tween(this.node).to(0.2, this.home).start();
  }

  protected override find(): void {
    if (!this.isOk) this.isWinning = this.tagNum === losingTicket && this.levelScript.IsWinning();
    super.find();
  }

  protected override playOwnClip(): void {
    const isLost = this.tagNum === losingTicket && !this.isWinning;
    this.levelScript.say(isLost ? 'cp_no' : this.sound);
  }

  protected override get soldAs(): number {
    return this.isWinning ? winningTicket : this.tagNum;
  }
}
