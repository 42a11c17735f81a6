// Every picture of the game by its name. This runs at build time and in tests only.
import { animals } from './animals';
import { effects } from './effects';
import { loosePart, part } from './glyphs';
import { hasIcon, icon } from './icons';
import { face } from './people/faces';
import { eyesOnly, look } from './people/looks';
import { personPiece } from './people/people';
import { standing } from './people/standing';
import { places } from './places/places';
import { type Drawing, flip, later, ownIds, sticker } from './svg';
import { things } from './things/things';

type Draw = (name: string) => Drawing;

/** Drawings with plain names, made when they are asked for. */
const own: Record<string, () => Drawing> = { ...animals, ...effects, ...places, ...things };

const families: Record<string, (rest: string, draw: Draw) => Drawing> = {
  sticker: (rest, draw) => sticker(draw(rest)),
  flip: (rest, draw) => flip(draw(rest)),
  later: (rest, draw) => later(draw(rest)),
  glyph: part,
  part,
  loose: loosePart,
  person: personPiece,
  standing,
  face,
  look,
  eyes: eyesOnly,
};

function make(name: string, draw: Draw): Drawing {
  const split = name.indexOf(':');
  if (split > 0) {
    const family = families[name.slice(0, split)];
    if (family) return family(name.slice(split + 1), draw);
  } else if (Object.hasOwn(own, name)) return own[name]();
  else if (hasIcon(name)) return icon(name);
  throw new Error('there is no such drawing');
}

/** Draws by name, but looks into a level's own pictures first, also inside stickers. */
export function drawWith(level: Record<string, Drawing>): Draw {
  const drawn = new Map<string, Drawing>();
  const draw: Draw = (name) => {
    const known = drawn.get(name) ?? (Object.hasOwn(level, name) ? level[name] : undefined);
    if (known) return known;
    try {
      const drawing = make(name, draw);
      const result = { ...drawing, svg: ownIds(drawing.svg, name) };
      drawn.set(name, result);
      return result;
    } catch (error) {
      const { message } = error as Error;
      if (message.startsWith('picture "')) throw error;
      throw new Error(`picture "${name}": ${message}`, { cause: error });
    }
  };
  return draw;
}

/** A picture by its name. */
export const draw: Draw = drawWith({});
