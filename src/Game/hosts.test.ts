// What differs from host to host in the menus.
import { beforeEach, expect, test, vi } from 'vitest';
import { type Device, device } from '../engines/device';
import { gameEngine, services } from '../engines/gameEngine';
import type { Player } from '../play/player';
import { tap } from '../play/script';
import { startShell, testLevel } from '../play/start-shell';
import { Label } from '../stage/looks';
import { prefab } from '../stage/scene';
import { mainRoot } from './MainRoot';
import { BuchangPage } from './Page/menus/BuchangPage';

/**
 * A bare node is enough here, since these tests ask only whether a level opens, not how it is
 * played.
 */
const level = async () => prefab('level');
/**
 * With nothing won yet, the second of these is the locked level that the first table taps.
 */
const two = [testLevel('one', { normal: 1 }, level), testLevel('two', { normal: 2 }, level)];
/**
 * One entry for each child of UIRoot: the text of the first label below it, or undefined where
 * there is none. Without a UIRoot the whole result is undefined, which is why callers use `?.`.
 */
const texts = (player: Player) =>
  player.find('UIRoot')?.children.map((node) => node.getBelow(Label)?.text);
const nameOf = (number: number) => mainRoot.levelSystem.GetSignleLevelInfo(0, number)?.name ?? '';

/** The main menu, seen again by another host's player. */
async function menuOn(host: Partial<Device>, saved?: Record<string, string>): Promise<Player> {
  const player = await startShell(two, saved);
  // The host is set once the shell runs, so the hall must be loaded after this line: a menu built
  // earlier would not have seen these fields.
  Object.assign(device, host);
  await gameEngine.loadScene('hall');
  await player.pass(0.5);
  return player;
}

beforeEach(() => {
  for (const kind of ['info', 'warn', 'error'] as const) {
    vi.spyOn(console, kind).mockImplementation(() => {});
  }
});

// Lock and answer are separate matters, so both are listed: vivo shows the lock and offers a way
// in, bytedance offers one without showing a lock.
test.each<[Partial<Device>, isLockSeen: boolean, answer: 'refuses' | 'offers' | 'plays']>([
  [{ platform: 'browser' }, true, 'refuses'],
  [{ platform: 'browser', system: 'android' }, false, 'plays'],
  [{ platform: 'oppo', system: 'android' }, true, 'refuses'],
  [{ platform: 'vivo', system: 'android' }, true, 'offers'],
  [{ platform: 'bytedance', system: 'android' }, false, 'offers'],
  [{ platform: 'native', system: 'ios' }, true, 'refuses'],
])('a locked level on %o', async (host, isLockSeen, answer) => {
  const player = await menuOn(host);
  await tap('levels').run(player);
  await player.pass(1.2);
  const name = `levelPage/${nameOf(2)}`;
  expect(player.find(`${name}/lockBg`) !== null).toBe(isLockSeen);
  await tap(name).run(player);
  await player.pass(0.5);
  // All three outcomes are gathered before comparing, so a host that shows the refusal and opens
  // the level as well fails too.
  const answers = {
    refuses: texts(player)?.includes('请先通过之前的关卡'),
    offers: player.find('xqDialogBox') !== null,
    plays: player.find('LevelNode') !== null,
  };
  // The computed key comes last and overrides its own false: for 'plays' this gives refuses false,
  // offers false, plays true.
  const only = { refuses: false, offers: false, plays: false, [answer]: true };
  expect(answers).toEqual(only);
});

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
  // The filter keeps the order of `names`, so the `seen` lists of the table have to follow it.
  expect(names.filter((name) => player.find(name))).toEqual(seen);
  // A button that is left alone stands in the middle, at x 0. With both or neither, nothing is
  // asked about the place.
  if (seen.length === 1) expect(player.find(seen[0])?.x).toBe(0);
});

test('the compensation opens all levels once its videos are watched', async () => {
  // The count sits on the class and outlives any one page, so it is set back before the menu is
  // made.
  BuchangPage.lookTime = 0;
  const player = await menuOn({ platform: 'browser' });
  await tap('BuchangBtn').run(player);
  await player.pass(1);
  await tap('BtnLook').run(player);
  await player.pass(0.5);
  expect(player.find('BuchangPage')).toBeNull();
  expect(mainRoot.levelSystem.GetUnlockLevel(0)).toEqual([1, 2]);
  // The same entry that hides BuchangBtn in the second row of the table above, so the compensation
  // is not offered again.
  expect(services().localStorageSrv.getStorage('buchang-key')).toBe('1');
});
