// Makes the packs that the game fetches: one file with the pictures, letters and sounds of a folder.
import { createHash, type Hash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { cutFont, type Family } from '../../art/fonts/cut';
import { recordingOf } from '../../art/sounds/recordings';
import type { Sound } from '../../src/stage/audio';
import { type GameCode, root } from '../game';
import { keepFile } from '../keep';
import { makeAtlases } from './atlas';
import { type Commons, findCommons } from './commons';
import { join, type Part } from './join';
import {
  allImported,
  filesOf,
  type GameFile,
  type Known,
  knownPacks,
  levelIn,
  there,
} from './known';
import { filesWith, filledInFor, latin } from './letters';
import { type Needs, needsOf } from './needs';
import { plainError } from './plainError';

const cache = `${root}built/packs/`;
/** Another number makes all packs anew, after a change in how they are made. */
const edition = 16;
/** So many bytes of noises do not keep a level waiting; more of them come after it. */
const fewNoises = 12_000;
/** The pack that every start fetches first; its letters need not come again. */
const firstPack = 'start';

interface Contents {
  drawings: Needs['drawings'];
  sounds: Part[];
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
  const noise = `art/sounds/files/${file}.mp3`;
  const path = text ? recordingOf(file) : there([noise]).map((one) => root + one)[0];
  if (!path) {
    throw new Error(
      text
        ? `sound "${name}" has no recording ${file}; npm run voices makes it`
        : `sound "${name}" has no file ${noise}`,
    );
  }
  return { entry: { name: file }, data: readFileSync(path) };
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

/** What draws and shows everything in a pack. */
const makers = ['art/pictures/draw.ts', 'src/play/everything.ts'];
/** What finds out needs, besides the game itself. */
const finders = ['needs.ts', 'letters.ts', 'names.ts'].map((name) => `${root}tools/packs/${name}`);

export class Packer {
  private known: Promise<Known> | null = null;
  private first: Promise<Set<string>> | null = null;
  private readonly found = new Map<string, Promise<Needs>>();
  private commons: Commons = { parts: new Map(), of: {} };

  constructor(private readonly game: GameCode) {}

  /** From now on levels share what several of them need. Has to know all levels. */
  async share(): Promise<Commons> {
    const { ids, folders, index } = await knownPacks(this.game);
    const [first = ''] = Object.keys(index).filter((file) => index[file].places.normal === 1);
    const levels = new Map<string, Needs>();
    for (const id of ids.filter((one) => folders[one])) {
      levels.set(id, await inPack(id, () => this.needs(id)));
    }
    this.commons = findCommons(levels, levelIn(first));
    return this.commons;
  }

  /** What the pack itself has to hold. */
  private async part(id: string): Promise<Needs> {
    return this.commons.parts.get(id) ?? this.needs(id);
  }

  private needs(id: string): Promise<Needs> {
    const needs = this.found.get(id) ?? this.findNeeds(id);
    this.found.set(id, needs);
    return needs;
  }

  private async findNeeds(id: string): Promise<Needs> {
    const { game } = this;
    this.known ??= knownPacks(game);
    const known = await this.known;
    const folder = known.folders[id];
    const files = filesOf(known, id);
    // Menus show what is known of all levels.
    const given = [files, known.sharedSounds, folder ? null : known.index];
    return game.remember(`needs-${id}`, given, async () => {
      const { packs } = await game.load<GameFile>('src/packs.ts');
      const pack = packs.find((one) => one.id === id);
      if (!pack) throw new Error(`no pack "${id}"`);
      // Families share a folder, and each of their levels has only some of its sounds.
      const isOwn = folder?.endsWith(`/${id}`);
      const scripts = { folder: root + folder, shared: known.sharedSounds };
      const value = await needsOf(game, pack, files, isOwn ? scripts : undefined);
      const family = there([`${folder}/family.ts`]);
      const read = await allImported(game, [...files, ...family, ...makers]);
      const filled = filledInFor(files).map((file) => root + file);
      const own = isOwn ? readdirSync(root + folder).map((file) => `${root}${folder}/${file}`) : [];
      return {
        value,
        files: new Set([...read, ...own, ...filled, ...finders, `${root}package-lock.json`]),
      };
    });
  }

  /** The stand-ins for spoken lines, if it has any. */
  async makeVoices(id: string): Promise<Buffer | null> {
    return inPack(id, async () => {
      const lines = filesOnce((await this.part(id)).sounds.filter(({ text }) => text));
      return lines.length > 0 ? join([], [], lines.map(soundPart)) : null;
    });
  }

  /** Pictures, letters and noises; the same content is made only once. */
  make(id: string): Promise<Buffer> {
    return inPack(id, () => this.makePack(id));
  }

  /** What of it may come after the level has opened, if anything. */
  async makeLater(id: string): Promise<Buffer | null> {
    return inPack(id, async () => {
      const { drawings, sounds } = (await this.contentsOf(id)).later;
      if (drawings.length + sounds.length === 0) return null;
      return this.keep(createHash('sha256').update(`${edition} later`), drawings, sounds, {});
    });
  }

  private async contentsOf(id: string): Promise<Record<'first' | 'later', Contents>> {
    const { drawings, sounds } = await this.part(id);
    const noises = filesOnce(sounds.filter((sound) => !sound.text && !isMusic(sound)));
    const parts = noises.map(soundPart);
    const isOfLevels = this.commons.parts.has(id) || !!(await this.known)?.folders[id];
    const isHeavy = isOfLevels && parts.reduce((sum, { data }) => sum + data.length, 0) > fewNoises;
    const come = (isLate: boolean) => drawings.filter(([, { later }]) => !!later === isLate);
    return {
      first: { drawings: come(false), sounds: isHeavy ? [] : parts },
      later: { drawings: come(true), sounds: isHeavy ? parts : [] },
    };
  }

  private async makePack(id: string): Promise<Buffer> {
    const needs = await this.part(id);
    const known = id === firstPack ? new Set<string>() : await this.firstLetters();
    const letters = [...latin, ...needs.letters].filter((letter) => !known.has(letter)).sort();
    const { first, later } = await this.contentsOf(id);
    const sizes = later.drawings.map(([name, { width, height, x = 0, y = 0 }]) => [
      name,
      [width, height, x, y].map((size) => Math.round(size * 100) / 100),
    ]);
    const isAll = later.drawings.length + later.sounds.length === 0;

    const speaks = needs.sounds.some(({ text }) => text);
    const hash = createHash('sha256')
      .update(letters.join(''))
      .update(`${edition} ${needs.bookLetters.join('')} ${speaks}`);
    if (!isAll) hash.update(JSON.stringify(sizes));
    return this.keep(
      hash,
      first.drawings,
      first.sounds,
      { speaks, later: isAll ? undefined : Object.fromEntries(sizes) },
      async () => {
        const fonts = letters.length > 0 ? [await fontPart('title', letters)] : [];
        if (needs.bookLetters.length > 0) fonts.push(await fontPart('text', needs.bookLetters));
        return fonts;
      },
    );
  }

  /** The pack that was made of the same things before, or a new one. */
  private async keep(
    hash: Hash,
    drawings: Needs['drawings'],
    sounds: Part[],
    followers: Parameters<typeof join>[3],
    makeFonts: () => Promise<Part[]> = async () => [],
  ): Promise<Buffer> {
    for (const [name, { svg, pixels }] of drawings) hash.update(`${name}${svg}${pixels}`);
    for (const { data } of sounds) hash.update(data);
    const file = `${cache}${hash.digest('hex').slice(0, 20)}.pack`;
    if (existsSync(file)) return readFileSync(file);

    const atlases = await makeAtlases(new Map(drawings));
    const fonts = await makeFonts();
    const images = atlases.map(({ image, frames }) => ({ entry: { frames }, data: image }));
    const pack = join(images, fonts, sounds, followers);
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
