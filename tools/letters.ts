// The letters that a pack needs, found in the texts of its files.
import { readFileSync } from 'node:fs';
import type { Pack } from '../src/stage/bundles';
import { type GameCode, root } from './game';

export const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));

export interface Letters {
  /** Each with the file that it stands in. */
  letters: Map<string, string>;
  /** Whether longer texts in the second font appear. */
  bookFont: boolean;
}

/** Everything that is not plain Latin, and of that only what the game's own texts can hold. */
const lettersIn = (text: string) => [...text].filter((sign) => sign > '\u00a0');

export async function lettersOf(game: GameCode, pack: Pack, files: string[]): Promise<Letters> {
  const letters = new Map<string, string>();
  const add = (text: string, file: string) => {
    for (const letter of lettersIn(text)) if (!letters.has(letter)) letters.set(letter, file);
  };
  add((await pack.letters?.()) ?? '', 'its texts');
  let bookFont = false;
  const all = new Set<string>();
  for (const file of files) for (const one of await game.importedBy(file)) all.add(one);
  for (const file of all) {
    if (!file.endsWith('.ts') || file.includes('node_modules')) continue;
    // Other levels' records are known everywhere and shown nowhere else.
    if (file.endsWith('/record.ts') && !files.some((own) => file.endsWith(own))) continue;
    const source = readFileSync(file, 'utf8');
    add(source, file.replace(root, ''));
    bookFont ||= source.includes("family: 'text'");
  }
  return { letters, bookFont };
}
