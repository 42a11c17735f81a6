/*
 * Loads every table in the folder and keeps the "find" ones, so a new table is tested without
 * being listed here.
 */
import { expect, test } from 'vitest';
import type { Find, Typed } from './types';

const files = import.meta.glob<{ table: Typed }>('./tables/*.ts', { eager: true });
const words = Object.values(files)
  .map(({ table }) => table)
  .filter((table): table is Find => table.kind === 'find');

test.each(words.map((table): [string, Find] => [table.word, table]))(
  '%s hides more characters than are wanted, each of them once',
  (_word, { Anser, goal }) => {
    expect(Anser).toMatch(/^\p{Script=Han}+$/u);
    // Both sides count code points, so rare characters of two units count once.
    expect(new Set(Anser).size).toBe([...Anser].length);
    expect(Anser.length).toBeGreaterThan(goal);
  },
);
