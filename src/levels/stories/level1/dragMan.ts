import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level1 } from './level1';

/** How far a man can be lifted out of the row while somebody is inside. */
const patience = 50;

/** One of the three who have to go. */
export class dragMan extends ScenePiece<level1> {
  isInWollet = false;
  /** He stands at the door, too far away, and can only be pushed on. */
  canClick = false;

  private readonly inTheRow: Gestures = {
    grab: () => this.level.letGo(this.node),
    drop: { 1: () => void this.level.goTargetPos(this), 0: () => this.link() },
    tap: () => this.level.clickRen(this.node),
    tapTravel: 30,
  };
  private readonly atTheDoor: Gestures = {
    fixed: true,
    swipe: { to: 'up', over: 24, straight: true, run: () => void this.level.pushIn(this) },
    tap: () => this.level.says(this.node, 'normal_ks'),
  };

  protected get rules(): Record<string, Gestures> {
    return { '*': this.canClick ? this.atTheDoor : this.inTheRow };
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { node, prePos, level, canClick } = this;
    if (canClick || !prePos || level.checkInWolletMan() === 0) return;
    node.y = Math.min(node.y, prePos.y + patience);
  }

  override moveComponentEnd(event: TouchEvent): void {
    const { level, node, prePos, canClick } = this;
    const isPushing = !canClick && prePos && node.y >= prePos.y + patience;
    // Who goes in now is nobody's obstacle.
    const isTaken = level.checkInWolletMan() > 0;
    super.moveComponentEnd(event);
    if (isPushing && isTaken) level.sound('normal_speak1');
  }

  private link(): void {
    const { under } = this;
    if (under) this.level.link(this.node, under);
  }
}
