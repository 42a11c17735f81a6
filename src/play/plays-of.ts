// The play scripts of a level: from its own folder, or made by its family from its table.
import { folders } from '../packs';
import type { Play } from './script';

/** A family makes it from the level's table. */
type ByTable<T extends object> = T | ((table: never, level: string) => T);

interface PlayFile {
  plays: ByTable<Play[]>;
  /** Weaknesses of a hand that the level does not forgive, and why. */
  notFor?: ByTable<Record<string, string>>;
}

const files = import.meta.glob<PlayFile>('../levels/**/play.ts');
const tables = import.meta.glob<{ table: never }>('../levels/*/tables/*.ts');

const folderOf = (level: string) => folders[level].replace('src', '..');

async function madeFor<T extends object>(level: string, told: ByTable<T>): Promise<T> {
  if (typeof told !== 'function') return told;
  return told((await tables[`${folderOf(level)}/tables/${level}.ts`]()).table, level);
}

/** What a level can't forgive a clumsy hand, and why. */
export async function excusesOf(level: string): Promise<Record<string, string>> {
  const file = await files[`${folderOf(level)}/play.ts`]?.();
  return madeFor(level, file?.notFor ?? {});
}

export async function playsOf(level: string): Promise<Play[]> {
  const file = await files[`${folderOf(level)}/play.ts`]?.();
  return madeFor(level, file?.plays ?? []);
}
