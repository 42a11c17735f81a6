// The play scripts of a level: from its own folder, or made by its family from its table.
import { folders } from '../packs';
import type { Play } from './script';

type Plays = Play[] | ((table: never, level: string) => Play[]);

const files = import.meta.glob<{ plays: Plays }>('../levels/**/play.ts');
const tables = import.meta.glob<{ table: never }>('../levels/*/tables/*.ts');

export async function playsOf(level: string): Promise<Play[]> {
  const folder = folders[level].replace('src', '..');
  const load = files[`${folder}/play.ts`];
  const plays = load ? (await load()).plays : [];
  if (typeof plays !== 'function') return plays;
  return plays((await tables[`${folder}/tables/${level}.ts`]()).table, level);
}
