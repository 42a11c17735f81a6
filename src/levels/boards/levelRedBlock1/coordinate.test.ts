/*
 * Drives the real level with simulated fingers and reads the result from the Block components, or
 * from what is being spoken. The cases cover a second finger, flicks, cancelled touches, a layout
 * that does not exist and pulls across the grain. Time passes only through the player, so each
 * pause has to be long enough for a block to finish its slide.
 */
import { expect, test, vi } from 'vitest';
import { modules } from '../../../engines/gameEngine';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { swipe, tap } from '../../../play/script';
import { audio } from '../../../stage/audio';
import { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { Block } from './Block';
import { coordinate } from './coordinate';

/**
 * Looks below Level1, the node that LoadBlock adds for layout 1, so it finds no block of another
 * layout.
 */
const blockOf = (level: Node, name: string) => level.child(`coordinate/Level1/${name}`).get(Block);

test('a thumb that rests on the board hinders no finger, and what it held stays', async () => {
  const level = await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(0.5);
  await player.press(await player.place('添足'), 2);
  await player.pass(0.6);
  const place = await player.down('明月光');
  // A pull of 200 is two cells, which takes 明月光 from column 0 to 2.
  await player.move(0.4, [place, { x: place.x + 200, y: place.y }]);
  await player.up({ x: place.x + 200, y: place.y });
  await player.pass(1);
  expect([blockOf(level, '明月光')?.X, blockOf(level, '添足')?.X]).toEqual([2, 5]);
});

test('a flick in any direction sends a block to the end of its way', async () => {
  const level = await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(0.5);
  const luggage = blockOf(level, '行李');
  // It is quick and goes 120, more than the 100 a flick needs. The 2 to the right is enough to
  // choose the upper limit, column 4.
  await swipe('行李', 2, -120, 0.1).run(player);
  await player.pass(1);
  expect(luggage?.X).toBe(4);
  // With no travel along the grain the lower limit is chosen: column 3, as 待兔 bars column 2.
  await swipe('行李', 0, 120, 0.1).run(player);
  await player.pass(1);
  expect(luggage?.X).toBe(3);
  // Too slow for a flick.
  await swipe('行李', 0, 120, 0.2).run(player);
  // 40 is 0.4 of a cell, so the block rounds back to column 3.
  await swipe('行李', 40, 0, 0.2).run(player);
  await player.pass(1);
  expect(luggage?.X).toBe(3);
});

test('a touch that is taken away moves nothing, and what was released before it counts', async () => {
  const level = await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(0.5);
  // These moves clear column 2 above 待兔 up to 守株 in row 5. At 0.4 seconds each they are drags, not
  // flicks.
  for (const [name, dx, dy] of [
    ['明月光', 200, 0],
    ['春眠', 0, -400],
    ['依山尽', 0, -100],
    ['画蛇', -100, 0],
    ['回家', -200, 0],
  ] as const) {
    await swipe(name, dx, dy, 0.4).run(player);
    await player.pass(1);
  }
  const other = blockOf(level, '待兔') as Block;
  // Right below its other half.
  const from = await player.down('待兔');
  // Two cells up brings it to row 4, where letting go would complete the phrase. The cancelled
  // touch sends it back to row 2 instead.
  await player.move(0.3, [from, { x: from.x, y: from.y + 200 }]);
  stage.touch.cancel(1);
  await player.pass(1.4);
  expect([other.wasDestroy, other.Y, other.along]).toEqual([false, 2, 2]);

  // The flick gives the block row 4 before it has slid there. Caught on its way and then
  // cancelled, it still goes on to row 4 and meets 守株.
  await swipe('待兔', 0, 120, 0.1).run(player);
  await player.down('待兔');
  expect(other.along).toBeLessThan(4);
  stage.touch.cancel(1);
  await player.pass(1);
  expect(other.wasDestroy).toBe(true);
});

test('a layout that is not there leaves the board empty, and a message says so', async () => {
  const level = await openForTest('levelRedBlock1');
  const board = new Node('board').add(coordinate);
  // A board made by hand starts with no layouts, so no number can be found.
  const tells = vi.spyOn(modules().uiControlModule, 'showMessageBox');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  level.addChild(board.node);
  board.LoadBlock(3);
  expect(board.node.children).toEqual([]);
  expect(tells.mock.calls).toEqual([['关卡加载失败']]);
});

// Each pull goes more than 80 across the grain and over twice as far as along it: 行李 goes 850 up
// against 90 to the left.
test.each([
  ['行李', -90, 850, '行李架满啦！'],
  ['守株', 10, -200, '横的只能左右走！'],
  ['别挤', 150, 0, '竖的只能上下走！'],
])('whoever pulls %s by %i, %i hears why it stays', async (name, dx, dy, words) => {
  await openForTest('levelRedBlock1');
  const player = new Player();
  await player.pass(1);
  // The clerk is set talking first, so the reason has to be heard even when he is busy.
  await tap('clerk').run(player);
  await swipe(name, dx, dy, 0.4).run(player);
  await player.pass(0.1);
  expect(audio.speaking.map(({ text }) => text)).toContain(words);
});
