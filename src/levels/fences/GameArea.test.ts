/*
 * Plays two fence levels through a simulated player and judges each gesture by the stakes that the
 * grid then holds. Every test calls `opens` first, since it sets the level and the player that the
 * other helpers share.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { BoardLevel } from './BoardLevel';
import type { Board } from './FenceGrid';
import { board } from './gongzhu/board';
import { cell } from './play';
import { board as fine } from './yzw/board';

let player: Player;
let level: BoardLevel;

async function opens(name: string): Promise<void> {
  level = (await openForTest(name)).getBelow(BoardLevel) as BoardLevel;
  player = new Player();
  await player.pass(0.5);
}
/**
 * Column and row run together, in the order of putting: "618" is column 6, row 18.
 */
const stakes = () => level.grid.newWoodUnitArr.map(({ x, y }) => `${x}${y}`).join(' ');

type Place = [x: number, y: number];
async function slide(on: Board, from: Place, to: Place): Promise<void> {
  const [start, end] = [from, to].map(([x, y]) => cell(on, { x, y }));
  const place = await player.down(start);
  const goal = await player.place(end);
  await player.move(0.4, [place, goal]);
  await player.up(goal);
  await player.pass(0.4);
}

test.each([
  ['the edge of the board', cell(board, { x: 8, y: 5 })],
  ['the rack', 'stock'],
])('a thumb that rests on %s hinders nobody, and its stake goes back', async (_, where) => {
  await opens('gongzhu');
  await player.press(await player.place(where), 2);
  await player.pass(0.6);
  // The resting finger is let go only when the next one comes down, so its stake is taken back
  // before this slide puts any.
  await slide(board, [4, 4], [5, 3]);
  expect(stakes()).toBe('44 53');
  await player.tap('okButton');
  expect(level.area.isOpen).toBe(false);
});

test('a slide from the end of a fence goes on with it; only the last stake is carried away', async () => {
  await opens('gongzhu');
  await slide(board, [4, 4], [5, 3]);
  await slide(board, [5, 3], [6, 2]);
  expect(stakes()).toBe('44 53 62');
  await slide(board, [6, 2], [6, 1]);
  expect(stakes()).toBe('44 53 62 61');
  // Four stakes have used up the stock, so the line can't go on, and 61 itself is carried to 87.
  await slide(board, [6, 1], [8, 7]);
  expect(stakes()).toBe('44 53 62 87');
});

test('where cells are small, a tap past the end of a fence leaves it standing', async () => {
  await opens('yzw');
  await slide(fine, [6, 18], [9, 21]);
  // One cell past the end at 9,21 lies beyond the fence, so this tap puts a stake with a line of
  // its own.
  await player.tap(cell(fine, { x: 10, y: 22 }));
  await player.pass(0.4);
  expect(stakes()).toBe('618 719 820 921 1022');
  // No stake is on this cell, but 7,19 and 8,20 are near enough on a fine board, and the whole
  // line goes with the one chosen.
  await player.tap(cell(fine, { x: 8, y: 19 }));
  expect(stakes()).toBe('1022');
});
