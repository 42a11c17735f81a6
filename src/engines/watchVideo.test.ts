/*
 * Runs watchVideo against a scripted host instead of a real ad. A test hands play a script, which
 * gets the three callbacks as a Host and either calls them at once or keeps them for later. The
 * tests then compare which answers ran, what the player was told and whether the stage still
 * rests. While one video holds the game, a further call returns without asking the host, so the
 * order of the calls matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../play/player';
import { errors } from '../stage/errors';
import { stage } from '../stage/stage';
import { freshGame } from './freshGame';
import { modules, services } from './gameEngine';
import { noVideo } from './services/miniGameContent/rewardedVideo';
import { watchVideo } from './watchVideo';

/** What the host says of its video. */
interface Host {
  earned(): void;
  failed(reason?: string): void;
  over(): void;
}

const say = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();

function play(video: (host: Host) => void) {
  const host = services().miniGameSrv.getAppApiInstance();
  return vi
    .spyOn(host, 'loadAndShowVideoAd')
    .mockImplementation((earned, failed, over) => video({ earned, failed, over } as Host));
}

beforeEach(async () => {
  freshGame();
  // Forgets the recorded calls but keeps the replacement, so no real message box opens.
  say.mockClear();
  await services().miniGameSrv.loadService();
});

test.each<[string, outcome: 'earned' | 'failed' | 'over', reason: string, said: string[]]>([
  ['watched to its end', 'earned', '', []],
  ['closed early', 'failed', '跳过视频', []],
  ['that never came', 'failed', noVideo.now, [noVideo.now]],
  ['over without a word', 'over', '', []],
])('a video %s', async (_, outcome, reason, said) => {
  play((host) => {
    host[outcome](reason);
    // After a failure the game has already been let go; this call must not thaw it a second time.
    host.over();
  });
  const resumed = vi.spyOn(stage, 'thaw');
  const earned = vi.fn();
  // No failed is passed, so the default one decides what is said: it shows noVideo.now and keeps
  // silent about a skipped video.
  await watchVideo('', 'everything', { earned });
  expect(earned).toHaveBeenCalledTimes(outcome === 'earned' ? 1 : 0);
  expect(say.mock.calls.flat()).toEqual(said);
  expect(resumed).toHaveBeenCalledTimes(1);
  expect(stage.isFrozen).toBe(false);
  resumed.mockRestore();
});

test('a host that cannot be asked keeps nobody waiting', async () => {
  play(() => {
    throw new Error('no such ad');
  });
  // The error is caught and reported, and the video ends as if it were over; otherwise this
  // promise would stay open and the stage frozen.
  await watchVideo('', 'everything', {});
  expect(stage.isFrozen).toBe(false);
  errors.list.length = 0;
});

test.each([
  ['director', () => stage.paused],
  ['everything', () => stage.isFrozen],
] as const)(
  'the game rests until the video is over (%s), and is paid before; a second tap asks for no other one',
  async (pause, rests) => {
    // Filled before watchVideo returns, because the host is asked synchronously; the test can then
    // call back when it likes.
    let host = {} as Host;
    const shown = play((one) => {
      host = one;
    });
    const earned = vi.fn();
    const first = watchVideo('', pause, { earned });
    // Resolves at once, since the first video still holds the game. Its earned is dropped, which
    // is why one payment is expected below.
    await watchVideo('', pause, { earned });
    host.earned();
    expect([earned.mock.calls.length, rests()]).toEqual([1, true]);
    host.over();
    await first;
    expect(rests()).toBe(false);
    expect(shown).toHaveBeenCalledTimes(1);
  },
);

test('one that is earned after it was given up is judged once more', async () => {
  let host = {} as Host;
  play((one) => {
    host = one;
  });
  const heard: string[] = [];
  const hear = (word: string) => () => void heard.push(word);
  const calls = { earned: hear('earned'), failed: hear('failed'), over: hear('over') };
  const done = watchVideo('', 'everything', calls);
  host.failed();
  host.over();
  await done;
  // The reward comes after the end, so over runs again behind earned and can judge the new state.
  host.earned();
  expect(heard).toEqual(['failed', 'over', 'earned', 'over']);
});

test('after two minutes the game goes on, and is paid all the same', async () => {
  const hosts: Host[] = [];
  play((one) => void hosts.push(one));
  const earned = vi.fn();
  void watchVideo('', 'everything', { earned });
  // Passes the time limit, which lets go of the game but leaves the first promise open: its host
  // has not answered yet.
  await new Player().pass(121);
  expect(stage.isFrozen).toBe(false);
  void watchVideo('', 'everything', {});
  hosts[0].earned();
  // A late end releases the game just when its own video still holds it, so the second one's
  // freeze stays.
  hosts[0].over();
  // The newer one still holds the game.
  expect([earned.mock.calls.length, hosts.length, stage.isFrozen]).toEqual([1, 2, true]);
  hosts[1].over();
  expect(stage.isFrozen).toBe(false);
});
