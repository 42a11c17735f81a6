/*
 * Expects Latin letters, digits, spaces and punctuation to drop out and long forms to shorten.
 */
import { expect, test } from 'vitest';
import { charactersOf } from './TypedLevel';

test.each([
  ['阂', '阂'],
  ['he', ''],
  ['合he2 ，', '合'],
  ['誰言寸草心，報得三春暉。', '谁言寸草心报得三春晖'],
  ['⺕丨㐲', '⺕丨㐲'],
])('of "%s" counts "%s"', (typed, characters) => {
  expect(charactersOf(typed)).toBe(characters);
});
