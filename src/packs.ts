// Finds what the folders give: every `pack.ts`, every level by its `record.ts`, and the levels that
// a `family.ts` makes from one table.
import { levels } from './levels/known';
import { clipsOf, type FamilyLevel, type LevelFile, prefabOf } from './levels/record';
import type { Sound } from './stage/audio';
import type { Pack } from './stage/bundles';
import type { NodeData } from './stage/scene';

const packFiles = import.meta.glob<{ pack: Pack }>('./**/pack.ts', { eager: true });
const records = import.meta.glob<{ level: LevelFile }>('./levels/**/record.ts', { eager: true });
const families = import.meta.glob<{ family: Record<string, FamilyLevel> }>(
  './levels/**/family.ts',
  { eager: true },
);
const scenes = import.meta.glob<{ scene: NodeData }>('./levels/**/scene.ts');
const sounds = import.meta.glob<{ sounds: Record<string, Sound> }>('./levels/**/sounds.ts');

const folderOf = (file: string) => file.slice(0, file.lastIndexOf('/'));

export { levels };
/** Where packs come from, for the build. */
export const folders: Record<string, string> = {};
export const packFolders: Record<string, string> = {};

function inFolder(folder: string, level: LevelFile): FamilyLevel {
  const scene = scenes[`${folder}/scene.ts`];
  if (!scene) throw new Error(`${folder} has no scene.ts`);
  const clips = sounds[`${folder}/sounds.ts`];
  return {
    level,
    scene: async () => (await scene()).scene,
    sounds: async () => (clips ? (await clips()).sounds : {}),
  };
}

export const packs: Pack[] = [];
for (const [file, { pack }] of Object.entries(packFiles)) {
  packFolders[pack.id] = folderOf(file).replace('.', 'src');
  packs.push(pack);
}
function addLevel(folder: string, id: string, { level, scene, sounds }: FamilyLevel): void {
  levels[id] = level;
  folders[id] = folder.replace('.', 'src');
  packs.push({
    id,
    isPassing: true,
    prefabs: { [prefabOf(level.record)]: scene },
    sounds: { [clipsOf(level.record)]: sounds },
    // What is said is also written.
    letters: async () => JSON.stringify([level, await sounds()]),
  });
}
for (const [file, { level }] of Object.entries(records)) {
  const folder = folderOf(file);
  // `levels/record.ts` itself says what a record is.
  if (level) addLevel(folder, folder.slice(folder.lastIndexOf('/') + 1), inFolder(folder, level));
}
for (const [file, { family }] of Object.entries(families)) {
  for (const [id, level] of Object.entries(family)) addLevel(folderOf(file), id, level);
}
