// Areas that notice each other, whatever moves them: a finger, a tween or their parent.
import { Component } from './component';
import { guard } from './errors';
import { apply, boxesOverlap, boxOf, type Point, polygonsOverlap, type Rect } from './geometry';
import type { Node } from './node';

/** An area with a number by which pieces tell what they touch. */
export abstract class Collider extends Component {
  tag = 0;
  /** The corners in the node's own space. */
  abstract readonly outline: Point[];

  get worldPoints(): Point[] {
    const matrix = this.node.worldMatrix;
    return this.outline.map((point) => apply(matrix, point));
  }

  override onEnable(): void {
    contacts.colliders.add(this);
  }
  override onDisable(): void {
    contacts.colliders.delete(this);
  }
}

export class BoxCollider extends Collider {
  /** The middle, from the node's anchor. */
  offsetX = 0;
  offsetY = 0;
  /** The size of the node itself when not set. */
  width = 0;
  height = 0;

  get outline(): Point[] {
    const { rect } = this.node;
    const [width, height] = [this.width || rect.width, this.height || rect.height];
    const x = this.offsetX + rect.x + rect.width / 2;
    const y = this.offsetY + rect.y + rect.height / 2;
    const [left, right, below, above] = [
      x - width / 2,
      x + width / 2,
      y - height / 2,
      y + height / 2,
    ];
    return [
      { x: left, y: below },
      { x: right, y: below },
      { x: right, y: above },
      { x: left, y: above },
    ];
  }
}

/** Any shape, concave too. */
export class PolygonCollider extends Collider {
  points: Point[] = [];
  get outline(): Point[] {
    return this.points;
  }
}

interface Area {
  collider: Collider;
  points: Point[];
  box: Rect;
}

type Step = 'onCollisionEnter' | 'onCollisionStay' | 'onCollisionExit';

function tell(step: Step, a: Collider, b: Collider): void {
  const inform = (node: Node, other: Collider, own: Collider) => {
    if (!node.isValid) return;
    for (const component of [...node.components]) guard(() => component[step](other, own));
  };
  inform(a.node, b, a);
  inform(b.node, a, b);
}

export const contacts = {
  colliders: new Set<Collider>(),
  touching: new Map<Collider, Set<Collider>>(),

  step(): void {
    const areas: Area[] = [...this.colliders].map((collider) => {
      const points = collider.worldPoints;
      return { collider, points, box: boxOf(points) };
    });
    const now = new Map<Collider, Set<Collider>>();
    for (const [i, a] of areas.entries()) {
      const met = new Set<Collider>();
      for (const b of areas.slice(i + 1)) {
        if (a.collider.node === b.collider.node || !boxesOverlap(a.box, b.box)) continue;
        if (polygonsOverlap(a.points, b.points)) met.add(b.collider);
      }
      now.set(a.collider, met);
    }
    const before = this.touching;
    this.touching = now;
    const has = (pairs: typeof now, a: Collider, b: Collider) =>
      pairs.get(a)?.has(b) || pairs.get(b)?.has(a);
    for (const [a, met] of before) {
      for (const b of met) if (!has(now, a, b)) tell('onCollisionExit', a, b);
    }
    for (const [a, met] of now) {
      for (const b of met) tell(has(before, a, b) ? 'onCollisionStay' : 'onCollisionEnter', a, b);
    }
  },

  clear(): void {
    this.colliders.clear();
    this.touching.clear();
  },
};
