// Serves packs while developing, each made when it is asked for, and writes them all into a build.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vite';
import { type GameCode, openGame, root } from './game';
import { knownPacks, Packer } from './packs';

const music = `${root}art/sounds/files/`;
const musicFiles = () =>
  existsSync(music) ? readdirSync(music).filter((file) => file.startsWith('music-')) : [];

/** `<id>` or `<id>.voices`. */
function packNamed(packer: Packer, name: string): Promise<Buffer | null> {
  const [id, kind] = name.split('.');
  return kind === 'voices' ? packer.makeVoices(id) : packer.make(id);
}

export function packPlugin(): Plugin {
  let game: Promise<GameCode> | null = null;
  const open = () => {
    // The promise is kept, not its result, so requests that come together share one opening.
    game ??= openGame();
    return game;
  };
  return {
    name: 'packs',

    configureServer(server) {
      server.watcher.on('all', (_, file) => {
        // Changes elsewhere, such as packs written to `built/`, must not throw the opened game
        // away.
        if (!/^(src|art)\b/.test(relative(root, file))) return;
        // The next pack is made from the code as it is then; one being made may still end.
        void game?.then((old) => setTimeout(() => void old.close(), 60_000).unref());
        game = null;
      });
      server.middlewares.use(async (request, answer, next) => {
        const address = request.url?.split('?')[0] ?? '';
        // `/packs/start.voices.pack` gives `packs` and `start.voices`, since only the last ending
        // is taken off. An address that does not match leaves `name` undefined.
        const [, folder, name] = /\/(packs|music)\/([\w.-]+)\.(?:pack|mp3)$/.exec(address) ?? [];
        if (!name) return next();
        try {
          // Each request gets a new Packer, as one remembers the letters of the first pack, and
          // these may change with the code.
          const data =
            folder === 'music'
              ? readFileSync(`${music}${name}.mp3`)
              : await packNamed(new Packer(await open()), name);
          // A pack without spoken lines has no voices, which is no error.
          if (!data) return next();
          answer.setHeader('content-length', data.length);
          answer.end(data);
        } catch (error) {
          // An error from faulty code carries its cause and is printed with the trace, others in
          // one line.
          const { cause, message } = error as Error;
          console.error(cause ? error : `Error: ${message}`);
          answer.statusCode = 404;
          answer.end();
        }
      });
    },

    async generateBundle() {
      const code = await open();
      const packer = new Packer(code);
      const { packs } = await knownPacks(code);
      const emit = (fileName: string, source: Uint8Array) =>
        this.emitFile({ type: 'asset', fileName, source });
      const left = packs.map(({ id }) => id);
      const makeSome = async () => {
        // All four runs share this list. `pop` takes and removes an id in one step, so no pack is
        // made twice.
        for (let id = left.pop(); id; id = left.pop()) {
          emit(`packs/${id}.pack`, await packer.make(id));
          const voices = await packer.makeVoices(id);
          if (voices) emit(`packs/${id}.voices.pack`, voices);
        }
      };
      // A few at a time: each keeps all its pictures in memory.
      await Promise.all([makeSome(), makeSome(), makeSome(), makeSome()]);
      for (const file of musicFiles()) emit(`music/${file}`, readFileSync(music + file));
      // Has to wait for all packs, as making them loads code from the game. Forgetting it lets a
      // further build open it anew.
      await code.close();
      game = null;
    },
  };
}
