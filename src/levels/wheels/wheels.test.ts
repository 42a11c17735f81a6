import { expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';

test('four quick presses ask for one reply', async () => {
  await openForTest('level0034');
  const player = new Player();
  await player.pass(2);
  const played = vi.spyOn(managers().soundMgr, 'playSound');
  await tap('btn_sure', 4, 0.1).run(player);
  await player.pass(8);
  const refusals = played.mock.calls.filter(([clip]) => clip === 'mainSound/error');
  expect(refusals).toHaveLength(1);
});
