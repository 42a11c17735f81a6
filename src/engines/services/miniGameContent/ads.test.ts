// Ads on simulated hosts: every video comes to an end, and nothing stays over the game.
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { mainRoot } from '../../../Game/MainRoot';
import { pretendHost } from '../../../host/simulated/testTheatre';
import { Player } from '../../../play/player';
import { Node } from '../../../stage/node';
import { node, size } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { after } from '../../../stage/time';
import { gameConfig } from '../../configs/gameConfig';
import { type Device, device } from '../../device';
import { freshGame } from '../../freshGame';
import { services } from '../../gameEngine';
import { watchVideo } from '../../watchVideo';

const player = new Player();
/**
 * A function and not a constant, because the tests load the service again for each simulated host
 * and must then talk to the adapter of that moment.
 */
const host = () => services().miniGameSrv.getAppApiInstance();

// Each test gets its own scene and UI root, so a node that one ad leaves behind cannot be seen by
// the next test.
beforeEach(() => {
  freshGame();
  stage.run([node('Canvas', size(750, 1334))]);
  mainRoot.uiRoot = new Node('UIRoot');
  stage.keep(mainRoot.uiRoot);
});

const poses: Record<string, Partial<Device>> = {
  Kuaishou: { platform: 'wechat' },
  ByteDance: { platform: 'bytedance' },
  OPPO: { platform: 'oppo' },
  vivo: { platform: 'vivo' },
  'an Android app': { platform: 'native', system: 'android', isMobile: true },
  'an iOS app': { platform: 'native', system: 'ios', isMobile: true },
};

describe.each(Object.entries(poses))(
  'a rewarded video on %s, while the game stands still',
  (_, pose) => {
    // Prepares the host, loads the service for it, freezes the game and asks for a first video.
    // The order matters: the adapter has to meet the simulated host, and the freeze has to be in
    // force before the request, so that the test shows the callbacks arriving while the game
    // stands still.
    async function ask(mood: 'works' | 'fails' | 'silent') {
      const theatre = pretendHost(device, pose, mood);
      await services().miniGameSrv.loadService();
      stage.freeze();
      const heard: string[] = [];
      // Each request can carry a prefix, so that the answers of several requests can be told apart
      // in one list.
      const watch = (name = '') =>
        host().loadAndShowVideoAd(
          () => heard.push(`${name}earned`),
          () => heard.push(`${name}failed`),
          () => heard.push(`${name}done`),
          'tag',
        );
      watch();
      // No callback may run inside the call itself, not even a refusal.
      expect(heard).toEqual([]);
      return { theatre, heard, watch };
    }

    test('watched to its end, and the next one closed early', async () => {
      const { theatre, heard, watch } = await ask('works');
      await player.pass(30);
      theatre.shown[0].close(true);
      await player.pass(0.3);
      expect(heard).toEqual(['earned', 'done']);
      watch();
      await player.pass(0.3);
      // Index 0 again: the first video has left the list since it was closed, so this is the
      // second one. Closing with false means that it was not watched to its end.
      theatre.shown[0].close(false);
      await player.pass(0.3);
      expect(heard.slice(2)).toEqual(['failed', 'done']);
    });

    // The second request is not left without an answer. It is told that it failed, but only after
    // the first one has been paid, as the order in the list shows.
    test('a second tap brings neither a second video nor a second reward', async () => {
      const { theatre, heard, watch } = await ask('works');
      watch('second ');
      await player.pass(1);
      expect(theatre.shown).toHaveLength(1);
      theatre.shown[0].close(true);
      await player.pass(0.3);
      expect(heard).toEqual(['earned', 'done', 'second failed', 'second done']);
    });

    test('no ad, or no answer at all', async () => {
      const failing = await ask('fails');
      await player.pass(1);
      // The iOS app only says that it is over.
      const told = pose.system === 'ios' ? ['done'] : ['failed', 'done'];
      expect(failing.heard).toEqual(told);
      // An app never says when its video begins.
      if (pose.platform === 'native') return;
      const silent = await ask('silent');
      // After 9 seconds of silence the request is still open, after 11 it has failed. So the limit
      // for a video that does not begin lies between the two.
      await player.pass(9);
      expect(silent.heard).toEqual([]);
      await player.pass(2);
      expect(silent.heard).toEqual(['failed', 'done']);
    });

    // The limit on waiting ends once a video has begun. With no other request in between, even 300
    // seconds bring no answer before the video is closed, and it still pays.
    test('a long video pays when it ends', async () => {
      const { theatre, heard } = await ask('works');
      await player.pass(300);
      expect(heard).toEqual([]);
      theatre.shown[0].close(true);
      await player.pass(0.3);
      expect(heard).toEqual(['earned', 'done']);
    });

    // At 121 seconds the first video has not ended, yet a second request is accepted. The first
    // then gets only its `done`, without a reward or a failure, and all the closing that follows
    // pays the second request once.
    test('after two minutes another one can take its place, and one end pays once', async () => {
      const { theatre, heard, watch } = await ask('works');
      await player.pass(121);
      watch('second ');
      await player.pass(0.3);
      // Goes through a copy, because closing a video takes it out of the list that is being
      // walked.
      for (const video of [...theatre.shown]) video.close(true);
      await player.pass(0.3);
      expect(heard).toEqual(['done', 'second earned', 'second done']);
    });
  },
);

/** What its theatre shows, and the ad that a test can make late. */
async function hostWithAd() {
  const { shown } = pretendHost(device, { platform: 'oppo' });
  // The tests that use this replace `show` on the returned ad in order to delay the adapter's
  // video, which works only if the simulated host gives the adapter this same object.
  const ad = device.hosts.qg?.createRewardedVideoAd?.({ adUnitId: '' });
  if (!ad) throw new Error('no ad');
  await services().miniGameSrv.loadService();
  return { shown, ad };
}

test('of two requests the newer one is paid for the video that the older one brings late', async () => {
  const { shown, ad } = await hostWithAd();
  const heard: string[] = [];
  const watch = (name: string) =>
    host().loadAndShowVideoAd(
      () => heard.push(`${name} earned`),
      () => heard.push(`${name} failed`),
    );
  // Filled in by the promise below, whose function runs at once, so that the test can decide when
  // the old video arrives.
  let come = () => {};
  const late = new Promise<void>((resolve) => {
    come = resolve;
  });
  const show = vi.spyOn(ad, 'show').mockReturnValue(late);
  watch('old');
  // Long enough for the old request to be given up while its `show` is still pending.
  await player.pass(11);
  show.mockRestore();
  watch('new');
  // The old `show` succeeds only now, when the new request is already waiting.
  come();
  await player.pass(0.1);
  // Closed twice on purpose: the second end must bring no second reward. The optional call covers
  // the case that the list is empty by then.
  for (let i = 0; i < 2; i++) shown[0]?.close(true);
  await player.pass(0.1);
  expect([heard, stage.isFrozen]).toEqual([['old failed', 'new earned'], false]);
});

// Each case gives the second at which the first video appears, whether it is watched, and the
// expected answers. With 12, the old request has failed by second 11, its video appears at 12 and
// the new request is refused at 13, yet the new one gets the result. With 22, both have been given
// up before the video appears, and a video watched to its end still pays the newer one.
test.each([
  ['watched', 12, true, ['old failed', 'new earned']],
  ['closed early', 12, false, ['old failed', 'new failed']],
  ['later than both were given up', 22, true, ['old failed', 'new failed', 'new earned']],
])('a late video holds the game, also when the next one is refused: %s', async (...one) => {
  const [, comes, isWatched, told] = one;
  const { shown, ad } = await hostWithAd();
  const heard: string[] = [];
  const watch = (name: string) =>
    void watchVideo('', 'everything', {
      earned: () => heard.push(`${name} earned`),
      failed: () => heard.push(`${name} failed`),
    });
  // Waits until a given second of the stage clock, not for a number of seconds from now, so both
  // videos keep to the same time scale whenever they are asked for.
  const isTime = (time: number) =>
    new Promise<void>((resolve) => after(time - stage.time, resolve));
  // Taken before the spy replaces it; the delayed answer would otherwise call the replacement
  // instead of the real `show`.
  const show = ad.show.bind(ad);
  vi.spyOn(ad, 'show')
    .mockImplementationOnce(() => isTime(comes).then(show))
    .mockImplementation(() => isTime(comes + 1).then(() => Promise.reject(new Error('busy'))));
  watch('old');
  await player.pass(11);
  watch('new');
  await player.pass(20);
  // At this point the refusal of the second video is already past. It must not have set the game
  // running beneath the video that is still open.
  expect([shown.length, stage.isFrozen]).toEqual([1, true]);
  shown[0].close(isWatched);
  await player.pass(0.1);
  expect([heard, stage.isFrozen]).toEqual([told, false]);
});

// The platform is set, but no host is simulated. The failure has to come after the call returns,
// so that the caller's code after the request runs first, as it does with a real ad.
test('a host without videos says so after the call', async () => {
  device.platform = 'oppo';
  await services().miniGameSrv.loadService();
  const failed = vi.fn();
  host().loadAndShowVideoAd(() => {}, failed);
  expect(failed).not.toHaveBeenCalled();
  await player.pass(0.2);
  expect(failed).toHaveBeenCalledOnce();
});

describe.each(['oppo', 'vivo'] as const)('the ad over the game on %s', (platform) => {
  // The node `banBlock` under the UI root is what keeps touches from the game, so each test looks
  // for it beside the list of shown ads.
  const isBlocked = () => mainRoot.UIRoot.find('banBlock') !== null;
  const start = async (mood?: 'fails') => {
    const theatre = pretendHost(device, { platform }, mood);
    await services().miniGameSrv.loadService();
    host().showTemplateNaD();
    return theatre;
  };

  test('keeps touches off the game until it is closed', async () => {
    const { shown } = await start();
    await player.pass(0.2);
    expect([shown.length, isBlocked()]).toEqual([1, true]);
    expect(shown[0].top).toBe((667 - 375) / 2);
    shown[0].close(true);
    await player.pass(0.2);
    expect([shown, isBlocked()]).toEqual([[], false]);
  });

  // After hiding or destroying, the block must be gone without any time passing. When the host
  // never reports an end, it has to disappear by itself within 31 seconds.
  test.each<[string, () => void, number]>([
    ['hidden', () => host().hideTemplateNad(), 0],
    ['destroyed', () => host().destroyTemplateNad(), 0],
    ['forgotten by its host', () => {}, 31],
  ])('nothing stays when it is %s', async (_, end, seconds) => {
    await start();
    await player.pass(0.2);
    expect(isBlocked()).toBe(true);
    end();
    await player.pass(seconds);
    expect(isBlocked()).toBe(false);
  });

  test('nothing comes when it is gone before it shows, fails, or is switched off', async () => {
    await start();
    // Called before any time has passed, so the ad is still on its way and must not appear
    // afterwards.
    host().destroyTemplateNad();
    await player.pass(0.2);
    expect(isBlocked()).toBe(false);
    await start('fails');
    await player.pass(0.2);
    expect(isBlocked()).toBe(false);
    // Comes last in this test, since the changed configuration would also keep the earlier two ads
    // from being tried.
    Object.assign(gameConfig, { NATIVE_MAIN_SWICH: 0, TEMPLATENA_CX_GL: 0 });
    const { shown } = await start();
    await player.pass(0.2);
    expect(shown).toEqual([]);
  });
});
