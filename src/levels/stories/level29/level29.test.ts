import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, endingOf, swipe, wait } from '../../../play/script';
import { after } from '../after';

const trap = [drag('DaZi', { x: 30, y: -150 }), wait(0.6), swipe('JiaShang', 0, 80), wait(0.6)];

/** Reads the tips for longer than the mouse would need to run off. */
async function readTips(level: { pauseGame(): void }): Promise<Player> {
  const player = new Player();
  level.pauseGame();
  await player.pass(100);
  return player;
}

test('the mouse waits while the tips are read', async () => {
  const { level } = await after('level29', wait(5));
  const player = await readTips(level);
  expect(endingOf(player)).toBeNull();
  level.resumeGame();
  await player.pass(15);
  expect(endingOf(player)).toBe('lost');
});

test('a mouse that smells the rice is caught, whatever is read meanwhile', async () => {
  const { level } = await after('level29', ...trap, drag('Mi', 'Tao_Da'), wait(0.5));
  const player = await readTips(level);
  level.resumeGame();
  await player.pass(8);
  expect(endingOf(player)).toBe('won');
});
