import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level125 } from './level125';

/** A season, or its meadow: a push to the left, and the next one comes. */
export class dragJiJie extends ScenePiece<level125> {
  protected readonly rules: Record<string, Gestures> = {
    '*': {
      fixed: true,
      swipe: [
        { to: 'left', over: 100, drift: 70, repeats: true, run: () => void this.level.moveBG() },
        { to: 'right', over: 100, drift: 70, run: () => this.level.interrupt('never') },
      ],
      tap: () => this.level.clickSeason(),
      tapTravel: 30,
    },
  };

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.level.touchScene(event);
  }
}
