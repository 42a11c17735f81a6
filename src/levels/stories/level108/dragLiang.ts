import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level108 } from './level108';

/** 亮 stays where it is; the hat on it goes up, and the tongue in it comes out whichever way. */
export class dragLiang extends ScenePiece<level108> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const pull = { over: 20, atRelease: true, run: () => level.pulled() };
    return {
      liang: {
        fixed: true,
        swipe: [
          { to: level.isBare ? 'any' : 'up', ...pull },
          { to: 'any', over: 20, atRelease: true, run: () => level.hints() },
        ],
        tap: () => void level.liang_BtnEvent(),
        tapTravel: 20,
      },
    };
  }
}
