import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { Block } from './Block';

test('a thumb that rests on the board hinders no finger, and what it held stays', async () => {
  const level = await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(0.5);
  await player.press(await player.place('添足'), 2);
  await player.pass(0.6);
  const place = await player.down('明月光');
  await player.move(0.4, [place, { x: place.x + 200, y: place.y }]);
  await player.up({ x: place.x + 200, y: place.y });
  await player.pass(1);
  const column = (name: string) => level.child(`coordinate/${name}`).get(Block)?.X;
  expect([column('明月光'), column('添足')]).toEqual([2, 5]);
});
