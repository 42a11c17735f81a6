// What levels share lies in packs that stay in the browser: one with what many need, and one for
// each backdrop before which several levels play.
import type { Drawing } from '../../art/pictures/svg';
import type { Needs } from './needs';

export interface Commons {
  /** What each pack has to hold itself. */
  parts: Map<string, Needs>;
  /** The common packs that a level needs besides its own. */
  of: Record<string, string[]>;
}

/** Things that at least so many need, each as all of them ask for it. */
function neededBy<T>(least: number, all: Needs[], listOf: (needs: Needs) => [string, T][]) {
  const wanted = new Map<string, T[]>();
  for (const needs of all) {
    for (const [name, thing] of listOf(needs)) {
      wanted.set(name, [...(wanted.get(name) ?? []), thing]);
    }
  }
  return [...wanted].filter(([, things]) => things.length >= least);
}

const isSame = (drawings: Drawing[]) => drawings.every(({ svg }) => svg === drawings[0].svg);

/** In as many pixels as the level needs that shows it largest. */
const finest = (drawings: Drawing[]) =>
  drawings.reduce((a, b) => ((b.pixels ?? 0) > (a.pixels ?? 0) ? b : a));

const noises = ({ sounds }: Needs) => sounds.filter(({ text }) => !text);

const sharedBy = (least: number, all: Needs[]): Needs => ({
  drawings: neededBy(least, all, ({ drawings }) => drawings)
    .filter(([, drawings]) => isSame(drawings))
    .map(([name, drawings]) => [name, finest(drawings)]),
  sounds: neededBy(least, all, (needs) => noises(needs).map((sound) => [sound.file, sound])).map(
    ([, [sound]]) => sound,
  ),
  letters: neededBy(least, all, ({ letters }) => letters.map((letter) => [letter, letter])).map(
    ([letter]) => letter,
  ),
  bookLetters: [],
});

/** A common pack pays when it spares this many others. */
const many = 10;

/** `first` is where newcomers begin: it shares nothing, so that it opens soonest. */
export function findCommons(levels: Map<string, Needs>, first?: string): Commons {
  const usual = sharedBy(many, [...levels.values()]);
  const commons: Commons = { parts: new Map([['usual', usual]]), of: {} };
  const places = new Map<string, string[]>();
  for (const [id, needs] of levels) {
    if (id === first) continue;
    commons.parts.set(id, without(needs, usual));
    commons.of[id] = ['usual'];
    const place = needs.drawings.find(([name]) => name.startsWith('backdrop-'))?.[0];
    if (place) places.set(place, [...(places.get(place) ?? []), id]);
  }
  for (const [place, ids] of places) {
    if (ids.length === 1) continue;
    const group = ids.map((id) => commons.parts.get(id) as Needs);
    const common = sharedBy(Math.floor(ids.length / 2) + 1, group);
    commons.parts.set(place, common);
    ids.forEach((id, i) => {
      commons.parts.set(id, without(group[i], common));
      commons.of[id].push(place);
    });
  }
  return commons;
}

/** What is left to bring along where a common pack is there. */
function without(needs: Needs, common: Needs): Needs {
  const drawn = new Set(common.drawings.map(([name]) => name));
  const heard = new Set(common.sounds.map(({ file }) => file));
  const written = new Set(common.letters);
  return {
    ...needs,
    drawings: needs.drawings.filter(([name]) => !drawn.has(name)),
    sounds: needs.sounds.filter(({ file }) => !heard.has(file)),
    letters: needs.letters.filter((letter) => !written.has(letter)),
  };
}
