// What the game will be like with all its levels: copies stand in for those to come.
import { execFileSync, spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { relative } from 'node:path';
import { openBrowser } from './browser';
import { gameWithCopies } from './copies';
import { line } from './figures';
import { firstVisit } from './first-visit';
import { root } from './game';
import { serveFolder } from './static';

const levels = 253;
const game = `${root}built/full/`;

/** In seconds, with what was said when it fails. */
function timed(command: string, words: string[]): number {
  // A command that ends with an error throws here, so a failed build never yields a time.
  const start = performance.now();
  execFileSync(command, words, { cwd: game, stdio: ['ignore', 'ignore', 'inherit'] });
  return (performance.now() - start) / 1000;
}
/**
 * Without a word this builds the production site; with "test" it builds the one for browser tests.
 */
const build = (...mode: string[]) => timed('npx', ['tsx', 'tools/build.ts', ...mode]);

/** Tests that look for twins find the copies, so some fail; all of them have to run. */
function testSeconds(): number {
  const hasCores = !spawnSync('taskset', ['--version']).error;
  const [command, ...words] = [...(hasCores ? ['taskset', '-c', '0-3'] : []), 'npm', 'test'];
  const start = performance.now();
  const { stdout, stderr } = spawnSync(command, words, {
    cwd: game,
    encoding: 'utf8',
    maxBuffer: 1e9,
  });
  // The exit status says nothing here, since some tests are expected to fail. The summary line of
  // Vitest tells instead that the run got to its end.
  if (!stdout.includes('Test Files')) throw new Error(`npm test ended early: ${stdout}${stderr}`);
  return (performance.now() - start) / 1000;
}

function sizeOf(folder: string): number {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const sizes = files.map((file) => statSync(`${folder}/${file}`)).filter((one) => one.isFile());
  return sizes.reduce((sum, { size }) => sum + size, 0);
}

export async function fullGame(): Promise<void> {
  console.log(`\nWith ${levels} levels:`);
  gameWithCopies(game, levels);
  // Its time is thrown away: only after this build does the next one have nothing left to do.
  build();
  line('Build with nothing changed', `${build().toFixed(1)} s`, '15 s');
  line('Whole game', `${(sizeOf(`${game}dist`) / 2 ** 20).toFixed(1)} MB`, '25 MB');

  build('test');
  // The folder is given relative to the project's root, not as the full path that `game` holds.
  const site = await serveFolder(`${relative(root, game)}/built/site`);
  const browser = await openBrowser();
  // Without a bar for the panel, only the line for the main menu is printed.
  await firstVisit(browser, site.address, { menu: '490 KB' });
  await browser.close();
  site.close();

  // This deletes the whole folder and writes it anew, so the weighing of dist and the visit to the
  // site must be over by now. A fresh copy has no links to the packs and fonts already made, so
  // the time of the tests includes making what they need.
  gameWithCopies(game, levels, { isFresh: true });
  line('npm test on four cores', `${(testSeconds() / 60).toFixed(1)} min`, '6 min');
}
