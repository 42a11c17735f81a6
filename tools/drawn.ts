// Some pictures end the whole process inside the drawing library, without a word about which one. So
// a command that draws runs in a process of its own, which notes what it is about to draw.
import { fork } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const note = process.env.DRAWN_NOW;

/** Told before each drawing. */
export function aboutToDraw(what: string): void {
  if (note) writeFileSync(note, what);
}

/** Runs the command; when a drawing ends it, its name is told. */
export async function whileDrawing(run: () => Promise<unknown>): Promise<void> {
  if (note) {
    await run();
    return;
  }
  const folder = mkdtempSync(join(tmpdir(), 'drawn-'));
  const file = join(folder, 'now');
  const env = { ...process.env, DRAWN_NOW: file };
  const child = fork(process.argv[1], process.argv.slice(2), { env });
  const code = await new Promise<number>((resolve) => {
    child.on('exit', (status, signal) => {
      if (signal === 'SIGABRT') {
        const reason =
          'the drawing library breaks on it (faint groups outside the picture do that)';
        console.error(`Error: ${readFileSync(file, 'utf8')}: ${reason}`);
      }
      resolve(status ?? 1);
    });
  });
  rmSync(folder, { recursive: true });
  process.exit(code);
}
