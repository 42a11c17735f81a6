// Quick taps, also on what is no reason.
import { expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { openRoom } from '../open-room';

/**
 * One player serves both tests, and `openRoom` opens the room anew for each.
 */
const player = new Player();

test('a tap that is over before the next frame finds a reason', async () => {
  const level = await openRoom('lv00077');
  // Only 0.1 s in, so the greeting due at 0.8 s has not been heard yet.
  await player.pass(0.1);
  const place = await player.place('rili');
  stage.touch.down(1, place);
  stage.touch.up(1, place);
  // No time passes between lifting the finger and this check, so the find has to happen while the
  // touch end is handled, not in a later frame.
  expect(level.currentOkNum).toBe(1);
});

test('every wrong tap is answered, however quickly they come', async () => {
  const level = await openRoom('lv00077');
  // The opening lines come at 0.8 s and 2.6 s. After 6 s they are over and cannot get among the
  // clips that the spy records.
  await player.pass(6);
  const say = vi.spyOn(level, 'say');
  for (const name of ['photo-of-two', 'alarm-clock', 'wall-picture']) await tap(name).run(player);
  expect(say.mock.calls.flat()).toEqual(['not0', 'not1', 'not2']);
});
