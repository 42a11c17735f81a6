/*
 * Turns touches on the draggable pieces into calls on level44: a pull on a dot makes a foot, a
 * drop on the sleeper or a tap goes on with the piece itself.
 */
import type { Gestures, Swipe } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level44 } from './level44';

/** What could wake him, and the dots of the night. */
export class dragWenJi extends ScenePiece<level44> {
  private pulled(run: () => unknown): Gestures {
    const out: Swipe = { to: 'any', over: 50, run: () => void run() };
    return { fixed: true, swipe: out };
  }

  /**
   * The 0 under drop is the tag of the sleeper's box in the scene. The two dots have rules of
   * their own; '*' serves the other pieces.
   */
  protected readonly rules: Record<string, Gestures> = {
    dian1: this.pulled(() => this.level.heiChangeJiJiao(1)),
    dian2: this.pulled(() => this.level.heiChangeJiJiao(2)),
    '*': {
      drop: { 0: () => this.level.setNodeInBettle(this.node) },
      tap: () => this.level.clickObject(this.node),
      tapTravel: 30,
      answers: { Ma: 'late' },
    },
  };
}
