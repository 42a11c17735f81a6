import { expect, test } from 'vitest';
import { distance } from '../../../stage/geometry';
import { adviceOn, isRight, keys, makesSense, meant, rows } from './chain';

test('each character of the sentence is a neighbour of the one before', () => {
  const all = rows.flatMap((row, y) => [...row].map((character, x) => ({ character, x, y })));
  for (const key of keys) {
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

test.each([
  '我和小红穿短裙打球',
  '小红和我打球穿短裙',
  '我穿短裙和小红打球',
  '和我打球小红穿短裙',
  '我穿小红短裙和打球',
  '奶奶和我穿短裙打球',
  '小红穿奶奶的短裙和我打球',
  '穿短裙的小红和我打球',
])('%s opens the lock', (words) => expect(isRight([...words])).toBe(true));
test.each([
  '我打球',
  '小红穿裙和我打球',
  '小红短裙和我打穿球',
  '红小穿短裙和我打球',
  '打球穿短裙和小红我',
])('%s does not', (words) => expect(isRight([...words])).toBe(false));

test.each(['小红和我打球', '奶奶的裙短', '打奶奶', '我穿奶奶的红裙', '奶奶'])(
  'whoever says %s has understood',
  (words) => expect(makesSense([...words])).toBe(true),
);
test.each(['红小打球', '的奶', '球打', '小红穿短裙和我打球奶奶的'])('%s says nothing', (words) =>
  expect(makesSense([...words])).toBe(false),
);

test('one dot too far is no other sentence', () => {
  const said = (words: string) => meant([...words]).join('');
  expect(said('小红穿短裙和我打球的')).toBe(keys[0]);
  expect(said('奶奶的短')).toBe(keys[1]);
  expect(said('奶奶的球')).toBe('奶奶的球');
});
