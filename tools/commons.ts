// What levels share lies in packs that stay in the browser. Many things are needed everywhere: they
// come with the pages around a level. Levels before the same backdrop need much alike: that is a pack
// of its own. A level is then its own pack, that of its place and the one that is there already.
import type { Drawing } from '../art/pictures/draw';
import type { Needs } from './needs';

export interface Commons {
  /** What each pack has to hold itself. */
  parts: Map<string, Needs>;
  /** The common pack of a level's place. */
  of: Record<string, string>;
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

/** `pages` is the pack that every level brings along. */
export function findCommons(levels: Map<string, Needs>, pages: string, own: Needs): Commons {
  const usual = sharedBy(many, [own, ...levels.values()]);
  const commons: Commons = { parts: new Map([[pages, both(usual, without(own, usual))]]), of: {} };
  const places = new Map<string, string[]>();
  for (const [id, needs] of levels) {
    commons.parts.set(id, without(needs, usual));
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
      commons.of[id] = place;
    });
  }
  return commons;
}

const both = (a: Needs, b: Needs): Needs => ({
  drawings: [...a.drawings, ...b.drawings],
  sounds: [...a.sounds, ...b.sounds],
  letters: [...a.letters, ...b.letters],
  bookLetters: [...a.bookLetters, ...b.bookLetters],
});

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
