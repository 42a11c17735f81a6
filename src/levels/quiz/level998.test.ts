/*
 * Runs level998 on a bare stage, stepping the time by hand, once with an alert on the device and
 * once without. Either way the message and the clip have to come after three seconds.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { device } from '../../engines/device';
import { freshGame } from '../../engines/freshGame';
import { managers, modules } from '../../engines/gameEngine';
import { node } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { level998 } from './level998';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['an alert', true],
  ['a message', false],
])('after three seconds it shows %s and plays a clip, once', (_what, hasAlert) => {
  freshGame();
  const alert = vi.fn();
  const box = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();
  device.alert = hasAlert ? alert : undefined;
  const shows = hasAlert ? alert : box;
  const plays = vi.spyOn(managers().soundMgr, 'playSound').mockResolvedValue(undefined);
  stage.run([node('level', level998)]);
  const passes = (seconds: number) => {
    for (let i = 0; i < seconds * 10; i++) stage.step(0.1);
  };
  // Just short of the three seconds, so nothing may have come yet.
  passes(2.8);
  expect(shows).not.toHaveBeenCalled();
  // Goes on to 11.8 seconds: a timer that repeated would show up as further calls.
  passes(9);
  expect(shows.mock.calls).toEqual([['998']]);
  expect(plays.mock.calls).toEqual([['level998/sound/normal_by']]);
});
