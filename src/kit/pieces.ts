// Characters and parts of them as things to drag. Loose ones have the white rim; a part that still
// sits in its character has none.
import { Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { type Trait, use } from '../stage/scene';

/** Characters are drawn 256 units wide. */
const drawn = 256;

/** A whole character to drag. The width is that of its square. */
export const brush =
  (character: string, width = 220): Trait =>
  (node, making) =>
    use(Sprite, { zoom: width / drawn, picture: `loose:${character}` })(node, making);

/**
 * Some strokes of a character, such as '0-3', at their place in it; `x` and `y` are the middle of the
 * whole character. The node lies in the middle of its strokes, so that a finger holds it there.
 */
export const strokes =
  (character: string, which: string, width = 220, x = 0, y = 0): Trait =>
  (node, making) => {
    const zoom = width / drawn;
    const picture = `part:${character}/${which}`;
    const place = pictures.info(picture);
    // Also asked for now, so that it is there when the part comes loose.
    pictures.info(`loose:${character}/${which}`);
    use(Sprite, { zoom, picture })(node, making);
    node.x = x + (place.x ?? 0) * zoom;
    node.y = y + (place.y ?? 0) * zoom;
  };

/** Keeps its rim, whatever becomes of the piece that it belongs to. */
class Rimmed extends Sprite {}

/** Only parts change, also those that it holds; a whole character to drag always has its rim. */
function swap(node: Node, from: string, to: string): void {
  // The parts of a living figure are no pieces.
  for (const child of node.children) if (!child.made) swap(child, from, to);
  const look = node.get(Sprite);
  if (look instanceof Rimmed) return;
  if (!look?.picture.startsWith(from) || !look.picture.includes('/')) return;
  look.picture = to + look.picture.slice(from.length);
}

/**
 * Some strokes, on a node in the middle of the whole character: for one that holds the other parts
 * and is carried with them.
 */
export const strokesInSquare =
  (character: string, which: string, width = 220): Trait =>
  (node, making) => {
    const picture = `part:${character}/${which}`;
    pictures.info(`loose:${character}/${which}`);
    use(Sprite, { zoom: width / drawn, placed: true, picture })(node, making);
  };

/** The same, always with the rim, for a whole character or some strokes of it, such as '明/0-3'. */
export const looseInSquare = (character: string, width = 220): Trait =>
  use(Rimmed, { zoom: width / drawn, placed: true, picture: `loose:${character}` });

export const isLoose = (node: Node): boolean =>
  node.get(Sprite)?.picture.startsWith('loose:') ?? false;

/** Gives a part that has left its character the white rim. */
export const loosen = (node: Node): void => swap(node, 'part:', 'loose:');
/** Takes the rim away when it is back. */
export const fit = (node: Node): void => swap(node, 'loose:', 'part:');
