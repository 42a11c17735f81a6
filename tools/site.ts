// The site: served while developing, or built into dist/.
import { build, createServer, type ViteDevServer } from 'vite';
import { root } from './game';
import { packPlugin } from './packs/pack-plugin';

interface Options {
  port?: number;
  host?: string;
  /** Follows changes of the code; pictures want one state of it. */
  watch?: boolean;
}

export async function serve({
  port = 0,
  host,
  watch = false,
}: Options = {}): Promise<ViteDevServer & { address: string }> {
  const server = await createServer({
    root,
    logLevel: 'error',
    plugins: [packPlugin()],
    server: { port, host, hmr: false, ...(watch ? {} : { watch: null }) },
    optimizeDeps: { include: ['pixi.js'], entries: ['index.html'] },
  });
  await server.listen();
  return Object.assign(server, { address: server.resolvedUrls?.local[0] ?? '' });
}

/** The site for players in dist/, or one in which tests can step the clock. */
export const buildSite = (mode: 'production' | 'test' = 'production') =>
  build({
    root,
    mode,
    logLevel: 'warn',
    plugins: [packPlugin({ unlisted: mode === 'test' })],
    build: { outDir: mode === 'test' ? testSite : 'dist', emptyOutDir: true },
  });
/** Another folder lets two people test side by side. */
export const testSite = process.env.TEST_SITE ?? 'built/site';
