import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level125 } from './level125';

/** Whoever and whatever is pushed to the left: the next season comes. */
export class dragJiJie extends ScenePiece<level125> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const pushed = (tap: () => void): Gestures => ({
      fixed: true,
      swipe: [
        { to: 'left', over: 80, repeats: true, run: () => void level.moveBG() },
        { to: 'right', over: 80, run: () => level.interrupt('never') },
        { to: 'any', over: 120, run: () => level.clickSeason() },
      ],
      tap,
      tapTravel: 30,
    });
    const call = pushed(() => void level.playAnimEvent());
    return { YuanNode: call, HuaNode: call, '*': pushed(() => level.clickSeason()) };
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.level.touchScene(event);
  }
}
