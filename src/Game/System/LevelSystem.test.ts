/*
 * Checks how `LevelSystem` numbers levels, stores progress and copes with two windows that share
 * one store. A second `LevelSystem` on the same storage plays the other window. Each test starts
 * the shell anew with a few small levels and mostly reads the saved JSON directly, where progress
 * is kept under the number of the mode.
 */
import { expect, test } from 'vitest';
import { device } from '../../engines/device';
import { startShell, testLevel } from '../../play/start-shell';
import { prefab, size, use } from '../../stage/scene';
import { LevelBase } from '../Base/LevelBase';
import { mainRoot } from '../MainRoot';
import { LevelSystem } from './LevelSystem';

const key = 'level_Save_Content';
const none = async () => prefab('level');
/**
 * Carries a `LevelBase`, which the last test needs to win the level; `none` is enough where only
 * numbers and storage matter.
 */
const level = async () => prefab('level', size(750, 1334), use(LevelBase, {}));
/**
 * The gaps between 1, 4 and 9 are intended: the levels still have to be numbered 1, 2 and 3.
 */
const three = [1, 4, 9].map((place) =>
  testLevel(`at${place}`, { normal: place, rmhj: place }, none),
);

test('the numbers close up over missing levels, and one mode is played from its end', async () => {
  await startShell(three);
  const { levelSystem } = mainRoot;
  // Asks for one number more than there are levels, which shows that 4 begins again with the
  // first.
  const order = (mode: number) =>
    [1, 2, 3, 4].map((level) => levelSystem.GetSignleLevelInfo(mode, level)?.level);
  expect(order(0)).toEqual(['at1', 'at4', 'at9', 'at1']);
  expect(order(1)).toEqual(['at9', 'at4', 'at1', 'at9']);
  // None of the three levels has a place in mode 2.
  expect(levelSystem.GetSignleLevelInfo(2)).toBeUndefined();
});

test('every change is stored at once and read again at the next start', async () => {
  await startShell(three);
  const { levelSystem } = mainRoot;
  levelSystem.ChangeLevel(3, 0);
  levelSystem.AddLevel(0);
  levelSystem.PassLevel(3, 0);
  levelSystem.unLockAllLevel(1);
  const saved = device.storage.getItem(key) ?? '';
  await startShell(three, { [key]: saved });
  const { 0: first, 1: second } = mainRoot.levelSystem.m_levelContent;
  // Level 3 is the last one, so after all these calls the current level is still 3, while 4 is
  // already among the unlocked ones.
  expect(first).toMatchObject({
    currLevel: 3,
    farLevel: 3,
    unlockLevleList: [1, 3, 4],
    passList: [3],
  });
  expect(second.unlockLevleList).toEqual([1, 2, 3]);
});

test('a step back counts and is stored; a level that is not there fails to load', async () => {
  await startShell(three);
  const { levelSystem } = mainRoot;
  levelSystem.ChangeLevel(3, 0);
  levelSystem.AddLevel(0, -1);
  expect(JSON.parse(device.storage.getItem(key) ?? '')[0].currLevel).toBe(2);
  await expect(levelSystem.LoadLevel('normalMode', 2)).rejects.toThrow();
});

test('a save that cannot be read is kept beside the new one', async () => {
  // The JSON breaks off in the middle. The game starts at level 1, and the unreadable text is kept
  // unchanged under a key of its own.
  await startShell(three, { [key]: '{"0":{"currLe' });
  expect(mainRoot.levelSystem.GetCurrLevel(0)).toBe(1);
  expect(device.storage.getItem(`${key}-kept-1`)).toBe('{"0":{"currLe');
});

test('what was won in another window stays when this one goes on', async () => {
  await startShell(three);
  const other = new LevelSystem();
  // Reads the store before anything is won, so what it holds is out of date by the time it writes.
  other.SystemInit();
  for (const level of [1, 2]) {
    mainRoot.levelSystem.ChangeLevel(level + 1, 0);
    mainRoot.levelSystem.PassLevel(level, 0);
  }
  other.ChangeLevel(1, 0);
  // The current level is the one the other window chose, but the farthest, unlocked and passed
  // levels from the first window must survive its write.
  expect(JSON.parse(device.storage.getItem(key) ?? '')[0]).toMatchObject({
    currLevel: 1,
    farLevel: 3,
    unlockLevleList: [1, 2, 3],
    passList: [1, 2],
  });
});

test('a window that was left behind goes on where the other one is, unless the player chooses', async () => {
  await startShell(three);
  const { levelSystem } = mainRoot;
  const other = new LevelSystem();
  other.SystemInit();
  for (let i = 0; i < 2; i++) other.AddLevel(0);
  const current = () => JSON.parse(device.storage.getItem(key) ?? '')[0].currLevel;
  // This window still stands at 1 while the other went on to 3. Opened without a number, it has to
  // follow the store.
  expect(await levelSystem.open(0)).toBe(true);
  expect([levelSystem.runningNumber, current()]).toEqual([3, 3]);
  // A chosen level counts even if it lies further back, so the next step leads from 1 to 2 and not
  // on from 3.
  other.ChangeLevel(1, 0);
  other.AddLevel(0);
  expect(current()).toBe(2);
});

test.each([2, 4])('level 1 is won while another window stands in level %i', async (there) => {
  const six = [1, 2, 3, 4, 5, 6].map((n) => testLevel(`l${n}`, { normal: n }, level));
  const player = await startShell(six);
  await mainRoot.levelSystem.open(0, 1);
  await player.pass(1);
  const other = new LevelSystem();
  other.SystemInit();
  for (let next = 2; next <= there; next++) other.ChangeLevel(next, 0);
  player.find('LevelNode')?.get(LevelBase)?.Win(0.1);
  // The late win adds level 1 to the passed ones but must not pull the current level away from
  // where the other window stands.
  expect(JSON.parse(device.storage.getItem(key) ?? '')[0]).toMatchObject({
    currLevel: there,
    passList: [1],
  });
});
