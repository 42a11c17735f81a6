// What stands on the contact sheets: every motion on an animal or thing, a person and a character,
// and every effect.
import { effectNames } from '../../src/kit/effects';
import { actor, effect, letter, person } from '../../src/kit/figures';
import * as motions from '../../src/kit/motions';
import type { SizedFigure } from '../../src/kit/puppet';
import type { Clip } from '../../src/stage/clip';

export interface Row {
  label: string;
  figure: SizedFigure;
  clip: Clip;
}

/**
 * These exports are taken out because what remains is called below without arguments to get a
 * clip. A new export of the motions that is no such maker has to be added here.
 */
const { left, feeling, holding, showing, coloured, motion, ...rest } = motions;
/**
 * Arguments typed as never let makers with different parameters stand in one table.
 */
const made: Record<string, (...args: never[]) => Clip> = rest;

/** Every motion as a level gets it when it says nothing more. */
export const clips: Record<string, Clip> = Object.fromEntries(
  Object.entries(made).map(([name, make]) => [
    name,
    name === 'become' ? motions.become('hatching-chick') : make(),
  ]),
);

/** Who shows a motion best; all others come from the short list. */
const actors: Record<string, string> = {
  become: 'egg',
  pour: 'flip:teapot',
  burn: 'wood',
  flicker: 'fire',
  bend: 'candle',
  swim: 'duck',
  sway: 'sunflower',
  swing: 'red-paper-lantern',
  float: 'ghost',
  fly: 'bird',
  flyOff: 'bird',
  grow: 'deciduous-tree',
  shatter: 'amphora',
  explode: 'bomb',
  beat: 'red-heart',
  appear: 'pot-of-food',
  spin: 'coin',
  roll: 'soccer-ball',
  flush: 'hot-pepper',
};
const animals = ['dog', 'cat', 'rabbit', 'mouse', 'pig', 'ox', 'rooster'];
const people = ['man', 'woman', 'boy', 'girl', 'grandpa', 'grandma', 'scholar', 'general'];
const characters = ['人', '好', '大', '走', '火', '怒', '犬', '妖', '心', '天'];

/**
 * The list starts again at its end: with seven animals, i = 9 gives 9 % 7 = 2, the rabbit. The
 * list must not be empty.
 */
const pick = <T>(list: T[], i: number): T => list[i % list.length];
/**
 * The place of a motion in this list decides who shows it and which row number it has, so an added
 * motion can shift those after it.
 */
const names = Object.keys(clips);
/**
 * The figure gets just the one clip it is to show. The label joins performer and motion, as in
 * "duck swim", and is what the filters of the command line are compared with.
 */
const row = (
  label: string,
  name: string,
  figure: (clips: Record<string, Clip>) => SizedFigure,
) => ({
  label: `${label} ${name}`,
  clip: clips[name],
  figure: figure({ [name]: clips[name] }),
});

/**
 * The keys serve as filters and as part of the file names. The rows are made on call, so a sheet
 * that is filtered out costs nothing.
 */
export const sheets: Record<string, () => Row[]> = {
  actors: () =>
    names.map((name, i) => {
      // A motion with its own actor still uses up its turn among the animals, since i counts all
      // motions.
      const picture = actors[name] ?? pick(animals, i);
      return row(picture, name, (own) => actor(picture, own));
    }),
  people: () =>
    names.map((name, i) => row(pick(people, i), name, (own) => person(pick(people, i), own))),
  letters: () =>
    names.map((name, i) => {
      const character = pick(characters, i);
      return row(character, name, (own) => letter(character, own));
    }),
  effects: () =>
    effectNames.map((name) => {
      // An effect brings its own clip, so it needs neither a motion from the list nor row().
      const figure = effect(name);
      return { label: name, figure, clip: figure.clips.animation };
    }),
};
