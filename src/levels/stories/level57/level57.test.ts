/*
 * Plays steps of the level and then reads its nodes: the number on the scale, where a half ends up
 * when it is let go too low, and whether 禾 is gone after a swipe.
 */
import { expect, test } from 'vitest';
import { bars } from '../../../kit/captions';
import { drag, swipe, wait } from '../../../play/script';
import { Label } from '../../../stage/looks';
import { stage } from '../../../stage/stage';
import { after } from '../after';

const tray = 'Cheng/chengArea';
const halved = [
  wait(9.2),
  drag('GuaNode', 'caiban'),
  drag('MaiJia/qi', { x: 175, y: -240 }),
  drag('MaiJia/qi', { x: 175, y: -510 }),
];
const quartered = [
  drag('MaiJia/qi', { x: 345, y: -385 }),
  drag('MaiJia/qi', { x: 5, y: -385 }),
  wait(0.2),
];

const read = async (...steps: Parameters<typeof after>[1][]) => {
  const { level } = await after('level57', ...steps);
  return level.child('Cheng/ChengLabel').get(Label)?.text;
};

// GuaL and GuaTR weigh 5 + 2.5 = 7.5, and 7.5 * 1.5 = 11.25 with 禾.
test('the scale shows half as much again until 禾 is gone', async () => {
  const weighed = [...halved, drag('GuaL', tray), ...quartered, drag('GuaTR', tray), wait(0.2)];
  expect(await read(...weighed)).toBe('11.25');
  expect(await read(...weighed, swipe('Cheng/He', -90, 0), wait(1.4))).toBe('7.5');
});

test('whatever is let go under the bars of the page comes back', async () => {
  const { level } = await after('level57', ...halved, drag('GuaL', { x: -50, y: -640 }), wait(0.3));
  expect(level.child('GuaL').y).toBeGreaterThan(bars.bottom - stage.visible.height / 2);
});

// Length counts, not just the way to the left: -12, 60 is about 61 long and passes, while -40, 10
// is about 41 and falls short of the 50 in dragGua.
test.each([
  [-12, 60, true],
  [-40, 10, false],
  [12, 60, false],
])('a swipe over 禾 by %d, %d takes it off: %s', async (x, y, isOff) => {
  const { level } = await after('level57', wait(9.2), swipe('Cheng/He', x, y), wait(1.4));
  expect(level.child('Cheng/He').active).toBe(!isOff);
});
