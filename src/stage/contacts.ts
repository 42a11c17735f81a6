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
    contacts.add(this);
  }
  override onDisable(): void {
    contacts.remove(this);
  }
}

export class BoxCollider extends Collider {
  /** The middle, from the node's anchor; that of the node itself when not set. */
  offsetX?: number;
  offsetY?: number;
  /** The size of the node itself when not set. */
  width = 0;
  height = 0;

  get outline(): Point[] {
    const { rect } = this.node;
    const [width, height] = [this.width || rect.width, this.height || rect.height];
    const x = this.offsetX ?? rect.x + rect.width / 2;
    const y = this.offsetY ?? rect.y + rect.height / 2;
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

type Pair = [Collider, Collider];

export const contacts = {
  colliders: new Set<Collider>(),
  /** New each time one is switched on, so that its contacts begin anew. */
  numbers: new WeakMap<Collider, number>(),
  last: 0,
  touching: new Map<string, Pair>(),

  add(collider: Collider): void {
    this.colliders.add(collider);
    this.numbers.set(collider, ++this.last);
  },
  remove(collider: Collider): void {
    this.colliders.delete(collider);
  },

  /** All pairs that overlap now. */
  find(): Map<string, Pair> {
    const areas: Area[] = [...this.colliders].map((collider) => {
      const points = collider.worldPoints;
      return { collider, points, box: boxOf(points) };
    });
    const pairs = new Map<string, Pair>();
    for (const [i, a] of areas.entries()) {
      for (const b of areas.slice(i + 1)) {
        if (a.collider.node === b.collider.node || !boxesOverlap(a.box, b.box)) continue;
        if (!polygonsOverlap(a.points, b.points)) continue;
        const pair: Pair = [a.collider, b.collider];
        pairs.set(pair.map((collider) => this.numbers.get(collider)).join(), pair);
      }
    }
    return pairs;
  },

  step(): void {
    const before = this.touching;
    const now = this.find();
    this.touching = now;
    for (const [key, pair] of before) if (!now.has(key)) tell('onCollisionExit', ...pair);
    for (const [key, pair] of now) {
      const isNew = !before.has(key);
      // One that an earlier call has switched off takes part in nothing more.
      if (pair.every((collider) => collider.isRunning)) {
        tell(isNew ? 'onCollisionEnter' : 'onCollisionStay', ...pair);
      } else if (isNew) now.delete(key);
    }
  },

  clear(): void {
    this.colliders.clear();
    this.touching.clear();
  },
};
