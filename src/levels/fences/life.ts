// Who lives on a board and takes no part.
import { actor, figure } from '../../kit/figures';
import { motion, walk } from '../../kit/motions';
import { Component } from '../../stage/component';
import { at, type NodeData, node, use } from '../../stage/scene';
import { tween } from '../../stage/tween';

/** Goes to and fro between two places at one height. */
class Drifts extends Component {
  to = 0;
  seconds = 5;

  override start(): void {
    const { node, to, seconds } = this;
    const from = node.x;
    tween(node)
      .to(seconds, { x: to }, 'sineInOut')
      .set({ scaleX: -1 })
      .to(seconds, { x: from }, 'sineInOut')
      .set({ scaleX: 1 })
      .repeat()
      .start();
  }
}

const bobs = { ...motion(1.6, { icon: { y: [0, 4, 0], angle: [-3, 3, -3] } }), loop: true };

/** On a pond, from left to right and back. */
export const duck = (x: number, y: number, to: number): NodeData =>
  node('duck', at(x, y), figure(actor('swimming-duck', { bobs }), 'bobs', 52), use(Drifts, { to }));

/** Along a street, and back. */
export const stroller = (who: string, x: number, y: number, to: number): NodeData =>
  node(
    'stroller',
    at(x, y),
    figure(actor(who, { walk: walk(0.9) }), 'walk', 50),
    use(Drifts, { to, seconds: Math.abs(to - x) / 45 }),
  );
