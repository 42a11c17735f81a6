// Finds what the folders give: every `pack.ts`, every level that has a folder with its `record.ts`,
// and the levels that a family makes from its tables.
import { index } from './levels';
import { levels } from './levels/known';
import { clipsOf, type Family, type KnownLevel, type LevelFile, prefabOf } from './levels/record';
import type { Sound } from './stage/audio';
import type { Pack } from './stage/bundles';
import type { NodeData } from './stage/scene';

/**
 * Vite turns each literal pattern into an object from path to module. Packs are eager because the
 * loop below reads their ids at once; the others stay functions that import a file when called.
 */
const packFiles = import.meta.glob<{ pack: Pack }>('./**/pack.ts', { eager: true });
const records = import.meta.glob<{ level: LevelFile }>('./levels/*/*/record.ts');
const scenes = import.meta.glob<{ scene: NodeData }>('./levels/*/*/scene.ts');
const sounds = import.meta.glob<{ sounds: Record<string, Sound> }>('./levels/*/*/sounds.ts');
const tables = import.meta.glob<{ table: never }>('./levels/*/tables/*.ts');
const families = import.meta.glob<{ family: Family<never> }>('./levels/*/family.ts');

/**
 * The last loop fills this object while the module loads, so whoever imports it from here gets the
 * levels of `index` too.
 */
export { levels };
/** Where packs come from, for the build. */
export const folders: Record<string, string> = {};
export const packFolders: Record<string, string> = {};
export const packs: Pack[] = [];
/** What is seen until the main menu stands: the page asks for all of it at once, sounds come later. */
export const firstPacks = ['start', 'frame', 'hall'];

interface Parts {
  load(): Promise<LevelFile>;
  scene(): Promise<NodeData>;
  sounds(): Promise<Record<string, Sound>>;
}

/**
 * A folder may do without `sounds.ts` and then gives {}; without a record or scene the call fails.
 */
const inFolder = (folder: string): Parts => ({
  load: async () => (await records[`${folder}/record.ts`]()).level,
  scene: async () => (await scenes[`${folder}/scene.ts`]()).scene,
  sounds: async () => (await sounds[`${folder}/sounds.ts`]?.())?.sounds ?? {},
});

function inTable(folder: string, name: string): Parts {
  // Fetches family and table side by side once a part is asked for, then lets the family make that
  // part.
  const made =
    <T>(make: (family: Family<never>, table: never) => T | Promise<T>) =>
    async (): Promise<T> => {
      const files = [families[`${folder}/family.ts`](), tables[`${folder}/tables/${name}.ts`]()];
      // The cast goes by place, so the family has to stay first in `files`.
      const [{ family }, { table }] = (await Promise.all(files)) as [
        { family: Family<never> },
        { table: never },
      ];
      return make(family, table);
    };
  return {
    load: made((family, table) => family.level(name, table)),
    scene: made((family, table) => family.scene(name, table)),
    sounds: made((family, table) => family.sounds(name, table)),
  };
}

/**
 * Enters a level twice: `levels` gets the way to its record, `packs` its scene and clips, under
 * names made from `known.record`.
 */
function addLevel(id: string, known: Omit<KnownLevel, 'load'>, parts: Parts): void {
  levels[id] = { ...known, load: parts.load };
  packs.push({
    id,
    commons: known.commons,
    isPassing: true,
    prefabs: { [prefabOf(known.record)]: parts.scene },
    sounds: { [clipsOf(known.record)]: parts.sounds },
    // What is said is also written.
    letters: async () => JSON.stringify([await parts.load(), await parts.sounds()]),
  });
}

const folderOf = (file: string) => file.slice(0, file.lastIndexOf('/'));

for (const [file, { pack }] of Object.entries(packFiles)) {
  // Only the first dot is replaced: './mainSound' becomes 'src/mainSound'.
  packFolders[pack.id] = folderOf(file).replace('.', 'src');
  packs.push(pack);
}
for (const [file, known] of Object.entries(index)) {
  // './words/tables/level31.ts' gives words, level31 and no `isRecord`, so its folder is that of
  // the family, './levels/words'. A path that ends in '/record.ts' leads to a folder of its own
  // below the family.
  const [, family, name, isRecord] =
    /^\.\/(\w+)\/(?:tables\/)?(\w+)(\/record)?\.ts$/.exec(file) ?? [];
  const folder = `./levels/${family}${isRecord ? `/${name}` : ''}`;
  folders[name] = folder.replace('.', 'src');
  addLevel(name, known, isRecord ? inFolder(folder) : inTable(folder, name));
}
