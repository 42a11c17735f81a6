import { Component } from '../../stage/component';
import { clamp, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { endKinds, type TouchEvent } from '../../stage/touch';

/** Follows the finger from where it lies, and stays on the screen. */
export class DragBase extends Component {
  /** What is dragged; the component's own node when not told. */
  ctrlNode: Node | null = null;
  canMove = true;
  origin: Point = { x: 0, y: 0 };
  private nodePos: Point = { x: 0, y: 0 };
  private readonly limit = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  set CanMove(canMove: boolean) {
    this.canMove = canMove;
  }
  get Limit() {
    return this.limit;
  }
  set NodePos({ x, y }: Point) {
    this.nodePos = { x, y };
  }

  override start(): void {
    this.ctrlNode ??= this.node;
    const dragged = this.ctrlNode;
    // Whoever makes the node may still place it in this frame.
    this.scheduleOnce(() => {
      this.origin = dragged.position;
      this.nodePos = dragged.position;
    });
    this.scheduleOnce(() => this.measure(), 0.1);
    dragged.on('touchmove', (event) => this.onTouchMove(event), this);
    for (const kind of endKinds) {
      dragged.on(kind, () => this.onTouchEnd(), this);
    }
  }

  /** The edges of what can be seen, in the space of the parent. */
  private measure(): void {
    const parent = this.ctrlNode?.parent;
    if (!parent) return;
    const { width, height } = stage.visible;
    const low = parent.fromWorld({ x: 0, y: 0 });
    const high = parent.fromWorld({ x: width, y: height });
    Object.assign(this.limit, { minX: low.x, minY: low.y, maxX: high.x, maxY: high.y });
  }

  onTouchMove({ startLocation, location }: TouchEvent): void {
    const { ctrlNode: dragged, limit } = this;
    if (!this.canMove || !dragged?.parent) return;
    const from = dragged.parent.fromWorld(startLocation);
    const to = dragged.parent.fromWorld(location);
    dragged.x = clamp(this.nodePos.x + to.x - from.x, limit.minX, limit.maxX);
    dragged.y = clamp(this.nodePos.y + to.y - from.y, limit.minY, limit.maxY);
  }
  onTouchEnd(): void {
    if (this.canMove && this.ctrlNode) this.nodePos = this.ctrlNode.position;
  }
}
