/*
 * Checks where lines break and how centred lines are evened out, all at a size of 50, where a
 * square sign takes 46 in the title font and 50 in the text font.
 */
import { expect, test } from 'vitest';
import { balanceLines, breakLines } from './text';

test.each([
  ['closing marks stay with their character', '你好，世界！', 92, ['你', '好，', '世', '界！']],
  ['opening marks go with the next one', '看《西》', 110, ['看', '《西》']],
  ['Latin words stay whole', '我有100块 ok', 150, ['我有', '100块', 'ok']],
  ['so do those with marks', 'zǎo ān chōng', 130, ['zǎo', 'ān', 'chōng']],
  ['line breaks stay', '上\n下', 500, ['上', '下']],
])('%s', (_, text, width, lines) => {
  expect(breakLines(text, 50, 'title', width)).toEqual(lines);
});

test('quotation marks are narrow in the text font', () => {
  // Three signs of 50 and two marks of 17.5 make 185; were the marks square, 250 would not fit.
  expect(breakLines('他说“好”', 50, 'text', 190)).toEqual(['他说“好”']);
});

test.each([
  ['leave no single character behind', '一二三四五六七', ['一二三四', '五六七']],
  ['break after a mark', '还清了？那下个月涨！', ['还清了？', '那下个月涨！']],
  ['break elsewhere when that saves a line', '好，天地玄黄宇宙洪荒', ['好，天地玄黄', '宇宙洪荒']],
])('centred lines %s', (_, text, lines) => {
  expect(balanceLines(text, 50, 'text', 300)).toEqual(lines);
});
