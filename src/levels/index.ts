// What is known of every level from the start on, by its file. A build works this out once and ships
// the result in place of this module (tools/packs/pack-plugin.ts).
import { type Family, type KnownLevel, knownOf, type LevelFile } from './record';

const records = import.meta.glob<{ level: LevelFile }>('./*/*/record.ts', { eager: true });
const tables = import.meta.glob<{ table: never }>('./*/tables/*.ts', { eager: true });
const families = import.meta.glob<{ family: Family<never> }>('./*/family.ts', { eager: true });

export const index: Record<string, Omit<KnownLevel, 'load'>> = {};
for (const [file, { level }] of Object.entries(records)) index[file] = knownOf(level);
for (const [file, { table }] of Object.entries(tables)) {
  const [, folder, name] = /^\.\/(\w+)\/tables\/(\w+)\.ts$/.exec(file) ?? [];
  index[file] = knownOf(families[`./${folder}/family.ts`].family.level(name, table));
}
