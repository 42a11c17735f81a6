/*
 * Runs the pen without a scene: time passes only through update, and mocks or small handlers stand
 * in for whoever shows it. Positions are drawn as strings of letters and set straight into the
 * cells, with one tile already falling, so a test can begin in the middle of a game. The last test
 * plays whole games with random shifts instead, and compares the tiles told of with those in the
 * pen.
 */
import { expect, test, vi } from 'vitest';
import { makeRandom } from '../../../stage/random';
import { Pen, type PenShow, row, type Tile } from './Pen';

const silent = (): PenShow => ({
  next: vi.fn(),
  spawned: vi.fn(),
  landed: vi.fn(),
  joins: vi.fn(),
  merged: vi.fn(),
  grown: vi.fn(),
  hides: vi.fn(),
  comesOut: vi.fn(),
  gone: vi.fn(),
  done: vi.fn(),
  changes: vi.fn(),
  ended: vi.fn(),
});

/** Tiles that lie from the bottom line up, as letters: "a" is the first kind, "A" its herd. */
function penWith(lines: string[], falls: string, column: number) {
  const show = silent();
  const pen = new Pen(makeRandom(1), show);
  // Capitals come before small letters in character order, so "B" gives 1 + 5 = 6, the herd of
  // kind 1.
  const tagOf = (letter: string) => 'abcde'.indexOf(letter.toLowerCase()) + (letter < 'a' ? 5 : 0);
  // This turns the caller's own array around. The last string is the bottom line, cells 24 to 27.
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
  // Six steps of 0.5 bring the landing at 3 seconds, and joins follows at 3.5. Only at 4.6 are the
  // others removed and may the herd sink, so at 4.4 the cells are still those of the joining.
  pen.update(4.4);
  const [group] = vi.mocked(show.joins).mock.calls[0] ?? [];
  expect(group?.map(({ cell }: Tile) => cell)).toEqual(cells);
});

/** Seconds pass; tells which cells are taken then, by their letters. */
const after = (pen: Pen, seconds: number) => {
  pen.update(seconds);
  return pen.geziArray.flatMap((tile, cell) => (tile ? `${'abcdeABCDE'[tile.tag]}${cell}` : []));
};

test('one comes 1.5 seconds after the last has landed, and is led by what was pressed meanwhile', () => {
  const show = silent();
  const pen = new Pen(makeRandom(1), show);
  // 0.35 lies past the 0.3 in which a press is ignored, and before the 0.4 at which the first kind
  // is told.
  pen.update(0.35);
  expect([vi.mocked(show.next).mock.calls, pen.shift(1), pen.shift(1)]).toEqual([[], true, false]);
  pen.update(1.1);
  expect([vi.mocked(show.next).mock.calls, pen.falling]).toEqual([[[0]], null]);
  pen.update(0.1);
  expect(pen.falling).toMatchObject({ tag: 0, cell: 3 });
});

test('on top of a full column there is half a second, and then no room for the next one', () => {
  const { pen, show } = penWith(['..b.', '..a.', '..b.', '..a.', '..b.', '..a.'], 'b', 2);
  pen.update(0.6);
  expect(show.landed).toHaveBeenCalled();
  pen.update(1.3);
  expect(show.ended).not.toHaveBeenCalled();
  pen.update(0.2);
  expect(show.ended).toHaveBeenCalledWith('lost');
});

// The tile lands on cell 2 at 0.5, finds 6 and 10, and is a herd at 1.3. It could leave cell 2
// only after 2.1, but the next one is due there at 2.0. Plans run on after a loss, so the herd
// still sinks to cell 10 at 2.4.
test('a herd that hangs in the air sinks too late to make room', () => {
  const { pen, show } = penWith(['..a.', '.ba.', '.ab.', '.ba.', '.ab.', '.ba.'], 'a', 2);
  pen.update(0.6);
  expect(show.joins).not.toHaveBeenCalled();
  pen.update(1.6);
  expect(show.ended).toHaveBeenCalledWith('lost');
  expect(after(pen, 0.6)).toContain('A10');
});

test('between the stages all stay where they are, and nobody falls', () => {
  const { pen, show } = penWith(['a..e', 'cdAe', 'bBAc'], 'e', 3);
  for (const kind of [0, 1, 2, 3]) pen.done.add(kind);
  // The e lands at 2.0 and completes the fifth kind at 2.8. The change then lasts until 6.6, so
  // the tile due at 3.5 does not come.
  pen.update(4.2);
  expect(show.changes).toHaveBeenCalledOnce();
  expect(pen.falling).toBeNull();
  expect(after(pen, 1)).toEqual(['a16', 'c20', 'd21', 'A22', 'E23', 'b24', 'B25', 'A26', 'c27']);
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
      // Distinct cells are counted, so two tiles in one cell show up as well as one that has
      // vanished.
      if (new Set(there.map(({ cell }) => cell)).size !== alive.size) lost++;
    }
  }
  expect(lost).toBe(0);
  expect(second).toBeGreaterThan(0);
});
