/*
 * Checks that Ren1, once dipped under, returns to her Ren_NiShui_01 loop even though changeGai
 * runs in the meantime.
 */
import { expect, test } from 'vitest';
import { swipe, tap, wait } from '../../../play/script';
import { after } from '../after';

test('who has gone under comes up again, also while the cap is pulled', async () => {
  const pull = [wait(0.3), swipe('PingChild', 130, 60), wait(1)];
  const { level } = await after('level59', tap('Ren1'), ...pull);
  expect(level.actor('Ren1').animation).toBe('Ren_NiShui_01');
});
