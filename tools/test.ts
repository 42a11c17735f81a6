// The tests. Those in Node run while the site is built that the others open in browsers.
import { spawn } from 'node:child_process';

const passes = (command: string) =>
  new Promise<boolean>((tell) => {
    const program = spawn(command, { shell: true, stdio: 'inherit' });
    program.on('exit', (code) => tell(code === 0));
  });

const first = ['tsx tools/build.ts test', 'vitest run --project node'];
const isReady = (await Promise.all(first.map(passes))).every(Boolean);
process.exit(isReady && (await passes('vitest run --project browser')) ? 0 : 1);
