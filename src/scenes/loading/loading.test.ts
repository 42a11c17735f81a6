/*
 * Follows the way from the start scene through loading to the main menu, once with a menu pack
 * that fails and once with a newcomer who has to consent. Packs and pictures are registered once
 * for both tests, while the stage, the device and the consent are renewed before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { drawWith } from '../../../art/pictures/draw';
import { device, makeDevice } from '../../engines/device';
import { gameEngine } from '../../engines/gameEngine';
import { personal } from '../../OvScripts/personal';
import { packs } from '../../packs';
import { Player } from '../../play/player';
import { shellArt } from '../../play/shell-art';
import { bundles } from '../../stage/bundles';
import { Label } from '../../stage/looks';
import { pictures } from '../../stage/pictures';
import { stage } from '../../stage/stage';

for (const pack of packs) bundles.define(pack);
pictures.add(drawWith(shellArt));

const player = new Player();
const isSeen = (name: string) => player.find(name) !== null;
const see = (name: string) =>
  player.until(
    () => isSeen(name),
    () => `there is no "${name}"`,
  );
const tap = async (name: string) => {
  await player.up(await player.down(name));
  await player.pass(0.5);
};

beforeEach(() => {
  stage.reset();
  Object.assign(device, makeDevice());
  // The flag belongs to the class, so consent given in one test would otherwise count in the next.
  personal.isOk = false;
  bundles.fetchPack = async () => () => {};
  // Failed loading is reported to the console on purpose; muted, it does not clutter the test
  // output.
  for (const kind of ['info', 'warn', 'error'] as const) {
    vi.spyOn(console, kind).mockImplementation(() => {});
  }
});

test('a main menu that cannot be loaded: a tap tries again', async () => {
  // Stands for consent given on an earlier visit, so that only the failing pack holds up the way.
  device.storage.setItem('personalInfo', '1');
  bundles.fetchPack = async (id) => {
    // Only the menu's pack fails; the others arrive as usual.
    if (id === 'hall') throw new Error('down');
    return () => {};
  };
  await gameEngine.loadScene('start');
  await player.until(
    () => player.find('pmLoadLabel')?.get(Label)?.text === '加载失败，点一下重试',
    () => 'nobody was told',
  );
  // The pack has to be available again before the tap, since the tap starts the new attempt.
  bundles.fetchPack = async () => () => {};
  const middle = await player.place({ x: 0, y: 0 });
  await player.press(middle);
  await player.up(middle);
  await see('startBtnAni');
});

test('a newcomer has to agree, once', async () => {
  await gameEngine.loadScene('start');
  await see('checkNode');
  // The box is not ticked yet, so this leads nowhere; refusing does not close the panel either,
  // and only brings the message.
  await tap('commit');
  await tap('refuse');
  const message = player.find('message')?.get(Label)?.text;
  expect([isSeen('checkNode'), message]).toEqual([true, '同意以后才能开始玩哦，不急，慢慢看']);
  await tap('look');
  await tap('read');
  await tap('checkNode');
  await tap('commit');
  await see('startBtnAni');
  // The old menu also has a start button. Comparing the Canvas shows that the one found belongs to
  // a new menu, reached this time without another consent.
  const menu = gameEngine.Canvas();
  gameEngine.restart();
  await player.until(
    () => isSeen('startBtnAni') && gameEngine.Canvas() !== menu,
    () => 'the game has not started anew',
  );
});
