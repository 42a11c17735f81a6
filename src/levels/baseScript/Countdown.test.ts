/*
 * Opens levels under several hosts and reads the text of their clock before and after some
 * seconds, to tell a missing clock from one that stands and one that runs.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';

const player = new Player();
const clock = () => player.find('clock/timeLabel')?.get(Label)?.text;

// One level of each kind of timer. A browser and the Huawei host count as test builds.
test.each([
  ['level163', 'everywhere', 'none none runs runs runs'],
  ['level150', 'all but Android', 'none none runs runs none'],
  ['level148', 'small games', 'stands stands runs stands none'],
  ['level193', 'a mere label', 'stands stands stands stands none'],
])('%s, %s: where there is a clock, and where it runs', async (level, _, expected) => {
  const found: string[] = [];
  for (const host of [null, 'huawei', 'tt', 'ios', 'android']) {
    await openForTest(level, host);
    await player.pass(0.5);
    const before = clock();
    // Some clocks count only after a first touch; without this tap they would pass for standing
    // ones.
    await tap('SpriteLeft1').run(player);
    await player.pass(2);
    found.push(before === undefined ? 'none' : clock() === before ? 'stands' : 'runs');
  }
  expect(found.join(' ')).toBe(expected);
});

test('a frame that takes longer than a second takes one second', async () => {
  await openForTest('level163', 'tt');
  await tap('SpriteLeft1').run(player);
  const before = Number(clock());
  // One frame of 2.5 seconds: a clock that is not exact takes 1 of them and drops the other 1.5.
  stage.step(2.5);
  expect(Number(clock())).toBe(before - 1);
});
