import { beforeEach, expect, test, vi } from 'vitest';
import { device, type Platform } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import type { HostInterfaces, Reading } from '../engines/services/miniGameContent/hosts';
import { AccelerometerMgr } from './AccelerometerMgr';
import { GyroscopeMgr } from './GyroscopeMgr';

/** A host of which every call is written down and every listener can be told of a reading. */
function recordingHost() {
  const calls: string[] = [];
  const listeners: ((reading: unknown) => void)[] = [];
  const host = new Proxy(
    {},
    {
      // Any property read from the host is a function, so no list of the hosts' methods has to be
      // kept.
      get: (_, name: string) => (given: unknown) => {
        calls.push(name);
        const { callback } = (given ?? {}) as { callback?: (reading: unknown) => void };
        // A bare function is added to the listeners, while a `callback` in an options object
        // replaces the first. Stop and off calls remove nothing here, so a reading told after the
        // stop still reaches old listeners, and it is up to the manager to drop it.
        if (typeof given === 'function') listeners.push(given as (reading: unknown) => void);
        else if (callback) listeners.splice(0, 1, callback);
      },
    },
  );
  return { host, calls, tell: (reading: unknown) => listeners.map((call) => call(reading)) };
}

beforeEach(freshGame);

const turned = { alpha: 1, beta: 2, gamma: 3 };
// The given reading and what the game must receive. bytedance is turned round and scaled by ten:
// 0.1, -0.2 and 1 become -1, 2 and -10. wechat unpacks `result`, and kuaishou-android takes alpha,
// beta and gamma as x, y and z.
test.each<[Platform, keyof HostInterfaces, unknown, Reading]>([
  ['wechat', 'ks', { result: { x: 1, y: 2, z: 3 } }, { x: 1, y: 2, z: 3 }],
  ['bytedance', 'tt', { x: 0.1, y: -0.2, z: 1 }, { x: -1, y: 2, z: -10 }],
  ['oppo', 'qg', { x: 1, y: 2, z: 3 }, { x: 1, y: 2, z: 3 }],
  ['vivo', 'qg', { x: 1, y: 2, z: 3 }, { x: 1, y: 2, z: 3 }],
  ['kuaishou-android', 'ks', turned, { x: 1, y: 2, z: 3 }],
])('%s: readings of the accelerometer, until it is stopped', (platform, id, given, expected) => {
  const { host, tell } = recordingHost();
  Object.assign(device, { platform, hosts: { [id]: host } });
  const call = vi.fn();
  // The second round finds a sensor that was used before: a listener left over and called twice
  // would give three calls instead of two.
  for (let round = 1; round <= 2; round++) {
    AccelerometerMgr.StartAccelerometer(call);
    tell(given);
    AccelerometerMgr.StopAccelerometer();
    tell(given);
    // Once each time, however often it was started.
    expect(call.mock.calls).toEqual(Array(round).fill([expected]));
  }
});

test.each<[Platform, keyof HostInterfaces]>([
  ['wechat', 'ks'],
  ['bytedance', 'tt'],
  ['oppo', 'qg'],
])('%s: readings of the gyroscope', (platform, id) => {
  const { host, calls, tell } = recordingHost();
  Object.assign(device, { platform, hosts: { [id]: host } });
  const call = vi.fn();
  GyroscopeMgr.startGyroscope(call);
  tell({ x: 1, y: 2, z: 3 });
  expect(call).toHaveBeenCalledWith({ x: 1, y: 2, z: 3 });
  GyroscopeMgr.stopGyroscope();
  // The last two calls, in this order: the sensor is stopped first, then its listener is taken
  // off.
  expect(calls.slice(-2)).toEqual(['stopGyroscope', 'offGyroscopeChange']);
});

test('a browser: each sensor is listened to once and let go', () => {
  const ends = { motion: vi.fn(), turn: vi.fn() };
  // Starting returns the function that ends the listening, one per kind, so the end of each can be
  // counted by itself.
  const sense = vi.fn((kind: 'motion' | 'turn') => ends[kind]);
  device.sense = sense;
  AccelerometerMgr.StartAccelerometer(() => {});
  GyroscopeMgr.startGyroscope(() => {});
  expect(sense.mock.calls.map(([kind]) => kind)).toEqual(['motion', 'turn']);
  AccelerometerMgr.StopAccelerometer();
  GyroscopeMgr.stopGyroscope();
  expect([ends.motion.mock.calls.length, ends.turn.mock.calls.length]).toEqual([1, 1]);
});
