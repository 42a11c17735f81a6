import { expect, test } from 'vitest';
import { Player } from '../../play/player';
import { openRoom } from './open-room';

test('a tap on an arrow shows what lies there', async () => {
  const level = await openRoom('lv00078');
  const player = new Player();
  await player.pass(0.6);
  const before = level.AMPNode?.x ?? 0;
  await player.up(await player.down('moreToSee/right'));
  await player.pass(0.6);
  expect(level.AMPNode?.x).toBeLessThan(before - 30);
});
