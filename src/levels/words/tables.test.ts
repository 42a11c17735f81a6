// What a writer can get wrong: a sentence that its tiles do not write, a row that runs off its board.
import { expect, test } from 'vitest';
import { dice } from '../../../art/pictures/things/shapes';
import { linesFor } from '../slots/flow';
import { page, wordWidth } from '../slots/words';
import { answerOf, cut, plain, sentencesOf, wordsOf } from './read';
import type { LevelData } from './types';

const files = import.meta.glob<{ table: LevelData }>('./tables/*.ts', { eager: true });
const levels = Object.entries(files).map(
  ([file, { table }]) => [file.slice('./tables/'.length, -3), table] as const,
);
const orders = levels.flatMap(([name, table]) =>
  table.kind === 'order' ? [[name, table] as const] : [],
);

test.each(orders)('%s can be written and read', (_, data) => {
  const words = wordsOf(data);
  const answer = answerOf(data);
  const others = Object.keys(data.silly ?? {});
  const sentences = sentencesOf(data).map(plain);
  expect(new Set([...sentences, ...others]).size).toBe(sentences.length + others.length);
  for (const text of [...sentences, ...others]) {
    expect([text, cut(text, words)?.length]).toEqual([text, answer.length]);
  }
  expect(data.levelTitle.length).toBeLessThanOrEqual(7);
});

test.each(orders)('the board of %s holds its words in any order', (_, data) => {
  const widths = answerOf(data).map(wordWidth);
  const lines = linesFor(widths, page).length;
  const roll = dice(3);
  for (let i = 0; i < 300; i++) {
    const mixed = widths.map((width) => [roll(), width]).sort(([a], [b]) => a - b);
    expect(
      linesFor(
        mixed.map(([, width]) => width),
        page,
      ).length,
    ).toBeLessThanOrEqual(lines);
  }
});

test('no two levels are in one place', () => {
  const places = levels.map(([, { place }]) => place);
  expect(new Set(places).size).toBe(places.length);
});
