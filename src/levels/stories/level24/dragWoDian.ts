import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level24 } from './level24';

/** The dot of 我 lies well in the hand, and a dog on the other side is a fine target. So it is for a quack. */
export class dragWoDian extends ScenePiece<level24> {
  protected readonly rules: Record<string, Gestures> = {
    WoDian: {
      fixed: true,
      swipe: [
        { to: 'right', over: 90, drift: 60, run: () => void this.level.dragDian() },
        { to: 'down', over: 90, run: () => void this.level.stoneToDuck() },
      ],
      tap: () => this.level.sound('stone'),
    },
    // A single quack
    '*': {
      answers: { Gou1: 'small', Gou_Tiao: 'small' },
      tap: () => this.level.quackAgain(this.node),
      tapTravel: 30,
    },
  };
}
