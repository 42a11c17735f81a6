// npm run bench: one line for each thing we watch, with its bar.
import { readdirSync, statSync } from 'node:fs';
import { parse } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { build } from 'vite';
import type { MainRoot } from '../src/Game/MainRoot';
import { findWay } from '../src/levels/fences/search';
import { kilobytes, line } from './bench/figures';
import { firstVisit } from './bench/first-visit';
import { frames } from './bench/frames';
import { fullGame } from './bench/full-game';
import { openBrowser } from './browser';
import { openGame, root } from './game';
import { type Shot, Studio } from './look/studio';
import { buildSite, testSite } from './site';
import { serveFolder } from './static';

/**
 * Bundles the code of src/stage and src/view in memory and weighs the result after gzip. With
 * pixi.js left external, the figure covers the game's own code and not the library. Paths that
 * contain "test" are dropped from the input, so a new file in either folder counts as soon as it
 * is there.
 */
async function sizeOfStage(): Promise<void> {
  const files = ['stage', 'view'].flatMap((folder) =>
    readdirSync(`${root}src/${folder}`).map((file) => `src/${folder}/${file}`),
  );
  const result = await build({
    root,
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      target: 'es2022',
      lib: { entry: 'src/view/view.ts', formats: ['es'] },
      rolldownOptions: {
        external: ['pixi.js'],
        input: files.filter((file) => !/test/.test(file)),
      },
    },
  });
  // Vite gives back one result or a list of them, so both are brought to a list. Outputs without
  // code, such as assets, count as an empty string.
  const outputs = (Array.isArray(result) ? result : [result]) as { output: { code?: string }[] }[];
  const code = outputs.flatMap(({ output }) => output.map((chunk) => chunk.code ?? '')).join('');
  line('2D layer and view, compressed', kilobytes(gzipSync(code).length), '60 KB');
}

/** A minute of a level in Node, with a finger that keeps carrying things about. */
async function minuteOfPlay(): Promise<void> {
  const game = await openGame();
  const { drawWith } =
    await game.load<typeof import('../art/pictures/draw')>('art/pictures/draw.ts');
  const { pictures } =
    await game.load<typeof import('../src/stage/pictures')>('src/stage/pictures.ts');
  const { packs } = await game.load<typeof import('../src/packs')>('src/packs.ts');
  const { bundles } =
    await game.load<typeof import('../src/stage/bundles')>('src/stage/bundles.ts');
  const { stage } = await game.load<typeof import('../src/stage/stage')>('src/stage/stage.ts');
  const { openLevel } =
    await game.load<typeof import('../src/play/open-level')>('src/play/open-level.ts');
  const { shellArt } =
    await game.load<typeof import('../src/play/shell-art')>('src/play/shell-art.ts');
  pictures.add(drawWith(shellArt));
  for (const pack of packs) bundles.define(pack);
  stage.reset();
  const level = await openLevel('level10');
  const piece = level.child('Guo');
  const start = performance.now();
  // 3600 steps of 1/60 s make 60 s of play, run as fast as Node can. The time printed is what the
  // steps cost, without loading and opening the level.
  for (let frame = 0; frame < 3600; frame++) {
    // The finger works in rounds of 120 frames: down on the piece at frame 0, moving until 99, up
    // at 100, then moves with nothing held until the next round. Since x repeats after 300 frames
    // and not 120, the piece is let go in different places: x is 300 at frame 100, 420 at frame
    // 220 and 240 at frame 340.
    const place = { x: 200 + (frame % 300), y: 600 };
    if (frame % 120 === 0) stage.touch.down(1, piece.worldPosition);
    else if (frame % 120 === 100) stage.touch.up(1, place);
    else stage.touch.move(1, place);
    stage.step(1 / 60);
  }
  line('60 s of level 10 in Node', `${Math.round(performance.now() - start)} ms`, '1000 ms');
  await game.close();
}

/** Over a board far larger than any that is played, to a goal that cannot be reached. */
function searchOfBoard(): void {
  const size = { x: 60, y: 100 };
  const goal = { x: 59, y: 99 };
  const times = Array.from({ length: 200 }, () => {
    const start = performance.now();
    // The callback says no to the goal cell alone, so the search finds every other cell of the 60
    // by 100 open and cannot end early.
    findWay({ x: 0, y: 0 }, goal, size, (x, y) => x !== goal.x || y !== goal.y);
    return performance.now() - start;
  });
  // The median keeps a few slow runs, such as the first ones before the code is warm, from
  // deciding the figure. Of 200 sorted times, index 100 is the upper of the two in the middle.
  const median = times.sort((a, b) => a - b)[100];
  line('A search over a board of 6000 cells', `${median.toFixed(2)} ms`, '1.6 ms');
}

/**
 * The test site is built first, then one server and one browser serve the three measurements in
 * turn, each on a page of its own.
 */
async function builtGame(): Promise<void> {
  await buildSite('test');
  const site = await serveFolder(testSite);
  const browser = await openBrowser();
  await firstVisit(browser, site.address, { panel: '400 KB', menu: '490 KB' });
  await tapToLevel(browser, site.address);
  await frames(browser, site.address);
  await browser.close();
  site.close();
}

/** From the tap on a level to the end of the overlay, when all is in the browser's memory. */
async function tapToLevel(browser: Browser, address: string): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // Init scripts run before those of the page, so the entry is there when the game starts and the
  // menu comes without a tap on the consent panel.
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  await page.goto(`${address}?stepped&renderer=canvas`);
  await page.waitForFunction(() => window.tessarin);
  const times = await page.evaluate(async () => {
    const { tessarin } = window;
    // The menu gets at most 300 passes of 0.1 to appear, so this loop cannot run forever.
    for (let i = 0; !tessarin.where('startBtnAni') && i < 300; i++) await tessarin.pass(0.1);
    const { levelSystem } = Reflect.get(globalThis, 'mainRoot') as MainRoot;
    const spent: number[] = [];
    // Only the opening is timed; the pass after it lets the level go on before the next round. The
    // first of the four rounds still has to load things, so it is dropped below and the slowest of
    // the other three is printed.
    for (let round = 0; round < 4; round++) {
      const start = performance.now();
      await levelSystem.open(0, 1);
      spent.push(performance.now() - start);
      await tessarin.pass(1);
    }
    return spent.slice(1);
  });
  line('From a tap to the level', `${Math.round(Math.max(...times))} ms`, '150 ms');
}

/** The heaviest level of each kind, without its speech and what comes after it has opened. */
function levelSizes(): void {
  const folder = `${root}${testSite}/packs/`;
  // The pattern has to match at least one pack, because reduce without a start value throws on an
  // empty list.
  const heaviest = (kind: RegExp, words: string, bar: string) => {
    const sizes = readdirSync(folder)
      .filter((name) => kind.test(name))
      .map((name) => ({ name: parse(name).name, bytes: statSync(folder + name).size }));
    const { name, bytes } = sizes.reduce((a, b) => (a.bytes > b.bytes ? a : b));
    line(`Heaviest ${words}, ${name}`, kilobytes(bytes), bar);
  };
  // The anchors admit nothing between the digits and the ending: level10.pack counts, while a name
  // with a further word after the number does not.
  heaviest(/^level\d+\.pack$/, 'level', '150 KB');
  heaviest(/^lv\d+\.pack$/, 'picture to search', '250 KB');
}

/** The same play script on two fresh pages. */
async function samePictures(): Promise<void> {
  const studio = new Studio(openBrowser());
  const play = async () => {
    await studio.refresh();
    const shots: Shot[] = [];
    const size = { width: 390, height: 844 };
    await studio.look({ name: 'level10', play: 1 }, size, (shot) => shots.push(shot));
    return shots;
  };
  // The entries of the list are awaited one after the other, so the second run starts only when
  // the first has all its shots. Both use the same studio, which is refreshed before each.
  const [first, second] = [await play(), await play()];
  // Images are compared byte by byte. A shot that the second run lacks gives undefined, which
  // counts as a difference.
  const differ = first.filter(({ image }, i) => !second[i]?.image.equals(image));
  line(
    'Pictures of level 10 that a second run changes',
    `${differ.length} of ${first.length}`,
    '0',
  );
  await studio.close();
}

await sizeOfStage();
await minuteOfPlay();
searchOfBoard();
await builtGame();
await samePictures();
// Reads the packs of the test site, so it has to come after builtGame, which builds that site.
levelSizes();
fullGame();
// Bars are only printed beside the values, so a missed one still ends with 0. A measurement that
// throws never gets here.
process.exit(0);
