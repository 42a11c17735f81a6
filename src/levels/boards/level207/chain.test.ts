import { expect, test } from 'vitest';
import { distance } from '../../../stage/geometry';
import { adviceOn, isRight, keys, opens, rows } from './chain';

test('each character of the sentence is a neighbour of the one before', () => {
  const all = rows.flatMap((row, y) => [...row].map((character, x) => ({ character, x, y })));
  for (const key of keys.slice(0, 2)) {
    const way: typeof all = [];
    for (const character of key) {
      way.push(
        ...all.filter((one) => one.character === character && !way.includes(one)).slice(0, 1),
      );
    }
    expect(way.map(({ character }) => character).join('')).toBe(key);
    for (const [i, place] of way.slice(1).entries()) expect(distance(way[i], place)).toBe(1);
  }
});

test('advice leads from a good start to the sentence', () => {
  expect(adviceOn([...'我打球'])).toBeUndefined();
  expect(adviceOn([...'小红和我打球'])).toBe('near');
  expect(adviceOn([...'小红穿短裙和我打球奶奶的'])).toBe('enough');
});

test('the skirt may be hers', () => {
  const chain = [...'小红穿奶奶的短裙和我打球'];
  expect(isRight(chain)).toBe(true);
  expect(opens(chain)).toBe('小红穿短裙和我打球');
});
