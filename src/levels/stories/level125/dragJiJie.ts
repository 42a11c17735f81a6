import type { TouchEvent } from '../../../stage/touch';
import type { Gestures, Swipe } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level125 } from './level125';

/** Whoever and whatever is pushed to the left: the next season comes. */
export class dragJiJie extends ScenePiece<level125> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const on: Swipe = { to: 'left', over: 80, repeats: true, run: () => void level.moveBG() };
    const back: Swipe = { to: 'right', over: 80, run: () => level.interrupt('never') };
    const aside: Swipe = { to: 'any', over: 120, run: () => level.clickSeason() };
    const call = () => void level.playAnimEvent();
    const pushed = (tap: () => void, ...swipe: Swipe[]): Gestures => ({
      fixed: true,
      swipe,
      tap,
      tapTravel: 30,
    });
    return {
      // He goes to the phone, or right over to who stands there.
      YuanNode: pushed(
        call,
        on,
        { to: 'down', over: 70, run: call },
        { to: 'right', over: 80, run: () => void level.goesOver() },
        aside,
      ),
      // It is handed up to somebody.
      HuaNode: pushed(call, { to: 'up', over: 60, run: call }, on, back, aside),
      // She can be brought to him; pushed a little she only wonders what comes next.
      QiuNode: pushed(
        () => level.clickSeason(),
        { to: 'left', over: 220, run: call },
        { ...on, repeats: false, atRelease: true },
        back,
        { ...aside, atRelease: true },
      ),
      '*': pushed(() => level.clickSeason(), on, back, aside),
    };
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.level.touchScene(event);
  }
}
