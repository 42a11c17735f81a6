// Words on contact sheets in a font of the game: a machine may have none for Chinese.
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { keepFile } from '../../tools/keep';
import { wholeFont } from './cut';

export interface Label {
  text: string;
  x: number;
  /** Of the line on which the letters stand. */
  y: number;
}

const fontFile = fileURLToPath(new URL('../../built/fonts/labels.ttf', import.meta.url));
if (!existsSync(fontFile)) keepFile(fontFile, await wholeFont('text'));

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** All labels of a sheet as one clear picture to lay over it. */
export function drawLabels(
  width: number,
  height: number,
  labels: Label[],
  { size = 15, colour = '#333333', anchor = 'start' as 'start' | 'middle' } = {},
): Buffer {
  const words = labels.map(({ text, x, y }) => `<text x="${x}" y="${y}">${escaped(text)}</text>`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    font-size="${size}" fill="${colour}" text-anchor="${anchor}">${words.join('')}</svg>`;
  const font = { loadSystemFonts: false, fontFiles: [fontFile], defaultFontFamily: 'LXGW WenKai' };
  return new Resvg(svg, { font }).render().asPng();
}
