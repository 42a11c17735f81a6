// A picture that rests once everything is found. Zoomed out it returns to the middle; only there a tap
// beside it shows.
import type { Point } from '../../stage/geometry';
import { endKinds, type Touch, type TouchEvent } from '../../stage/touch';
import { WholePicture } from './SpotPicture';

const largest = 3;

/** A step outward is dropped once the edge is reached, and not before. */
const kept = (step: number, place: number, bound: number): number =>
  (step > 0 && place >= bound) || (step < 0 && place <= -bound) ? 0 : step;

export class dragZhao extends WholePicture {
  /** How much of what the fingers do the picture does. */
  sensitivityNum = 0.5;
  oldScale = 1;

  override start(): void {
    super.start();
    for (const kind of ['touchstart', ...endKinds] as const) {
      this.node.on(kind, (event) => event.stopPropagation());
    }
    this.node.on('touchmove', (event) => this.moveComponent(event));
  }

  private moveComponent(event: TouchEvent): void {
    event.stopPropagation();
    if (this.level.isPlaySound) return;
    const [first, second] = event.touchesOn(this.node);
    if (second) this.pinch(first, second);
    else if (first) this.pan(first.delta);
  }

  private pan({ x, y }: Point): void {
    const { node, bound } = this;
    if (node.scaleX <= 1 && !this.level.table.drags?.movesSmall) {
      node.position = { x: 0, y: 0 };
      return;
    }
    node.x += kept(x, node.x, bound.x);
    node.y += kept(y, node.y, bound.y);
  }

  private pinch(first: Touch, second: Touch): void {
    const axes = ['x', 'y'] as const;
    const apart = axes.map((axis) => first.location[axis] - second.location[axis]);
    const i = Math.abs(apart[0]) > Math.abs(apart[1]) ? 0 : 1;
    // Two fingers on one point have no ratio.
    if (apart[i] === 0) return;
    const change = first.delta[axes[i]] - second.delta[axes[i]];
    this.zoomTo(((apart[i] + this.sensitivityNum * change) / apart[i]) * this.node.scaleX);
  }

  protected override zoomTo(scale: number): void {
    const { node, oldScale, level } = this;
    if (level.isPlaySound) return;
    // Towards the middle, and never beyond it.
    if (scale > 1 && scale < oldScale) {
      const left = Math.max(0, 1 - (oldScale - scale) / (scale - 1));
      node.position = { x: node.x * left, y: node.y * left };
    }
    this.oldScale = Math.min(scale, largest);
    node.scale = Math.max(this.oldScale, level.table.drags?.least ?? 1);
    if (node.scaleX <= 1) node.position = { x: 0, y: 0 };
  }
}
