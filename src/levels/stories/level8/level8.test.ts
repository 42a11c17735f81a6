import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';
import { after } from '../after';

test('who slides is back in place when the touch is taken away', async () => {
  const { level } = await after('level8');
  const player = new Player();
  const from = await player.down('Da');
  await player.move(0.3, [from, { x: from.x, y: from.y - 200 }]);
  stage.touch.cancel(1);
  await player.pass(1);
  expect(level.child('Da').y).toBe(100);
});
