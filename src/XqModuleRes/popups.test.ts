/*
 * Plays through the pop-ups as a player would: opens them by the UI module, taps nodes by path and
 * reads labels and node trees afterwards. Each test starts from a fresh game with an empty UIRoot.
 * Pop-ups arrive asynchronously, so a test lets time pass between opening one and looking at it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { drawWith } from '../../art/pictures/draw';
import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { gameEngine, modules, services } from '../engines/gameEngine';
import { mainRoot } from '../Game/MainRoot';
import { Player } from '../play/player';
import { bundles } from '../stage/bundles';
import { errors } from '../stage/errors';
import { Label } from '../stage/looks';
import { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { instantiate, node, prefab } from '../stage/scene';
import { stage } from '../stage/stage';
import { plate } from '../stage/words';
import { drawings } from './art';
import { infinitypower } from './control/infinitypower';
import { paints } from './frame/paints';
import { veil } from './frame/words';
import { pack } from './pack';

const player = new Player();
const ui = modules().uiControlModule;
const textOf = (path: string) => player.find(path)?.get(Label)?.text;
/**
 * The half second afterwards gives callbacks, imports and closing animations time to finish before
 * the next check.
 */
const tap = async (path: string) => {
  await player.up(await player.down(path));
  await player.pass(0.5);
};

pictures.add(drawWith(drawings));
bundles.define(pack);
beforeEach(async () => {
  freshGame();
  // The count belongs to the class and not to one pop-up, so opening a new offer does not set it
  // back; without this line a test could begin with videos already counted.
  infinitypower.lookedTimes = 0;
  const root = stage.world.addChild(new Node('UIRoot'));
  stage.keep(root);
  mainRoot.SetUIRoot(root);
  await services().miniGameSrv.loadService();
  await services().userSrv.loadService();
});

test('an overlay that arrives after its hide is dropped; the last request is the one that counts', async () => {
  void ui.showLoading();
  // The hide comes in the same turn as the request, before the prefab can have arrived.
  ui.hideLoading();
  await player.pass(0.5);
  expect(player.find('xqLoading')).toBeNull();
  void ui.showLoading();
  // Two requests in a row must leave one overlay, with the words of the second.
  void ui.showLoading(mainRoot.UIRoot, '再等等');
  await player.pass(0.5);
  expect(mainRoot.UIRoot.children.map(({ name }) => name)).toEqual(['xqLoading']);
  expect(textOf('shown/text')).toBe('再等等');
  ui.hideLoading();
  expect(mainRoot.UIRoot.children).toEqual([]);
});

test('a dialog with a video gate answers yes once the last video is watched, and only once', async () => {
  const answers: boolean[] = [];
  ui.showDialogBox({ videos: 2, ok: '好的', cancel: '不了', onResult: (yes) => answers.push(yes) });
  await player.pass(0.5);
  expect([textOf('LookBtn/Background/Label'), textOf('panel/count')]).toEqual(['好的', '(0/2)']);
  await tap('LookBtn');
  expect([textOf('panel/count'), answers]).toEqual(['(1/2)', []]);
  await tap('LookBtn');
  // The second video completes the count, so the answer is given without a further tap. The dialog
  // must be gone and the stage must not stay frozen.
  expect([answers, player.find('xqDialogBox'), stage.isFrozen]).toEqual([[true], null, false]);
});

// Two videos are watched before the offer is closed, so the next one opens at "(2/3)" and needs
// just one more.
test('the offer of unlimited power counts on after it was closed, and pays once', async () => {
  ui.showInfinityPower(0);
  await player.pass(0.5);
  await tap('look');
  await tap('look');
  await tap('no');
  ui.showInfinityPower(1);
  await player.pass(0.5);
  expect(textOf('detail/watched')).toBe('(2/3)');
  await tap('look');
  // Paying twice would add 999 a second time and miss this sum.
  expect(services().userSrv.getPower()).toBe(15 + 999);
  await tap('know');
  expect(mainRoot.UIRoot.children).toEqual([]);
  ui.showInfinityPower(1);
  await player.pass(0.5);
  expect(textOf('xqMessageBox/message')).toBe('无限畅玩 30分钟 已解锁');
  expect([errors.list, gameEngine.Canvas()]).toEqual([[], null]);
});

test('videos that come only after the offer was closed count on the one that is open', async () => {
  const late: (() => void)[] = [];
  const host = services().miniGameSrv.getAppApiInstance();
  // Keeps the reward callback for later and reports failure and end at once, so the offer sees a
  // video that earned nothing.
  vi.spyOn(host, 'loadAndShowVideoAd').mockImplementation((earned, failed, over) => {
    if (earned) late.push(earned);
    failed?.();
    over?.();
  });
  // Three offers are opened and closed in turn, each leaving one unpaid reward in late.
  for (let i = 0; i < 3; i++) {
    ui.createAndShowInfinityPower();
    await player.pass(0.5);
    await tap('look');
    await tap('no');
  }
  ui.createAndShowInfinityPower();
  await player.pass(0.5);
  // This callback was made by the first offer, yet the label of the fourth must show it. The two
  // that follow complete the three, and the reward view takes the place of the offer.
  late[0]();
  expect(textOf('detail/watched')).toBe('(1/3)');
  late[1]();
  late[2]();
  await player.pass(0.5);
  expect(mainRoot.UIRoot.children.map(({ name }) => name)).toEqual(['RewardView']);
});

test('pop-ups that open together offer the shortcut once, and only the top one dims the rest', async () => {
  // A host that says no shortcut exists yet, which is what brings up addDestokPage. Two pop-ups
  // open here, but the page may appear once.
  device.hosts.tt = { checkShortcut: ({ success }) => success({ status: { exist: false } }) };
  ui.showUserPropGet(5);
  ui.showInfinityPower(0);
  await player.pass(0.5);
  const opened = mainRoot.UIRoot.drawOrder;
  expect(opened.map(({ name }) => name)).toEqual(['addUserProp', 'infinitypower', 'addDestokPage']);
  // From the bottom to the top: were every veil dark, the dimming would add up. Once the top one
  // is closed, the veil below it has to take over the 150.
  expect(opened.map((node) => node.child('veil').opacity)).toEqual([0, 0, 150]);
  await tap('addDestokPage/center/close');
  expect(opened[1].child('veil').opacity).toBe(150);
});

test('on a phone held sideways a board is as large as there is room, and turns back with it', async () => {
  ui.showUserPropGet(5);
  await player.pass(1);
  const popUp = player.find('addUserProp');
  const sizes = [];
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ]) {
    stage.resize(width, height);
    await player.pass(0.1);
    // A pop-up that is missing falls back to y = 0 and so fails the check y > 0 instead of
    // slipping through.
    const { y, height: tall } = popUp?.find('detail')?.ownBox ?? { y: 0, height: 0 };
    sizes.push(popUp?.scale);
    expect(y > 0 && y + tall < stage.visible.height).toBe(true);
  }
  // The first size was taken at 844 × 390, the second at 390 × 844, where the scale must be back
  // at exactly 1.
  expect(sizes[0]).toBeGreaterThan(1.4);
  expect(sizes[1]).toBe(1);
});

test('the largest board of a phone held sideways stays clear of the bar at its lower edge', async () => {
  stage.resize(844, 390, { bottom: 21 });
  // A veil and a bare board, without any pop-up component. At 700 × 1000 the board is tall enough
  // for the lower edge to matter.
  const page = instantiate(prefab('page', veil, node('board', plate(700, 1000, paints.gold))));
  mainRoot.UIRoot.addChild(page);
  await player.pass(0.1);
  const { y } = page.child('board').ownBox;
  expect(page.scale).toBeGreaterThan(1.2);
  expect(y).toBeGreaterThan(stage.safe.bottom);
});
