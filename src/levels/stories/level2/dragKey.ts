import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level2 } from './level2';

/** The handle of the lock, and the key that looks like a dot. */
export class dragKey extends ScenePiece<level2> {
  /** The lock is on its way down. */
  isPulling = false;

  protected readonly rules: Record<string, Gestures> = {
    suo_2: {
      fixed: true,
      swipe: { to: 'down', over: 100, drift: 50, repeats: true, run: () => void this.getDownSuo() },
      tap: () => this.isPulling || this.level.suoShake(),
    },
    men_1: {
      drop: { 1: () => void this.goTargetPos() },
      tap: () => this.level.doorShake(),
      tapTravel: 30,
      answers: { 'lower/suo_2': 'early', suo_9: 'early', suo: 'early' },
    },
  };

  private async getDownSuo(): Promise<void> {
    const { level } = this;
    if (this.isPulling || level.pulled === 3 || level.isLose) return;
    this.isPulling = true;
    await level.pullDown();
    this.isPulling = false;
  }

  override async goTargetPos(): Promise<void> {
    const { level, node } = this;
    this.canMove = false;
    level.sound('key');
    await level.move(node, 0.3, { ...level.child('bg').position, scale: 0 });
    await level.showOpenAnim();
  }
}
