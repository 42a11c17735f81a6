// The letters that a pack needs, found in the texts of its files.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Pack } from '../../src/stage/bundles';
import { type GameCode, root } from '../game';

export const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));

export interface Letters {
  letters: string[];
  /** Those that may appear in the second font. */
  bookLetters: string[];
}

/** Everything that is not plain Latin, and of that only what the game's own texts can hold. */
const lettersIn = (text: string) =>
  [...text].filter((sign) => sign > '\u00a0' && !/\p{Emoji_Presentation}/u.test(sign));

/** The configurations of all hosts: they hold the notice in the menu. */
const configurations = readdirSync(`${root}public/oss`, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.json'))
  .map((file) => `public/oss/${file}`);
/** What a publisher fills in, by the folder that shows it. */
const filledIn: Record<string, string[]> = {
  'src/OvScripts/policy': ['src/engines/configs/settings.ts'],
  'src/XqModuleRes': configurations,
};
export const filledInFor = (files: string[]): string[] =>
  [...new Set(files.map(dirname))].flatMap((folder) => filledIn[folder] ?? []);

const isOfWriting = (file: string) => file.startsWith('src/levels/handwriting/');

export async function lettersOf(game: GameCode, pack: Pack, files: string[]): Promise<Letters> {
  const filled = filledInFor(files).map((file) => readFileSync(root + file, 'utf8'));
  const own = lettersIn([await pack.letters?.(), ...filled].join(''));
  const [letters, book] = [new Set(own), new Set(own)];
  let hasBook = false;
  const near = files.map((file) => root + (/^src\/levels\/\w+/.exec(file)?.[0] ?? dirname(file)));
  const all = new Set<string>();
  for (const file of files) for (const one of await game.importedBy(file)) all.add(one);
  for (const file of all) {
    if (!file.endsWith('.ts') || file.includes('node_modules')) continue;
    // Other levels' records are known everywhere and shown nowhere else, and so are the characters
    // that can be written.
    if (file.endsWith('/record.ts') && !files.some((own) => file.endsWith(own))) continue;
    if (/\/configs\/zi\w+\.ts$/.test(file) && !files.some(isOfWriting)) continue;
    const source = readFileSync(file, 'utf8');
    const namesBook = /family: .*'(text|device)'/.test(source);
    hasBook ||= namesBook;
    // Pages and boards of the whole game are written in the first font.
    const isNear = namesBook || near.some((folder) => file.startsWith(`${folder}/`));
    for (const letter of lettersIn(source)) {
      letters.add(letter);
      if (isNear) book.add(letter);
    }
  }
  return { letters: [...letters], bookLetters: hasBook ? [...latin, ...book] : [] };
}

/** The files of the game in which one of these letters stands. */
export const filesWith = (letters: string[]): string[] =>
  readdirSync(`${root}src`, { recursive: true })
    .map((file) => `src/${file}`)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .concat(configurations)
    .filter((file) => {
      const source = readFileSync(root + file, 'utf8');
      return letters.some((letter) => source.includes(letter));
    });
