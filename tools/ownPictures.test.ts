// The packs of several folders are in memory at once, and pictures are found by their names alone.
import { expect, test } from 'vitest';
import { type Drawing, draw } from '../art/pictures/draw';

const files = import.meta.glob<{ drawings: Record<string, Drawing> }>('../src/**/art.ts', {
  eager: true,
});

const isShared = (name: string) => {
  try {
    return Boolean(draw(name));
  } catch {
    return false;
  }
};

test('no picture has the name of another one', () => {
  const known = new Map<string, string>();
  const taken = Object.values(files)
    .flatMap(({ drawings }) => Object.entries(drawings))
    .filter(([name, { svg }]) => {
      // Relatives may show the same picture.
      const other = known.get(name);
      known.set(name, svg);
      return isShared(name) || (other !== undefined && other !== svg);
    });
  expect(taken.map(([name]) => name)).toEqual([]);
});
