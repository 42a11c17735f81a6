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
    tap: () => this.level.clickRen(),
  });

  protected readonly rules: Record<string, Gestures> = {
    JiangChild: this.pull(() => void this.level.changeJiang1(this.node)),
    JiangChild1: this.pull(() => void this.level.changeJiang2(this.node)),
    nvChild: {
      carries: 'parent',
      grab: () => {
        this.isHeld = false;
        this.level.loop('Nv', 'Nv_Dou');
      },
      hold: { seconds: 0.6, steady: true, needed: () => true, run: () => this.comes() },
      stuck: () => !this.isHeld,
      drop: { 1: () => void this.level.changeNv() },
      tap: () => this.stays(),
    },
  };

  private comes(): void {
    this.isHeld = true;
    this.level.sound('nvChange');
  }

  private stays(): void {
    this.level.loop('Nv', 'Nv_Stand');
    this.level.sound(this.isHeld ? 'tip' : 'hold');
  }
}
