/*
 * Checks that the pause page and its sound switch work after the line is lost.
 */
import { expect, test } from 'vitest';
import { managers } from '../../../engines/gameEngine';
import { tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { bundles } from '../../../stage/bundles';
import { prefab } from '../../../stage/scene';
import { LevelBase } from '../../Base/LevelBase';
import { SWITCH_TYPE } from '../../Enum';

test('in a tunnel a level can still be silenced', async () => {
  const player = await startShell([
    testLevel('one', { normal: 1 }, async () => prefab('level', LevelBase)),
  ]);
  await tap('startBtnAni').run(player);
  await player.pass(2);
  // Replaced after the level has started: from here on fetching a pack fails, so pausing has to
  // manage with what was loaded before.
  bundles.fetchPack = () => Promise.reject(new Error('no line'));
  await tap('PauseBtn').run(player);
  await player.pass(1.5);
  await tap(SWITCH_TYPE.SOUND).run(player);
  expect(managers().soundMgr.isSoundEnabled()).toBe(false);
});
