// The 口 that can be taken, and what had better not be pulled.
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level16 } from './level16';

export class dragGuKou extends ScenePiece<level16> {
  protected readonly rules: Record<string, Gestures> = {
    GuTui: {
      fixed: true,
      swipe: { to: 'down', over: 80, drift: 200, run: () => void this.level.dragDown() },
    },
    Bang: {
      fixed: true,
      swipe: { to: 'up', over: 80, drift: 200, run: () => void this.level.dragUp() },
      tap: () => void this.level.clickWu(),
    },
    BaiGu: { fixed: true },
    WuLeft: { fixed: true },
    '*': { drop: { 1: () => this.join() } },
  };

  private join(): void {
    this.level.hide(this.node);
    this.level.addDragonBall();
  }

  /** A finger that only strokes them makes them speak. */
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (!this.takesTouch()) return;
    if (this.node.name === 'BaiGu') void this.level.clickGu();
    if (this.node.name === 'WuLeft') void this.level.clickWu();
  }
}
