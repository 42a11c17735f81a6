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

const [width, height] = values.size.split('x').map(Number);
const server = await serve();
const browser = await openBrowser();

async function saveSheet(file: string, shots: Shot[]): Promise<void> {
  const wide = Number(values.width);
  const high = Math.round((height / width) * wide);
  const caption = 26;
  const perRow = Math.min(shots.length, 6);
  const left = (i: number) => (i % perRow) * (wide + 8);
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
  await sharp({ create: { ...sheet, channels: 3, background: '#ffffff' } })
    .composite([...pictures, { input: drawLabels(sheet.width, sheet.height, labels) }])
    .png({ palette: true, quality: 92 })
    .toFile(file);
  console.log(file.replace(root, ''));
}

mkdirSync(`${root}built/looks`, { recursive: true });
try {
  for (const name of positionals) {
    const plain = name.replace(/\W+/g, '-');
    let count = Number(values.play ?? 0) + 1;
    for (let i = Number(values.play ?? 0); i < count; i++) {
      const { renderer, seconds } = values;
      const order = { name, play: `${i}`, renderer, seconds };
      const played = await takeShots(browser, server.address, { width, height }, order);
      const { shots, plays, error } = played;
      if (values.play === undefined) count = Math.max(1, plays.length);
      if (error) {
        console.error(`${name}: ${error}`);
        process.exitCode = 1;
      }
      if (shots.length > 0) await saveSheet(`${root}built/looks/${plain}-${i}.png`, shots);
    }
  }
} finally {
  await browser.close();
  await server.close();
}
