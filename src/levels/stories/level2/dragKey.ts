import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level2 } from './level2';

/** The handle of the lock, and the key that looks like a dot. */
export class dragKey extends ScenePiece<level2> {
  protected readonly rules: Record<string, Gestures> = {
    // The handle, or any other part of the lock.
    '*': {
      fixed: true,
      swipe: {
        to: 'down',
        over: 50,
        repeats: true,
        run: () => void this.level.pullDown(),
      },
      tap: () => this.level.isPulling || this.level.suoShake(),
    },
    men_1: {
      drop: { 1: () => void this.goTargetPos() },
      tap: () => this.level.doorShake(),
      tapTravel: 30,
      answers: {
        panel: 'early',
        'lower/suo_2': 'noHole',
        'key-1': 'code',
        'key-2': 'code',
        'key-3': 'code',
      },
    },
  };

  override async goTargetPos(): Promise<void> {
    const { level, node } = this;
    this.canMove = false;
    level.sound('key');
    await level.move(node, 0.3, { ...level.child('bg').position, scale: 0 });
    await level.showOpenAnim();
  }
}
