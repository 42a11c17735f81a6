import type { Gestures, Swipe } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level51 } from './level51';

/** The stroke that becomes a rod, and 女, who comes along when she is held. */
export class dragJiang extends ScenePiece<level51> {
  private isHeld = false;

  private readonly slide = (run: () => void, ...more: Swipe[]): Gestures => ({
    fixed: true,
    swipe: [{ to: 'right', over: 70, drift: 50, run }, ...more],
    tap: () => this.level.clickRen(),
  });

  protected readonly rules: Record<string, Gestures> = {
    JiangChild: this.slide(() => void this.level.changeJiang1(this.node)),
    // People cast towards the water too.
    JiangChild1: this.slide(() => this.casts(), { to: 'any', over: 110, run: () => this.casts() }),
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

  private casts(): void {
    void this.level.changeJiang2(this.node);
  }

  private comes(): void {
    this.isHeld = true;
    this.level.sound('nvChange');
  }

  private stays(): void {
    this.level.loop('Nv', 'Nv_Stand');
    this.level.sound(this.isHeld ? 'tip' : 'hold');
  }
}
