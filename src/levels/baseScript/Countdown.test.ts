import { expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { Label } from '../../stage/looks';

const player = new Player();
const clock = () => player.find('clock/timeLabel')?.get(Label)?.text;

// One level of each kind of timer.
test.each([
  ['level163', 'everywhere', { browser: 'none', tt: 'runs', ios: 'runs', android: 'runs' }],
  ['level150', 'all but Android', { browser: 'none', tt: 'runs', ios: 'runs', android: 'none' }],
  ['level148', 'small games', { browser: 'none', tt: 'runs', ios: 'stands', android: 'none' }],
  ['level193', 'a mere label', { browser: 'none', tt: 'stands', ios: 'stands', android: 'none' }],
])('%s, %s: where there is a clock, and where it runs', async (level, _, expected) => {
  const found: Record<string, string> = {};
  for (const host of Object.keys(expected)) {
    await openForTest(level, host === 'browser' ? null : host);
    await player.pass(0.5);
    const before = clock();
    await tap('SpriteLeft1').run(player);
    await player.pass(2);
    found[host] = before === undefined ? 'none' : clock() === before ? 'stands' : 'runs';
  }
  expect(found).toEqual(expected);
});
