/*
 * Compares the stored tables with freshly computed ones, so a change to their sources needs
 * build.ts run again.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { tables } from './ways';

const folder = new URL('../../src/levels/handwriting/', import.meta.url);

test.each(Object.entries(tables))('%s is what build.ts makes', (name, table) => {
  expect(JSON.parse(readFileSync(new URL(name, folder), 'utf8'))).toEqual(table);
});
