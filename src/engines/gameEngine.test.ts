/*
 * Checks the facade itself: the order in which it brings up its parts, and what a restart does to
 * pauses and listeners. Both tests use the one shared engine; only the stage, the device and the
 * configuration are made fresh before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../play/player';
import { bundles } from '../stage/bundles';
import { node } from '../stage/scene';
import { stage } from '../stage/stage';
import { device } from './device';
import { freshGame } from './freshGame';
import { gameEngine, services } from './gameEngine';

// The scene that `loadScene('start')` finds in the second test.
bundles.define({ id: 'test', scenes: { 'test/start': async () => [node('Canvas')] } });
beforeEach(freshGame);

test('start-up: modules, then the configuration, the other services, the managers', async () => {
  const order: string[] = [];
  const watch = (part: object, step: string, name: string) => {
    const own = Reflect.get(part, step) as () => Promise<void>;
    vi.spyOn(part as Record<string, () => Promise<void>>, step).mockImplementation(async () => {
      order.push(name);
      await own.call(part);
    });
  };
  const tables = { ...gameEngine.m_modules, ...gameEngine.services, ...gameEngine.managers };
  for (const [name, part] of Object.entries(tables)) {
    for (const step of ['preLoadModules', 'loadModule', 'loadService', 'loadManager']) {
      if (step in part) watch(part, step, step === 'preLoadModules' ? `pre ${name}` : name);
    }
  }
  device.fetchJson = async () => ({ MAX_POWER: 20 });
  // The callback stands for the game's own start and has to come last, after every manager.
  await gameEngine.loadAll(async () => void order.push('the game'));
  expect(order).toEqual([
    ...['pre uiControlModule', 'pre gameHttpModule', 'pre gameWebsocketModule'],
    ...['uiControlModule', 'gameHttpModule', 'gameWebsocketModule', 'ossSrv'],
    ...['localStorageSrv', 'miniGameSrv', 'userSrv', 'soundMgr', 'gameMgr', 'ziMgr', 'the game'],
  ]);
  // Holds only because the configuration is replaced before the user service loads; the built-in
  // value is 10.
  expect(services().userSrv.m_powerMax).toBe(20);
  // The spies sit on the shared engine, so they must be gone before the next test uses it.
  vi.restoreAllMocks();
});

test('a new start ends every pause, and with the old scene go its listeners', async () => {
  await gameEngine.loadScene('start');
  const heard = vi.fn();
  gameEngine.on('news', heard);
  gameEngine.emit('news', 1);
  stage.pause();
  stage.freeze();
  gameEngine.restart();
  // `restart` doesn't wait for its scene, so the test lets a little time pass before it emits
  // again.
  await new Player().pass(0.1);
  gameEngine.emit('news', 2);
  expect(heard.mock.calls).toEqual([[1]]);
  expect([stage.paused, stage.isFrozen]).toEqual([false, false]);
});
