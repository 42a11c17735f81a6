// npm run build: the whole game as a static site in dist/, which works under any path.
import { buildSite } from './site';

await buildSite();
process.exit(0);
