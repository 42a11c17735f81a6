/*
 * Checks the engine's shared parts against a device held in memory: the order of the start, a
 * failing configuration server, the regrowth of power, broken storage and the end of sounds. The
 * services and managers are the engine's single instances and live on from test to test, so each
 * test first gets a reset stage, a new device and the built-in configuration. Time is driven by
 * hand, through the faked date for power and through frames of the stage for sounds.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { mainRoot } from '../Game/MainRoot';
import { Player } from '../play/player';
import { audio } from '../stage/audio';
import { bundles } from '../stage/bundles';
import { errors } from '../stage/errors';
import { node } from '../stage/scene';
import { stage } from '../stage/stage';
import { gameConfig } from './configs/gameConfig';
import { device, makeDevice } from './device';
import { gameEngine, managers, services } from './gameEngine';
import { ossService } from './services/ossService';

const player = new Player();
/**
 * Copied while the module loads, before a test can change the configuration. It is cloned again
 * for each test, so that nested tables and lists are never shared with this copy.
 */
const builtIn = structuredClone(gameConfig);
const clip = { file: 'bark', seconds: 0.4 };
bundles.define({
  id: 'test',
  scenes: { 'test/start': async () => [node('Canvas')] },
  sounds: { level1: async () => ({ bark: clip, 'deep/bark': clip }) },
});

beforeEach(() => {
  stage.reset();
  Object.assign(device, makeDevice());
  Object.assign(gameConfig, structuredClone(builtIn));
  // Only the date is faked; real timers and promises go on working. The date stands still until a
  // test moves it, which makes the sums of seconds below exact.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-07T12:00:00') });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('start-up: modules, then the configuration, the other services, the managers, the game', async () => {
  const order: string[] = [];
  const watch = (part: object, step: string, name: string) => {
    // The original is fetched before the spy takes its place, and is called with its part as
    // `this`. So the order is noted while the real work still happens.
    const own = Reflect.get(part, step) as () => Promise<void>;
    vi.spyOn(part as Record<string, () => Promise<void>>, step).mockImplementation(async () => {
      order.push(name);
      await own.call(part);
    });
  };
  const tables = { ...gameEngine.m_modules, ...gameEngine.services, ...gameEngine.managers };
  for (const [name, part] of Object.entries(tables)) {
    // A part has only some of these steps; `in` also finds those that come from its class.
    for (const step of ['preLoadModules', 'loadModule', 'loadService', 'loadManager']) {
      if (step in part) watch(part, step, step === 'preLoadModules' ? `pre ${name}` : name);
    }
  }
  vi.spyOn(mainRoot, 'GameInit').mockImplementation(async () => {
    order.push(`game, power up to ${services().userSrv.m_powerMax}`);
  });
  // One known name with a fitting value, one unknown name and one known name with a text where a
  // number belongs. Only the first may change the configuration.
  device.fetchJson = async () => ({ MAX_POWER: 20, NOT_OURS: 1, NORMAL_POWER: 'many' });
  await gameEngine.loadAll();
  expect(order).toEqual([
    ...['pre uiControlModule', 'pre gameHttpModule', 'pre gameWebsocketModule'],
    ...['uiControlModule', 'gameHttpModule', 'gameWebsocketModule', 'ossSrv'],
    ...['localStorageSrv', 'miniGameSrv', 'userSrv', 'soundMgr', 'gameMgr', 'ziMgr'],
    'game, power up to 20',
  ]);
  expect(gameConfig).not.toHaveProperty('NOT_OURS');
  expect(gameConfig.NORMAL_POWER).toBe(15);
});

// The third answer never settles, so the service has to give up by itself within the eight seconds
// that each case lets pass.
test.each([
  ['is down', () => Promise.reject(new Error('down'))],
  ['answers nonsense', async () => 'hello'],
  ['never answers', () => new Promise(() => {})],
])('a configuration server that %s: one new start, then the game goes on', async (_, answer) => {
  // An own instance for each case, because the service remembers between its calls that it has
  // already asked for a new start.
  const service = new ossService();
  const lines: string[] = [];
  service.onTrouble = (line) => lines.push(line);
  const restart = vi.spyOn(gameEngine, 'restart').mockImplementation(() => {});
  device.fetchJson = answer;
  // Not awaited: the first failure asks for a restart, and the test doesn't rely on this promise
  // ever settling.
  void service.loadService();
  await player.pass(8);
  expect([restart.mock.calls.length, lines.length]).toEqual([1, 1]);
  let done = false;
  void service.loadService().then(() => {
    done = true;
  });
  // The second failure adds a line but no restart, and this time the promise is fulfilled, so a
  // dead server can't keep the game in a loop of restarts.
  await player.pass(8);
  expect([restart.mock.calls.length, lines.length, done]).toEqual([1, 2, true]);
  // After two failures the same instance still takes over a good answer.
  device.fetchJson = async () => ({ MAX_POWER: 30 });
  await service.loadService();
  expect(gameConfig.MAX_POWER).toBe(30);
});

const power = () => services().userSrv;
/**
 * Moves the faked date; negative seconds turn the clock back.
 */
const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

// One power returns per 60 seconds, but only below ten. 15 - 4 = 11 stays 11 after 600 seconds; 11
// - 3 = 8 becomes 9 after 59 + 1 seconds. An hour would bring 60 more, yet it stops at 10.
test('power: shrinks by play, comes back up to ten, also while the game is closed', async () => {
  await power().loadService();
  expect(power().getPower()).toBe(15);
  const spend = (count: number) => power().setPower(-count, true, true);
  spend(4);
  later(600);
  expect([power().getPower(), power().getRestTime()]).toEqual([11, 0]);
  spend(3);
  later(59);
  expect([power().getPower(), power().getRestTime()]).toEqual([8, 1]);
  later(1);
  expect(power().getPower()).toBe(9);
  later(3600);
  await power().loadService();
  expect(power().getPower()).toBe(10);
  power().setPower(-50, true, true);
  expect(power().getPower()).toBe(0);
  // With the clock set back an hour the wait is a full 60 seconds again, not 3660, so a changed
  // clock can't lock the player out.
  later(-3600);
  expect([power().getPower(), power().getRestTime()]).toEqual([0, 60]);
});

test('unlimited power ends after half an hour and never leaves less than ten', async () => {
  await power().loadService();
  power().startInfinity();
  power().setPower(-12, true, true);
  expect([power().getPower(), power().getInfinityTime()]).toEqual([1002, 1800]);
  // The 30 minutes are 1800 seconds. Once they are over, 10 is left, although 15 - 12 alone would
  // give 3.
  later(1800);
  expect([power().getPower(), power().getInfinityTime()]).toEqual([10, 0]);
});

test('storage that is full or forbidden: the run goes on; unreadable texts are kept', () => {
  const { localStorageSrv: storage } = services();
  const isNumber = (value: unknown): value is number => typeof value === 'number';
  device.storage.setItem('a', '{broken');
  expect(storage.getRecord('a', isNumber)).toBeUndefined();
  device.storage.setItem('a', '"text"');
  expect(storage.getRecord('a', isNumber)).toBeUndefined();
  // Both failures, a text that can't be parsed and a value of the wrong type, leave the old text
  // under a numbered key of its own, so the second doesn't overwrite the first.
  expect([1, 2].map((copy) => device.storage.getItem(`a-kept-${copy}`))).toEqual([
    '{broken',
    '"text"',
  ]);
  const full = () => {
    throw new Error('full');
  };
  device.storage = { getItem: () => 'old', setItem: full };
  // Writing throws here, yet the value can be read back as text during this run, while keys not
  // written still come from the device.
  storage.setStorage('b', 5);
  expect([storage.getStorage('b'), storage.getStorage('c')]).toEqual(['5', 'old']);
  device.storage = { getItem: full, setItem: full };
  expect(storage.getStorage('c')).toBe('');
});

// The last column counts frames of 0.1 seconds after the first one: a clip of 0.4 seconds takes 4,
// and one that can't be heard reports its end after 1. Callers that wait for the end therefore go
// on in every case.
test.each([
  ['plays', 'level1/bark', true, 4],
  ['lies deeper in its bundle', 'level1/deep/bark', true, 4],
  ['has the sound off', 'level1/bark', false, 1],
  ['is missing', 'level1/moo', true, 1],
  ['has no bundle yet', 'level2/bark', true, 1],
  ['has no bundle at all', 'bark', true, 1],
])('a clip that %s tells its end', async (_, path, sound, frames) => {
  const { soundMgr } = managers();
  await soundMgr.loadSoundBundle('level1');
  soundMgr.m_soundEnabled = sound;
  audio.speaker = { ...audio.speaker, canPlay: () => true };
  let ended = 0;
  void soundMgr.playSound(path, () => {
    ended++;
  });
  let waited = 0;
  // The first frame only starts it.
  for (stage.step(0.1); ended === 0 && waited < 20; waited++) stage.step(0.1);
  // One more second would reveal an end that is told twice.
  await player.pass(1);
  expect([waited, ended, errors.list]).toEqual([frames, 1, []]);
});
