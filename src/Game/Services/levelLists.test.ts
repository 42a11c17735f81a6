import { expect, test } from 'vitest';
import type { ListName } from '../../levels/record';
import { levels } from '../../packs';
import { listOf } from './levelLists';

const lengths: Record<ListName, number> = { normal: 89, rmhj: 46, ruvi: 48, fklyl: 32, wgxxl: 27 };

test.each(Object.entries(lengths))('every place of "%s" belongs to one level', (name, length) => {
  const list = name as ListName;
  const places = Object.values(levels).flatMap((file) => [file.places[list] ?? []].flat());
  expect(new Set(places).size).toBe(places.length);
  expect(places.every((place) => place >= 1 && place <= length)).toBe(true);
});

test('a list can say a level in other words', () => {
  const [file] = Object.values(levels);
  const differing = {
    ...file,
    places: { normal: [3, 8], wgxxl: 1 },
    differs: { wgxxl: { levelTitle: '别名' } },
  };
  expect(listOf('normal', [differing]).map(({ id }) => id)).toEqual([1, 2]);
  expect(listOf('wgxxl', [differing])[0].content.levelTitle).toBe('别名');
});
