// Levels before the same backdrop need much alike. That comes as a pack of its own and stays in the
// browser: a level is then its own pack and at most one common one.
import type { Drawing } from '../art/pictures/draw';
import type { Needs } from './needs';

/** The name of a copy that measurements make of a level. Some families read a number in it. */
export const copied = (id: string, copy: number): string => `${id}00000${copy}`;
/** Copies are no further levels that need the same. */
export const modelOf = (id: string): string => id.replace(/00000\d$/, '');

export interface Commons {
  /** What each common pack holds, by its name. */
  packs: Record<string, Needs>;
  /** The common pack of a level. */
  of: Record<string, string>;
}

/** Those that most of the levels need. */
function mostNeed<T>(levels: [string, Needs][], listOf: (needs: Needs) => [string, T][]) {
  const users = new Map<string, { models: Set<string>; things: T[] }>();
  for (const [id, needs] of levels) {
    for (const [name, thing] of listOf(needs)) {
      const user = users.get(name) ?? { models: new Set(), things: [] };
      users.set(name, user);
      user.models.add(modelOf(id));
      user.things.push(thing);
    }
  }
  const all = new Set(levels.map(([id]) => modelOf(id))).size;
  return [...users].filter(([, { models }]) => models.size > all / 2);
}

const isSame = (drawings: Drawing[]) => drawings.every(({ svg }) => svg === drawings[0].svg);

/** In as many pixels as the level needs that shows it largest. */
const finest = (drawings: Drawing[]) =>
  drawings.reduce((a, b) => ((b.pixels ?? 0) > (a.pixels ?? 0) ? b : a));

const noises = ({ sounds }: Needs) => sounds.filter(({ text }) => !text);

export function findCommons(levels: Map<string, Needs>): Commons {
  const places = new Map<string, [string, Needs][]>();
  for (const level of levels) {
    const backdrop = level[1].drawings.find(([name]) => name.startsWith('backdrop-'))?.[0];
    if (backdrop) places.set(backdrop, [...(places.get(backdrop) ?? []), level]);
  }
  const commons: Commons = { packs: {}, of: {} };
  for (const [place, group] of places) {
    if (new Set(group.map(([id]) => modelOf(id))).size === 1) continue;
    commons.packs[place] = {
      drawings: mostNeed(group, ({ drawings }) => drawings)
        .filter(([, { things }]) => isSame(things))
        .map(([name, { things }]) => [name, finest(things)]),
      sounds: mostNeed(group, (needs) => noises(needs).map((sound) => [sound.file, sound])).map(
        ([, { things }]) => things[0],
      ),
      letters: mostNeed(group, ({ letters }) => letters.map((letter) => [letter, letter])).map(
        ([letter]) => letter,
      ),
      bookFont: false,
    };
    for (const [id] of group) commons.of[id] = place;
  }
  return commons;
}

/** What a level needs besides its common pack. */
export function without(needs: Needs, common: Needs): Needs {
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
