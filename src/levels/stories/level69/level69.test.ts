/*
 * Cuts the cake twice, grabs a half while its own movement home is still due, and checks that the
 * finger wins.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { swipe, trace, wait } from '../../../play/script';
import { after } from '../after';

test('a half of the cake stays in the hand that takes it as it falls apart', async () => {
  const over = [
    ['gao', -10, -190],
    ['gao', 20, 120],
  ] as [string, number, number][];
  const cut = [trace(over, 0.3), wait(2)];
  const { level } = await after(
    'level69',
    swipe('he_3', 30, 60),
    wait(2.2),
    ...cut,
    wait(1.4),
    ...cut,
  );
  const half = level.child('gaoCopy1');
  const player = new Player();
  // Small steps, so that the press comes within the 0.3 seconds before the half starts to move.
  while (!half.active) await player.pass(0.05);
  const from = await player.place({ x: half.x - 30, y: half.y });
  await player.press(from);
  await player.move(0.1, [from, await player.place({ x: -100, y: 200 })]);
  // Longer than that movement would have taken.
  await player.pass(0.8);
  expect(half.x).toBeCloseTo(-100, 0);
  expect(half.y).toBeCloseTo(200, 0);
});
