// What a writer can get wrong: a sentence that its tiles do not write, a row that runs off its board.
import { expect, test } from 'vitest';
import { dice } from '../../../art/pictures/things/shapes';
import { linesFor } from '../slots/flow';
import { page, wordWidth } from '../slots/words';
import { idiomsOf, roundsOf } from './chain/read';
import { answerOf, cut, isNonsense, isOther, readingsOf, sentencesOf, wordsOf } from './order/read';
import type { LevelData, OrderData } from './types';
import { answerTiles } from './verses/read';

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
  const { others = [], silly = {} } = data;
  const sentences = sentencesOf(data);
  const all = [...sentences, ...others];
  expect(new Set(all).size).toBe(all.length);
  for (const text of all) expect([text, cut(text, words)?.length]).toEqual([text, answer.length]);
  const unwritten = Object.keys(silly).filter((text) => !cut(text, words));
  expect(unwritten).toEqual([]);
  const refused = [...readingsOf(data)].filter((text) => isOther(data, text));
  expect(refused).toEqual([]);
});

test('hardly a sentence that no list knows would count as nonsense', () => {
  const unknown = orders.flatMap(([, data]) =>
    sentencesOf(data)
      .slice(1)
      .map((sentence) => {
        const sentences = data.sentences.filter((one) => ![one].flat().includes(sentence));
        return isNonsense({ ...data, sentences }, cut(sentence, wordsOf(data)) ?? []);
      }),
  );
  expect(unknown.filter(Boolean).length).toBeLessThan(unknown.length * 0.05);
});

test.each([
  ['level130', '钓了一天鱼爷爷倒喂饱了蚊子', true],
  ['level186', '不是我懒是被窝让我不肯走', true],
  ['level36', '腿四条眼睛两只一张嘴青蛙一只', true],
  ['level36', '一只青蛙一张嘴两只腿四条眼睛', false],
  ['level39', '人照镜子里外不是猪八戒', false],
  ['level60', '春天水暖鸭先知', false],
])('%s: whether %s reads as it should', (name, text, reads) => {
  const data = orders.find(([one]) => one === name)?.[1] as OrderData;
  const tiles = cut(text, wordsOf(data));
  expect(tiles && readingsOf(data).has(text)).toBe(reads);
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

/** The tiles that an answer needs, and those that lie there. */
function tilesOf(data: LevelData): [wanted: string[], lie: string[]][] {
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
  for (const [wanted, lie] of tilesOf(data)) expect(lie).toEqual(expect.arrayContaining(wanted));
  expect(data.levelTitle.length).toBeLessThanOrEqual(7);
  expect(data.tip.length).toBeLessThanOrEqual(20);
});

test('what is answered in a verse can be written by one wrong tile', () => {
  for (const [, data] of levels) {
    if (data.kind !== 'verse') continue;
    const { verse, silly = {} } = data;
    const written = answerTiles(verse).flatMap((right) =>
      data.tiles
        .split(' ')
        .filter(({ length }) => length === right.length)
        .map((tile) => verse.replace(`[${right}]`, tile).replace(/[[\]]/g, '')),
    );
    const unheard = Object.keys(silly).filter((one) => !written.some((text) => text.includes(one)));
    expect(unheard).toEqual([]);
  }
});

test('idioms in a chain begin where the last one ends, and leave no cell empty', () => {
  for (const [, data] of levels) {
    if (data.kind !== 'chain') continue;
    const rounds = roundsOf(data);
    const idioms = idiomsOf(data);
    const ends = idioms.slice(0, -2).map((idiom) => idiom.at(-1));
    expect(idioms.slice(1, -1).map(([first]) => first)).toEqual(ends);
    const cells = rounds.map(({ answer, others }) => answer.length + others.length);
    // One of the first round is given.
    expect(cells).toEqual(rounds.map((_, i) => cells[1] + (i ? 0 : 1)));
  }
});
