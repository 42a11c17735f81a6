/*
 * Checks that a runaway level keeps multi-touch off while it lives, through a restart too, and
 * that it is on again once the level is destroyed.
 */
import { expect, test } from 'vitest';
import { mainRoot } from '../../../Game/MainRoot';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';

test('one finger counts while it is played, also again, and no longer', async () => {
  const first = await openForTest('level102');
  expect(stage.touch.multiTouch).toBe(false);
  await mainRoot.LevelSystem.again(0);
  const player = new Player();
  await player.pass(0.1);
  // Shows that the restart made a new node, so the next check is about the second level.
  expect(player.find('LevelNode')).not.toBe(first);
  expect(stage.touch.multiTouch).toBe(false);
  player.find('LevelNode')?.destroy();
  await player.pass(0.1);
  expect(stage.touch.multiTouch).toBe(true);
});
