// Contact sheets of the own pictures, with their names: npx tsx art/pictures/sheet.ts [part of a name]
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { drawLabels } from '../fonts/labels';
import { draw } from './draw';
import { people } from './people/cast';
import { places } from './places/places';
import { things } from './things/things';

/**
 * Any part of a name will do, as sheet filters with includes; without an argument all names pass.
 */
const wanted = process.argv[2] ?? '';
/**
 * Resolved from the place of this module, so the working directory does not matter. The slash at
 * the end is needed, because page appends the file name directly.
 */
const target = fileURLToPath(new URL('../../built/sheets/', import.meta.url));
mkdirSync(target, { recursive: true });

interface Sheet {
  cell: [width: number, height: number];
  columns: number;
  rows: number;
  ground: string;
}

/**
 * Renders each name by itself, then lays all pictures and one layer of labels on a plain ground.
 * Cells fill row by row from the upper left.
 */
async function page(file: string, names: string[], { cell, columns, rows, ground }: Sheet) {
  const [width, height] = cell;
  const pieces = names.map((name, i) => {
    const drawing = draw(name);
    // Leaves 12 pixels free across and 30 down, the latter for the label, and never enlarges
    // beyond 1.5. A drawing of 128 by 128 in a cell of 250 could grow 1.71 times in height, so the
    // limit holds and it becomes 192 pixels.
    const zoom = Math.min((width - 12) / drawing.width, (height - 30) / drawing.height, 1.5);
    const picture = new Resvg(drawing.svg, { fitTo: { mode: 'zoom', value: zoom } }).render();
    const [left, top] = [(i % columns) * width, Math.floor(i / columns) * height];
    return {
      input: picture.asPng(),
      left: left + Math.round((width - picture.width) / 2),
      top: top + height - 24 - picture.height,
    };
  });
  // The last page is cut to the rows it uses: three names in five columns give one row, not two.
  const create = {
    width: columns * width,
    height: Math.min(rows, Math.ceil(names.length / columns)) * height,
    channels: 4 as const,
    background: ground,
  };
  // Must use the same column and row sums as the pictures, or names end up under the wrong ones.
  const labels = names.map((text, i) => ({
    text,
    x: ((i % columns) + 0.5) * width,
    y: (Math.floor(i / columns) + 1) * height - 6,
  }));
  const words = drawLabels(create.width, create.height, labels, { anchor: 'middle' });
  await sharp({ create })
    .composite([...pieces, { input: words }])
    .png()
    .toFile(`${target}${file}`);
  console.log(`built/sheets/${file}`);
}

async function sheet(kind: string, table: object, look: Sheet) {
  const names = Object.keys(table).filter((name) => name.includes(wanted));
  const size = look.columns * look.rows;
  // Slices the names into full pages, numbered from 1. When nothing matches, the loop never runs
  // and no file is written.
  for (let i = 0; i * size < names.length; i++)
    await page(`pictures-${kind}-${i + 1}.png`, names.slice(i * size, (i + 1) * size), look);
}

await sheet('places', places, { cell: [300, 550], columns: 5, rows: 2, ground: '#ffffff' });
await sheet('things', things, { cell: [250, 250], columns: 6, rows: 4, ground: '#f7e8c8' });
/**
 * Only the keys are used later: each becomes the name under which draw is asked for a standing
 * figure, and the filter sees the prefix as well.
 */
const cast = Object.fromEntries(
  Object.entries(people).map(([who, one]) => [`standing:${who}`, one]),
);
await sheet('people', cast, { cell: [150, 270], columns: 11, rows: 5, ground: '#cdeefc' });
