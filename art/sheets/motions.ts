// Contact sheets of all motions and effects: npx tsx art/sheets/motions.ts [filter …]
// A filter is a sheet (actors, people, letters, effects) or a part of a row's label.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { Node } from '../../src/stage/node';
import { pictures } from '../../src/stage/pictures';
import { openBrowser } from '../../tools/browser';
import { root } from '../../tools/game';
import { makeAtlases } from '../../tools/packs/atlas';
import { serve } from '../../tools/site';
import { wholeFont } from '../fonts/cut';
import { draw } from '../pictures/draw';
import type { Drawing } from '../pictures/svg';
import { moments, type SheetOrder } from './moments';
import { sheets } from './rows';

/**
 * The first two arguments are the Node program and this script, so the filters begin at the third.
 */
const filters = process.argv.slice(2);
/**
 * Filled while the puppets are posed below, then packed into the atlases. A picture that is not in
 * here by then is missing from the sheets.
 */
const drawings = new Map<string, Drawing>();
// A name is drawn once and remembered, however many rows ask for it.
pictures.add((name) => {
  const drawing = drawings.get(name) ?? draw(name);
  drawings.set(name, drawing);
  return drawing;
});

/**
 * Filters of one kind widen the choice, the two kinds together narrow it: "letters spin" gives
 * rows of the letters sheet whose label contains "spin".
 */
const bySheet = filters.filter((filter) => filter in sheets);
const byLabel = filters.filter((filter) => !(filter in sheets));
const orders: SheetOrder[] = [];
for (const [sheet, rowsOf] of Object.entries(sheets)) {
  if (bySheet.length > 0 && !bySheet.includes(sheet)) continue;
  const rows = rowsOf();
  // The chosen rows are kept as positions in the full list, because the order travels to the page
  // as JSON, which cannot carry the functions of a figure.
  const chosen = rows.flatMap(({ label, figure, clip }, i) => {
    if (byLabel.length > 0 && !byLabel.some((filter) => label.includes(filter))) return [];
    const puppet = figure.make(new Node(label));
    // This pose is a rehearsal: it goes through the moments of the sheet so that the pictures they
    // need get drawn, and the puppet is then dropped.
    for (const time of moments(clip)) puppet.pose(clip, time);
    return [i];
  });
  if (chosen.length > 0) orders.push({ sheet, rows: chosen });
}

/** A sheet that is too long is hard to look at. */
const longest = 14;
/**
 * Thirty rows become three parts of 14, 14 and 2, numbered from 1.
 */
function inParts({ sheet, rows }: SheetOrder): (SheetOrder & { part: number })[] {
  const count = Math.ceil(rows.length / longest);
  return Array.from({ length: count }, (_, i) => ({
    sheet,
    rows: rows.slice(i * longest, (i + 1) * longest),
    part: i + 1,
  }));
}

const atlases = await makeAtlases(drawings);
const font = await wholeFont('text');
const server = await serve();
const browser = await openBrowser();
mkdirSync(`${root}built/sheets`, { recursive: true });
try {
  const page = await browser.newPage({ viewport: { width: 1000, height: 1000 } });
  page.on('pageerror', (error) => console.error(error));
  // The page's requests for atlas files are answered from memory. The list of frames keeps the
  // order of the atlases, so a number in an address means the same atlas as that position in the
  // list.
  await page.route('**/atlas/*', (route) => {
    const name = route.request().url().split('/').at(-1) ?? '';
    if (name === 'frames') return route.fulfill({ json: atlases.map(({ frames }) => frames) });
    if (name === 'font') return route.fulfill({ body: font, contentType: 'font/ttf' });
    return route.fulfill({ body: atlases[Number(name)].image, contentType: 'image/webp' });
  });
  for (const order of orders.flatMap(inParts)) {
    await page.goto(`${server.address}sheet.html?${encodeURIComponent(JSON.stringify(order))}`);
    // The page sets this title when it has finished; a screenshot before that could catch an
    // unfinished canvas.
    await page.waitForFunction(() => document.title === 'drawn');
    const picture = await page.locator('canvas').screenshot();
    // The name holds the sheet and the part but not the filters, so a filtered run overwrites
    // pictures of a fuller one.
    const file = `built/sheets/motions-${order.sheet}-${order.part}.png`;
    await sharp(picture)
      .png({ palette: true, quality: 90 })
      .toFile(root + file);
    console.log(file);
  }
} finally {
  await browser.close();
  await server.close();
}
