import { expect, test } from 'vitest';
import { readingOf } from '../strokes/readings';
import { riddleOf } from '../strokes/riddles';
import { charactersOf } from './TypedLevel';
import type { Find, Typed } from './types';

const files = import.meta.glob<{ table: Typed }>('./tables/*.ts', { eager: true });
const tables = Object.values(files).map(({ table }) => table);
const words = tables.filter((table): table is Find => table.kind === 'find');

/** Too few to choose from, and the last ones would be a search in the dictionary. */
const spare = 3;

test.each(words.map((table): [string, Find] => [table.word, table]))(
  '%s hides more than is wanted, and whoever hesitates can be helped',
  (word, { hides, goal }) => {
    expect(charactersOf(hides)).toBe(hides);
    expect(new Set(hides).size).toBe([...hides].length);
    expect(hides.length).toBeGreaterThanOrEqual(goal + spare);
    for (const character of word) expect(hides).toContain(character);
    const asked = [...hides].filter((one) => riddleOf(one, word) !== undefined);
    expect(asked.length).toBeGreaterThanOrEqual(goal);
    for (const one of asked) expect(readingOf(one).pinyin).not.toBe('');
  },
);
