import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';

/** A thing draws a look, or answers a tap. It ends as it was. */
export function wiggle(node: Node, degrees = 5): void {
  if (tweens.of(node).length > 0) return;
  tween(node)
    .to(0.07, { angle: degrees })
    .to(0.12, { angle: -degrees })
    .to(0.12, { angle: degrees * 0.6 })
    .to(0.1, { angle: -degrees * 0.4 })
    .to(0.08, { angle: 0 })
    .start();
}
