// What a build has to know of the game before it asks for single packs.
import { existsSync, readdirSync } from 'node:fs';
import { basename } from 'node:path';
import type { KnownLevel, LevelFile } from '../../src/levels/record';
import type { Pack } from '../../src/stage/bundles';
import { type GameCode, root } from '../game';
import { findTwins } from './twins';

export interface GameFile {
  packs: Pack[];
  firstPacks: string[];
  levels: Record<string, LevelFile>;
  folders: Record<string, string>;
  packFolders: Record<string, string>;
}

export interface Known {
  ids: string[];
  firstPacks: string[];
  /** Where levels and other packs come from. */
  folders: Record<string, string>;
  packFolders: Record<string, string>;
  /** What the first download says of the levels. */
  index: Record<string, Pick<KnownLevel, 'places'>>;
  /** Sounds that every script may ask for: the bundle, "/", the clip. */
  sharedSounds: string[];
}

/** The name of a level by its file. */
export const levelIn = (file: string): string => basename(file.replace(/\/record\.ts$/, ''), '.ts');

type Built = Pick<Known, 'ids' | 'index'>;
/** Without the levels in no list: only games under development know an address that opens them. */
export function forPlayers({ ids, index }: Built): Built {
  const files = Object.keys(index);
  const listed = files.filter((file) => Object.keys(index[file].places).length > 0);
  const left = new Set(files.filter((file) => !listed.includes(file)).map(levelIn));
  return {
    ids: ids.filter((id) => !left.has(id)),
    index: Object.fromEntries(listed.map((file) => [file, index[file]])),
  };
}

/** Those of the files that exist. */
export const there = (files: string[]) => files.filter((file) => existsSync(root + file));

/** The files whose texts a pack shows. */
export function filesOf(game: Known, id: string): string[] {
  const level = game.folders[id];
  const names = level
    ? ['family.ts', 'scene.ts', 'sounds.ts', 'record.ts', 'art.ts', `tables/${id}.ts`]
    : ['pack.ts', 'art.ts'];
  return there(names.map((name) => `${level ?? game.packFolders[id]}/${name}`));
}

export async function allImported(game: GameCode, files: string[]): Promise<Set<string>> {
  const all = new Set<string>();
  for (const file of files) for (const one of await game.importedBy(file)) all.add(one);
  return all;
}

export function knownPacks(game: GameCode): Promise<Known> {
  const files = readdirSync(`${root}src`, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .sort();
  return game.remember('game', files, async () => {
    const { packs, levels, folders, packFolders, firstPacks } =
      await game.load<GameFile>('src/packs.ts');
    findTwins(packs, levels);
    const { index } = await game.load<Pick<Known, 'index'>>('src/levels/index.ts');
    const shared = packs
      .filter(({ id }) => packFolders[id])
      .flatMap(({ sounds = {} }) => Object.entries(sounds))
      .map(async ([bundle, load]) => Object.keys(await load()).map((name) => `${bundle}/${name}`));
    const sharedSounds = (await Promise.all(shared)).flat();
    const ids = packs.map(({ id }) => id);
    const files = await allImported(game, ['src/packs.ts']);
    return { value: { ids, firstPacks, folders, packFolders, index, sharedSounds }, files };
  });
}
