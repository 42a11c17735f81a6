// npm run look: hands its words to the server that keeps a browser ready for this working copy, and starts
// it when there is none. Plain Node, because starting anything more takes longer than the picture.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, openSync, readFileSync } from 'node:fs';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);
mkdirSync('built/looks', { recursive: true });
const log = 'built/looks/server.log';
const door =
  process.platform === 'win32'
    ? `\\\\.\\pipe\\look-${createHash('md5').update(root).digest('hex')}`
    : 'built/looks/door';

/** How it ended: "end", "fault", "old" when the server's own code has changed, "none" without one. */
const ask = () =>
  new Promise((resolve) => {
    const socket = connect(door);
    let ending = 'none';
    socket.on('connect', () => socket.write(`${JSON.stringify(process.argv.slice(2))}\n`));
    createInterface(socket)
      .on('line', (line) => {
        const [kind, text] = JSON.parse(line);
        if (kind === 'say') console.log(text);
        else ending = kind;
        if (kind === 'fault') console.error(text);
      })
      .on('error', () => {});
    socket.on('error', () => {});
    socket.on('close', () => resolve(ending));
  });

/** Whether pictures have been made here before, with the packages of now. */
const isSetUp = () =>
  existsSync('built/looks/kept') &&
  existsSync('node_modules/.installed') &&
  readFileSync('node_modules/.installed', 'utf8') === readFileSync('package-lock.json', 'utf8');

function start() {
  const setup = ['tools/setup.mjs', 'chromium'];
  if (!isSetUp() && spawnSync(process.execPath, setup, { stdio: 'inherit' }).status !== 0) {
    process.exit(1);
  }
  const output = openSync(log, 'w');
  // Without these two it keeps twice the memory while it waits.
  const env = { ...process.env, MALLOC_ARENA_MAX: '2' };
  const words = ['--max-semi-space-size=4', '--import', 'tsx', 'tools/look/server.ts', door];
  const server = spawn(process.execPath, words, {
    detached: true,
    env,
    stdio: ['ignore', output, output],
  });
  server.unref();
  return server;
}

let ending = await ask();
if (ending === 'none' || ending === 'old') {
  const server = start();
  do {
    await wait(50);
    ending = await ask();
  } while (ending === 'none' && server.exitCode === null);
}
if (ending === 'none')
  console.error(readFileSync(log, 'utf8') || 'The server for pictures has ended.');
process.exitCode = ending === 'end' ? 0 : 1;
