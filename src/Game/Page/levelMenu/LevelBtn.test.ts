/*
 * Opens the level menu on seven pairs of platform and system and checks what a locked level shows
 * and what a tap on it brings. Three levels are made and the third is tapped while it is locked.
 * Where the answer is a video offer, the test goes on to decline it, accept it and then play the
 * level.
 */
import { expect, test } from 'vitest';
import { device, type Platform } from '../../../engines/device';
import { tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { Label } from '../../../stage/looks';
import { prefab } from '../../../stage/scene';
import { LevelBase } from '../../Base/LevelBase';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';

/** What a tap on a locked level brings. */
const answers = { refusal: 'xqMessageBox', offer: 'xqDialogBox', level: 'LevelNode' };

// The last two columns are independent: bytedance on android draws no lock, yet a tap still brings
// the offer.
test.each<[Platform, typeof device.system, lockIsSeen: boolean, keyof typeof answers]>([
  ['browser', 'ios', true, 'refusal'],
  ['browser', 'android', false, 'level'],
  ['oppo', 'android', true, 'refusal'],
  ['vivo', 'android', true, 'offer'],
  ['bytedance', 'ios', true, 'offer'],
  ['bytedance', 'android', false, 'offer'],
  ['native', 'ios', true, 'refusal'],
])('a locked level on %s, %s', async (platform, system, lockIsSeen, answer) => {
  const level = async () => prefab('level', LevelBase);
  const player = await startShell([
    testLevel('one', { normal: 1 }, level),
    testLevel('two', { normal: 2 }, level),
    testLevel('three', { normal: 3 }, level),
  ]);
  // Must come before the menu opens, because a button reads the device when it is filled and again
  // at each tap.
  Object.assign(device, { platform, system });
  void mainRoot.uiSystem.OpenPage(PAGE.LEVELMENU, { mode: 0 });
  await player.pass(1.5);
  const nameOf = (level: number) => mainRoot.levelSystem.GetSignleLevelInfo(0, level)?.name ?? '';
  const seen = (level: number, part: string) =>
    player.find(`levelPage/${nameOf(level)}/${part}`) !== null;
  expect(seen(3, 'lockBg')).toBe(lockIsSeen);
  await tap(nameOf(3)).run(player);
  await player.pass(0.6);
  // Looks for all three answers, so a second one on the screen fails the test too.
  const found = Object.values(answers).filter((name) => player.find(name));
  expect(found).toEqual([answers[answer]]);
  if (answer === 'refusal') {
    const words = player.find('xqMessageBox/message')?.get(Label)?.text;
    expect(words).toBe('请先通过之前的关卡');
  }
  if (answer !== 'offer') return;

  // Declining must leave the level locked and the button alive: the next tap works only because
  // the dialog's result lowered isStartGame.
  await tap('NoLook').run(player);
  await player.pass(0.6);
  expect(seen(3, 'lockBg')).toBe(lockIsSeen);
  expect(mainRoot.levelSystem.GetUnlockLevel(0)).not.toContain(3);
  await tap(nameOf(3)).run(player);
  await player.pass(0.6);
  // After a video the level is open, and the locked one before it still has a face.
  await tap('LookBtn').run(player);
  await player.pass(0.6);
  expect(seen(3, 'lockBg')).toBe(false);
  expect(seen(2, 'Layer') || seen(2, 'Layer2')).toBe(true);
  await tap(nameOf(3)).run(player);
  await player.pass(0.6);
  expect(player.find('LevelNode')).not.toBeNull();
});
