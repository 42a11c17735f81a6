/*
 * Builds a small title font with one character of its own and one borrowed, renders both and
 * compares the thickness of their upright strokes. The font is a real file in a temporary folder
 * because the renderer loads fonts by path.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import fontverter from 'fontverter';
import { expect, test } from 'vitest';
import { cutFont } from './cut';

const side = 200;

/** How wide the upright stroke of a character is halfway between its top and the middle. */
function stemOf(character: string, font: string): number {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}"><text y="${side * 0.86}" font-size="${side}">${character}</text></svg>`;
  const fonts = { loadSystemFonts: false, fontFiles: [font], defaultFontFamily: 'ZCOOL KuaiLe' };
  const { pixels } = new Resvg(svg, { font: fonts }).render();
  // Index of the first pixel in row 60, which is 60 * 200 = 12000.
  const row = Math.round(side * 0.3) * side;
  // Adds up the alpha of one row, so a half covered edge pixel counts as 0.5 and the sum is a
  // width in pixels.
  return Array.from({ length: side }, (_, x) => pixels[(row + x) * 4 + 3] / 255).reduce(
    (sum, ink) => sum + ink,
  );
}

test('characters that the title font lacks are as bold as the others', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'font-'));
  try {
    const file = join(folder, 'title.ttf');
    writeFileSync(file, await fontverter.convert(await cutFont('title', '上丄'), 'truetype'));
    const [own, borrowed] = [...'上丄'].map((character) => stemOf(character, file));
    // If the own stroke is 20 pixels wide, the borrowed one must lie between 19 and 22.
    expect(borrowed / own).toBeGreaterThan(0.95);
    expect(borrowed / own).toBeLessThan(1.1);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
