/*
 * Checks how readProgress repairs stored progress. Each table row feeds one stored value for mode
 * 0 through read, and the last test covers modes beside it.
 */
import { expect, test } from 'vitest';
import { readProgress } from './progress';

const lengths = { 0: 9, 1: 4, 2: 0 };
const fresh = { currLevel: 1, farLevel: 1, unlockLevleList: [1], passList: [] };
const read = (record: unknown) => readProgress({ 0: record }, lengths)[0];

// Only currLevel and farLevel are cut to the list length: 30 and 29 both become 9, while 29 stays
// in the unlock and pass lists.
test.each<[string, unknown, object]>([
  ['nothing stored', undefined, fresh],
  ['not a record at all', 'gone', fresh],
  [
    'one from before there were locks',
    { currLevel: 4, farLevel: 4 },
    { currLevel: 4, farLevel: 4, unlockLevleList: [1, 2, 3, 4], passList: [] },
  ],
  [
    'a list that was longer then',
    { currLevel: 30, farLevel: 29, unlockLevleList: [1, 29], passList: [29] },
    { currLevel: 9, farLevel: 9, unlockLevleList: [1, 29], passList: [29] },
  ],
  [
    'damaged members beside good ones',
    { currLevel: 'x', farLevel: 5, unlockLevleList: [1, null, 2, 2], passList: {} },
    { currLevel: 1, farLevel: 5, unlockLevleList: [1, 2], passList: [] },
  ],
])('%s', (_, stored, expected) => {
  // Rows leave out maxLevel, since readProgress sets it from lengths even when nothing usable was
  // stored.
  expect(read(stored)).toEqual({ ...expected, maxLevel: 9 });
});

test('other modes begin anew, and what this version does not know stays', () => {
  const progress = readProgress({ 0: { currLevel: 3 }, later: { stars: 5 } }, lengths);
  expect(progress[1]).toEqual({ ...fresh, maxLevel: 4 });
  expect(progress.later).toEqual({ stars: 5 });
});
