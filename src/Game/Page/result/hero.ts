import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { gameEngine } from '../../../engines/gameEngine';
import { Speaks } from '../../../kit/captions';
import { Node } from '../../../stage/node';

const tall = 170;

/** Who speaks in the level that was won, as a figure to stand elsewhere and go on with the same clip. */
export function heroOfLevel(): Node | null {
  let found: Node | null = null;
  gameEngine.Canvas()?.walk((node) => {
    if (!found && node.live && node.opacity > 100 && node.get(Speaks)) {
      if (node.get(comSpSkeleton)?.figure) found = node;
    }
  });
  const hero = found as Node | null;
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
