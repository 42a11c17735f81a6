// npm run build: the whole game as a static site in dist/, which works under any path.
// With "test" the site that the browser tests open.
import { buildSite } from './site';

await buildSite(process.argv[2] === 'test' ? 'test' : 'production');
process.exit(0);
