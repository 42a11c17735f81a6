/*
 * Checks that a thing can still be dragged while another finger rests on it. The steps given for
 * each level run first, then finger 9 presses the thing and is never lifted, and a second finger
 * pressed close beside it moves up by 120.
 */
import { expect, test } from 'vitest';
import { middleOf } from '../stage/geometry';
import { openForTest } from './open-for-test';
import { Player } from './player';
import { drag, type Step, wait } from './script';

test.each<[string, string, ...Step[]]>([
  ['level7', 'zu1', wait(1)],
  ['level66', 'shan', wait(1)],
  ['level65', 'peopleBrief', wait(1), drag(['Ren', 0, -40], { x: -200, y: -300 }, 0.8), wait(2)],
  ['level0040', 'person0_1', wait(1)],
  ['level159', 'piece1', wait(1)],
  ['quick48', 'XuanXiang_A', wait(3)],
])('%s: a thumb that rests on %s keeps no finger from it', async (level, name, ...before) => {
  await openForTest(level);
  const player = new Player();
  for (const step of before) await step.run(player);
  // Measured anew at each call: the first gives the place before any press, the last the place
  // after the drag.
  const place = () => middleOf(player.find(name)?.ownBox ?? { x: 0, y: 0, width: 0, height: 0 });
  const [home, from] = [place(), await player.place(name)];
  await player.press(from, 9);
  await player.pass(0.5);
  await player.press({ x: from.x + 8, y: from.y - 8 });
  await player.move(0.2, [from, { x: from.x + 40, y: from.y + 120 }]);
  expect(place().y - home.y).toBeGreaterThan(60);
});
