// Serves packs while developing, each made when it is asked for, and writes them all into a build.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vite';
import { type GameCode, openGame, root } from '../game';
import type { Commons } from './commons';
import { forPlayers, knownPacks, levelIn } from './known';
import { Packer } from './packs';

const music = `${root}art/sounds/files/`;
const musicFiles = () =>
  existsSync(music) ? readdirSync(music).filter((file) => file.startsWith('music-')) : [];

/** The packs that belong together, by what follows the id in their names. */
const kinds: Record<string, (packer: Packer, id: string) => Promise<Buffer | null>> = {
  '': (packer, id) => packer.make(id),
  '.later': (packer, id) => packer.makeLater(id),
  '.voices': (packer, id) => packer.makeVoices(id),
};

/** All packs of the game, by their file names. */
async function makeAll(packer: Packer, ids: string[]): Promise<Map<string, Buffer>> {
  const made = new Map<string, Buffer>();
  const left = [...ids];
  const makeSome = async () => {
    for (let id = left.pop(); id; id = left.pop()) {
      for (const [kind, make] of Object.entries(kinds)) {
        const pack = await make(packer, id);
        if (pack) made.set(`${id}${kind}.pack`, pack);
      }
    }
  };
  // A few at a time: each keeps all its pictures in memory.
  await Promise.all([makeSome(), makeSome(), makeSome(), makeSome()]);
  return made;
}

/** Changes with any of the packs. */
function editionOf(packs: Map<string, Buffer>): string {
  const hash = createHash('sha256');
  for (const name of [...packs.keys()].sort()) hash.update(name).update(packs.get(name) ?? '');
  return hash.digest('hex').slice(0, 12);
}

/** `unlisted`: with the levels that stand in no list. */
export function packPlugin({ unlisted = true } = {}): Plugin {
  let game: Promise<GameCode> | null = null;
  const open = () => {
    game ??= openGame();
    return game;
  };
  let sharing: Promise<{ packer: Packer; commons: Commons }> | null = null;
  const share = () => {
    sharing ??= open().then(async (code) => {
      const packer = new Packer(code);
      return { packer, commons: await packer.share() };
    });
    return sharing;
  };
  const built = async () => {
    const known = await knownPacks(await open());
    return unlisted ? known : forPlayers(known);
  };
  let all: Promise<Map<string, Buffer>> | null = null;
  const allPacks = () => {
    all ??= share().then(async ({ packer, commons }) => {
      const { ids } = await built();
      return makeAll(packer, [...new Set([...ids, ...ids.flatMap((id) => commons.of[id] ?? [])])]);
    });
    return all;
  };
  return {
    name: 'packs',

    configureServer(server) {
      server.watcher.on('all', (_, file) => {
        if (!/^(src|art)\b/.test(relative(root, file))) return;
        // The next pack is made from the code as it is then; one being made may still end.
        void game?.then((old) => setTimeout(() => void old.close(), 60_000).unref());
        game = null;
      });
      server.middlewares.use(async (request, answer, next) => {
        const address = request.url?.split('?')[0] ?? '';
        const [, folder, name, kind = ''] =
          /\/(packs|music)\/([\w-]+)(\.later|\.voices)?\.(?:pack|mp3)$/.exec(address) ?? [];
        if (!name) return next();
        try {
          const data =
            folder === 'music'
              ? readFileSync(`${music}${name}.mp3`)
              : await kinds[kind](new Packer(await open()), name);
          if (!data) return next();
          answer.setHeader('content-length', data.length);
          answer.end(data);
        } catch (error) {
          const { cause, message } = error as Error;
          console.error(cause ? error : `Error: ${message}`);
          answer.statusCode = 404;
          answer.end();
        }
      });
    },

    /** What is known of all levels is worked out now, so that players need not fetch them all. */
    async load(id) {
      if (this.environment.mode !== 'build' || !id.endsWith('/src/levels/index.ts')) return null;
      const { index } = await built();
      const { of } = (await share()).commons;
      const known = Object.entries(index).map(([file, level]) => [
        file,
        { ...level, commons: of[levelIn(file)] },
      ]);
      return `export const index = ${JSON.stringify(Object.fromEntries(known))};`;
    },

    /**
     * The page says which packs belong to its code, or a browser would take older ones that it kept,
     * and asks at once for all that the main menu needs.
     */
    async transformIndexHtml(_page, { server, bundle }) {
      if (server) return [];
      const content = editionOf(await allPacks());
      const { firstPacks, packFolders } = await knownPacks(await open());
      const inFirst = (id: string) =>
        firstPacks.some((pack) => relative(root, id).startsWith(`${packFolders[pack]}/`));
      const code = Object.values(bundle ?? {}).filter(
        (file) => file.type === 'chunk' && file.isDynamicEntry && file.moduleIds.some(inFirst),
      );
      const link = (attrs: Record<string, string | boolean>) => ({
        tag: 'link',
        attrs: { crossorigin: true, ...attrs },
        injectTo: 'head' as const,
      });
      return [
        { tag: 'meta', attrs: { name: 'packs', content }, injectTo: 'head' },
        ...firstPacks.map((id) =>
          link({ rel: 'preload', as: 'fetch', href: `packs/${id}.pack?${content}` }),
        ),
        ...code.map(({ fileName }) => link({ rel: 'modulepreload', href: fileName })),
      ];
    },

    async generateBundle() {
      const emit = (fileName: string, source: Uint8Array) =>
        this.emitFile({ type: 'asset', fileName, source });
      for (const [name, data] of await allPacks()) emit(`packs/${name}`, data);
      for (const file of musicFiles()) emit(`music/${file}`, readFileSync(music + file));
    },

    async closeBundle() {
      const code = await game;
      game = all = sharing = null;
      await code?.close();
    },
  };
}
