// What is seen: the same with both renderers, and as the stage has it.
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { visitGame } from './visit';

/**
 * Compares screenshots by their mean difference, or neighbouring pixels along one line of a
 * screenshot. `levelBy` opens a level whose time moves only through `pass` and takes it past its
 * beginning, so that pages opened apart show the same moment. `apart` then gives one number for
 * two pictures, and the tests set limits to it, since two renderers need not agree in each pixel.
 */
const game = visitGame();

/** The mean difference of two pictures, from 0 to 255. */
async function apart(...pictures: Buffer[]): Promise<number> {
  // Shrinking to 130 pixels in width evens out small differences at edges. Only the first two
  // pictures are compared, and they need the same proportions, or the bytes would not belong
  // together.
  const [a, b] = await Promise.all(
    pictures.map((one) => sharp(one).removeAlpha().resize(130).raw().toBuffer()),
  );
  return a.reduce((sum, value, i) => sum + Math.abs(value - b[i]), 0) / a.length;
}

async function levelBy(
  renderer: string,
  level = 'level10',
  viewport = { width: 390, height: 844 },
): Promise<Page> {
  const page = await game.browser.newPage({ viewport });
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  await page.goto(`${game.address}?stepped&level=${level}&renderer=${renderer}`);
  await page.waitForFunction(() => window.tessarin);
  await page.evaluate(async () => {
    // At most 300 steps of 0.1, which is 30 s of game time. If the level is not there by then, the
    // loop ends without an error and the picture shows whatever there is.
    for (let i = 0; !window.tessarin.where('LevelNode') && i < 300; i++) {
      await window.tessarin.pass(0.1);
    }
    await window.tessarin.pass(3);
  });
  return page;
}

test('WebGL shows what the canvas shows, also after its context was lost', async () => {
  const [plain, page] = [await levelBy('canvas'), await levelBy('webgl')];
  const model = await plain.screenshot();
  expect(await apart(model, await page.screenshot())).toBeLessThan(2);
  // The extension object is fetched while the context still works and kept as a handle, because a
  // lost context gives out no extensions and `restoreContext` needs this same object.
  const lost = await page.evaluateHandle(() => {
    const context = document.querySelector('canvas')?.getContext('webgl2');
    return context?.getExtension('WEBGL_lose_context') as WEBGL_lose_context;
  });
  await lost.evaluate((one) => one.loseContext());
  await page.waitForTimeout(100);
  // Proves that the picture was really gone; without this the last comparison could pass with no
  // loss at all.
  expect(await apart(model, await page.screenshot())).toBeGreaterThan(20);
  await lost.evaluate((one) => one.restoreContext());
  await page.waitForTimeout(100);
  // No game time goes by, so the page can draw anew and still show the moment of the model.
  await page.evaluate(() => window.tessarin.pass(0));
  expect(await apart(model, await page.screenshot())).toBeLessThan(2);
  for (const one of [plain, page]) await one.close();
});

test('what is seen of a node follows its place and its opacity', async () => {
  const page = await levelBy('canvas');
  const flower = 'GamePlayLayer/LevelNode/Hua';
  /** The place of the flower, after it went some units to the right and up. */
  const shoot = async (opacity: number, way = 0) => {
    const place = await page.evaluate(
      async ([path, opacity, way]) => {
        const node = XqCore.Canvas()?.child(path);
        // The way is added to where the node is now, so a shift stays for later shots.
        if (node) Object.assign(node, { opacity, x: node.x + way, y: node.y + way });
        await window.tessarin.pass(0);
        return window.tessarin.where(path);
      },
      [flower, opacity, way] as const,
    );
    const { x, y } = place ?? { x: 0, y: 0 };
    return page.screenshot({ clip: { x: x - 25, y: y - 25, width: 50, height: 50 } });
  };
  const [none, half, whole] = [await shoot(0), await shoot(128), await shoot(255)];
  const visible = await apart(none, whole);
  expect(visible).toBeGreaterThan(20);
  // 128 of 255 is 0.502, so the half-transparent flower should differ from the bare ground about
  // half as much as the full one. The match allows less than 0.05 either way.
  expect((await apart(none, half)) / visible).toBeCloseTo(0.5, 1);
  // The clip is cut around the flower's new place, so it should show the flower again, with only
  // the ground behind it changed.
  expect(await apart(whole, await shoot(255, 40))).toBeLessThan(visible / 4);
  await page.close();
});

test.each([
  ['floor', 'lv00078', [1024, 768], { left: 20, top: 0, width: 1, height: 768 }],
  ['water', 'level59', [1024, 768], { left: 0, top: 470, width: 300, height: 1 }],
  ['yard', 'level178', [820, 1180], { left: 0, top: 700, width: 150, height: 1 }],
] as const)(
  'in a wide window the %s of %s goes on without an edge',
  async (_, level, size, line) => {
    const [width, height] = size;
    const page = await levelBy('canvas', level, { width, height });
    const pixels = await sharp(await page.screenshot())
      .removeAlpha()
      .extract(line)
      .raw()
      .toBuffer();
    // A pixel has three bytes, so shifting by 3 compares each channel with the same one of the
    // neighbour. A line of 300 pixels gives 900 bytes and 897 steps; a visible edge would be one
    // large step among them.
    const steps = [...pixels.subarray(3)].map((value, i) => Math.abs(value - pixels[i]));
    expect(Math.max(...steps)).toBeLessThan(10);
    await page.close();
  },
);
