/*
 * Checks how the game fetches its configuration: which address it asks for, which values it
 * accepts, and what happens when the server fails or is slow. Each test replaces device.fetchJson
 * and reads the outcome from gameConfig or the services. Time is moved by the player, so the waits
 * of the service pass without real delay, and freshGame runs before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../../play/player';
import { gameConfig } from '../configs/gameConfig';
import { settings } from '../configs/settings';
import { type Device, device } from '../device';
import { freshGame } from '../freshGame';
import { gameEngine } from '../gameEngine';
import { ossService } from './ossService';

const player = new Player();
beforeEach(freshGame);

test.each<[Partial<Device>, string]>([
  [{ platform: 'browser', system: 'android' }, 'h5'],
  [{ platform: 'wechat-sub' }, 'ks'],
  [{ platform: 'kuaishou-ios' }, 'ks'],
  [{ platform: 'bytedance' }, 'tt'],
  [{ platform: 'huawei' }, 'huawei'],
  [{ platform: 'vivo' }, 'vivo'],
  [{ platform: 'oppo' }, 'oppo'],
  [{ platform: 'native', system: 'android' }, 'app/Android'],
  [{ platform: 'native', system: 'ios' }, 'app/iOS'],
  [{ platform: 'native', system: 'other' }, 'tt'],
])('%o reads the file "%s-1.0.0.json"', async (host, key) => {
  Object.assign(device, host);
  const asked: string[] = [];
  device.fetchJson = async (address) => {
    asked.push(address);
    return {};
  };
  const time = vi.spyOn(Date, 'now');
  // The address counts slots of 300000 ms: 600000 gives 2, 899999 still rounds down to 2, and
  // 900000 gives 3. Only a host that starts with https is used; the empty one and the http one
  // both fall back to the relative path.
  for (const [now, configurationHost] of [
    [600_000, ''],
    [899_999, 'https://example.org'],
    [900_000, 'http://example.org'],
  ] as const) {
    time.mockReturnValue(now);
    settings.configurationHost = configurationHost;
    await new ossService().loadService();
  }
  time.mockRestore();
  settings.configurationHost = '';
  const file = `oss/kvlo/${key}-1.0.0.json`;
  expect(asked).toEqual([`${file}?time=2`, `https://example.org/${file}?time=2`, `${file}?time=3`]);
});

test('a file replaces what it names, in the form that the game can use', async () => {
  const { MODE_POWER, NORMAL_POWER } = gameConfig;
  // One case each: a number and a list that fit, a table with a usable and an unusable entry, a
  // text where a number belongs, and a name that the game does not have.
  device.fetchJson = async () => ({
    MAX_POWER: 20,
    MENU_SHOW_MODE: [3],
    MODE_POWER: { 1: 2, 2: null },
    NORMAL_POWER: 'many',
    NOT_OURS: 1,
  });
  await new ossService().loadService();
  expect(gameConfig).toMatchObject({ MAX_POWER: 20, MENU_SHOW_MODE: [3], NORMAL_POWER });
  // Tables are merged: entry 1 becomes 2, while the null for entry 2 is dropped and the built-in
  // value stays.
  expect(gameConfig.MODE_POWER).toEqual({ ...MODE_POWER, 1: 2 });
  expect(gameConfig).not.toHaveProperty('NOT_OURS');
});

test.each([
  ['is down', () => Promise.reject(new Error('down'))],
  ['answers nonsense', async () => 'hello'],
])('a configuration server that %s: one new start, then the game goes on', async (_, answer) => {
  const service = new ossService();
  const lines: string[] = [];
  service.onTrouble = (line) => lines.push(line);
  const restart = vi.spyOn(gameEngine, 'restart').mockImplementation(() => {});
  device.fetchJson = answer;
  // Not awaited, because after a first failure this promise never settles; the restarted game is
  // meant to take over.
  void service.loadService();
  // Long enough for the pause of 1.5 seconds before the restart.
  await player.pass(8);
  expect([restart.mock.calls.length, lines.length]).toEqual([1, 1]);
  let done = false;
  // The same service remembers its first failure, so this time it reports the trouble and resolves
  // without another restart.
  void service.loadService().then(() => {
    done = true;
  });
  await player.pass(8);
  expect([restart.mock.calls.length, lines.length, done]).toEqual([1, 2, true]);
  // Earlier failures do not keep a good file from being applied.
  device.fetchJson = async () => ({ MAX_POWER: 30 });
  await service.loadService();
  expect(gameConfig.MAX_POWER).toBe(30);
  restart.mockRestore();
});

test('a configuration server that is slow: the game begins without it and takes its values later', async () => {
  let answer = (_file: object) => {};
  device.fetchJson = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  let done = false;
  void new ossService().loadService().then(() => {
    done = true;
  });
  // Just past the 3 seconds that the service waits, with the request still open.
  await player.pass(3.1);
  expect(done).toBe(true);
  answer({ MAX_POWER: 40 });
  await player.pass(0.1);
  // Read through the user service, because a late file must also renew the bounds that it made
  // from the old values.
  expect(gameEngine.services.userSrv.getMaxPower()).toBe(40);
});
