import { Component } from '../../stage/component';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** What stands beside the start button sways towards it and away again. */
export class startBtnAni extends Component {
  leftNode: Node | null = null;
  rightNode: Node | null = null;

  override start(): void {
    for (const [node, x] of [
      [this.leftNode, -10],
      [this.rightNode, 10],
    ] as const) {
      if (node) tween(node).by(0.5, { x }).by(0.5, { x: -x }).repeat().start();
    }
  }
}
