import type { TouchEvent } from '../../../stage/touch';
import type { Gestures, Swipe } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { SunLevel } from './SunLevel';

const drawn = 50;

/** The lower half of 羿. It slides to its archer; then it is drawn and let go. */
export class dragBow extends ScenePiece<SunLevel> {
  /** A shot, when the string is let go. */
  protected readonly shot: Swipe = {
    to: 'down',
    over: drawn,
    atRelease: true,
    run: () => void this.level.ShootSun(),
  };

  private readonly onTheGround: Gestures = {
    drop: { 1: () => void this.level.takeBow(this.node) },
    tap: () => this.level.sound('take'),
    tapTravel: 30,
  };

  protected inHand(): Gestures {
    return { fixed: true, swipe: this.shot, tap: () => this.level.tell('pull') };
  }

  protected get rules(): Record<string, Gestures> {
    return { '*': this.level.isInKC ? this.inHand() : this.onTheGround };
  }

  override moveComponent(event: TouchEvent): void {
    const { level, node, startPos } = this;
    const { y } = node;
    super.moveComponent(event);
    if (level.isInKC) level.drawBow(startPos.y - event.location.y > drawn);
    else node.y = y;
  }

  override moveComponentEnd(event: TouchEvent): void {
    super.moveComponentEnd(event);
    this.level.drawBow(false);
  }
}

/** Whoever pulls an arrow out along its stroke does not want to shoot. */
const away = (run: () => void): Swipe[] => [
  { to: 'up', over: 30, run },
  { to: 'left', over: 40, straight: true, run },
  { to: 'right', over: 40, straight: true, run },
];

/** The same bow, and on it an arrow that can be taken off. */
export class dragBow2 extends dragBow {
  protected override inHand(): Gestures {
    const { level, shot } = this;
    if (this.node.name !== 'yi_3') {
      const run = () => level.tell(level.isAlong ? 'pull' : 'stem');
      return { ...super.inHand(), swipe: [shot, ...away(run)] };
    }
    const off = () => void level.setIsAlong();
    // Who was just told to pull it off means that, also downwards.
    const down = level.isWarned ? { ...shot, run: off } : shot;
    return { ...super.inHand(), swipe: [down, ...away(off)] };
  }
}
