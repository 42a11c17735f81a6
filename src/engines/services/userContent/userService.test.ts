/*
 * Checks the player's power, unlimited power, unlocked modes and stored data over passing time,
 * new starts and two instances of the service on one storage. Each test begins with a fresh game
 * and a loaded service at a fixed moment, moves the faked date by hand and compares what the
 * getters report. The expected numbers rest on the configuration: 15 points at the start, a bar of
 * 10, and one point back per 60 seconds.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameConfig } from '../../configs/gameConfig';
import { device } from '../../device';
import { freshGame } from '../../freshGame';
import { services } from '../../gameEngine';
import { userService } from './userService';

const user = () => services().userSrv;
const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

beforeEach(async () => {
  freshGame();
  // Just the date is faked, and it stands still between calls of later; timers go on in real time.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-07T12:00:00') });
  await user().loadService();
});
afterEach(() => void vi.useRealTimers());

test('power: shrinks by play, comes back up to ten, also while the game is closed', async () => {
  const now = () => [user().getPower(), user().getRestTime()];
  const spend = (count: number) => user().setPower(-count, true, true);
  expect(now()).toEqual([15, 0]);
  spend(4);
  // At 11 the bar counts as full, so ten steps move the clock on by 600 seconds and bring no
  // points.
  later(600);
  expect(now()).toEqual([11, 0]);
  spend(3);
  later(59);
  expect(now()).toEqual([8, 1]);
  // 90 seconds have now run on the clock: 60 of them bring one point, and the other 30 stay as a
  // head start for the next.
  later(31);
  expect(now()).toEqual([9, 30]);
  later(3600);
  await user().loadService();
  expect(now()).toEqual([10, 0]);
  user().setPower(20, false, false);
  expect(now()).toEqual([10, 0]);
  // Stops at 0 instead of -40. The clock keeps the 30 seconds it had already run, because more
  // than one point was taken from the full bar.
  spend(50);
  expect(now()).toEqual([0, 30]);
  // The player turns the device's clock back.
  later(-3600);
  // The stored beginning now lies in the future, so the clock starts over with a whole step.
  expect(now()).toEqual([0, 60]);
});

test.each([
  ['one point of ten', 10, 1, [9, 60]],
  ['two points of ten', 10, 2, [8, 40]],
  ['two points of eleven', 11, 2, [9, 40]],
])('the clock begins anew only with the first point of a full bar: %s', (_, power, spent, left) => {
  user().setPower(power, false, true);
  // One step passes on the full bar and is lost. The clock then stands 20 seconds into the next
  // one, so 40 remain unless the spending resets it to 60.
  later(80);
  user().setPower(-spent, true, true);
  expect([user().getPower(), user().getRestTime()]).toEqual(left);
});

test('unlimited power pays for the levels of its half hour; then its rest goes, never below ten', () => {
  const play = (levels: number) => {
    for (let i = 0; i < levels; i++) user().setPower(-1, true, true);
  };
  user().setPower(40, false, true);
  user().startInfinity();
  play(12);
  expect([user().getPower(), user().getInfinityTime()]).toEqual([1027, 1800]);
  later(-3600);
  // The stored end is now 5400 seconds away, more than the stored length of 1800, so it is moved
  // to 1800 seconds from now.
  expect(user().getInfinityTime()).toBe(1800);
  later(1800);
  // Of the 999 extra points the twelve levels took 12, so 1027 - 987 gives back the 40 from
  // before.
  expect([user().getPower(), user().getInfinityTime()]).toEqual([40, 0]);
  play(38);
  user().startInfinity();
  play(1);
  later(1800);
  // 2 + 999 - 1 = 1000, less the 998 extra points left, would give 2; the end lifts that to the
  // maximum.
  expect(user().getPower()).toBe(10);
});

test('unlimited power lasts as long as it was promised, also when a start lacks the configuration', () => {
  gameConfig.INFINITY_POWER_VIDEO_HAND_TIME = 90;
  user().startInfinity();
  gameConfig.INFINITY_POWER_VIDEO_HAND_TIME = 30;
  // Measured against 30 minutes, the 5400 seconds would look like a clock set back and be cut to
  // 1800. The length stored at the start prevents that.
  expect(user().getInfinityTime()).toBe(5400);
  later(5399);
  expect(user().getInfinityTime()).toBe(1);
});

test('unlimited power of an older save goes on, and levels are paid from what is left of it', () => {
  // Such a save has no length and no count of extra points: the time still left becomes the
  // length, and the count starts from 999.
  const saved = { power: 1027, 'is-infinity': 1, membertime: Date.now() + 3_600_000 };
  for (const [key, value] of Object.entries(saved))
    device.storage.setItem(`user-${key}`, `${value}`);
  user().setPower(-5, true, true);
  expect([user().getPower(), user().getInfinityTime()]).toEqual([1022, 3600]);
  later(3600);
  expect([user().getPower(), user().getInfinityTime()]).toEqual([28, 0]);
});

test('a window that slept through the end of unlimited power takes what another one has stored', async () => {
  user().startInfinity();
  const other = new userService();
  await other.loadService();
  user().setPower(30, true, true);
  later(1800);
  // The other instance still remembers 1014 points. It must end unlimited power from the stored
  // 1044, less 999, or it would write 15 over the player's 45.
  expect([other.getInfinityTime(), user().getPower()]).toEqual([0, 45]);
});

test('what the player has is there again at the next start', async () => {
  Object.assign(gameConfig.MODE_VIDEO_COUNT, { 2: 1, 3: 1, CALLDRAGON: 1 });
  for (const mode of [2, 'CALLDRAGON'] as const) {
    user().addModeAdCount(mode);
    user().UnlockMode(mode);
  }
  user().setUnlockLevel(3, true);
  user().addPowerOfVideo();
  const next = new userService();
  await next.loadService();
  const modes = [1, 2, 3, 'CALLDRAGON'] as const;
  expect(modes.map((mode) => next.getModeUnlocked(mode))).toEqual([true, true, false, true]);
  expect(modes.map((mode) => next.getModeAdCount(mode))).toEqual([0, 1, 0, 1]);
  expect([next.getUnlockLevel(), next.getPower()]).toEqual([4, 20]);
});

test('two windows share one power and its clock', async () => {
  const other = new userService();
  await other.loadService();
  user().setPower(-6, true, true);
  later(40);
  other.setPower(-1, true, true);
  other.UnlockMode(2);
  user().UnlockMode(3);
  expect([user().getPower(), user().getRestTime()]).toEqual([8, 20]);
  // Unlocking mode 3 read the stored list first, so mode 2 from the other instance was not
  // overwritten.
  expect(user().getModeUnlocked(2)).toBe(true);
});

test.each([
  ['-3', 0],
  ['70000', 9999],
])('stored power of %s is kept within its bounds', async (stored, power) => {
  device.storage.setItem('user-power', stored);
  await user().loadService();
  expect(user().getPower()).toBe(power);
});

test('what cannot be read is kept under another name', async () => {
  const keys = ['coins', 'unlock', 'unlock-mode', 'mode-adCount', 'power'].map(
    (key) => `user-${key}`,
  );
  for (const key of keys) device.storage.setItem(key, '{broken');
  await user().loadService();
  const { m_coins, m_unlockLevel, m_unlockModes } = user();
  expect([m_coins, m_unlockLevel, m_unlockModes, user().getModeAdCount(0)]).toEqual([5, 1, [], 0]);
  // Unlike the coins, unreadable power does not fall back to its starting value of 15.
  expect(user().getPower()).toBe(0);
  const kept = keys.map((key) => device.storage.getItem(`${key}-kept-1`));
  expect(kept).toEqual(keys.map(() => '{broken'));
});
