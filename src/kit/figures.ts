// Everybody who can stand in a scene: node('Gou', at(120, -180), figure(actor('dog', {…}), 'Gou_Stand')).
import { people } from '../../art/pictures/people/cast';
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import type { Clip } from '../stage/clip';
import { type Trait, use } from '../stage/scene';
import { Actor } from './actor';
import { type LivingCharacter, living } from './living';
import { makePerson } from './person';
import type { SizedFigure } from './puppet';
import { StrokeFigure } from './stroke-figure';
import { makeTile } from './tile';

export { effect } from './effects';

type Clips = Record<string, Clip>;

/** Puts a figure on a node and begins a clip. The size is a height for people, else a width. */
export const figure =
  (who: SizedFigure, clip?: string, size = who.size): Trait =>
  (node, making) => {
    if (!node.width) {
      node.width = who.shape[0] * size;
      node.height = who.shape[1] * size;
      if (who.stands) node.anchorY = 0;
    }
    const sized = { ...who, make: (parent: typeof node) => who.make(parent, size) };
    use(comSpSkeleton, { figure: sized, ...(clip ? { animation: clip } : {}) })(node, making);
  };

/** Any picture that moves as a whole: animals, things. Other pictures can be its skins. */
export const actor = (picture: string, clips: Clips, skins: string[] = []): SizedFigure => ({
  clips,
  skins,
  size: 170,
  shape: [1, 1],
  stands: true,
  make: (node, size = 170) => new Actor(node, picture, clips, size),
});

interface Looks {
  /** The face it makes when a clip does not say. */
  mood?: string;
  /** Other clothes or other people, by name. */
  skins?: string[];
}

/** Somebody of the cast, by name. */
export const person = (
  who: string,
  clips: Clips,
  { mood = 'smile', skins = [] }: Looks = {},
): SizedFigure => {
  const { size: own = 1 } = people[who] ?? {};
  return {
    clips,
    skins,
    size: 280,
    shape: [0.5 * own, own],
    stands: true,
    make: (node, size = 280) => makePerson(node, who, size, mood),
  };
};

/** Somebody of the cast, or else a picture: for tables that tell who is there. */
export const anybody = (who: string, clips: Clips): SizedFigure =>
  who in people ? person(who, clips) : actor(who, clips);

interface LetterLooks {
  mood?: string;
  /** Which strokes move how; without it a character that has no limbs of its own gets a tile. */
  strokes?: LivingCharacter;
  tile?: boolean;
}

/** Any character as a small living figure; it lies around its place as other characters do. */
export const letter = (
  character: string,
  clips: Clips,
  { mood = 'smile', strokes = living[character], tile = !strokes }: LetterLooks = {},
): SizedFigure => ({
  clips,
  size: 220,
  shape: [1, 1],
  stands: false,
  make: (node, size = 220) =>
    tile
      ? makeTile(node, character, size, mood)
      : new StrokeFigure(node, character, strokes, size, mood),
});
