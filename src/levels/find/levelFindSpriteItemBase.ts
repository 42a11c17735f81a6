// The picture to search: one finger pans it, two zoom it about the point between them, the wheel
// about the pointer. It always covers its parent.
import { Component } from '../../stage/component';
import { clamp, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { Touch, TouchEvent, WheelEvent } from '../../stage/touch';

/** How far the picture may lie from the middle of its parent. */
export interface Bounds {
  left: number;
  right: number;
  below: number;
  above: number;
}

export class levelFindSpriteItemBase extends Component {
  maxScale = 5;
  minScale = 1;
  moveMul = 1;
  scaleMul = 1;

  override onLoad(): void {
    this.node.on('touchstart', (event) => this.onTouchStart(event));
    this.node.on('touchmove', (event) => this.onTouchMove(event));
    this.node.on('touchend', (event) => this.onTouchEnd(event));
    this.node.on('touchcancel', (event) => this.onTouchCancel(event));
    this.node.on('touchgone', (event) => this.onTouchCancel(event));
    this.node.on('wheel', (event: WheelEvent) => this.onMapMouseWheeL(event));
    stage.events.on('resize', () => this.fixPos({ x: 0, y: 0 }), this);
  }
  override onDestroy(): void {
    stage.events.off('resize', undefined, this);
  }

  onTouchStart(_event: TouchEvent): void {}
  onTouchEnd(_event: TouchEvent): void {}
  onTouchCancel(_event: TouchEvent): void {}

  onTouchMove(event: TouchEvent): void {
    event.stopPropagation();
    const [first, second] = event.touchesOn(this.node);
    if (second) this.pinch(first, second);
    else if (first) this.pan(first);
  }

  onMapMouseWheeL({ location, scrollY }: WheelEvent): void {
    this.zoomTo(this.node.scaleX + scrollY / 10_000, this.node.fromWorld(location));
  }

  getMinScale(): number {
    return this.minScale;
  }
  // Sums of steps miss a limit by a hair.
  isMaxScale(scale: number): boolean {
    return scale - 1e-9 > this.maxScale;
  }
  isMinScale(scale: number): boolean {
    return this.getMinScale() > scale + 1e-9;
  }

  /** Such that a part around its middle covers the parent. */
  protected boundsOf({ width, height }: Node): Bounds {
    const { node } = this;
    const right = Math.max(0, width * node.scaleX - (node.parent?.width ?? 0)) / 2;
    const above = Math.max(0, height * node.scaleY - (node.parent?.height ?? 0)) / 2;
    return { left: -right, right, below: -above, above };
  }
  protected get bounds(): Bounds {
    return this.boundsOf(this.node);
  }
  /** For a finger that came down on this node. */
  protected boundsFor(_target: Node): Bounds {
    return this.boundsOf(this.node);
  }

  /** A step beyond an edge is dropped, so that the picture slides along it. */
  private pan({ delta, target }: Touch): void {
    const { node, moveMul } = this;
    const bounds = this.boundsFor(target);
    const [x, y] = [node.x + delta.x * moveMul, node.y + delta.y * moveMul];
    if (x >= bounds.left && x <= bounds.right) node.x = x;
    if (y >= bounds.below && y <= bounds.above) node.y = y;
  }

  private pinch(first: Touch, second: Touch): void {
    const { node, scaleMul } = this;
    const [a, b] = [node.fromWorld(first.location), node.fromWorld(second.location)];
    const apart = { x: a.x - b.x, y: a.y - b.y };
    const axis = Math.abs(apart.x) > Math.abs(apart.y) ? 'x' : 'y';
    // Two fingers on one point have no ratio.
    if (apart[axis] === 0) return;
    const change = (first.delta[axis] - second.delta[axis]) * scaleMul;
    const scale = axis === 'x' ? node.scaleX : node.scaleY;
    const middle = { x: b.x + apart.x / 2, y: b.y + apart.y / 2 };
    this.pinchTo(((apart[axis] + change) / apart[axis]) * scale, middle);
  }
  protected pinchTo(scale: number, middle: Point): void {
    this.zoomTo(scale, middle);
  }

  /** Zooms about a point of the picture; a step beyond the limits is dropped. */
  protected zoomTo(scale: number, point: Point): void {
    if (!this.canBe(scale)) return;
    const { node } = this;
    const grown = scale - node.scaleX;
    node.position = { x: node.x - point.x * grown, y: node.y - point.y * grown };
    node.scale = scale;
    this.fixPos({ x: 0, y: 0 });
  }

  private canBe(scale: number): boolean {
    return Number.isFinite(scale) && !this.isMaxScale(scale) && !this.isMinScale(scale);
  }

  /** Moves the picture and keeps its parent covered. */
  fixPos(offset: Point): void {
    const { node, bounds } = this;
    node.x = clamp(node.x + offset.x, bounds.left, bounds.right);
    node.y = clamp(node.y + offset.y, bounds.below, bounds.above);
  }
}
