/*
 * Draws fences with simulated fingers on the meadow level and checks the stakes, the stock and the
 * buttons, then what happens once the walkers set out. Each test calls opens first, since the
 * helpers read the level and the player that it puts into the two shared variables. Stakes are
 * written as x and y in the order in which the grid holds them, so the expected strings check that
 * order too.
 */
import { expect, test, vi } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { BoardLevel } from './BoardLevel';
import { board } from './gongzhu/board';
import { cell } from './play';
import type { Walker } from './walkers';

type Place = [x: number, y: number];

let player: Player;
let level: BoardLevel;

async function opens(name = 'gongzhu'): Promise<void> {
  level = (await openForTest(name)).get(BoardLevel) as BoardLevel;
  player = new Player();
  await player.pass(0.5);
}
const stakes = () =>
  level.grid.newWoodUnitArr.map(({ m_MapPos: { x, y } }) => `${x}${y}`).join(' ');
const buttons = () => level.uiBtnsNode.active;

/** From and to places in cells, whose middles are whole numbers. */
async function slide([x, y]: Place, [toX, toY]: Place): Promise<void> {
  const place = await player.down(cell(board, { x, y }));
  const goal = await player.place(cell(board, { x: toX, y: toY }));
  await player.move(0.2, [place, goal]);
  await player.up(goal);
}

// The stock is four stakes. Aslant from (4, 5.9) to (5.9, 4) the finger leaves row 6 at x 4.4,
// column 4 at y 5.4 and row 5 at x 5.4, hence 46 45 55 54; it reaches cell 64 as well, but by then
// no stake is left. The last slide begins on the sheep at (1, 1), whose cell gets none.
test.each([
  ['a slip over the border is a tap', [4.4, 6], [4.8, 6], '46'],
  ['along a row, as far as the stock goes', [4, 6], [8, 6], '46 56 66 76'],
  ['aslant it takes every cell on its way', [4, 5.9], [5.9, 4], '46 45 55 54'],
  ['over water and sheep it goes on behind', [1, 1], [3, 1], '21 31'],
] as [string, Place, Place, string][])('%s', async (_, from, to, cells) => {
  await opens();
  await slide(from, to);
  expect(stakes()).toBe(cells);
});

test('buttons hide until a finger is lifted; only they give stakes back', async () => {
  await opens();
  expect(buttons()).toBe(false);
  const place = await player.down(cell(board, { x: 4, y: 6 }));
  expect(buttons()).toBe(false);
  await player.up(place);
  expect(buttons()).toBe(true);
  await player.tap(cell(board, { x: 4, y: 6 }));
  expect([stakes(), level.mutouLabel.text]).toEqual(['46', 'x3']);
  await player.tap('resetButton');
  expect([stakes(), level.mutouLabel.text, buttons()]).toEqual(['', 'x4', false]);
  await player.tap(cell(board, { x: 4, y: 6 }));
  expect([stakes(), buttons()]).toEqual(['46', true]);
});

test('a stake dropped from the rack leaves the line that another finger draws', async () => {
  await opens();
  const [from, to] = [
    { x: 4, y: 6 },
    { x: 5, y: 6 },
  ];
  const place = await player.down(cell(board, from));
  const rack = await player.place('stock');
  const goal = await player.place(cell(board, { x: 8, y: 4 }));
  await player.press(rack, 2);
  await player.up(goal, 2);
  expect([stakes(), buttons()]).toEqual(['46 84', false]);
  const end = await player.place(cell(board, to));
  // The line goes on from 46, where this finger began, not from 84, where the other one dropped
  // its stake.
  await player.move(0.2, [place, end]);
  await player.up(end);
  expect([stakes(), buttons()]).toEqual(['46 84 56', true]);
});

test('beside a thumb that rests on the board a stake from the rack brings the buttons back', async () => {
  await opens();
  await player.down(cell(board, { x: 4, y: 6 }));
  // Up to the drop the touches are those of the test before; this second of rest is the
  // difference.
  await player.pass(1);
  const goal = await player.place(cell(board, { x: 8, y: 4 }));
  await player.press(await player.place('stock'), 2);
  await player.up(goal, 2);
  expect([stakes(), buttons()]).toEqual(['46 84', true]);
});

test('a wolf that starts beside a sheep shakes his head, and the level is lost all the same', async () => {
  await opens();
  const { grid } = level;
  const [wolf, other] = grid.langUnitArr;
  const [sheep] = grid.yangUnitArr;
  const { x, y } = sheep.m_MapPos;
  // With a wolf on either side of her, each way holds just the sheep's own cell, and hunts lets
  // the wolf shake his head without a step.
  grid.changeUnitToPos(wolf, { x: x + 1, y });
  grid.changeUnitToPos(other, { x: x - 1, y });
  const refuses = vi.spyOn(wolf.view as Walker, 'baiTouAni');
  await player.tap(cell(board, { x: 4, y: 6 }));
  await player.tap('okButton');
  // loses is timed two seconds after the wolf's turn, which comes a little after the button, so
  // nothing has ended at 2 and all is over by 2.2. The sheep stays visible because hunts returns
  // before it calls eats.
  await player.pass(2);
  expect([refuses.mock.calls.length, level.hadEnd]).toEqual([1, false]);
  await player.pass(0.2);
  expect([level.hadEnd, sheep.m_item?.opacity]).toEqual([true, 255]);
});

test('who sets out takes neither words nor thoughts along', async () => {
  await opens();
  const thoughts = () => level.grid.units.filter((one) => one.m_item?.find('thought')?.active);
  const words = () => player.find('Captions')?.children.filter(({ opacity }) => opacity > 0);
  await player.tap(cell(board, { x: 4, y: 6 }));
  for (const { m_MapPos } of level.grid.langUnitArr) await player.tap(cell(board, m_MapPos));
  await player.pass(0.3);
  // Makes sure that there was something to clear; otherwise the empty lists at the end would prove
  // nothing.
  expect([thoughts().length > 0, words()?.length]).toEqual([true, 1]);
  await player.tap('okButton');
  await player.pass(0.4);
  expect([thoughts(), words()]).toEqual([[], []]);
});
