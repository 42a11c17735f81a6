import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** Jumps on the spot, or along whatever else moves it. */
export function hops(node: Node, times: number, height = 60): Promise<void> {
  const jump = tween(node);
  for (let i = 0; i < times; i++) {
    jump.by(0.17, { y: height }, 'quadOut').by(0.15, { y: -height }, 'quadIn');
  }
  return jump.play();
}
