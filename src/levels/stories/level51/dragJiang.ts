import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level51 } from './level51';

/** The stroke that becomes a rod, and 女, who comes along when she is held. */
export class dragJiang extends ScenePiece<level51> {
  private isHeld = false;

  /** Towards the fish as well as along the stroke: people cast where the water is. */
  private readonly pull = (run: () => void): Gestures => ({
    fixed: true,
    swipe: { to: 'any', over: 70, run },
  });

  protected readonly rules: Record<string, Gestures> = {
    JiangChild: {
      ...this.pull(() => void this.level.changeJiang1(this.node)),
      // It lies on him.
      tap: () => this.level.clickRen(),
      tapTravel: 30,
    },
    JiangChild1: this.pull(() => void this.level.changeJiang2(this.node)),
    nvChild: {
      carries: 'parent',
      grab: () => this.holds(false),
      hold: { seconds: 0.6, steady: true, run: () => this.holds(true) },
      stuck: () => !this.isHeld,
      drop: { 1: () => void this.level.changeNv() },
    },
  };

  private holds(isHeld: boolean): void {
    this.isHeld = isHeld;
  }
}
