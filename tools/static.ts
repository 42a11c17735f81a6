// Serves a folder as a plain, compressing web server would, for tests and measurements.
import { createReadStream, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';
import { root } from './game';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.txt': 'text/plain; charset=utf-8',
};

/** The path that an address means; nothing when it makes no sense. */
function pathIn(address = ''): string | undefined {
  try {
    return normalize(decodeURIComponent(new URL(address, 'http://x').pathname));
  } catch {
    return undefined;
  }
}

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** What is given as `head` stands at the very beginning of each page. */
export async function serveFolder(
  folder: string,
  head = '',
): Promise<{ address: string; close(): void }> {
  const server = createServer((request, answer) => {
    const path = pathIn(request.url) ?? '';
    const file = join(root, folder, path.endsWith('/') ? `${path}index.html` : path);
    if (!path || path.includes('\0') || !isFile(file)) {
      answer.writeHead(404).end();
      return;
    }
    const type = types[extname(file)];
    answer.setHeader('content-type', type ?? 'application/octet-stream');
    // Packs and sounds are compressed already.
    if (type && type !== 'audio/mpeg') {
      answer.setHeader('content-encoding', 'gzip');
      const pack = createGzip();
      pack.pipe(answer);
      if (path.endsWith('/')) pack.write(head);
      createReadStream(file).pipe(pack);
    } else createReadStream(file).pipe(answer);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as { port: number };
  return { address: `http://127.0.0.1:${port}/`, close: () => server.close() };
}
