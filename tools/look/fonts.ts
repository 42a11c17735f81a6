// The game's fonts for pictures of scenes: whole ones, since cutting them takes longer than loading them.
import { existsSync, readFileSync } from 'node:fs';
import { Font } from 'fonteditor-core';
import { cutFont, wholeFont } from '../../art/fonts/cut';
import { keepFile } from '../keep';
import { root } from '../root';

let own: Promise<Set<string>> | null = null;

async function readLetters(): Promise<Set<string>> {
  const font = await wholeFont('title');
  const file = `${root}built/looks/kept/letters-${font.length}.txt`;
  if (!existsSync(file)) {
    const { cmap } = Font.create(font, { type: 'ttf' }).get();
    const letters = Object.keys(cmap).map((code) => String.fromCodePoint(Number(code)));
    keepFile(file, Buffer.from(letters.join('')));
  }
  const letters = new Set(readFileSync(file, 'utf8'));
  // Its zero looks like 口.
  letters.delete('0');
  return letters;
}

/** The few signs in a program that the title font lacks; other fonts stand in for it. */
export async function rareLetters(code: string): Promise<string[]> {
  own ??= readLetters();
  const known = await own;
  const found = new Set(code.match(/[^\0-\u00a0]/gu)).add('0');
  return [...found].filter((sign) => !known.has(sign)).sort();
}

export async function fontNamed(name: string, code: string): Promise<Buffer> {
  if (name === 'title' || name === 'text') return wholeFont(name);
  return cutFont('title', await rareLetters(code));
}
