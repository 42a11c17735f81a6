/*
 * Checks what it takes to enter a mode: videos while it is locked, then power at each entry that
 * succeeds. The first two tests tap buttons in the mode menu, and the last calls a DragonBtn
 * directly. Each starts a shell of its own and then sets the prices and modes it needs in
 * gameConfig.
 */
import { expect, test, vi } from 'vitest';
import { gameConfig } from '../../../engines/configs/gameConfig';
import { services } from '../../../engines/gameEngine';
import { late } from '../../../engines/late';
import { tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { Bundle } from '../../../stage/bundles';
import { errors } from '../../../stage/errors';
import { middleOf } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { prefab } from '../../../stage/scene';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import { DragonBtn } from './DragonBtn';

test('a locked mode opens after its videos, and only an open one costs power', async () => {
  const player = await startShell([testLevel('one', { normal: 1 }, async () => prefab('level'))]);
  // Mode 9 yields no button here, so the list holds one child.
  gameConfig.MENU_SHOW_MODE = [9, 0];
  gameConfig.MODE_VIDEO_COUNT[0] = 2;
  void mainRoot.uiSystem.OpenPage(PAGE.MODEMENU, { mode: 0 });
  await player.pass(1);
  const shown = () => player.find('ModeBtn/AdProgress')?.get(Label)?.text;
  expect(player.find('MainScrollView/content')?.children).toHaveLength(1);
  expect(shown()).toBe('0:2');

  await tap('ModeBtn').run(player);
  expect(shown()).toBe('1:2');
  expect(player.find('LevelMenu')).toBeNull();
  // The second video unlocks the mode and goes straight on into the level menu, and that entry is
  // free: power stays at 15.
  await tap('ModeBtn').run(player);
  await player.pass(1);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(services().userSrv.getPower()).toBe(15);

  await tap('BtnClose').run(player);
  // Makes the next prefab load fail once. The menu must stay shut and the power untouched.
  const fail = vi.spyOn(Bundle.prototype, 'loadPrefab').mockRejectedValueOnce(new Error('no file'));
  await tap('ModeBtn').run(player);
  await player.pass(0.5);
  fail.mockRestore();
  errors.list.length = 0;
  expect([player.find('LevelMenu'), services().userSrv.getPower()]).toEqual([null, 15]);

  // Holds the menu's file back until come() is called, so both taps fall within one opening. They
  // must cost 1 together: 15 becomes 14.
  const come = late('Page/LevelMenu');
  for (let i = 0; i < 2; i++) await tap('ModeBtn').run(player);
  come();
  await player.pass(1);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(services().userSrv.getPower()).toBe(14);

  // Who closes the menu while it still opens can open it again.
  for (let i = 0; i < 2; i++) {
    // The second round closes a menu that began to open only 0.2 seconds before. Both taps on the
    // mode open it anew and pay, so 14 becomes 12.
    await tap('BtnClose').run(player);
    await player.pass(0.6);
    await tap('ModeBtn').run(player);
    await player.pass(0.2);
  }
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(services().userSrv.getPower()).toBe(12);
});

test('two fingers on two modes open one menu, and pay once', async () => {
  const places = { normal: 1, rmhj: 1 };
  const player = await startShell([testLevel('one', places, async () => prefab('level'))]);
  gameConfig.MENU_SHOW_MODE = [0, 1];
  void mainRoot.uiSystem.OpenPage(PAGE.MODEMENU, { mode: 0 });
  await player.pass(1);
  const buttons = player.find('MainScrollView/content')?.children ?? [];
  const middles = buttons.map(({ worldBox }) => middleOf(worldBox));
  // Both fingers are down before either lifts, and the second lifts 0.3 seconds after the first,
  // when that one's menu is already on its way. Only the first may pay.
  for (const [i, middle] of middles.entries()) await player.press(middle, i);
  for (const [i, middle] of middles.entries()) {
    await player.up(middle, i);
    await player.pass(0.3);
  }
  expect([middles.length, services().userSrv.getPower()]).toEqual([2, 14]);
});

test('the mode that is still to come wants its videos and its power, and takes none', async () => {
  const player = await startShell([]);
  // Asks for the whole starting power of 15, so that any loss falls short of it.
  Object.assign(gameConfig.MODE_POWER, { CALLDRAGON: 15 });
  Object.assign(gameConfig.MODE_VIDEO_COUNT, { CALLDRAGON: 2 });
  const dragon = mainRoot.UIRoot.addChild(new Node('dragon')).add(DragonBtn);
  const press = async () => {
    await dragon.OnEnterBtn();
    await player.pass(0.5);
    return player.find('xqMessageBox/message')?.get(Label)?.text;
  };
  // The first press only counts a video. The second completes the two, unlocks the mode and brings
  // the notice.
  expect([await press(), await press()]).toEqual([undefined, '敬请期待CALLDRAGON']);
  expect(services().userSrv.getPower()).toBe(15);
  services().userSrv.setPower(-1, true, true);
  // Lets the earlier notice go, so that finding none after the next press shows that this press
  // brought none.
  await player.pass(2);
  await press();
  expect(player.find('xqMessageBox')).toBeNull();
  expect(player.find('addUserProp')).not.toBeNull();
});
