// Makes the packs that the game fetches: one file with the pictures, letters and sounds of a folder.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { cutFont, type Family } from '../art/fonts/cut';
import type { LevelFile } from '../src/levels/record';
import type { Sound } from '../src/stage/audio';
import type { Pack } from '../src/stage/bundles';
import { makeAtlases } from './atlas';
import { type GameCode, root } from './game';
import { keepFile } from './keep';
import { filesWith, latin } from './letters';
import { type Needs, needsOf } from './needs';
import { plainError } from './plainError';
import { findTwins } from './twins';

const cache = `${root}built/packs/`;
/** Another number makes all packs anew, after a change in how they are made. */
const edition = 13;
/** The pack that every start fetches first; its letters need not come again. */
const firstPack = 'start';

/** The files whose texts a pack shows. */
function filesOf(game: Known, { id }: Pack): string[] {
  const level = game.folders[id];
  const folder = level ?? game.packFolders[id];
  const names = level ? ['scene.ts', 'sounds.ts', 'record.ts', 'art.ts'] : ['pack.ts', 'art.ts'];
  return names.map((name) => `${folder}/${name}`).filter((file) => existsSync(root + file));
}

interface Known {
  packs: Pack[];
  firstPacks: string[];
  levels: Record<string, LevelFile>;
  folders: Record<string, string>;
  packFolders: Record<string, string>;
}

export async function knownPacks(game: GameCode): Promise<Known> {
  const known = await game.load<Known>('src/packs.ts');
  findTwins(known.packs, known.levels);
  return known;
}

interface Part {
  entry: Record<string, unknown>;
  data: Buffer;
}

export function join(atlases: Part[], fonts: Part[], sounds: Part[], speaks = false): Buffer {
  const list = (parts: Part[]) =>
    parts.map(({ entry, data }) => ({ bytes: data.length, ...entry }));
  const contents = { atlases: list(atlases), fonts: list(fonts), sounds: list(sounds), speaks };
  const header = Buffer.from(JSON.stringify(contents));
  const length = Buffer.alloc(4);
  length.writeUInt32BE(header.length);
  const data = [...atlases, ...fonts, ...sounds].map((part) => part.data);
  return Buffer.concat([length, header, ...data]);
}

/** The form in which a page is told which letters a font has. */
const rangeOf = (letters: string[]) =>
  letters.map((letter) => `U+${letter.codePointAt(0)?.toString(16)}`).join();

async function fontPart(family: Family, letters: string[]): Promise<Part> {
  try {
    return { entry: { family, range: rangeOf(letters) }, data: await cutFont(family, letters) };
  } catch (error) {
    const { message } = error as Error;
    const missing = letters.filter((letter) => letter > '~' && message.includes(letter));
    throw new Error([message, ...filesWith(missing)].join(', '), { cause: error });
  }
}

const soundPart = ({ name, file, text }: Needs['sounds'][number]): Part => {
  const path = `art/sounds/${text ? 'voices' : 'files'}/${file}.mp3`;
  if (!existsSync(root + path)) {
    throw new Error(
      `sound "${name}" has no file ${path}${text ? '; npm run voices makes it' : ''}`,
    );
  }
  return { entry: { name: file }, data: readFileSync(root + path) };
};

/** Each file once. */
const filesOnce = (sounds: Needs['sounds']) => [
  ...new Map(sounds.map((sound) => [sound.file, sound])).values(),
];
/** Music is long; it lies beside the packs. */
const isMusic = ({ file }: Sound) => file.startsWith('music-');

/** Says in which folder something is wrong. */
async function inPack<T>(id: string, make: () => Promise<T>): Promise<T> {
  try {
    return await make();
  } catch (error) {
    const message = `pack "${id}": ${(error as Error).message}`;
    let reason = error as Error;
    while (reason.cause instanceof Error) reason = reason.cause;
    // Faulty code needs its trace. A name that does not exist is told in one line.
    if (reason.constructor !== Error) throw new Error(message, { cause: reason });
    throw plainError(message);
  }
}

export class Packer {
  private first: Promise<Set<string>> | null = null;

  constructor(private readonly game: GameCode) {}

  private async needs(id: string): Promise<Needs> {
    const known = await knownPacks(this.game);
    const pack = known.packs.find((one) => one.id === id);
    if (!pack) throw new Error(`no pack "${id}"`);
    // Families share a folder, and each of their levels has only some of its sounds.
    const folder = known.folders[id];
    const own = folder?.endsWith(`/${id}`) ? root + folder : undefined;
    return needsOf(this.game, pack, filesOf(known, pack), own);
  }

  /** The stand-ins for spoken lines, if it has any. */
  async makeVoices(id: string): Promise<Buffer | null> {
    return inPack(id, async () => {
      const lines = filesOnce((await this.needs(id)).sounds.filter(({ text }) => text));
      return lines.length > 0 ? join([], [], lines.map(soundPart)) : null;
    });
  }

  /** Pictures, letters and noises; the same content is made only once. */
  make(id: string): Promise<Buffer> {
    return inPack(id, () => this.makePack(id));
  }

  private async makePack(id: string): Promise<Buffer> {
    const needs = await this.needs(id);
    const known = id === firstPack ? new Set<string>() : await this.firstLetters();
    const all = [...latin, ...needs.letters];
    const letters = all.filter((letter) => !known.has(letter)).sort();
    const noises = needs.sounds.filter((sound) => !sound.text && !isMusic(sound));
    const sounds = filesOnce(noises).map(soundPart);

    const speaks = needs.sounds.some(({ text }) => text);
    const hash = createHash('sha256')
      .update(letters.join(''))
      .update(`${edition} ${needs.bookFont} ${speaks}`);
    for (const [name, { svg, pixels }] of needs.drawings) hash.update(`${name}${svg}${pixels}`);
    for (const { data } of sounds) hash.update(data);
    const file = `${cache}${id}-${hash.digest('hex').slice(0, 16)}.pack`;
    if (existsSync(file)) return readFileSync(file);

    const atlases = await makeAtlases(needs.drawings);
    const fonts = letters.length > 0 ? [await fontPart('title', letters)] : [];
    // The first pack has the letters of titles only.
    if (needs.bookFont) fonts.push(await fontPart('text', all));
    const images = atlases.map(({ image, frames }) => ({ entry: { frames }, data: image }));
    const pack = join(images, fonts, sounds, speaks);
    keepFile(file, pack);
    return pack;
  }

  private firstLetters(): Promise<Set<string>> {
    this.first ??= this.needs(firstPack).then(
      ({ letters }) => new Set([...latin, ...letters]),
      () => new Set(),
    );
    return this.first;
  }
}
