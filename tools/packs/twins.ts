// A copied level that still has the name or the place of its model would keep the game from starting.
import type { LevelFile } from '../../src/levels/record';
import type { Pack } from '../../src/stage/bundles';
import { plainError } from './plainError';

/** Throws when two packs give the same thing, and says which ones. */
export function findTwins(packs: Pack[], levels: Record<string, LevelFile>): void {
  const owners = new Map<string, string>();
  const claim = (thing: string, owner: string) => {
    const other = owners.get(thing);
    if (other) throw plainError(`"${other}" and "${owner}" both have ${thing}`);
    owners.set(thing, owner);
  };
  for (const { id, prefabs = {}, scenes = {} } of packs) {
    for (const name of Object.keys(prefabs)) claim(`the prefab "${name}"`, id);
    for (const name of Object.keys(scenes)) claim(`the scene "${name}"`, id);
  }
  for (const [id, { places }] of Object.entries(levels)) {
    for (const [list, taken] of Object.entries(places)) {
      for (const place of [taken].flat()) claim(`place ${place} of the list "${list}"`, id);
    }
  }
}
