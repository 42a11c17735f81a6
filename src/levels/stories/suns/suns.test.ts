import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { drag, type Step, swipe, tap, wait } from '../../../play/script';
import { audio } from '../../../stage/audio';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
const shoot = [swipe('hy_drag', 0, -120), wait(1.4)];

/** What can be heard after these steps. */
async function said(level: string, steps: Step[]) {
  await openForTest(level);
  const player = new Player();
  await player.pass(0.5);
  for (const step of steps) await step.run(player);
  return audio.speaking.map(({ text }) => text);
}

test.each([
  ['level3', 'nine fast taps', [tap('sun1', 9, 0.15), wait(0.4)], '还差一个，再点！'],
  ['level3', 'a finger that taps on', [tap('sun1', 7), wait(0.5), tap('sun1', 1, 0.1)], undefined],
  ['level4', 'all ten', [tap('sun1', 9, 0.15)], '十个太阳，齐啦！'],
  ['level4', 'a single one again', [tap('sun1', 2), bow, shoot].flat(), '又剩一个？再点它！'],
  [
    'level4',
    'two, when all others have fallen',
    [tap('sun1', 8), bow, shoot, shoot, shoot, shoot, tap('sun1')].flat(),
    '往上拔掉一支箭！',
  ],
])('%s: words fit the sky after %s', async (level, _sky, steps, line) => {
  expect(await said(level, steps)).toEqual(line ? [line] : []);
});
