// What a writer can get wrong: a sentence that its tiles do not write, a row that runs off its board.
import { expect, test } from 'vitest';
import { dice } from '../../../art/pictures/things/shapes';
import { idiomsOf, roundsOf } from './chain/read';
import { linesFor } from './flow';
import { answerOf, cut, plain, sentencesOf, wordsOf } from './order/read';
import { page, wordWidth } from './tiles';
import type { LevelData } from './types';
import { answerTiles } from './verses/read';

/**
 * Loaded eagerly, because test.each needs the tables while the tests are still being listed.
 */
const files = import.meta.glob<{ table: LevelData }>('./tables/*.ts', { eager: true });
/**
 * Cuts './tables/level25.ts' down to 'level25'.
 */
const levels = Object.entries(files).map(
  ([file, { table }]) => [file.slice('./tables/'.length, -3), table] as const,
);
/**
 * flatMap instead of filter, so that the type is narrowed to the tables of sentences as well.
 */
const orders = levels.flatMap(([name, table]) =>
  table.kind === 'order' ? [[name, table] as const] : [],
);

test.each(orders)('%s can be written', (_, data) => {
  const words = wordsOf(data);
  const { length } = answerOf(data);
  const texts = sentencesOf(data).map(plain);
  // Compared without marks, as two sentences that differ only in a comma would be the same row,
  // and endingOf would find just the first.
  expect(new Set(texts).size).toBe(texts.length);
  // The row has as many slots as the first sentence has tiles, so a sentence with another number
  // could not fill it exactly. The text stands in the pair to show up when the check fails.
  for (const text of texts) expect([text, cut(text, words)?.length]).toEqual([text, length]);
  // A silly text that the tiles can't write would never be heard.
  expect(Object.keys(data.silly ?? {}).filter((text) => !cut(text, words))).toEqual([]);
});

test.each(orders)('the board of %s holds its words in any order', (_, data) => {
  const widths = answerOf(data).map(wordWidth);
  // The number of lines that the answer takes is the limit for every other order.
  const lines = linesFor(widths, page).length;
  const roll = dice(3);
  for (let i = 0; i < 300; i++) {
    // Shuffles by giving each width a random number and sorting by it. Slots take the width of
    // their words, so the order decides where a line breaks.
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

/** The tiles that an answer needs, and those that lie there. */
function tilesOf(data: LevelData): [wanted: string[], lie: string[]][] {
  // Sentence levels have their own test above; for the kinds not listed here the empty list leaves
  // nothing to compare.
  switch (data.kind) {
    case 'verse':
      return [[answerTiles(data.verse), data.tiles.split(' ')]];
    case 'runaways':
      return data.sayings.map(([saying]) => [answerTiles(saying), [...data.tiles]]);
    default:
      return [];
  }
}

test.each(levels)('the tips of %s fit their page, and its tiles write the answer', (_, data) => {
  // Tiles beyond the wanted ones are allowed, as they are there to mislead.
  for (const [wanted, lie] of tilesOf(data)) expect(lie).toEqual(expect.arrayContaining(wanted));
  expect(data.levelTitle.length).toBeLessThanOrEqual(7);
  expect(data.tip.length).toBeLessThanOrEqual(20);
});

test('idioms in a chain begin where the last one ends, and leave no cell empty', () => {
  for (const [, data] of levels) {
    if (data.kind !== 'chain') continue;
    const rounds = roundsOf(data);
    const idioms = idiomsOf(data);
    // The last idiom is left out of the comparison. With five idioms, the ends of the first three
    // are matched with the beginnings of the second to the fourth.
    const ends = idioms.slice(0, -2).map((idiom) => idiom.at(-1));
    expect(idioms.slice(1, -1).map(([first]) => first)).toEqual(ends);
    // Each round must have as many cells as the second, and the first one more: with 8 in the
    // second, the first needs 9.
    const cells = rounds.map(({ answer, others }) => answer.length + others.length);
    // One of the first round is given.
    expect(cells).toEqual(rounds.map((_, i) => cells[1] + (i ? 0 : 1)));
  }
});
