import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level111 } from './level111';

/** The wooden fish, and the one inside. */
export class dragGongDe extends ScenePiece<level111> {
  protected readonly rules: Record<string, Gestures> = {
    muyu: {
      fixed: true,
      // A lid may also be pushed aside.
      swipe: { to: 'any', over: 60, run: () => void this.level.openMuYu() },
      tap: () => this.level.clickGongDeEffect(),
      tapTravel: 30,
    },
    yu: {
      drop: { 1: () => void this.level.yuInHe() },
      answers: { monk: 'vegetarian', cat: 'mine' },
      tap: () => this.level.sound('river'),
      tapTravel: 30,
    },
  };
}
