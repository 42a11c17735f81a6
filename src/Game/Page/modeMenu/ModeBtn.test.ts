import { expect, test } from 'vitest';
import { gameConfig } from '../../../engines/configs/gameConfig';
import { services } from '../../../engines/gameEngine';
import { late } from '../../../engines/late';
import { tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { Label } from '../../../stage/looks';
import { prefab } from '../../../stage/scene';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';

test('a locked mode opens after its videos, and only an open one costs power', async () => {
  const player = await startShell([testLevel('one', { normal: 1 }, async () => prefab('level'))]);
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
  await tap('ModeBtn').run(player);
  await player.pass(1);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(services().userSrv.getPower()).toBe(15);

  await tap('BtnClose').run(player);
  const come = late('Page/LevelMenu');
  for (let i = 0; i < 2; i++) await tap('ModeBtn').run(player);
  come();
  await player.pass(1);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(services().userSrv.getPower()).toBe(14);
});
