// 力 to carry, and three ways to grip 压.
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level15 } from './level15';

/** How far the upper part of 压 can be pulled up, and how far it must be to stay there. */
const pull = 250;
const enough = 100;
/** So far down means: press. */
const press = 60;

export class dragLi extends ScenePiece<level15> {
  /** What this touch is for; a finger that opens 压 does not also shut it. */
  private isOpening = false;

  protected readonly rules: Record<string, Gestures> = {
    Li: {
      drop: { 1: () => this.dropped() },
      tap: () => void this.level.clickLi(),
    },
    Ya: {
      fixed: true,
      tap: () => this.level.clickPress(),
      swipe: { to: 'up', over: 100, run: () => void this.level.upYa() },
    },
    YaKill: {
      fixed: true,
      tap: () => this.level.clickPress(),
      swipe: { to: 'down', over: 100, run: () => void this.level.killLi() },
    },
    touchNode: {
      fixed: true,
      grab: () => {
        this.isOpening = !this.level.getIsYaUp();
      },
    },
  };

  private dropped(): void {
    const { level } = this;
    if (level.getIsYaUp()) {
      void level.scaleLi();
      return;
    }
    this.goHome();
    void level.bumpLi();
  }

  private get isHandle(): boolean {
    return this.node.name === 'touchNode';
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (!this.isHandle || !this.takesTouch()) return;
    const way = event.location.y - this.startPos.y;
    const { node, prePos } = this;
    if (this.isOpening) node.y = (prePos?.y ?? 0) + Math.min(pull, Math.max(0, way));
    else if (way < -press) void this.level.killLi();
  }

  override moveComponentEnd(event: TouchEvent): void {
    if (!this.isHandle) {
      super.moveComponentEnd(event);
      return;
    }
    if (!this.takesTouch()) return;
    const home = this.prePos ?? { x: 0, y: 0 };
    if (!this.isOpening || this.node.y === home.y) this.level.clickPress();
    else if (this.node.y - home.y > enough) void this.level.upYa();
    else void this.level.move(this.node, 0.2, home);
  }
}
