// Whoever looks for a reason in vain gets answers.
import { expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { openRoom } from '../open-room';

const player = new Player();

test('every wrong tap is answered, however quickly they come', async () => {
  const level = await openRoom('lv00077');
  await player.pass(6);
  const say = vi.spyOn(level, 'say');
  for (const name of ['photo-of-two', 'alarm-clock', 'wall-picture']) await tap(name).run(player);
  expect(say.mock.calls.flat()).toEqual(['not0', 'not1', 'not2']);
});
