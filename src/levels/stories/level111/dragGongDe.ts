import { wiggle } from '../../../kit/wiggle';
import { distance } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level111 } from './level111';

/** A finger that travels so far does not knock. */
const lifts = 60;

/** The wooden fish, and the one inside. */
export class dragGongDe extends ScenePiece<level111> {
  protected readonly rules: Record<string, Gestures> = {
    muyu: { fixed: true, swipe: { to: 'any', over: lifts, run: () => this.pulls() } },
    yu: {
      leaps: true,
      drop: { 1: () => void this.level.yuInHe() },
      answers: { monk: 'vegetarian', cat: 'mine' },
      tap: () => this.level.sound('water'),
      tapTravel: 30,
    },
  };

  /** Every finger that knocks counts, also while another is still down: many drum with two thumbs. */
  override start(): void {
    super.start();
    if (this.node.name !== 'muyu') return;
    this.node.on('touchend', ({ location, startLocation }) => {
      if (distance(location, startLocation) <= lifts) this.level.clickGongDeEffect();
    });
  }

  /** The lid comes off, whichever way it is pushed; all below it sits firmly. */
  private pulls(): void {
    if (this.startPos.y > this.node.worldPosition.y) void this.level.openMuYu();
    else wiggle(this.node);
  }
}
