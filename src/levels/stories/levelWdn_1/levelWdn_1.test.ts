/*
 * Runs the level on simulated time and checks its one rule: hands off wins, any touch tried here
 * loses. A helper opens the level, touches it if asked and counts seconds until the wanted page is
 * there. The other tests look at the moment of the touch and at the pause behind the tips.
 */
import { expect, test, vi } from 'vitest';
import { PAGE } from '../../../Game/Enum';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { audio } from '../../../stage/audio';

/** Seconds until a page comes, after a touch or without one. */
async function until(page: PAGE, touchAt?: number): Promise<number> {
  await openForTest('levelWdn_1');
  const player = new Player();
  let time = 0;
  // Time is counted here alone, so waits in this helper have to go through it.
  const pass = async (seconds: number) => {
    await player.pass(seconds);
    time += seconds;
  };
  if (touchAt !== undefined) {
    await pass(touchAt);
    await player.up(await player.down({ x: 0, y: 0 }));
  }
  while (!player.find(page)) {
    // Without this limit a page that does not come would keep the loop running for good.
    if (time > 60) throw new Error(`no ${page}`);
    await pass(0.05);
  }
  return time;
}

// The last step of the story falls at 34.3; the rest passes between the win and its page.
test('hands off for 37.8 seconds', async () => {
  expect(await until(PAGE.WINPAGE)).toBeCloseTo(37.8, 0);
});

// The touches fall before he leaves, while the rock is coming down, and on the page that pretends.
test.each([2, 15, 30])('a touch after %i s ends it a second later', async (seconds) => {
  expect(await until(PAGE.LOSEPAGE, seconds)).toBeCloseTo(seconds + 1, 0);
});

test('a touch silences the others for good and is heard itself', async () => {
  await openForTest('levelWdn_1');
  const player = new Player();
  // The house has just burst, and its owner is about to say something.
  await player.pass(16.8);
  // Spied on from here, so that the sounds of the first 16.8 seconds are not counted.
  const silences = vi.spyOn(audio, 'stopEffects');
  const sounds = vi.spyOn(audio, 'play');
  await player.up(await player.down({ x: 0, y: 0 }));
  // Reaches 17.7, past the roof's line at 17.5, which would be a second sound if the story went
  // on; the losing page is still 0.1 seconds away.
  await player.pass(0.9);
  expect(sounds).toHaveBeenCalledTimes(1);
  // Vitest numbers calls across all mocks, so the two orders can be compared.
  const [silence] = silences.mock.invocationCallOrder;
  expect(sounds.mock.invocationCallOrder[0]).toBeGreaterThan(silence);
});

test('the story waits while the tips are open', async () => {
  const level = await openForTest('levelWdn_1');
  const player = new Player();
  await player.pass(4);
  await tap('TIpsBtn').run(player);
  const { x } = level.child('man');
  // Long enough for him to finish this walk and meet the dog, if time were not standing still.
  await player.pass(10);
  expect(level.child('man').x).toBe(x);
  await tap('TipsShowPage/Content/board/close').run(player);
  await player.pass(1);
  expect(level.child('man').x).toBeGreaterThan(x);
});
