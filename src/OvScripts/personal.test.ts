/*
 * Plays through the consent panel: ticking and agreeing, refusing on various hosts, and opening
 * the two long texts. `open` puts a new panel on an empty canvas, and the player then taps nodes
 * by name, so the names in the scene matter here. Consent lives in two places, the static `isOk`
 * and the local storage, and the first test follows both.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { drawWith } from '../../art/pictures/draw';
import { settings } from '../engines/configs/settings';
import { type Device, device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { modules } from '../engines/gameEngine';
import { Player } from '../play/player';
import { swipe, tap } from '../play/script';
import { bundles } from '../stage/bundles';
import { Label } from '../stage/looks';
import type { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { instantiate, node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { personal } from './personal';
import { pack } from './policy/pack';
import { personalPanel } from './scene';

pictures.add(drawWith({}));
// The two texts are loaded by name from this pack, so it must be defined before a test opens one.
bundles.define(pack);
const player = new Player();
vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();

async function open(agreed?: () => void): Promise<Node> {
  stage.run([node('Canvas', size(750, 1334))]);
  const panel = instantiate(personalPanel);
  // Set before the panel joins the canvas, because `onEnable` looks at the callback to decide
  // whether the closing cross is shown.
  if (agreed) panel.get(personal)?.SetComplete(agreed);
  stage.canvas?.addChild(panel);
  await player.pass(0.1);
  return panel;
}

beforeEach(() => {
  freshGame();
  // Static, so the consent of one test would still tick the box in the next.
  personal.isOk = false;
});

test('who has agreed finds the tick set for the rest of the run, and is known ever after', async () => {
  const agreed = vi.fn();
  await open(agreed);
  await tap('commit').run(player);
  // Without the tick, commit neither calls back nor stores anything.
  expect([agreed.mock.calls.length, personal.read()]).toEqual([0, '']);
  await tap('checkNode').run(player);
  await tap('commit').run(player);
  expect([agreed.mock.calls.length, personal.read()]).toEqual([1, '1']);
  // A second panel starts with its tick set from `isOk`, so a single tap on commit closes it.
  const again = await open();
  await tap('commit').run(player);
  expect(again.active).toBe(false);
});

const exit = vi.fn();
test.each<[string, Partial<Device>, ends: boolean]>([
  ['a quick game', { hosts: { qg: { exitApplication: exit } } }, true],
  ['an Android app', { platform: 'native', system: 'android', exit }, true],
  ['a host on Android', { platform: 'wechat', system: 'android', exit }, true],
  ['an iOS app', { platform: 'native', system: 'ios', exit }, false],
  ['a browser on Android', { system: 'android', exit }, false],
  ['QQ', { hosts: { qq: { exitMiniProgram: exit } } }, true],
])('refusing in %s', async (_, host, ends) => {
  Object.assign(device, host);
  exit.mockClear();
  // The callback matters: without one, a refusal that cannot end the game would hide the panel,
  // and the last two values could not be the same for each row.
  const gate = await open(() => {});
  await tap('refuse').run(player);
  expect([exit.mock.calls.length, gate.active]).toEqual([ends ? 1 : 0, true]);
});

test('a text comes once, however often it is asked for, and names who publishes the game', async () => {
  device.platform = 'vivo';
  settings.company.nameOnVivo = '另一个名字';
  const panel = await open();
  const page = panel.child('PersonalPage');
  // Both calls find the page empty and start loading. The check after loading lets only the first
  // to finish add its text.
  for (let i = 0; i < 2; i++) panel.get(personal)?.OnBtnLook();
  await player.pass(0.1);
  expect(page.children).toHaveLength(1);
  expect(player.find('content')?.getBelow(Label)?.text).toContain('另一个名字');
  settings.company.nameOnVivo = '';
  await tap('read').run(player);
  expect(page.active).toBe(false);
});

test('a text that was read to its end begins at its top again', async () => {
  const panel = await open();
  const top: (number | undefined)[] = [];
  for (let i = 0; i < 2; i++) {
    panel.get(personal)?.OnBtnServer();
    await player.pass(0.1);
    // 470 is half the view's height of 940, which puts the top of the text at the top of the view.
    // Closing destroys the page's children, so the second round gets a newly built one.
    top.push(player.find('content')?.y);
    await swipe('view', 0, 300).run(player);
    expect(player.find('content')?.y).toBeGreaterThan(700);
    await tap('read').run(player);
  }
  expect(top).toEqual([470, 470]);
});
