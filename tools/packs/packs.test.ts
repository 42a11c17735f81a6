/*
 * Builds packs with `Packer` from levels made up for the test, and checks the bytes or the message
 * of the failure. `gameWith` writes a folder into a temporary directory and returns a `GameCode`
 * that answers partly from memory and partly from the real sources. Its calls all write to the
 * same folder, so the latest call decides which script and table lie there.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { type Drawing, drawing, later } from '../../art/pictures/svg';
import type { LevelFile } from '../../src/levels/record';
import type { Sound } from '../../src/stage/audio';
import type { Pack } from '../../src/stage/bundles';
import { node } from '../../src/stage/scene';
import { picture } from '../../src/stage/words';
import { type GameCode, root } from '../game';
import { Packer } from './packs';
import { findTwins } from './twins';

const place = mkdtempSync(join(tmpdir(), 'packs-'));
afterAll(() => rmSync(place, { recursive: true }));

/**
 * Loaders by path, relative to this folder; none runs before it is called. That is why `load`
 * below puts `../../` before a name.
 */
const files = import.meta.glob([
  '../../src/{stage,engines}/**/*.ts',
  '../../src/play/everything.ts',
  '../../art/pictures/draw.ts',
]);

/** A game with one level or several in one folder, which holds a script, and pictures with a letter that no font has. */
function gameWith(
  pack: Partial<Pack>,
  script = '',
  table = '',
  ids = ['lake'],
  drawings: Record<string, Drawing> = {},
): GameCode {
  // The folder is `lake` whatever `ids` holds. `Packer` takes a folder as a level's own if its
  // path ends in the id, so of `lake` and `pond` only `lake` owns it.
  const folder = join(place, 'lake');
  mkdirSync(join(folder, 'tables'), { recursive: true });
  writeFileSync(join(folder, 'lake.ts'), script);
  writeFileSync(join(folder, 'art.ts'), 'א');
  writeFileSync(join(folder, 'tables', 'lake.ts'), table);
  // Only the first prefab counts. It is filed under each id, so that two levels need the same
  // pictures.
  const [scene] = Object.values(pack.prefabs ?? {});
  // There is no pack `start` here, so `Packer` knows of no letters that came earlier and leaves
  // none out.
  const known = {
    packs: [
      { id: 'pages' },
      ...ids.map((id) => ({ id, ...pack, prefabs: scene && { [id]: scene } })),
    ],
    levels: {},
    folders: Object.fromEntries(ids.map((id) => [id, relative(root, folder)])),
    packFolders: { pages: relative(root, folder) },
  };
  return {
    load: async <T>(file: string) => {
      if (file.endsWith('lake/art.ts')) return { drawings } as T;
      if (file === 'src/levels/index.ts') return { index: {} } as T;
      return (file === 'src/packs.ts' ? known : await files[`../../${file}`]()) as T;
    },
    // Keeps nothing: the needs are found anew for each `Packer`, and the files they depend on are
    // dropped.
    remember: async (_name, _given, find) => (await find()).value,
    importedBy: async (file) => new Set([root + file]),
    close: async () => {},
  };
}
/**
 * No drawing is called `duk` unless a test hands one to `gameWith`, so this scene serves both the
 * missing picture and the late one.
 */
const scene = { lake: async () => node('Lake', node('duck', picture('duk'))) };
const sounds = (file: string): Pack['sounds'] => ({
  lake: async () => ({ quack: { file, seconds: 1 } as Sound }),
});

test.each([
  ['a picture', gameWith({ prefabs: scene }), '"Lake": picture "duk": there is no such drawing'],
  [
    'the file of a sound',
    gameWith({ sounds: sounds('quak') }),
    'sound "quack" has no file art/sounds/files/quak.mp3',
  ],
  ['a letter', gameWith({ letters: async () => '鸭ก' }), 'The title font has no glyph for: ก'],
])('a build without %s names the folder and the thing', async (_, game, reason) => {
  // The text has to be only a part of the message, which may go on with the files that hold the
  // letter.
  await expect(new Packer(game).make('lake')).rejects.toThrow(`pack "lake": ${reason}`);
});

test.each(['tables/lake.ts', 'family.ts'])(
  'what only %s says needs its letters too',
  async (file) => {
    const game = gameWith({});
    // Written after `gameWith`, which makes the folder.
    writeFileSync(join(place, 'lake', file), '鸭ก');
    await expect(new Packer(game).make('lake')).rejects.toThrow(
      'The title font has no glyph for: ก',
    );
    // `gameWith` does not overwrite `family.ts`, so its letter would stop the builds of later
    // tests too.
    rmSync(join(place, 'lake', file));
  },
);

test.each([
  ["this.sound('quak')", 'sound "quak"'],
  ["await this.play('duck', 'Swim')", 'clip "Swim"'],
])('a script that asks for what is not there: %s', async (script, thing) => {
  const game = gameWith({ sounds: sounds('pop') }, script);
  await expect(new Packer(game).make('lake')).rejects.toThrow(
    `pack "lake": lake.ts: there is no ${thing}`,
  );
});

test('a picture that is seen late comes in a file of its own, and its size before it', async () => {
  const disc = drawing(40, 30, '<circle cx="20" cy="15" r="9"/>');
  const game = gameWith({ prefabs: scene }, '', '', ['lake'], { duk: later(disc) });
  // A pack starts with the length of its head in four bytes, big end first, then the head as JSON.
  // A head of 200 bytes ends before byte 204.
  const headOf = (pack: Buffer | null) =>
    JSON.parse(pack?.subarray(4, 4 + pack.readUInt32BE()).toString() ?? '{}');
  const packer = new Packer(game);
  const first = headOf(await packer.make('lake'));
  // The only drawing is late, so the first pack has no atlas. The four numbers are width, height,
  // x and y, the last two being 0 where a drawing has none.
  expect([first.atlases, first.later]).toEqual([[], { duk: [40, 30, 0, 0] }]);
  const [atlas] = headOf(await packer.makeLater('lake')).atlases;
  expect(Object.keys(atlas.frames)).toEqual(['duk']);
});

test('a copied level that kept something of its model is named with it', () => {
  const pack = (id: string, prefab: string) => ({ id, prefabs: { [prefab]: scene.lake } });
  const level = (place: number) => ({ places: { ruvi: place }, record: {} }) as LevelFile;
  // The first name in the message is the one that claimed the thing first, here `pond`.
  expect(() => findTwins([pack('pond', 'A/Lake'), pack('lake', 'A/Lake')], {})).toThrow(
    '"pond" and "lake" both have the prefab "A/Lake"',
  );
  expect(() => findTwins([], { pond: level(8), lake: level(8) })).toThrow(
    '"pond" and "lake" both have place 8 of the list "ruvi"',
  );
});

test('letters of the second font come with the level, also those that its neighbours need', async () => {
  const prefabs = {
    shore: async () => node('Shore', node('paper', picture('backdrop-paper-red'))),
  };
  const pack = { prefabs, letters: async () => '鸭' };
  const game = gameWith(pack, '', "family: 'text'", ['lake', 'pond']);
  const packer = new Packer(game);
  // Has to come before `make`, which then asks the shared parts what this pack itself must hold.
  await packer.share();
  const made = await packer.make('lake');
  const { fonts } = JSON.parse(made.subarray(4, 4 + made.readUInt32BE()).toString());
  // U+9e2d is 鸭, written as `rangeOf` does, in small hex digits.
  expect(fonts.find(({ family }: { family: string }) => family === 'text').range).toContain(
    'U+9e2d',
  );
});
