import { expect, test, vi } from 'vitest';
import { FenceGrid, PowerType } from '../FenceGrid';
import { board } from './board';
import { Direct, Walk } from './walk';

type Place = [x: number, y: number];

/** On an empty board of the usual size, with stakes and things counted from her first cell. */
function walks(
  direct: Direct,
  { stakes = [], pits = [], chance = 0.5 }: { stakes?: Place[]; pits?: Place[]; chance?: number },
) {
  const rows = Array.from({ length: 28 }, () => Array<string>(25).fill('.'));
  for (const [letter, places] of Object.entries({ '#': stakes, x: pits })) {
    for (const [x, y] of places) rows[12 + y][12 + x] = letter;
  }
  const map = rows
    .map((row) => row.join(''))
    .reverse()
    .join('\n');
  const meets = vi.fn();
  const grid = new FenceGrid({ map, maxMutouNum: 0 });
  const walk = new Walk(grid, { x: 12, y: 12 }, direct, () => chance, { turns: vi.fn(), meets });
  for (let i = 0; i < 60 * 60 && meets.mock.calls.length === 0; i++) walk.step(1 / 60);
  return [walk.directArr.map((one) => Direct[one][0]).join(''), meets.mock.calls[0]?.[0]];
}

test.each([
  ['a stake before one shoulder, luck decides', Direct.Up, { stakes: [[1, 5]] }, 'UR water'],
  ['the other side', Direct.Up, { stakes: [[1, 5]], chance: 0.4 }, 'UL water'],
  ['beside her it does not count', Direct.Up, { stakes: [[2, 5]] }, 'U water'],
  [
    'a fence aslant leads her whatever the luck',
    Direct.Up,
    {
      stakes: [
        [-1, 7],
        [0, 6],
        [1, 5],
      ],
      chance: 0.9,
    },
    'UL water',
  ],
  [
    'both sides barred: back',
    Direct.Right,
    {
      stakes: [
        [5, 0],
        [2, -1],
        [3, 3],
      ],
    },
    'RL water',
  ],
  [
    'a fence that ends at her ears turns her as well',
    Direct.Right,
    {
      stakes: [
        [5, 4],
        [6, 3],
        [7, 2],
      ],
    },
    'RD water',
  ],
  [
    'a pit keeps her, whatever stands behind it',
    Direct.Up,
    { pits: [[0, 4]], stakes: [[0, 5]] },
    'U trap',
  ],
  [
    'to and fro for the ninth time',
    Direct.Right,
    {
      stakes: [5, -5]
        .flatMap((x): Place[] => [
          [x, 0],
          [x, 1],
        ])
        .concat(
          Array.from({ length: 11 }, (_, i): Place => [i - 5, -1]),
          Array.from({ length: 11 }, (_, i): Place => [i - 5, 3]),
        ),
    },
    'RLRLRLRL herself',
  ],
] as [string, Direct, Parameters<typeof walks>[1], string][])('%s', (_, direct, told, end) => {
  expect(walks(direct, told).join(' ')).toBe(end);
});

test('the stored solution wins whatever the luck; without it she walks into the water', () => {
  for (const chance of [0, 0.3, 0.5, 0.99]) {
    for (const isSolved of [true, false]) {
      const grid = new FenceGrid(board);
      const [sheep] = grid.all(PowerType.YANG);
      const meets = vi.fn();
      const show = { turns: vi.fn(), meets };
      const walk = new Walk(grid, sheep.m_MapPos, Direct.Right, () => chance, show);
      if (isSolved) for (const cell of grid.solution) grid.createrWoodNode(cell);
      for (let i = 0; i < 60 * 60 && meets.mock.calls.length === 0; i++) walk.step(1 / 60);
      expect(meets.mock.calls[0][0]).toBe(isSolved ? 'cabbage' : 'water');
    }
  }
});

test('no stake stands on any part of her', () => {
  const grid = new FenceGrid(board);
  const walk = new Walk(grid, { x: 10, y: 10 }, Direct.Up, () => 0, { turns() {}, meets() {} });
  const rows = [-2, -1, 0, 1, 2, 3].filter((dy) => walk.covers({ x: 11, y: 10 + dy }));
  expect([rows, walk.covers({ x: 12, y: 10 })]).toEqual([[-1, 0, 1, 2], false]);
});
