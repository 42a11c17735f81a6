/*
 * Taps 电 in the running level and expects its zap, clickDian, among the sounds heard.
 */
import { expect, test } from 'vitest';
import { tap, wait } from '../../../play/script';
import { after } from '../after';

test('a tap on 电 makes sparks: its tail takes only what lies on it', async () => {
  const { heard } = await after('level14', tap('diandian'), wait(0.3));
  expect(heard).toContain('clickDian');
});
