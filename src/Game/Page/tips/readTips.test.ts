/*
 * Pins down which form an answer text takes: columns, lines of words or a picture. The table puts
 * each answer behind the same tip, a second test covers a level with its own view, and the last
 * one loads every known level to check its record.
 */
import { expect, test } from 'vitest';
import { levels } from '../../../packs';
import { readTips } from './readTips';

const columns = (columns: string[], places: number[]) => ({ kind: 'columns', columns, places });

// The row of 41 characters is one over the limit for columns, so it stays words though it has
// neither list nor Latin letters.
test.each<[string, object]>([
  ['一二三四五六七八九十', columns(['一二三四五六七八九十'], [0])],
  ['一二三四五六七八九，甲乙丙丁', columns(['一二三四五六七八九，', '甲乙丙丁'], [25, -25])],
  // Quotation marks lie on their side in a column, and pinyin and sums run across.
  ['他一直说“我没有吃糖”，还笑', columns(['他一直说﹁我没有吃糖﹂，', '还笑'], [25, -25])],
  ['“万”加一笔：fāng', { kind: 'words', words: '“万”加一笔：fāng' }],
  ['6×3÷2+1=10', { kind: 'words', words: '6×3÷2+1=10' }],
  ['等60秒，60秒，60秒，过', columns(['等60秒，60秒，', '60秒，过'], [25, -25])],
  ['1.大闹天宫2.取经—3.5两', { kind: 'words', words: '1.大闹天宫\n2.取经—\n3.5两' }],
  ['1.大闹天宫 2.取经', { kind: 'words', words: '1.大闹天宫\n2.取经' }],
  ['长'.repeat(41), { kind: 'words', words: '长'.repeat(41) }],
  ['Img/tips/answer', { kind: 'picture', picture: 'Img/tips/answer' }],
  [
    'level213&image/daan&image/daDaan&height&402&720',
    {
      kind: 'picture',
      picture: 'level213/image/daan',
      big: { picture: 'level213/image/daDaan', width: 685, height: 967 },
    },
  ],
])('the answer "%s"', (answer, shown) => {
  expect(readTips(`提示#${answer}`).answer).toEqual(shown);
});

test('a level with views of its own shows those', () => {
  const view = { tip: '先看图', answer: '1.一2.二' };
  // The view counts only because the answer begins with `label`; the text before "#" is then
  // ignored.
  const { tip, answer } = readTips('特殊处理#label85', view);
  expect([tip, answer]).toEqual([columns(['先看图'], [0]), { kind: 'words', words: '1.一\n2.二' }]);
});

test.each(Object.entries(levels))(
  '%s has a tip and an answer that can be shown',
  async (_, known) => {
    const level = await known.load();
    const parts = level.record.tips.split('#');
    // `readTips` takes the first two parts, so anything behind a second "#" would be lost.
    expect(parts).toHaveLength(2);
    expect(parts.every((part) => part.trim())).toBe(true);
    // Without a view, the label's name itself would be shown as the answer.
    if (parts[1].startsWith('label')) expect(level.tipsView).toBeDefined();
  },
);
