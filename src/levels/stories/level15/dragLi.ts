// 力 to carry, and three ways to grip 压.
import type { Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { type level15, open, shut } from './level15';

/** How far a finger can pull the upper part of 压 up, and where it has to be to stay there. */
const pull = 250;
const enough = 100;

export class dragLi extends ScenePiece<level15> {
  /** A finger that opens 压 does not also shut it. */
  private isOpening = false;

  protected readonly rules: Record<string, Gestures> = {
    Li: {
      drop: { 1: () => this.dropped() },
      tap: () => void this.level.clickLi(),
    },
    Ya: {
      fixed: true,
      swipe: { to: 'up', over: 100, run: () => this.open() },
      tap: () => this.level.sound('help'),
      tapTravel: 30,
    },
    YaKill: { fixed: true, swipe: { to: 'down', over: 100, run: () => this.press() } },
    touchNode: {
      fixed: true,
      grab: () => {
        this.isOpening = !this.level.getIsYaUp();
      },
    },
  };

  private dropped(): void {
    const { level } = this;
    if (level.getIsYaUp() || level.isYaUp) {
      void level.scaleLi();
      return;
    }
    this.goHome();
    void level.clickLi();
  }

  private open(): void {
    if (this.level.isYaUp) return;
    this.level.sound('jg');
    void this.level.upYa();
  }

  private press(): void {
    this.level.sound('jg');
    void this.level.killLi();
  }

  private get isHandle(): boolean {
    return this.node.name === 'touchNode';
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.isHandle && this.takesTouch()) this.follow(event.location);
  }

  private follow(location: Point): void {
    const { node, startPos } = this;
    const y = node.parent?.fromWorld(location).y ?? 0;
    if (y > node.y) {
      if (location.y - startPos.y < pull) node.y = y;
    } else if (!this.isOpening) {
      // It can press only once.
      this.goTargetPos();
      void this.level.killLi();
    }
  }

  override moveComponentEnd(event: TouchEvent): void {
    if (!this.isHandle) super.moveComponentEnd(event);
    else if (!this.takesTouch()) return;
    else if (this.node.y > enough) void this.level.stayUp();
    else this.goHome();
  }
  /** The upper part returns to where a finger took it. */
  override goHome(): void {
    if (!this.isHandle) super.goHome();
    else void this.level.move(this.node, 0.2, { y: this.isOpening ? shut : open });
  }
}
