import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level63 } from './level63';

/** The lid of the gourd, the moon that can be shaken, and what comes out of both. */
export class dragDanYao extends ScenePiece<level63> {
  protected readonly rules: Record<string, Gestures> = {
    HuCao: {
      fixed: true,
      swipe: [
        { to: 'right', over: 100, drift: 50, run: () => void this.level.dragToRight() },
        { to: 'left', over: 100, drift: 50, run: () => void this.level.dragToLeft() },
      ],
      tap: () => this.level.lidSticks(),
    },
    Yue1: this.shaken(1),
    Yue2: this.shaken(2),
    Yue3: this.shaken(3),
    Yao1: this.swallowed(1),
    Yao2: this.swallowed(2),
    Yao3: this.swallowed(3),
    // Gold is not left lying where no finger finds it.
    jinTiao: { ...this.swallowed(4), stays: false },
  };

  private shaken(n: number): Gestures {
    return {
      carries: 'parent',
      swipe: { to: 'any', over: 90, run: () => void this.level.dragYue(n) },
      tap: () => this.level.sound('loose'),
    };
  }

  /** He takes it as soon as it touches him. */
  private swallowed(tag: number): Gestures {
    return { stays: true, contact: { 0: () => void this.level.objectInRen(tag) } };
  }
}
