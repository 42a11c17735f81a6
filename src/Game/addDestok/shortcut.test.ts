import { expect, test, vi } from 'vitest';
import { device } from '../../engines/device';
import { gameEngine, services } from '../../engines/gameEngine';
import { startShell } from '../../play/start-shell';
import { addDestok } from './addDestok';

test('the shortcut is worth power once, a start from it once a day', async () => {
  // Only Date is faked, so timers still run for real while scenes load.
  vi.useFakeTimers({ now: new Date(2026, 4, 12), toFake: ['Date'] });
  const player = await startShell([]);
  const power = () => services().userSrv.getPower();
  device.platform = 'bytedance';
  device.hosts.tt = {
    addShortcut: ({ success }) => success(),
    getLaunchOptionsSync: () => ({ scene: '021020' }),
  };
  await gameEngine.loadScene('hall');
  await player.pass(0.2);
  expect(power()).toBe(20);
  await gameEngine.loadScene('hall');
  // The stored day is still 12, so check pays nothing.
  expect(power()).toBe(20);

  const button = player.find('addDestok')?.get(addDestok);
  button?.onBtnMe();
  button?.onBtnMe();
  // Two presses add 5 once, because the first stores FirstKey as 1.
  expect(power()).toBe(25);
  expect(player.find('addDestok')).toBeNull();

  vi.setSystemTime(new Date(2026, 4, 13));
  await gameEngine.loadScene('hall');
  expect(power()).toBe(30);
  vi.useRealTimers();
});
