import { expect, test, vi } from 'vitest';
import { makeRandom } from '../../../stage/random';
import { Pen, type PenShow, row, type Tile } from './Pen';

const silent = (): PenShow => ({
  next: vi.fn(),
  spawned: vi.fn(),
  landed: vi.fn(),
  joins: vi.fn(),
  grown: vi.fn(),
  gone: vi.fn(),
  done: vi.fn(),
  changes: vi.fn(),
  counts: vi.fn(),
  ended: vi.fn(),
});

/** Tiles that lie from the bottom line up, as letters: "a" is the first kind, "A" its herd. */
function penWith(lines: string[], falls: string, column: number) {
  const show = silent();
  const pen = new Pen(makeRandom(1), show);
  const tagOf = (letter: string) => 'abcde'.indexOf(letter.toLowerCase()) + (letter < 'a' ? 5 : 0);
  for (const [i, letters] of lines.reverse().entries()) {
    for (const [x, letter] of [...letters].entries()) {
      const cell = (6 - i) * row + x;
      if (letter !== '.') pen.geziArray[cell] = { tag: tagOf(letter), cell, isMerging: false };
    }
  }
  pen.falling = { tag: tagOf(falls), cell: column, isMerging: false };
  return { pen, show };
}

test.each([
  ['a straight row', ['aa..'], 2, [26, 25, 24]],
  ['a bent row', ['.a..', 'ba..'], 0, [20, 21, 25]],
  ['three of four in a line', ['.aaa'], 0, [24, 25, 26]],
  ['not two', ['.a.a'], 0, undefined],
  ['not their own herd', ['.Aa.'], 3, undefined],
])('%s joins', (_, lines, column, cells) => {
  const { pen, show } = penWith(lines, 'a', column);
  pen.update(4.4);
  const [group] = vi.mocked(show.joins).mock.calls[0] ?? [];
  expect(group?.map(({ cell }: Tile) => cell)).toEqual(cells);
});

test('whoever is about to come can be led, and so can one on top of a full column', () => {
  const { pen, show } = penWith(['..b.', '..a.', '..b.', '..a.', '..b.', '..a.'], 'b', 2);
  pen.update(1.4);
  expect(show.landed).not.toHaveBeenCalled();
  pen.shift(-1);
  pen.update(4);
  expect(pen.geziArray[25]?.tag).toBe(1);
  const coming = new Pen(makeRandom(1), silent());
  coming.update(0.35);
  expect([coming.shift(1), coming.shift(1)]).toEqual([true, false]);
  coming.update(0.1);
  expect(coming.falling?.cell).toBe(3);
});

test('the second half begins with herds alone, and tells how many are together', () => {
  const { pen, show } = penWith(['a..e', 'cdAe', 'bBAc'], 'e', 3);
  for (const kind of [0, 1, 2, 3]) pen.done.add(kind);
  pen.update(8);
  const left = pen.geziArray.flatMap((tile) => tile?.tag ?? []);
  expect(show.changes).toHaveBeenCalledOnce();
  expect(left.filter((tag) => tag < 5)).toEqual([]);
  expect(vi.mocked(show.counts).mock.lastCall).toEqual([[2, 1, 0, 0, 1]]);
});

test('whoever plays by chance loses nobody on the way, and now and then reaches the second stage', () => {
  let second = 0;
  let lost = 0;
  for (let seed = 0; seed < 30; seed++) {
    const alive = new Set<Tile>();
    let ended = false;
    const show: PenShow = {
      ...silent(),
      spawned: (tile) => void alive.add(tile),
      gone: (tiles) => {
        for (const tile of tiles) alive.delete(tile);
      },
      changes: () => void second++,
      ended: () => {
        ended = true;
      },
    };
    const pen = new Pen(makeRandom(seed), show);
    const random = makeRandom(seed + 100);
    while (!ended) {
      pen.update(0.1);
      if (random() < 0.3) pen.shift(random() < 0.5 ? -1 : 1);
      const there = [...pen.geziArray, pen.falling].filter((tile) => tile !== null);
      if (new Set(there.map(({ cell }) => cell)).size !== alive.size) lost++;
    }
  }
  expect(lost).toBe(0);
  expect(second).toBeGreaterThan(0);
});
