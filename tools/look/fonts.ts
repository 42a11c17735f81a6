// The game's fonts for pictures of scenes: whole ones, since cutting them takes longer than loading them.
import { readdirSync, readFileSync } from 'node:fs';
import { Font } from 'fonteditor-core';
import { cutFont, wholeFont } from '../../art/fonts/cut';
import { root } from '../game';

let own: Promise<Set<string>> | null = null;

async function readLetters(): Promise<Set<string>> {
  const { cmap } = Font.create(await wholeFont('title'), { type: 'ttf' }).get();
  // Its zero looks like 口.
  const letters = new Set(Object.keys(cmap).map((code) => String.fromCodePoint(Number(code))));
  letters.delete('0');
  return letters;
}

/** The few signs in the game's texts that the title font lacks, from the fonts that stand in for it. */
export async function rareLetters(): Promise<string[]> {
  own ??= readLetters();
  const known = await own;
  const found = new Set('0');
  for (const file of readdirSync(`${root}src`, { recursive: true }).map(String)) {
    if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
    for (const sign of readFileSync(`${root}src/${file}`, 'utf8')) {
      if (sign > '\u00a0' && !known.has(sign)) found.add(sign);
    }
  }
  return [...found].sort();
}

export const fonts: Record<string, () => Promise<Buffer>> = {
  title: () => wholeFont('title'),
  text: () => wholeFont('text'),
  rare: async () => cutFont('title', await rareLetters()),
};
