/*
 * Checks that opening the red block level switches to the redBlock mode, and that opening another
 * level afterwards switches back to normalMode.
 */
import { expect, test } from 'vitest';
import { managers } from '../../../engines/gameEngine';
import { mainRoot } from '../../../Game/MainRoot';
import { drawingsOf, openForTest } from '../../../play/open-for-test';

test('it plays in a mode of its own, and the next level in the usual one', async () => {
  const modes = [];
  await openForTest('levelRedBlock1');
  modes.push(managers().gameMgr.getCurrMode()?.name);
  await drawingsOf('lv00078');
  // Unless this level really opens, the second mode read would prove nothing.
  expect(await mainRoot.levelSystem.open(0, 1)).toBe(true);
  modes.push(managers().gameMgr.getCurrMode()?.name);
  expect(modes).toEqual(['redBlock', 'normalMode']);
});
