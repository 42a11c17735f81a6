// npm run build: the whole game as a static site in dist/, which works under any path.
// With "test" the site that the browser tests open.
import { whileDrawing } from './drawn';
import { buildSite } from './site';

await whileDrawing(async () => {
  try {
    await buildSite(process.argv[2] === 'test' ? 'test' : 'production');
  } catch (error) {
    // What is wrong with the game's data; where the build was in its own code helps nobody.
    console.error((error as Error).message.replace(/\n\s+at .*/g, ''));
    process.exit(1);
  }
});
process.exit(0);
