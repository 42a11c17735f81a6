/*
 * Checks which life a spread of points leads to, how holding plus counts, and what is heard on an
 * early start. The first test reads `loseRoute` on a bare level; the others act on a running one.
 */
import { expect, test, vi } from 'vitest';
import { managers } from '../../../engines/gameEngine';
import { Player } from '../../../play/player';
import { hold, tap } from '../../../play/script';
import { after } from '../after';
import { level107 } from './level107';

// Equal maxima go to the earlier gift: 8, 8, 4, 0 has its first 8 at index 0, which gives route 2.
test.each([
  ['an ordinary life needs five of each', [5, 5, 5, 5], 1],
  ['beauty comes before brains', [8, 8, 4, 0], 2],
  ['brains before body', [0, 7, 7, 6], 3],
  ['body before wealth', [0, 0, 10, 10], 4],
  ['wealth has to be the largest', [0, 0, 0, 20], 5],
  ['one gift of gold is only the largest', [0, 999, 10, 10], 3],
])('%s', (_, [YanZhi, ZhiLi, TiZhi, CaiFu], route) => {
  const level = new level107();
  Object.assign(level.points, { YanZhi, ZhiLi, TiZhi, CaiFu });
  expect(level.loseRoute()).toBe(route);
});

// Holding counts at 0.2 s and each 0.2 s after, so 1.1 s gives 5. At 0.1 s the tap counts instead,
// and at 0.3 s the tap is dropped because the hold has counted.
test.each([
  [0.1, 1],
  [0.3, 1],
  [0.5, 2],
  [1.1, 5],
])('a press of %d s on plus gives away %d', async (seconds, points) => {
  const { level } = await after('level107', hold('YanZhi/JiaHao', seconds));
  expect((level as level107).points.YanZhi).toBe(points);
});

// Two taps give one error sound, because the second comes while the tip is still up.
test('the start button has no sound of its own beside what the level says', async () => {
  const { level } = await after('level107');
  const played = vi.spyOn(managers().soundMgr, 'playSound');
  const vibrated = vi.spyOn(managers().soundMgr, 'playVibrate');
  await tap('startGame', 2).run(new Player());
  expect(level.child('Scenes1/tishi').active).toBe(true);
  expect(played.mock.calls.map(([path]) => path)).toEqual(['mainSound/error']);
  expect(vibrated).not.toHaveBeenCalled();
});
