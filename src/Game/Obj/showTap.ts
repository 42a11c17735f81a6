import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import type { Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';

/** Plays a tap effect once, at a point of the parent's space. */
export function showTap(effect: NodeData | null, parent: Node, point: Point): void {
  if (!effect) return;
  const node = instantiate(effect);
  parent.addChild(node);
  node.position = point;
  node
    .get(comSpSkeleton)
    ?.playAnimation('animation')
    .onComplete(1, () => node.destroy())
    .start(false);
}
