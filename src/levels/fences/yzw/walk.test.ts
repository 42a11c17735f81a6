/*
 * Tests how the sheep turns, in an opened level with luck held fixed. Most cases go through
 * walked, which lays stakes around a set cell, lets some seconds pass and returns the initials of
 * the directions taken, and whether the level has ended.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';
import { Direct, level_yzw, yangZhuanwanNode } from './level_yzw';

afterEach(() => vi.restoreAllMocks());

const { Up, Down, Left, Right } = Direct;
type Place = [x: number, y: number];

async function opens(luck: number): Promise<level_yzw> {
  const level = (await openForTest('yzw')).get(level_yzw) as level_yzw;
  await new Player().pass(0.05);
  // From 0.5 up, doTurn takes the second free side, Right or Up; below, the first, Left or Down.
  // With one side free, luck changes nothing.
  vi.spyOn(stage, 'random').mockReturnValue(luck);
  return level;
}
const sheepOf = (level: level_yzw) => level.moveYangNode.get(yangZhuanwanNode) as yangZhuanwanNode;

/** The directions that she takes within some seconds, with stakes counted from her first cell. */
async function walked(
  direct: Direct,
  stakes: Place[],
  luck: number,
  seconds = 3,
): Promise<[string, boolean]> {
  const level = await opens(luck);
  const sheep = sheepOf(level);
  const start = { x: 10, y: 16 };
  for (const [x, y] of stakes) level.grid.createrWoodNode({ x: start.x + x, y: start.y + y });
  sheep.node.position = level.grid.getMapPos(start);
  // The level's start has already noted a direction; without this the letters would begin with it.
  sheep.directArr = [];
  level.moveDirect = direct;
  sheep.moveByDirect(direct);
  await new Player().pass(seconds);
  return [sheep.directArr.map((one) => Direct[one][0]).join(''), level.hadEnd];
}

// In the fence aslant, (1, 4) bars her one row up, and she turns two rows up. There (2, 3) stands
// at her right, one row above her cell, so she goes left even with luck 0.9.
test.each([
  ['a stake before one shoulder, luck decides', Up, [[1, 5]], 0.5, 'UR'],
  ['the other side', Up, [[1, 5]], 0.4, 'UL'],
  ['beside her it does not count', Up, [[2, 5]], 0.5, 'U'],
  [
    'a fence aslant bars a side',
    Up,
    [
      [-1, 6],
      [0, 5],
      [1, 4],
      [2, 3],
    ],
    0.9,
    'UL',
  ],
  [
    'both sides barred: back',
    Right,
    [
      [5, 0],
      [2, -1],
      [3, 3],
    ],
    0.9,
    'RL',
  ],
  [
    'down, and to the right',
    Down,
    [
      [0, -4],
      [-2, -3],
    ],
    0,
    'DR',
  ],
  ['at her head it does not count', Right, [[4, 2]], 0.9, 'R'],
  [
    'unless she has just turned back',
    Left,
    [
      [-3, 0],
      [0, 3],
      [0, -1],
      [2, 2],
    ],
    0.9,
    'LRL',
  ],
] as [string, Direct, Place[], number, string][])(
  '%s',
  async (_, direct, stakes, luck, directions) => {
    const [taken, isOver] = await walked(direct, stakes, luck);
    expect([taken.slice(0, 3), isOver]).toEqual([directions, false]);
  },
);

test('who goes to and fro for the ninth time loses', async () => {
  // Rows -1 and 3 are where doTurn looks for a way down or up; with both fenced she can only turn
  // back.
  const lane = Array.from({ length: 9 }, (_, i): Place[] => [
    [i - 4, -1],
    [i - 4, 3],
  ]).flat();
  const ends: Place[] = [
    [3, 0],
    [-3, 0],
  ];
  // Eight letters, not nine: at the ninth call the last, third, fifth and seventh from the end are
  // all L, and she loses before another is noted.
  expect(await walked(Right, [...lane, ...ends], 0.9, 12)).toEqual(['RLRLRLRL', true]);
});

test.each([0, 0.9])('the stored solution wins whatever the luck: %s', async (luck) => {
  const level = await opens(luck);
  for (const cell of level.grid.solution) level.grid.createrWoodNode(cell);
  const player = new Player();
  await player.until(
    () => player.find('WinPage') !== null,
    () => 'nothing is won',
    25,
  );
});
