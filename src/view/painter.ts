// What the painters of looks have in common.
import type { Container } from 'pixi.js';
import type { Node } from '../stage/node';

/** Makes its display once and mends it while the node can be seen. */
export interface Painter {
  display: Container;
  /** Called every frame. */
  update(node: Node): void;
}

/** Draws anew only when the node's rectangle or one of the values has changed. */
export function onChange(draw: (node: Node) => void): (node: Node, ...values: unknown[]) => void {
  let before: unknown[] = [];
  return (node, ...values) => {
    const now = [node.width, node.height, node.anchorX, node.anchorY, ...values];
    if (now.every((value, i) => value === before[i])) return;
    before = now;
    draw(node);
  };
}

/** Makes a thing once for all who ask with equal data. */
export function shared<D, T>(make: (data: D) => T): (data: D) => T {
  const made = new Map<string, T>();
  return (data) => {
    const key = JSON.stringify(data);
    const thing = made.get(key) ?? make(data);
    made.set(key, thing);
    return thing;
  };
}
