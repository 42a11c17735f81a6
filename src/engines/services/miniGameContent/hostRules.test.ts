// What single hosts do in a way of their own.
import { beforeEach, expect, test, vi } from 'vitest';
import { pretendHost } from '../../../host/simulated/testTheatre';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';
import { ads } from '../../ads';
import { device } from '../../device';
import { freshGame } from '../../freshGame';
import { modules, services } from '../../gameEngine';
import type { QuickGameHost } from './hosts';
import { oppoApi } from './oppo/oppoApi';
import { ttApi } from './tt/ttApi';
import { vivoApi } from './vivo/vivoApi';
import { wxApi } from './wxApi';

const player = new Player();

beforeEach(freshGame);

// Consent is refused first, then given. A refused score has to answer false, tell the player and
// post nothing at all.
test('ByteDance: a ranking takes scores of players who let the host know them', async () => {
  const { said } = pretendHost(device, { platform: 'bytedance' });
  const host = device.hosts.tt;
  if (!host) throw new Error('no host');
  const postMessage = vi.fn();
  // All that the ranking sends lands in this mock, so the messages can be compared field by field.
  host.getOpenDataContext = () => ({ postMessage });
  const allow = host.authorize;
  host.authorize = ({ fail }) => fail();
  const api = new ttApi();
  expect(await api.commitRank('week', 7)).toBe(false);
  expect(said.at(-1)).toBe('用户授权失败');
  expect(postMessage).not.toHaveBeenCalled();
  // With the host's own consent back, the same score goes through as operaType 1.
  host.authorize = allow;
  expect(await api.commitRank('week', 7)).toBe(true);
  expect(postMessage).toHaveBeenLastCalledWith({ score: 7, rankId: 'week', operaType: 1 });
  // Asking for consent now throws. Showing the ranking has to do without it and posts operaType 2
  // with no score.
  host.authorize = () => {
    throw new Error('asked again');
  };
  expect(await api.showRank('week')).toBe(true);
  expect(postMessage).toHaveBeenLastCalledWith({ rankId: 'week', operaType: 2 });
});

test('ByteDance: a clip can be shared once it is recorded; low memory is cleared', () => {
  pretendHost(device, { platform: 'bytedance' });
  const warnings: (() => void)[] = [];
  const triggerGC = vi.fn();
  Object.assign(device.hosts.tt as object, {
    triggerGC,
    onMemoryWarning: (call: () => void) => warnings.push(call),
  });
  // A start that failed begins again with a new adapter.
  new ttApi().preCreateUnits();
  const api = new ttApi();
  api.preCreateUnits();
  // Two adapters have been through preCreateUnits by now. All registered warnings together may
  // clear the memory just once; a working listener for each adapter would make it twice.
  for (const warn of warnings) warn();
  expect(triggerGC).toHaveBeenCalledOnce();
  api.gameRecordStart({ duration: 180 });
  expect(api.isGameRecordOver()).toBe(false);
  api.gameRecordStop();
  expect(api.isGameRecordOver()).toBe(true);
  const done = vi.fn();
  api.shareGameRecordVideo(done);
  // No time passes between the call and this check, so `done` has to come before
  // shareGameRecordVideo returns.
  expect(done).toHaveBeenCalledOnce();
  api.gameRecordStart({ duration: 180 });
  // A new recording takes the finished state back, so the state belongs to the latest clip and not
  // to the adapter's whole life.
  expect(api.isGameRecordOver()).toBe(false);
});

test.each([
  ['keeps', false],
  ['destroys', true],
])(
  'vivo: one sheet of other games until it is closed, and its host %s it',
  async (_, isDestroyed) => {
    const { shown } = pretendHost(device, { platform: 'vivo' });
    const create = vi.spyOn(device.hosts.qg as Required<QuickGameHost>, 'createBoxPortalAd');
    const api = new vivoApi();
    const ready = vi.fn();
    // The second request finds the first sheet still open: it creates nothing, shows nothing and
    // leaves its `ready` uncalled, hence one of each.
    for (let i = 0; i < 2; i++) {
      api.loadAndShowBoxPortalAd(ready);
      await player.pass(0);
    }
    expect([create.mock.calls.length, ready.mock.calls.length, shown.length]).toEqual([1, 1, 1]);
    // The flag goes onto the very object that the host handed out, so the adapter meets it on the
    // sheet it has kept.
    Object.assign(create.mock.results[0].value, { isDestroyed });
    shown[0].close(true);
    api.loadAndShowBoxPortalAd(ready);
    await player.pass(0);
    // Either way the request after closing creates a second sheet. One is on show, because the
    // closed one has left the list.
    expect([create.mock.calls.length, shown.length]).toEqual([2, 1]);
  },
);

test('vivo: the game goes to the desktop once', async () => {
  pretendHost(device, { platform: 'vivo' });
  const say = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();
  const api = new vivoApi();
  await api.addShortcut();
  expect(say).not.toHaveBeenCalled();
  // The first call has put the icon there, so the host now reports it as installed.
  // installShortcut then shows its message before it rejects.
  await expect(api.addShortcut()).rejects.toThrow();
  expect(say).toHaveBeenCalledWith('已有桌面图标');
  say.mockRestore();
});

test('OPPO: an ad that neither loads nor shows makes way twice', async () => {
  pretendHost(device, { platform: 'oppo' }, 'fails');
  const create = vi.spyOn(device.hosts.qg as Required<QuickGameHost>, 'createCustomAd');
  // Three different ids make each step of TemplateNadIndex visible in the posId that the host is
  // asked for.
  const api = Object.assign(new oppoApi(), { TemplateNadList: ['one', 'two', 'three'] });
  for (let i = 0; i < 4; i++) {
    api.showTemplateNaD();
    await player.pass(0.2);
  }
  const asked = create.mock.calls.map(([{ posId }]) => posId);
  // Each round fails twice, once through onError and once through the rejected show, so the index
  // moves by two: 0, then 2, then 4 % 3 = 1, then 3 % 3 = 0.
  expect(asked).toEqual(['one', 'three', 'two', 'one']);
});

test('OPPO: a picture that does not come is told as none', async () => {
  pretendHost(device, { platform: 'oppo' });
  // Addresses with "lost" in them fail to load; others come back as they are, so the address
  // itself stands for the picture.
  device.loadPicture = async (address) => {
    if (address.includes('lost')) throw new Error('lost');
    return address;
  };
  const done = vi.fn();
  for (const address of ['https://example.org/lost.png', 'https://example.org/head.png']) {
    await new oppoApi().drawUrlImage(address, done);
  }
  // The failure still calls `done`, with undefined, so whoever waits for the picture can go on.
  expect(done.mock.calls).toEqual([[undefined], ['https://example.org/head.png']]);
  // The game has no such head of its own.
  await new oppoApi().drawUrlImage('local://nobody', done);
  // An unknown local head calls nobody back, so the count stays at the two calls from the loop.
  expect(done).toHaveBeenCalledTimes(2);
});

test('an Android app: pages ask for a whole-screen video often, one comes a minute', async () => {
  pretendHost(device, { platform: 'native', system: 'android', isMobile: true });
  const call = vi.spyOn(device.hosts.app as { callStaticMethod(): unknown }, 'callStaticMethod');
  // native.preCreateUnits puts its own function into ads.showAdVideo, so the service has to be
  // loaded before the loop asks for videos.
  await services().miniGameSrv.loadService();
  // The steps add up to 0, 30, 59 and 61 seconds. With a minute between videos the first and the
  // last request reach the app.
  for (const seconds of [0, 30, 29, 2]) {
    stage.step(seconds);
    ads.showAdVideo();
  }
  expect(call.mock.calls.map(([, method]: string[]) => method)).toEqual([
    'showAdFull',
    'showAdFull',
  ]);
});

test('WeChat: events reach the analytics unchanged, a share without a title has an empty one', () => {
  const uma = { init: vi.fn(), trackEvent: vi.fn() };
  const shareAppMessage = vi.fn();
  device.hosts.wx = { uma, shareAppMessage };
  const api = new wxApi();
  // The analytics are set up here, ahead of the first event.
  api.preCreateUnits();
  const data = { loadLevel: '汉字小剧场:3' };
  api.reportAnalytics('Level', data);
  api.shareAppMessage();
  expect(uma.init).toHaveBeenCalledOnce();
  expect(uma.trackEvent).toHaveBeenCalledWith('Level', data);
  expect(shareAppMessage).toHaveBeenCalledWith({ title: '' });
});
