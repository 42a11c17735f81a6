// Brings a fresh machine to the point where the other commands work: packages of this project, and
// the Debian packages named as arguments. Plain Node, since nothing is installed yet.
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

/** What each Debian package is needed for, and how to see that it is there. */
const tools = {
  chromium: {
    there: () =>
      !!process.env.CHROMIUM ||
      ['chromium', 'chromium-browser', 'google-chrome'].some(
        (name) => !spawnSync(name, ['--version']).error,
      ),
    else: 'or set CHROMIUM to the path of a Chromium or Chrome',
  },
};

/** Whether apt-get could be used and has done it. */
function aptInstalls(names) {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).error) return false;
  console.log(`Installing ${names.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const run = (...words) =>
    spawnSync('apt-get', words, { env, stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
  return run('update', '-qq') && run('install', '-y', '-qq', '--no-install-recommends', ...names);
}

function installDebian(names) {
  const missing = names.filter((name) => !tools[name].there());
  if (missing.length === 0 || aptInstalls(missing)) return;
  for (const name of missing) {
    console.error(
      `Missing: ${name}. On Debian: sudo apt-get install ${name}; ${tools[name].else}.`,
    );
  }
  process.exit(1);
}

installPackages();
installDebian(process.argv.slice(2));
