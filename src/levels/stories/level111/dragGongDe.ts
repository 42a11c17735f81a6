import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level111 } from './level111';

/** The wooden fish, and the one inside. */
export class dragGongDe extends ScenePiece<level111> {
  protected readonly rules: Record<string, Gestures> = {
    muyu: {
      fixed: true,
      swipe: [
        { to: 'up', over: 50, straight: true, run: () => void this.level.openMuYu() },
        { to: 'any', over: 90, run: () => this.level.isShut() },
      ],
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
