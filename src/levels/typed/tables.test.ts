import { expect, test } from 'vitest';
import { readingOf } from '../strokes/readings';
import { riddleOf } from '../strokes/riddles';
import { says } from './ReplyLevel';
import { charactersOf } from './TypedLevel';
import { table as kind } from './tables/levelInputReply';
import { table as decree } from './tables/levelInputReply2';
import type { Find, Reply, Typed } from './types';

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

test.each([
  [kind, '奶奶做的臭豆腐最香', '哎哟，夸我呢！'],
  [kind, '我想夸我的同桌小红', '真会说话，吃糖！'],
  [kind, '爸爸一点也不懒', '他准在偷着乐！'],
  [kind, '你是废物', '嘴硬心软，也算夸！'],
  [decree, '全国人民每天打扫卫生', '臣这就去办！'],
  [decree, '不许打仗', '臣这就去办！'],
])('%# "%s" is understood', (table, text, answer) => {
  const { hears } = table as Reply;
  expect(hears.find(([words]) => says(text, words))?.[1]).toBe(answer);
});
