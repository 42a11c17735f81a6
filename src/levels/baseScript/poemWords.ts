// Words for the scenes of poems: characters to place, where they go, and the poem itself.
import { speaks } from '../../kit/captions';
import type { Voice } from '../../kit/sounds';
import { Sprite } from '../../stage/looks';
import {
  anchor,
  at,
  type NodeData,
  node,
  opacity,
  size,
  type Trait,
  thumb,
  use,
} from '../../stage/scene';

const ink = '#23262a';
/** What has not come true stands pale in the poem, and can be read before mountains or on a dark wall. */
const pale = (colour: string) => (colour === ink ? 110 : 125);

/** Written with the brush, in a square of this width. */
export const written = (character: string, width: number, colour = ink): Trait =>
  use(Sprite, { zoom: width / 256, placed: true, picture: `glyph:${character}${colour}*18` });

/** A character to carry into the picture; its child "label" shows it. */
export const font = (
  name: string,
  character: string,
  x: number,
  y: number,
  ...more: NodeData[]
): NodeData =>
  node(name, at(x, y), size(128, 128), thumb(128), node('label', written(character, 128)), ...more);

/** Where a character can be let go; it comes to rest at the point itself. */
export const goal = (
  name: string,
  [x, y]: [number, number],
  [width, height]: [number, number],
  [ax, ay] = [0.5, 0.5],
): NodeData => node(name, at(x, y), size(width, height), anchor(ax, ay));

/**
 * The poem in columns from right to left, as it was written in its time. `PoemLevel.ink` fills it in.
 * Until somebody with this voice is there, the poem itself speaks.
 */
export const inscription = (
  lines: string[],
  voice: Voice,
  x = 334,
  y = 422,
  colour = ink,
): NodeData =>
  node(
    'poem',
    ...lines.flatMap((line, column) =>
      [...line].map((character, row) =>
        node(
          character,
          at(x - column * 50, y - row * 44),
          written(character, 44, colour),
          opacity(pale(colour)),
        ),
      ),
    ),
    // Nothing of the verse stands between the voice and its words.
    node('voice', at(x - 180, y - 88), size(10, 230), speaks(voice)),
  );
