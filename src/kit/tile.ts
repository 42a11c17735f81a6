// A tile with any character on it, with eyes, arms and legs. It has the body of people, so it
// knows all that they can do.
import type { Node } from '../stage/node';
import { Body, type Joints } from './body';
import { group, Piece } from './puppet';

const joints: Joints = {
  hips: { x: 0, y: 42 },
  hip: { x: 30, y: 0 },
  foot: { x: 32, y: 10 },
  shoulder: { x: 62, y: 48 },
  hand: { x: 88, y: 12 },
  neck: { x: 0, y: 132 },
  legLength: 36,
  armLength: 60,
};

/** From the shoes to the eyes, in the measures of the body. */
const height = 196;

export function makeTile(parent: Node, character: string, size: number, mood: string): Body {
  // A character lies around its place, also on a tile.
  const ground = group(parent, 'ground');
  ground.y = -size / 2;
  const build = {
    joints,
    face: { height: 0, wide: 46 },
    // It is all head.
    headBox: { x: -64, y: -132, width: 128, height: 156 },
    pictures: () => 'tile-',
    hasSkin: () => false,
    torso(node: Node) {
      new Piece(node, 'board').show('tile-board');
      const sign = new Piece(group(node, 'sign'), 'character', { width: 104 });
      sign.show(`glyph:${character}`);
      sign.node.y = 62;
      return {
        wear() {},
        mirror(isMirrored: boolean) {
          sign.node.scaleX = isMirrored ? -1 : 1;
        },
      };
    },
    head(node: Node) {
      const eyes = new Piece(group(node, 'eyes'), 'look');
      eyes.node.scale = 1.15;
      return {
        wear() {},
        pose({ picture, x, y }: { picture?: string; x: number; y: number }, turn: number) {
          eyes.show(`eyes:${picture || mood}`);
          eyes.node.x = (x + 9 * turn) * 1.5;
          eyes.node.y = y;
        },
      };
    },
  };
  return new Body(ground, build, size / height);
}
