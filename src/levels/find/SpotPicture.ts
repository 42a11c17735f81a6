// A picture from a table: seen whole at first, it grows about its own middle.
import { TOUCH_TYPE } from '../../Game/Enum';
import { Component } from '../../stage/component';
import { clamp, type Point } from '../../stage/geometry';
import type { TouchEvent, WheelEvent } from '../../stage/touch';
import { pressNearest } from './HeldThing';
import { hasSlipped } from './rests';
import { SpotLevel } from './SpotLevel';

export abstract class WholePicture extends Component {
  protected get level(): SpotLevel {
    return this.node.getAbove(SpotLevel) as SpotLevel;
  }

  override start(): void {
    const { node } = this;
    node.on('touchstart', (event) => {
      if (event.target === node) pressNearest(node, event);
    });
    // For whoever has a mouse in place of two fingers.
    node.on('wheel', ({ scrollY }: WheelEvent) => this.zoomTo(node.scaleX + scrollY / 10_000));
  }

  /** How far it may be panned. */
  protected get bound(): Point {
    const { width, height, scaleX } = this.node;
    const share = Math.abs(scaleX - 1) / 2;
    return { x: width * share, y: height * share };
  }

  protected abstract zoomTo(scale: number): void;
}

/** One finger pans it, or two that move alike; others zoom it. */
export class SpotPicture extends WholePicture {
  override start(): void {
    super.start();
    const { level, node } = this;
    if (level.isStill) return;
    level.RegisterTouchMove(node, (type, _total, step, _node, event) =>
      this.SpriteHndle(type, step, event),
    );
  }

  private SpriteHndle(type: TOUCH_TYPE, step: Point, event: TouchEvent): void {
    const { node, bound } = this;
    if (type === TOUCH_TYPE.DOUBLE_ZOOM) {
      this.zoomTo(node.scaleX * (1 + step.x));
      return;
    }
    if (hasSlipped(event)) this.level.letGo();
    for (const axis of ['x', 'y'] as const) {
      const place = node[axis] + step[axis];
      if (Math.abs(place) <= bound[axis]) node[axis] = place;
    }
  }

  protected override zoomTo(scale: number): void {
    if (this.level.isStill) return;
    const { node, bound } = this;
    node.scale = clamp(scale, 1, 5);
    node.x = clamp(node.x, -bound.x, bound.x);
    node.y = clamp(node.y, -bound.y, bound.y);
  }
}
