/*
 * Plays the ads against a made-up host that notes which units are asked for and counts reported
 * clicks. Each test lets game time pass until the timer has fetched an ad, then opens, taps or
 * waits and checks what is left on the stage. The host reads isThere and adList at each load, so a
 * test can change its answers midway.
 */
import { beforeEach, expect, test } from 'vitest';
import { drawWith } from '../../../art/pictures/draw';
import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { freshGame } from '../../engines/freshGame';
import '../../engines/gameEngine';
import { ads } from '../../engines/ads';
import type { NativeAd } from '../../engines/services/miniGameContent/hosts';
import { mainRoot } from '../../Game/MainRoot';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { bundles } from '../../stage/bundles';
import { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { instantiate, type NodeData, node, size } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { NativeSys } from './NativeSys';
import { pack } from './pack';

bundles.define(pack);
pictures.add(drawWith({}));

/**
 * Ends in the suffix that NativeSys cuts off; the picture loader below accepts only the bare name.
 */
const resized =
  'a.png?region=cn-north-1&x-ocs-process=image%2fresize%2cm_fix%2cw_640%2ch_320%2ffallback';
const item = { adId: '7', imgUrlList: [resized], desc: '看过的都说好看', creativeType: 1 };

const player = new Player();
const popUp = () => player.find('NativeViewPrefab');
let units: string[] = [];
let clicks = 0;
let isThere = true;
let adList = [item];

beforeEach(() => {
  freshGame();
  device.platform = 'oppo';
  // These statics outlive a scene, so an ad or a pop-up of the previous test would otherwise block
  // this one.
  NativeSys.m_currNativeAd = NativeSys.m_currAdInfo = undefined;
  NativeSys.m_NativePage = null;
  NativeSys.AdPos = clicks = 0;
  units = [];
  isThere = true;
  adList = [item];
  device.loadPicture = async (address) => {
    // A mismatch rejects the load, which the ad code catches; it then shows up as a pop-up or icon
    // that never appears.
    expect(address).toBe('a.png');
    return 'red-apple';
  };
  device.hosts.qg = {
    exitApplication() {},
    createNativeAd({ adUnitId }) {
      units.push(adUnitId);
      let loaded: Parameters<NativeAd['onLoad']>[0] = () => {};
      let failed: Parameters<NativeAd['onError']>[0] = () => {};
      return {
        // Answers at once, within load itself, so the outcome of an attempt is settled in the same
        // tick.
        load: () => (isThere ? loaded({ adList }) : failed('no ad')),
        onLoad: (call) => {
          loaded = call;
        },
        onError: (call) => {
          failed = call;
        },
        reportAdShow() {},
        reportAdClick: () => void clicks++,
      };
    },
  };
  // The platform and the host must be set by now, because NativeSys checks the platform when it
  // loads.
  stage.run([node('Canvas', size(750, 1334), NativeSys)]);
  mainRoot.uiRoot = new Node('UIRoot');
  stage.keep(mainRoot.uiRoot);
  // The ids are exchanged before the first attempt, which comes two seconds after the start.
  const system = stage.canvas?.get(NativeSys);
  if (system) system.NativeAdId = ['one', 'two', 'three'];
});

test.each([
  ['fail', false, [item]],
  ['are empty', true, []],
])('ads that %s: the next one two seconds later, until one is there', async (_, loads, list) => {
  [isThere, adList] = [loads, list];
  // Attempts at 2, 4, 6 and 8 seconds ask for one, two, three and one again. The fifth, at 10
  // seconds, gets an ad, and those at 12 and 14 find the slot taken.
  await player.pass(8.1);
  [isThere, adList] = [true, [item]];
  await player.pass(6);
  expect(units).toEqual(['one', 'two', 'three', 'one', 'two']);
});

test.each([
  ['the button that closes', 'NextBtn', 1, 0],
  ['the button that shows more', 'NextBtn', -1, 1],
  ['the cross', 'guanbiX', -1, 0],
])(
  '%s: clicks are reported only when the player asks for more',
  async (_, name, prob, reported) => {
    // No draw exceeds 1, so the button closes; every draw exceeds -1, so it offers more.
    Object.assign(gameConfig, { NATIVE_JUMP_PROB: prob, NATIVE_CLOSE_PROB: -1 });
    await player.pass(2.1);
    ads.showNative(1);
    await player.pass(0.5);
    const words = popUp()?.find('center/NextBtn')?.getBelow(Label)?.text;
    expect(words).toBe(prob < 0 ? '查看详情' : '点击关闭');
    // A second request while the pop-up is open must not open another: after a single tap none may
    // be left.
    ads.showNative(1);
    await tap(name).run(player);
    await player.pass(0.5);
    expect([popUp(), clicks]).toEqual([null, reported]);
    // Closing has freed the slot, so the next tick asks for the second unit.
    await player.pass(2.1);
    expect(units).toEqual(['one', 'two']);
  },
);

test('a tap on the picture counts, and the pop-up stays', async () => {
  await player.pass(2.1);
  ads.showNative(1);
  await player.pass(0.5);
  await tap('img').run(player);
  expect([popUp() !== null, clicks]).toEqual([true, 1]);
});

test('nothing opens when ads are switched off, unlikely, or without a picture', async () => {
  await player.pass(2.1);
  // Each request is stopped at a different point: the draw, the main switch, and the picture that
  // fails to load. The switch goes back to 1 so that the last one gets as far as the picture.
  ads.showNative(0);
  gameConfig.NATIVE_MAIN_SWICH = 0;
  ads.showNative(1);
  gameConfig.NATIVE_MAIN_SWICH = 1;
  device.loadPicture = () => Promise.reject(new Error('lost'));
  ads.showNative(1);
  await player.pass(0.5);
  expect(popUp()).toBeNull();
});

test('a small ad shows once its picture is there, counts taps, and goes when there is none', async () => {
  const place = async () => {
    const icon = instantiate(await bundles.item<NodeData>('prefab', 'oppo/NativeIcon'));
    stage.canvas?.addChild(icon);
    expect(icon.opacity).toBe(0);
    await player.pass(0.1);
    return icon;
  };
  // Icons pass the address on as it is, so the bare name is needed here.
  adList = [{ ...item, imgUrlList: ['a.png'] }];
  const shown = await place();
  await tap('NativeIcon/img').run(player);
  expect([shown.active, shown.opacity, clicks]).toEqual([true, 255, 1]);
  // With nothing to show, the icon switches itself off instead of staying behind unseen.
  adList = [];
  expect((await place()).active).toBe(false);
});
