// Makes the grids whose phrases changed: `npm run grids`, or one level by its number.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { othersOf, phrasesOf } from '../../src/levels/wordGrid/read';
import type { GridData } from '../../src/levels/wordGrid/types';
import { makeRandom } from '../../src/stage/random';
import { faultOf } from './check';
import { fillFalling } from './falling';
import { fill } from './fill';

const folder = new URL('../../src/levels/wordGrid/tables/', import.meta.url);
const wanted = process.argv[2];
/**
 * Compared as numbers, so "07" on the command line also finds level 7.
 */
const levels = readdirSync(folder)
  .map((file) => /^level(\d+)\.ts$/.exec(file)?.[1])
  .filter((level) => level && (!wanted || Number(level) === Number(wanted)));
if (levels.length === 0) throw new Error(`There is no level ${wanted}`);

for (const level of levels) {
  const file = new URL(`level${level}.ts`, folder);
  // Takes the first export of the level, so the grid data has to come first among the module's
  // exports.
  const [data] = Object.values<GridData>(await import(file.href));
  // A grid that still fits its phrases is kept, so running this again changes nothing there.
  if (!faultOf(data)) continue;
  const phrases = phrasesOf(data).map(({ cells }) => cells);
  // Seeded with the level number, so the same phrases give the same grid on each run.
  const random = makeRandom(Number(level));
  try {
    const { rows } = data.falls
      ? fillFalling(phrases, data.falls, random)
      : fill(phrases, random, othersOf(data));
    const lines = rows.map((cells) => `    ${cells.join('')}\n`);
    const text = readFileSync(file, 'utf8');
    // Swaps only the text between the quotes after "grid:", whichever quote is used, and leaves
    // the rest of the file as it was. The old grid must contain no quote character itself.
    const written = text.replace(/grid: (['"`])[^'"`]*\1/, `grid: \`\n${lines.join('')}  \``);
    if (written === text) throw new Error('it has no "grid" to fill');
    writeFileSync(file, written);
    console.log(`level ${level}: new grid`);
  } catch (error) {
    console.error(`level ${level}: ${(error as Error).message}`);
    // Only marks the run as failed, so the remaining levels still get their turn.
    process.exitCode = 1;
  }
}
