// Brings a fresh machine to the point where the other commands work: packages of this project, and
// the Debian packages named as arguments. Plain Node, since nothing is installed yet.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;

function installPackages() {
  const lock = readFileSync(`${root}package-lock.json`, 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages …');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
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

function installDebian(names) {
  const missing = names.filter((name) => !tools[name].there());
  if (missing.length === 0) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && !spawnSync('apt-get', ['--version']).error) {
    console.log(`Installing ${missing.join(', ')} …`);
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    execFileSync('apt-get', ['update', '-qq'], { env, stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...missing], {
      env,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    return;
  }
  for (const name of missing) {
    console.error(
      `Missing: ${name}. On Debian: sudo apt-get install ${name}; ${tools[name].else}.`,
    );
  }
  process.exit(1);
}

installPackages();
installDebian(process.argv.slice(2));
