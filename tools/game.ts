// Runs the game's own code in Node, so that the build can ask it what it needs.
import { createServer, createServerModuleRunner } from 'vite';
import { memory, type Remember } from './memory';
import { root } from './root';

export { root };

export interface GameCode {
  load<T>(file: string): Promise<T>;
  /** All files of the project that a file imports, itself included. */
  importedBy(file: string): Promise<Set<string>>;
  /** Works something out, and again only after a change of the files that it says it comes from. */
  remember: Remember;
  close(): Promise<void>;
}

export async function openGame(): Promise<GameCode> {
  // What the game logs at its start is of no interest here.
  console.info = () => {};
  const server = await createServer({
    root,
    configFile: false,
    logLevel: 'error',
    appType: 'custom',
    server: { middlewareMode: true, watch: null, hmr: false, ws: false },
    optimizeDeps: { noDiscovery: true },
  });
  const { ssr } = server.environments;
  const runner = createServerModuleRunner(ssr, { hmr: false });
  return {
    load: (file) => runner.import(`/${file}`),
    remember: memory(root),
    async importedBy(file) {
      await runner.import(`/${file}`);
      const found = new Set<string>();
      const visit = (module: Awaited<ReturnType<typeof ssr.moduleGraph.getModuleByUrl>>) => {
        if (!module?.file || found.has(module.file)) return;
        found.add(module.file);
        for (const next of module.importedModules) visit(next);
      };
      visit(await ssr.moduleGraph.getModuleByUrl(`/${file}`));
      return found;
    },
    async close() {
      await runner.close();
      await server.close();
    },
  };
}
