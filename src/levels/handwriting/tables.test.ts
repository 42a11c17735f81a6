/*
 * Checks the character tables behind the handwriting modes, first against their own rules and
 * totals, then against the dictionaries and the topics of both modes. After that it asks the
 * manager what a base and added strokes make, and in which cell of the pad a point lies. The
 * tables are read once when the module loads, and one manager, made before the first test, answers
 * for all of them.
 */
import { pinyin } from 'pinyin-pro';
import { beforeAll, expect, test } from 'vitest';
import { strokesOf } from '../../../art/pictures/glyphs';
import { ziDi_json } from '../../engines/configs/zi_json';
import { ziDi_jsonWT } from '../../engines/configs/zi_jsonTwo';
import { ziBi_json } from '../../engines/configs/ziBi_json';
import { type ZiDiInfo, ziManager } from '../../engines/managers/ziManager';
import { fightConfig } from './fightConfig';
import { norMalConfig } from './norMalConfig';

const all = ziDi_json();
/**
 * One entry for each way to make a character: id is what comes out, z the base, b the stroke or
 * strokes added, and zbPoss the cells they may run between. Records without a makeList add
 * nothing.
 */
const makesOf = (records: ZiDiInfo[]) =>
  records.flatMap(({ id, makeList = [] }) => makeList.map((make) => ({ id, ...make })));
const makes = makesOf(all);

/** How often each value comes. */
function counts(values: (string | number)[]): Record<string, number> {
  const table: Record<string, number> = {};
  for (const value of values) table[value] = (table[value] ?? 0) + 1;
  return table;
}

let zi: ziManager;
beforeAll(() => {
  zi = new ziManager();
  void zi.loadManager();
});

test.each([
  ['one stroke more', all, 1],
  ['two strokes more', ziDi_jsonWT(), 2],
] as const)('characters made by %s keep to the rules of their table', (_, records, more) => {
  const byId = new Map(records.map((one) => [one.id, one]));
  // A Map keeps one record per id, so a character listed twice makes it smaller than the list.
  expect(byId.size).toBe(records.length);
  const strokes = ziBi_json().map(({ id }) => id);
  // Collects each way that breaks a rule. The result must have exactly the added strokes more than
  // its base, and a base that is not in the table counts as 0. Two added strokes are written with
  // a space between them, and their cells are parted by the pair 00, as in 26,00,55. A pair may
  // not come twice for a single stroke; for two strokes that is not checked, since both may use
  // the same cells.
  const faults = makesOf(records).filter(({ id, z, b, zbPoss }, _i, every) => {
    const pairs = zbPoss.map(({ start, end }) => `${start}${end}`);
    // The entry finds itself here too, so more than one means a real double.
    const twins = every.filter((one) => one.id === id && one.z === z && one.b === b);
    return (
      byId.get(id)?.biCount !== (byId.get(z)?.biCount ?? 0) + more ||
      b.split(' ').length !== more ||
      !b.split(' ').every((one) => strokes.includes(one)) ||
      !(more === 1 ? /^([1-9]{2},)*[1-9]{2}$/ : /^([1-9]{2},)+00(,[1-9]{2})+$/).test(`${pairs}`) ||
      (more === 1 && new Set(pairs).size < pairs.length) ||
      twins.length > 1
    );
  });
  // Comparing with an empty list makes a failure print the faulty entries themselves.
  expect(faults).toEqual([]);
  // Spreading counts whole characters, also those that take two UTF-16 units.
  expect(records.filter(({ explain }) => [...explain].length > 13)).toEqual([]);
});

test('the table has the spread that the modes were made for', () => {
  expect(counts(all.map(({ biCount }) => biCount))).toEqual({
    ...{ 1: 1, 2: 16, 3: 39, 4: 51, 5: 73, 6: 53, 7: 44, 8: 52, 9: 44, 10: 24, 11: 14, 12: 12 },
    ...{ 13: 9, 15: 1, 16: 2, 17: 1, 19: 1 },
  });
  // A length of 0 becomes an empty list, which flatMap drops, so only characters that can be made
  // are counted. The totals hang together: 145 + 2 * 16 + 3 * 31 + 4 * 2 + 5 = 283 ways, which is
  // also the sum of the counts by stroke and of those by number of cell pairs. A change to the
  // table has to move all of them together.
  const perRecord = all.flatMap(({ makeList = [] }) => makeList.length || []);
  expect(counts(perRecord)).toEqual({ 1: 145, 2: 16, 3: 31, 4: 2, 5: 1 });
  expect(counts(makes.map(({ b }) => b))).toEqual({
    ...{ 一: 95, 丨: 52, 丿: 46, 丶: 32, '㇏': 32, 乚: 11, 𠃍: 4, 亅: 4, 𠃊: 3, '㇉': 3, '㇀': 1 },
  });
  // For each different base, how many characters it leads to: of 140 bases, 115 lead to just one.
  const bases = [...new Set(makes.map(({ z }) => z))].map((z) => zi.getCanMakeDoZiIds(z).length);
  expect([bases.length, counts(bases)[1]]).toEqual([140, 115]);
  expect(counts(makes.map(({ zbPoss }) => zbPoss.length))).toEqual({
    ...{ 1: 78, 2: 95, 3: 31, 4: 53, 5: 14, 6: 6, 7: 1, 8: 2, 9: 1, 11: 1, 12: 1 },
  });
});

/** These have a stroke more than elsewhere, so that one stroke leads to them. */
const oneMore = [...'乙匚尸巳五丑户尺拨要'];
/** Too rare for the dictionaries. */
const unknown = [...'亐亽玍玌癿珅'];

test('readings and strokes are those of the dictionaries', () => {
  const known = [...all, ...ziDi_jsonWT()].filter(({ id }) => !unknown.includes(id));
  // The reading only has to be among those the dictionary gives, as many characters have several.
  // The number of strokes must be that of the drawn glyph, plus one for the characters in oneMore.
  const faults = known.filter(
    ({ id, py, biCount }) =>
      !pinyin(id, { multiple: true, type: 'array' }).includes(py) ||
      biCount !== strokesOf(id).strokes.length + (oneMore.includes(id) ? 1 : 0),
  );
  expect(faults).toEqual([]);
});

test('each topic of one character makes exactly one, the others make their lists', () => {
  const made = norMalConfig().map(({ id }) => zi.getCanMakeDoZiIds(id));
  expect(made).toHaveLength(100);
  expect(made.filter((list) => list.length !== 1)).toEqual([]);
  // Spot checks by position, so moving topics around in the config fails here even if each still
  // makes one character.
  expect([0, 1, 2, 3, 6, 8, 99].map((i) => made[i][0]).join('')).toBe('方间少下子止荼');
  // The first character of each string is the topic and the rest is what it makes, in the order
  // the manager returns it.
  expect(fightConfig().map(({ id }) => id + zi.getCanMakeDoZiIds(id).join(''))).toEqual([
    ...['一二十厂七丁乙', '二子于三土干工匚亐亍亏与', '人夕及个亽亼亾大', '大木天夫犬太夬夭'],
    ...['日申由甲田旧电目旦白', '口中日尸巳', '木未末禾术本札', '王玉主五丑玍玌', '干午开王'],
    ...[
      '汨油泪泊',
      '杆枉秆杵',
      '丘乒乓',
      '白自百癿',
      '尸户尺',
      '月用甩',
      '旦早亘',
      '杳香查',
      '未朱耒',
    ],
    ...['兀元匹', '坏环坯', '戈戊戋'],
  ]);
});

test.each([
  ['人', '一', 55, '亽'],
  ['人', '一', 46, '大'],
  ['人', '一', 64, 'have'],
  ['王', '丶', 55, '玉'],
  ['王', '丶', 22, '主'],
  ['王', '丶', 65, 'have'],
  ['王', '𠃍', 55, undefined],
  ['大', '一', 22, '天'],
  ['大', '一', 25, '犬'],
  ['卜', '一', 13, '下'],
  ['卜', '一', 31, 'have'],
  ['卜', '丨', 28, undefined],
  ['一', '丨', 28, '十'],
  ['一', '丨', 17, 'have'],
  ['了', '一', 46, '子'],
  // No character has 14 strokes.
  ['睛', '一', 55, undefined],
])('on %s a %s between the cells %i makes %s', (base, stroke, cells, made) => {
  // The tens are the cell where the stroke starts, the units the one where it ends: 46 runs from 4
  // to 6. Direction counts: on 卜 a 一 by 13 makes 下, but by 31 it gets 'have', the answer here when
  // base and stroke do fit, only between other cells.
  const [start, end] = [Math.floor(cells / 10), cells % 10];
  expect(zi.getMakeZi(base, stroke, { start, end })).toBe(made);
});

test('two strokes of different kinds may come in any order', () => {
  const strokes = ['𠃍', '一'].map((id) => zi.getZiBiInfo(id)) as [];
  const cells = [
    { start: 2, end: 6 },
    { start: 5, end: 5 },
  ];
  expect(zi.getMakeZiEx('上', strokes, cells)).toBe('且');
  expect(zi.getMakeZiEx('上', [...strokes].reverse(), [...cells].reverse())).toBe('且');
  // Stroke and cells belong together by their index. Turning both lists round keeps the pairs;
  // turning only the cells gives 𠃍 the place of 一.
  expect(zi.getMakeZiEx('上', strokes, [...cells].reverse())).toBe('have');
});

test('long characters are known by their strokes in spite of a slip', () => {
  const orderBiList = [...'一丨丿丶一丨丿丶一丨丿丶'];
  const record = { ...all[0], orderBiList };
  // Each 丶 is written as ㇏ and the given places, counted from 0, as 乚. The three swapped dots are
  // forgiven altogether; of real slips among the 12 strokes one passes and two do not.
  const slips = (...places: number[]) =>
    orderBiList.map((one, i) => (places.includes(i) ? '乚' : one === '丶' ? '㇏' : one));
  const known = [slips(), slips(1), slips(1, 2)].map((one) =>
    zi.isCalcSuccessZiIdOfBiIds(record, one),
  );
  expect(known).toEqual([true, true, false]);
});

test.each([
  [0, 0, 5],
  [-150, 150, 1],
  [150, -150, 9],
  [-100, 0, 4],
  [100, 0, 6],
  [0, 100, 2],
  [0, -100, 8],
  [99.9, 0, 5],
  [1000, 1000, 3],
])('on a pad of 600, %i and %i lie in cell %i', (x, y, cell) => {
  // The origin is the middle of the pad and y goes up, so cell 1 is at the upper left. Cells are
  // 200 wide: 99.9 is still in the middle, 100 already in the outer column. A point far outside
  // falls to the nearest cell, as 1000, 1000 does to 3.
  expect(zi.getMakePosOfVec2({ x, y }, { width: 600 })).toBe(cell);
});
