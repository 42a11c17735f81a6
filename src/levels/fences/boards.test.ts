/*
 * Plays four boards without a stage: stakes are put into a grid, and the level's own rule tells
 * how it ends. Two levels are decided by a single search for a way, the other two by ticking their
 * chase until it gives an ending.
 */
import { describe, expect, test } from 'vitest';
import { makeRandom } from '../../stage/random';
import { type Board, FenceGrid } from './FenceGrid';
import { board as gongzhu } from './gongzhu/board';
import { board as jingcha } from './jingcha/board';
import { escapeOf } from './jingcha/chase';
import { board as lrcm } from './lrcm/board';
import { Chase as LrcmChase } from './lrcm/chase';
import type { Cell } from './search';
import { board as xycc } from './xycc/board';
import { Chase as XyccChase } from './xycc/chase';

type Ending = 'won' | 'lost' | null;

/** How it ends within a hundred steps, and after how many. */
function walked(chase: { tick(): Ending }): [Ending, number] {
  for (let i = 1; i <= 100; i++) {
    const ending = chase.tick();
    if (ending) return [ending, i];
  }
  // No ending within a hundred steps counts as endless, which the last test looks for.
  return [null, 100];
}

const levels: [string, Board, (grid: FenceGrid) => [Ending, number]][] = [
  [
    'gongzhu',
    gongzhu,
    (grid) => {
      // One way from any wolf to any prey is enough to lose; an empty way has length 0 and doesn't
      // count.
      const reaches = grid.langUnitArr.some((wolf) => grid.wayToAny(wolf, grid.yangUnitArr).length);
      return [reaches ? 'lost' : 'won', 0];
    },
  ],
  [
    'jingcha',
    jingcha,
    (grid) => [grid.yangUnitArr.some((one) => escapeOf(one, grid).length) ? 'lost' : 'won', 0],
  ],
  ['lrcm', lrcm, (grid) => walked(new LrcmChase(grid))],
  ['xycc', xycc, (grid) => walked(Object.assign(new XyccChase(grid), { isRuning: true }))],
];

describe.each(levels)('%s', (_, board, ends) => {
  const endOf = (stakes: Cell[]) => {
    // Each try needs a new grid, because stakes change the cells on which they are put.
    const grid = new FenceGrid(board);
    for (const cell of stakes) {
      // Cells that are off the board or can't take a stake are passed over and cost nothing from
      // the stock.
      if (grid.curMutouNum > 0 && grid.canTakeStake(cell)) grid.createrWoodNode(cell);
    }
    return ends(grid)[0];
  };
  // This one never gets a stake; it only tells the size, the solution, the units and the free
  // cells.
  const grid = new FenceGrid(board);
  const { x: columns, y: rows } = grid.ceilxy;
  const all = Array.from({ length: columns * rows }, (_, i) => ({
    x: i % columns,
    y: Math.floor(i / columns),
  }));

  test('the stored solution wins with the stock, no stakes lose', () => {
    expect(grid.solution.length).toBeLessThanOrEqual(board.maxMutouNum);
    // The empty fence has to lose too, or a board that wins by itself would pass.
    expect([endOf(grid.solution), endOf([])]).toEqual(['won', 'lost']);
  });

  test('neither a ring around somebody nor stakes on the corners win', () => {
    const corners = all.filter(
      ({ x, y }) => (x === 0 || x === columns - 1) && (y === 0 || y === rows - 1),
    );
    // Units are all that the letters put there, water and bridges included, not only those who
    // walk.
    const rings = grid.units.map(({ m_MapPos: { x, y } }) => [
      { x, y: y + 1 },
      { x, y: y - 1 },
      { x: x + 1, y },
      { x: x - 1, y },
    ]);
    for (const stakes of [corners, ...rings]) {
      // The stakes stand on both sides so that a failure shows which fence has won.
      expect([stakes, endOf(stakes)]).not.toEqual([stakes, 'won']);
    }
  });

  test('a thousand fences by chance all come to an end', () => {
    const random = makeRandom(5);
    const free = all.filter((cell) => grid.canTakeStake(cell));
    // A cell can be drawn twice, so a fence may have fewer stakes than the stock allows.
    const fence = (): Cell[] =>
      Array.from({ length: board.maxMutouNum }, () => free[Math.floor(random() * free.length)]);
    // Only a null ending is kept here, so winning and losing are both fine.
    const endless = Array.from({ length: 1000 }, fence).filter((stakes) => !endOf(stakes));
    expect(endless).toEqual([]);
  });
});
