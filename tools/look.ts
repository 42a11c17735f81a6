// Pictures of a scene: npm run look -- <bundle>/<prefab or level folder> [--size 390x844] [--play 1]
// A level is played by its scripts; the start, every step and the end stand side by side.
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { drawLabels } from '../art/fonts/labels';
import { openBrowser } from './browser';
import { root } from './game';
import { type Shot, takeShots } from './shots';
import { serve } from './site';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '750x1334' },
    play: { type: 'string' },
    renderer: { type: 'string', default: 'canvas' },
    seconds: { type: 'string', default: '2' },
    /** Width of one picture on the sheet. */
    width: { type: 'string', default: '375' },
  },
});

if (positionals.length === 0) {
  console.error('Say what to look at, such as: npm run look -- level10');
  process.exit(1);
}

/**
 * A size of 390x844 becomes width 390 and height 844; every name on the command line is shown at
 * this one size.
 */
const [width, height] = values.size.split('x').map(Number);
const server = await serve();
const browser = await openBrowser();

/**
 * Lays the shots out in rows of up to six, each under a caption strip 26 pixels high. There has to
 * be at least one shot, since the places are worked out by dividing by the row's length.
 */
async function saveSheet(file: string, shots: Shot[]): Promise<void> {
  const wide = Number(values.width);
  // Keeps the shape of the screen: 750x1334 at a width of 375 gives 667.
  const high = Math.round((height / width) * wide);
  const caption = 26;
  const perRow = Math.min(shots.length, 6);
  const left = (i: number) => (i % perRow) * (wide + 8);
  // With full rows of six at 375x667, shot 7 (counted from 0) stands at left 383 and top 693.
  const top = (i: number) => Math.floor(i / perRow) * (high + caption);
  const pictures = await Promise.all(
    shots.map(async ({ image }, i) => ({
      input: await sharp(image).resize(wide, high).toBuffer(),
      left: left(i),
      top: top(i) + caption,
    })),
  );
  const labels = shots.map(({ words }, i) => ({
    text: words.slice(0, 48),
    x: left(i) + 4,
    y: top(i) + 18,
  }));
  const rows = Math.ceil(shots.length / perRow);
  const sheet = { width: perRow * (wide + 8), height: rows * (high + caption) };
  // The labels are one layer as large as the sheet, put on last so that no picture covers them.
  await sharp({ create: { ...sheet, channels: 3, background: '#ffffff' } })
    .composite([...pictures, { input: drawLabels(sheet.width, sheet.height, labels) }])
    .png({ palette: true, quality: 92 })
    .toFile(file);
  console.log(file.replace(root, ''));
}

mkdirSync(`${root}built/looks`, { recursive: true });
try {
  for (const name of positionals) {
    const { renderer, seconds } = values;
    let play = Number(values.play ?? 0);
    let isLast = false;
    while (!isLast) {
      const order = { name, play: `${play}`, renderer, seconds };
      const size = { width, height };
      const { shots, plays, error } = await takeShots(browser, server.address, size, order);
      // An error only marks the exit code: shots taken before it are still saved, and the loop
      // goes on.
      if (error) {
        console.error(`${name}: ${error}`);
        process.exitCode = 1;
      }
      const file = `${root}built/looks/${name.replace(/\W+/g, '-')}-${play}.png`;
      if (shots.length > 0) await saveSheet(file, shots);
      play++;
      // How many plays there are is known only after a look, so the loop runs at least once. Three
      // plays without --play give 0, 1 and 2; with --play it stops after one.
      isLast = values.play !== undefined || play >= plays.length;
    }
  }
} finally {
  await browser.close();
  await server.close();
}
