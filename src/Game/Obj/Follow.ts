import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';

/** Goes where another node of the same parent goes. */
export class Follow extends Component {
  target: Node | null = null;
  /** Mirrored about the target, instead of at its old distance. */
  old = true;
  private offset: Point = { x: 0, y: 0 };

  set Target(target: Node) {
    this.target = target;
    this.offset = { x: target.x - this.node.x, y: target.y - this.node.y };
  }

  override onLoad(): void {
    if (this.target) this.Target = this.target;
  }
  override update(): void {
    const { target, offset, node } = this;
    if (!target) return;
    const side = this.old ? 1 : -1;
    node.position = { x: target.x + side * offset.x, y: target.y + side * offset.y };
  }
}
