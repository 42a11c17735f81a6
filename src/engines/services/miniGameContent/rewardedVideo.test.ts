// The moods of single hosts, on an ad that does what the test says.
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';
import { freshGame } from '../../freshGame';
import { modules } from '../../gameEngine';
import type { RewardedVideoAd } from './hosts';
import { playAd, Video } from './rewardedVideo';

const player = new Player();
/**
 * The test plays the host: playAd registers its listeners here, and calling them is how a video
 * closes or breaks off. They are removed again through offClose and offError.
 */
const closed = new Set<Parameters<RewardedVideoAd['onClose']>[0]>();
const broke = new Set<Parameters<RewardedVideoAd['onError']>[0]>();
let heard: string[];

const say = (word: string) => () => void heard.push(word);
const calls = { success: say('earned'), failure: say('failed'), completion: say('done') };
/**
 * Ten seconds of patience, so the tests that pass 11 seconds land just after the video was given
 * up.
 */
const begin = () => new Video(calls, () => {}, 10);

async function ask(isReady: boolean, load = async () => {}, show = async () => {}) {
  const ad = {
    load: vi.fn(load),
    show: vi.fn(show),
    onClose: (call) => void closed.add(call),
    offClose: (call) => void closed.delete(call),
    onError: (call) => void broke.add(call),
    offError: (call) => void broke.delete(call),
  } satisfies RewardedVideoAd;
  // Only the first show is refused. The second one, after the load, falls through to the show that
  // the test handed in.
  if (!isReady) ad.show.mockRejectedValueOnce(new Error('not ready'));
  void playAd(ad, begin());
  await player.pass(0.1);
  return ad;
}

beforeEach(() => {
  freshGame();
  heard = [];
  closed.clear();
  broke.clear();
});

test('a video that is not ready is loaded once more; an old host tells no outcome of its end', async () => {
  const ad = await ask(false);
  expect([ad.load.mock.calls.length, ad.show.mock.calls.length, heard]).toEqual([1, 2, []]);
  // Called without an answer, as old hosts do: a missing isEnded counts as watched, hence the
  // success.
  for (const call of closed) call();
  expect(heard).toEqual(['earned', 'done']);
  // The host keeps one ad for all videos.
  expect([closed.size, broke.size]).toEqual([0, 0]);
});

test('one that breaks off while it shows ends at once', async () => {
  await ask(true);
  // Once the video is shown, playAd turns an error into an immediate end, so nothing here has to
  // wait for a clock.
  for (const call of broke) call(new Error('no connection'));
  expect(heard).toEqual(['failed', 'done']);
});

test('one that is ready when nobody waits any more is not shown', async () => {
  let ready = () => {};
  const loading = new Promise<void>((resolve) => {
    ready = resolve;
  });
  const ad = await ask(false, () => loading);
  // The clock of 10 seconds runs out while the load still hangs, which tells failure and
  // completion. When the load then resolves, the video is already over, so playAd throws before
  // the second show and the count stays at 1.
  await player.pass(11);
  ready();
  await player.pass(0.1);
  expect([heard, ad.show.mock.calls.length]).toEqual([['failed', 'done'], 1]);
});

test.each([
  ['watched', true, ['failed', 'done', 'earned']],
  ['closed early', false, ['failed', 'done']],
])('one that shows after it was given up holds the game; %s', async (_, isEnded, told) => {
  let show = () => {};
  const shows = new Promise<void>((resolve) => {
    show = resolve;
  });
  await ask(true, undefined, () => shows);
  // Giving up tells the outcome but does not freeze the stage. Only the show that comes afterwards
  // does, since the game is running again by then.
  await player.pass(11);
  expect([heard, stage.isFrozen]).toEqual([['failed', 'done'], false]);
  show();
  await player.pass(0.1);
  expect(stage.isFrozen).toBe(true);
  // A watched video still pays once after it was given up, which puts the success behind the
  // completion. Closing thaws the stage in both cases, although the video was over long before.
  for (const call of closed) call({ isEnded });
  expect([heard, stage.isFrozen]).toEqual([told, false]);
});

test('one that is over without a word leaves no overlay', () => {
  const hide = vi.spyOn(modules().uiControlModule, 'hideLoading');
  // No outcome was told, so over itself has to take down the loading overlay that the constructor
  // put up.
  begin().over();
  expect([heard, hide.mock.calls.length]).toEqual([['done'], 1]);
  hide.mockRestore();
});

test('when a late one breaks off, the one asked for meanwhile ends too, also while it still tries', async () => {
  const host = { show: () => {} };
  const shows = new Promise<void>((resolve) => {
    host.show = resolve;
  });
  const ad = (show: () => Promise<void>) =>
    ({
      // Never settles, so the second video stays in its retry until an error refuses it.
      load: () => new Promise<void>(() => {}),
      show,
      onClose: () => {},
      offClose: () => {},
      onError: (call) => void broke.add(call),
      offError: (call) => void broke.delete(call),
    }) satisfies RewardedVideoAd;
  const late = begin();
  void playAd(
    ad(() => shows),
    late,
  );
  await player.pass(11);
  heard = [];
  // From here on, what the late video brings is passed to this one.
  late.next = begin();
  void playAd(
    ad(() => Promise.reject(new Error('busy'))),
    late.next,
  );
  // The late show also marks the next video as shown and stops its clock, so nothing is told yet.
  host.show();
  await player.pass(0.1);
  expect(heard).toEqual([]);
  // The late video's end clears the shown mark of both. The refused retry of the second one then
  // finds itself not shown and ends with failure.
  for (const call of [...broke]) call(new Error('no connection'));
  await player.pass(0.1);
  expect(heard).toEqual(['failed', 'done']);
});
