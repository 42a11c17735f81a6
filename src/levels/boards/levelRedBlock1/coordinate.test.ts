import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { swipe, tap } from '../../../play/script';
import { audio } from '../../../stage/audio';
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

test.each([
  ['行李', -90, 850, '行李架满啦！'],
  ['守株', 10, -200, '横的只能左右走！'],
  ['别挤', 150, 0, '竖的只能上下走！'],
])('whoever pulls %s by %i, %i hears why it stays', async (name, dx, dy, words) => {
  await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(1);
  await tap('clerk').run(player);
  await swipe(name, dx, dy, 0.4).run(player);
  await player.pass(0.1);
  expect(audio.speaking.map(({ text }) => text)).toContain(words);
});
