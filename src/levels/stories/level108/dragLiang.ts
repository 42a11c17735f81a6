import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level108 } from './level108';

/** 亮 stays where it is; the hat on it and the tongue in it come out whichever way they are pulled. */
export class dragLiang extends ScenePiece<level108> {
  protected readonly rules: Record<string, Gestures> = {
    liang: {
      fixed: true,
      swipe: { to: 'any', over: 20, atRelease: true, run: () => this.level.pulled() },
      tap: () => void this.level.liang_BtnEvent(),
      tapTravel: 2,
    },
  };
}
