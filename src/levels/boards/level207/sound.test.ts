/*
 * Counts the sounds of the lock by spying on the sound manager while a scripted player draws
 * chains. One test follows the ticking of the clock, the others the clicks of the band.
 */
import { expect, test, vi } from 'vitest';
import { managers } from '../../../engines/gameEngine';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { swipe, tap, trace } from '../../../play/script';
import { spell } from './play';

test.each([
  ['each of the last five seconds ticks, and the end', null, 6],
  ['an open lock ticks no more', '小红穿短裙和我打球', 2],
])('%s', async (_, words, times) => {
  await openForTest('level207', 'tt');
  // If an earlier test left its spy in place, spyOn returns that same one, so its old calls are
  // cleared.
  const played = vi.spyOn(managers().soundMgr, 'playSound').mockClear();
  const ticks = () => played.mock.calls.filter(([clip]) => clip === 'mainSound/daojishi').length;
  const player = new Player();
  await player.pass(0.5);
  // This tap starts the clock and costs one try, as a single dot is a wrong chain.
  await tap('dot0/bg').run(player);
  await player.pass(54);
  expect(ticks()).toBe(0);
  await player.pass(2.2);
  // Two ticks have sounded by now; the right sentence must keep it at two.
  if (words) await spell(words, 0.04).run(player);
  await player.pass(6);
  expect(ticks()).toBe(times);
});

// A first dot joins without a click, so the tap before the long chain clicks once, when it is let
// go.
test('the band clicks when it leaves a dot, at each further one, and when it is let go', async () => {
  await openForTest('level207');
  const played = vi.spyOn(managers().soundMgr, 'playSound').mockClear();
  const player = new Player();
  const clicks = () => played.mock.calls.filter(([clip]) => clip === 'mainSound/clickWord').length;
  await player.pass(0.5);
  await tap('dot0/bg').run(player);
  expect(clicks()).toBe(1);
  // The wrong chain is cleared after one second; until then no touch is accepted.
  await player.pass(1.1);
  // Between the dots there is no band.
  await swipe(['dot0/bg', 76, -70], 4, 0).run(player);
  expect(clicks()).toBe(1);
  await spell('奶奶的').run(player);
  // Three bands, two dots, and the end.
  expect(clicks()).toBe(7);
});

test('no band leaves the last dot that is free', async () => {
  await openForTest('level207');
  const played = vi.spyOn(managers().soundMgr, 'playSound').mockClear();
  const player = new Player();
  await player.pass(0.5);
  // The path turns at each row's end and so joins all twelve dots; the way back to dot10 must add
  // no click.
  const snake = [0, 1, 2, 5, 4, 3, 6, 7, 8, 11, 10, 9].map((i) => `dot${i}/bg`);
  await trace([...snake, 'dot10/bg']).run(player);
  const clicks = played.mock.calls.filter(([clip]) => clip === 'mainSound/clickWord').length;
  // Eleven bands, eleven dots, and the end.
  expect(clicks).toBe(23);
});
