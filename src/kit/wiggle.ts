import type { Node } from '../stage/node';
import { tween, tweens } from '../stage/tween';

/** A thing draws a look, or answers a tap. It ends as it was; one that moves is left alone. */
export function wiggle(node: Node, degrees = 5): void {
  if (tweens.of(node).length > 0) return;
  const { angle } = node;
  const swing = tween(node);
  for (const share of [1, -1, 0.6, -0.4, 0]) swing.to(0.1, { angle: angle + share * degrees });
  swing.start();
}
