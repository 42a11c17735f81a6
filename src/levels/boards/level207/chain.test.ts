/*
 * Guards the two things the lock needs from its data: a key can be drawn from neighbour to
 * neighbour, and its digits stand for one text only.
 */
import { expect, test } from 'vitest';
import { distance } from '../../../stage/geometry';
import { keys, numberOf, rows } from './chain';

test('each character of the sentence is a neighbour of the one before', () => {
  const all = rows.flatMap((row, y) => [...row].map((character, x) => ({ character, x, y })));
  for (const key of keys) {
    const way: typeof all = [];
    for (const character of key) {
      // With no free dot left nothing is pushed, and the comparison of the joined text below
      // fails.
      way.push(
        ...all.filter((one) => one.character === character && !way.includes(one)).slice(0, 1),
      );
    }
    expect(way.map(({ character }) => character).join('')).toBe(key);
    for (const [i, place] of way.slice(1).entries()) expect(distance(way[i], place)).toBe(1);
  }
});

test('a key can be read in one way only', () => {
  const all = [...new Set(rows.join(''))];
  const readings = (key: string): string[] =>
    key === ''
      ? ['']
      : all.flatMap((one) => {
          // A number that does not fit yields no reading; the used-up key yields one empty reading
          // to build on.
          const number = `${numberOf(one)}`;
          const rest = key.startsWith(number) ? readings(key.slice(number.length)) : [];
          return rest.map((words) => one + words);
        });
  for (const key of keys) expect(readings([...key].map(numberOf).join(''))).toEqual([key]);
});
