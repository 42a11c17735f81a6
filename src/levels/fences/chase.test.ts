/*
 * Checks who wins a chase and which cells its hunters take, on maps drawn as strings and without
 * any scene. gridOf makes a grid from such a map, walked ticks a chase until it names an ending,
 * and the tests compare that ending or the cells on the way. Settings passed to gridOf win over
 * its defaults, the map among them.
 */
import { expect, test } from 'vitest';
import { type Board, FenceGrid } from './FenceGrid';
import { board as lrcm } from './lrcm/board';
import { Chase as LrcmChase } from './lrcm/chase';
import { board as xycc } from './xycc/board';
import { Chase as XyccChase } from './xycc/chase';

const gridOf = (map: string, board: Partial<Board> = {}) =>
  new FenceGrid({ map, maxMutouNum: 0, cellAnchor: 'Centre', ...board });

/** Up to a hundred steps; `seen` looks at each. */
function walked(chase: { tick(): string | null }, seen = () => {}): string | null {
  // A chase that never ends gives null after a hundred ticks, which equals none of the expected
  // endings, so its test fails instead of hanging.
  for (let i = 0; i < 100; i++) {
    const ending = chase.tick();
    // Looks before the ending is returned, so that the last step is seen as well.
    seen();
    if (ending) return ending;
  }
  return null;
}

test.each([
  ['a free way to the sheep', 'w..s.c', 'lost'],
  ['a wolf aslant is not beside her, and the cabbage is', 'w~~\n~sc', 'won'],
  ['the hunter gets the wolf before she gets the cabbage', 'h..w~~s.....c', 'lost'],
  ['a boat lets her over the water', 'w~~sb..c', 'won'],
  ['without one she goes hungry', 'w~~s~..c', 'lost'],
])('hunters, wolves and sheep: %s', (_, map, ending) => {
  expect(walked(new LrcmChase(gridOf(map, { ...lrcm, map })))).toBe(ending);
});

test('who reaches nobody goes up to the stake nearest the straight way, or towards it', () => {
  const wayIn = (map: string) => {
    const grid = gridOf(map);
    const [wolf] = grid.langUnitArr;
    return grid
      .findLatelYangPoint(wolf, grid.yangUnitArr[0])
      .map(({ x, y }) => `${x}${y}`)
      .join(' ');
  };
  // The last cell is the stake's own: 31 is where the # stands.
  expect(wayIn('#....\nw..#s\n...~~')).toBe('11 21 31');
  expect(wayIn('w...~#.s')).toBe('10');
});

test('a wolf beside a sheep has won before anybody walks', () => {
  expect(new XyccChase(gridOf('ws', { bindMode: 'Append' })).tick()).toBe('lost');
});

test.each([
  ['the other walks on no water', '.......sc\n~~~~~~~~~\n~~b~~~~~~\nw..w.....', 0],
  ['who was caught stays caught', '......s.c\n=~~~~~~~~\nx~~b~~~~~\nw#..w....', 1],
])('a boat carries one wolf over; %s', (_, map, fallen) => {
  // The map goes in a second time because the spread board brings its own, which would otherwise
  // replace the one under test.
  const grid = gridOf(map, { ...xycc, map });
  const caught: string[] = [];
  const chase = new XyccChase(grid, {
    falls: ({ m_MapPos: { x, y } }) => void caught.push(`${x}${y}`),
    eaten() {},
  });
  chase.isRuning = true;
  const wet = new Set<string>();
  const ending = walked(chase, () => {
    for (const { m_MapPos, m_isShip } of grid.langUnitArr) {
      const isOpen = grid.isUnitsIsCanGo(grid.getUnitOfPot(m_MapPos));
      if (!isOpen && !m_isShip) wet.add(`${m_MapPos.x}${m_MapPos.y}`);
    }
  });
  expect([ending, caught.length, [...wet]]).toEqual(['lost', fallen, []]);
});
