// Somebody of the cast on the common body.
import { people } from '../../art/pictures/people/cast';
import { heads } from '../../art/pictures/people/heads';
import { chin } from '../../art/pictures/people/measures';
import type { Node } from '../stage/node';
import { Body, type Build, type Joints } from './body';
import { group, Piece } from './puppet';

const joints: Joints = {
  hips: { x: 0, y: 80 },
  hip: { x: 20, y: 0 },
  foot: { x: 22, y: 14 },
  shoulder: { x: 36, y: 78 },
  hand: { x: 50, y: 8 },
  neck: { x: 0, y: 86 },
  legLength: 72,
  armLength: 74,
};

/** The height of a grown person in the measures of the body. */
const personHeight = 290;

/**
 * Wires the pieces of one person into a Build, which Body then drives through its callbacks. An
 * unknown `who` throws here at once, so the lookups of `people[who]` further down can rely on an
 * entry.
 */
export function makePerson(node: Node, who: string, size: number, mood: string): Body {
  if (!people[who]) throw new Error(`nobody is called "${who}"`);
  // A skin is another look of the same person, or another person altogether.
  const named = (skin: string) => {
    // A full member of the cast wins over a look of the same name. A skin that is neither falls
    // back to `who`, and by that `hasSkin` tells that there is nothing to change into.
    if (people[skin]) return skin;
    return people[who].looks?.[skin] ? `${who}-${skin}` : who;
  };
  const build: Build = {
    joints,
    face: { height: 47, wide: 58 },
    headBox: { x: -58, y: -4, width: 116, height: 128 },
    pictures: (skin) => `person:${named(skin)}/`,
    hasSkin: (skin) => named(skin) !== who,
    torso(parent) {
      const torso = new Piece(parent, 'clothes');
      return { wear: (pictures) => torso.show(`${pictures}torso`) };
    },
    head(parent) {
      const head = new Piece(parent, 'hair');
      const eyes = group(parent, 'eyes');
      const face = new Piece(eyes, 'face');
      // Shared by `wear` and `pose`: a skin with another head changes the brow, and the next pose
      // picks its face picture by it.
      let { brow } = heads[people[who].head];
      return {
        wear(skin) {
          const name = named(skin);
          const look = people[name] ?? { ...people[who], ...people[who].looks?.[skin] };
          brow = heads[look.head].brow;
          eyes.y = chin.y - heads[look.head].eyes;
          head.show(`person:${name}/head`);
        },
        pose({ picture, x, y }, turn) {
          face.show(`face:${brow}/${picture || mood}`);
          face.node.x = x + 9 * turn;
          face.node.y = y;
        },
      };
    },
  };
  // At a `size` of 145 and an own size of 1 the body is scaled by 145 / 290 = 0.5; an own size of
  // 0.8 makes that 0.4.
  const own = people[who].size ?? 1;
  return new Body(node, build, (size / personHeight) * own);
}
