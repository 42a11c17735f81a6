/*
 * Runs the real pop-up code against a stage without a screen and reads which nodes end up under
 * the UI root. Each test starts from a reset game with a new root, asks for a pop-up, and lets the
 * simulated player pass the seconds that loading takes before it looks.
 */
import { beforeEach, expect, test } from 'vitest';
import { drawWith } from '../../../../art/pictures/draw';
import { mainRoot } from '../../../Game/MainRoot';
import { Player } from '../../../play/player';
import { bundles } from '../../../stage/bundles';
import { Label } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { pictures } from '../../../stage/pictures';
import { stage } from '../../../stage/stage';
import { drawings } from '../../../XqModuleRes/art';
import { pack } from '../../../XqModuleRes/pack';
import { device } from '../../device';
import { freshGame } from '../../freshGame';
import { modules } from '../../gameEngine';
import { late } from '../../late';

pictures.add(drawWith(drawings));
bundles.define(pack);
const player = new Player();
const ui = modules().uiControlModule;
const shown = () => mainRoot.UIRoot.children.map(({ name }) => name);

beforeEach(() => {
  freshGame();
  mainRoot.uiRoot = new Node('UIRoot');
  stage.keep(mainRoot.uiRoot);
});

// The seconds belong to the case: a missing prefab is reported within 0.5, while one that is held
// back by `late` is given 16.5 before the message is expected.
test.each<[string, number, () => undefined | (() => void)]>([
  ['is not there', 0.5, () => undefined],
  ['never comes', 16.5, () => late('preload/nowhere')],
])('a pop-up that %s says so, and no overlay stays', async (_, seconds, prepare) => {
  const end = prepare();
  void ui.showFramePrefab('preload/nowhere', undefined, true);
  await player.pass(seconds);
  // Comes before the expectations, because one that fails throws and would skip it.
  end?.();
  expect(shown()).toEqual(['xqMessageBox']);
  expect(player.find('xqMessageBox/message')?.get(Label)?.text).toBe('没打开，再试一次吧');
});

test('without a connection the message says so', async () => {
  device.isOnline = () => false;
  void ui.showFramePrefab('preload/nowhere');
  await player.pass(0.5);
  expect(player.find('xqMessageBox/message')?.get(Label)?.text).toBe('没有网络，连上以后再试吧');
});

test('a pop-up whose place is gone meanwhile is dropped', async () => {
  const page = mainRoot.UIRoot.addChild(new Node('page'));
  let isMade = false;
  void ui.showFramePrefab('preload/infinitypower', page, true, () => {
    isMade = true;
  });
  // The pop-up is still loading here, so the parent was valid when asked for and is not when the
  // node arrives.
  page.destroy();
  await player.pass(0.5);
  expect([shown(), isMade]).toEqual([[], false]);
});

test.each([
  ['another', ['addDestokPage']],
  ['Toutiao', []],
])('the desktop is offered where the app has one: %s', async (app, pages) => {
  mainRoot.platName = app;
  ui.addShortcutBox();
  await player.pass(0.5);
  // Set back before the check, so that a failing expectation does not leave the name to later
  // tests.
  mainRoot.platName = undefined;
  expect(shown()).toEqual(pages);
});
