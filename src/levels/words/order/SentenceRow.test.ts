/*
 * Writes a row as a string with a dash for a free place, drops one letter on a slot, and compares
 * the whole row afterwards.
 */
import { expect, test } from 'vitest';
import { SentenceRow } from './SentenceRow';

test.each([
  ['abc--', 'd', 1, 'adbc-', 'a word is let go on another and comes before it'],
  ['abc--', 'd', 4, 'abc-d', 'a free place takes it as it is'],
  ['-abcd', 'e', 3, 'abced', 'with no room behind, those before it move up'],
  ['abc--', 'a', 2, 'bca--', 'a word of the row moves on'],
  ['abc--', 'c', 0, 'cab--', 'or back'],
  ['abcde', 'a', 4, 'bcdea', 'also in a full row'],
  ['abc--', 'b', 1, 'abc--', 'or stays'],
])('%s, %s to %i: %s, %s', (before, word, target, after) => {
  const row = new SentenceRow<string>(before.length);
  // Dashes are skipped, so those slots keep the empty value they began with, which the check below
  // turns back into dashes.
  for (const [i, one] of [...before].entries()) if (one !== '-') row.slots[i] = one;
  row.drop(word, target);
  expect(row.slots.map((one) => one ?? '-').join('')).toBe(after);
});
