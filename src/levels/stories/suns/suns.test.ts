/*
 * Plays level3 with scripted fingers and checks when the bow shoots. The steps in bow come first
 * in both tests, since the string cannot be drawn before the bow is in his hands. The table counts
 * shootTarget sounds, two for each shot; the last test reads the scale of the string instead.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, swipe, tap, trace, wait } from '../../../play/script';
import { after } from '../after';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
const back = trace(['hy_drag', ['hy_drag', 90, -80], 'hy_drag'], 0.2);
const flick = swipe('hy_drag', 0, -120, 0.1);
const head = 'hy_drag/arrows/shu/head';
/** Drawn before the last shot is on its way, and let go while it is. */
const held = drag('hy_drag', ['hy_drag', 0, -120], 0.1, 0.4);

// A pull has to exceed 50, so 45 draws nothing and 120 does. A string let go too early stays
// drawn, so the tap after it adds a second shot: 2 + 2 = 4.
test.each([
  ['a finger that comes back up shoots all the same', [back], 2],
  ['one that begins at the head of an arrow shoots', [swipe([head, 0, 10], 0, -120)], 2],
  ['a short pull does not', [swipe('hy_drag', 0, -45)], 0],
  ['two flicks in a hurry are one shot', [flick, flick], 2],
  ['a mere tap after a shot shoots nothing', [flick, wait(1.5), tap('hy_drag')], 2],
  ['a string drawn too early waits for the next finger', [flick, held, wait(1), tap('hy_drag')], 4],
])('%s', async (_what, steps, hits) => {
  const { heard } = await after('level3', tap('sun1', 6), ...bow, ...steps, wait(1.4));
  expect(heard.filter((clip) => clip === 'shootTarget')).toHaveLength(hits);
});

test('the string comes along with a finger that goes on pulling', async () => {
  const { level } = await after('level3', ...bow);
  const player = new Player();
  const from = await player.down('hy_drag');
  // The finger is not lifted here, since lifting it would shoot and the string would leave 1.
  await player.move(1, [from, { x: from.x, y: from.y - 200 }]);
  expect(level.child('hy_drag/hy_line/ensemble/string').scaleY).toBe(1);
});
