import { distance } from '../../../stage/geometry';
import type { Touch, TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level58 } from './level58';

/** How wide the door stands: at most, when it begins to fall shut, and shut. */
export const widths = { open: 453, falling: 220, shut: 74 };

/** The opening of the door. Two fingers pinch it; a single one pushes against its mirror image. */
export class dragMen extends ScenePiece<level58> {
  protected readonly rules: Record<string, Gestures> = {
    Men: { fixed: true, stays: true },
  };
  /** What the next step is measured against. */
  pointsDis = 0;
  /** Those whose distance that was. */
  private fingers: Touch[] = [];

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.fingers = [];
  }

  override moveComponent(event: TouchEvent): void {
    const touches = event.touchesOn(this.level.node);
    if (!this.takesTouch() || touches.length > 2) return;
    // One on the wall pushes nothing.
    if (touches.length === 1 && touches[0].target !== this.node) return;
    const points = touches.map(({ location }) => this.node.fromWorld(location));
    const now = points.length === 2 ? distance(points[0], points[1]) : 2 * Math.abs(points[0].x);
    // A finger more or less begins anew, and so does another one in place of the one before.
    const isSame = (one: Touch, i: number) => one === this.fingers[i];
    if (touches.length !== this.fingers.length || !touches.every(isSame)) this.pointsDis = now;
    this.fingers = touches;
    this.becomes(this.node.width + now - this.pointsDis, now);
  }

  private becomes(width: number, measured: number): void {
    if (width > widths.open) return;
    if (width < widths.falling) {
      this.canMove = false;
      void this.level.closeMen();
      return;
    }
    this.node.width = width;
    this.pointsDis = measured;
  }
}
