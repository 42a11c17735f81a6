import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level63 } from './level63';

/** The lid of the gourd, the moon that can be shaken, and what comes out of both. */
export class dragDanYao extends ScenePiece<level63> {
  protected readonly rules: Record<string, Gestures> = {
    HuCao: {
      fixed: true,
      swipe: [
        { to: 'right', over: 50, run: () => void this.level.dragToRight() },
        { to: 'left', over: 50, run: () => void this.level.dragToLeft() },
      ],
      tap: () => this.level.clickDoctor(),
    },
    Yue: {
      carries: 'parent',
      // Who shakes does not lift the finger in between.
      swipe: { to: 'any', over: 40, repeats: true, run: () => void this.level.dragYue() },
      tap: () => this.level.touchesYue(),
    },
    Yao1: this.swallowed(1),
    Yao2: this.swallowed(2),
    Yao3: this.swallowed(3),
    jinTiao: {
      ...this.swallowed(4),
      drop: { 0: () => void this.level.objectInRen(4) },
      answers: { doctor: 'forMe' },
      tap: () => this.level.sound('forMe'),
      tapTravel: 30,
    },
  };

  /** He takes it as soon as it touches him. */
  private swallowed(tag: number): Gestures {
    return { contact: { 0: () => void this.level.objectInRen(tag) } };
  }
}
