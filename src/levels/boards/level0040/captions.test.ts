/*
 * Taps the cat one second into the wave and expects a single caption whose upper edge, y + height
 * as y grows upwards, stays under the lower edge of the countdown, give or take 1.
 */
import { expect, test } from 'vitest';
import { Captions } from '../../../kit/captions';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { levelHideSeekBase } from './levelHideSeekBase';

test('nobody talks over the clock', async () => {
  const top = await openForTest('level0040');
  const player = new Player();
  const level = top.getBelow(levelHideSeekBase) as levelHideSeekBase;
  await player.pass(1);
  await tap('cat').run(player);
  const clock = level.nowWave?.node_countDown.worldBox.y ?? 0;
  const bubbles = level.node.getBelow(Captions)?.node.children ?? [];
  const tops = bubbles.map(({ worldBox: { y, height } }) => y + height);
  expect(tops).toHaveLength(1);
  expect(tops[0]).toBeLessThan(clock + 1);
});
