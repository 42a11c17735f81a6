// What lies where it was let go can be taken again: wherever that is, a finger finds it.
import { bars } from '../../kit/captions';
import { InputBlocker } from '../../stage/button';
import { boxesOverlap, clamp, middleOf, type Rect } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { touchKinds } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { thumb } from './catching';

/** Brings its middle back from the edges of the screen, and from the bars of the page. */
export function comeInReach(carried: Node, felt: Node): void {
  const { visible, safe } = stage;
  const { x, y } = middleOf(felt.ownBox);
  const [left, right] = [safe.left + thumb, visible.width - safe.right - thumb];
  const lowest = safe.bottom + bars.bottom + thumb;
  const highest = visible.height - safe.top - bars.top - thumb;
  const [dx, dy] = [clamp(x, left, right) - x, clamp(y, lowest, highest) - y];
  if (!carried.parent || Math.hypot(dx, dy) < 1) return;
  const place = carried.worldPosition;
  const inReach = carried.parent.fromWorld({ x: place.x + dx, y: place.y + dy });
  tween(carried).to(0.2, inReach).start();
}

/** Where it takes touches. */
function feltBox(node: Node): Rect {
  const { x, y, width, height } = node.ownBox;
  const [beside, below] = [width, height].map((size) => Math.max(0, node.touchSize - size) / 2);
  return { x: x - beside, y: y - below, width: width + 2 * beside, height: height + 2 * below };
}

/** What takes touches there, if only in part; what can itself be carried off does not count. */
function coversOf(there: Rect, node: Node, isFree: (node: Node) => boolean): Node[] {
  if (!node.live || node.made || isFree(node)) return [];
  const takesTouches = touchKinds.some((kind) => node.listeners.has(kind));
  const below = node.children.flatMap((child) => coversOf(there, child, isFree));
  return takesTouches && boxesOverlap(there, feltBox(node)) ? [node, ...below] : below;
}

const isBehind = (a: Node, b: Node): boolean =>
  a.zIndex < b.zIndex || (a.zIndex === b.zIndex && a.siblingIndex < b.siblingIndex);

/** Lays it over whatever takes touches there; tells what was raised for it, and by how much. */
export function lieInFront(
  carried: Node,
  felt: Node,
  level: Node,
  isFree: (node: Node) => boolean,
): [Node, number][] {
  const there = felt.ownBox;
  const raised: [Node, number][] = [];
  for (let own = carried; own !== level && own.parent; own = own.parent) {
    for (const other of own.parent.children) {
      if (other === own || !isBehind(own, other)) continue;
      const covers = coversOf(there, other, isFree);
      // Behind a cover that takes every touch nothing is to be found.
      if (covers.some((node) => node.get(InputBlocker))) return raised;
      if (covers.length === 0) continue;
      const before = own.zIndex;
      own.zIndex = other.zIndex + (own.siblingIndex < other.siblingIndex ? 1 : 0);
      raised.push([own, own.zIndex - before]);
    }
  }
  return raised;
}
