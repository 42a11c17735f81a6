// The play scripts of a level: from its own folder, or made by its family from its table.
import { folders } from '../packs';
import type { Play } from './script';

type Plays = Play[] | ((table: never, level: string) => Play[]);

interface PlayFile {
  plays: Plays;
  /** Weaknesses of a hand that the level does not forgive, and why. */
  notFor?: Record<string, string>;
}

const files = import.meta.glob<PlayFile>('../levels/**/play.ts');
const tables = import.meta.glob<{ table: never }>('../levels/*/tables/*.ts');

const folderOf = (level: string) => folders[level].replace('src', '..');

/** What a level can't forgive a clumsy hand, and why. */
export async function excusesOf(level: string): Promise<Record<string, string>> {
  return (await files[`${folderOf(level)}/play.ts`]?.())?.notFor ?? {};
}

export async function playsOf(level: string): Promise<Play[]> {
  const folder = folderOf(level);
  const load = files[`${folder}/play.ts`];
  const plays = load ? (await load()).plays : [];
  if (typeof plays !== 'function') return plays;
  return plays((await tables[`${folder}/tables/${level}.ts`]()).table, level);
}
