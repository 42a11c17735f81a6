// How a level of pairs ends: what is heard, and how long it takes to the page.
import { afterEach, expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { audio } from '../../stage/audio';
import { stage } from '../../stage/stage';
import { clipsOfPairs } from './clips';
import { linkLevel } from './linkLevel';
import { lookOf } from './looks';
import { link } from './play';
import { tables } from './tables';

/**
 * Shared by all tests here; every test opens its own level.
 */
const player = new Player();

afterEach(() => {
  // Takes the spies of listen off again, so that they don't pile up from test to test.
  vi.restoreAllMocks();
});

async function open(name: string, host = 'tt'): Promise<linkLevel> {
  const level = (await openForTest(name, host)).getBelow(linkLevel) as linkLevel;
  // A spoken opening gets time to finish, so that it doesn't mix with what a test listens for.
  await player.pass(level.rules.opening ? 6.1 : 0.2);
  return level;
}

/** Writes down what is heard from now on, and when. */
function listen(): (clip: string) => number | undefined {
  // Times count from this call. A clip that is heard twice keeps only its later time.
  const [begin, heard] = [stage.time, new Map<string, number>()];
  const hear = (clip: string) => heard.set(clip, Math.round((stage.time - begin) * 10) / 10);
  const { soundMgr } = managers();
  const play = soundMgr.playSound.bind(soundMgr);
  vi.spyOn(soundMgr, 'playSound').mockImplementation((path, onEnd) => {
    hear(path);
    return play(path, onEnd);
  });
  const pause = audio.pauseEffects.bind(audio);
  vi.spyOn(audio, 'pauseEffects').mockImplementation(() => {
    // A pause of the effects is noted as if it were a clip named silence.
    hear('silence');
    pause();
  });
  return (clip) => heard.get(clip);
}

// Noises take no time here, as nobody hears them.
test.each([
  ['level88', 'tt', undefined, undefined, 3],
  ['level148', 'tt', 1.5, undefined, 3],
  ['level153', 'tt', 1.5, 1.5, 3.5],
  ['level150', 'tt', 0.5, 1.5, 3.5],
  ['level220', 'tt', 1.5, 2, undefined],
  ['level220', 'oppo', 1.5, 2, undefined],
])(
  '%s in %s, time up: silence at %s, a clip at %s, the end at %s',
  async (name, host, ...times) => {
    const level = await open(name, host);
    const heard = listen();
    level.timeIsUp();
    // Long enough for the latest end in the table, 3.5 s.
    await player.pass(4);
    // A clip that was never heard gives undefined, which is what the gaps in the table expect.
    expect(['silence', 'mainSound/zaojulose', 'mainSound/inLevel'].map(heard)).toEqual(times);
    expect(player.find('LosePage')).not.toBeNull();
    expect(level.hadEnd).toBe(true);
  },
);

test.each([
  ['level88', undefined, 2],
  ['level156', undefined, 3.5],
  ['level227', 'mainSound/zaojuwin', 1],
  ['level150', 'sound/left/7_left', 1],
  ['level155', 'sound/right/8_right', 2],
  ['level161', 'sound/right/8_right', 2],
  ['level193', 'sound/right/8_right', 2],
  ['level226', 'sound/left/7', 2],
])('%s is won when %s has ended, and %s s later', async (name, clip, delay) => {
  const data = tables[name];
  const level = await open(name);
  const steps = data.pairs.flatMap((_, pair) => link(data, name, pair));
  // All steps but the last run before listening starts, so only the sounds of the final link are
  // timed.
  for (const step of steps.slice(0, -1)) await step.run(player);
  const heard = listen();
  await steps[steps.length - 1].run(player);
  // This clip marks the moment of the link, from which the rest is measured.
  const linked = heard('mainSound/pvb1') ?? 0;
  expect([level.isPlaySound, level.clock.counts]).toEqual([true, false]);
  await player.pass(8);
  const line = clip ? clipsOfPairs(data, lookOf(data).voice)[clip] : undefined;
  // Only spoken lines carry a length here; a noise counts as 0 s.
  const seconds = line && 'text' in line ? line.seconds : 0;
  // The clip may be played under its plain name or with the level's name in front; either way it
  // must start together with the link.
  if (clip) expect(heard(clip) ?? heard(`${name}/${clip}`)).toBe(linked);
  // What remains after the link and the spoken line is the delay. Precision 0 accepts less than
  // half a second of difference, and a win that is never heard counts as 0 and misses.
  expect((heard('mainSound/win') ?? 0) - linked - seconds).toBeCloseTo(delay, 0);
});
