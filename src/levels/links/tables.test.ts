// What a writer can get wrong: sets with two solutions, letters too small, looks that repeat.
import { expect, test } from 'vitest';
import type { ListName } from '../record';
import { looks } from './looks';
import { measure } from './measure';
import { rightOrder } from './order';
import { read, writtenOn } from './sides';
import { tables } from './tables';
import type { LinkData } from './types';

const levels = Object.entries(tables);

/** How many ways there are to link everything, and whether one can get stuck on the way. */
function solutions({ pairs, alsoFits = {} }: LinkData): { full: number; deadEnd: boolean } {
  const names = pairs.map(([left, right]) => [read(left).name, read(right).name]);
  const known = new Set([...names.map((pair) => pair.join('')), ...Object.keys(alsoFits)]);
  const fits = names.map(([left]) => names.map(([, right]) => known.has(left + right)));
  let [full, deadEnd] = [0, false];
  const seen = new Set<string>();
  const link = (left: number[], right: number[]) => {
    const state = `${left}|${right}`;
    if (seen.has(state)) return;
    seen.add(state);
    const next = left.flatMap((l) => right.filter((r) => fits[l][r]).map((r) => [l, r]));
    if (left.length > 0 && next.length === 0) deadEnd = true;
    for (const [l, r] of next) {
      link(
        left.filter((one) => one !== l),
        right.filter((one) => one !== r),
      );
    }
  };
  const count = (row: number, free: number[]): void => {
    if (row === pairs.length) full++;
    for (const r of free) {
      if (fits[row]?.[r]) {
        count(
          row + 1,
          free.filter((one) => one !== r),
        );
      }
    }
  };
  const all = [...pairs.keys()];
  count(0, all);
  if (Object.keys(alsoFits).length > 0) link(all, all);
  return { full, deadEnd };
}

test.each(levels)('%s has one solution and can be read', (level, data) => {
  expect(solutions(data)).toEqual({ full: 1, deadEnd: Boolean(data.alsoFits) });
  const { pitch, left, right } = measure(data);
  expect(pitch).toBeGreaterThanOrEqual(88);
  expect(Math.min(left.size, right.size)).toBeGreaterThanOrEqual(30);
  expect(right.x - right.width / 2 - (left.x + left.width / 2)).toBeGreaterThan(110);
  const order = rightOrder(data.pairs.length, level);
  expect(order.filter((pair, row) => pair === row)).toEqual([]);
  expect(data.levelTitle.length).toBeLessThanOrEqual(7);
  const spoken = data.pairs.filter(([, , says]) => says).length;
  expect([0, data.pairs.length]).toContain(spoken);
});

test('nobody finds the answer written twice when the sound is off', () => {
  const given = levels.flatMap(([level, { pairs }]) =>
    pairs.flatMap(([left, right]) =>
      writtenOn(read(left)) === writtenOn(read(right)) ? [`${level}: ${read(left).name}`] : [],
    ),
  );
  expect(given).toEqual([]);
});

test('neighbours in a list do not look alike', () => {
  const alike: string[] = [];
  for (const list of ['normal', 'fklyl', 'rmhj'] satisfies ListName[]) {
    const at = new Map(
      levels.flatMap(([level, { places, look }]) =>
        [places[list] ?? []].flat().map((place) => [place, { level, look }]),
      ),
    );
    for (const [place, { level, look }] of at) {
      const next = at.get(place + 1);
      if (next?.look === look) alike.push(`${level} and ${next.level} in ${list}`);
    }
  }
  expect(alike).toEqual([]);
  expect(Object.keys(looks).length).toBeGreaterThanOrEqual(8);
});
