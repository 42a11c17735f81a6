/*
 * Checks the places in the real packs, and `listOf` with a made-up level.
 */
import { expect, test } from 'vitest';
import type { ListName } from '../../levels/record';
import { levels } from '../../packs';
import { listOf } from './levelLists';

const lists: ListName[] = ['normal', 'rmhj', 'ruvi', 'fklyl', 'wgxxl'];

test.each(lists)('the places of "%s" run from 1 on without a gap, each with one level', (list) => {
  const places = Object.values(levels).flatMap((file) => [file.places[list] ?? []].flat());
  // A place taken twice fails as well: 1, 2, 2 is not 1, 2, 3.
  expect(places.sort((a, b) => a - b)).toEqual(places.map((_, i) => i + 1));
  expect(places.length).toBeGreaterThan(0);
});

test('a list can say a level in other words', () => {
  const [file] = Object.values(levels);
  const differing = {
    ...file,
    places: { normal: [3, 8], wgxxl: 1 },
    differs: { wgxxl: { levelTitle: '别名' } },
  };
  // Places 3 and 8 become the numbers 1 and 2, both for the same level.
  expect(listOf('normal', [differing]).map(({ id }) => id)).toEqual([1, 2]);
  expect(listOf('wgxxl', [differing])[0].content.levelTitle).toBe('别名');
});
