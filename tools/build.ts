// npm run build: the whole game as a static site in dist/, which works under any path.
// With "test" the site that the browser tests open.
import { buildSite } from './site';

try {
  await buildSite(process.argv[2] === 'test' ? 'test' : 'production');
} catch (error) {
  // The bundler's own frames help nobody, and what is wrong with the game's data is one line.
  const { message } = error as Error;
  console.error(message.replace(/^Build failed.*\s+\[plugin packs\]\s+/, '').trim());
  process.exit(1);
}
process.exit(0);
