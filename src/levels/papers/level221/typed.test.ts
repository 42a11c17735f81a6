import { expect, test } from 'vitest';
import { digitsOf, lettersOf } from './typed';

test.each([
  ['１１１１', '1111', ''],
  ['12 345 678', '12345', ''],
  ['04', '04', ''],
  ['十', '10', ''],
  ['五根', '5', ''],
  ['ＡＢ c1 中文 D', '1', 'ABcD'],
  ['abcdefghijklmnopqrstuvwxyzabc', '', 'abcdefghijklmnopqrstuvwxyz'],
])('of "%s" the digits "%s" and the letters "%s" count', (typed, digits, letters) => {
  expect([digitsOf(typed), lettersOf(typed)]).toEqual([digits, letters]);
});
