import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { gameEngine } from '../../../engines/gameEngine';
import { Speaks } from '../../../kit/captions';
import { Node } from '../../../stage/node';

const tall = 150;

/**
 * Who speaks in the level that was won, as a figure to stand elsewhere and go on with the same clip:
 * the first one, unless somebody is named.
 */
export function heroOfLevel(name?: string): Node | null {
  const speakers: Node[] = [];
  gameEngine.Canvas()?.walk((node) => {
    const isSeen = node.live && node.opacity > 100;
    if (isSeen && node.get(Speaks) && node.get(comSpSkeleton)?.figure) speakers.push(node);
  });
  const hero = speakers.find((node) => node.name === name) ?? speakers[0];
  const player = hero?.get(comSpSkeleton);
  if (!hero || !player) return null;
  const copy = new Node('hero');
  const { width, height, anchorX, anchorY } = hero;
  Object.assign(copy, { width, height, anchorX, anchorY });
  copy.scale = tall / Math.max(width, height);
  copy.y = (anchorY - 0.5) * height * copy.scaleY;
  copy.add(comSpSkeleton, { figure: player.figure, animation: player.animation });
  return copy;
}
