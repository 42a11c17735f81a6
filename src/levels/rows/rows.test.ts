/*
 * Checks on two levels that scrolling slowly across the boards leaves currentYesNum at 0.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { view } from './board';
import { HeldRows } from './HeldRows';

test.each(['level189', 'level192'])('%s: a finger that scrolls marks nothing', async (name) => {
  const level = (await openForTest(name)).get(HeldRows) as HeldRows;
  const player = new Player();
  await player.pass(0.5);
  const from = await player.place({ x: 168, y: view.y });
  const to = { x: from.x, y: from.y + 150 };
  await player.press(from);
  // Slowly, and it rests on a board before it lifts.
  await player.move(0.8, [from, to]);
  // The finger rests before it lifts, so the release comes well after the movement.
  await player.pass(1);
  await player.up(to);
  // A mark that comes late would still be counted.
  await player.pass(1);
  expect(level.currentYesNum).toBe(0);
});
