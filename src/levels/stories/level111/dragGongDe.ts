import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level111 } from './level111';

/** A finger that travels so far does not knock. */
const lifts = 60;

/** The wooden fish, and the one inside. */
export class dragGongDe extends ScenePiece<level111> {
  protected readonly rules: Record<string, Gestures> = {
    muyu: {
      fixed: true,
      // A lid may also be pushed aside.
      swipe: { to: 'any', over: lifts, run: () => this.pulls() },
    },
    yu: {
      drop: { 1: () => void this.level.yuInHe() },
      answers: { monk: 'vegetarian', cat: 'mine' },
      tap: () => this.level.sound('river'),
      tapTravel: 30,
    },
  };
  private finger: TouchEvent | undefined;

  /** Every finger that knocks counts, also while another is still down: many drum with two thumbs. */
  override start(): void {
    super.start();
    if (this.node.name !== 'muyu') return;
    this.node.on('touchend', ({ location, startLocation }) => {
      if (distance(location, startLocation) <= lifts) this.level.clickGongDeEffect();
    });
  }

  override moveComponent(event: TouchEvent): void {
    this.finger = event;
    super.moveComponent(event);
  }

  /** Whoever has taken the fish and not the lid carries it on. */
  private pulls(): void {
    const isFish = this.startPos.y < this.node.worldPosition.y;
    void this.level.openMuYu(isFish ? this.finger : undefined);
  }
}
