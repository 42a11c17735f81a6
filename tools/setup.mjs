// Brings a fresh machine to the point where the other commands work: the packages of this project, and
// with the argument "chromium" that browser. Plain Node, since nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;

function installPackages() {
  const lock = readFileSync(`${root}package-lock.json`, 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // npm has said why.
  if (status !== 0) process.exit(1);
  writeFileSync(stamp, lock);
}

const hasChromium = () =>
  !!process.env.CHROMIUM ||
  ['chromium', 'chromium-browser', 'google-chrome'].some(
    (name) => !spawnSync(name, ['--version']).error,
  );

/** Whether apt-get could be used and has done it. */
function aptInstalls(name) {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).error) return false;
  console.log(`Installing ${name} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const run = (...words) =>
    spawnSync('apt-get', words, { env, stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
  return run('update', '-qq') && run('install', '-y', '-qq', '--no-install-recommends', name);
}

function installChromium() {
  if (hasChromium() || aptInstalls('chromium')) return;
  console.error(
    'Missing: chromium. On Debian: sudo apt-get install chromium; or set CHROMIUM to the path of a Chromium or Chrome.',
  );
  process.exit(1);
}

installPackages();
if (process.argv.includes('chromium')) installChromium();
