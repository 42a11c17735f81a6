// What somebody tries who knows only the screen: a tap on all that looks like a button, and each piece
// on each thing.
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import { ScenePiece } from '../levels/baseScript/ScenePiece';
import { Button } from '../stage/button';
import { distance, middleOf } from '../stage/geometry';
import type { Node } from '../stage/node';
import type { Player } from './player';

/** By where its nodes stand in the tree, since every try begins with a new scene. */
export interface Slip {
  words: string;
  from: number[];
  to?: number[];
}

/** Wider pictures are the place itself. */
const widest = 560;

const wayTo = (node: Node, top: Node): number[] =>
  node === top || !node.parent ? [] : [...wayTo(node.parent, top), node.siblingIndex];

const at = (top: Node, way: number[]) =>
  way.reduce<Node | undefined>((node, index) => node?.children[index], top);

export function slipsOn(level: Node): Slip[] {
  const [taps, pieces, things]: Node[][] = [[], [], []];
  const look = (node: Node) => {
    if (!node.live || node.opacity < 60) return;
    const piece = node.get(ScenePiece);
    if (piece && !piece.gestures.fixed) pieces.push(node);
    if (piece || node.get(Button)) taps.push(node);
    const isThing = piece || node.get(Button) || node.get(comSpSkeleton);
    if (isThing && node.worldBox.width < widest) things.push(node);
    node.children.forEach(look);
  };
  look(level);
  const tries: Slip[] = taps.map((node) => ({
    words: `tap ${node.name}`,
    from: wayTo(node, level),
  }));
  for (const piece of pieces) {
    for (const thing of things) {
      if (distance(middleOf(piece.seenBox), middleOf(thing.seenBox)) < 60) continue;
      const words = `drag ${piece.name} to ${thing.name}`;
      tries.push({ words, from: wayTo(piece, level), to: wayTo(thing, level) });
    }
  }
  return tries;
}

/** Does it, where that is still possible. */
export async function slip(player: Player, level: Node, { from, to }: Slip): Promise<void> {
  const [piece, thing] = [at(level, from), to && at(level, to)];
  if (!piece?.live || (to && !thing?.live)) return;
  const start = middleOf(piece.seenBox);
  const goal = thing ? middleOf(thing.seenBox) : start;
  await player.press(start);
  if (thing) await player.move(0.2, [start, goal]);
  await player.up(goal);
}
