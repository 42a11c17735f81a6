// Turns SVGs into pixels. One that breaks the drawing library is an error like any other.
import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export interface Pixels {
  width: number;
  height: number;
  /** Red, green, blue and alpha; the colours are darkened by their own opacity. */
  pixels: Uint8Array;
}

const program = fileURLToPath(new URL('svg-pen.mjs', import.meta.url));
let pen: ChildProcess | null = null;
let earlier: Promise<unknown> = Promise.resolve();

/** One after the other, so that it is known which one has ended the process. */
export function drawn(svg: string, zoom: number): Promise<Pixels> {
  const picture = earlier.then(() => draw(svg, zoom));
  earlier = picture.catch(() => {});
  return picture;
}

function draw(svg: string, zoom: number): Promise<Pixels> {
  pen ??= fork(program, { serialization: 'advanced', stdio: 'ignore', execArgv: [] });
  const own = pen;
  own.ref();
  own.channel?.ref();
  return new Promise<Pixels>((resolve, reject) => {
    const broken = () => {
      pen = null;
      reject(
        new Error(
          'the drawing library breaks on it (faint groups far outside the picture do that)',
        ),
      );
    };
    own.once('exit', broken);
    own.once('message', (answer: Pixels | { error: string }) => {
      own.off('exit', broken);
      if ('error' in answer) reject(new Error(answer.error));
      else resolve(answer);
    });
    own.send({ svg, zoom });
  }).finally(() => {
    // An idle process must not keep this one alive.
    own.unref();
    own.channel?.unref();
  });
}
