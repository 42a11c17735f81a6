import { describe, expect, test } from 'vitest';
import { makeRandom } from '../../stage/random';
import type { Chase } from './chase';
import { type BaseUnit, type Board, FenceGrid } from './FenceGrid';
import { board as gongzhuBoard } from './gongzhu/board';
import { chase as gongzhu } from './gongzhu/chase';
import { board as jingchaBoard } from './jingcha/board';
import { chase as jingcha } from './jingcha/chase';
import { board as lrcmBoard } from './lrcm/board';
import { chase as lrcm } from './lrcm/chase';
import type { Cell } from './search';
import { simulate } from './simulate';
import { board as xyccBoard } from './xycc/board';
import { chase as xycc } from './xycc/chase';

const levels: [string, Board, (grid: FenceGrid, show: never) => Chase][] = [
  ['gongzhu', gongzhuBoard, gongzhu],
  ['jingcha', jingchaBoard, jingcha],
  ['lrcm', lrcmBoard, lrcm],
  ['xycc', xyccBoard, xycc],
];

describe.each(levels)('%s', (_, board, chase) => {
  const grid = new FenceGrid(board);
  const { x: columns, y: rows } = grid.ceilxy;
  const all = Array.from({ length: columns * rows }, (_, i) => ({
    x: i % columns,
    y: Math.floor(i / columns),
  }));

  test('the stored solution wins with the stock, no stakes lose, both within ten seconds', () => {
    expect(grid.solution.length).toBeLessThanOrEqual(board.maxMutouNum);
    const [solved, open] = [simulate(board, chase), simulate(board, chase, [])];
    expect([solved?.ending, open?.ending]).toEqual(['won', 'lost']);
    expect(Math.max(solved?.seconds ?? 99, open?.seconds ?? 99)).toBeLessThan(10);
  });

  test('neither a ring around somebody nor stakes on the corners win', () => {
    const corners = all.filter(
      ({ x, y }) => (x === 0 || x === columns - 1) && (y === 0 || y === rows - 1),
    );
    const rings = grid.units.map(({ m_MapPos: { x, y } }) =>
      [
        { x, y: y + 1 },
        { x, y: y - 1 },
        { x: x + 1, y },
        { x: x - 1, y },
      ].filter((cell) => grid.canTakeStake(cell)),
    );
    for (const stakes of [corners, ...rings]) {
      expect([stakes, simulate(board, chase, stakes)?.ending]).not.toEqual([stakes, 'won']);
    }
  });

  test('a thousand fences by chance all come to an end', () => {
    const random = makeRandom(5);
    const free = all.filter((cell) => grid.canTakeStake(cell));
    const fence = (): Cell[] =>
      Array.from({ length: board.maxMutouNum }, () => free[Math.floor(random() * free.length)]);
    const endless = Array.from({ length: 1000 }, fence).filter(
      (stakes) => !simulate(board, chase, stakes),
    );
    expect(endless).toEqual([]);
  });
});

test('a boat carries one wolf over; the other walks on no water, and who was caught stays caught', () => {
  for (const [map, fallen] of [
    ['.......sc\n~~~~~~~~~\n~~b~~~~~~\nw..w.....', 0],
    ['......s.c\n=~~~~~~~~\nx~~b~~~~~\nw#..w....', 1],
  ] as const) {
    const grid = new FenceGrid({ map, maxMutouNum: 0 });
    const caught: BaseUnit[] = [];
    const wrong: string[] = [];
    const running = xycc(grid, {
      walks(who, to) {
        const isWet = !grid.isUnitsIsCanGo(to.x, to.y) && !who.m_isShip;
        if (isWet || caught.includes(who)) wrong.push(`${to.x} ${to.y}`);
      },
      refuses() {},
      eats() {},
      falls: (who) => void caught.push(who),
    });
    let step = running.next();
    for (let i = 0; i < 100 && !step.done; i++) step = running.next();
    expect([step.value, caught.length, wrong]).toEqual(['lost', fallen, []]);
  }
});
