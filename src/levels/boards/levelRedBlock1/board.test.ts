/*
 * Tries the rules of the board on plain objects, without nodes or touches. Each layout's solution
 * is played through move by move, its pairs are counted, and the block that stands over the edge
 * is measured. Each test starts from a freshly set grid.
 */
import { expect, test } from 'vitest';
import {
  emptyGrid,
  type Grid,
  ItemType,
  lift,
  limitsOf,
  neighboursOf,
  type Placed,
  phraseOf,
  put,
} from './board';
import { layouts, phrases, solutions } from './layouts';

function set(number: number): { grid: Grid; blocks: Placed[] } {
  const grid = emptyGrid();
  // X and Y are copied, so moving a block leaves the shared layout as it is; info is not copied
  // and must not be changed.
  const blocks = layouts[number].map((info): Placed => ({ info, X: info.X, Y: info.Y }));
  for (const block of blocks) put(grid, block);
  return { grid, blocks };
}

test.each(Object.keys(layouts).map(Number))('layout %i is solved as its answer says', (number) => {
  const { grid, blocks } = set(number);
  for (const [one, X, Y] of solutions[number]) {
    const block = blocks[one - 1];
    const [least, most] = limitsOf(grid, block);
    // A move changes one coordinate; if X stays, the goal is a row.
    const goal = X === block.X ? Y : X;
    // The block's number is compared too, so that a failure shows which one was barred.
    expect([goal >= least && goal <= most, one]).toEqual([true, one]);
    put(grid, block, X, Y);
    // A complete pair leaves at once, as in play, because later moves may need its cells.
    const partner = neighboursOf(grid, block).find((other) => phraseOf(phrases, block, other));
    if (partner) for (const gone of [block, partner]) lift(grid, gone);
  }
  const target = blocks.find(({ info }) => info.type === ItemType.Target);
  // Column 4 is the side of 6 less the target's length of 2.
  expect(target?.X).toBe(4);
});

test.each([
  [1, 5],
  [2, 3],
])('layout %i has %i pairs, and nobody has two partners', (number, count) => {
  const { blocks } = set(number);
  const pairs = blocks.flatMap((one, i) =>
    blocks
      .slice(i + 1)
      .filter((other) => phraseOf(phrases, one, other))
      .map((other) => [one, other]),
  );
  expect(pairs).toHaveLength(count);
  // A block with two partners would be counted once in the set and make it too small.
  expect(new Set(pairs.flat()).size).toBe(2 * count);
});

test('a block over the edge covers only what is on the board, and bars the way', () => {
  const { grid, blocks } = set(1);
  expect(grid[5][3].occupy).toBe(blocks[4]);
  // Being allowed over the edge, 添足 may reach 6 - 2 + 1 = 5, and 别挤 in column 4 keeps it from
  // going left.
  expect(limitsOf(grid, blocks[4])).toEqual([5, 5]);
  expect(limitsOf(grid, blocks[0])).toEqual([0, 3]);
});
