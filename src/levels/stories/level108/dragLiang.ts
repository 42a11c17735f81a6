import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level108 } from './level108';

/** 亮 stays where it is; what is on it and in it goes up. */
export class dragLiang extends ScenePiece<level108> {
  protected readonly rules: Record<string, Gestures> = {
    liang: {
      fixed: true,
      swipe: [
        { to: 'up', over: 20, drift: 200, atRelease: true, run: () => this.level.pulled() },
        { to: 'any', over: 20, atRelease: true, run: () => this.level.hints() },
      ],
      tap: () => void this.level.liang_BtnEvent(),
      tapTravel: 20,
    },
  };
}
