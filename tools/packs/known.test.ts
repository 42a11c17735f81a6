/*
 * Checks that a level without places leaves both the ids and the index, while an id without a
 * record, like the hall, stays.
 */
import { expect, test } from 'vitest';
import { forPlayers } from './known';

test('players get the shell and the levels of the lists', () => {
  const index = {
    './stories/level10/record.ts': { places: { ruvi: 8 } },
    './words/tables/level25.ts': { places: {} },
  };
  const shipped = forPlayers({ ids: ['hall', 'level10', 'level25'], index });
  expect(shipped.ids).toEqual(['hall', 'level10']);
  expect(Object.keys(shipped.index)).toEqual(['./stories/level10/record.ts']);
});
