/*
 * Checks Row without a scene. The helper plays a short script on a fresh Row and returns its slots
 * and its current slot as one string, which the table compares. The last two tests work on closed
 * and latest, which that notation can't express, so they call Row directly.
 */
import { expect, test } from 'vitest';
import { Row, type Target } from './row';

/** "a>1" drops a on the second slot, "a" taps it, "#1" taps the slot, "a>away" takes it out. */
function after(steps: string, count = 3): string {
  const row = new Row<string>(count);
  for (const step of steps.split(' ')) {
    // A step without ">" has no target and ends up as a tap.
    const [tile, target] = step.split('>');
    if (tile.startsWith('#')) row.choose(Number(tile[1]));
    else if (target) row.drop(tile, /\d/.test(target) ? Number(target) : (target as Target));
    else row.tap(tile);
  }
  // "b-a 1" reads: b and a lie at the ends, slot 1 is empty and is the next to be filled.
  return `${row.slots.map((tile) => tile ?? '-').join('')} ${row.current}`;
}

test.each([
  ['a b', 'ab- 2', 'taps fill from the left'],
  ['a b a', '-b- 0', 'a tap on a placed tile takes it out'],
  ['a b a c', 'cb- 2', 'and the gap is filled first'],
  ['a b c d', 'abc -1', 'a full row takes no more taps'],
  ['a>2 b', 'b-a 1', 'a slot can be filled out of order'],
  ['a b>0', 'b-- 1', 'one from outside sends the other home'],
  ['a b a>1', 'ba- 2', 'two of the row change places'],
  ['a a>2', '--a 0', 'an empty slot leaves the old one empty'],
  ['a a>0', 'a-- 1', 'dropped on its own slot it stays'],
  ['a a>beside', 'a-- 1', 'between the slots nothing changes'],
  ['a a>away', '--- 0', 'elsewhere it leaves the row'],
  ['a #2 b c', 'acb -1', 'a chosen slot holds for one tile'],
  ['a #0 b', 'b-- 1', 'a full slot can be chosen and its tile makes way'],
  ['a b c #0 d', 'abc -1', 'but not when all are full'],
])('%s: %s, %s', (steps, expected) => {
  expect(after(steps)).toBe(expected);
});

test('a solved slot keeps its tile and can not be chosen', () => {
  const row = new Row<string>(2);
  row.tap('a');
  row.closed.add(0);
  // The last drop aims at an open slot and is refused all the same, because a would have to leave
  // its closed one.
  expect([row.tap('a'), row.drop('b', 0), row.choose(0), row.drop('a', 1)]).toEqual([
    false,
    false,
    false,
    false,
  ]);
  expect(row.slots).toEqual(['a', null]);
});

test('what came last is taken back first', () => {
  const row = new Row<string>(4);
  for (const tile of 'abc') row.tap(tile);
  // History is now b, c, a, as a move counts as a new arrival; once b is away it is c, a. With c's
  // slot 2 closed only a can be taken back. History itself still holds c, so it returns when
  // closed is cleared.
  row.drop('a', 3);
  row.drop('b', 'away');
  row.closed.add(2);
  expect(row.latest).toEqual(['a']);
  row.closed.clear();
  expect(row.latest).toEqual(['a', 'c']);
});
