/*
 * Plays level186 with real taps and watches the message box, to check how its takeBack holds
 * messages back.
 */
import { expect, test, vi } from 'vitest';
import { modules } from '../../../engines/gameEngine';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { tap, wait } from '../../../play/script';

test('level186: whoever has nothing to take back is told so, not twice in a row and not after the end', async () => {
  await openForTest('level186');
  const told = vi.spyOn(modules().uiControlModule, 'showMessageBox');
  const player = new Player();
  const press = tap('cancelBtn');
  // The first press is told, the second falls into the pause of 1.5 seconds, and the third comes
  // after it: two messages.
  for (const step of [press, press, wait(1.5), press]) await step.run(player);
  expect(told.mock.calls).toEqual([['无法继续撤回'], ['无法继续撤回']]);

  // The word 我 lies there twice, so its second tile goes by the name "我 2". This sentence is right
  // and ends the level.
  const sentence = ['不是', '我', '懒', '是', '被窝', '不肯', '让', '我 2', '走'];
  for (const word of sentence) await tap(word, 1, 0.2).run(player);
  await press.run(player);
  expect(told).toHaveBeenCalledTimes(2);
});
