// What the view makes of a scene: colours at places.
import type { Browser } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { serve } from '../../tools/site';
import { drawn, square } from './viewScenes';
import { troublesOf } from './visit';

/**
 * Opens an empty page whose script draws all scenes in a row, then reads the colour at each noted
 * spot from one screenshot. Scenes and expected spots come from the same table for page and test,
 * so the n-th scene lies in the n-th square on both sides.
 */
let server: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
beforeAll(async () => {
  [server, browser] = await Promise.all([serve(), openBrowser()]);
});
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test.each(['canvas', 'webgl'])('a scene drawn with %s looks as it is told', async (renderer) => {
  const width = square * Object.keys(drawn).length;
  const page = await browser.newPage({ viewport: { width, height: square } });
  const troubles = troublesOf(page);
  // The page exists only in this route, while its script comes from the server. The empty icon
  // spares a request that could fail and count as trouble.
  await page.route('**/blank.html', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<link rel="icon" href="data:,"><script type="module" src="/tests/browser/viewPage.ts"></script>',
    }),
  );
  await page.goto(`${server.address}blank.html#${renderer}`);
  await page.waitForFunction(() => document.title === 'drawn');
  const pixels = await sharp(await page.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer();
  const colourAt = (x: number, y: number) =>
    `#${pixels.subarray((y * width + x) * 3, (y * width + x) * 3 + 3).toString('hex')}`;
  // Spots count from the middle of their square with y upwards, pixels from the top left. In the
  // first square, [30, 20] is read at pixel (80, 30).
  const seen = Object.entries(drawn).map(([what, { spots }], i) => [
    what,
    spots.map(([x, y]) => [x, y, colourAt((i + 0.5) * square + x, square / 2 - y)]),
  ]);
  expect(seen).toEqual(Object.entries(drawn).map(([what, { spots }]) => [what, spots]));
  expect(troubles).toEqual([]);
  await page.close();
});
