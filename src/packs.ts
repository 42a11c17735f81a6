// Finds what the folders give: every `pack.ts`, and every level by its `record.ts`.
import { levels } from './levels/known';
import { clipsOf, type LevelFile, prefabOf } from './levels/record';
import type { Sound } from './stage/audio';
import type { Pack } from './stage/bundles';
import type { NodeData } from './stage/scene';

const packFiles = import.meta.glob<{ pack: Pack }>('./**/pack.ts', { eager: true });
const records = import.meta.glob<{ level: LevelFile }>('./levels/**/record.ts', { eager: true });
const scenes = import.meta.glob<{ scene: NodeData }>('./levels/**/scene.ts');
const sounds = import.meta.glob<{ sounds: Record<string, Sound> }>('./levels/**/sounds.ts');

const folderOf = (file: string) => file.slice(0, file.lastIndexOf('/'));

export { levels };
/** Where packs come from, for the build. */
export const folders: Record<string, string> = {};
export const packFolders: Record<string, string> = {};

function levelPack(folder: string, id: string, { record }: LevelFile): Pack {
  const scene = scenes[`${folder}/scene.ts`];
  if (!scene) throw new Error(`${folder} has no scene.ts`);
  const clips = sounds[`${folder}/sounds.ts`];
  return {
    id,
    prefabs: { [prefabOf(record)]: async () => (await scene()).scene },
    sounds: { [clipsOf(record)]: async () => (clips ? (await clips()).sounds : {}) },
  };
}

export const packs: Pack[] = [];
for (const [file, { pack }] of Object.entries(packFiles)) {
  packFolders[pack.id] = folderOf(file).replace('.', 'src');
  packs.push(pack);
}
for (const [file, { level }] of Object.entries(records)) {
  // `levels/record.ts` itself says what a record is.
  if (!level) continue;
  const folder = folderOf(file);
  const id = folder.slice(folder.lastIndexOf('/') + 1);
  levels[id] = level;
  folders[id] = folder.replace('.', 'src');
  packs.push(levelPack(folder, id, level));
}
