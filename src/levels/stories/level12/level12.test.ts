/*
 * Plays level 12 into the giant's drink, taps him half a second later and expects to hear xiao.
 */
import { expect, test } from 'vitest';
import { drag, type Step, tap, wait } from '../../../play/script';
import { after } from '../after';

const story = (...steps: Step[]) => after('level12', ...steps);

test('the giant answers also while he drinks', async () => {
  const { heard } = await story(drag('shui', 'kuafuMouth'), wait(0.5), tap(['kuafu', 0, -110]));
  expect(heard).toContain('xiao');
});
