/*
 * Checks the data of all word grids in `tables`, then the checker and the tips themselves on a
 * tiny sample. The first test runs over whatever tables exist, while `plan` pins size and lengths
 * of chosen levels, so that a change of their phrases or layout shows up. The tests of the sample
 * replace a few fields of a fitting grid and expect one exact fault or text.
 */
import { expect, test } from 'vitest';
import { faultOf } from '../../../art/grids/check';
import { afterFall, isChain } from '../../../art/grids/dead-ends';
import { pathsOf, phrasesOf, rowsOf } from './read';
import { listening } from './rules';
import { grids } from './tables';
import { tipsOf } from './tips';
import type { GridData } from './types';

/**
 * `level0041` becomes `0041` and `level70` becomes `70`; the keys of `plan` have to be written the
 * same way.
 */
const levels = new Map(
  Object.entries(grids).map(([name, data]) => [name.replace('level', ''), data]),
);

// Columns x rows, the length of each phrase, and the cells that hold something else than Chinese: fixed
// for the levels of the first lists. A new grid needs no row here.
const plan: Record<string, [size: string, phrases: string, words?: string]> = {
  '0041': ['8x9', '9 9 10 8 9 9 10 8'],
  '0049': ['7x8', '7 7 7 8 7 7 7 6'],
  '0050': ['7x8', '7 7 7 7 6 7 7 8'],
  '70': ['9x9', '5 3 5 5 7 3 4 5 5 5 7 5 5 5 6 6', '1'],
  '71': ['9x9', '5 6 6 4 5 7 4 3 5 8 5 4 9 5 5', '3'],
  '75': ['9x9', '4 7 7 3 5 4 3 6 8 6 7 3 6 6 6', '2 3 3 4'],
  '76': ['8x8', '3 4 4 7 5 4 7 5 7 7 6 3 2', '1 1 2'],
  '77': ['8x8', '6 4 4 5 5 4 6 5 4 4 4 4 5 4'],
  '79': ['8x8', '4 4 5 6 5 3 4 5 5 5 2 2 4 5 5'],
  '81': ['6x6', '4 2 3 3 2 3 6 4 3 2 4'],
  '82': ['8x8', '4 2 4 6 4 4 5 3 4 5 5 3 4 3 8'],
  '83': ['9x9', '4 6 8 8 6 7 5 9 8 7 7 6'],
  '86': ['9x9', '10 7 6 7 7 6 5 6 8 9 5 5'],
  '87': ['9x9', '8 6 6 7 7 5 5 9 8 8 6 6'],
  '89': ['8x8', '3 3 4 5 4 4 6 6 5 5 4 4 4 3 4'],
  '92': ['8x8', '10 7 10 9 7 9 2 10', '5'],
  '93': ['8x8', '7 6 8 10 7 11 7 3 5'],
  '94': ['8x8', '7 4 7 7 7 7 10 11 4'],
  '97': ['8x8', '10 15 9 10 4 8 8'],
  '98': ['8x8', '2 4 3 2 2 3 3 3 3 3 3 2 2 2 3 3 3 3 2 2 3 2 3 3'],
  '99': ['6x6', '7 7 7 7 8'],
  '100': ['8x8', '7 8 9 10 6 7 8 9'],
  '101': ['8x8', '6 4 8 7 6 3 3 4 5 5 7 6'],
  '103': ['8x8', '9 7 9 6 6 6 7 6 8'],
  '129': ['9x9', '6 4 7 5 7 6 7 4 4 5 6 7 7 6'],
  '154': ['9x9', '8 4 5 8 3 4 4 7 4 5 5 6 3 5 6 4', '4 6'],
  '157': ['8x8', '7 6 6 7 5 5 10 9 4 5'],
  '162': ['9x9', '18 13 11 15 14 10'],
  '172': ['9x9', '6 6 7 6 6 7 6 7 8 6 8 8', '3 4'],
  '194': ['8x9', '5 5 5 5 5 5 5 5 5 5 9 13'],
  '228': ['8x8', '8 14 6 7 9 11 5 4'],
};

/**
 * For a phrase split into cells this counts cells, so 这个PPT再改改 gives 6. For single cells it counts
 * characters, so `PPT` and `demo` give `3 4`.
 */
const lengths = (list: { length: number }[]) => list.map(({ length }) => length).join(' ');

test.each([...levels])('level %s: the grid fits its phrases', (_, data) => {
  expect(faultOf(data)).toBeUndefined();
  expect(data.levelTitle.length).toBeLessThanOrEqual(7);
  // A level may have no tip and passes then; `tipsOf` shows the first three phrases of the answer
  // instead.
  expect((data.tip ?? '').length).toBeLessThanOrEqual(10);
});

test.each(Object.entries(plan))(
  'level %s: size and lengths',
  (level, [size, phrases, words = '']) => {
    const data = levels.get(level);
    // A row of the plan whose level is gone fails here instead of being passed over.
    if (!data) throw new Error('has no phrases');
    const rows = rowsOf(data);
    // Only a single Han character is at home here, so numbers, Latin words and punctuation all
    // count as foreign. They are sorted by length before they are compared, so the plan lists them
    // from short to long, wherever they stand in the grid.
    const foreign = rows.flat().filter((text) => !/^\p{Script=Han}$/u.test(text));
    expect(lengths(phrasesOf(data).map(({ cells }) => cells))).toBe(phrases);
    expect(`${rows[0].length}x${rows.length}`).toBe(size);
    expect(lengths(foreign.sort((a, b) => a.length - b.length))).toBe(words);
  },
);

test('where characters fall, each phrase of the answer can be swiped when its turn comes', () => {
  for (const data of Object.values(grids).filter(({ falls }) => falls)) {
    // The answer stands behind the `#`. Where a phrase is found in it gives its turn.
    const [, answer] = tipsOf(data).split('#');
    const phrases = phrasesOf(data).map(({ text }, i) => ({ text, i, at: answer.indexOf(text) }));
    let gone = 0;
    for (const { text, i } of phrases.sort((a, b) => a.at - b.at)) {
      expect(isChain(afterFall(pathsOf(data), gone)[i]), text).toBe(true);
      // `i` is the place of the phrase in the data, not its turn, since the bits of `gone` follow
      // the data: after phrases 0 and 3 it is 1 + 8 = 9.
      gone += 2 ** i;
    }
  }
});

test('no phrase comes twice', () => {
  const texts = [...levels.values()].flatMap((data) => phrasesOf(data).map(({ text }) => text));
  // Comparing with an empty list makes a failure show the repeated phrases themselves. Repeats are
  // found across levels too.
  expect(texts.filter((text, i) => texts.indexOf(text) !== i)).toEqual([]);
});

/**
 * Two phrases, one in each row of a 2 × 2 grid. Blanks part the rows of the grid just as they part
 * the phrases.
 */
const sample: GridData = {
  places: {},
  rules: listening,
  theme: '',
  title: '',
  levelTitle: '',
  tip: '快找',
  winText: '',
  voice: 'man',
  colour: 'red',
  pictures: ['scroll', 'star'],
  phrases: '取经 年兽',
  grid: '取经 年兽',
};

// In 空天 over 天气 the 空 touches a 天 on its right and one below, hence two readings of 天空. In 取年 over
// 兽经 both phrases lie diagonally, which is not touching. With `falls` that alone is no fault, but
// here neither phrase can go first, so the grid is stuck.
test.each<[string, Partial<GridData>, string | undefined]>([
  ['fits', {}, undefined],
  ['is too small', { grid: '取经' }, 'the phrases do not fill the grid'],
  [
    'reads in two ways',
    { phrases: '天空 天气', grid: '空天 天气' },
    '"天空" can be read in two ways',
  ],
  ['lies apart', { grid: '取年 兽经' }, "can't be read: 取经,年兽"],
  ['never joins', { grid: '取年 兽经', falls: 2 }, 'can get stuck with 取经,年兽'],
])('a grid that %s', (_, change, fault) => {
  expect(faultOf({ ...sample, ...change })).toBe(fault);
});

/**
 * What stands before `——` is spoken as the prompt; only 节节高 takes cells in the grid.
 */
const four = { phrases: '芝麻开花——节节高 取经 年兽 门神' };

// The tip stands before the `#`, the numbered answer behind it. `answerStart: [2, 0]` puts 门神 and
// 取经 first, and the other phrases follow in the order of the data.
test.each<[string, Partial<GridData>, string]>([
  ['all phrases', four, '快找#1.芝麻开花——节节高 2.取经 3.年兽 4.门神'],
  ['not what is spoken', { ...four, answersOnly: true }, '快找#1.节节高 2.取经 3.年兽 4.门神'],
  ['no blanks', { ...four, runsOn: true }, '快找#1.芝麻开花——节节高2.取经3.年兽4.门神'],
  [
    'the first three as the tip',
    { phrases: '取经 年兽 门神 女儿国', tip: undefined, answerStart: [2, 0] },
    '1.门神 2.取经 3.年兽#1.门神 2.取经 3.年兽 4.女儿国',
  ],
])('the tips give %s', (_, change, tips) => {
  // The change is spread last, so `tip: undefined` really takes the sample's tip away; leaving the
  // key out would keep 快找.
  expect(tipsOf({ ...sample, ...change })).toBe(tips);
});
