// Keeps browser and drawings ready between two looks, for one working copy; ends when nobody looks.
import { rmSync } from 'node:fs';
import { connect, createServer, type Socket } from 'node:net';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';
import { openBrowser } from '../browser';
import { root } from '../root';
import { editionOf } from './imports';

// The browser starts while the rest is loaded.
const browser = openBrowser();
browser.then(
  (opened) => opened.on('disconnected', () => process.exit()),
  () => {},
);
const { follow } = await import('./orders');
const { Studio } = await import('./studio');

const patience = 10 * 60_000;
/** Where `npm run look` knocks. */
const [, , door] = process.argv;

const ownEdition = () => editionOf([fileURLToPath(import.meta.url), `${root}package-lock.json`]);
const edition = ownEdition();
const studio = new Studio(browser);
let earlier: Promise<unknown> = Promise.resolve();
let waiting = 0;

async function end(): Promise<void> {
  if (server.listening) server.close();
  // A browser that does not answer must not keep this alive.
  setTimeout(() => process.exit(), 3000);
  await studio.close().catch(() => {});
  process.exit();
}
let bedtime = setTimeout(end, patience);

async function serve(socket: Socket, args: string[]): Promise<void> {
  const tell = (kind: string, text: string) => socket.write(`${JSON.stringify([kind, text])}\n`);
  if (socket.destroyed) return;
  const leave = () => void studio.clear();
  socket.once('close', leave);
  try {
    await follow(studio, args, (line) => tell('say', line));
    tell('end', '');
  } catch (error) {
    tell('fault', (error as Error).message);
  }
  socket.off('close', leave);
  socket.end();
  await studio.clear();
  // The next look will follow a change, whose code takes this.
  await import('vite');
}

const server = createServer((socket) => {
  socket.on('error', () => {});
  createInterface(socket).once('line', (line) => {
    if (ownEdition() !== edition) {
      server.close();
      socket.end(`${JSON.stringify(['old', ''])}\n`);
      void earlier.finally(end);
      return;
    }
    clearTimeout(bedtime);
    waiting++;
    earlier = earlier
      .then(() => serve(socket, JSON.parse(line)))
      .finally(() => {
        waiting--;
        clearTimeout(bedtime);
        if (waiting === 0) bedtime = setTimeout(end, patience);
      });
  });
});

server.on('error', () => {
  // Either another one has just been started, or one has left its door behind.
  connect(door)
    .on('connect', () => process.exit())
    .on('error', () => {
      rmSync(door, { force: true });
      server.listen(door);
    });
});
server.listen(door);
