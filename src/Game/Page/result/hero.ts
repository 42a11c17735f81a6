import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { gameEngine } from '../../../engines/gameEngine';
import { Speaks } from '../../../kit/captions';
import { boxOf, corners, type Rect } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import { Node } from '../../../stage/node';

const tall = 150;
/** How often its clip is measured. */
const moments = 12;
/** Between the party poppers, below the heading. */
const room = { width: 230, height: 180 };

/**
 * Who speaks in the level that was won, as a figure to stand elsewhere and go on with the same clip:
 * the first one, unless somebody is named, by the figure's own node or the one that carries it.
 */
export function heroOfLevel(name?: string): Node | null {
  const figures: Node[] = [];
  gameEngine.Canvas()?.walk((node) => {
    const isSeen = node.live && node.opacity > 100;
    if (isSeen && node.get(comSpSkeleton)?.figure) figures.push(node);
  });
  const isNamed = ({ name: own, parent }: Node) => own === name || (name && parent?.name === name);
  const hero = figures.find(isNamed) ?? figures.find((node) => node.get(Speaks));
  const player = hero?.get(comSpSkeleton);
  if (!hero || !player) return null;
  const copy = new Node('hero');
  const { width, height, anchorX, anchorY } = hero;
  Object.assign(copy, { width, height, anchorX, anchorY });
  const { figure, skin, animation } = player;
  const drawn = drawnBox(copy, copy.add(comSpSkeleton, { figure, skin, animation }));
  copy.scale = Math.min(
    tall / Math.max(width, height),
    room.width / drawn.width,
    room.height / drawn.height,
  );
  copy.x = -(drawn.x + drawn.width / 2) * copy.scaleX;
  copy.y = -(drawn.y + drawn.height / 2) * copy.scaleY;
  return copy;
}

/** All that a figure covers in the course of its clip, without light, smoke and small signs around it. */
function drawnBox(node: Node, player: comSpSkeleton): Rect {
  const clip = player.figure?.clips[player.animation];
  const puppet = player.dress();
  const seen: Rect[] = [];
  const collect = (part: Node) => {
    if (!part.active || part.opacity === 0 || part.name === 'signs') return;
    const picture = part.get(Sprite)?.picture;
    if (picture && !picture.startsWith('ef-')) seen.push(part.ownBox);
    for (const child of part.children) collect(child);
  };
  for (let moment = moments; clip && moment >= 0; moment--) {
    puppet?.pose(clip, moment / moments);
    collect(node);
  }
  return seen.length > 0 ? boxOf(seen.flatMap(corners)) : node.rect;
}
