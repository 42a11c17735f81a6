import { effect, figure } from '../../kit/figures';
import { at, hidden, type NodeData, node } from '../../stage/scene';

/** Three small bursts side by side: one large one would hide whoever is happy. */
export const confetti = (x: number, y: number): NodeData =>
  node(
    'confetti',
    hidden,
    at(x, y),
    ...[-200, 0, 200].map((aside) =>
      node(`burst${aside}`, at(aside, 0), figure(effect('confetti'), 'animation', 260)),
    ),
  );
