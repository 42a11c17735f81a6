/*
 * Checks two things about a figure that slides: a cancelled touch brings it back to its place, and
 * after sliding down it is still drawn behind the stitches.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, swipe, wait } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { after } from '../after';

test('who slides is back in place when the touch is taken away', async () => {
  const { level } = await after('level8');
  const player = new Player();
  const from = await player.down('Da');
  await player.move(0.3, [from, { x: from.x, y: from.y - 200 }]);
  stage.touch.cancel(1);
  await player.pass(1);
  // This is the value of upper, where Da starts.
  expect(level.child('Da').y).toBe(100);
});

test('who has slid down still has the stitches in front', async () => {
  const stab = [drag('Zhen', 'Da'), wait(3)];
  const { level } = await after('level8', swipe('Da', 0, -260), wait(0.6), ...stab);
  const order = level.node.drawOrder.map(({ name }) => name);
  // A later place in the draw order means further in front.
  expect(order.indexOf('gdNodeLeft')).toBeGreaterThan(order.indexOf('Da'));
});
