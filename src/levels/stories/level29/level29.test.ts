/*
 * Plays the mouse level by hand to check how the mouse's walk and the player's touches meet. The
 * tests let `after` bring the level to a certain state, then drive a fresh Player second by second
 * and ask which ending came. What a shared script cannot express is done here directly: pausing
 * the level, or holding a finger and taking it away.
 */
import { expect, test } from 'vitest';
import { Player, type Target } from '../../../play/player';
import { drag, endingOf, swipe, wait } from '../../../play/script';
import type { Point } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import { after } from '../after';

/**
 * The waits of 0.6 outlast the clips Da_Bian (0.4 s) and Da_Jia (0.45 s), so the next gesture
 * finds the change finished.
 */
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

test.each([
  ['let go under its nose', ['Shu', 0, -50], (player, place) => player.up(place)],
  ['left beside it by a touch that is taken away', ['Shu', 70, -50], () => stage.touch.cancel(1)],
] as [string, Target, (player: Player, place: Point) => unknown][])(
  'the mouse does not notice rice that is %s, but the trap does',
  async (_how, beside, end) => {
    // The second place is about 86 from the mouse (70 across, 50 down), more than underItsNose,
    // while the first is 50 away.
    await after('level29', ...trap, wait(0.5));
    const player = new Player();
    const place = await player.place(beside);
    await player.move(0.3, [await player.down('Mi'), place]);
    await end(player, place);
    await player.pass(0.4);
    await drag('Tao_Da', 'Mi').run(player);
    await player.pass(8);
    expect(endingOf(player)).toBe('won');
  },
);
