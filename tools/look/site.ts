// Serves the page that shows scenes: all code in one file, drawings and letters as they are asked for.
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import { join } from '../packs/join';
import { Drawings } from './drawings';
import { fontNamed, rareLetters } from './fonts';
import { Program } from './program';

const page = `<!doctype html><meta charset="utf-8"><title>look</title>
<style>html, body { margin: 0; overflow: hidden; }</style><body><script type="module">import './pixi.js';</script>`;

/** The pictures that a scene is about to show. */
interface Wanted {
  folder: string;
  pictures: [name: string, pixels: number][];
}

/**
 * A page first gets the bare HTML, which imports the renderer. The studio then imports `look.js`
 * into it with a new number behind the name each time, as a browser would otherwise reuse the
 * module that it already has.
 */
export class Site {
  readonly drawings = new Drawings();
  /** The renderer seldom changes and is most of the code. */
  private readonly renderer = new Program('node_modules/pixi.js/lib/index.mjs');
  private readonly game = new Program('src/host/look.ts', { apart: { 'pixi.js': './pixi.js' } });

  private readonly server = createServer((request, answer) => {
    this.answer(request).then(
      (data) => {
        // Browsers refuse a module script without this type. The whole address is searched, so
        // `look.js?3` counts too.
        if (request.url?.includes('.js')) answer.setHeader('content-type', 'text/javascript');
        answer.end(data);
      },
      (error: Error) => {
        answer.statusCode = 500;
        answer.end(error.message);
      },
    );
  });

  /**
   * Port 0 lets the system pick a free one, which is known only once the server listens. The
   * studio puts `look.js` right behind the closing slash.
   */
  async open(): Promise<string> {
    await new Promise<void>((resolve) => this.server.listen(0, '127.0.0.1', resolve));
    return `http://127.0.0.1:${(this.server.address() as AddressInfo).port}/`;
  }

  /** What is served from now on is what lies in the folders now. */
  async refresh(): Promise<void> {
    await Promise.all([this.game.code(), this.renderer.code(), this.drawings.refresh()]);
  }

  private async answer(request: IncomingMessage): Promise<Buffer | string> {
    // `request.url` comes without a host, and `URL` needs one; this one is never contacted.
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://look');
    const [, kind, name] = pathname.split('/');
    const folder = searchParams.get('folder') ?? '';
    // The pattern allows no dot, so `..` cannot lead out of `src/levels/`. A request without a
    // folder passes with an empty string.
    if (folder && !/^src\/levels\/[\w/]+$/.test(folder)) throw new Error(`no folder ${folder}`);
    if (kind === 'look.js') return this.game.code();
    if (kind === 'pixi.js') return this.renderer.code();
    if (kind === 'fonts') return fontNamed(name, await this.game.code());
    if (kind === 'rare') return JSON.stringify(await rareLetters(await this.game.code()));
    if (kind === 'drawings') return JSON.stringify(await this.drawings.allOf(folder));
    if (kind === 'drawing') {
      return JSON.stringify(await this.drawings.find(folder, searchParams.get('name') ?? ''));
    }
    if (kind === 'pictures')
      return this.pictures(folder, (await json(request)) as Wanted['pictures']);
    return page;
  }

  /**
   * Answers in the form of a pack: each picture is an atlas of its own with a single frame, and
   * there are no fonts or sounds.
   */
  private async pictures(folder: string, wanted: Wanted['pictures']): Promise<Buffer> {
    const parts = wanted.map(async ([name, pixels]) => {
      const [drawn, data] = await this.drawings.picture(folder, name, pixels);
      // The size of a PNG stands at its start.
      const [width, height] = [data.readUInt32BE(16), data.readUInt32BE(20)];
      // Nothing is cut off here, so the box is the whole picture.
      const all = [0, 0, width, height];
      const frame = {
        box: all,
        full: all,
        units: [drawn.width, drawn.height],
        place: [drawn.x ?? 0, drawn.y ?? 0],
      };
      return { entry: { frames: { [name]: frame } }, data };
    });
    return join(await Promise.all(parts), [], []);
  }

  /**
   * `server.close` alone waits for connections that are still open, so those are ended too.
   */
  close(): void {
    this.drawings.close();
    this.server.close();
    this.server.closeAllConnections();
  }
}
