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

test("no folder's own picture has the name of another one", () => {
  const names = Object.values(files).flatMap(({ drawings }) => Object.keys(drawings));
  const taken = names.filter((name, i) => names.indexOf(name) !== i || isShared(name));
  expect(taken).toEqual([]);
});
