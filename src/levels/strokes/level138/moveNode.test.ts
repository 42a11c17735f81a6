import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { drag } from '../../../play/script';
import { tweens } from '../../../stage/tween';
import { level138 } from './level138';

test('only the stroke that is carried stirs', async () => {
  const { strokes } = (await openForTest('level138')).getBelow(level138) as level138;
  const player = new Player();
  await player.pass(0.1);
  // The dot of 太 lies over the right foot.
  await drag(['paper', -30, -145], ['paper', 120, -45]).run(player);
  expect(strokes.child('chunActive1').x).toBeGreaterThan(100);
  expect(strokes.children.filter((stroke) => tweens.of(stroke).length > 0)).toEqual([]);
});
