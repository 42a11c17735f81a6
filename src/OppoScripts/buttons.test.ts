/*
 * Checks which menu buttons remain on each platform and what their taps lead to. `menuOn` sets up
 * a pretended host, loads the mini game service and only then runs a canvas with both buttons.
 * `freshGame` runs before each test because device, services and stage are shared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { drawWith } from '../../art/pictures/draw';
import { device, type Platform } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { modules, services } from '../engines/gameEngine';
import { pretendHost } from '../host/simulated/testTheatre';
import { Player } from '../play/player';
import { tap } from '../play/script';
import { pictures } from '../stage/pictures';
import { at, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { moreButton, shortcutButton } from './buttons';

pictures.add(drawWith({}));
const player = new Player();
beforeEach(freshGame);

async function menuOn(platform: Platform) {
  const theatre = pretendHost(device, { platform });
  await services().miniGameSrv.loadService();
  stage.run([node('Canvas', moreButton(at(-100, 0)), shortcutButton(at(100, 0)))]);
  // The scene gets a moment to run before the caller looks at it; the buttons a platform lacks
  // have to be gone by then.
  await player.pass(0.1);
  return theatre;
}

test.each<[Platform, string[]]>([
  ['oppo', ['MoreBtn', 'BtnAddShort']],
  ['vivo', ['BtnAddShort']],
  ['browser', []],
])('the menu on %s has its own buttons only', async (platform, names) => {
  await menuOn(platform);
  // Compares order as well as names, so on oppo MoreBtn must stay in front of BtnAddShort.
  expect(stage.canvas?.children.map(({ name }) => name)).toEqual(names);
});

test('one leads to other games, one puts the game on the desktop, once', async () => {
  const say = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();
  const { shown } = await menuOn('oppo');
  await tap('MoreBtn').run(player);
  await player.pass(0.5);
  expect(shown.map(({ kind }) => kind)).toEqual(['games']);
  await tap('BtnAddShort').run(player);
  // The first tap passes without a message; the second one must answer that the icon is already
  // there.
  expect(say).not.toHaveBeenCalled();
  await tap('BtnAddShort').run(player);
  expect(say).toHaveBeenCalledWith('已有桌面图标');
  say.mockRestore();
});
