// Whoever looks for a reason in vain gets answers.
import { expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { openRoom } from '../open-room';
import { plays } from './play';

const player = new Player();

test('a line leads to the last reason', async () => {
  const level = await openRoom('lv00077');
  const heSaysSorryLast = plays[1].steps;
  await player.pass(0.5);
  for (const step of heSaysSorryLast.slice(0, -1)) await step.run(player);
  await player.pass(3);
  const say = vi.spyOn(level, 'say');
  await player.pass(12);
  expect(say.mock.calls).toEqual([['left7']]);
});

test('every wrong tap is answered, however quickly they come', async () => {
  const level = await openRoom('lv00077');
  await player.pass(6);
  const say = vi.spyOn(level, 'say');
  for (const name of ['photo-of-two', 'alarm-clock', 'wall-picture']) await tap(name).run(player);
  expect(say.mock.calls.flat()).toEqual(['not0', 'not1', 'not2']);
});
