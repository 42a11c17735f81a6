// What the game weighs with all its levels, and how long those wait who build it.
import { execFileSync, spawnSync } from 'node:child_process';
import { cpSync, readdirSync, rmSync, statSync, symlinkSync } from 'node:fs';
import { root } from '../game';
import { line } from './figures';

/**
 * What the build prints is hidden, but its errors come through, and a failed build throws.
 */
function buildSeconds(): number {
  const start = performance.now();
  execFileSync('npx', ['tsx', 'tools/build.ts'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return (performance.now() - start) / 1000;
}

/**
 * Looked up among the names at the top of the project only; a folder of the same name deeper down
 * is copied.
 */
const left = new Set(['.git', 'node_modules', 'built', 'dist']);

/** In a copy for which nothing was made before. */
function testSeconds(): number {
  const copy = `${root}built/fresh/`;
  rmSync(copy, { recursive: true, force: true });
  for (const name of readdirSync(root).filter((one) => !left.has(one))) {
    cpSync(root + name, copy + name, { recursive: true });
  }
  // The installed packages are linked, which spares copying them.
  symlinkSync(`${root}node_modules`, `${copy}node_modules`);
  // A missing command does not make spawnSync throw; it comes back as an error. Without taskset
  // the tests run on all cores the system gives them, though the printed words stay the same.
  const hasCores = !spawnSync('taskset', ['--version']).error;
  const [command, ...words] = [...(hasCores ? ['taskset', '-c', '0-3'] : []), 'npm', 'test'];
  const start = performance.now();
  const { status, stdout, stderr } = spawnSync(command, words, {
    cwd: copy,
    encoding: 'utf8',
    maxBuffer: 1e9,
  });
  // One failed test is enough to end the measurement, and its output goes into the message.
  if (status !== 0) throw new Error(`npm test failed: ${stdout}${stderr}`);
  return (performance.now() - start) / 1000;
}

function sizeOf(folder: string): number {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  // A recursive listing names folders too, and their own sizes must not be added.
  const sizes = files.map((file) => statSync(`${folder}/${file}`)).filter((one) => one.isFile());
  return sizes.reduce((sum, { size }) => sum + size, 0);
}

export function fullGame(): void {
  // This first build is not timed: it brings everything up to date, so that the second finds
  // nothing changed.
  buildSeconds();
  line('Build with nothing changed', `${buildSeconds().toFixed(1)} s`, '15 s');
  line('Whole game', `${(sizeOf(`${root}dist`) / 2 ** 20).toFixed(1)} MB`, '25 MB');
  line('npm test on four cores', `${(testSeconds() / 60).toFixed(1)} min`, '8 min');
}
