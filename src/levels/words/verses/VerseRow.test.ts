/*
 * Checks where tiles end up in a `VerseRow`: each case fills a row from a string, drops one tile
 * on a blank counted from 0, and reads the row back with "-" for nothing.
 */
import { expect, test } from 'vitest';
import { VerseRow } from './VerseRow';

// Five blanks, the last two a pair; capitals are tiles of two characters.
test.each([
  ['-----', 'A', 3, '---AA', 'a wide one fills the pair'],
  ['-----', 'A', 4, '---AA', 'also from its second half'],
  ['-----', 'A', 1, '-----', 'and nothing else'],
  ['---bc', 'A', 3, '---AA', 'what lay there goes home'],
  [
    '---AA',
    'b',
    4,
    '----b',
    'one character takes the place of a wide one, whose other half is free',
  ],
  ['---AA', 'A', 0, '-----', 'a wide one that is carried out of its pair goes home'],
])('%s, %s to %i: %s, %s', (before, tile, target, after) => {
  // Capitals sort before 'a', so 'A' is wide and 'b' is not.
  const row = new VerseRow<string>(5, (one) => one < 'a', [[3, 4]]);
  for (const [i, one] of [...before].entries()) if (one !== '-') row.slots[i] = one;
  row.drop(tile, target);
  expect(row.slots.map((one) => one ?? '-').join('')).toBe(after);
});
