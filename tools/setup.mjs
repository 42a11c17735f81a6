// Brings a fresh machine to the point where the other commands work: the packages of this project, and
// the programs that its arguments name as Debian does. Plain Node, since nothing is installed yet.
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

const runs = (name) => !spawnSync(name, ['--version']).error;
const soundfont = (file) => () =>
  existsSync(`${process.env.SOUNDFONTS ?? '/usr/share/sounds/sf2'}/${file}`);

/** How to see that a Debian package is there, where its name is not that of a program. */
const checks = {
  chromium: () =>
    !!process.env.CHROMIUM || ['chromium', 'chromium-browser', 'google-chrome'].some(runs),
  'wpewebkit-driver': () => runs('WPEWebDriver'),
  'fluid-soundfont-gm': soundfont('FluidR3_GM.sf2'),
  'fluid-soundfont-gs': soundfont('FluidR3_GS.sf2'),
};
const advice = { chromium: '; or set CHROMIUM to the path of a Chromium or Chrome' };

/** Whether apt-get could be used and has done it. */
function aptInstalls(names) {
  if (process.getuid?.() !== 0 || !runs('apt-get')) return false;
  console.log(`Installing ${names.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const run = (...words) =>
    spawnSync('apt-get', words, { env, stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
  return run('update', '-qq') && run('install', '-y', '-qq', '--no-install-recommends', ...names);
}

function installPrograms(names) {
  const missing = names.filter((name) => !(checks[name] ?? (() => runs(name)))());
  if (missing.length === 0 || aptInstalls(missing)) return;
  const list = missing.join(' ');
  const more = missing.map((name) => advice[name] ?? '').join('');
  console.error(`Missing: ${list}. On Debian: sudo apt-get install ${list}${more}.`);
  process.exit(1);
}

installPackages();
installPrograms(process.argv.slice(2));
