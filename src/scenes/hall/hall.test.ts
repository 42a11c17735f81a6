/*
 * Plays the main menu the way a player does, on a shell with small test levels, and checks what
 * each host shows there. A helper starts the shell, writes the host's traits into the shared
 * device object and loads the hall scene once more, because the menu reads the device only while
 * it comes up. The tests then tap nodes by name, let time pass, and look at nodes, storage or
 * sound.
 */
import { expect, test } from 'vitest';
import { type Device, device } from '../../engines/device';
import { gameEngine, managers, services } from '../../engines/gameEngine';
import { mainRoot } from '../../Game/MainRoot';
import { BuchangPage } from '../../Game/Page/menus/BuchangPage';
import { pretendHost } from '../../host/simulated/testTheatre';
import type { Player } from '../../play/player';
import { tap } from '../../play/script';
import { startShell, testLevel } from '../../play/start-shell';
import { audio } from '../../stage/audio';
import { prefab } from '../../stage/scene';

/**
 * What a level contains plays no part here, only its number in each mode, so one prefab serves for
 * all of them.
 */
const level = async () => prefab('level');
const two = [testLevel('one', { normal: 1 }, level), testLevel('two', { normal: 2 }, level)];

/** The main menu, seen again by another host's player. */
async function menuOn(host: Partial<Device>, saved?: Record<string, string>): Promise<Player> {
  const player = await startShell(two, saved);
  // Has to come before the scene is loaded again: the menu picks its buttons in onLoad and start
  // and does not look at the device afterwards. Only the named traits change; the rest of the
  // device stays as it was.
  Object.assign(device, host);
  await gameEngine.loadScene('hall');
  await player.pass(0.5);
  return player;
}

// Each row holds the host, what is already in storage, and the buttons that remain. The saved '1'
// hides the compensation even where the host would allow it, and Android hides it in a browser but
// not on oppo.
test.each<[Partial<Device>, Record<string, string>, seen: string[]]>([
  [{ platform: 'browser' }, {}, ['BuchangBtn', 'PersonalButton']],
  [{ platform: 'browser' }, { 'buchang-key': '1' }, ['PersonalButton']],
  [{ platform: 'browser', system: 'android' }, {}, ['PersonalButton']],
  [{ platform: 'oppo', system: 'android' }, {}, ['BuchangBtn', 'PersonalButton']],
  [{ platform: 'vivo', system: 'android' }, {}, ['PersonalButton']],
  [{ platform: 'bytedance' }, {}, []],
])('the lower edge of the menu on %o with %o', async (host, saved, seen) => {
  const player = await menuOn(host, saved);
  const names = ['BuchangBtn', 'PersonalButton'];
  expect(names.filter((name) => player.find(name))).toEqual(seen);
  // A button left alone moves from 105 to the middle. With two there is nothing to move, and with
  // none nothing to measure.
  if (seen.length === 1) expect(player.find(seen[0])?.x).toBe(0);
});

test('on vivo the sheet with other games stays until the player closes it', async () => {
  const player = await menuOn({});
  // Swapped in after the first menu is up, so that `shown` holds only the sheet of the menu loaded
  // below.
  const { shown } = pretendHost(device, { platform: 'vivo' });
  await services().miniGameSrv.loadService();
  await gameEngine.loadScene('hall');
  await player.pass(0.5);
  expect(shown).toHaveLength(1);
  await tap('startBtnAni').run(player);
  await player.pass(0.5);
  expect(player.find('LevelNode')).not.toBeNull();
  expect(shown).toHaveLength(1);
});

test('the compensation opens all levels once its videos are watched', async () => {
  // The count lives on the class and not on a page, so it would carry over from earlier use.
  BuchangPage.lookTime = 0;
  const player = await menuOn({ platform: 'browser' });
  await tap('BuchangBtn').run(player);
  await player.pass(1);
  await tap('BtnLook').run(player);
  await player.pass(0.5);
  expect(player.find('BuchangPage')).toBeNull();
  expect(mainRoot.levelSystem.GetUnlockLevel(0)).toEqual([1, 2]);
  // The menu looks for this same key and value in onLoad, so the button stays away from the next
  // visit on.
  expect(services().localStorageSrv.getStorage('buchang-key')).toBe('1');
});

test('modes without levels are not offered', async () => {
  const player = await startShell([testLevel('one', { ruvi: 1 }, level)]);
  const modes = ['Canvas/levels', 'mode1', 'mode2', 'mode3', 'mode4'];
  expect(modes.filter((name) => player.find(name))).toEqual(['mode2']);
});

test('the gear leads to a switch that silences the game', async () => {
  const player = await menuOn({ platform: 'browser' });
  // Music has to be playing first, or the null at the end would prove nothing.
  expect(audio.musicPlaying).not.toBeNull();
  await tap('setting').run(player);
  await player.pass(0.5);
  await tap('soundItem/switch').run(player);
  expect([audio.musicPlaying, managers().soundMgr.isSoundEnabled()]).toEqual([null, false]);
});
