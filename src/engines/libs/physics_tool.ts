import { Component } from '../../stage/component';
import { contacts } from '../../stage/contacts';
import { Pen } from '../../stage/looks';
import { Node } from '../../stage/node';
import { stage } from '../../stage/stage';

/** Draws the edges of all areas that feel each other. */
class Outlines extends Component {
  override lateUpdate(): void {
    const pen = this.node.get(Pen);
    if (!pen) return;
    const { width, height } = stage.visible;
    this.node.position = { x: -width / 2, y: -height / 2 };
    pen.clear();
    for (const { worldPoints } of contacts.colliders.keys()) {
      const { x, y } = worldPoints[worldPoints.length - 1];
      pen.moveTo(x, y);
      for (const point of worldPoints) pen.lineTo(point.x, point.y);
    }
    pen.stroke();
  }
}

let outlines: Node | undefined;

/** Areas always feel each other; for those who place them they can be made visible. */
export const physics_tool = {
  openCollision(isVisible: boolean): void {
    outlines?.destroy();
    if (!isVisible) return;
    outlines = new Node('outlines');
    Object.assign(outlines.add(Pen), { lineWidth: 4, strokeColour: '#e0218a' });
    outlines.add(Outlines);
    stage.keep(outlines);
  },
};
