// Menus, pages and levels together, as a player meets them.
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { device } from '../engines/device';
import { services } from '../engines/gameEngine';
import type { Player } from '../play/player';
import { tap } from '../play/script';
import { startShell, testLevel } from '../play/start-shell';
import { errors } from '../stage/errors';
import { at, prefab, size } from '../stage/scene';
import { LevelBase } from './Base/LevelBase';
import { PAGE } from './Enum';
import { mainRoot } from './MainRoot';

const level = async () => prefab('level', size(750, 1334), at(0, 0), LevelBase);
const broken = async () => {
  throw new Error('no such file');
};
/** Loads when it is told to. */
const slow = () => {
  let go = () => {};
  const ready = new Promise<void>((resolve) => {
    go = resolve;
  });
  return { load: () => ready.then(level), go };
};

const running = (player: Player) => player.find('LevelNode')?.get(LevelBase) ?? null;
const power = () => services().userSrv.getPower();
const press = (player: Player, name: string) => tap(name).run(player);

/** Waits for real work, such as an import, while the clock goes on. */
async function settle(player: Player): Promise<void> {
  await player.pass(1.5);
}

beforeEach(() => {
  for (const kind of ['info', 'warn', 'error'] as const) {
    vi.spyOn(console, kind).mockImplementation(() => {});
  }
});

test('from the menu over a won level to the next one, and back', async () => {
  const player = await startShell([
    testLevel('one', { normal: 1 }, level),
    testLevel('two', { normal: 7 }, level),
  ]);
  await press(player, 'startBtnAni');
  await settle(player);
  expect(running(player)?.levelInfo).toMatchObject({ id: 1, mode: 0 });
  expect(power()).toBe(14);

  running(player)?.Win(0.1);
  await settle(player);
  expect(mainRoot.levelSystem.GetPassLevel(0)).toEqual([1]);
  await press(player, 'BtnNext');
  await settle(player);
  expect(running(player)?.levelInfo.id).toBe(2);
  expect(player.find('WinPage')).toBeNull();
  expect(power()).toBe(13);

  await press(player, 'BtnExit');
  await settle(player);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(player.find('InGamePage')).toBeNull();
  expect(errors.list).toEqual([]);
});
