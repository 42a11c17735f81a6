/*
 * Checks the upper part of the press with a simulated finger, for which a scripted swipe is too
 * coarse. It reads the height of touchNode afterwards: 50 is shut and 250 is open.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { swipe, wait } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { after } from '../after';
import type { level15 } from './level15';

// dragLi keeps it up only above 100. Starting from 50, a pull of 40 stays below that and one of 70
// gets past it.
test.each([
  ['too low, it falls back', [40], 50],
  ['high enough, it stays up', [70], 250],
  ['a finger that goes up and down again only opens it', [180, -100], 250],
])('the upper part of the press is pulled: %s', async (_, ways, y) => {
  const level = (await after('level15', wait(0.5))).level as level15;
  const player = new Player();
  let place = await player.down('touchNode');
  for (const way of ways) {
    const next = { x: place.x, y: place.y + way };
    await player.move(0.2, [place, next]);
    place = next;
  }
  await player.up(place);
  // Returning home or staying up takes 0.2 seconds, so a second is enough for it to settle.
  await player.pass(1);
  expect(level.child('touchNode').y).toBe(y);
});

// A touch that begins on an open press is not an opening one, so going home means 250 here and not
// 50.
test('an open press stays open when a touch on it is taken away', async () => {
  const { level } = await after('level15', swipe(['Ya', 20, -60], 0, 140), wait(1));
  const player = new Player();
  await player.down('touchNode');
  stage.touch.cancel(1);
  await player.pass(1);
  expect(level.child('touchNode').y).toBe(250);
});
