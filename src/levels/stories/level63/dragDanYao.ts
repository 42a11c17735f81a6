import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level63 } from './level63';

/** The lid of the gourd, the moon that can be shaken, and what comes out of both. */
export class dragDanYao extends ScenePiece<level63> {
  protected readonly rules: Record<string, Gestures> = {
    HuCao: {
      fixed: true,
      stays: true,
      swipe: [
        { to: 'right', over: 100, drift: 50, run: () => void this.level.dragToRight() },
        { to: 'left', over: 100, drift: 50, run: () => void this.level.dragToLeft() },
      ],
      tap: () => void this.level.clickHulu(),
      tapTravel: 30,
    },
    Yue: {
      carries: 'parent',
      stays: true,
      // Who shakes does not lift the finger in between.
      swipe: { to: 'any', over: 40, repeats: true, run: () => void this.level.dragYue() },
    },
    Yao1: this.swallowed(1),
    Yao2: this.swallowed(2),
    Yao3: this.swallowed(3),
    jinTiao: this.swallowed(4),
  };

  /** He takes it as soon as it touches him. */
  private swallowed(tag: number): Gestures {
    return { stays: true, contact: { 0: () => void this.level.objectInRen(tag) } };
  }
}
