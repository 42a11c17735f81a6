import type { Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level2 } from './level2';

/** How far the lock comes down with each pull: a jerk, the way, and a bounce. */
const pulls = [
  [-9, -145, -140],
  [-135, -243, -238],
  [-233, -281, -279],
];

/** The handle of the lock with the plate behind it, and the key that looks like a dot. */
export class dragKey extends ScenePiece<level2> {
  /** How often the lock has been pulled down. */
  curDownTag = 0;
  /** The lock is on its way, or can't come down any further. */
  isDown = false;

  protected readonly rules: Record<string, Gestures> = {
    '*': { fixed: true, stays: true },
    men_1: {
      drop: { 1: () => void this.goTargetPos() },
      answers: { 'key-1': 'code', 'key-2': 'code', 'key-3': 'code' },
    },
  };

  /** What a finger on the lock moves, also one on the plate. */
  private get handle(): dragKey | null {
    if (this.node.name === 'men_1' || !this.takesTouch()) return null;
    return this.level.piece('lower/suo_2') as dragKey;
  }

  private isPull({ x, y }: Point): boolean {
    const { startPos } = this;
    return startPos.y - y > 100 && Math.abs(x - startPos.x) < 50;
  }

  /** A finger that stays down pulls again and again. */
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { handle } = this;
    if (handle && !handle.isDown && this.isPull(event.location)) void handle.getDownSuo();
  }

  override moveComponentEnd(event: TouchEvent): void {
    super.moveComponentEnd(event);
    const { handle } = this;
    if (handle && !handle.isDown && !this.isPull(event.location)) this.level.suoShake();
  }

  /** One pull at the lock. */
  async getDownSuo(): Promise<void> {
    const { level, curDownTag } = this;
    this.isDown = true;
    if (curDownTag === pulls.length) return;
    const [jerk, way, rest] = pulls[curDownTag];
    this.curDownTag++;
    level.sound('suo_down');
    await level.move('lower', 0.1, { y: jerk });
    await level.move('lower', 1, { y: way }, 'quadOut');
    await level.move('lower', 0.1, { y: rest });
    if (this.curDownTag === 2) await level.showSaoMiao();
    if (this.curDownTag === 3) level.showBg();
    this.isDown = false;
  }

  override async goTargetPos(): Promise<void> {
    const { level, node } = this;
    this.canMove = false;
    level.sound('key');
    await level.move(node, 0.3, { ...level.child('bg').position, scale: 0 });
    await level.showOpenAnim();
  }
}
