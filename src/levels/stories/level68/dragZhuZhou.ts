import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level68 } from './level68';

/** The rice in 咪: a finger that rests on it pulls it out, a quick one sends the whole kitten. */
export class dragZhuZhou extends ScenePiece<level68> {
  private hasGivenWay = false;

  protected get rules(): Record<string, Gestures> {
    const { level, hasGivenWay } = this;
    const goesIn = () => level.moveShiToTarget();
    if (level.isSureClickShi) return { '*': { stuck: () => true, stays: true, tap: goesIn } };
    const pulled = () => (hasGivenWay ? level.pullOut() : level.sound('tickles'));
    return {
      '*': {
        hold: {
          seconds: 0.5,
          steady: true,
          run: () => {
            this.hasGivenWay = true;
          },
        },
        stuck: () => !this.hasGivenWay,
        stays: hasGivenWay,
        swipe: { to: 'any', over: 30, atRelease: true, run: pulled },
        tap: () => {
          if (hasGivenWay) level.pullOut();
          goesIn();
        },
      },
    };
  }

  /** What flies into the pot by itself is not held up. */
  protected override takesTouch(): boolean {
    return super.takesTouch() && (this.level.isSureClickShi || !this.level.isMove);
  }
}
