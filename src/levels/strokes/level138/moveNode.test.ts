/*
 * Plays with real finger positions on the opened level and then looks at the strokes themselves.
 * Points are given relative to the middle of the paper, which reaches 335 to each side and 325 up
 * and down. The tests cover what a carried stroke does to the others, where a touch ripples, and
 * how two fingers share the sheet. Each one opens its own level and lets a moment pass before the
 * first touch.
 */
import { expect, test, vi } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { drag, tap } from '../../../play/script';
import { tweens } from '../../../stage/tween';
import { level138 } from './level138';

test('only the stroke that is carried stirs', async () => {
  const { strokes } = (await openForTest('level138')).getBelow(level138) as level138;
  const player = new Player();
  await player.pass(0.1);
  // The dot of 太 lies over the right foot.
  await drag(['paper', -30, -145], ['paper', 120, -45]).run(player);
  // The finger went 150 to the right, so the dot must have followed it; otherwise the next check
  // would pass with nothing carried.
  expect(strokes.child('chunActive1').x).toBeGreaterThan(100);
  expect(strokes.children.filter((stroke) => tweens.of(stroke).length > 0)).toEqual([]);
});

test('a finger ripples beside the sheet, not on it, nor where it takes a stroke', async () => {
  const level = (await openForTest('level138')).getBelow(level138) as level138;
  const ripple = vi.spyOn(level, 'touchScene');
  const player = new Player();
  await player.pass(0.1);
  // Holds the running total of calls after each step, not the calls of that step alone.
  const rippled: number[] = [];
  for (const step of [
    tap(['paper', 300, 300]),
    drag(['paper', -30, -145], ['paper', -30, -350]),
    drag(['paper', -30, -350], ['paper', 0, 0]),
    tap(['paper', 0, -400]),
  ]) {
    await step.run(player);
    rippled.push(ripple.mock.calls.length);
  }
  // The first tap is on the sheet. The second step drags the dot past the edge at 325, and the
  // third takes it up again out there at 350. Only the tap at 400 meets neither sheet nor stroke.
  expect(rippled).toEqual([0, 0, 0, 1]);
});

test('a thumb that comes down on no stroke leaves them to the other finger', async () => {
  const { strokes } = (await openForTest('level138')).getBelow(level138) as level138;
  const dot = strokes.child('chunActive1');
  const player = new Player();
  await player.pass(0.1);
  const at = (x: number, y: number) => player.place(['paper', x, y]);
  // At -350 the first finger is just off the sheet and on no stroke. The second has 100 to go,
  // which is the x expected of the dot.
  const [beside, from, to] = [await at(-350, 0), await at(-30, -145), await at(70, -145)];
  // Just before the dot is taken, and while it is held still.
  await player.press(beside, 1);
  await player.press(from, 2);
  await player.move(0.2, [beside, beside], [from, to]);
  expect(dot.x).toBeCloseTo(100);
  await player.up(beside, 1);
  await player.up(to, 2);
  await player.press(to, 2);
  await player.pass(0.5);
  await player.press(beside, 1);
  await player.move(0.2, [beside, beside], [to, from]);
  // The dot is back home although the idle finger came down last, in the middle of the hold.
  expect(dot.x).toBeCloseTo(0);
});

test('a finger left over from the last character leaves the strokes of the next one to others', async () => {
  const level = (await openForTest('level138')).getBelow(level138) as level138;
  const player = new Player();
  await player.pass(0.1);
  const at = (x: number, y: number) => player.place(['paper', x, y]);
  // Moves the dot by 160, 317, which is right for 犬, so that the button starts the change to 玉.
  await drag(['paper', -30, -145], ['paper', 130, 172]).run(player);
  await tap('submitBtn').run(player);
  // On the long stroke of 太, then on the last one of 玉.
  const [old, beside, from, to] = [
    await at(0, 90),
    await at(100, 90),
    await at(0, -180),
    await at(0, -100),
  ];
  await player.press(old, 1);
  // Longer than the three seconds of the change, so the first finger is still down when 玉 can be
  // touched.
  await player.pass(3.2);
  await player.move(0.2, [old, beside]);
  await player.press(from, 2);
  await player.move(0.2, [beside, beside], [from, to]);
  // From -180 to -100 is 80. The second finger is not lifted, because lifting it would empty
  // `currentMoveNode`.
  expect(level.currentMoveNode?.y).toBeCloseTo(80);
});
