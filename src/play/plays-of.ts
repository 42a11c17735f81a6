// The play scripts of a level: from its own folder, or from that of its family.
import { folders } from '../packs';
import type { Play } from './script';

const files = import.meta.glob<{ plays: Play[] | ((level: string) => Play[]) }>(
  '../levels/**/play.ts',
);

export async function playsOf(level: string): Promise<Play[]> {
  const load = files[`${folders[level].replace('src', '..')}/play.ts`];
  const plays = load ? (await load()).plays : [];
  return typeof plays === 'function' ? plays(level) : plays;
}
