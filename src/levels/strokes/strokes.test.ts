import { expect, test } from 'vitest';
import { waysOf } from '../../../art/strokes/cut';
import { winClumsily } from '../../play/clumsy';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { tap } from '../../play/script';
import { audio } from '../../stage/audio';
import { distance } from '../../stage/geometry';
import { followed, middleOf, readWay, touched, turnedAt, type Way } from './fingers';
import { cutsOf, hiddenIn, nearly, writtenBy } from './read';
import { riddleOf } from './riddles';
import { tables } from './tables';
import type { StrokeData } from './types';
import allWays from './ways.json';

const waysIn = (data: StrokeData): Way[] =>
  waysOf(data).map((way) => readWay(way, data.square[0] / 1024));

/** What a finger takes that goes along the whole way. */
function swept(ways: Way[], way: Way): Set<number | undefined> {
  const lengths = new Map<number | undefined, number>();
  for (const [i, end] of way.slice(1).entries()) {
    const start = way[i];
    const steps = Math.ceil(distance(start, end) / 12);
    const at = (share: number) => ({
      x: start.x + (end.x - start.x) * share,
      y: start.y + (end.y - start.y) * share,
    });
    for (let step = 0; step < steps; step++) {
      const [from, to] = [at(step / steps), at((step + 1) / steps)];
      const part = followed(ways, from, to);
      lengths.set(part, (lengths.get(part) ?? 0) + distance(from, to));
    }
  }
  return new Set([...lengths].filter(([, length]) => length >= 22).map(([part]) => part));
}

test.each(Object.entries(tables))('%s: every group of strokes can be taken', (level, data) => {
  expect((allWays as Record<string, string[]>)[level], 'npx tsx art/strokes/build.ts').toEqual(
    waysOf(data),
  );
  const ways = waysIn(data);
  const hidden = hiddenIn(data);
  expect(hidden.length).toBeGreaterThanOrEqual(data.goal);

  for (const [part, way] of ways.entries()) {
    expect(touched(ways, middleOf(way)), `a tap on part ${part + 1}`).toBe(part);
    expect([...swept(ways, way)], `a swipe along part ${part + 1}`).toEqual([part]);
  }
  const used = new Set<number>();
  for (const { character, sets } of hidden) {
    expect(sets, character).not.toEqual([]);
    for (const set of sets) {
      expect(set).toEqual([...new Set(set)].sort((a, b) => a - b));
      for (const part of set) used.add(part);
    }
  }
  expect(used.size).toBe(cutsOf(data).length);
});

test('level strokes above each other count, also those of two parts', () => {
  const hidden = hiddenIn({ hides: '一: 3\n二: 1 2 3', rungs: ['1+2 3 4 5'] });
  const written = (...parts: number[]) => writtenBy(hidden, parts)?.character;
  expect([written(1, 2), written(4), written(1), written(3, 5)]).toEqual([
    '一',
    '一',
    undefined,
    '二',
  ]);
  expect(written(1, 2, 3)).toBe('二');
  expect(written(3, 4, 5)).toBeUndefined();
});

test('characters are made of others, and two share their strokes', () => {
  const hidden = hiddenIn({ hides: '口: 1 2 | 3 4\n十: 2 5 | 6\n叶=古: 口 十 | 7', rungs: [] });
  const made = [[1, 2, 6], [2, 3, 4, 5], [3, 4, 6], [7]];
  expect(hidden.slice(2).map(({ character, sets }) => [character, sets])).toEqual([
    ['叶', made],
    ['古', made],
  ]);
});

/** Taps parts of a level, says that it is done, and tells what is heard. */
async function handsIn(player: Player, parts: number[], level = 'level122'): Promise<string[]> {
  const [side, x, y] = tables[level].square;
  const ways = waysOf(tables[level]).map((way) => readWay(way, side / 1024));
  for (const part of parts) {
    const middle = middleOf(ways[part - 1]);
    await tap({ x: middle.x + x, y: middle.y + y }, 1, 0.3).run(player);
  }
  await tap('submitBtn', 1, 0.1).run(player);
  const said = audio.speaking.map(({ caption, text }) => `${caption ?? text}`);
  await player.pass(3);
  return said;
}

test('who hands in the same strokes again finds the other character that they write', async () => {
  await openForTest('level122');
  const player = new Player();
  const heard = () => handsIn(player, [1, 2, 3, 4, 14, 18]);
  expect(await heard()).toContain('叮  dīng');
  expect(await heard()).toContain('可  kě');
  expect(await heard()).toContain('重复回答');
});

test.each([
  ['level152', '木不', '8 9 10 11'],
  ['level152', '平半', '3 6 7 8 9'],
  ['level152', '小个', '9 10 11'],
  ['level152', '干土', '3 8 9'],
  ['level152', '天夫', '3 8 10 11'],
  ['level151', '木不', '3 4 5 6'],
  // Each first, where its own strokes are plainer.
  ['level80', '土干', '4 5 6 7 9 10'],
  ['level80', '干土', '2 4 5 9 10 11'],
  ['level84', '干土', '3 4 6'],
  ['level137', '工土', '2 3 7 8 9'],
])('%s: the same strokes are read as %s, one after the other', (level, both, set) => {
  const parts = set.split(' ').map(Number);
  const hidden = hiddenIn(tables[level]);
  const [first, second] = both;
  expect(writtenBy(hidden, parts)?.character).toBe(first);
  const others = hidden.filter(({ sets }) => sets.some((one) => `${one}` === `${parts}`));
  expect(others.map(({ character }) => character)).toContain(second);
});

test('卜 with a level stroke is 下, and 木 is 不 the second time', async () => {
  await openForTest('level152');
  const player = new Player();
  const heard = (...parts: number[]) => handsIn(player, parts, 'level152');
  expect(await heard(9, 11)).toContain('卜  bǔ');
  expect(await heard(8, 9, 11)).toContain('下  xià');
  expect(await heard(8, 9, 10, 11)).toContain('木  mù');
  expect(await heard(8, 9, 10, 11)).toContain('不  bù');
});

test('a bent stroke is one stroke, wherever it is tapped', async () => {
  await openForTest('level122');
  const player = new Player();
  expect(await handsIn(player, [1, 2, 4])).toContain('口  kǒu');
  // The same character, tapped at another side.
  expect(await handsIn(player, [1, 3, 4])).toContain('重复回答');
});

test('who is one stroke short and goes on to another character is not scolded for it', async () => {
  await openForTest('level122');
  const player = new Player();
  expect(await handsIn(player, [6, 7, 8, 9, 10])).toContain('再加一笔\n试试！');
  expect(await handsIn(player, [14, 18])).toContain('丁  dīng');
});

test('a selection that is one stroke off nearly writes something', () => {
  const hidden = hiddenIn({ hides: '口: 1 2 3 4\n二: 2 4\n三: 2 4 5' });
  const near = (...parts: number[]) => {
    const { one, way, part } = nearly(hidden, parts) ?? {};
    return one && `${one.character} ${way} ${part}`;
  };
  expect(near(1, 2, 4)).toBe('口 more 3');
  expect(near(4, 5)).toBe('三 more 2');
  expect(near(1, 2, 3, 4, 7)).toBe('口 less 7');
  // A stroke beside a few others tells nothing.
  expect(near(2, 4, 5, 7)).toBeUndefined();
  expect(near(5, 6)).toBeUndefined();
});

test.each(Object.entries(tables))('%s: its reader asks for enough to win', (_level, data) => {
  const asked = hiddenIn(data).filter(({ character }) => riddleOf(character, data.character));
  expect(asked.length).toBeGreaterThanOrEqual(data.goal);
  // Nobody is told the answer by the question.
  for (const { character } of asked) {
    expect(riddleOf(character, data.character)).not.toContain(character);
  }
});

test.each([
  ['level84', [1, 2, 3, 5, 6, 7]],
  ['level80', [1, 2, 3, 6, 7, 9, 10, 11]],
  ['level80', [1, 2, 3, 6, 7, 8, 9, 10]],
])('%s: %j is read as 中, though a line of it is short', (level, parts) => {
  expect(writtenBy(hiddenIn(tables[level]), parts)?.character).toBe('中');
});

test.each([
  ['level84', '丁', '3 6 7 | 3 6 | 5 7'],
  ['level80', '丁', '2 9 10 11 | 4 5 10 11'],
  ['level137', '丁', '2 3 7'],
  // Half of a field is narrow, all of it wide.
  ['level137', '日', '1 2 5 7 8'],
  ['level137', '曰', '1 2 3 4 5 6 8 9'],
  ['level80', '一', '4 | 5 | 6 | 7'],
  ['level80', '巾', '1 2 3 8 9 10 11 | 1 2 3 9 10 11'],
  ['level152', '示', '1 3 9 10 11'],
  ['level152', '下', '8 9 11 | 1 9 11 | 7 8 9'],
  ['level151', '下', '3 4 6 | 4 6 7 8 9'],
  ['level122', '叶', '1 2 3 4 16 18'],
  // Parts are borrowed from their places.
  ['level122', '叮', '1 2 3 4 14 18'],
  ['level122', '吁', '1 2 3 4 14 16 18 | 1 2 3 4 16 17 18'],
  ['level122', '肯', '5 6 7 8 13 14 15 16 17'],
  ['level121', '胆', '7 8 9 10 11 12 14 15 16 17 18'],
  ['level151', '和', '2 3 4 5 6 8 10 11 13'],
])('%s: everybody reads %s in %s', (level, character, sets) => {
  const hidden = hiddenIn(tables[level]);
  const read = sets.split(' | ').map((set) => writtenBy(hidden, set.split(' ').map(Number)));
  expect(new Set(read.map((one) => one?.character))).toEqual(new Set([character]));
});

test.each([
  ['level151', '一二三十木米八大口土火小水个本古只上共井半'],
  ['level152', '一二三十木米八口尸屎干大小水天不火只呆来'],
])('%s is won by what anybody sees first', (level, seen) => {
  const hidden = hiddenIn(tables[level]).map(({ character }) => character);
  expect([...seen].filter((character) => !hidden.includes(character))).toEqual([]);
  expect(seen.length).toBeGreaterThanOrEqual(tables[level].goal);
});

test.each(Object.keys(tables))(
  '%s: who slides on along the next stroke, and back, lets it go',
  async (level) => {
    await openForTest(level);
    const swipes = (await playsOf(level)).filter(({ ends }) => ends === 'won')[1];
    await winClumsily(swipes, ['tooFar']);
  },
);

test('who taps the button twice hears what was found, and no scolding', async () => {
  await openForTest('level137');
  const player = new Player();
  const [won] = await playsOf('level137');
  // The first character and no further.
  await player.pass(0.5);
  await won.steps[0].run(player);
  await tap('submitBtn', 2, 0.1).run(player);
  const said = audio.speaking.flatMap(({ text }) => text ?? []);
  expect(said).not.toContain('请选中笔画');
  await player.pass(1);
  await tap('submitBtn').run(player);
  expect(audio.speaking.map(({ text }) => text)).toContain('请选中笔画');
});

test('once around is no way back', () => {
  const line = (x: number, y: number, dx: number, dy: number) =>
    Array.from({ length: 10 }, (_, i) => ({ x: x + dx * i, y: y + dy * i }));
  const [across, down] = [line(0, 0, 12, 0), line(120, 0, 0, -12)];
  const around = [...across, ...down, ...line(120, -120, -12, 0), ...line(0, -120, 0, 12)];
  expect([turnedAt([...across, ...down]), turnedAt(around)]).toEqual([20, 40]);
  expect(turnedAt([...across, ...down, ...[...down].reverse()])).toBe(10);
});
