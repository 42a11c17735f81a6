import { beforeEach, expect, test, vi } from 'vitest';
import { errors } from '../stage/errors';
import { stage } from '../stage/stage';
import { services } from './gameEngine';
import { watchVideo } from './watchVideo';

type Call = () => void;
type Video = (earned: Call, failed: Call, over: Call) => void;

const host = services().miniGameSrv.getAppApiInstance();
const play = (video: Video) =>
  vi.spyOn(host, 'loadAndShowVideoAd').mockImplementation(video as never);

/** What the host says, one after the other. */
const tells =
  (...words: ('earned' | 'failed' | 'over')[]): Video =>
  (earned, failed, over) => {
    for (const word of words) ({ earned, failed, over })[word]();
  };

beforeEach(() => {
  vi.restoreAllMocks();
  stage.reset();
});

test.each<[string, Video, boolean]>([
  ['watched to its end', tells('earned', 'over'), true],
  ['closed early', tells('failed', 'over'), false],
  ['over without a word', tells('over'), false],
  [
    'that the host cannot show',
    () => {
      throw new Error('no such ad');
    },
    false,
  ],
])('a video %s', async (_, video, isEarned) => {
  play(video);
  const resumed = vi.spyOn(stage, 'thaw');
  expect(await watchVideo('', 'everything')).toBe(isEarned);
  expect(resumed).toHaveBeenCalledTimes(1);
  expect(stage.isFrozen).toBe(false);
  errors.list.length = 0;
});

test.each([
  ['director', () => stage.paused],
  ['everything', () => stage.isFrozen],
] as const)(
  'while a video shows the game rests (%s), and a second tap asks for no other one',
  async (pause, rests) => {
    let end = () => {};
    const shown = play((...calls) => {
      end = () => tells('earned', 'over')(...calls);
    });
    const first = watchVideo('', pause);
    expect(await watchVideo('', pause)).toBe(false);
    expect(rests()).toBe(true);
    end();
    expect(await first).toBe(true);
    expect(rests()).toBe(false);
    expect(shown).toHaveBeenCalledTimes(1);
  },
);
