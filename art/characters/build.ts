// Writes the tables that the writing modes read: npx tsx art/characters/build.ts
import { writeFileSync } from 'node:fs';
import { tables } from './ways';

const folder = new URL('../../src/levels/handwriting/', import.meta.url);
for (const [name, table] of Object.entries(tables)) {
  writeFileSync(new URL(name, folder), `${JSON.stringify(table, null, 2)}\n`);
}
