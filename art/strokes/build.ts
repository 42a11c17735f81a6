// Measures where the parts of the big characters run, so that a finger finds them:
// npx tsx art/strokes/build.ts
import { readdirSync, writeFileSync } from 'node:fs';
import { changes } from '../../src/levels/strokes/level138/changes';
import type { StrokeData } from '../../src/levels/strokes/types';
import { allOf, waysOf } from './cut';

const folder = new URL('../../src/levels/strokes/', import.meta.url);
const ways: Record<string, string[]> = {};
for (const file of readdirSync(new URL('tables/', folder)).sort()) {
  const { table } = (await import(new URL(`tables/${file}`, folder).href)) as { table: StrokeData };
  ways[file.replace('.ts', '')] = waysOf(table);
}
for (const { from } of changes) ways[from] = waysOf({ character: from, cuts: allOf(from) });
writeFileSync(new URL('ways.json', folder), `${JSON.stringify(ways, null, 2)}\n`);
